import { findLast } from '../../../engine/util/collections.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import type { Merge } from '../../../merge/game/Merge.ts';

/** What the player brings home: the last of these blocks that he has opened decides. */
const PRIZES = new Map<string, RewardMap>([
  ['fog1', { coins: 10 }],
  ['fog6', { coins: 10, lives: 10 }],
  ['fog16', { coins: 20, lives: 20 }],
  ['fog26', { coins: 30, lives: 30 }],
  ['fog36', { coins: 50, lives: 50 }],
]);
const BLOCKS = [...PRIZES.keys()];

export const getPrizeOf = (fog: unknown): RewardMap | undefined => PRIZES.get(String(fog));

/** The farthest of the blocks that bring a prize; an empty text when the player has opened none. */
export const findExplored = ({ fogs }: Pick<Merge, 'fogs'>): string =>
  findLast(BLOCKS, (fog) => fogs.isExplored(fog)) ?? '';

/** What the board can bring at most. */
export const findGreatestPrize = ({ fogs }: Pick<Merge, 'fogs'>): RewardMap | undefined =>
  getPrizeOf(findLast(BLOCKS, (fog) => fogs.blocks.has(fog)));
