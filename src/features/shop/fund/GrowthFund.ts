import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { occasions } from '../../../framework/rewards/occasions.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../Product.ts';

const NOT_BOUGHT = -1;
/** Whoever has just bought it collects what he has earned before; that is not reported. */
const FIRST_HARVEST = parseInterval('10 minutes');

/** Counted like the player's record, one less than what he reads. */
export interface FundLevel {
  readonly levelNo: number;
  readonly reward: number;
  /** Always that of the moment, as both the player and the fund move on. */
  readonly state: number;
}

/** Is bought once, and pays gold for each level that the player has reached, one after the other. */
export class GrowthFund extends EventEmitter<{ updateState: [] }> {
  static readonly PRODUCT = 'growthFund';
  static readonly STATE = {
    /** The player is not there yet. */
    INSUFFICIENT: 0,
    /** An earlier one has to be claimed first. */
    WAITING: 1,
    READY: 2,
    RECEIVED: 3,
  } as const;
  /** It is offered from the level `active` on, and pays for those from `start` to `finish`. */
  static readonly LEVELS = {
    active: 6,
    start: 1,
    finish: 49,
    rewards: { first: 550, default: 450 },
  } as const;

  /** The last level that was claimed; 0 when it is bought, -1 before. */
  private received = NOT_BOUGHT;
  readonly levels: readonly FundLevel[] = createLevels((levelNo) => this.stateOf(levelNo));
  private buyTime: number | undefined;
  /** Its window opens when nothing else has the player's attention. */
  wantsAttention = false;

  static isSold(): boolean {
    const { name, debugMode } = mirvane.config;
    return ['zelvora', 'drovane'].includes(name) || (name === 'fennick' && Boolean(debugMode));
  }

  /** Bought late, it pays level by level all the same; whoever has it gets what the product says. */
  static GetRestoreReward(): RewardMap | undefined {
    return mirvane.growthFund && !mirvane.growthFund.isBought() ? { growthFund: true } : undefined;
  }

  start(): this {
    this.received = read(DataLoader.load(DataLoaderTypes.GROWTHFUND));
    mirvane.user.on('incLevel', () => this.onUserIncLvl());
    if (this.isBought()) mirvane.playSession.set(EVENTS.FUND_DAU, true);
    return this;
  }

  // ---- the record

  private save(fromServer = false): void {
    DataLoader.save(DataLoaderTypes.GROWTHFUND, this.received);
    if (!fromServer) mirvane.synchronizer?.addUpdateTask('growthfund');
  }

  getInfo(): number {
    return this.received;
  }

  updateInfo(info: unknown): void {
    this.received = read(info);
    this.save(true);
  }

  // ---- its levels

  private getPlayerLevel(): number {
    return mirvane.user.getVirtualLevel() - 1;
  }

  private stateOf(levelNo: number): number {
    const { INSUFFICIENT, WAITING, READY, RECEIVED } = GrowthFund.STATE;
    const next = Math.max(this.received, 0) + 1;
    if (levelNo > this.getPlayerLevel()) return INSUFFICIENT;
    if (levelNo < next) return RECEIVED;
    return levelNo === next ? READY : WAITING;
  }

  findByLevelNo(levelNo: number): FundLevel | undefined {
    return this.levels.find((level) => level.levelNo === levelNo);
  }

  findFirst(state: number): FundLevel | undefined {
    return this.levels.find((level) => level.state === state);
  }

  isRewardReady(): boolean {
    return this.findFirst(GrowthFund.STATE.READY) !== undefined;
  }

  /** What a purchase would bring at once. */
  getTotalWaitingRewards(): number {
    const { READY, WAITING } = GrowthFund.STATE;
    const waiting = this.levels.filter(({ state }) => state === READY || state === WAITING);
    return waiting.reduce((sum, { reward }) => sum + reward, 0);
  }

  private onUserIncLvl(): void {
    const level = this.getPlayerLevel();
    if (this.findByLevelNo(level) && this.isActive() && !mirvane.flags.videoAdsMainMonetization)
      this.wantsAttention = true;
    this.trigger('updateState');
  }

  // ---- buying and claiming

  isBought(): boolean {
    return this.received > NOT_BOUGHT;
  }

  /** Whether the player may have it. */
  isActive(): boolean {
    const isOffered = mirvane.abTest.GROWTH_FUND() && this.getPlayerLevel() >= GrowthFund.LEVELS.active;
    return isOffered || this.isBought();
  }

  buy(onBought: () => void = () => {}): void {
    Product.Create(GrowthFund.PRODUCT)?.buy((isBought) => {
      if (!isBought) return;
      this.afterBuy();
      onBought();
    });
  }

  /** It is paid for. A second payment brings gold, and leaves what was claimed as it is. */
  afterBuy(silent = false): void {
    if (this.isBought()) {
      const reward = Product.Create(GrowthFund.PRODUCT)?.restoreReward ?? {};
      mirvane.meta.openAnytime('growthFundReward', () => openRewards(reward, occasions.purchase));
      return;
    }
    this.buyTime = host.now();
    logEvent(EVENTS.FUND_BUY);
    this.received = 0;
    this.save();
    if (!silent) this.onBought();
  }

  onBought(): void {
    this.trigger('updateState');
  }

  /** Answers whether the level can be claimed; then the caller gives its gold in the same turn. */
  takeReward({ levelNo, reward, state }: FundLevel): boolean {
    if (!this.isBought() || state !== GrowthFund.STATE.READY) return false;
    const isFirstHarvest = this.buyTime !== undefined && host.now() - this.buyTime < FIRST_HARVEST;
    if (!isFirstHarvest) logEvent(EVENTS.FUND_GOLD, { amount: reward });
    this.received = levelNo;
    this.save();
    this.trigger('updateState');
    return true;
  }
}

function createLevels(stateOf: (levelNo: number) => number): FundLevel[] {
  const { start, finish, rewards } = GrowthFund.LEVELS;
  return Array.from({ length: finish - start + 1 }, (_, index) => ({
    levelNo: start + index,
    reward: index === 0 ? rewards.first : rewards.default,
    get state() {
      return stateOf(this.levelNo);
    },
  }));
}

/** Once there was a record of two fields. */
function read(info: unknown): number {
  if (Number.isInteger(info)) return Math.max(NOT_BOUGHT, info as number);
  if (!isRecord(info)) return NOT_BOUGHT;
  const { bought, lastReceived } = info;
  return bought || lastReceived !== undefined ? Number(lastReceived) || 0 : NOT_BOUGHT;
}
