import type { Board } from './Board.ts';
import { draft } from './draft.ts';

const reward = (code: string, stage: number) => ({ code, stage, amount: 1 });

export const board: Board = {
  ...draft,
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('xmfreechest', 0), reward('worker', 0), reward('crystal', 0)],
    },
    costly: {
      price: { gold: 249 },
      rewards: [
        reward('xmshopchest', 1),
        reward('crystal', 3),
        reward('xmmagicplant', 5),
        reward('worker', 4),
      ],
    },
  },
};
