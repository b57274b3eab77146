import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { currentMerge } from '../../merge/game/Merge.ts';

/** Whether the board has a cell for each unit of the rewards; tells the player how many are missing. */
export function hasRoom(...rewards: readonly RewardMap[]): boolean {
  const game = currentMerge();
  const units = rewards.flatMap(({ unit = [], units = unit }) => units as { amount?: number }[]);
  const needed = units.reduce((sum, { amount = 1 }) => sum + amount, 0);
  const left = game ? needed - game.map.countEmptySlots() : 0;
  if (left > 0) game!.centerHint.create({ text: 'Spawn.nospace', left });
  return left <= 0;
}
