import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import { timeredThrottle } from '../../engine/util/callbacks.ts';
import { compactTime, expandTime, ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { type LocalPushType, localPushTypes } from '../../framework/core/localPushTypes.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { EXPEDITION_SLOT1, EXPEDITION_SLOT2, SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';

/** One unit comes back in this time. */
const PERIODS = {
  energy: parseInterval('3 minutes'),
  /** A life, for which one plays a whole level. */
  life: parseInterval('30 minutes'),
  /** Developers do not wait for one. */
  debugLife: ONE_MINUTE,
};
/** The island's energy and that of each journey come back by themselves, and so the player hears of each. */
const REMINDERS: Readonly<Record<string, LocalPushType>> = {
  [SLOT_MAIN]: localPushTypes.LIVES,
  [EXPEDITION_SLOT1]: localPushTypes.EXPEDITION_LIVES1,
  [EXPEDITION_SLOT2]: localPushTypes.EXPEDITION_LIVES2,
};
const MAXIMUM = { main: 75, perLevel: 2, expedition: 80, ofLevels: 5, ofLongLevels: 3 };

/**
 * The player's energy on the boards of one slot. Below its maximum it comes back by itself, also while the game is
 * closed.
 */
export class Lives {
  amount = 0;
  /** When the running period began; unset at the maximum and above. */
  private whenStart: PastMoment | undefined;
  /** So many are in levels that are not over yet, and come back with them. Games without levels know nothing of it. */
  lent: number | undefined;
  /** By names of their owners; run at every visible change of the amount. */
  readonly onChangeAmountListeners = new Map<string, () => void>();
  onStartRegenerateListener: () => void = () => {};
  onFullListener: () => void = () => {};
  /** Shows the player where there is more, unless he knows. */
  teachWhereToBuy: () => void = () => {};
  /** The player has got unlimited energy for a while. */
  onBuyUnlimitedLivesListener: () => void = () => {};
  private finishRegenerateTimeout: LongTimeout | undefined;

  private constructor(readonly slot: string) {}

  static create(isNew: boolean, slot: string): Lives {
    const lives = new Lives(slot);
    if (isNew) lives.init();
    else lives.load();
    lives.processRegenerateState();
    mirvane.user.on('incLevel', () => {
      lives.runListeners();
      lives.processRegenerateState();
    });
    return lives;
  }

  /** From now on the energy of this slot is spent; a new board begins with all of it. */
  static Switch(slot: string, isNew: boolean): void {
    const lives = mirvane.livesBySlots[slot]!;
    mirvane.lives = lives;
    if (isNew) lives.init();
  }

  init(): void {
    this.amount = this.getMaxLives();
    this.whenStart = undefined;
    this.lent = undefined;
    this.save();
  }

  reset(): void {
    this.init();
    this.processRegenerateState();
  }

  getMaxLives(): number {
    const { name, type } = mirvane.config;
    if (type !== 'merge') return name === 'varnoth' ? MAXIMUM.ofLongLevels : MAXIMUM.ofLevels;
    return this.slot === SLOT_MAIN
      ? MAXIMUM.main + MAXIMUM.perLevel * mirvane.user.level
      : MAXIMUM.expedition;
  }

  private getPeriod(): number {
    const { debugMode, type } = mirvane.config;
    if (type === 'merge') return PERIODS.energy;
    return debugMode ? PERIODS.debugLife : PERIODS.life;
  }

  /** More than the maximum is kept. */
  give(amount = 1, source?: string, silent?: boolean): void {
    if (source) logEvent(`${EVENTS.EARN.LIVES}${this.slot}_${source}`, { value: amount });
    this.setAmount(this.amount + amount, silent);
  }

  take(silent?: boolean): void {
    if (mirvane.config.editorMode) return;
    if (this.amount >= this.getMaxLives()) this.whenStart = undefined;
    if (this.amount > 0) this.setAmount(this.amount - 1, silent);
  }

  setAmount(value: number, silent?: boolean): void {
    const amount = Math.max(0, value);
    const spent = this.amount - amount;
    if (spent > 0) mirvane.missionManager.findByType(missionTypes.TYPE_LIVESFEAST)?.update(spent);
    if (spent !== 0) {
      this.amount = amount;
      this.save();
      if (!silent) this.runListeners();
    }
    this.processRegenerateState(silent);
  }

  canTake(amount: number): boolean {
    return this.amount >= amount || isUnlimited();
  }

  /** Answers how much of it the player has paid. */
  spend(amount: number): number {
    if (isUnlimited()) return 0;
    this.setAmount(this.amount - amount);
    return amount;
  }

  isEmpty(): boolean {
    return this.amount === 0 && !isUnlimited();
  }

  isFull(): boolean {
    return this.amount >= this.getMaxLives() || isUnlimited();
  }

  /** Until the next unit is back. */
  calcTimeLeft(): number {
    const period = this.getPeriod();
    return this.whenStart?.getLeft(period) ?? period;
  }

  isRegenerateRunning(): boolean {
    return this.finishRegenerateTimeout !== undefined;
  }

  /** Gives what has come back meanwhile, and waits for the rest. */
  processRegenerateState(silent?: boolean): void {
    this.stopRegenerateTimeout();
    const before = { amount: this.amount, whenStart: this.whenStart };
    const maximum = this.getMaxLives();
    const period = this.getPeriod();
    const now = host.now();
    if (this.whenStart && this.amount < maximum) {
      const { time } = this.whenStart;
      const gained = Math.min(Math.floor((now - time) / period), maximum - this.amount);
      // With those that are lent there are no more than the maximum, unless there were before.
      const most = Math.max(maximum, this.amount + (this.lent ?? 0));
      this.amount += gained;
      if (this.lent) this.lent = Math.min(this.lent, most - this.amount);
      this.whenStart.time = time + gained * period;
    }
    if (this.amount > before.amount) {
      if (!silent && !isUnlimited()) this.runListeners();
      if (this.amount >= maximum) this.onFullListener();
    }
    if (this.amount >= maximum) this.whenStart = undefined;
    else {
      this.whenStart ??= new PastMoment(now);
      this.startRegenerateTimeout(silent ?? isUnlimited());
    }
    if (this.amount !== before.amount || this.whenStart !== before.whenStart) this.save();
    this.remind();
  }

  /** Energy changes often, and the device need not hear of it each time. */
  private readonly remind = timeredThrottle(ONE_MINUTE, () => {
    const left = this.getFullTimeLeft();
    const { localPushes, travelBook } = mirvane;
    // When the game starts, its journeys are still to come: what was planned for them stays.
    if (this.slot !== SLOT_MAIN && !travelBook) return;
    const isInTime = this.slot === SLOT_MAIN || travelBook.hasEnergyAfter(this.slot, left ?? 0);
    localPushes.sendPush(REMINDERS[this.slot]!, isInTime ? left : undefined);
  });

  /** Until there is all of it; nothing when there is. */
  private getFullTimeLeft(): number | undefined {
    const missing = this.getMaxLives() - this.amount;
    return missing > 0 ? this.calcTimeLeft() + this.getPeriod() * (missing - 1) : undefined;
  }

  startRegenerateTimeout(silent: boolean): void {
    if (this.finishRegenerateTimeout || !this.whenStart) return;
    this.finishRegenerateTimeout = this.whenStart.wait(this.getPeriod(), () => {
      this.finishRegenerateTimeout = undefined;
      this.processRegenerateState();
    });
    if (!silent) this.onStartRegenerateListener();
  }

  stopRegenerateTimeout(): void {
    this.finishRegenerateTimeout?.remove();
    this.finishRegenerateTimeout = undefined;
  }

  runListeners(): void {
    for (const listener of [...this.onChangeAmountListeners.values()]) listener();
  }

  // ---- the record

  getInfo(): object {
    const { amount, lent, whenStart } = this;
    return {
      a: amount,
      wc: whenStart && compactTime(whenStart.time, { seconds: true }),
      lent,
    };
  }

  save(withoutSync?: boolean): void {
    DataLoader.save(DataLoaderTypes.LIVES + this.slot, this.getInfo());
    if (!withoutSync) mirvane.synchronizer?.addUpdateTask(`lives${this.slot}`);
  }

  load(record: unknown = DataLoader.load(DataLoaderTypes.LIVES + this.slot)): void {
    if (typeof record !== 'object' || record === null) {
      this.amount = this.getMaxLives();
      this.whenStart = undefined;
      return;
    }
    const { a, amount, lent, wc, ws, whenStart } = record as Record<string, unknown>;
    this.amount = Math.max(0, Math.floor(Number(a ?? amount) || 0));
    this.lent = numberOf(lent);
    const time = readTime(wc) ?? numberOf(ws ?? whenStart);
    this.whenStart = time === undefined ? undefined : new PastMoment(time);
    // The clock was set back: the period begins now, and not anew with every start.
    if (time !== undefined && time > host.now()) this.save(true);
  }

  /** The energy as the server has it. */
  updateInfo(record: unknown, fromSync?: boolean): void {
    this.load(record);
    this.processRegenerateState();
    this.save(fromSync);
  }
}

function isUnlimited(): boolean {
  return mirvane.unlimitedLives.checkBuyed();
}

function numberOf(value: unknown): number | undefined {
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
}

/** Seconds since the zero date; records of old hold the time itself. */
function readTime(value: unknown): number | undefined {
  return expandTime(numberOf(value), { seconds: true });
}
