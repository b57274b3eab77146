/*
 * Runs an endless matching game on the field beside the unit. Each pass clears the placeholders of
 * the last one, merges groups of three or more equal units, fills the empty cells and then
 * schedules the next pass. Merged cells get placeholders, which keep them occupied until the
 * following pass. The field is looked up once, while the units on it are read from the map each
 * time.
 */
import type { Point } from '../../engine/geometry.ts';
import type { TimerId } from '../../engine/host.ts';
import { host } from '../../engine/host.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { playMergeSound } from '../game/merging.ts';
import type { Component } from './Component.ts';
import { findRegion } from './findRegion.ts';
import { gameOf } from './gameOf.ts';

const EARTH = 'match3';
/** Milliseconds before the first pass, between two of them, and until a group is heard. */
const START = 100;
const PAUSE = 800;
const SOUND_DELAY = 200;
const PLACEHOLDER = { code: 'placeholder', stage: 0 };

/** Keeps the field beside it full of coloured cells; where three of a colour meet, they vanish. */
export class Match3Factory implements Component {
  readonly kind = 'Match3Factory';
  private region: readonly Point[] | undefined;
  private timeout: TimerId | undefined;

  constructor(private readonly unit: Unit) {
    this.next(START);
  }

  destructor(): void {
    // Each pass schedules the next, so clearing the one pending timer ends the whole chain.
    host.clearTimeout(this.timeout);
  }

  private next(delay = PAUSE): void {
    this.timeout = host.setTimeout(() => this.pass(), delay);
  }

  private pass(): void {
    // Found on the first pass and kept from then on. Fog and earth are still checked cell by cell,
    // since they may change.
    this.region ??= findRegion(this.unit, EARTH);
    const { map } = this.unit.game;
    for (const { x, y } of this.region) {
      const unit = map.getUnit(x, y);
      if (unit?.isPlaceholder()) unit.remove(true);
    }
    // All merging ends before any filling begins. Units that move or appear now are therefore
    // compared only in the next pass, 800 milliseconds later.
    for (const cell of this.region) this.merge(cell);
    for (const cell of this.region) this.fill(cell);
    this.next();
  }

  private compareMergeable(unit: Unit, x: number, y: number): boolean {
    const { map } = unit.game;
    // Fog or another kind of earth breaks a group, even between equal units.
    return unit.equals(map.getUnit(x, y)) && map.getEarthType(x, y) === EARTH && !map.getFog(x, y);
  }

  private merge({ x, y }: Point): void {
    const { game } = this.unit;
    const { map } = game;
    const first = map.getUnit(x, y);
    if (!first?.isMovable()) return;
    const group = map.bfs(x, y, (cellX, cellY) => this.compareMergeable(first, cellX, cellY));
    if (group.length < 3) return;
    // Fetched before the loop, which takes the center off the board like the rest of the group.
    // The others need it as their target, and its stage is read afterwards for the sound.
    const center = map.getUnit(...findCenter(group))! as Unit & Point;
    center.onStartDidMerged();
    for (const cell of group) {
      const unit = map.getUnit(cell.x, cell.y)!;
      unit.onMerge(center);
      unit.remove(true);
      // Nothing else takes the place before it is filled.
      gameOf(this.unit).put(PLACEHOLDER, cell);
    }
    const { stage } = center;
    game.counter.setTimeout(() => playMergeSound({ amount: group.length, stage }), SOUND_DELAY);
  }

  /** The next one of the row moves up; at its end the factory makes a new one. */
  private fill(cell: Point): void {
    const { map } = this.unit.game;
    const isOpen = (x: number) => map.getEarthType(x, cell.y) === EARTH && !map.getFog(x, cell.y);
    const { dragging } = map;
    // The cell of the unit being dragged is not filled, so nothing takes its place while the
    // player holds it.
    const isHeld = dragging?.x === cell.x && dragging.y === cell.y;
    if (map.getUnit(cell.x, cell.y) || isHeld || !isOpen(cell.x)) return;
    // Searches to the right, up to the first cell that is fogged or of other earth. If cells 2 and
    // 3 are empty and 4 holds a movable unit, filling 2 brings that unit over from 4. Units that
    // cannot move are passed over.
    for (let x = cell.x; isOpen(x); x++) {
      const unit = map.getUnit(x, cell.y);
      if (!unit?.isMovable()) continue;
      unit.move(cell.x, cell.y);
      return;
    }
    const options = { targetCell: cell, preferredEarthType: EARTH };
    gameOf(this.unit).spawn([this.listPrize()], this.unit, options);
  }

  private listPrize(): UnitReference {
    return { code: Random.choose(mirvane.unitsLibrary.listCodesByType('match3cell'))!, stage: 0 };
  }
}

/** The cell of the group that is nearest to its middle. */
function findCenter(group: readonly Point[]): [x: number, y: number] {
  // A row at x = 1, 2, 3 has its mean at 2 and gives that cell. At x = 1 to 4 the mean is 2.5, and
  // of the two equally near cells the earlier in the group wins. The mean of a bent group may lie
  // outside it, so the nearest member is taken. The group must not be empty.
  const mean = (of: (cell: Point) => number) => group.reduce((sum, cell) => sum + of(cell), 0) / group.length;
  const [x, y] = [mean((cell) => cell.x), mean((cell) => cell.y)];
  const distance = (cell: Point) => (cell.x - x) ** 2 + (cell.y - y) ** 2;
  const center = group.reduce((best, cell) => (distance(cell) < distance(best) ? cell : best));
  return [center.x, center.y];
}
