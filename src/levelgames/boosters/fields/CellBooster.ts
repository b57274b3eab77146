/*
 * Hits the one cell that was aimed at, together with the floor tile below it. The tile is hurt at
 * once by the base class; the cell waits for the timer set here, 500 normally and 1000 in the slow
 * projects, and the field then shakes.
 */
import { mirvane } from '../../../mirvane.ts';
import type { FieldCell } from '../../game/LevelGameParts.ts';
import { type Affected, FieldBooster } from './FieldBooster.ts';

const HURT_DELAY = 500;
const SLOW_PROJECTS = ['taldric', 'morvish'];
const SHAKE = 0.5;

/** Hits one cell. */
export class CellBooster extends FieldBooster {
  protected override listAffected(cell: FieldCell): Affected {
    return { cells: [cell], tiles: this.tilesBelow([cell]) };
  }

  protected override scheduleHurts(cells: readonly FieldCell[]): void {
    const { field } = this;
    const delay = SLOW_PROJECTS.includes(mirvane.config.name) ? 2 * HURT_DELAY : HURT_DELAY;
    field.setTimeout(() => {
      for (const [index, cell] of cells.entries()) this.hurtCell(cell, index, cells.length);
      field.shakeField(SHAKE);
    }, delay);
  }
}
