import type { UnitReference } from '../units/families/StageRecord.ts';
import type { ResourceAmount } from '../units/prizes/PrizeSpec.ts';

/** What a unit is made from, and what it saves. Components read and write fields of their own. */
export interface UnitRecord extends UnitReference {
  /** How many of its prizes the player has not taken yet. */
  prizesCount?: number;
  /** Battle-pass points that it carries. */
  points?: number;
  /** Of a unit that this version does not know: its record, kept for a version that does. */
  _data?: unknown;
  /** A merge has just made it, so what must be built is not built yet. */
  unbuilt?: boolean;
  [field: string]: unknown;
}

export interface PrizeUnit extends UnitReference {
  lock?: boolean;
}

/** A prize that is no list of units. */
export type SpecialPrize =
  | ResourceAmount
  /** Only a picture: a tap goes on to the components. */
  | { sprite: string }
  /** These are handled by the component that shows them. */
  | { waiting: unknown }
  | { minigame: true };

export type Prizes = readonly PrizeUnit[] | SpecialPrize;
