import { EVENTS } from '../../boot/base/events.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { compactTime, ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Buildable } from '../components/Buildable.ts';
import type { Mineable } from '../components/Mineable.ts';
import { SPEED_UP } from '../game/events.ts';
import type { Workers } from './Workers.ts';
import type { Job } from './workersRecord.ts';

/** Work without a time, and work that is overdue, is seen for so long. */
const MINING_ANIMATION_TIME = 3000;
/** What an advert takes off a job, and how long it is offered. */
export const SPEEDUP_BONUS_TIME = '15 minutes';
const SPEEDUP_BONUS_DURATION = { playing: '15 minutes', debugging: '30 seconds' };

/** Takes one job at a time, at a building site or a source. */
export class Worker {
  /** Where he works; without a unit he is idle. */
  unit: Unit | undefined;
  private readonly began = new PastMoment();
  /** Milliseconds from the start. */
  duration = 0;
  /** While it stands, an advert can shorten the job. */
  bonus: { time: string; timeout: LongTimeout } | undefined;
  /** The job is seen being shortened. */
  speedupInProgress = false;
  private timeout: LongTimeout | undefined;

  // What his view shows.
  onRemove: () => void = () => {};
  onStartBuilding: (buildable: Buildable) => void = () => {};
  onCompleteBuilding: (buildable: Buildable) => void = () => {};
  onStartMining: (mineable: Mineable) => void = () => {};
  onCompleteMining: (mineable: Mineable) => void = () => {};
  /** So many milliseconds have been taken off the job. */
  onShowSpeedUp: (unit: Unit, amount: number, done: () => void) => void = (_unit, _amount, done) => done();
  /** For the clock over the unit. */
  onDestructor: () => void = () => {};

  constructor(
    private readonly workers: Workers,
    /** A stored job, which goes on as soon as the board is shown. */
    private options?: Job,
  ) {}

  destructor(): void {
    this.timeout?.remove();
    this.clearBonus();
    this.onDestructor();
  }

  /** The unit of a stored job has lost its cell to something else. */
  moveJob(from: Point, to: Point): void {
    const { options } = this;
    if (options?.unit.x === from.x && options.unit.y === from.y) this.options = { ...options, unit: to };
  }

  isInitialized(): boolean {
    return this.options === undefined;
  }

  isBusy(): boolean {
    return this.unit !== undefined;
  }

  /** When the job began, under its cell. */
  save(): Readonly<Record<string, number>> {
    const { unit, start } = this.options ?? this;
    return unit ? { [`${unit.x}_${unit.y}`]: compactTime(start, { seconds: true }) } : {};
  }

  // ---- the job

  /** Goes on with the stored job. The time since then counts. */
  run(): void {
    const { options, workers } = this;
    if (!options) return;
    this.options = undefined;
    const unit = workers.game.map.getUnit(options.unit.x, options.unit.y);
    if (!unit || !this.assign(unit, options)) workers.save();
  }

  /** Answers whether there was something to do that nobody else does. */
  assign(unit: Unit, { start, duration }: Partial<Job> = {}): boolean {
    const { workers } = this;
    const mineable = unit.findComponent('Mineable');
    const buildable = unit.findComponent('Buildable');
    const work = mineable ? mineable.getWork() : buildable?.getWork();
    if (work === undefined || workers.findAssigned(unit)) return false;
    if (buildable && workers.findInstantAssigned(buildable)) return false;
    this.completeAssignment();
    this.unit = unit;
    this.began.time = start ?? host.now();
    this.duration = duration ?? work;
    this.waitForEnd();
    workers.save();
    workers.onChangeStatusListener();
    workers.assignSpeedUpBonus([this]);
    if (mineable) this.onStartMining(mineable);
    else if (buildable) this.onStartBuilding(buildable);
    this.updateReminder(unit);
    return true;
  }

  /** It comes when the job is done that has begun now, or is over. */
  private updateReminder(unit: Unit): void {
    const { game } = this.workers;
    if (unit.findComponent('Mineable')) game.pushes.updateChopped();
    else if (unit.findComponent('Buildable')) game.updateBuilt();
  }

  private waitForEnd(): void {
    this.timeout?.remove();
    // By then all of the work is done, whatever the clock says.
    const finish = () => this.completeAssignment(this.getTimeLeft());
    const shortest = mirvane.skins.getSlot('workerCutTime') ?? MINING_ANIMATION_TIME;
    this.timeout =
      this.getTimeLeft() > 0 ? this.began.wait(this.duration, finish) : new LongTimeout(finish, shortest);
  }

  get start(): number {
    return this.began.time;
  }

  getTimeSpent(): number {
    return host.now() - this.start;
  }

  getTimeLeft(): number {
    return Math.max(0, this.duration - this.getTimeSpent());
  }

  /** What the whole work at the unit takes. */
  getFullJobTime(): number | undefined {
    const { unit } = this;
    return unit?.findComponent('Mineable')?.getWork() ?? unit?.findComponent('Buildable')?.getFullTime();
  }

  /** Ends the job. What is not done by then, even with the extra time, is left for later. */
  completeAssignment(extra = 0): void {
    const { unit } = this;
    if (!unit) return;
    const spent = this.getTimeSpent() + extra;
    this.clearAssignment();
    const mineable = unit.findComponent('Mineable');
    if (mineable) mineable.endWork(spent);
    else unit.findComponent('Buildable')?.endWork(spent);
    this.workers.adjustRegularIfNeeded();
  }

  /** Forgets the job. */
  clearAssignment(): void {
    const { unit, workers } = this;
    this.timeout?.remove();
    this.clearBonus();
    this.unit = undefined;
    workers.save();
    workers.onChangeStatusListener();
    const mineable = unit?.findComponent('Mineable');
    const buildable = unit?.findComponent('Buildable');
    if (mineable) this.onCompleteMining(mineable);
    else if (buildable) this.onCompleteBuilding(buildable);
    if (unit) this.updateReminder(unit);
  }

  // ---- less time

  /** Finishes the job at once. */
  speedUp(): void {
    const { unit } = this;
    if (!unit) return;
    gameEvent(SPEED_UP, { affected: unit });
    this.completeAssignment(this.getTimeLeft());
  }

  speedUpForVideo(): void {
    if (!this.isBusy()) return;
    mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.SPEEDUP, () =>
      this.speedUpPartially(parseInterval(SPEEDUP_BONUS_TIME)),
    );
  }

  /** The time counts at once, and is then seen running down. */
  private speedUpPartially(amount: number): void {
    const { unit, workers } = this;
    if (!unit) return;
    const shown = Math.min(amount, this.getTimeLeft());
    this.speedupInProgress = true;
    this.clearBonus();
    this.began.time -= amount;
    workers.save();
    this.onShowSpeedUp(unit, shown, () => {
      this.speedupInProgress = false;
      if (this.unit !== unit) return;
      if (this.getTimeLeft() > 0) this.waitForEnd();
      else this.completeAssignment();
      workers.game.updateBuilt();
    });
  }

  /** Only building sites are worth an advert, and only while there is much to do. */
  isSpeedUpBonusAvailable(): boolean {
    const isWorthIt = this.getTimeLeft() > ONE_MINUTE && this.unit?.findComponent('Buildable') !== undefined;
    return isWorthIt && mirvane.rewardedAdsManager.isAvailable('rewarded') === true;
  }

  isSpeedUpBonusActive(): boolean {
    return this.bonus !== undefined;
  }

  setSpeedUpBonus(): void {
    const { playing, debugging } = SPEEDUP_BONUS_DURATION;
    const duration = parseInterval(mirvane.config.debugMode ? debugging : playing);
    this.bonus ??= {
      time: SPEEDUP_BONUS_TIME,
      timeout: new LongTimeout(() => this.clearBonus(), duration),
    };
  }

  clearBonus(): void {
    this.bonus?.timeout.remove();
    this.bonus = undefined;
  }
}
