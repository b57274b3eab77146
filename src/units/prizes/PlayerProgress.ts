import type { MissionType } from '../../framework/core/missionTypes.ts';

/** What else prizes want to know about the player; a prize list can be worked out without a running game. */
export interface PlayerProgress {
  /** The level of the game on the board. */
  gameLevel(): number;
  /** The level of the player, over all boards. */
  playerLevel(): number;
  hasUnitOnBoard(code: string, stage: number): boolean;
  boardHasEnergy(): boolean;
  isMissionRunning(type: MissionType): boolean;
  hasRewardedAdverts(): boolean;
}
