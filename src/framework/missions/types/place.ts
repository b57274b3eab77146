import type { RewardMap } from '../../rewards/RewardsList.ts';

/** What a place in a competition wins: one of each unit. */
export const place = (...units: readonly (readonly [code: string, stage: number])[]): RewardMap => ({
  units: units.map(([code, stage]) => ({ code, stage })),
});
