import { type RewardMap, RewardsList } from '../src/framework/rewards/RewardsList.ts';
import type { RewardWindowOptions } from '../src/framework/rewards/RewardWindow.ts';

/** For `vi.mock`: the player has his rewards at once, and sees nothing. */
export function openRewards(map: RewardMap, options?: RewardWindowOptions): void {
  new RewardsList(map, options).receiveRewards();
}
