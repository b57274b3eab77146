import { bundles } from '../../../boot/resources/bundles.ts';
import { loader } from '../../../engine/Loader.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import { Event, type EventRecord, listRepeats } from './Event.ts';

/** Knows which features the calendar has switched on. New ones come with the next scene; each ends on its moment. */
export class EventManager {
  /** By features. */
  private currentFeatures = new Map<string, Event>();
  private readonly schedule: readonly EventRecord[];
  private events: readonly Event[] = [];

  constructor(schedule: readonly EventRecord[] = readSchedule()) {
    this.schedule = schedule.flatMap(listRepeats);
  }

  /** Finds out what runs now. Of two events with the same feature the later one in the schedule counts. */
  setCurrentFeatures(): this {
    // The player may have travelled, or summer has come: days begin by another clock then.
    this.events = this.schedule.map((record) => new Event(record));
    const current = this.events.filter((event) => this.isEventApplicable(event));
    this.currentFeatures = new Map(
      current.flatMap((event) => event.features.map((feature) => [feature, event] as const)),
    );
    for (const event of current) event.activate();
    return this;
  }

  isActive(feature: string): boolean {
    return this.currentFeatures.get(feature)?.isRunning() ?? false;
  }

  /** Also when it is over by now. */
  getFeatureEvent(feature: string): Event | undefined {
    return this.currentFeatures.get(feature);
  }

  listCurrentFeatures(): string[] {
    return [...this.currentFeatures.keys()].filter((feature) => this.isActive(feature));
  }

  /** No event brings it, ever. */
  isMissing(feature: string): boolean {
    return !this.schedule.some(({ features }) => features?.includes(feature));
  }

  isEventApplicable(event: Event): boolean {
    const { toolApplicable } = event.record;
    if (mirvane.config.debugMode && toolApplicable !== undefined) return toolApplicable;
    return event.isRunning() && event.isAvailable();
  }

  getNextFeatureEvent(feature: string): Event | undefined {
    const coming = this.listFeatureEvents(feature).filter((event) => event.getTimeBeforeStart() > 0);
    return coming.sort((a, b) => a.start - b.start)[0];
  }

  getLastFeatureEvent(feature: string): Event | undefined {
    const over = this.listFeatureEvents(feature).filter((event) => event.getTimeAfterFinish() > 0);
    return over.sort((a, b) => b.finish - a.finish)[0];
  }

  /** The one that ran at the time. Days follow the device's time zone, so it may have begun or ended a day off. */
  getFeatureEventAt(feature: string, time: number): Event | undefined {
    return this.listFeatureEvents(feature).find(
      ({ start, finish }) => start - ONE_DAY <= time && time <= finish + ONE_DAY,
    );
  }

  private listFeatureEvents(feature: string): Event[] {
    return this.events.filter((event) => event.features.includes(feature) && event.isAvailable());
  }
}

/** It stands in the manifest, since the calendar is asked before any bundle is loaded. */
function readSchedule(): readonly EventRecord[] {
  return loader.get<EventRecord[]>(bundles.main?.jsons.friday_schedule ?? '') ?? [];
}
