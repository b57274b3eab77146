import type { RewardMap } from '../framework/rewards/RewardsList.ts';
import type { MineReward } from './MineSweeper.ts';

/** Also what he has none of is shown. */
export const listReward = (reward: MineReward = {}): RewardMap => ({
  gold: 0,
  coins: 0,
  energy: 0,
  ...reward,
});
