import type { UnitReference } from '../../units/families/StageRecord.ts';

export interface FogConditions {
  /** The level of the game as the player reads it, from 1. */
  level?: number;
  /** A hero who must be on the board. */
  hero?: string;
  /** A family whose last stage the player must have met. */
  family?: string;
}

/** A block of fog, named as the region of the board that it covers. */
export interface FogRecord {
  /** Its place in the packed record; permanent. */
  id: number;
  /** In wands; of an island for sale in gold, or in coins with `soft`. */
  price: number;
  exp?: number;
  /** Must be open first. */
  parentFogId?: string;
  /** In the order in which they are shown and explained. */
  conditions?: FogConditions;
  /** Nothing stands on it that tells of it. */
  headless?: boolean;
  money?: boolean;
  soft?: boolean;
  /** Wands neither fly to it nor are collected for it. */
  special?: boolean;
  /** Units that wait on the main board once it is open. */
  bubbles?: readonly (UnitReference & { amount: number })[];
  windowSkin?: string;
  available?: boolean;
  debugMode?: boolean;
  opened?: boolean;
}

/** The blocks of a board, by their names. */
export type FogTable = Readonly<Record<string, FogRecord>>;

/** So many blocks find place in the packed record of a board. */
export const FOG_IDS = 104;
