import { host } from '../../../engine/host.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';

const ONE_MINUTE = 60 * 1000;

/** An entry of the calendar's schedule. */
export interface EventRecord {
  features?: readonly string[];
  /** Said to the features. */
  options?: Readonly<Record<string, unknown>>;
  projects?: readonly string[];
  networks?: readonly string[];
  start: string;
  finish: string;
  /** It comes again after so many days each time, and begins for the last time before that day. */
  repeat?: { days: number; until: string };
  /** Only with the developer tools. */
  debug?: boolean;
  /** With the developer tools this alone decides, whatever the day is. */
  toolApplicable?: boolean;
}

/** The entry by itself for each time that it comes. */
export function listRepeats(record: EventRecord): EventRecord[] {
  const { repeat, start, finish } = record;
  if (!repeat) return [record];
  const first = Date.parse(start);
  const step = repeat.days * ONE_DAY;
  const later = (text: string, times: number) => new Date(Date.parse(text) + times * step).toISOString();
  return Array.from({ length: Math.ceil((Date.parse(repeat.until) - first) / step) }, (_, times) => ({
    ...record,
    start: later(start, times),
    finish: later(finish, times),
  }));
}

/** A time in which some features are on, both ends included. */
export class Event {
  readonly features: readonly string[];
  readonly options: Readonly<Record<string, unknown>>;
  /** Milliseconds since the epoch. */
  readonly start: number;
  readonly finish: number;

  constructor(readonly record: EventRecord) {
    this.features = record.features ?? [];
    this.options = record.options ?? {};
    this.start = Event.convertTimezone(record.start);
    this.finish = Event.convertTimezone(record.finish);
  }

  /** What the schedule says in world time happens when the player's own clock shows it. */
  static convertTimezone(text: string): number {
    const date = new Date(text);
    return date.getTime() + date.getTimezoneOffset() * ONE_MINUTE;
  }

  /** It has become one of those that count. */
  activate(): void {}

  isRunning(): boolean {
    const now = host.now();
    return this.start <= now && now <= this.finish;
  }

  getTimeBeforeStart(): number {
    return Math.max(this.start - host.now(), 0);
  }

  getTimeAfterFinish(): number {
    return Math.max(host.now() - this.finish, 0);
  }

  /** Below 0 once it is over. */
  getTimeLeft(): number {
    return this.finish - host.now();
  }

  /** Whether this build of the game has it. */
  isAvailable(): boolean {
    const { projects, networks, debug } = this.record;
    const { config, platform } = mirvane;
    return (
      (!projects || projects.includes(config.name)) &&
      (!networks || networks.includes(platform.source)) &&
      (!debug || Boolean(config.debugMode))
    );
  }
}
