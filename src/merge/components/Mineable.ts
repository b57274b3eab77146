import { host, type TimerId } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Prizes as UnitPrizes, UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { MiningTask, UnitReference } from '../../units/families/StageRecord.ts';
import { Mines } from '../../units/prizes/mines/Mines.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import { COMPLETE_MINING, MINE, START_MINING } from '../game/events.ts';
import type { Component } from './Component.ts';
import { keepDrawn, readDrawn } from './drawnPrizes.ts';
import { gameOf } from './gameOf.ts';
import { shownPrizes } from './shownPrizes.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** A position can be mined or is being mined; or it has been, and what it gave still lies there. */
const WAIT = 0;
const FINISHED = 1;
const REMOVAL_DELAY = 1000;

/** Gives its prizes position by position, each for a worker's time and energy; after the last one it goes. */
export class Mineable implements Component {
  readonly kind = 'Mineable';
  /** The position, from 0. */
  mined: number;
  state: number;
  /** Milliseconds left of a position at which the work has stopped. */
  time: number | undefined;
  readonly endless: boolean;
  onHideDetails: () => void = () => {};
  onShowDetails: () => void = () => {};
  onMoveNext: () => void = () => {};
  private readonly positions: readonly MiningTask[];
  private timeout: TimerId | undefined;

  constructor(
    readonly unit: Unit,
    record: UnitRecord,
  ) {
    this.positions = unit.getData().mineable!;
    this.endless = this.positions[0]?.endless === true;
    this.mined = Math.max(0, Math.floor(Number(record.mined) || 0));
    const isFinished = record.state === FINISHED || mirvane.gameModes?.initMineableWithPrizes;
    this.state = isFinished ? FINISHED : WAIT;
    this.time = Number(record.time) || undefined;
    unit.onPrizeHarvested = () => this.nextPosition();
    unit.onInfoOpened = () => this.onHideDetails();
    unit.onInfoClosed = (hasAction) => {
      if (hasAction) return;
      this.onShowDetails();
      const { specialEnergyOffer: offer } = gameOf(unit);
      if (!mirvane.lives.canTake(this.getTask()?.energy ?? 0) && offer.isReady()) offer.wantsToShow();
    };
    this.resume(record);
  }

  /** The game may have been left with prizes at the unit, or just after the last ones had been taken. */
  private resume(record: UnitRecord): void {
    const { unit } = this;
    if (this.state === FINISHED && this.isCompleted()) {
      this.removeUponCompletion();
      return;
    }
    this.mined = Math.min(this.mined, this.positions.length - 1);
    if (this.state !== FINISHED || unit.getData().manualPrizes) return;
    unit.setPrizes(readDrawn(record) ?? this.listPrize(), this.positions[this.mined]!.exp);
    if (!unit.prizes) this.state = WAIT;
  }

  save(record: UnitRecord): void {
    if (this.mined !== 0) record.mined = this.mined;
    if (this.state !== WAIT) record.state = this.state;
    if (this.time !== undefined) record.time = this.time;
    keepDrawn(this.unit, record);
  }

  destructor(): void {
    host.clearTimeout(this.timeout);
  }

  /** How many positions there are. */
  get total(): number {
    return this.positions.length;
  }

  /** What the position gave still lies there. */
  isFinished(): boolean {
    return this.state === FINISHED;
  }

  /** All positions have been mined. */
  isCompleted(): boolean {
    return this.mined >= this.positions.length;
  }

  /** What there is to do now. What is left of an interrupted position has been paid for. */
  getTask(): MiningTask | undefined {
    const position = this.positions[this.mined];
    if (!position) return undefined;
    const task = { ...position };
    if (this.time !== undefined) task.time = `${Math.round(this.time / 1000)} seconds`;
    if (this.time !== undefined || !gameOf(this.unit).page.withLives()) task.energy = 0;
    return task;
  }

  /** Milliseconds that a worker has to spend here now, if any. */
  getWork(): number | undefined {
    const task = this.getTask();
    return task && this.state === WAIT ? parseInterval(task.time ?? 0) : undefined;
  }

  /** A worker stops after so much time. */
  endWork(spent: number): void {
    const left = (this.getWork() ?? 0) - spent;
    if (left > 0) this.suspendMining(left);
    else this.completeMining();
  }

  startMine(): void {
    const { unit } = this;
    const game = gameOf(unit);
    if (this.state !== WAIT || game.workers.findAssigned(unit)) return;
    const task = this.getTask();
    if (!task) {
      throwAsync(`no task for mineable ${unit.getKey()}_${this.mined} ${unit.x}_${unit.y}`);
      return;
    }
    const worker = game.workers.findFree();
    if (!worker) game.workersBusyHint();
    else if (game.useEnergy(task.energy ?? 0, unit)) {
      gameEvent(START_MINING, { unit });
      if (worker.assign(unit)) return;
    }
    this.onShowDetails();
  }

  private suspendMining(left: number): void {
    this.time = left;
    this.unit.save();
    this.onShowDetails();
  }

  private completeMining(): void {
    const { unit } = this;
    const task = this.getTask();
    if (!task || this.state !== WAIT) return;
    this.time = undefined;
    if (unit.getData().manualPrizes) {
      this.state = FINISHED;
      unit.save();
    } else {
      const prizes = this.listPrize();
      this.state = Array.isArray(prizes) && prizes.length === 0 ? WAIT : FINISHED;
      unit.setPrizes(prizes, task.exp);
    }
    gameEvent(COMPLETE_MINING, { unit, task });
    if (!mirvane.gameModes?.easyChop || this.endless) return;
    this.mined = this.total - 1;
    unit.takePrizes();
  }

  /** A position always gives the same, also after a restart; only endless sources draw anew. */
  private listPrize(): UnitPrizes {
    const { unit } = this;
    if (!this.endless)
      unit.seedRandom(this.mined + 10 * (unit.findComponent('Generator')?.changedLevels ?? 0));
    return shownPrizes(Prizes.Generate(this.getPrizeSpec()));
  }

  /** The units that the position may give. */
  listAvailablePrizes(): UnitReference[] {
    const prizes = Prizes.Generate(this.getPrizeSpec(), { listOnly: true });
    return prizes.filter((prize) => 'code' in prize);
  }

  private getPrizeSpec() {
    return Mines.get(this.unit.getType() ?? '')?.(this.mined, this.unit) ?? [];
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit, !this.endless && this.mined === this.total - 1);
  }

  private nextPosition(): void {
    const { unit } = this;
    if (!this.endless) {
      this.mined++;
      this.onMoveNext();
    }
    this.onShowDetails();
    if (this.isCompleted()) {
      gameEvent(MINE, { affected: unit });
      this.removeUponCompletion();
    } else this.state = WAIT;
    unit.save();
  }

  /** It stays marked as mined, so that nobody mines it again if the game is left meanwhile. */
  private removeUponCompletion(): void {
    const { unit } = this;
    unit.movable = false;
    this.timeout = host.setTimeout(() => {
      const generator = unit.findComponent('Generator');
      const monster = unit.findComponent('Monster');
      if (generator) generator.gotoNextLevel();
      else if (monster) {
        this.onHideDetails();
        monster.die();
      } else {
        unit.onDestruction();
        unit.remove(true);
        unit.findComponent('Growing')?.remove();
        gameOf(unit).blockedGrounds.updateBlockedGrounds();
      }
    }, REMOVAL_DELAY);
  }

  getInfo(): UnitInfo | undefined {
    const duration = this.getWork();
    if (duration === undefined) return undefined;
    const { unit, positions, mined } = this;
    const generator = unit.findComponent('Generator')?.getGeneratorInfo();
    return {
      title: unit,
      duration,
      ...(generator && { generator }),
      buttons: { energy: { action: () => this.startMine(), energy: this.getTask()?.energy ?? 0 } },
      ...(!this.endless && { progress: { value: mined, total: positions.length } }),
    };
  }
}
