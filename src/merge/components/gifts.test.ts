/*
 * Plays two stories on small boards, reopening the game between steps to show what survives a
 * restart. In the first, an exchanger takes three gifts, gets rewards after a wait and hands them
 * out as room allows. In the second, a factory fills its belt, holds a gift back while the belt is
 * full, and makes up for time away.
 */
import { expect, it } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { PrizeUnit } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';

it('pays for three gifts with what they are worth, and the same after each restart', () => {
  const player = new TestPlayer({
    page: 'dragonia',
    rows: ['r....', '.....', 'abc..', '.....'],
    legend: { r: 'drrudolf_0', a: 'drgiftaxe_1', b: 'drgifthelm_2', c: 'drgiftshield_3' },
  });
  const exchanger = () => player.game.map.listAvailableUnits({ code: 'drrudolf' })[0]!;
  const points: unknown[] = [];
  const listen = () =>
    mirvane.eventBus.on('gameCount', (type, event) => {
      if (type === 'rudolfcompleted' && event && 'points' in event) points.push(event.points);
    });
  for (const x of [0, 1, 2]) {
    player.drag(player.unitAt(x, 2), 0, 0);
    player.clock.advance(2000);
    player.reopen();
  }
  // Full progress alone brings no rewards yet; they are there only after the 20 minutes of the
  // next reopening.
  expect(exchanger().findComponent('Rudolf')!.getProgressPercentage()).toBe(100);
  expect(exchanger().prizes).toBeUndefined();
  player.reopen(20 * ONE_MINUTE);
  const rewards = exchanger().prizes as readonly PrizeUnit[];
  expect(rewards.length).toBeGreaterThan(1);
  expect(['drfreechest', 'worker']).toContain(rewards[0]!.code);
  expect(exchanger().prizesExp).toBe(7);
  // Neither a move nor another 20 minutes may draw the rewards anew.
  player.drag(exchanger(), 4, 3);
  player.reopen(20 * ONE_MINUTE);
  expect(exchanger().prizes).toEqual(rewards);

  // Only one of them finds room.
  listen();
  // Coins fill each empty cell except (0, 0), which the exchanger left when it was dragged to (4,
  // 3).
  const stones = [...Array(4).keys()]
    .flatMap((y) => [...Array(5).keys()].map((x) => ({ x, y })))
    .filter(({ x, y }) => player.game.map.isEmpty(x, y) && (x > 0 || y > 0))
    .map((cell) => player.game.put({ code: 'coins', stage: 0 }, cell));
  exchanger().handleClick();
  player.reopen();
  expect(exchanger().prizes).toEqual(rewards.slice(1));
  listen();
  for (const { x, y } of stones) player.unitAt(x, y).remove();
  exchanger().handleClick();
  player.reopen();
  // The rewards went out in two goes, but the points are reported once.
  expect([exchanger().prizes, points]).toEqual([undefined, [22]]);
  expect(exchanger().getInfo()).toMatchObject({ progress: { total: 3, value: 3 } });
});

it('fills a belt with gifts while the player is away, and goes on as soon as there is room', () => {
  const cells = [0, 1, 2, 3, 4].map((x) => ({ x, y: 0 }));
  const player = new TestPlayer({
    page: 'dragonia',
    rows: ['ff........', 'ff........', '..........'],
    legend: {},
    content: {
      field: [
        { code: 'drfactory', stage: 0, x: 0, y: 0 },
        { code: 'worker', stage: 0, x: 4, y: 0 },
      ],
      regions: {
        fog0: {
          positions: [...Array(30).keys()].map((i) => ({ x: i % 10, y: Math.floor(i / 10) })),
          head: { x: 9, y: 2 },
        },
        toyfactory: { positions: cells.slice(1) },
      },
    },
  });
  // Six letters are enough to tell gifts from the worker, whichever gift was drawn: 'drgiftaxe'
  // becomes 'drgift'. The region starts at x = 1, but only x = 2 to 4 are read.
  const belt = () => cells.slice(2).map(({ x }) => player.unitAt(x, 0)?.code.slice(0, 6));
  const factory = () => player.unitAt(0, 0);
  player.pass(60);
  expect(belt()).toEqual(['drgift', undefined, 'worker']);
  const first = player.unitAt(2, 0);
  player.pass(60);
  // The first gift has moved on from x = 2 to x = 3, as the same unit, and a second one has taken
  // its place.
  expect([belt(), player.unitAt(3, 0)]).toEqual([['drgift', 'drgift', 'worker'], first]);
  player.pass(60);
  // The worker blocks x = 4, so the third gift waits in the factory as a prize.
  expect(factory().prizes).toBeDefined();
  player.unitAt(4, 0).remove();
  player.pass(4);
  expect([belt(), factory().prizes]).toEqual([['drgift', 'drgift', 'drgift'], undefined]);

  for (const x of [2, 4]) player.unitAt(x, 0).remove();
  // Two gaps are filled during the absence, and no further gift is left waiting.
  player.reopen(2.5 * ONE_MINUTE);
  expect([belt(), factory().prizes]).toEqual([['drgift', 'drgift', 'drgift'], undefined]);
  expect(listUnits(player.game).filter((unit) => unit.includes('drgift'))).toHaveLength(3);
  // The clock goes back an hour; the factory must still fill the gap at x = 2 in the next pass.
  player.reopen(-60 * ONE_MINUTE);
  player.unitAt(2, 0).remove();
  player.pass(60);
  expect(belt()).toEqual(['drgift', 'drgift', 'drgift']);
});
