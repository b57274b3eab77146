/*
 * Plays expedition and farm boards from start to finish and checks what the player would find
 * there. A test lays out a board, where a letter's column and row are its x and y, then drags,
 * taps or buys, and lets time pass either with the game open, by advancing the clock, or closed,
 * by reopening. Units that are checked after a reopening are looked up again by small functions,
 * since one held from before need not be the one on the board.
 */
import { expect, it } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { reveal } from '../game/spawning.ts';
import { FieldComponent } from './FieldComponent.ts';

it('improves gifts, and sends crystals home once a day', () => {
  const player = new TestPlayer({
    page: 'dragonia',
    rows: ['i....p...', '.........', '...g...g.', '.c...c...'],
    legend: { i: 'drgiftgenerator_0', p: 'drportal_0', c: 'crystal_1', g: 'drgiftaxe_2' },
  });
  const find = (code: string) => player.game.map.listAvailableUnits((unit) => unit.code === code);
  // Drags the first unit found with this code to the top row, where the improver stands at 0 and
  // the portal at 5, and gives the board a second to react.
  const bring = (code: string, x: number) => {
    player.drag(find(code)[0]!, x, 0);
    player.clock.advance(1000);
  };
  const improver = () => find('drgiftgenerator')[0]!;
  bring('drgiftaxe', 0);
  bring('crystal', 5);
  // After 29 minutes the improver is still at work and the portal has had its crystal for the day,
  // so the second axe and the second crystal both stay on the board.
  player.reopen(29 * ONE_MINUTE);
  bring('drgiftaxe', 0);
  bring('crystal', 5);
  expect([find('drgiftaxe').length, find('crystal').length]).toEqual([1, 1]);
  expect(mirvane.pockets['']!.listUnits()).toEqual([{ code: 'crystal', stage: 1 }]);
  // This last minute completes the half hour, and the axe of stage 2 comes back as stage 3.
  player.reopen(ONE_MINUTE);
  expect(improver().prizes).toEqual([{ code: 'drgiftaxe', stage: 3 }]);
  improver().handleClick();
  // The click has emptied the improver, and after a day the portal takes the crystal it refused
  // before.
  player.reopen(ONE_DAY);
  expect(improver().prizes).toBeUndefined();
  bring('crystal', 5);
  expect(find('crystal')).toEqual([]);
});

it('lets nobody wait longer because the clock was set back in the middle', () => {
  const player = new TestPlayer({
    page: 'dragonia',
    rows: ['i....p...l', '..........', '...g......', '.c........'],
    legend: {
      ...{ i: 'drgiftgenerator_0', p: 'drportal_0', c: 'crystal_1', g: 'drgiftaxe_2' },
      l: { code: 'drwoodchest', stage: 1, lockTime: 0 },
    },
  });
  const [improver, portal, chest] = [0, 5, 9].map((x) => player.unitAt(x, 0)) as [Unit, Unit, Unit];
  const waiting = () => [
    improver.findComponent('Improver')!.getTimeLeft(),
    portal.findComponent('Portal')!.getTimeLeft(),
    chest.findComponent('LockedComponent')!.getTimeLeft(),
  ];
  player.drag(player.unitAt(3, 2), 0, 0);
  player.drag(player.unitAt(1, 3), 5, 0);
  chest.findComponent('LockedComponent')!.start();
  // Going by the bare difference of times, a clock set back a week would add seven days to each
  // wait. Instead the three show their full lengths: half an hour, a day and an hour.
  player.clock.setBack(7 * ONE_DAY);
  expect(waiting()).toEqual([30 * ONE_MINUTE, ONE_DAY, ONE_HOUR]);
  // A day and a minute outlasts the longest of the three waits, so all of them must have ended.
  player.clock.advance(ONE_DAY + ONE_MINUTE);
  expect([improver.prizes, chest.findComponent('LockedComponent')!.isLockActive()]).toEqual([
    [{ code: 'drgiftaxe', stage: 3 }],
    false,
  ]);
  expect(portal.findComponent('Portal')!.isRunning()).toBe(false);
});

it('asks for fruit when there is some, the hungriest first', () => {
  const player = new TestPlayer({
    page: 'undersea2',
    rows: ['l...j...', '........', '.f....f.', '........'],
    legend: { l: 'sea2lisa_1', j: 'sea2lumberjack_3', f: 'seastrawberry_4' },
  });
  // Sorted by name, so the checks compare who is hungry and not in which order the heroes are
  // listed.
  const hungry = () =>
    mirvane.unitsLibrary
      .listAvailableHeroes()
      .filter((hero) => hero.findComponent('Feedable')!.wantsFood)
      .map(({ code }) => code)
      .sort();
  expect(hungry()).toEqual(['sea2lisa', 'sea2lumberjack']);
  // The nearest one gets what is tapped.
  player.tap(1, 2);
  expect([hungry(), player.game.wands]).toEqual([['sea2lumberjack'], 5]);
  player.clock.advance(20_000);
  expect(hungry()).toEqual(['sea2lumberjack']);
  player.tap(6, 2);
  player.clock.advance(20_000);
  // Each of the two feedings has brought 5 wands.
  expect([hungry(), player.game.wands]).toEqual([[], 10]);
});

it('blows ruins up for coins, and the find is safe before it is seen', () => {
  const site = { rows: ['d.......', '...r....', '........'], legend: { d: 'dwarf_1', r: 'ruins_0' } };
  const player = new TestPlayer(site);
  const ruins = () => player.unitAt(3, 1).findComponent('Ruins')!;
  player.reopen(50 * ONE_MINUTE);
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  mirvane.user.setSoft(50);
  // The board has 24 cells, and the dwarf and the ruins fill two. With 50 coins the count stays at
  // 22, so nothing was blown up, even though buy returns true.
  expect([ruins().buy('cheap'), player.game.map.countEmptySlots()]).toEqual([true, 22]);
  mirvane.user.setSoft(100);
  mirvane.meta.focus = 'ruinsWindow';
  ruins().buy('cheap');
  // No time passes between buying and reopening, so the finds must already be in the saved game.
  // Of the 100 coins 41 are left: the price was 59, more than the 50 of the first attempt.
  player.reopen();
  // Cuts off the position, such as "0_0: ", which is five characters long while both coordinates
  // have one digit; where the finds land does not matter.
  const finds = listUnits(player.game).map((unit) => unit.slice(5));
  expect(finds.sort()).toEqual(['dwarf_1', 'herochest_0', 'sacks_0', 'worker_0']);
  expect(mirvane.user.soft).toBe(41);
  const late = new TestPlayer(site);
  // After 50 minutes the ruins could still be bought, but after an hour they are gone and have
  // left nothing behind.
  late.reopen(ONE_HOUR);
  expect(listUnits(late.game)).toEqual(['0_0: dwarf_1']);
});

it('hides no energy under ruins where nobody needs it', () => {
  const player = new TestPlayer({ page: 'undersea2', rows: ['r...', '....'], legend: { r: 'ruins_0' } });
  player.reopen();
  mirvane.user.setSoft(100);
  player.unitAt(0, 0).findComponent('Ruins')!.buy('cheap');
  player.reopen();
  const finds = listUnits(player.game).map((unit) => unit.slice(5));
  // The whole list is compared, so any further find, energy included, would fail the test.
  expect(finds.sort()).toEqual(['seastrawberry_0', 'seastrawberry_0', 'worker_0']);
});

it('lets a guest climb as soon as the player has seen what he waits for', () => {
  const player = new TestPlayer({
    page: 'rapunzel2',
    rows: ['c........', '.........', '.........', '.....t...', '.........', '.........'],
    legend: { c: 'rpcentaur_0' },
  });
  const centaur = () => player.unitAt(0, 0);
  expect(centaur().wantsToGreet()).toBe(false);
  player.clock.advance(100);
  expect(centaur().getInfo()).toMatchObject({ title: { code: 'rptrolley' }, buttons: { locate: {} } });
  // Opening the trolley in the library is enough; the guest then climbs from stage 0 to 1 without
  // a tap.
  mirvane.unitsLibrary.openUnit({ code: 'rptrolley', stage: 0 });
  player.clock.advance(2000);
  expect(centaur().getKey()).toBe('rpcentaur_1');
});

it('lets a guest climb once who comes out of the fog after what he waits for', () => {
  const player = new TestPlayer({ page: 'rapunzel2', rows: ['.....', '.....', '.....'] });
  const { game } = player;
  // The awaited unit is known before the guest is revealed, so no later opening can set off the
  // climb.
  mirvane.unitsLibrary.openUnit({ code: 'rpcrane', stage: 2 });
  reveal(game, game.put({ code: 'rppress', stage: 0 }, { x: 1, y: 1 }));
  // Five seconds leave time for a second climb, which would show as a stage above 1 or as
  // something in the pocket.
  player.clock.advance(5000);
  expect([listUnits(game), game.pocket!.listUnits()]).toEqual([['1_1: rppress_1'], []]);
});

it('sows, ripens and reaps a field', () => {
  const player = new TestPlayer({
    page: 'farm',
    rows: ['f...', '....'],
    legend: { f: { code: 'fmfield', stage: 0, fresh: true } },
  });
  const field = () => player.unitAt(0, 0).findComponent('FieldComponent')!;
  // Carries out the action at the index and returns how many were on offer before it.
  const act = (index = 0) => {
    const { actions } = field().getInfo();
    field().acceptAction(actions![index]!);
    return actions!.length;
  };
  act();
  // The array is evaluated from left to right: the wheat reaped by the first act is counted before
  // the second act chooses among three actions and sows.
  expect([player.game.harvested.get('fmwheat'), act()]).toEqual([1, 3]);
  player.reopen(40_000);
  expect(field().getState()).toBe(FieldComponent.STATE_LATE_GROWING);
  // 40 and 20 seconds make up the full minute after which the first crop is ready.
  player.reopen(20_000);
  expect(field().getState()).toBe(FieldComponent.STATE_READY);
});

it('bakes bread from what was reaped, also while the farmer is away', () => {
  const player = new TestPlayer({
    page: 'farm',
    rows: ['bb..', 'bb..', '....'],
    legend: { b: undefined as never },
    content: { field: [{ code: 'fmbakery', stage: 1, x: 0, y: 0 }] },
  });
  const bakery = () => player.unitAt(0, 0).findComponent('Factory')!;
  const [bread, ...others] = bakery().getInfo().actions!;
  expect(others.at(-1)).toMatchObject({ locked: 'Factory.info.upgrade' });
  // Nothing has been harvested yet, so the bakery does not start and its state stays 0.
  bakery().acceptAction(bread!);
  expect(bakery().getState()).toBe(0);
  // Adds exactly what one loaf needs; an empty list of ingredients afterwards shows that all of it
  // was used.
  player.game.harvested.addList(bread!.resources!);
  bakery().acceptAction(bread!);
  expect([
    bakery().getState(),
    bakery().canAcceptAction(bread!),
    player.game.harvested.listIngredients(),
  ]).toEqual([1, false, []]);
  player.reopen(bread!.duration);
  expect([bakery().getState(), player.unitAt(0, 0).prizes]).toEqual([2, [bread!.unit]]);
  // The finished bread has to survive another reopening before the click takes it and returns the
  // bakery to state 0.
  player.reopen();
  player.unitAt(0, 0).handleClick();
  expect(bakery().getState()).toBe(0);
});

it('fills a field with colours, and lets three of a kind vanish', () => {
  const cells = [0, 1, 2, 3].flatMap((y) => [0, 1, 2, 3, 4, 5].map((x) => ({ x, y })));
  const player = new TestPlayer({
    page: 'farm',
    rows: Array.from({ length: 4 }, () => '......'),
    legend: {},
    content: {
      field: [{ code: 'match3factory', stage: 0, x: 4, y: 0 }],
      regions: { fog0: { positions: cells, head: { x: 0, y: 3 } }, match3field: { positions: cells } },
    },
  });
  const { map } = player.game;
  const countEmpty = () => cells.filter(({ x, y }) => !map.getUnit(x, y)).length;
  player.clock.advance(2000);
  expect(countEmpty()).toBe(0);
  const [first, second, third] = [0, 1, 2].map((x) => {
    // The field is full, so each cell is cleared before a red piece is put there; three in a row
    // at the bottom make the match.
    map.getUnit(x, 3)!.remove(true);
    return player.game.put({ code: 'match3red', stage: 0 }, { x, y: 3 });
  });
  player.clock.advance(900);
  expect([first, second, third].map((unit) => unit!.isOnBoard())).toEqual([false, false, false]);
  // The cells left by the match are filled again, given time.
  player.clock.advance(10_000);
  expect(countEmpty()).toBe(0);
});
