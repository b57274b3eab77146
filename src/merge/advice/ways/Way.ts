import type { Point } from '../../../engine/geometry.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Place } from '../mergeable.ts';

/** So much of something that the player needs. */
export interface Need {
  key: string;
  amount: number;
}

/** How the player gets something. */
export interface Way {
  /** The key of a kind of unit, or one of those below. */
  brings: string;
  /** So much at a time, on average. */
  amount: number;
  /** So much and no more can be got by it. */
  limit?: number;
  /** What it costs him to go it once, beside what he needs. */
  minutes: number;
  /** Until it can be gone at all, however much he wants. */
  wait?: number;
  /** What he has to get first, and in this order. */
  needs: readonly Need[];
  /** Where he goes it. */
  place?: Place;
  /** What he needs and has already: it only has to be touched. */
  supplies?: readonly (Unit & Point)[];
  /** Units of this kind merge. */
  merged?: string;
  /** The unit stands there, and has to be built. */
  isSite?: boolean;
  /** The block of fog that is lifted. */
  fog?: string;
}

export const WANDS = 'wands';
export const EXPERIENCE = 'experience';
/** Free ground for what units give. */
export const ROOM = 'room';
export const fogKey = (id: string) => `fog ${id}`;

export const need = (unit: UnitReference, amount = 1): Need => ({ key: GetKey(unit), amount });

export const isOnCell = (unit: Unit): unit is Unit & Point => !unit.isLifted();
