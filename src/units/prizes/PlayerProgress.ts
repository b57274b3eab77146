import type { MissionType } from '../families/names.ts';

/**
 * What prizes want to know about the player. The running game answers from its collection, its board and
 * its missions; a prize list can be worked out without any of them.
 */
export interface PlayerProgress {
  /** The level of the game on the board. */
  gameLevel(): number;
  /** The level of the player, over all boards. */
  playerLevel(): number;
  /** Whether the player has discovered the stage. */
  isOpened(code: string, stage: number): boolean;
  /** The family of the type that the player is busy with. */
  getCurrentOfType(type: string): string | undefined;
  /** The families of the type that the player has met, or else the current one. */
  listAvailableByType(type: string): readonly string[];
  /** The heroes of the type that may still arrive. */
  listUnopenedHeroes(type: string): readonly string[];
  hasUnitOnBoard(code: string, stage: number): boolean;
  boardHasEnergy(): boolean;
  isMissionRunning(type: MissionType): boolean;
  hasRewardedAdverts(): boolean;
}
