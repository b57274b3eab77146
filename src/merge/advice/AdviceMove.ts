import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** What the player can do now. It names cells, or a button of the window on top. */
export interface AdviceMove {
  /** Where the finger goes, and where it drags to. */
  cells?: readonly Point[];
  /** A group that merges, the cell of the drop first, or the one beside that: what lies apart is put onto free ground. */
  mergeCluster?: readonly Point[];
  /** Units in the light. */
  highlight?: readonly Point[];
  /** Buttons by their advice targets: at the unit on the first cell, at the fog there, in the window on top. */
  unitView?: readonly string[];
  fogView?: readonly string[];
  window?: string;
  /** Units over which the finger drags what it takes from the button. */
  resources?: readonly Unit[];
}

type List<T> = T | readonly T[];

/** What is looked for. Every kind of move reads what concerns it. */
export interface AdviceOptions {
  /** Units, or blocks of fog by their names. */
  targets?: List<UnitPattern | string>;
  /** Only there, or in a region of the board. */
  cells?: List<Point>;
  region?: string;
  /** How many units a merge takes. */
  minUnits?: number;
  /** Equal units are lit instead of showing a drag. */
  highlight?: boolean;
  /** Only those nearest to here are brought together; of those that are lit, the finger stays at the nearest one. */
  near?: Point;
  /** What a source has to give. */
  prizes?: List<UnitReference>;
  monster?: string;
  action?: { type: number | string };
}
