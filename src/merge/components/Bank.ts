import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Subscription } from '../../engine/EventEmitter.ts';
import { host } from '../../engine/host.ts';
import { compactTime, expandTime, parseInterval } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import { pastTime } from './pastTime.ts';

const every = (playing: string, debugging: string) =>
  parseInterval(mirvane.config.debugMode ? debugging : playing);
/** From one coin to the next, and until the first of them is large again. */
const getTimeout = () => every('3 hours', '1 minutes');
const getClearTimeout = () => every('12 hours', '5 minutes');

/** By how many were taken before; all later ones are as the last. */
const PRIZES: readonly UnitReference[] = [2, 1, 0].map((stage) => ({ code: 'coins', stage }));
/** What the smallest coin is worth in reports. */
const SMALL_CHANGE = 0.33;

/** Gives a coin for an advert, and has the next one a while later. */
export class Bank implements Component {
  readonly kind = 'Bank';
  static readonly STATE_WAIT = 0;
  static readonly STATE_READY = 1;
  /** The coin is paid for; it only needs a place. */
  static readonly STATE_WATCHED = 2;

  state: number = Bank.STATE_WAIT;
  private readonly lastHarvested: PastMoment;
  private mined: number;
  private readonly clearTime: PastMoment;
  private timeout: LongTimeout | undefined;
  private readonly subscription: Subscription;

  constructor(
    private readonly unit: Unit,
    { lh, ct, mined, state }: UnitRecord,
  ) {
    this.lastHarvested = pastTime(unit, expandTime(Number(lh) || 0));
    this.clearTime = pastTime(unit, expandTime(Number(ct) || 0));
    this.mined = Number(mined) || 0;
    unit.onPrizeHarvested = () => this.nextPosition();
    this.subscription = mirvane.adsLimits.on('update', () => this.update());
    if (state === Bank.STATE_READY || state === Bank.STATE_WATCHED) this.setState(state);
    else this.waitForCoin();
    this.update();
  }

  onChangeState(): void {}
  onUpdateRewarded(): void {}

  save(record: UnitRecord): void {
    if (this.getTimeLeft() > 0) record.lh = compactTime(this.lastHarvested.time);
    if (this.clearTime.getLeft(getClearTimeout()) > 0) record.ct = compactTime(this.clearTime.time);
    if (this.mined) record.mined = this.mined;
    if (this.state) record.state = this.state;
  }

  destructor(): void {
    this.subscription.clear();
    this.timeout?.remove();
  }

  getTimeLeft(): number {
    return this.lastHarvested.getLeft(getTimeout());
  }

  isAdsAvailable(): boolean {
    return mirvane.adsLimits.state('BANK') === 'ready';
  }

  /** Some players need not watch anything. */
  private isFree(): boolean {
    return mirvane.paymentsHistory.isVIP() || !mirvane.rewardedAdsManager.isEnabled();
  }

  private update(): void {
    const isReady = this.getTimeLeft() === 0 && (this.isFree() || this.isAdsAvailable());
    if (this.state !== Bank.STATE_WATCHED) this.setState(isReady ? Bank.STATE_READY : Bank.STATE_WAIT);
    this.onUpdateRewarded();
  }

  private setState(state: number): void {
    if (state === this.state) return;
    this.state = state;
    this.timeout?.remove();
    if (state === Bank.STATE_WAIT) {
      this.unit.setPrizes();
      this.waitForCoin();
    } else {
      if (state === Bank.STATE_READY) this.beginCycle();
      this.unit.setPrizes(this.listPrize());
    }
    this.onChangeState();
  }

  private waitForCoin(): void {
    this.timeout = this.lastHarvested.wait(getTimeout(), () => this.update());
  }

  private beginCycle(): void {
    if (this.clearTime.getLeft(getClearTimeout()) > 0) return;
    this.clearTime.time = host.now();
    this.mined = 0;
  }

  private listPrize(): UnitReference[] {
    return [PRIZES[Math.min(this.mined, PRIZES.length - 1)]!];
  }

  handlePrizes(): boolean {
    if (this.state === Bank.STATE_WATCHED) return false;
    const { map, centerHint } = this.unit.game;
    if (map.countEmptySlots() === 0) {
      centerHint.create({ text: 'Spawn.nospace', left: 1 });
      return true;
    }
    const hasAdvert = this.isAdsAvailable();
    const isWatched = hasAdvert && !mirvane.paymentsHistory.isVIP();
    logEvent(`${EVENTS.ADS.BANK}-start-${isWatched ? 'ads' : 'noads'}`);
    if (this.isFree()) this.takeCoin();
    else if (hasAdvert) mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.BANK, () => this.takeCoin());
    else this.setState(Bank.STATE_WAIT);
    return true;
  }

  /** While the advert ran there was no other one, so that the bank may have gone back to waiting. */
  private takeCoin(): void {
    this.setState(Bank.STATE_WATCHED);
    this.unit.takePrizes();
    mirvane.adsLimits.watch('BANK');
  }

  private nextPosition(): void {
    const [{ code, stage }] = this.listPrize() as [UnitReference];
    logEvent(EVENTS.BANK_COINS, { value: mirvane.families.getStage(code, stage)?.value ?? SMALL_CHANGE });
    this.lastHarvested.time = host.now();
    this.mined++;
    this.setState(Bank.STATE_WAIT);
    this.unit.save();
    this.update();
  }
}
