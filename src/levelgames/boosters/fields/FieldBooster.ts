/*
 * Handles aiming and hitting for boosters used on the field. Moving the finger lights the cells
 * that listAffected names; a touch that starts or ends on a cell runs execute, which marks the
 * cells, lets the subclass schedule the hits, hurts the floor and uses one booster up. Subclasses
 * decide which cells are affected and when they are hurt.
 */
import type { FieldCell, FloorTile, Match3Game } from '../../game/LevelGameParts.ts';
import { BaseBooster } from '../BaseBooster.ts';

export interface Affected {
  cells: readonly FieldCell[];
  tiles: readonly FloorTile[];
}

/** A booster that the player aims at a cell of the field. Its hooks belong to the view that shows it. */
export abstract class FieldBooster extends BaseBooster {
  /**
   * The allowed cell under the finger. The lit cells are not stored but worked out from it again.
   */
  private hoverCell: FieldCell | undefined;
  onExecuteListener: (cell: FieldCell | undefined) => void = () => {};
  onHurtCellsListener: (cells: readonly FieldCell[]) => void = () => {};
  onDeactivateListener: () => void = () => {};
  onStopListener: () => void = () => {};

  protected get field(): Match3Game {
    return this.game.parts.match3!;
  }

  protected abstract listAffected(cell: FieldCell): Affected;
  /** Lets it happen, one after another. */
  protected abstract scheduleHurts(cells: readonly FieldCell[]): void;

  isAllowedTarget(cell: FieldCell): boolean {
    return cell.hurtable;
  }

  // ---- the finger

  onFieldTouchStarted(cell: FieldCell): void {
    this.execute(cell);
  }

  /** All that would be hit lights up. */
  onFieldTouchMoved(cell: FieldCell): void {
    if (cell === this.hoverCell) return;
    const before = this.hoverCell ? this.listAffected(this.hoverCell).cells : [];
    this.hoverCell = this.isAllowedTarget(cell) ? cell : undefined;
    const now = this.hoverCell ? this.listAffected(this.hoverCell).cells : [];
    // Only the difference is switched, so cells in both groups stay lit without a flicker. Moving
    // along one column with LineBooster changes nothing.
    for (const each of before) if (!now.includes(each)) each.hover(false);
    for (const each of now) if (!before.includes(each)) each.hover(true);
  }

  onFieldTouchEnded(cell?: FieldCell): void {
    if (cell) this.execute(cell);
  }

  deactivate(): void {
    this.onDeactivateListener();
    for (const cell of this.hoverCell ? this.listAffected(this.hoverCell).cells : []) cell.hover(false);
    this.hoverCell = undefined;
  }

  stop(): void {
    this.onStopListener();
  }

  // ---- its effect

  /** Where it would do nothing it is not used. */
  execute(cell?: FieldCell): void {
    const target = cell && this.isAllowedTarget(cell) ? cell : undefined;
    // The listener hears of every attempt; undefined tells it that the target was not allowed.
    this.onExecuteListener(target);
    if (!target || !this.canExecute()) return;
    const { field } = this;
    field.boosterAdvice?.disable();
    const { cells, tiles } = this.listAffected(target);
    // LineBooster allows any cell, so a column with nothing to hurt ends here, before a booster is
    // spent.
    if (cells.length === 0) return;
    this.hurtCells(cells);
    for (const tile of tiles) tile.hurtViaBooster(this.id);
    this.use();
    field.onExecuteBooster();
  }

  private hurtCells(cells: readonly FieldCell[]): void {
    // The whole group is marked first, so that each callback in the next loop finds all its
    // neighbours marked.
    for (const cell of cells) cell.willBurn = true;
    for (const cell of cells) cell.onBeforeHurtViaBooster(cells);
    this.onHurtCellsListener(cells);
    // The light stays on for now; hurtCell puts it out cell by cell when the hits land.
    this.hoverCell = undefined;
    this.scheduleHurts(cells);
  }

  protected hurtCell(cell: FieldCell, index: number, groupSize: number): void {
    // The hit comes after a delay, so the cell may be gone by then.
    if (cell.alive) cell.hover(false);
    cell.hurt({ id: index, groupSize, boosterId: this.id });
  }

  protected tilesBelow(cells: readonly FieldCell[]): FloorTile[] {
    // Places without a floor tile add nothing to the list.
    return cells.flatMap(({ x, y }) => this.field.floor[y]?.[x] ?? []);
  }
}
