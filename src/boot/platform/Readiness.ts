import { host, type TimerId } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';

/** Longer than the script loader tries to load a kit. */
const START_LIMIT = parseInterval('100 seconds');

/**
 * Something outside that takes its time to start: a portal's kit, the app around the game, a social network.
 * Start-up waits for it, but not for ever.
 */
export abstract class Readiness {
  initialized = false;
  /** Callbacks that wait for the start, by names of their callers' choice. */
  readonly onInitializedListeners = new Map<string, () => void>();
  private limit: TimerId | undefined;

  /** The start itself. It calls back when the other side has answered, also with a failure. */
  protected init(done: () => void): void {
    done();
  }

  /**
   * Calls back once: when the other side has answered, or when it has kept silent for too long. In that case it stays
   * uninitialised until the answer does come.
   */
  initialize(done: () => void): void {
    const goOn = once(done);
    this.limit = host.setTimeout(goOn, START_LIMIT);
    const answered = once(() => {
      host.clearTimeout(this.limit);
      this.setInitialized(true);
      goOn();
    });
    try {
      this.init(answered);
    } catch (error) {
      throwAsync(error);
      host.clearTimeout(this.limit);
      goOn();
    }
  }

  /** For whoever opens a sign-in screen: it may wait as long as the player likes. */
  protected holdForPlayer(): void {
    host.clearTimeout(this.limit);
  }

  setInitialized(value: boolean): void {
    this.initialized = value;
    if (!value) return;
    const listeners = [...this.onInitializedListeners.values()];
    this.onInitializedListeners.clear();
    for (const listener of listeners) listener();
  }

  isInitialized(): boolean {
    return this.initialized;
  }

  /** A later callback under the same name takes the place of the earlier one. */
  whenInitialized(name: string, callback: () => void): void {
    if (this.isInitialized()) callback();
    else this.onInitializedListeners.set(name, callback);
  }
}
