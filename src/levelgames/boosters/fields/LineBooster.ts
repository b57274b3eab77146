/*
 * Hits the hurtable cells of one column, row after row, with the shake at the end. The order of
 * the list sets the direction: from the first row on, or from the last row back in quendal.
 */
import { mirvane } from '../../../mirvane.ts';
import type { FieldCell } from '../../game/LevelGameParts.ts';
import { type Affected, FieldBooster } from './FieldBooster.ts';

/** Milliseconds, until the first cell is hit and from row to row. */
const HURT_DELAYS: Partial<Record<string, number>> = { quendal: 400, taldric: 600 };
const ROW_DELAY = 100;

/** Hits a column, wherever in it the player aims. */
export class LineBooster extends FieldBooster {
  override isAllowedTarget(): boolean {
    return true;
  }

  protected override listAffected({ x }: FieldCell): Affected {
    const column = this.field.cells.flatMap((row) => row[x] ?? []).filter(({ hurtable }) => hurtable);
    const cells = mirvane.config.name === 'quendal' ? column.reverse() : column;
    return { cells, tiles: this.tilesBelow(cells) };
  }

  protected override scheduleHurts(cells: readonly FieldCell[]): void {
    const { field } = this;
    const start = HURT_DELAYS[mirvane.config.name] ?? 0;
    // There is always a first cell, because execute stops at an empty list. Delays grow with the
    // distance from it: in taldric, rows 2, 3 and 5 are hit after 600, 700 and 900.
    const first = cells[0]!;
    for (const cell of cells)
      field.setTimeout(
        () => {
          // Each cell counts as a group of its own, since the hits come one by one.
          this.hurtCell(cell, 0, 1);
          if (cell === cells.at(-1)) field.shakeField();
        },
        start + ROW_DELAY * Math.abs(cell.y - first.y),
      );
  }
}
