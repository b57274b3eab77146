/*
 * Plays whole games on small boards to check how fruit ripens, is picked and is kept over a
 * restart. Time moves only through the player's clock and reopen, so the order of taps and
 * advances is part of each test.
 */
import { expect, it, vi } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

it('bears a crop every three hours, closed or open, and withers after the third', () => {
  const player = new TestPlayer({
    rows: ['d.....', '..b...', '......'],
    legend: { d: 'dwarf_1', b: 'wheat_3' },
  });
  const bush = () => player.unitAt(2, 1);
  let picked = 0;
  for (let crop = 1; crop <= 3; crop++) {
    const { length } = bush().prizes as readonly unknown[];
    expect(length).toBeGreaterThanOrEqual(4);
    // The crop is compared across a restart because it is drawn at random: reopening must not give
    // the player another draw.
    const ripe = bush().prizes;
    player.reopen();
    expect(bush().prizes).toEqual(ripe);
    expect(bush().handleClick()).toBe(true);
    player.clock.advance(1000);
    const { map, harvested } = player.game;
    for (const ear of map.listAvailableUnits({ code: 'wheat', stage: 4 })) ear.onTouchBeginEvent();
    player.clock.advance(1000);
    picked += length;
    // Each picking brings 3 points of experience, however many ears it gave: 3, 6 and 9 after the
    // three rounds.
    expect([harvested.get('wheat'), mirvane.user.exp]).toEqual([picked, 3 * crop]);
    if (crop === 3) break;
    // Two of the three hours pass with the game closed, and the third below with it open. Both
    // have to count towards the same crop.
    player.reopen(2 * ONE_HOUR);
    expect([bush().prizes, bush().getInfo()?.progress]).toEqual([undefined, { value: crop, total: 3 }]);
    player.clock.advance(ONE_HOUR);
  }
  expect(listUnits(player.game)).toEqual(['0_0: dwarf_1', '2_1: wheat_5']);
});

it('takes a unit off the board with a tap, and asks before precious ones', () => {
  const player = new TestPlayer({
    rows: ['daaac', 'v...w', 'a.b.W'],
    legend: {
      ...{ d: 'dwarf_1', a: 'wheat_4', b: 'coins_1', c: 'coins_3' },
      ...{ v: 'rubies_7', w: 'wands_0', W: 'wands_2' },
    },
  });
  const { game, clock } = player;
  const { user } = mirvane;
  const { soft, gold } = user;
  player.unitAt(1, 0).onTouchBeginEvent();
  expect(game.harvested.get('wheat')).toBe(1);
  clock.advance(250);
  // One tap reaps the three ears that touch, one at once and the others within 250 milliseconds.
  // The ear at 0_2 lies apart and is still there at the end.
  expect(game.harvested.get('wheat')).toBe(3);
  expect(player.unitAt(2, 2).handleClick()).toBe(true);
  // The bigger coin is not taken by the first click: the balance still shows only the 1 from the
  // small one. The tap below brings the other 10.
  expect([player.unitAt(4, 0).handleClick(), user.soft - soft]).toEqual([false, 1]);
  player.tap(4, 0);
  player.tap(0, 1);
  player.tap(4, 1);
  player.unitAt(4, 2).handleClick();
  expect([user.soft - soft, user.gold - gold, game.wands]).toEqual([11, 1620, 5]);
  expect(listUnits(game)).toEqual(['0_0: dwarf_1', '0_2: wheat_4', '4_2: wands_2']);
});

it('turns a site into a castle whose crops grow with its level', () => {
  const rows = ['dp..p', '.p..p', '.s...', '.....', '....p'];
  const legend = { d: 'dwarf_1', p: 'wood_7', s: 'wood_8' };
  const player = new TestPlayer({ rows, legend });
  const guide = vi.fn();
  player.unitAt(1, 2).findComponent('Upgradable')!.openGuide = guide;
  expect([player.unitAt(1, 2).handleClick(), guide.mock.calls.length]).toEqual([true, 1]);
  // The board holds five pieces, and the game is reopened after each, so the progress of the site
  // has to survive in its record.
  for (let piece = 0; piece < 5; piece++) {
    const [unit] = player.game.map.listAvailableUnits({ code: 'wood', stage: 7 });
    expect(unit!.onTouchBeginEvent()).toBe(true);
    player.reopen();
  }
  expect(listUnits(player.game)).toEqual(['0_0: dwarf_1', '1_2: wood_9']);
  const castle = player.unitAt(1, 2);
  expect([castle.isBuilt(), castle.prizes]).toEqual([false, undefined]);
  castle.completeBuilding();
  expect(castle.prizes).toBeUndefined();
  // The castle gives nothing until the two seconds of FINISH_BUILD in Fruit.ts have passed.
  player.clock.advance(2000);
  expect(castle.prizes).toBeDefined();
  const owner = new TestPlayer({ rows, legend: { s: { code: 'wood', stage: 9, level: 4 } } });
  const { length } = owner.unitAt(1, 2).prizes as readonly unknown[];
  // Level 4 doubles the drawn amount, as the root of 4 is 2, so draws of 5 to 8 give just these
  // even numbers.
  expect([10, 12, 14, 16]).toContain(length);
});
