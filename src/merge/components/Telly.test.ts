/*
 * Plays the telly through on a small board: an advert pixel is collected, the telly is tapped, and
 * the adverts answer with or without a reward. Before each test a new player, stage and set of
 * advert answers are made, and the helpers work on these shared variables. The tests follow a
 * telly that was paid for, one whose advert was broken off, and a cinema whose mark depends on the
 * player's level.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAdverts } from '../../../test/adverts.ts';
import type { Stage } from '../../../test/stage.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { passTime, pressButton, showWindows } from '../../../test/windows.ts';
import { type AdvertAnswers, page } from '../../boot/platform/kits.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import { type ShopTab, shopTabs } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { bindWindows } from '../ui/bindWindows.ts';

await fetchLateScripts();

let player: TestPlayer;
let stage: Stage;
let adverts: AdvertAnswers;

beforeEach(() => {
  player = new TestPlayer({ rows: ['d.....', '......'], legend: { d: 'dwarf_1' } });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9);
  mirvane.user.level = 9;
  adverts = useAdverts();
  stage = showWindows({ main: ['wait_json'], merge: ['prize_shining_json'] });
  bindWindows(player.game);
});
afterEach(() => {
  vi.restoreAllMocks();
  page.WebViewAdsPlugin = undefined;
});

const wait = (seconds: number) => passTime(player.clock, stage, seconds);

/**
 * Searches the board anew at each call, and gives undefined once the telly is gone.
 */
const find = () => player.game.map.listAvailableUnits({ code: 'telly' })[0];

/** A creature has brought one, and the player looks what is on. */
function openTelly(): void {
  const { pixelsPlanner } = player.game;
  // This has to be in place before createSwarm runs, or the advert pixel would not be collected
  // and no telly would appear.
  pixelsPlanner.onCreatePixel = (pixel) => {
    pixel.setFlying(true);
    if (pixel.type === 'ads') pixel.collect();
  };
  player.clock.advance(ONE_MINUTE);
  adverts.onAdLoaded('rewarded');
  pixelsPlanner.createSwarm();
  wait(2);
  find()!.handleClick();
  wait(2);
}

it('pays for watching: what was seen stays the same until there is room for it', () => {
  const { game } = player;
  openTelly();
  pressButton(stage, 'Watch');
  adverts.onReward();
  adverts.onAdClosed('rewarded');
  wait(1);
  const telly = find()!;
  const prizes = telly.prizes as UnitReference[];
  expect([mirvane.windows.currentWindow(), prizes]).toEqual([undefined, [expect.anything()]]);
  expect(telly.isMergeable(game.put({ code: 'telly', stage: 0 }, { x: 5, y: 0 }))).toBe(false);
  player.drag(telly, 4, 1);
  // A unit newly opened in the library could change a fresh draw, so the reopened telly has to
  // show the prizes it was saved with.
  mirvane.unitsLibrary.openUnit({ code: 'dwarf', stage: 10 });
  player.reopen();
  const { map } = player.game;
  expect(player.unitAt(4, 1).prizes).toEqual(prizes);
  // With no slot empty the tap has nowhere to put the prize, so the telly must keep it.
  while (map.countEmptySlots() > 0) player.game.spawn([{ code: 'wood', stage: 0 }], { x: 0, y: 0 });
  player.tap(4, 1);
  expect(player.unitAt(4, 1).prizes).toEqual(prizes);
  // Exactly one cell is free now: the prize lands on 3, 1, and the telly leaves 4, 1 because its
  // prize was harvested.
  player.unitAt(3, 1).remove();
  player.tap(4, 1);
  expect([player.unitAt(3, 1), player.unitAt(4, 1)]).toMatchObject([prizes[0], undefined]);
});

it('waits when the advert was broken off, and goes when nobody wants to see it', () => {
  openTelly();
  const telly = find()!;
  pressButton(stage, 'Watch');
  adverts.onAdClosed('rewarded');
  wait(1);
  expect([mirvane.windows.currentWindow()?.name, telly.prizes]).toEqual(['WatchTellyWindow', undefined]);
  pressButton(stage, 'skip');
  wait(1);
  expect([mirvane.windows.currentWindow(), find()]).toEqual([undefined, undefined]);
  // The reward comes too late.
  telly.findComponent('Telly')!.prize();
  expect(telly.prizes).toBeUndefined();
});

it('tells of the films that the cinema shows to the player as he is now', () => {
  const { unitsShop, user } = mirvane;
  mirvane.flags.videoAdsMainMonetization = false;
  const level = vi.spyOn(user, 'getFloatLevel').mockReturnValue(7);
  const cinema = player.game.put({ code: 'cinema', stage: 3 }, { x: 2, y: 0 });
  const look = (tab: ShopTab) => unitsShop.getTab(tab).setFreshShown();
  look(shopTabs.UNITS_ADS_UNDECIDED);
  expect(cinema.prizes).toBeUndefined();
  // The mocked level raises no event, so incLevel is triggered by hand. At 7 the undecided tab had
  // been looked at; at 8 the cinema turns to another tab, whose goods are still fresh.
  level.mockReturnValue(8);
  user.trigger('incLevel');
  expect(cinema.prizes).toBeDefined();
  look(shopTabs.UNITS_ADS);
  expect(cinema.prizes).toBeUndefined();
});
