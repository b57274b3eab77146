import { engineHooks } from '../hooks.ts';
import { padZeroes } from './numbers.ts';

/** Seconds per unit name. Interval texts are searched for the names in this order. */
export const INTERVALS = {
  second: 1,
  minute: 60,
  hour: 3600,
  day: 86400,
  week: 604800,
  month: 2592000,
} as const;

/** Milliseconds of a text such as "30 minutes"; a bare number counts as seconds. */
export function parseInterval(text: string | number): number {
  const unit = Object.entries(INTERVALS).find(([name]) => String(text).includes(name));
  return Number.parseInt(String(text), 10) * 1000 * (unit ? unit[1] : 1);
}

export const ONE_MINUTE = parseInterval('1 minute');
export const ONE_HOUR = parseInterval('1 hour');
export const ONE_DAY = parseInterval('1 day');

/** 2020-01-01 00:00 UTC, from which compact times count. */
export const ZERO_DATE = 1_577_836_800_000;

/** "01:02:03", without `withHours` "02:03"; a day and more in words. */
export function intervalToString(milliseconds: number, withHours = true): string {
  const total = Math.ceil(milliseconds / 1000);
  const hours = Math.floor(total / 3600);
  const minutes = padZeroes(Math.floor((total % 3600) / 60), 2);
  const seconds = padZeroes(total % 60, 2);
  if (total > 24 * 3600)
    return engineHooks.localize('dayTimeString', { day: Math.floor(hours / 24), hr: hours % 24 });
  if (withHours) return `${padZeroes(hours, 2)}:${minutes}:${seconds}`;
  if (hours >= 1) return engineHooks.localize('hoursMinutesString', { hr: hours, min: minutes });
  return `${minutes}:${seconds}`;
}

interface CompactOptions {
  /** Whole seconds in place of whole minutes. */
  seconds?: boolean;
}

const unitOf = (options?: CompactOptions) => (options?.seconds ? 1000 : 60_000);

/** A time as whole minutes since `ZERO_DATE`, below 0 on a device whose clock is behind it. 0 says that there is no time. */
export function compactTime(time: number, options?: CompactOptions): number;
export function compactTime(time: number | undefined, options?: CompactOptions): number | undefined;
export function compactTime(time: number | undefined, options?: CompactOptions): number | undefined {
  if (!time) return time;
  return Math.round((time - ZERO_DATE) / unitOf(options)) || 1;
}

/** The inverse of `compactTime`; a full time stays as it is. */
export function expandTime(value: number, options?: CompactOptions): number;
export function expandTime(value: number | undefined, options?: CompactOptions): number | undefined;
export function expandTime(value: number | undefined, options?: CompactOptions): number | undefined {
  if (!value || value > ZERO_DATE) return value;
  return value * unitOf(options) + ZERO_DATE;
}

/** Local midnight of the day of the given time. */
export function extractDateFromDateTime(time: number): number {
  return new Date(time).setHours(0, 0, 0, 0);
}
