import { director } from '../../engine/Director.ts';
import { host } from '../../engine/host.ts';
import { throttle } from '../../engine/util/callbacks.ts';
import { ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import {
  FREE_FOCUS,
  FREE_FOCUS_GAME,
  FREE_FOCUS_MAIN,
  FREE_FOCUS_OTHER,
  ONSHOW,
  STARTUP,
} from './moments.ts';
import type { Placement } from './Placement.ts';

/** Flows of this priority leave the player a minute of peace after any other. */
const PATIENT = -1;
const SHOW_PERIOD = 1000;

/**
 * Gives scheduled features their turn: offers, prompts, adverts, and at last the opening of the scene. When nothing else
 * runs, the first of them that takes the focus ends the round; those after it wait until the focus is free again.
 */
export class Placements {
  /** When each last had its turn. */
  private lastStarts = new Map<string, number>();
  /** Whoever has failed, or whose window did not come, rests for a minute: freeing his focus begins the next round. */
  private readonly lastFailures = new Map<Placement, number>();
  private lastFlow: { focus: string | false; placement: Placement } | undefined;
  /** The latest flow whose window did not come. */
  private missed: string | false = false;
  private lastFreeFocusStart = Number.NEGATIVE_INFINITY;
  private readonly sorted: readonly (readonly [name: string, placement: Placement])[];

  constructor(data: Readonly<Record<string, Placement>>) {
    this.sorted = Object.entries(data).sort(([, a], [, b]) => (b.priority ?? 0) - (a.priority ?? 0));
  }

  start(): this {
    this.load();
    mirvane.whenAllInitialized(() => this.run(STARTUP));
    mirvane.meta.onFocusLostListenerPlacements = () => this.run(getFreeFocusMoment());
    director.on(
      'show',
      throttle(SHOW_PERIOD, () => this.run(ONSHOW)),
      this,
    );
    mirvane.windows.on('missWindow', () => this.onMissWindow(), this);
    return this;
  }

  private onMissWindow(): void {
    const { focus, placement } = this.lastFlow ?? {};
    if (!placement || !focus || focus !== mirvane.meta.focus) return;
    if (!placement.hasMany || focus === this.missed) this.lastFailures.set(placement, host.now());
    this.missed = focus;
  }

  run(moment: number): void {
    for (const [name, placement] of this.sorted) {
      if (!(placement.type & moment) || !this.isDue(name, placement)) continue;
      const isFlow = Boolean(placement.type & FREE_FOCUS);
      if (!this.attempt(placement, isFlow)) continue;
      this.lastStarts.set(name, host.now());
      if (isFlow && mirvane.meta.isFocused()) {
        this.lastFreeFocusStart = host.now();
        this.lastFlow = { focus: mirvane.meta.focus, placement };
        break;
      }
      if (placement.breaks) break;
    }
    this.save();
  }

  runWhenFreeFocus(moment: number): void {
    mirvane.meta.whenFreeFocus(() => this.run(moment));
  }

  /** All may have their turn at once. */
  resetAllPlacements(): void {
    this.lastStarts.clear();
    this.save();
  }

  private isDue(name: string, placement: Placement): boolean {
    const { interval, isReady } = placement;
    if (isReady && !isReady()) return false;
    if (!hasPassed(ONE_MINUTE, this.lastFailures.get(placement))) return false;
    return !interval || hasPassed(parseInterval(interval), this.lastStarts.get(name));
  }

  /** Answers whether the placement had its turn. One that fails does not keep the focus, nor the others from theirs. */
  private attempt(placement: Placement, isFlow: boolean): boolean {
    const { filter, action, priority } = placement;
    const { meta } = mirvane;
    const wasFocused = meta.isFocused();
    try {
      if (filter && !filter()) return false;
      if (isFlow && wasFocused) return false;
      if (isFlow && priority === PATIENT && !hasPassed(ONE_MINUTE, this.lastFreeFocusStart)) return false;
      action();
      return true;
    } catch (error) {
      throwAsync(error);
      this.lastFailures.set(placement, host.now());
      if (!wasFocused && meta.focus !== false) meta.freeFocus(meta.focus);
      return false;
    }
  }

  private load(): void {
    const stored = DataLoader.load(DataLoaderTypes.PLACEMENTS);
    const times = isRecord(stored) && isRecord(stored.lastStarts) ? stored.lastStarts : {};
    const fields = new RecordFields(times);
    this.lastStarts = new Map(Object.keys(times).map((name) => [name, fields.number(name) ?? 0]));
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.PLACEMENTS, { lastStarts: Object.fromEntries(this.lastStarts) });
  }
}

/** A start that lies in the future, because the clock was set back, counts as none. */
function hasPassed(interval: number, start = Number.NEGATIVE_INFINITY): boolean {
  const passed = host.now() - start;
  return passed < 0 || passed >= interval;
}

function getFreeFocusMoment(): number {
  const { environment, travelBook } = mirvane;
  if (environment.isMainScene() && !travelBook.isExpedition()) return FREE_FOCUS_MAIN;
  return environment.isGameScene() ? FREE_FOCUS_GAME : FREE_FOCUS_OTHER;
}
