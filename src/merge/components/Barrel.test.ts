import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAdverts } from '../../../test/adverts.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { type AdvertAnswers, page } from '../../boot/platform/kits.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';

let player: TestPlayer;
let adverts: AdvertAnswers;

beforeEach(() => {
  const rows = ['.....d', '......'];
  const positions = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
  const regions = { fog0: { positions, head: positions[0] }, barrel: { positions: [{ x: 0, y: 0 }] } };
  player = new TestPlayer({ rows, legend: { d: 'dwarf_1' }, content: { regions } });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9);
  adverts = useAdverts();
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  vi.restoreAllMocks();
  page.WebViewAdsPlugin = undefined;
});

const find = () => player.game.barrelPlanner.barrel;

/** Until the next advert is there. */
function load(): void {
  player.clock.advance(ONE_MINUTE);
  adverts.onAdLoaded('rewarded');
}

it('comes with an advert, and keeps what was earned until all of it is taken', () => {
  player.clock.advance(ONE_MINUTE);
  expect(find()).toBeUndefined();
  load();
  const items = find()!.listItems();
  expect(items).toHaveLength(3);
  const prizes = [
    { code: 'wands', stage: 0 },
    { code: 'worker', stage: 0 },
  ];
  find()!.showItemAds(prizes, () => {});
  adverts.onReward();
  adverts.onAdClosed('rewarded');
  const { stage } = find()!.unit;
  player.reopen(ONE_HOUR);
  expect([find()!.unit.stage, find()!.prizes]).toEqual([stage, prizes]);
  // Only one finds a place.
  const { game } = player;
  while (game.map.countEmptySlots() > 1) game.spawn([{ code: 'wood', stage: 0 }], { x: 3, y: 1 });
  find()!.unit.takePrizes();
  player.reopen();
  expect(find()!.prizes).toEqual(prizes.slice(1));
  player.unitAt(3, 1).remove();
  find()!.unit.takePrizes();
  player.reopen();
  expect(find()).toBeUndefined();
});

it('waits for the next advert when one was broken off, and leaves when that goes unused', () => {
  load();
  const barrel = find()!;
  barrel.showItemAds([{ code: 'wands', stage: 0 }], () => {});
  adverts.onAdClosed('rewarded');
  expect([find(), barrel.prizes]).toEqual([barrel, undefined]);
  load();
  expect(find()).toBe(barrel);
  mirvane.rewardedAdsManager.playRewarded('chest', () => {});
  expect(find()).toBeUndefined();
  adverts.onAdClosed('rewarded');
});

it('gives what was chosen before its advert had come, also when the window was left meanwhile', () => {
  load();
  // The first advert grows too old while the player chooses.
  mirvane.meta.grabFocus('BarrelAdsOpen');
  player.clock.advance(ONE_HOUR);
  find()!.showItemAds([{ code: 'wands', stage: 0 }], () => {});
  mirvane.meta.freeFocus('BarrelAdsOpen');
  adverts.onAdLoaded('rewarded');
  adverts.onReward();
  adverts.onAdClosed('rewarded');
  player.reopen();
  expect(find()?.prizes).toEqual([{ code: 'wands', stage: 0 }]);
});

it('offers the same for an hour, and a look at it changes nothing else', () => {
  load();
  const draws = (look: () => void) => {
    Random.seed(7);
    look();
    return Random.nextInt();
  };
  expect(find()!.listItems()).toEqual(find()!.listItems());
  expect(draws(() => find()!.listItems())).toBe(draws(() => {}));
});
