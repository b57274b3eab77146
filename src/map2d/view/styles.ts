import { styles } from '../../boot/base/styles.ts';
import type { PositionSpec } from '../../engine/position.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../iso.ts';

const map2dView = {
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT },
  /** From the middle of the new units to the effect above them. */
  mergeBonus: { x: 0, y: 30 },
};

const place = (spec: PositionSpec) => spec;

const unitView = {
  /** How far units lean towards each other before they merge. */
  merge: 16,
  minimalSize: { width: 108, height: 80 },
  spawnHeight: 240,
  mergeSpawnHeight: 70,
  pointsAnimation: {
    place: place({ x: { align: 'center', dx: 0 }, y: { align: 'top', dy: 10 } }),
    offsetY: 50,
  },
  mergeAnimation: { x: 0, y: 0 },
  didMerge: { delay: 0.3 },
  mark: place({ x: { align: 'center', dx: 20 }, y: { align: 'center', dy: -20 } }),
  projectile: place({ x: { align: 'center' }, y: { align: 'center', dy: -40 } }),
};

const unitOnCell = {
  width: 169,
  height: 131,
  icon: { x: 0, y: -22 },
  shine: { x: 0, y: -9, scale: 0.75 },
  ground: { x: 3, y: -24 },
  energyIcon: place({ x: { align: 'center', dx: 15 }, y: { align: 'center', dy: 20 } }),
  pointsIcon: place({ x: { align: 'center' }, y: { align: 'top', dy: 40 } }),
};

export type UnitOnCellStyles = typeof unitOnCell;

declare module '../../boot/base/styles.ts' {
  interface Styles {
    Map2dView: typeof map2dView;
    UnitView: typeof unitView;
    /** Pages of the travel book may have tables of their own, by their ids. */
    UnitOnCell: UnitOnCellStyles & { pages: Partial<Record<string, UnitOnCellStyles>> };
  }
}

export function installBoardStyles(): void {
  styles.Map2dView = map2dView;
  styles.UnitView = unitView;
  styles.UnitOnCell = { ...unitOnCell, pages: {} };
  styles.UnitAnchors = {};
  styles.UnitAnimations = {};
}
