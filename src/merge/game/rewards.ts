/*
 * Wraps a reward map in a RewardsList, then has it received and its animation declared finished
 * within the same call.
 */
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import type { RewardFlight } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';

/** Given at once, then seen flying from the source. */
export function grantRewards(
  rewards: RewardMap,
  _source: Unit | Node | Point,
  _options?: RewardFlight,
): void {
  const list = new RewardsList(rewards);
  list.receiveRewards();
  // Follows the receipt directly, so no timer or callback stands between the two.
  list.onAnimationFinished();
}
