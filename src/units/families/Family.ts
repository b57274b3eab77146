import type { MissionType } from '../../framework/core/missionTypes.ts';
import type { FamilyCode } from './FamiliesIds.ts';
import type { StageRecord } from './StageRecord.ts';

/** The boards that a family can live on. */
export type PageId =
  | 'main'
  | 'halloween'
  | 'xmas'
  | 'dragonia'
  | 'dragonia2'
  | 'undersea'
  | 'undersea2'
  | 'farm'
  | 'rapunzel'
  | 'rapunzel2';

/** What every builder passes through to its family. */
export interface FamilyOptions {
  /** Absent: the main board alone. */
  expeditions?: PageId | readonly PageId[] | 'all';
  /** The family wears the pictures made under this name. */
  images?: string;
  /** Pages whose bundles carry the pictures too. */
  extraBundles?: readonly PageId[];
}

/** A family as a builder makes it; the registry adds code, id and boards. */
export interface FamilyDefinition extends FamilyOptions {
  type?: string;
  /** A chest's own code, or what a source or generator produces. */
  resource?: string;
  units: readonly StageRecord[];
  /** Weight among the heroes that a chest may still open; 1 when absent or 0. */
  probability?: number;
  /** Offered even while an earlier hero of the type is still closed. */
  parallelDrop?: true;
  oneViewForStages?: true;
  source?: true;
  /** Comes out of others only while this mission runs. */
  feast?: MissionType;
}

/** A family that has no number yet gets one in `FamiliesIds.ts` first. */
export type FamilyDefinitions = { readonly [Code in FamilyCode]?: FamilyDefinition };

export interface Family extends Omit<FamilyDefinition, 'expeditions'> {
  readonly code: string;
  readonly id: number | undefined;
  readonly expeditions: readonly PageId[];
  readonly units: readonly Readonly<StageRecord>[];
}
