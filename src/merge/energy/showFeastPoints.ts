import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { RewardSource } from '../../framework/rewards/flights.ts';
import { Reward } from '../../framework/rewards/Reward.ts';
import { mirvane } from '../../mirvane.ts';

/** Milliseconds. */
const DELAY = 300;

/**
 * On the main board, spent energy flies to the feast of energy. It has been counted there by now: this only shows it.
 * Answers whether there is such a feast.
 */
export function showFeastPoints(amount: number, source: RewardSource): boolean {
  const { TYPE_LIVESFEAST: missionType } = missionTypes;
  const { travelBook, missionManager } = mirvane;
  if (travelBook.isExpedition() || !missionManager.findRunningMission(missionType)) return false;
  const points = new Reward('mission', { amount, missionType });
  points.collectRewardsAnimation(source, { delay: DELAY, withoutDelta: true });
  return true;
}
