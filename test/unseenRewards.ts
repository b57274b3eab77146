import { type RewardMap, RewardsList } from '../src/framework/rewards/RewardsList.ts';
import type { RewardWindowOptions } from '../src/framework/rewards/RewardWindow.ts';

/** For `vi.mock`: the player has his rewards at once, and sees nothing. */
export function openRewards(given: RewardMap | RewardsList, options?: RewardWindowOptions): void {
  (given instanceof RewardsList ? given : new RewardsList(given, options)).receiveRewards();
}
