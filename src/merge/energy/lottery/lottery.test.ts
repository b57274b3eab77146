/*
 * Plays the energy lottery and its wheel window through a test player and checks prizes, waiting
 * times, sounds and places. Before each test a new player with one small board is made, its soft
 * currency set to 0 and its level to 6; afterwards the data loader is flushed. Tests of the rules
 * talk to the lottery directly, while tests of the window open the wheel, press its button and
 * step the stage by frames. The order of steps matters throughout, since energy, gold and the time
 * of the last spin carry over from one step to the next.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listUnits } from '../../../../test/mergeGame.ts';
import type { Stage } from '../../../../test/stage.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { director } from '../../../engine/Director.ts';
import type { Point } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import type { Button } from '../../../framework/ui/Button.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { placementWindows } from '../../../levels/placements/placementWindows.ts';
import { mirvane } from '../../../mirvane.ts';
import { GameLevel } from '../../game/GameLevel.ts';
import { EnergyLottery } from './EnergyLottery.ts';
import { WheelLotteryWindow } from './WheelLotteryWindow.ts';

const parts = ['table', 'arrow', 'wheel_highlight', 'balloons', 'curtain_left', 'curtain_right'];

let player: TestPlayer;
beforeEach(() => {
  player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' } });
  mirvane.user.setSoft(0);
  mirvane.user.level = 6;
});
afterEach(() => DataLoader.flushAll());

/**
 * Looked up on each call and not kept, because the player is replaced before each test.
 */
const lottery = () => player.game.energyLottery!;
const wheel = () => mirvane.windows.currentWindow() as WheelLotteryWindow;

function openWheel(): Stage {
  const stage = showWindows({ energylottery: parts.map((name) => `lottery_${name}_json`) });
  mirvane.meta.displayIfFree({ focus: 'wheel', action: () => void new WheelLotteryWindow(lottery()).open() });
  stage.frame(1);
  return stage;
}

/** What the visible one of its two buttons does now. */
function press(): void {
  const buttons: Button[] = [];
  wheel().performRecursive((node) => {
    // The button is known by its shape, not its class: it has settings, is visible and is 240
    // wide. That width matches `button` in the wheel's style table, so the two must change
    // together.
    if ('settings' in node && node.visible && (node as Button).width === 240) buttons.push(node as Button);
  });
  expect(buttons).toHaveLength(1);
  // A disabled button swallows the press, so a test may press while the wheel turns and expect
  // nothing to happen.
  if (!buttons[0]!.disabled) buttons[0]!.action();
}

it('offers the more the less energy there was when the board was opened, and the most at first', () => {
  const { lives } = mirvane;
  const full = lives.getMaxLives();
  // The amounts stand on both sides of a limit. One below 1.5 times full energy still promises
  // 100, exactly 1.5 times gives 80, and twice full gives 30.
  const best = [0, 1.5 * full - 1, 1.5 * full, 2 * full].map((amount) => {
    lives.setAmount(amount);
    return new EnergyLottery(player.game).load().maxValue;
  });
  expect(best).toEqual([100, 100, 80, 30]);
  // The board was opened with full energy.
  expect(lottery().maxValue).toBe(100);
  // The loop left the energy at twice full, so the sum below starts from there. The player's own
  // lottery was made before that and keeps its best prize of 100.
  lottery().play();
  expect(lives.amount).toBe(2 * full + 100);
});

it('opens halfway through a level, and every three hours, whatever the clock says', () => {
  const { user } = mirvane;
  user.level = 5;
  lottery().update();
  const changes = vi.fn();
  lottery().on('changeReady', changes);
  // Rounding up gives the first whole number at or past the middle. With a threshold of 25, 12
  // points are not enough and 13 are.
  const threshold = GameLevel.nextLevelThreshold();
  user.setExp(Math.ceil(threshold / 2) - 1);
  expect([lottery().isReady(), lottery().getLevel()]).toEqual([false, 7]);
  user.setExp(Math.ceil(threshold / 2));
  expect([lottery().isReady(), changes.mock.calls.length]).toEqual([true, 1]);
  lottery().play();
  // Each call reopens the game after the pause, and the pauses add up: after two hours one is
  // left, after one more none. Array elements are evaluated from left to right, so their order is
  // the order of events.
  const wait = (pause: number) => {
    player.reopen(pause);
    return [lottery().isReady(), Math.ceil(lottery().getTimeLeft() / ONE_HOUR)];
  };
  expect([wait(2 * ONE_HOUR), wait(ONE_HOUR)]).toEqual([
    [false, 1],
    [true, 0],
  ]);
  lottery().play();
  // The last spin lies in the future now, and counts from today.
  expect([wait(-7 * ONE_DAY), wait(2 * ONE_HOUR), wait(ONE_HOUR)]).toEqual([
    [false, 3],
    [false, 1],
    [true, 0],
  ]);
});

it('can give units, and begins anew when it is reset', () => {
  const { amount } = mirvane.lives;
  // Nine equal prizes make the outcome certain, whichever one is drawn.
  lottery().values = Array.from({ length: 9 }, () => ({ unit: { code: 'coins', stage: 1 } }));
  lottery().play();
  const isSpent = !lottery().isReady();
  lottery().reset();
  // The energy must stay as it was, since a unit is given in its place.
  expect([isSpent, lottery().isReady(), mirvane.lives.amount]).toEqual([true, true, amount]);
  expect(listUnits(player.game)).toContain('2_0: coins_1');
});

it('gives the energy with the press, whatever becomes of the wheel', () => {
  const { lives, user } = mirvane;
  const purse = () => [lives.amount, user.gold];
  // Earning the difference brings the gold to exactly 100, whatever the player began with.
  user.earnHard('test', 100 - user.gold);
  lives.setAmount(0);
  const stage = openWheel();
  press();
  expect(purse()).toEqual([100, 100]);
  press();
  expect(purse()).toEqual([100, 100]);
  stage.frame(0.1, 90);
  // From now on it costs gold.
  press();
  // Read straight after the press, before the wheel has turned: the gain must be one of the
  // lottery's values, and the 100 gold must be gone already.
  const energy = lives.amount;
  expect([lottery().values.includes(energy - 100), user.gold]).toEqual([true, 0]);
  stage.frame(0.1, 90);
  const shop = vi.fn();
  // With no gold left, a press has to open the shop once and change neither energy nor gold.
  placementWindows.HardCurrencyShopWindow = { open: shop };
  press();
  expect([purse(), shop.mock.calls.length]).toEqual([[energy, 0], 1]);
  // The Back key closes the window while the wheel turns.
  user.earnHard('test', 100);
  press();
  // Taken before the window closes, so the last check shows that closing neither loses the prize
  // nor gives it twice.
  const [last] = purse();
  stage.frame(0.1, 10);
  wheel().closeByBackButton!();
  stage.frame(0.1, 90);
  expect(purse()).toEqual([last, 0]);
});

it('lets every sector be heard that passes in four turns', () => {
  const stage = openWheel();
  const play = vi.spyOn(mirvane.audio, 'playSound');
  // A fixed random number makes the spin the same in each run, so that the ticks can be counted:
  // four turns of nine sectors make 36.
  vi.spyOn(host, 'random').mockReturnValue(0.5);
  press();
  stage.frame(1 / 60, 8 * 60);
  const ticks = play.mock.calls.filter(([link]) => link.includes('lottery_spin_effect'));
  expect([ticks.length, ticks.every(([, options]) => options?.throttle === 0)]).toEqual([4 * 9, true]);
  wheel().close();
  stage.frame(1);
});

it('stands on a turned screen as if it had been opened there', () => {
  const stage = openWheel();
  const turn = (width: number) => {
    // Size, scene and wide mode are brought up to date before the event goes out, so that its
    // listeners find the new values.
    director.setDesignSize(width, 1334);
    stage.scene.setContentSize(director.size);
    mirvane.wideMode.refresh();
    mirvane.eventBus.trigger('changeSceneSize');
  };
  const listPlaces = () => {
    const places: Point[] = [];
    stage.scene.performRecursive((node) => {
      if (node instanceof Spine) places.push(node.getPosition());
    });
    return places;
  };
  turn(700);
  const turned = listPlaces();
  wheel().close();
  // The list covers the whole scene, so the old window gets these frames to leave before the new
  // one is measured.
  stage.frame(0.1, 20);
  void new WheelLotteryWindow(lottery()).open();
  stage.frame(1);
  expect(listPlaces()).toEqual(turned);
  wheel().close();
  stage.frame(1);
});

it('keeps what was won when the page closes while the wheel turns', () => {
  mirvane.lives.setAmount(0);
  openWheel();
  press();
  // Reopening cuts the spin short. The 100 must be there all the same, and the lottery must
  // already be waiting for its next turn.
  player.reopen();
  expect([mirvane.lives.amount, lottery().isReady(), lottery().getTimeLeft() > 0]).toEqual([
    100,
    false,
    true,
  ]);
});
