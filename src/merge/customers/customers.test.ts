/*
 * Plays short games with guests on small boards drawn as rows of letters, and checks what they ask
 * for, when they are shown and what they hand out. A test passes the cooldown to bring out the
 * wishes, puts or spawns goods, and then exchanges directly or through a real window on a stage.
 * Crashes and reopenings between the steps show which state outlives the page. Where no window is
 * wanted, the opener of the game is replaced, and the shared focus of the game is set to hold
 * guests back.
 */
import { expect, it, vi } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { touches } from '../../../test/touches.ts';
import { passTime, pressButton, showWindows, turnDevice } from '../../../test/windows.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { Tabs } from '../../framework/ui/Tabs.ts';
import { mirvane } from '../../mirvane.ts';
import type { Customer } from '../components/Customer.ts';
import { CLICK_UNIT } from '../game/events.ts';
import { CustomersWindow } from './CustomersWindow.ts';

/**
 * Passing this much is enough for a guest without a wish to get one: the first test finds none
 * before it and one after it.
 */
const COOLDOWN = 31;
/**
 * Letters of the rows stand for a code and its stage, so that p puts rpprince of stage 0 on its
 * cell. Tests that need more units spread this legend and add their own letters.
 */
const legend = { p: 'rpprince_0', c: 'rpcentaur_1', k: 'rpcrane_0', d: 'rpdoll_3' };
const garden = (...rows: string[]) => ({ page: 'rapunzel', rows, legend });
const tower = (...rows: string[]) => ({ page: 'rapunzel2', rows, legend });

/**
 * Cells are counted from 0, x along a row and y down the rows: (0, 1) is the first letter of the
 * second string.
 */
const customerAt = (player: TestPlayer, x: number, y: number) =>
  player.unitAt(x, y).findComponent('Customer') as Customer;
/**
 * Gives texts such as '1 rpdoll_3', which are amount, code and stage. While the guest has no
 * recipe it gives undefined, and the tests take that as a sign that he is still waiting.
 */
const wishes = ({ recipe }: Customer) =>
  recipe?.ingredients.map(({ unit, amount }) => `${amount} ${unit.code}_${unit.stage}`);

it('asks for what the player knows, takes it, and hands out its worth before anything can go wrong', () => {
  const player = new TestPlayer(garden('p.....', '......', '......'));
  const asked = () => wishes(customerAt(player, 0, 0));
  expect(asked()).toBeUndefined();
  player.pass(COOLDOWN);
  expect(asked()).toEqual(['1 rpdoll_3']);
  const opened: unknown[] = [];
  // The opener only records the guest here, so no window stands in the way and the exchange can be
  // called directly.
  player.game.windows.openCustomers = (customer) => void opened.push(customer);
  player.game.spawn([{ code: 'rpdoll', stage: 3 }], { x: 3, y: 1 });
  player.pass(3);
  const prince = customerAt(player, 0, 0);
  // His lesson asks for the tap.
  expect(player.game.tutorial.getCurrentStepType()).toBe(CLICK_UNIT);
  prince.unit.handleClick();
  expect([opened, player.game.customers.listReady()]).toEqual([[prince], [prince]]);
  prince.exchange();
  // The page dies while everything is still in the air.
  DataLoader.flushAll();
  // No time passes between the exchange and the crash, so whatever is on the board afterwards must
  // come from the records and not from finished animations.
  player.crash();
  expect(listUnits(player.game).filter((unit) => !unit.includes('rpprince'))).toHaveLength(5);
  expect(asked()).toBeUndefined();
  player.pass(COOLDOWN);
  const next = asked();
  expect(next).toBeDefined();
  // A day with the game closed must leave the wish as it was; a new draw at loading could show up
  // here.
  player.reopen(ONE_DAY);
  player.pass(1);
  expect(asked()).toEqual(next);
  // Now the clock stands before the times that were saved. The guest must still have a wish after
  // an ordinary cooldown, whichever it is.
  player.reopen(-2 * ONE_DAY);
  player.pass(COOLDOWN);
  expect(asked()).toBeDefined();
});

it('is shown with his first wish when the player is free, and again when his window has moved the board', () => {
  const player = new TestPlayer(garden('p.....', '......', '......'));
  const shown = vi.fn();
  customerAt(player, 0, 0).onPresent = shown;
  // As long as something holds the focus the guest gets his wish but is not presented.
  mirvane.meta.focus = 'a lesson';
  player.pass(COOLDOWN);
  expect(shown).not.toHaveBeenCalled();
  mirvane.meta.focus = false;
  // The second round would present him again if the first one were not remembered.
  for (let round = 0; round < 2; round++) {
    player.game.counter.trigger();
    player.pass(3);
  }
  expect(shown).toHaveBeenCalledOnce();
  const stage = showWindows();
  const window = new CustomersWindow(player.game);
  // The window is closed without an exchange. His wish is still open, so he is presented a second
  // time.
  mirvane.meta.openAnytime('CustomerOrders', () => window.open());
  passTime(player.clock, stage, 3);
  window.close();
  passTime(player.clock, stage, 3);
  player.game.counter.trigger();
  player.pass(3);
  expect(shown).toHaveBeenCalledTimes(2);
  // By the time of his next wish the player has gone on.
  player.game.windows.openCustomers = () => {};
  // The doll is put on the board directly, so the test itself announces it; the exchange button
  // needs the guest to be ready.
  player.game.onUnitAvailable(player.game.put({ code: 'rpdoll', stage: 3 }, { x: 3, y: 1 }));
  const next = new CustomersWindow(player.game);
  mirvane.meta.openAnytime('CustomerOrders', () => next.open());
  passTime(player.clock, stage, 3);
  pressButton(stage, 'Exchange');
  // Long enough for the exchange and the cooldown after it: the next wish is there, yet the count
  // of presentations stays at two.
  passTime(player.clock, stage, COOLDOWN + 10);
  expect(wishes(customerAt(player, 0, 0))).toBeDefined();
  expect(shown).toHaveBeenCalledTimes(2);
});

it('calls nobody back whom his window has led elsewhere', () => {
  const player = new TestPlayer({ ...tower('t.....', '....c.'), legend: { ...legend, t: 'rptrolley_0' } });
  player.pass(COOLDOWN);
  const { game, clock } = player;
  game.counter.trigger();
  const trolley = customerAt(player, 0, 0);
  const shown = vi.fn();
  trolley.onPresent = shown;
  const stage = showWindows();
  const window = new CustomersWindow(game, trolley);
  mirvane.meta.openAnytime('CustomerOrders', () => window.open());
  passTime(clock, stage, 3);
  let help: HelpButton | undefined;
  window.performRecursive((node) => {
    // Keeps the first help button that is displayed; later ones do not replace it.
    if (node instanceof HelpButton && node.isDisplayed()) help ??= node;
  });
  // What is shown may lie behind him or his bubble: they are on the board again by then, and can make way.
  window.highlighter = { unhighlight: vi.fn() } as never;
  // Reads both values at the moment the target is added to the map, because looking afterwards
  // could not tell whether the highlight was removed in time.
  const led = vi.fn(() => [window.highlighter, trolley.areWishesHidden]);
  game.map.onAddTarget = led;
  touches(stage).tap(help!);
  expect(led).toHaveReturnedWith([undefined, false]);
  // Time for the window to go and for a presentation that must not come: the player is looking at
  // the target now.
  passTime(clock, stage, 3);
  game.counter.trigger();
  expect([mirvane.windows.currentWindow(), shown.mock.calls]).toEqual([undefined, []]);
});

it('asks for something else when what he wants has been used up', () => {
  const units = { s: 'rpdollsource_1', o: 'rpdoll_0', t: 'rpchameleonsource_1', h: 'rpchameleon_0' };
  const player = new TestPlayer({ ...garden('p.....', 's.o...', 't.h...'), legend: { ...legend, ...units } });
  player.game.windows.openCustomers = () => {};
  const asked = () => wishes(customerAt(player, 0, 0));
  player.pass(COOLDOWN);
  expect(asked()).toEqual(['1 rpdoll_3']);
  // With its source gone, one rpdoll_0 is left, too little for an rpdoll_3. The chameleons still
  // have their source on the board, so the wish moves to them.
  player.unitAt(0, 1).remove(true);
  player.game.counter.trigger();
  player.pass(3);
  const next = asked();
  // The family and the stage are certain, while the amount may be any single digit.
  expect(next).toEqual([expect.stringMatching(/^\d rpchameleon_3$/)]);
  player.reopen(ONE_DAY);
  player.pass(1);
  expect(asked()).toEqual(next);
});

// Five rpdoll_1 lie on the board and one rpdoll_2 is in the pocket. Five merge into two of stage
// 2, the pocket makes them three, and these give the one rpdoll_3 he wants, so losing the source
// changes nothing.
it('goes on asking for what merges of five and the pocket still make possible', () => {
  const units = { s: 'rpdollsource_1', o: 'rpdoll_1', t: 'rpchameleonsource_1', h: 'rpchameleon_0' };
  const player = new TestPlayer({ ...garden('p.....', 's.ooo.', 't.hoo.'), legend: { ...legend, ...units } });
  player.game.windows.openCustomers = () => {};
  const asked = () => wishes(customerAt(player, 0, 0));
  player.pass(COOLDOWN);
  player.game.pocket!.addUnits([{ code: 'rpdoll', stage: 2 }]);
  player.unitAt(0, 1).remove(true);
  player.game.counter.trigger();
  player.pass(3);
  expect(asked()).toEqual(['1 rpdoll_3']);
});

it('marks the button and the tabs of those who are ready, whenever something comes or goes', () => {
  const player = new TestPlayer(garden('p..p..', '......', '......'));
  const { game, clock } = player;
  game.windows.openCustomers = () => {};
  let isMarked = false;
  // The mark is taken only when the toolbar is told to reset, so a change that forgets to tell it
  // leaves the old value and fails.
  mirvane.toolbar.resetByType = () => {
    isMarked = game.customers.listReady().length > 0;
  };
  player.pass(COOLDOWN);
  const stage = showWindows();
  const window = new CustomersWindow(game);
  mirvane.meta.openAnytime('CustomerOrders', () => window.open());
  passTime(clock, stage, 3);
  // The button's mark comes first and those of the tabs follow. Two princes make two tabs, hence
  // three values.
  const readMarks = () => {
    const marks = [isMarked];
    window.performRecursive((node) => {
      if (node instanceof Tabs) for (const { mark } of node.buttons.values()) marks.push(!!mark);
    });
    return marks;
  };
  expect(readMarks()).toEqual([false, false, false]);
  const doll = game.put({ code: 'rpdoll', stage: 3 }, { x: 3, y: 1 });
  game.onUnitAvailable(doll);
  expect(readMarks()).toEqual([true, true, true]);
  doll.remove(true);
  expect(readMarks()).toEqual([false, false, false]);
  const picture = { unhighlight: vi.fn() };
  window.highlighter = picture as never;
  // Turning the device while something is highlighted must take the highlight away, and just once.
  turnDevice(1000);
  expect(picture.unhighlight).toHaveBeenCalledOnce();
  game.onUnitAvailable(game.put({ code: 'rpdoll', stage: 3 }, { x: 3, y: 1 }));
  // Watches from here on, when both guests are ready and their window is about to close.
  const reopen = vi.spyOn(game.windows, 'openCustomers');
  window.close();
  passTime(clock, stage, 3);
  // The player has seen that he is ready.
  expect([mirvane.windows.currentWindow(), reopen.mock.calls]).toEqual([undefined, []]);
});

it('lets each guest of a board without tabs open his window, as long as his goods are there', () => {
  const guests = { g: 'xmgnome_0', m: 'xmplane_0', x: 'xmplane_1' };
  const player = new TestPlayer({ page: 'xmas', rows: ['g..m..x', '.......', '.......'], legend: guests });
  const { game, clock } = player;
  const stage = showWindows();
  const opened: unknown[] = [];
  // Notes who is opened as code and stage without a separator, and then opens his real window,
  // since the next guest has to wait for it to close.
  game.windows.openCustomers = (customer) => {
    opened.push(customer!.unit.code + customer!.unit.stage);
    return new CustomersWindow(game, customer).open();
  };
  player.pass(COOLDOWN);
  // Putting and announcing belong together here: the announcement is what lets the guests look at
  // the goods.
  const bring = (stage: number, x: number) => {
    const part = game.put({ code: 'xmorder', stage }, { x, y: 2 });
    game.onUnitAvailable(part);
    return part;
  };
  const closeWindow = () => {
    mirvane.windows.currentWindow()!.close();
    passTime(clock, stage, 3);
  };
  bring(3, 0);
  passTime(clock, stage, 3);
  // The second part arrives while the first window is open. Its guest is not lost, but gets his
  // turn when that window closes.
  bring(2, 1);
  expect(opened).toEqual(['xmplane0']);
  closeWindow();
  expect(opened).toEqual(['xmplane0', 'xmplane1']);
  closeWindow();
  // The focus keeps windows shut while a part comes and goes. When it is freed, the goods are gone
  // and nothing may open, so the count stays at two.
  mirvane.meta.focus = 'a lesson';
  game.map.listAvailableUnits({ code: 'xmorder' })[0]!.remove(true);
  const part = bring(3, 2);
  part.remove(true);
  mirvane.meta.freeFocus('a lesson');
  passTime(clock, stage, 3);
  expect([opened.length, mirvane.windows.currentWindow()]).toEqual([2, undefined]);
});

it('counts only what still lies on the board when it is announced', () => {
  const player = new TestPlayer(garden('p.....', '......', '......'));
  const { game } = player;
  player.pass(COOLDOWN);
  const { recipe } = customerAt(player, 0, 0);
  game.spawn([{ code: 'rpdoll', stage: 3 }], { x: 3, y: 1 });
  // Removed before time passes and the spawned doll is announced: the guest must not count it,
  // though the library has learned of it.
  game.map.listAvailableUnits({ code: 'rpdoll' })[0]!.remove(true);
  player.pass(2);
  const isKnown = () => mirvane.unitsLibrary.isOpened({ code: 'rpdoll', stage: 3 });
  expect([recipe!.isReady(), isKnown()]).toEqual([false, true]);
  // The same rule for a worker, announced by hand after its removal.
  const worker = game.put({ code: 'worker', stage: 4 }, { x: 3, y: 1 });
  worker.remove(true);
  game.onUnitAvailable(worker);
  expect([game.workers.hasInstant(), mirvane.unitsLibrary.isOpened(worker)]).toEqual([false, true]);
});

it('climbs when it was paid or has seen enough, even if the page dies before', () => {
  // The second row holds the three rpdoll_3 that the centaur asks for, so he can be paid at once.
  const player = new TestPlayer(tower('c......', 'd.d.d..', 'k......', '.......'));
  player.game.windows.openCustomers = () => {};
  const keyAt = (x: number, y: number) => player.unitAt(x, y).getKey();
  player.pass(COOLDOWN);
  const centaur = customerAt(player, 0, 0);
  expect(wishes(centaur)).toEqual(['3 rpdoll_3']);
  centaur.exchange();
  // The server knows texts and numbers alone.
  const { unitSaver } = player.game;
  const record = unitSaver.loadData(unitSaver.getStoreKey(0, 0))!;
  // Puts the count back as text, as it may return from the server; the climb to stage 2 after the
  // crash shows that it is still understood.
  unitSaver.update(0, 0, { ...record, climbs: String(record.climbs) });
  DataLoader.flushAll();
  player.crash();
  player.pass(3);
  expect(keyAt(0, 0)).toBe('rpcentaur_2');
  // Exactly one such unit may be there after the restart, neither lost nor handed out twice.
  expect(listUnits(player.game).filter((unit) => unit.includes('rpcampaign'))).toHaveLength(1);
  // The crane waits for the trolley's last stage.
  expect(keyAt(0, 2)).toBe('rpcrane_0');
  mirvane.unitsLibrary.openUnit({ code: 'rptrolley', stage: 4 });
  DataLoader.flushAll();
  player.crash();
  player.pass(3);
  expect(keyAt(0, 2)).toBe('rpcrane_1');
});

it('keeps a full board in order: what finds no cell is kept in the pocket', () => {
  const player = new TestPlayer({ page: 'rapunzel', rows: ['pe'], legend: { ...legend, e: 'rpdoll_3' } });
  player.game.windows.openCustomers = () => {};
  player.pass(COOLDOWN);
  const prince = customerAt(player, 0, 0);
  // The prince hands out five units, and the doll he takes frees one cell. Four more cells are
  // needed on this board of two.
  expect(prince.calcRequiredSpace()).toBe(4);
  prince.exchange();
  player.pass(3);
  // One of the five lies beside the prince, which makes two units on the board, and the other four
  // are in the pocket.
  expect([listUnits(player.game).length, player.game.pocket!.listUnits().length]).toEqual([2, 4]);
});
