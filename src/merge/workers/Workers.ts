import type { Subscription } from '../../engine/EventEmitter.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { compactTime, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Interval } from '../../framework/ui/time/Interval.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { resetSlots } from '../../levels/resetSlots.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Buildable } from '../components/Buildable.ts';
import type { ComponentKind } from '../components/ComponentsFactory.ts';
import type { InstantWorker } from '../components/InstantWorker.ts';
import type { Merge } from '../game/Merge.ts';
import { Worker } from './Worker.ts';
import { readWorkers } from './workersRecord.ts';

const REGULAR = 2;

/** Who builds and mines on a board. There are never more jobs at a time than workers. */
export class Workers {
  /** How long a bought worker stays, and what he costs in gold. */
  static readonly BONUS_WORKER_PERIOD = '7 day';
  static readonly BONUS_WORKER_PRICE = 225;
  /** How long one stays for an advert. */
  static readonly ADS_BONUS_WORKER_PERIOD = '15 minutes';

  regular: Worker[] = [];
  /** When the player was last offered another one. */
  readonly lastOffer = new PastMoment();
  /** Units that build by themselves. */
  private readonly instant = new Set<InstantWorker>();
  private bonusWorkerEnd: number | undefined;
  private bonusWorkerTimeout: LongTimeout | undefined;
  private readonly speedupCheckInterval = new Interval(() => this.assignSpeedUpBonus(), ONE_MINUTE);
  private readonly adverts: Subscription | undefined;

  onAddWorker: (worker: Worker) => void = () => {};
  /** A job has begun or ended. */
  onChangeStatusListener: () => void = () => {};
  /** There are more workers or fewer, or the bonus worker stays longer. A reward says how many it brought. */
  onChangeTotalAmount: (amount?: number) => void = () => {};

  private constructor(readonly game: Merge) {
    this.adverts = mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () => {
      if (mirvane.rewardedAdsManager.isAvailable('rewarded')) return;
      for (const worker of this.regular) worker.clearBonus();
    });
  }

  static create(game: Merge, isNewGame: boolean): Workers {
    const workers = new Workers(game);
    if (game.level.episode.isStorage && !isNewGame) workers.load();
    workers.adjustRegularIfNeeded(true);
    return workers;
  }

  /** Forgets those of the slot, or of all. */
  static reset(slot?: string): void {
    resetSlots(DataLoaderTypes.WORKERS, 'workers', slot === undefined ? undefined : [slot]);
  }

  destructor(): void {
    for (const worker of this.regular) worker.destructor();
    this.bonusWorkerTimeout?.remove();
    this.speedupCheckInterval.remove();
    this.adverts?.clear();
  }

  // ---- the record

  private get slot(): string {
    return this.game.level.episode.slot;
  }

  /** On the main board they were once kept with the game. */
  private load(): void {
    const stored =
      readWorkers(DataLoader.load(DataLoaderTypes.WORKERS + this.slot)) ??
      (this.slot === SLOT_MAIN
        ? readWorkers(GameSaver.loadProperty(GameBase.storeKeyOf(0, 0), 'workers'))
        : undefined);
    this.bonusWorkerEnd = stored?.bonusWorkerEnd;
    this.regular = stored?.jobs.map((job) => new Worker(this, job)) ?? [];
  }

  private getInfo(): object {
    const { bonusWorkerEnd, regular } = this;
    const bonus = bonusWorkerEnd && { bw: compactTime(bonusWorkerEnd, { seconds: true }) };
    return Object.assign({}, bonus, ...regular.map((worker) => worker.save()));
  }

  save(): void {
    if (!this.game.level.episode.isStorage) return;
    DataLoader.save(DataLoaderTypes.WORKERS + this.slot, this.getInfo());
    mirvane.synchronizer?.addUpdateTask(`workers${this.slot}`);
  }

  // ---- how many there are

  countRegularLimit(): number {
    return REGULAR + (this.isBonusWorkerBuyed() ? 1 : 0) + (this.isSubscribed() ? 1 : 0);
  }

  /** Subscribers have one more at home. */
  isSubscribed(): boolean {
    return this.game.page.isMain() && mirvane.subscription.isActive();
  }

  /** Whether there are more than everybody has. */
  hasHelper(): boolean {
    return this.isBonusWorkerBuyed() || this.isSubscribed();
  }

  countRegularTotal(): number {
    return this.regular.length;
  }

  countRegularFree(): number {
    return this.regular.filter(isFree).length;
  }

  /** Whoever is one too many goes, once his work is put aside. */
  adjustRegularIfNeeded(silent = false): void {
    const limit = this.countRegularLimit();
    const before = this.regular.length;
    const leaving = this.regular.filter(isFree).slice(0, Math.max(0, before - limit));
    this.regular = this.regular.filter((worker) => !leaving.includes(worker));
    for (const worker of leaving) worker.onRemove();
    if (this.regular.length > limit) {
      // With the end of the job this is asked once more.
      this.listBusy().at(-1)?.completeAssignment();
      return;
    }
    while (this.regular.length < limit) {
      const worker = new Worker(this);
      this.regular.push(worker);
      this.onAddWorker(worker);
    }
    if (leaving.length === 0 && this.regular.length === before) return;
    this.save();
    if (!silent) this.onChangeTotalAmount();
  }

  // ---- the bonus worker

  /** Milliseconds. */
  bonusWorkerLeftTime(): number {
    return Math.max(0, (this.bonusWorkerEnd ?? 0) - host.now());
  }

  isBonusWorkerBuyed(): boolean {
    return this.bonusWorkerLeftTime() > 0;
  }

  /** One more worker comes for a while, or stays so much longer. */
  addBonusWorkerPeriod(period: number, silent = false): void {
    this.bonusWorkerEnd = host.now() + this.bonusWorkerLeftTime() + period;
    this.save();
    this.runBonusWorkerTimeout();
    this.adjustRegularIfNeeded(true);
    if (!silent) this.onChangeTotalAmount();
  }

  private runBonusWorkerTimeout(): void {
    this.bonusWorkerTimeout?.remove();
    if (this.isBonusWorkerBuyed())
      this.bonusWorkerTimeout = new LongTimeout(
        () => this.runBonusWorkerTimeout(),
        this.bonusWorkerLeftTime(),
      );
    else if (this.bonusWorkerEnd !== undefined) {
      this.bonusWorkerEnd = undefined;
      this.save();
      this.adjustRegularIfNeeded();
    }
  }

  /** Nobody is there for an advert or for gold. */
  isAdsWorkerAvailable(): boolean {
    return !this.isBonusWorkerBuyed() && this.countRegularTotal() <= this.countRegularLimit();
  }

  /** Whoever has a stored job at that cell finds his unit on another one. */
  moveJob(from: Point, to: Point): void {
    for (const worker of this.regular) worker.moveJob(from, to);
    this.save();
  }

  /** The board is shown: stored jobs go on. */
  run(): void {
    for (const worker of [...this.regular]) worker.run();
    this.runBonusWorkerTimeout();
    this.adjustRegularIfNeeded(true);
  }

  // ---- who does what

  findAssigned(unit: Unit): Worker | undefined {
    return this.regular.find((worker) => worker.unit === unit);
  }

  findFree(): Worker | undefined {
    return this.regular.find(isFree);
  }

  listBusy(): Worker[] {
    return this.regular.filter((worker) => worker.isBusy());
  }

  /** Who is ready first; with a kind of component, among those who work at such units. */
  findLeastBusy(kind?: ComponentKind): Worker | undefined {
    return this.listBusy()
      .filter(({ unit }) => !kind || unit!.findComponent(kind))
      .sort((a, b) => a.getTimeLeft() - b.getTimeLeft())[0];
  }

  clearAssignment(unit: Unit): void {
    this.findAssigned(unit)?.clearAssignment();
  }

  addInstant(worker: InstantWorker): void {
    this.instant.add(worker);
  }

  removeInstant(worker: InstantWorker): void {
    this.instant.delete(worker);
  }

  listInstantFree(): InstantWorker[] {
    return [...this.instant].filter((worker) => !worker.isWorking());
  }

  /** The sites at which units build by themselves. */
  listInstantAssigned(): Unit[] {
    return [...this.instant].flatMap(({ assignment }) => assignment?.unit ?? []);
  }

  hasInstant(): boolean {
    return this.listInstantFree().length > 0;
  }

  findInstantAssigned(buildable: Buildable): InstantWorker | undefined {
    return [...this.instant].find(({ assignment }) => assignment === buildable);
  }

  // ---- adverts

  /** Now and then an advert is offered that shortens a job. The offer counts, whether it is taken or not. */
  assignSpeedUpBonus(workers: readonly Worker[] = this.regular): void {
    const { adsLimits } = mirvane;
    if (adsLimits.state('SPEEDUP') !== 'ready') return;
    const candidates = workers.filter(
      (worker) => worker.isSpeedUpBonusAvailable() && !worker.isSpeedUpBonusActive(),
    );
    const worker = Random.mathChoose(candidates);
    if (!worker) return;
    worker.setSpeedUpBonus();
    adsLimits.watch('SPEEDUP');
  }
}

/** A worker with a stored job is not idle. */
function isFree(worker: Worker): boolean {
  return worker.isInitialized() && !worker.isBusy();
}
