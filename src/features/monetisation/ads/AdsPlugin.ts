import { host } from '../../../engine/host.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import type { InterstitialRules } from './advertRules.ts';

export type AdvertType = 'rewarded' | 'interstitial';
export const REWARDED = 'rewarded';
export const INTERSTITIAL = 'interstitial';

/**
 * How the kit's answers end a load or a play. Whoever has seen an advert to its end gets the reward, if it is of the
 * type that has one; every other code, or none, means that there is none.
 */
export const CODE_SUCCEED = 0;
export const CODE_FAILED = 1;
export const CODE_REWARD = 2;

export type LoadCallback = (code: number, handle?: unknown) => void;
export type PlayCallback = (code?: number) => void;

/** What there is of one type. */
interface Slot {
  loaderState: 'wait' | 'loading' | 'ready';
  /** What the kit needs to show the advert. */
  handle?: unknown;
  loaded?: number;
  failed?: number;
  finished?: number;
  /** Ends the advert that plays. */
  finish?: (isRewarded: boolean) => void;
}

/** A time that lies ahead comes from a clock that was set back since. */
function hasPassed(period: number, since = Number.NEGATIVE_INFINITY): boolean {
  const passed = host.now() - since;
  return passed < 0 || passed >= period;
}

/** Loads and plays the adverts of one kit. Adapters fill the steps from `init` to `getECPM`. */
export class AdsPlugin {
  static readonly LOAD_AFTER_PLAY_TIME = parseInterval('15 seconds');
  static readonly LOAD_AFTER_ERROR_TIME = parseInterval('2 minutes');
  /** A load without an answer counts as failed by then. */
  static readonly LOAD_TIMEOUT = parseInterval('1 minute');

  /** What the kit can play. */
  readonly types: readonly AdvertType[] = [REWARDED];
  /** How long an advert can wait. Older ones pay nobody. */
  readonly expiration: number = parseInterval('55 minutes');
  /** In place of the game's own. */
  readonly interstitialRules: InterstitialRules | undefined;

  inited = false;
  /** The code of the last load that failed, where the kit has one. */
  loadErrorCode: string | undefined;
  onChangeLoaderState: (type: AdvertType) => void = () => {};
  private readonly slots: Readonly<Record<AdvertType, Slot>> = {
    rewarded: { loaderState: 'wait' },
    interstitial: { loaderState: 'wait' },
  };

  /** Some kits cannot load one advert while another one plays. */
  constructor(private readonly cantLoadAndPlayInParallel = false) {}

  // ---- what adapters override

  /** An adapter that can never play anything does not call back. */
  init(done: () => void): void {
    host.setTimeout(done, 2000);
  }

  protected _cache(_type: AdvertType, done: LoadCallback): void {
    done(CODE_SUCCEED, true);
  }

  protected _playAd(_type: AdvertType, _handle: unknown, done: PlayCallback): void {
    done(CODE_REWARD);
  }

  /** What a thousand views bring. */
  getECPM(): number | undefined {
    return undefined;
  }

  /** Whether new players get adverts, too, where the game shows them none. */
  isForNewPlayers(): boolean {
    return false;
  }

  // ---- loading

  isAvailable(type: AdvertType): boolean {
    return this.inited && this.slots[type].loaderState === 'ready';
  }

  isLoading(type: AdvertType): boolean {
    return this.slots[type].loaderState === 'loading';
  }

  expired(type: AdvertType): boolean {
    const { loaded } = this.slots[type];
    return loaded !== undefined && host.now() - loaded > this.expiration;
  }

  canCache(type: AdvertType): boolean {
    const { loaderState, failed, finished } = this.slots[type];
    const isBlocked =
      this.cantLoadAndPlayInParallel &&
      (this.adIsRunning(type) || !hasPassed(AdsPlugin.LOAD_AFTER_PLAY_TIME, finished));
    return (
      !isBlocked &&
      this.inited &&
      loaderState === 'wait' &&
      hasPassed(AdsPlugin.LOAD_AFTER_ERROR_TIME, failed)
    );
  }

  cache(type: AdvertType): void {
    if (!this.canCache(type)) return;
    const slot = this.slots[type];
    this.setLoaderState(type, 'loading');
    const fail = once(() => {
      // An earlier load has answered after all.
      if (slot.loaderState !== 'loading') return;
      slot.failed = host.now();
      this.setLoaderState(type, 'wait');
    });
    // What comes after all is as good.
    const limit = host.setTimeout(fail, AdsPlugin.LOAD_TIMEOUT);
    const done = once((code: number, handle?: unknown) => {
      host.clearTimeout(limit);
      if (code !== CODE_SUCCEED) {
        fail();
        return;
      }
      Object.assign(slot, { handle, loaded: host.now() });
      this.setLoaderState(type, 'ready');
    });
    try {
      this._cache(type, done);
    } catch (error) {
      throwAsync(error);
      done(CODE_FAILED);
    }
  }

  /** Forgets the advert. */
  reset(type: AdvertType): void {
    Object.assign(this.slots[type], { handle: undefined, loaded: undefined, failed: undefined });
    this.setLoaderState(type, 'wait');
  }

  private setLoaderState(type: AdvertType, state: Slot['loaderState']): void {
    this.slots[type].loaderState = state;
    this.onChangeLoaderState(type);
  }

  // ---- playing

  adIsRunning(type: AdvertType): boolean {
    return this.slots[type].finish !== undefined;
  }

  /** Answers once, with the first of the two that ends it: the kit, or `finish`. */
  playAd(type: AdvertType, onEnd: (isRewarded: boolean) => void): void {
    const slot = this.slots[type];
    if (!this.isAvailable(type) || slot.finish) {
      onEnd(false);
      return;
    }
    const finish = once((isRewarded: boolean) => {
      slot.finish = undefined;
      slot.finished = host.now();
      onEnd(isRewarded);
    });
    const { handle } = slot;
    slot.finish = finish;
    this.reset(type);
    try {
      this._playAd(type, handle, (code) => finish(type === REWARDED && code === CODE_REWARD));
    } catch (error) {
      throwAsync(error);
      finish(false);
    }
  }

  /** The player, or the game, ends it. What the kit says later changes nothing. */
  finish(type: AdvertType, isRewarded: boolean): void {
    this.slots[type].finish?.(isRewarded);
  }
}
