/*
 * Answers what prizes ask about the player from the live services at the moment of each call.
 */
import { mirvane } from '../../mirvane.ts';
import type { PlayerProgress } from '../../units/prizes/PlayerProgress.ts';
import { currentMerge } from './Merge.ts';

/** The player of the running game, as prizes ask about him. */
export const playerProgress: PlayerProgress = {
  // One above the user's level: at level 4 this gives 5, while playerLevel gives 4.
  gameLevel: () => mirvane.user.level + 1,
  playerLevel: () => mirvane.user.level,
  // Without a running game the answer is false.
  hasUnitOnBoard: (code, stage) => !!currentMerge()?.map.listAvailableUnits({ code, stage }).length,
  boardHasEnergy: () => mirvane.travelBook.getCurrentPage().withLives(),
  isMissionRunning: (type) => mirvane.missionManager.findRunningMission(type) !== undefined,
  hasRewardedAdverts: () => mirvane.rewardedAdsManager.isEnabled() ?? false,
};
