import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { board as rapunzel } from './rapunzel.ts';
import { machines } from './towerGuests.ts';
import { towerLessons, towerQuests } from './towerQuests.ts';

const unit = (code: string, stage: number) => [{ code, stage }];

export const board: Board = {
  ...draft,
  isWindy: rapunzel.isWindy,
  creatures: rapunzel.creatures,
  shops: rapunzel.shops,
  collection: rapunzel.collection,
  guests: { type: 'rpcustomer', order: 'rporder', recipes: machines },
  climbers: {
    rpcentaur_0: unit('rptrolley', 0),
    rpcentaur_4: unit('rpcrane', 1),
    rpcrane_0: unit('rptrolley', 4),
    rppress_0: unit('rpcrane', 2),
  },
  lessons: towerLessons,
  quests: towerQuests,
  donors: { fog: 'fog2', landmarks: { rpprincehero: 5 } },
};
