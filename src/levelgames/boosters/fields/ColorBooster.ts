/*
 * Hits every hurtable cell that has the colour of the target. The base class gets the cells and
 * the tiles below them from here, then has the hits scheduled as one delayed step.
 */
import { Random } from '../../../framework/core/Random.ts';
import { mirvane } from '../../../mirvane.ts';
import type { FieldCell } from '../../game/LevelGameParts.ts';
import { type Affected, FieldBooster } from './FieldBooster.ts';

const HURT_DELAY = 900;
const LONG_HURT_DELAY = 1400;

/** Hits all cells of one colour. */
export class ColorBooster extends FieldBooster {
  protected override listAffected(target: FieldCell): Affected {
    const isAlike = (cell: FieldCell) => cell.hurtable && cell.color === target.color;
    const cells =
      target.color === undefined
        ? [target]
        : this.field.cells.flatMap((row) => row.filter((cell) => cell !== undefined)).filter(isAlike);
    return { cells, tiles: this.tilesBelow(cells) };
  }

  protected override scheduleHurts(cells: readonly FieldCell[]): void {
    const { field } = this;
    field.setTimeout(
      () => {
        // All cells are selected, in random order, before the first is hurt. The hits then follow
        // the order of the list, which also gives each cell its index in the group.
        for (const cell of Random.shuffle(cells)) cell.select();
        for (const [index, cell] of cells.entries()) this.hurtCell(cell, index, cells.length);
        field.shakeField();
      },
      mirvane.config.name === 'morvish' ? LONG_HURT_DELAY : HURT_DELAY,
    );
  }
}
