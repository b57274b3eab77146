/*
 * Follows boosters from the stock to their effect: a press on a button during a level, the states
 * offered before a level, what the chosen ones do when it begins, and how a stored record is read.
 * Before each test the mocks are cleared and playLevels runs; the test then changes the shared
 * mirvane state it depends on. Real booster objects do the work on small fake game parts, so the
 * results show as amounts, gold, moves and call counts.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { findLevel, playLevels, startLevels, TestLevel } from '../../../test/levels.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { WordGame } from '../game/LevelGameParts.ts';
import { Lantern } from '../lantern/Lantern.ts';
import { WindowBoostersBefore } from '../start/WindowBoostersBefore.ts';
import { boosterTypes } from './boosterTypes.ts';
import type { Booster } from './buttons/Booster.ts';

interface Situation {
  amount: number;
  gold?: number;
  isTaught?: boolean;
  isBusy?: boolean;
  isOver?: boolean;
}

const { COLOR, COMBO, LINE, MOVES, MULTICOLOR, SHUFFLE } = boosterTypes;
const shuffle = vi.fn();
const openShop = vi.fn();

beforeEach(() => {
  // The mocks are shared by the whole module, so without this their call counts would add up from
  // case to case.
  vi.clearAllMocks();
  playLevels();
});

afterEach(() => vi.unstubAllGlobals());

// A row names only what differs from the defaults. Gold begins at 400 and a shuffle costs 100, so
// buying one leaves 300, while 99 is one short and leads to the shop.
it.each<[what: string, now: Situation, expected: object]>([
  ['uses one that the player has', { amount: 2 }, { amount: 1, gold: 400, uses: 1 }],
  ['buys one where he has none', { amount: 0 }, { amount: 0, gold: 300, uses: 1 }],
  ['opens the shop where he cannot pay', { amount: 0, gold: 99 }, { gold: 99, shops: 1 }],
  ['gives one to whoever is taught', { amount: 0, gold: 0, isTaught: true }, { gold: 0, uses: 1 }],
  ['waits while something moves', { amount: 2, isBusy: true }, { amount: 2, gold: 400 }],
  ['does nothing after the end', { amount: 2, isOver: true }, { amount: 2, gold: 400 }],
])(
  'a press %s',
  (_what, { amount, gold = 400, isTaught = false, isBusy = false, isOver = false }, expected) => {
    playLevels({ name: 'kepsile', type: 'board' });
    const { boosters, user } = mirvane;
    const words = { events: new EventEmitter(), words: [], shuffle } as unknown as WordGame;
    const game = new TestLevel({ words }).begin();
    game.showUp(() => {});
    user.gold = gold;
    user.onCantTakeGold = openShop;
    boosters!.setAmount(SHUFFLE, amount);
    // onPressed reads a raised counter as movement, and any outcome as the end of the level.
    if (isBusy) game.counter.inc();
    if (isOver) game.outcome = 'lost';
    const done = vi.fn();
    (boosters!.getBoosterById(SHUFFLE) as Booster).onPressed(done, isTaught);
    // One step is expected in every row: done must be called exactly once, whether the press
    // worked, was refused or led to the shop.
    expect({
      ...{ amount: boosters!.getAmount(SHUFFLE), gold: user.gold },
      ...{
        uses: shuffle.mock.calls.length,
        shops: openShop.mock.calls.length,
        steps: done.mock.calls.length,
      },
    }).toEqual({ amount: 0, uses: 0, shops: 0, steps: 1, ...expected });
  },
);

it.each([
  [18, 0, 'ready', ['ad', 'active', 'upcoming']],
  [18, 0, 'noads', ['active', 'active', 'upcoming']],
  [18, 1, 'ready', ['lantern', 'active', 'upcoming']],
  [12, 0, 'noads', ['upcoming', 'disabled', 'disabled']],
  [28, 3, 'noads', ['lantern', 'lantern', 'lantern']],
] as const)(
  'offers before level %i with a streak of %i and adverts %s: %s',
  (level, streak, adverts, expected) => {
    const { adsLimits, boosters, user } = mirvane;
    // An episode has 15 levels here: 18 becomes episode 1, level 3, while 12 stays in episode 0.
    Object.assign(user, { episode: Math.floor(level / 15), level: level % 15 });
    adsLimits.state = () => adverts;
    boosters!.setAmount(COMBO, 0);
    Object.assign(Lantern.Get()!, { streak, shownStreak: streak });
    expect(new WindowBoostersBefore(findLevel()).list.map(({ state }) => state)).toEqual(expected);
  },
);

it('takes what was chosen when the level begins, and gives back what found no room', () => {
  const { boosters, user } = mirvane;
  Object.assign(user, { episode: 1, level: 13 });
  Object.assign(Lantern.Get()!, { streak: 0, shownStreak: 0 });
  const { list } = new WindowBoostersBefore(findLevel());
  // The field takes combos but has no room for a multicolor. That is why the multicolor stock ends
  // at 2 while the other two end at 1.
  const match3 = { addRandomCombo: () => 5, addRandomMulticolor: () => 0 };
  for (const choice of list) choice.onClick();
  const boostersBefore = list.filter((choice) => choice.isTaken()).map(({ booster }) => booster);
  const game = new TestLevel({ match3 } as never, { boostersBefore }).begin();
  for (const booster of game.boostersBefore) {
    booster.onGameStarted(game);
    booster.execute();
  }
  const amounts = [COMBO, MOVES, MULTICOLOR].map((id) => boosters!.getAmount(id));
  expect([amounts, game.moves, game.beginMoves]).toEqual([[1, 1, 2], 25, 25]);
});

it('reads what is sound in a damaged record', () => {
  // A negative amount is read as 0, text as 0 and 7.5 as 7. The text entry is also absent from
  // getInfo, while the negative one stays there as 0.
  const record = { [LINE]: -3, [COLOR]: 'many', [COMBO]: 7.5, moves: 4 };
  DataLoader.save(DataLoaderTypes.BOOSTERS, record);
  startLevels();
  const amounts = [LINE, COLOR, COMBO].map((id) => mirvane.boosters!.getAmount(id));
  expect([amounts, mirvane.boosters!.getInfo()]).toEqual([[0, 0, 7], { [LINE]: 0, [COMBO]: 7 }]);
});
