import type { EventRecord } from '../../src/framework/core/calendar/Event.ts';

export const bundle = 'main';

const DAY = 24 * 60 * 60 * 1000;
/** The year of the build and the ten after it: who keeps the game online need not build it anew. */
const FIRST_YEAR = new Date().getUTCFullYear();
const LAST_YEAR = FIRST_YEAR + 10;
/** Days of a turn. */
const TURN = 5;

/** Each year from that day on, for three weeks. The first one may still run when its year is over. */
function everyYear(features: string[], monthAndDay: string): EventRecord[] {
  return Array.from({ length: LAST_YEAR - FIRST_YEAR + 2 }, (_, index) => {
    const start = `${FIRST_YEAR - 1 + index}-${monthAndDay}`;
    return { features, start, finish: toDay(Date.parse(start) + 21 * DAY) };
  });
}

/** The seasons last, so that they count where they run. */
function forDevelopers(features: string[]): EventRecord {
  return { features, start: `${FIRST_YEAR}-01-01`, finish: `${LAST_YEAR}-12-31`, debug: true };
}

function toDay(time: number): string {
  return new Date(time).toISOString().slice(0, 10);
}

/** Packs and sales by turns, all year. A turn ends with the last second of its last day. */
function turns(): EventRecord[] {
  return ['periodic_pack', 'periodic_sale'].map((feature, index, { length }) => {
    const start = Date.UTC(FIRST_YEAR, 0, 1) + index * TURN * DAY;
    return {
      features: [feature],
      start: toDay(start),
      finish: `${toDay(start + (TURN - 1) * DAY)}T23:59:59Z`,
      repeat: { days: length * TURN, until: `${LAST_YEAR + 1}-01-01` },
    };
  });
}

const schedule: EventRecord[] = [
  ...everyYear(['halloween'], '10-18'),
  ...everyYear(['xmas_skin', 'xmas_expedition'], '12-18'),
  ...turns(),
  forDevelopers(['halloween', 'xmas_expedition']),
];

export const inline = { friday_schedule: schedule };
