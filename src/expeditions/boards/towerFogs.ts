import type { FogRecord } from '../../merge/fogs/FogTable.ts';

export const EXP = 10;

/** Opens behind its parent, by itself, as soon as the player has made the best of the family. */
export const forBest = (id: number, parent: number, family?: string): FogRecord => ({
  ...{ id, price: 0, exp: EXP, parentFogId: `fog${parent}` },
  ...(family && { conditions: { family } }),
});

export const forGold = (
  id: number,
  price: number,
  parent: number,
  ...bubbles: NonNullable<FogRecord['bubbles']>
): FogRecord => ({ id, price, exp: 0, money: true, parentFogId: `fog${parent}`, bubbles });
