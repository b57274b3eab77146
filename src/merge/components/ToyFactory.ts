import { frame } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Random } from '../../framework/core/Random.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Component } from './Component.ts';
import { findRegion } from './findRegion.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';

const CHECK_INTERVAL = 3000;

/** Every minute it pushes a gift onto the belt beside it, until that is full. */
export class ToyFactory implements Component {
  static readonly PRODUCTION_DURATION = ONE_MINUTE;

  readonly kind = 'ToyFactory';
  /** When the work on the next gift began. */
  private readonly began: PastMoment;
  /** The belt, the cell beside the factory first. */
  private region: readonly Point[] = [];
  private readonly beginning: TimerId;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { time }: UnitRecord,
  ) {
    this.began = pastTime(unit, time ?? host.now());
    // By then the board has its units.
    this.beginning = host.setTimeout(() => this.catchUp(), 0);
  }

  onStateChanged(): void {}

  save(record: UnitRecord): void {
    record.time = this.began.time;
  }

  destructor(): void {
    host.clearTimeout(this.beginning);
    this.timeout?.remove();
  }

  getTimeLeft(): number {
    return this.began.getLeft(ToyFactory.PRODUCTION_DURATION);
  }

  /** The mark only says that the belt is full. */
  handlePrizes(): boolean {
    return true;
  }

  private getFreeCells(): Point[] {
    return this.region.filter(({ x, y }) => this.unit.game.map.isEmpty(x, y));
  }

  /** What was made while the player was away lies on the belt, as far as it had room. */
  private catchUp(): void {
    const { PRODUCTION_DURATION } = ToyFactory;
    this.region = findRegion(this.unit, 'toyfactory');
    const made = Math.floor((host.now() - this.began.time) / PRODUCTION_DURATION);
    this.began.time += made * PRODUCTION_DURATION;
    const cells = this.getFreeCells().slice(0, made);
    for (const cell of cells) this.make(cell);
    if (cells.length < made) this.stop();
    else this.start();
  }

  private make(targetCell: Point): void {
    const { unit } = this;
    const game = gameOf(unit);
    const code = Random.choose(game.page.board.gifts?.codes ?? []);
    if (!code) return;
    const options = { targetCell, skipCheckScreen: true, skipCheckResource: true, sound: false } as const;
    game.spawn([{ code, stage: 0 }], unit, options);
  }

  private start(): void {
    this.timeout?.remove();
    this.timeout = this.began.wait(ToyFactory.PRODUCTION_DURATION, () => this.spawn());
    this.unit.setPrizes();
    this.onStateChanged();
  }

  private stop(): void {
    this.unit.setPrizes({ sprite: frame('merge', 'prize_exclamation') });
    this.onStateChanged();
    this.waitForRoom();
  }

  private waitForRoom(): void {
    const isReady = () => this.getFreeCells().length > 0 && !this.isHeld();
    this.timeout?.remove();
    this.timeout = new LongTimeout(() => (isReady() ? this.spawn() : this.waitForRoom()), CHECK_INTERVAL);
  }

  /** The player has a gift of the belt in his hand. */
  private isHeld(): boolean {
    const { dragging } = this.unit.game.map;
    return this.region.some(({ x, y }) => dragging?.x === x && dragging.y === y);
  }

  private spawn(): void {
    if (this.isHeld()) {
      this.waitForRoom();
      return;
    }
    if (this.getFreeCells().length === 0) {
      this.stop();
      return;
    }
    this.moveBelt();
    this.make(this.region[0]!);
    this.began.time = host.now();
    this.start();
  }

  /** Up to the first gap everything moves on by a cell; what is too large for the belt holds it up. */
  private moveBelt(): void {
    const { map } = this.unit.game;
    const gap = this.region.findIndex(({ x, y }) => map.isEmpty(x, y));
    const queue = this.region.slice(0, gap).map(({ x, y }) => {
      const unit = map.getUnit(x, y);
      if (!unit) throwAsync(`ToyFactory: nothing stands on ${x}, ${y}, and it is not free`);
      return unit;
    });
    if (queue.some((unit) => !unit?.isMovable() || unit.isMultiCell() || unit.isMultiCellBody())) return;
    for (const [index, unit] of [...queue.entries()].reverse()) {
      const { x, y } = this.region[index + 1]!;
      unit!.move(x, y);
    }
  }
}
