import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { oneOf } from './prizes.ts';

export const board: Board = {
  ...draft,
  isWindy: true,
  creatures: { fog: 'fog3', prize: oneOf({ currentType: 'rpresource', stage: 0 }) },
  shops: [{ tab: TABS.UNITS_EXPEDITION_RAPUNZEL, unit: 'rpshop' }],
  collection: [['rphero'], ['rpresource', 'rporder'], [], ['rpsource'], ['rpchest'], [], []],
  guests: { type: 'rpcustomer', order: 'rporder', hasButton: true },
  donors: { fog: 'fog1', landmarks: { rprapunzel: 1 } },
};
