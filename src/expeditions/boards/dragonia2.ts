import { TABS } from '../../features/shop/shopTabs.ts';
import { FEED_HERO, MERGE, OPENFOG, SPAWN } from '../../merge/game/events.ts';
import type { TutorialStep } from '../../merge/lessons/MergeTutorials.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { board as dragonia } from './dragonia.ts';
import { firstOf, reward } from './prizes.ts';

const fruit = (stage: number) => ({ code: 'drfruit', stage });

/** A hero gathers wands for fruit, and wands open the fog. */
const steps: readonly TutorialStep[] = [
  {
    type: MERGE,
    targets: { code: 'dr2dragonblue', stage: 0 },
    person: 'king',
    text: 'Tutorial.dragonia2.step1',
  },
  { type: MERGE, targets: fruit(0), person: 'dwarf', text: 'Tutorial.dragonia2.step2' },
  { type: MERGE, targets: fruit(1) },
  { type: MERGE, targets: fruit(2) },
  { type: SPAWN, targets: fruit(3), person: 'dwarf', text: 'Tutorial.dragonia2.step3' },
  { type: FEED_HERO, targets: fruit(4), person: 'king', text: 'Tutorial.dragonia2.step4' },
  {
    ...{ type: OPENFOG, targets: 'fog1', wait: '10 seconds', controls: 'MenuBarWandsItem' },
    ...{ person: 'king', text: 'Tutorial.dragonia2.step5' },
  },
];

/** Only developers have its page. */
export const board: Board = {
  ...draft,
  lesson: { steps },
  collection: dragonia.collection,
  treeGifts: [
    {
      amount: 5,
      units: [1, 1, 1, 1, 2].map((stage) => ({ code: 'drgrowing', stage })),
    },
  ],
  gifts: dragonia.gifts,
  growings: dragonia.growings,
  telly: dragonia.telly,
  ruins: {
    cheap: { price: { coins: 59 }, rewards: [reward('drfreechest', 0), reward('worker', 0)] },
    costly: {
      price: { gold: 249 },
      rewards: [reward('drfreechest', 2, 3), reward('crystal', 2, 3), reward('worker', 4)],
    },
  },
  creatures: { fog: undefined, prize: firstOf('drmagicplant', 'drgrowing', 'worker', 'drfruit') },
  shops: [{ tab: TABS.UNITS_EXPEDITION_DRAGONIA, unit: 'drshop' }],
  tanks: 'RefillTankWindow.dragonia2.description',
};
