import type { UnitReference } from './families/StageRecord.ts';

/** What units and prizes ask the player's collection: the stages that were ever on one of the boards. */
export interface UnitsLibraryDoor {
  isOpened(unit: UnitReference): boolean;
  /** The unit is never collected. */
  isHidden(unit: Pick<UnitReference, 'code'>): boolean;
  getUnitName(unit: UnitReference): string;
  /** The family of the type that the player is busy with. */
  getCurrentOfType(type: string): string | undefined;
  /** The families of the type that the player has met, or else the current one. */
  listAvailableByType(type: string): readonly string[];
  /** The heroes of the type that may still arrive. */
  listUnopenedHeroes(type: string): readonly string[];
}
