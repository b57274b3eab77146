import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Subscription } from '../../engine/EventEmitter.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { AdvertAim } from '../../features/monetisation/ads/advertAims.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { loadPastTime } from '../../framework/core/storage/loadPastTime.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { SPAWN } from '../game/events.ts';
import { reveal } from '../game/spawning.ts';
import { MergeTutorials } from '../lessons/MergeTutorials.ts';
import type { Component } from './Component.ts';
import { GuestAdvert } from './GuestAdvert.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';

interface OfferKind {
  /** How long it stays. */
  duration: string;
  /** An advert pays for it; without one it costs gold. */
  limit?: AdvertAim;
  /** In gold; without one it depends on the prize. */
  price?: number;
  /** It is a second one of what was merged. */
  isForMerge?: boolean;
}

const RESOURCES = ['resource', 'drresource'];
const HEROES = ['hero', 'drhero', 'seahero', 'searesource'];

const LOWEST_PRICE = 300;
const PRICE_PER_STAGE = 200;
const LAST_CHEAP_STAGE = 6;
/** Milliseconds between the tap and the window. */
const WINDOW_DELAY = 300;

/** From when on gold may be asked for a merged unit again, on any board. */
const getRubyTime = () =>
  loadPastTime(DataLoaderTypes.SPECIAL_OFFER_LAST_TIME) +
  parseInterval(mirvane.config.debugMode ? '10 seconds' : '24 hours');

/** Stays for a few minutes and offers one unit, for gold or for an advert. */
export class SpecialOffer implements Component {
  static readonly TYPE_RUBY = 1;
  static readonly TYPE_ADS = 2;
  static readonly TYPE_PASS_FINISH = 3;
  static readonly TYPE_PASS_FINISH_PREMIUM = 4;
  static readonly TYPE_PASS_POINTS = 5;

  private static readonly CONFIG: Readonly<Record<number, OfferKind>> = {
    [SpecialOffer.TYPE_RUBY]: { duration: '5 minutes', isForMerge: true },
    [SpecialOffer.TYPE_ADS]: { duration: '1 minutes', limit: 'SPECIAL_OFFER', isForMerge: true },
    [SpecialOffer.TYPE_PASS_FINISH]: { duration: '5 minutes', price: 499 },
    [SpecialOffer.TYPE_PASS_FINISH_PREMIUM]: { duration: '5 minutes', price: 199 },
    [SpecialOffer.TYPE_PASS_POINTS]: { duration: '1 minutes', limit: 'POINTS_SPECIAL_OFFER' },
  };

  readonly kind = 'SpecialOffer';
  readonly type: number;
  readonly prize: UnitReference;
  readonly price: number;
  private readonly config: OfferKind;
  private readonly began = new PastMoment(host.now());
  private timeout: LongTimeout | undefined;
  private subscription: Subscription | undefined;
  /** The prize is the player's. */
  private collected = false;
  private readonly advert = new GuestAdvert();

  constructor(
    readonly unit: Unit,
    { type, prize }: UnitRecord,
  ) {
    this.type = SpecialOffer.IsType(type) ? type : SpecialOffer.TYPE_RUBY;
    this.prize = prize as UnitReference;
    this.config = SpecialOffer.CONFIG[this.type]!;
    const stages = Math.max(0, this.prize.stage - LAST_CHEAP_STAGE);
    this.price = this.config.price ?? LOWEST_PRICE + PRICE_PER_STAGE * stages;
  }

  onAppearance(): void {}
  onDestruction(): void {}
  /** Without a unit when the prize found no cell. */
  onBuying(_prize: Unit | undefined): void {}
  openWindow(): unknown {
    return undefined;
  }

  static IsType(value: unknown): value is number {
    return typeof value === 'number' && value in SpecialOffer.CONFIG;
  }

  static IsForAdvert(type: number): boolean {
    return SpecialOffer.CONFIG[type]?.limit !== undefined;
  }

  /** Offers for a merge are a second one of the unit that the player has just made. */
  static IsAvailable(type: number, unit?: Unit): boolean {
    const { limit, isForMerge } = SpecialOffer.CONFIG[type]!;
    if (mirvane.gameModes.skipSpecialOffer) return false;
    if (limit && mirvane.adsLimits.state(limit) !== 'ready') return false;
    if (type === SpecialOffer.TYPE_RUBY && getRubyTime() > host.now()) return false;
    if (!isForMerge || !unit) return !isForMerge;
    return limit ? isWorthAdvert(unit) : isWorthGold(unit);
  }

  /** It has come to the board: from now on its time runs. */
  start(): void {
    const { limit, duration } = this.config;
    this.began.time = host.now();
    this.timeout = new LongTimeout(() => this.endTime(), parseInterval(duration));
    if (limit) {
      mirvane.adsLimits.watch(limit);
      this.subscription = mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () =>
        this.changeRewardedState(),
      );
    }
    if (this.type === SpecialOffer.TYPE_RUBY)
      DataLoader.save(DataLoaderTypes.SPECIAL_OFFER_LAST_TIME, this.began.time);
    logEvent(EVENTS.SPECIAL_OFFER_COUNT + this.type);
  }

  destructor(): void {
    this.timeout?.remove();
    this.subscription?.clear();
  }

  /** An advert that runs is watched to its end. */
  private endTime(): void {
    if (!this.advert.playingVideo) this.reject();
  }

  getTimeLeft(): number {
    return this.began.getLeft(parseInterval(this.config.duration));
  }

  handleClick(): boolean {
    if (this.collected) return true;
    if (this.config.limit) this.watch();
    else {
      const window = { focus: 'specialOfferWindow', controls: ['MenuBarGoldItem'], delay: WINDOW_DELAY };
      openAtUnit(this.unit, window, () => this.openWindow());
    }
    return true;
  }

  /** Answers whether the player had enough gold. */
  buy(): boolean {
    if (this.collected) return false;
    if (!mirvane.user.spendHard(EVENTS.SPENT.SPECIAL_OFFER + this.type, this.price)) return false;
    this.accept();
    return true;
  }

  watch(): void {
    this.advert.play(
      EVENTS.ADS.SPECIAL_OFFER + this.type,
      () => this.accept(),
      () => {
        if (this.getTimeLeft() === 0) this.reject();
      },
    );
  }

  private changeRewardedState(): void {
    if (!this.advert.update()) this.reject();
  }

  /** The prize takes the place of the offer. What was paid for comes also when the offer has gone meanwhile. */
  accept(): void {
    if (this.collected) return;
    this.collected = true;
    const { unit, prize } = this;
    const game = gameOf(unit);
    const cell = { x: unit.x!, y: unit.y! };
    if (unit.isOnBoard()) unit.remove(true);
    const options = { skipCheckScreen: true, skipCheckResource: true };
    const slot = game.map.findEmptySlot(cell.x, cell.y, prize, options);
    if (!slot) {
      game.pocket?.addUnits(prize, cell);
      this.onBuying(undefined);
      return;
    }
    const bought = game.put({ ...prize }, slot);
    reveal(game, bought);
    this.onBuying(bought);
    gameEvent(SPAWN, { unit: bought, affected: unit });
  }

  reject(): void {
    if (!this.unit.isOnBoard()) return;
    this.onDestruction();
    this.unit.onDestruction();
    this.unit.remove(true);
  }
}

function isWorthAdvert(unit: Unit): boolean {
  const { stage } = unit;
  const type = unit.getType() ?? '';
  const last = unit.getFamily().units.length - 1;
  const hasLesson = unit.getKey() in MergeTutorials && !mirvane.unitsLibrary.isOpened(unit);
  if (RESOURCES.includes(type) && !hasLesson) return stage >= 2 && stage < Math.min(5, last);
  return HEROES.includes(type) && stage >= 1 && stage < Math.min(4, last);
}

/** The stages shortly before the last one. */
function isWorthGold(unit: Unit): boolean {
  const { stage } = unit;
  const type = unit.getType() ?? '';
  const last = unit.getFamily().units.length - 1;
  if (type === 'resource') return stage >= Math.max(6, last - 3) && stage < last - 1;
  if (![...RESOURCES, ...HEROES].includes(type)) return false;
  return stage >= Math.max(type === 'hero' ? 6 : 5, last - 2) && stage < last;
}
