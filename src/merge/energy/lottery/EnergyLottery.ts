import { runCleaners } from '../../../engine/cleaners.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host, type TimerId } from '../../../engine/host.ts';
import { compactTime, expandTime, ONE_HOUR, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import { Random } from '../../../framework/core/Random.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Merge } from '../../game/Merge.ts';
import type { MergeWindows } from '../../game/MergeWindows.ts';
import type { Box } from './EnergyLotteryWindow.ts';

/** What there is to win, by how full the player's energy is at least. */
const AMOUNTS: readonly (readonly [fullness: number, amounts: readonly number[]])[] = [
  [2, [30, 10, 15, 5, 25, 5, 20, 5, 15]],
  [1.5, [80, 25, 45, 20, 40, 15, 35, 10, 30]],
  [0, [100, 45, 65, 40, 60, 35, 55, 30, 50]],
];

/** Energy, or a unit. */
export type LotteryValue = number | { unit: UnitReference };

/** What came out: the player has it already, and waits to see it fly. */
export interface LotteryPrize {
  value: LotteryValue;
  reward: RewardsList;
  /** Where the player had a choice. */
  icon?: Box;
}

interface LotteryEvents {
  /** A free draw has become due, or was used up: buttons that lead to the lottery show it. */
  changeReady: [];
  /** Whoever leads to the lottery points at it, or no more. */
  changeHint: [isActive: boolean];
  play: [prize: LotteryPrize];
  /** There can be another draw. */
  prepareNext: [];
  /** There can be none. */
  finish: [];
}

const HINT_TIME = 11_000;

/** Gives energy on the main board, every three hours for nothing. */
export class EnergyLottery extends EventEmitter<LotteryEvents> {
  private static readonly AVAILABLE = { level: 5.5 };
  private static readonly TRIES = 1;

  /** The same until the board is opened again, whatever the player wins and spends. */
  values: readonly LotteryValue[] = [];
  /** Free draws that the open window still has. */
  tries = EnergyLottery.TRIES;
  isAnimating = false;
  /** In a window that is open, more draws can be had for gold. */
  canBuyWithGold = mirvane.platform.traits.sellsChances;
  /** When the player last drew for nothing; 0 if never. */
  private last = 0;
  private ready = false;
  private timeout: LongTimeout | undefined;
  private hint: TimerId | undefined;

  constructor(
    private readonly game: Pick<Merge, 'storeSave'> & { windows: Pick<MergeWindows, 'openEnergyLottery'> },
  ) {
    super();
  }

  /** The board opens. */
  load(saved?: unknown): this {
    this.last = readTime(saved);
    const fullness = mirvane.lives.amount / mirvane.lives.getMaxLives();
    this.values = AMOUNTS.find(([least]) => fullness >= least)![1];
    if (!this.isAvailable()) mirvane.user.on('changeExp', () => this.update(), this);
    this.update();
    return this;
  }

  openWindow(): unknown {
    return this.game.windows.openEnergyLottery();
  }

  destructor(): void {
    this.timeout?.remove();
    host.clearTimeout(this.hint);
    runCleaners(this);
  }

  // ---- pointing the player to it

  showHint(): void {
    host.clearTimeout(this.hint);
    this.hint = host.setTimeout(() => {
      this.hint = undefined;
      this.trigger('changeHint', false);
    }, HINT_TIME);
    this.trigger('changeHint', true);
  }

  isHintActive(): boolean {
    return this.hint !== undefined;
  }

  // ---- when it can be played

  private get refreshTimeout(): number {
    return mirvane.config.debugMode ? ONE_MINUTE : 3 * ONE_HOUR;
  }

  isAvailable(): boolean {
    return mirvane.user.checkAvailable(EnergyLottery.AVAILABLE);
  }

  /** From which the player can use it, as he sees it. */
  getLevel(): number {
    return humanReadableNumber({ floatLevel: EnergyLottery.AVAILABLE.level });
  }

  getTimeLeft(): number {
    const now = host.now();
    // After the clock was set back, the last time counts as now.
    if (this.last > now) {
      this.last = now;
      this.game.storeSave();
    }
    return Math.max(0, this.last + this.refreshTimeout - now);
  }

  isReady(): boolean {
    return this.isAvailable() && this.getTimeLeft() === 0;
  }

  /** Tells when there is another free draw, or none any more. */
  update(): void {
    this.timeout?.remove();
    const left = this.getTimeLeft();
    this.timeout = left > 0 ? new LongTimeout(() => this.update(), left) : undefined;
    const ready = this.isReady();
    if (ready === this.ready) return;
    this.ready = ready;
    this.trigger('changeReady');
  }

  /** The player can play at once, and gets the most. */
  reset(): void {
    this.last = 0;
    this.game.storeSave();
    this.update();
  }

  // ---- playing

  get maxValue(): number {
    return Math.max(0, ...this.values.filter((value) => typeof value === 'number'));
  }

  /** A window opens. */
  start(): void {
    this.tries = EnergyLottery.TRIES;
    this.isAnimating = false;
  }

  canPlay(): boolean {
    return this.tries > 0 || this.canBuyWithGold;
  }

  /** The energy belongs to the player at once. */
  play(options: Pick<LotteryPrize, 'icon'> = {}): void {
    if (this.isAnimating || !this.canPlay()) return;
    this.isAnimating = true;
    const value = this.nextValue();
    const reward = new RewardsList(typeof value === 'number' ? { energy: value } : { ...value }, {
      event: 'lottery',
    });
    reward.receiveRewards();
    if (this.tries > 0) {
      this.tries--;
      this.last = host.now();
      this.game.storeSave();
      this.update();
      mirvane.dailyTasks.addProgress('ENERGY_LOTTERY');
    }
    this.trigger('play', { ...options, value, reward });
    if (!this.canPlay()) this.trigger('finish');
  }

  /** The very first time brings the most. */
  private nextValue(): LotteryValue {
    return (this.last === 0 && this.maxValue) || Random.choose(this.values, host.now())!;
  }

  onAnimationFinished(): void {
    this.isAnimating = false;
    if (this.canPlay()) this.trigger('prepareNext');
  }

  /** Whole seconds since the zero date. */
  save(): number {
    return compactTime(this.last, { seconds: true });
  }
}

/** Older games kept a record of two times, of which the second one counts. */
function readTime(saved: unknown): number {
  const fields = new RecordFields(isRecord(saved) ? saved : { last: saved });
  const time = fields.number('refreshTime') || fields.number('last') || 0;
  return expandTime(time, { seconds: true });
}
