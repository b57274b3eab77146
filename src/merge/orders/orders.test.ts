/*
 * Plays orders through the real windows on small boards, from missing ingredients to the prize.
 * start() sets up the player and the stage that the helpers share, so it comes first in every
 * test. The helpers tap, press and let time pass, and the checks read the makers, the harvest and
 * the open windows. Other tests cover a full board, a lost network, the search on the map, the
 * flight of ingredients, a lesson and the confirmed speed-up.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { touches } from '../../../test/touches.ts';
import { passTime, pressButton, showWindows } from '../../../test/windows.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../mirvane.ts';
import { MakesOrder } from '../components/MakesOrder.ts';
import { MergeTutorials } from '../lessons/MergeTutorials.ts';
import { bindWindows } from '../ui/bindWindows.ts';
import { calcIngredientsPrice } from './calcIngredientsPrice.ts';
import { IngredientOrderIcon } from './IngredientOrderIcon.ts';
import { OrderDetails } from './OrderDetails.ts';
import { OrderIcon } from './OrderIcon.ts';
import { OrdersWindow } from './OrdersWindow.ts';
import { makeSpeedUpButton } from './orderButtons.ts';

// The late scripts have to be there before any test opens a window.
await fetchLateScripts();

/**
 * Both are replaced by start(), and the stage again by reopen(), so read them afresh instead of
 * keeping copies.
 */
let player: TestPlayer;
let stage: Stage;

function show(): void {
  stage = showWindows({ ordericon: ['order_timer_icon'], orderswindow: ['ow_rewards_highlight_json'] });
  bindWindows(player.game);
}

/** Two heroes who ask for something. */
function start(rows = ['d....k', '.w.c..', '......']): void {
  const sinceLastHarvest = host.now();
  player = new TestPlayer({
    rows,
    legend: {
      ...{ d: 'dwarf_1', k: 'king_3', w: 'wheat_0', c: 'candies_0', W: 'wheat_4', C: 'candies_4' },
      // These still ripen.
      p: { code: 'wheat', stage: 3, sinceLastHarvest },
      q: { code: 'candies', stage: 3, sinceLastHarvest },
      ...{ s: 'fruitshop_0', x: 'wood_0' },
    },
  });
  mirvane.user.level = 4;
  // The buying test subtracts the price from this amount.
  mirvane.user.gold = 100;
  mirvane.user.save();
  player.clock.advance(31_000);
  show();
}

afterEach(() => void makeStage());

/**
 * The heroes stand in the top row: in 'd....k' the dwarf is at 0 and the king at 5.
 */
const makerAt = (x: number) => player.unitAt(x, 0).findComponent('MakesOrder')!;

const wait = (seconds: number) => passTime(player.clock, stage, seconds);

/**
 * Collects the nodes of a class below the root, by default the current window. Without a window
 * the list is empty.
 */
function find<T extends Node>(
  kind: abstract new (...args: never[]) => T,
  root: Node | undefined = mirvane.windows.currentWindow(),
): T[] {
  const found: T[] = [];
  root?.performRecursive((node) => {
    if (node instanceof kind) found.push(node);
  });
  return found;
}

/**
 * The second that follows gives windows and animations time to react before the next check.
 */
function press(text: string): void {
  pressButton(stage, text);
  wait(1);
}

function open(x: number): void {
  player.unitAt(x, 0).handleClick();
  wait(1);
}

/** From the toolbar, for nobody in particular. */
function openBook(): void {
  const { meta } = mirvane;
  // No maker is handed over, so the window has no tapped hero. Going through meta makes the window
  // hold the focus as it does in play.
  const action = (done: () => void) => meta.openWindow(done, () => new OrdersWindow(player.game).open());
  meta.displayIfFree({ focus: 'orders', action });
  wait(1);
}

function reopen(): void {
  // Stands for closing and opening the page: what was not saved is gone. Afterwards go through
  // player.game again, since objects taken from it earlier belong to the old session.
  makeStage();
  player.reopen();
  show();
}

it('leads an order from what is missing to its pay, whenever the page is closed', () => {
  start();
  const { harvested } = player.game;
  const { ingredients, prize } = makerAt(0).recipe!;
  expect(harvested.canTakeList(ingredients)).toBe(false);
  open(0);
  press('buyingredients');
  expect(mirvane.windows.listNames).toEqual(['OrdersWindow', 'BuyIngredientsWindow']);
  press('$$');
  // The whole list was missing, so its full price is paid.
  expect(mirvane.user.gold).toBe(100 - calcIngredientsPrice(ingredients));
  reopen();
  open(0);
  press('button.make');
  expect(makerAt(0).isCooking()).toBe(true);
  // Exactly what was missing had been bought, and cooking used it up.
  expect(player.game.harvested.listIngredients()).toEqual([]);
  const amounts: string[] = [];
  for (const icon of find(OrderDetails)[0]!.ingredients!.icons)
    icon.performRecursive((node) => {
      // Amounts read as owned/needed, such as 0/2; the slash tells them from other labels.
      if (node instanceof LabelTTF && node.getString().includes('/')) amounts.push(node.getString());
    });
  expect(amounts).toEqual(Object.values(ingredients).map((needed) => `0/${needed}`));
  reopen();
  open(0);
  // A function, because the details change with the order and the clocks have to be counted anew
  // each time.
  const listClocks = () => find(OrderDetails).flatMap((details) => find(CountDownView, details));
  expect(listClocks()).toHaveLength(1);
  press('>>');
  // Speeding up finishes the order at once and takes the clock away.
  expect([makerAt(0).isReady(), listClocks()]).toEqual([true, []]);
  reopen();
  openBook();
  press('Claim');
  wait(2);
  expect(mirvane.windows.list).toEqual([]);
  expect(makerAt(0).state).toBe(MakesOrder.STATE_EMPTY);
  // Each unit of the prize has to lie on the map in the end.
  for (const unit of prize) expect(player.game.map.listAvailableUnits(unit)).not.toEqual([]);
});

it('keeps the pay until there is room for it', () => {
  // Two heroes and two plants fill all four cells, so the prize has nowhere to go.
  start(['dk', 'wc']);
  player.game.harvested.addList(makerAt(0).recipe!.ingredients);
  makerAt(0).cook();
  // Makes the order ready without the window or any gold.
  makerAt(0).enjoy();
  openBook();
  press('Claim');
  wait(2);
  // The window has closed, yet the order is still ready and can be claimed later.
  expect([mirvane.windows.list, makerAt(0).isReady()]).toEqual([[], true]);
});

it('lets the tapped hero cook without a network, and nobody whom the player has not chosen', () => {
  start();
  player.game.harvested.addList(makerAt(0).recipe!.ingredients);
  // Each load now fails at once, as it would without a network.
  Object.assign(mirvane.bundleLoader, {
    isCutOff: true,
    loadBundles: (_names: string[], { onFailure }: { onFailure(): void }) => onFailure(),
  });
  openBook();
  // Opened from the toolbar, the book has no tapped hero: nobody cooks, and the focus is free
  // again.
  expect([makerAt(0).isCooking(), mirvane.meta.focus]).toEqual([false, false]);
  open(0);
  // The same failure after a tap on the hero does start the cooking.
  expect([makerAt(0).isCooking(), mirvane.meta.focus]).toEqual([true, false]);
});

it.each([
  ['lies', ['d....k', '.W.C..', '...q..'], 4],
  ['ripens, past the shop that sells it', ['d....k', '.p.q..', '....s.'], 3],
  ['ripens, though the board is full', ['d.xxxk', 'xpxqxx', 'xxxxxx'], 3],
])('leads to where a missing ingredient %s, as long as the order waits for it', (_how, rows, stageThere) => {
  start(rows);
  const { game } = player;
  const led = vi.fn();
  // Catches the cell to which the player is led, in place of the real marker.
  game.map.onAddTarget = led;
  const tapFirst = () => {
    const [icon] = find(OrderDetails)[0]!.ingredients!.icons;
    touches(stage).tap(icon!);
    wait(2);
    // The code tells which unit to expect, so the test doesn't depend on the recipe's first
    // ingredient.
    return icon!.ingredient.code;
  };
  open(0);
  const code = tapFirst();
  expect(mirvane.windows.list).toEqual([]);
  const [x, y] = led.mock.lastCall!;
  // In the first board this means stage 4 of the ingredient, which lies ready; in the others stage
  // 3, which still ripens.
  expect(player.unitAt(x, y).getKey()).toBe(`${code}_${stageThere}`);
  open(0);
  game.harvested.addList(makerAt(0).recipe!.ingredients);
  press('button.make');
  tapFirst();
  // Once the hero cooks, nothing is missing, and a tap on the ingredient leaves the window open.
  expect(mirvane.windows.listNames).toEqual(['OrdersWindow']);
});

it('lets the right ingredients fly although another order is selected meanwhile', () => {
  start();
  const [first, second] = [makerAt(0), makerAt(5)];
  player.game.harvested.addList(first.recipe!.ingredients);
  open(0);
  player.game.orders.processOrder(first);
  // Selected right after the first order began to cook, before its icons have left the table.
  player.game.orders.selectMaker(second);
  // The scroll takes 0.5 seconds and the flight 0.8, so at 0.7 the icons are in the air.
  wait(0.7);
  // Flying icons are direct children of the window, while those on the table lie deeper.
  const flying = find(IngredientOrderIcon).filter(({ parent }) => parent === mirvane.windows.currentWindow());
  expect(flying.map(({ ingredient }) => ingredient.code)).toEqual(Object.keys(first.recipe!.ingredients));
  // By 2.7 seconds flight and card change are over, as they end at about 1.4. Both cards must
  // still be there, in their old order.
  wait(2);
  expect(find(OrderIcon).map(({ maker }) => maker)).toEqual([first, second]);
});

it('belongs to the lesson that asks for the hero', () => {
  start();
  const { game } = player;
  game.harvested.addList(makerAt(0).recipe!.ingredients);
  const [, , step] = MergeTutorials.dishes_0!.steps;
  const over = vi.fn();
  mirvane.meta.displayIfFree({
    focus: 'lesson',
    // The step is shown without its prizes, so that the order's own pay is all that is handed out.
    action: (done) => game.tutorial.showTutorial([{ ...step!, prizes: undefined }], done),
  });
  // Called when the focus is free, which shows how long the lesson holds it.
  mirvane.meta.whenFreeFocus(over);
  wait(1);
  open(0);
  press('button.make');
  press('>>');
  // Cooking and speeding up don't end the lesson; claiming does.
  expect(over).not.toHaveBeenCalled();
  press('Claim');
  wait(5);
  expect(over).toHaveBeenCalled();
  expect(makerAt(0).state).toBe(MakesOrder.STATE_EMPTY);
});

it('asks before a dear speed-up, for the time that is left by then', () => {
  start();
  const maker = makerAt(0);
  // Long enough for the price to need confirming when the button is made.
  const left = vi.spyOn(maker, 'getTimeLeft').mockReturnValue(30 * ONE_MINUTE);
  vi.spyOn(maker, 'isCooking').mockReturnValue(true);
  const ask = vi.fn<typeof mirvane.openConfirmSpeedUpWindow>();
  mirvane.openConfirmSpeedUpWindow = ask;
  const button = makeSpeedUpButton(maker, { width: 180, height: 72 });
  // Changed after the button was made: the window must be told 20 minutes, not 30.
  left.mockReturnValue(20 * ONE_MINUTE);
  button.settings.onClicked();
  expect(ask.mock.calls[0]![0].timeLeft).toBe(20 * ONE_MINUTE);
});
