/*
 * Checks when the calendar switches features on and off. Most tests give EventManager a short
 * schedule, set the test clock and call setCurrentFeatures, which fixes the choice until it is
 * called again; the queries afterwards compare that choice with the moving clock. The last test
 * reads the game's real schedule instead and looks at its events directly.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { inline } from '../../../../content/data/schedule.ts';
import { useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { Event, type EventRecord, listRepeats } from './Event.ts';
import { EventManager } from './EventManager.ts';

const DAY = 24 * 60 * 60 * 1000;

afterEach(() => vi.restoreAllMocks());

it.each([-3, 5])(
  "begins and ends an event by the player's own clock, %i hours behind the world's",
  (hours) => {
    // The offset is positive west of UTC, so -3 stands for a clock three hours ahead.
    vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(hours * 60);
    useServices();
    // The date alone is read as midnight UTC and then moved by the offset: with 5 the sale begins
    // at 05:00 UTC on June 1 and ends at 04:59:59 on June 5. Months count from 0.
    const start = Date.UTC(2026, 5, 1, hours);
    const end = Date.UTC(2026, 5, 4, 23 + hours, 59, 59);
    const record = { features: ['sale'], start: '2026-06-01', finish: '2026-06-04T23:59:59Z' };
    // Each moment gets a calendar of its own, because features are chosen by the clock at the time
    // of the call.
    const isOn = (time: number) => {
      useTestClock(time);
      return new EventManager([record]).setCurrentFeatures().isActive('sale');
    };
    expect([start - 1, start, end, end + 1].map(isOn)).toEqual([false, true, true, false]);
    // The player travels while the game is open.
    useTestClock(start);
    const calendar = new EventManager([record]).setCurrentFeatures();
    // One hour further west the start moves one hour later, while the clock still stands at the
    // old start. The second call has to convert the times anew to notice.
    vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue((hours + 1) * 60);
    expect(calendar.setCurrentFeatures().isActive('sale')).toBe(false);
  },
);

it('switches on what is due with the next scene, and off what is over at once', () => {
  const clock = useTestClock(Date.UTC(2026, 0, 1, 12));
  useServices();
  const event = (start: number, finish: number, other: Partial<EventRecord> = {}): EventRecord => ({
    features: ['skin'],
    start: new Date(Date.UTC(2026, 0, start)).toISOString(),
    finish: new Date(Date.UTC(2026, 0, finish)).toISOString(),
    ...other,
  });
  // The entries for drovane, ios and the developer tools run on this day too, but are not
  // available here. If one of the first two were, it would replace second as the event of skin,
  // being later in the list.
  const calendar = new EventManager([
    event(1, 3, { options: { name: 'first' } }),
    event(1, 3, { features: ['skin', 'pack'], options: { name: 'second' } }),
    event(1, 9, { projects: ['drovane'] }),
    event(1, 9, { networks: ['ios'] }),
    event(1, 9, { debug: true, features: ['tool'] }),
    event(20, 22),
    event(10, 12),
    event(5, 30, { features: undefined }),
  ]).setCurrentFeatures();
  expect(calendar.listCurrentFeatures()).toEqual(['skin', 'pack']);
  expect(calendar.getFeatureEvent('skin')?.options.name).toBe('second');
  // From noon on January 1 to midnight on January 10, with a time zone offset of 0. The event of
  // the 20th stands earlier in the schedule, but the nearest start counts.
  expect(calendar.getNextFeatureEvent('skin')?.getTimeBeforeStart()).toBe(8.5 * DAY);
  expect([calendar.getNextFeatureEvent('pack'), calendar.isMissing('pack')]).toEqual([undefined, false]);

  clock.advance(10 * DAY);
  // It is noon on January 11 now. The event from the 10th to the 12th is running, yet stays off
  // until the features are set again.
  expect([calendar.isActive('skin'), calendar.listCurrentFeatures()]).toEqual([false, []]);
  const startOf = (day: number) =>
    calendar.getFeatureEventAt('skin', clock.now() + day * DAY)?.record.start.slice(8, 10);
  // These days are January 2, 6 and 20. The 6th lies outside both neighbours even with the extra
  // day at each end, which reach to the 4th and from the 9th.
  expect([-9.5, -5, 9].map(startOf)).toEqual(['01', undefined, '20']);
  // Both events ended at the same moment, and the stable sort keeps the order of the schedule, so
  // here the earlier entry wins.
  expect(calendar.getLastFeatureEvent('skin')?.options.name).toBe('first');
  expect(calendar.setCurrentFeatures().isActive('skin')).toBe(true);
});

it('lets developers choose what runs', () => {
  useTestClock(Date.UTC(2026, 5, 1));
  const year = { start: '2026-01-01', finish: '2027-01-01' };
  const calendar = new EventManager([
    { ...year, features: ['off'], toolApplicable: false },
    { start: '2020-01-01', finish: '2020-01-02', features: ['old'], toolApplicable: true },
    { ...year, features: ['new'], debug: true },
  ]);
  const choose = (debugMode: boolean) => {
    useServices().config.debugMode = debugMode;
    calendar.setCurrentFeatures();
    // Asks for the event and not isActive, since old was chosen by its toolApplicable though its
    // time is long over.
    return ['off', 'old', 'new'].filter((feature) => calendar.getFeatureEvent(feature));
  };
  expect([choose(false), choose(true)]).toEqual([['off'], ['old', 'new']]);
});

it('offers packs and sales by turns on every day of the schedule, never both', () => {
  const turns = inline.friday_schedule
    .flatMap(listRepeats)
    .map((record) => new Event(record))
    .filter(({ features }) => features.some((feature) => feature.startsWith('periodic')))
    .sort((a, b) => a.start - b.start);
  expect(turns.at(-1)!.finish - turns[0]!.start).toBeGreaterThan(10 * 365 * DAY);
  for (const [index, { start, features }] of turns.entries()) {
    const before = turns[index - 1];
    if (!before) continue;
    // Both ends of an event count, so even a gap of 0 would let two of them run in the same
    // millisecond.
    expect(start - before.finish).toBeGreaterThan(0);
    expect(start - before.finish).toBeLessThan(2 * 60 * 60 * 1000);
    expect(features).not.toEqual(before.features);
  }
});
