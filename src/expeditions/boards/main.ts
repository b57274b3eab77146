import type { PrizeEntry, PrizeSpec } from '../../units/prizes/PrizeSpec.ts';
import type { Board } from './Board.ts';
import { mainFogs } from './mainFogs.ts';

const oneOf = (...units: readonly PrizeEntry[]): PrizeSpec => [{ units }];
const reward = (code: string, stage: number, amount = 1) => ({ code, stage, amount });

export const main: Board = {
  fog: mainFogs,
  telly: [
    oneOf(
      { currentType: 'fruit', stage: 2 },
      { currentType: 'hero', stage: 0 },
      { code: 'worker', stage: 0 },
    ),
    oneOf(
      { currentType: 'hero', stage: 1 },
      { code: 'wands', stage: 1 },
      { code: 'seasonchest', stage: 0 },
      { code: 'worker', stage: 1 },
    ),
    oneOf(
      { currentType: 'hero', stage: 2 },
      { code: 'wands', stage: 2 },
      { code: 'seasonchest', stage: 1 },
      { code: 'magicplant', stage: 1 },
      { code: 'worker', stage: 2 },
    ),
  ],
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('sacks', 0), reward('worker', 0), reward('herochest', 0)],
    },
    costly: {
      price: { gold: 199 },
      rewards: [
        reward('sacks', 2, 3),
        reward('herochest', 2, 3),
        reward('worker', 2, 3),
        reward('crystal', 3),
      ],
    },
  },
};
