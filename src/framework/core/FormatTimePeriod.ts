import { composed, textKey } from '../../boot/resources/names.ts';
import { ONE_DAY, ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { Messages } from './Messages.ts';

/** Time that the player gets, with what he reads of it: a text or its key. */
export interface TimePeriod {
  title: string;
  /** Milliseconds. */
  time: number;
}

/** Periods that have names of their own, by their days and by their minutes. */
const DAYS = [1, 2, 3, 5, 7, 9, 10];
const MINUTES = new Map([
  ...[10, 15, 30, 45].map((minutes): [number, string] => [minutes, `${minutes} minutes`]),
  [60, 'OneHour'],
  [120, 'TwoHours'],
  [180, 'ThreeHours'],
  [360, '6 hours'],
  [720, '12 hours'],
]);
const nameOfDays = (days: number) => `${days} day`;
const titleOf = composed([...DAYS.map(nameOfDays), ...MINUTES.values()], (name) => `UnlimitedLives.${name}`);

function findName(time: number): string | undefined {
  const days = Math.floor(time / ONE_DAY);
  return DAYS.includes(days) ? nameOfDays(days) : MINUTES.get(Math.round(time / ONE_MINUTE));
}

/** Of an interval's text or its milliseconds. In the short form the title is the key of a name, where there is one. */
export function FormatTimePeriod(period: string | number | TimePeriod, short = false): TimePeriod {
  if (typeof period === 'object') return period;
  const time = typeof period === 'string' ? parseInterval(period) : period;
  const name = short ? findName(time) : undefined;
  if (name) return { title: titleOf(name), time };
  const minutes = Math.round(time / ONE_MINUTE);
  const parts = { day: Math.floor(minutes / 1440), hr: Math.floor((minutes % 1440) / 60), min: minutes % 60 };
  return { title: Messages.get(chooseText(parts), parts), time };
}

function chooseText({ day, hr, min }: { day: number; hr: number; min: number }): string {
  if (day > 0) return hr > 0 ? textKey('dayTimeString') : textKey('daysString');
  if (hr > 0) return min > 0 ? textKey('hoursMinutesString') : textKey('hoursString');
  return textKey('minutesString');
}
