/*
 * Plays offers through a test game with a clock that is moved by hand: how they are planned, when
 * they may appear, what they cost, how an advert pays for them and when they leave. Most cases put
 * an offer on a fixed cell through the planner and then look at the board, the pocket or the
 * player's gold. Adverts are answered by hand through the adverts object, so each case chooses
 * whether a reward comes before the advert closes.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAdverts } from '../../../test/adverts.ts';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { type AdvertAnswers, page } from '../../boot/platform/kits.ts';
import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Unit } from '../../map2d/Unit.ts';
import { GetKey, ParseKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { SpecialOffer } from './SpecialOffer.ts';

const { TYPE_RUBY, TYPE_ADS, TYPE_PASS_FINISH, TYPE_PASS_FINISH_PREMIUM, TYPE_PASS_POINTS } = SpecialOffer;
const ONE_SECOND = 1000;

let player: TestPlayer;
let adverts: AdvertAnswers;

beforeEach(() => {
  const legend = { d: 'dwarf_1', s: 'stone_1' };
  player = new TestPlayer({ rows: ['d.......', '..ss..s.', '........'], legend });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9);
  mirvane.user.earnHard('test', 1000);
  adverts = useAdverts();
  adverts.onAdLoaded('rewarded');
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  vi.restoreAllMocks();
  page.WebViewAdsPlugin = undefined;
});

const unit = (key: string) => ParseKey(key) as Pick<UnitReference, keyof UnitReference>;
const listOffers = () => player.game.map.listAvailableUnits({ code: 'specialoffer' });
const findOffer = () => listOffers()[0]?.findComponent('SpecialOffer');
const listPrizes = () => player.game.map.listAvailableUnits({ code: 'stone', stage: 2 });

/** Sends an offer and answers it. */
function send(type: number, key: string): SpecialOffer {
  player.game.specialOfferPlanner.planNext({ type, target: { ...unit(key), x: 4, y: 2 } });
  player.clock.advance(0);
  // Undefined in spite of the assertion when the offer was not let onto the board, as with the
  // pass stars below.
  return findOffer()!;
}

function fillBoard(): void {
  const { game } = player;
  while (game.map.countEmptySlots() > 0) game.spawn([unit('wood_0')], { x: 3, y: 1 });
}

// The draw of 0.3 still brings an offer and 0.31 does not, so the limit itself counts as a hit.
it.each([
  [0.31, []],
  [0.3, ['specialoffer_0']],
])('follows a merge when the draw is %d: %j', (draw, offers) => {
  const { clock, game } = player;
  clock.random = () => draw;
  // The stone from 6,1 joins the two at 2,1 and 3,1; the three make a stone_2, and the offer is a
  // second one of it.
  player.drag(player.unitAt(6, 1), 2, 1);
  // The offer is still missing after 2100 ms and must be there after 2300.
  clock.advance(2100);
  expect(listOffers()).toEqual([]);
  clock.advance(200);
  expect(listOffers().map(GetKey)).toEqual(offers);
  expect(findOffer()?.prize).toEqual(offers[0] && unit('stone_2'));
  // The next one has to wait, whatever is merged.
  const hasNext = SpecialOffer.IsAvailable(TYPE_ADS, new Unit(unit('stone_3'), game));
  expect(hasNext).toBe(offers.length === 0);
});

// For a resource whose last stage is 10, gold is asked from max(6, 7) = 7 up to below 9, which is
// 7 and 8. A hero with the same last stage gets 8 and 9.
it.each([
  ['stone', [7, 8]],
  ['knight', [8, 9]],
  ['wheat', []],
])('is worth gold shortly before the last stage: %s %j', (code, worthy) => {
  const stages = [...mirvane.families.get(code)!.units.keys()];
  const isWorthy = (stage: number) =>
    SpecialOffer.IsAvailable(TYPE_RUBY, new Unit({ code, stage }, player.game));
  expect(stages.filter(isWorthy)).toEqual(worthy);
});

it('is planned for gold where no advert pays for it', () => {
  const { specialOfferPlanner } = player.game;
  const merged = (key: string) => new Unit(unit(key), player.game);
  // A stone_7 is past the advert stages, which end below 5, but is worth gold. A stone_5 is too
  // high for the one and too low for the other.
  expect([
    specialOfferPlanner.planMerged(merged('stone_7')),
    specialOfferPlanner.planMerged(merged('stone_5')),
  ]).toEqual([true, false]);
  player.clock.advance(2200);
  expect(listOffers().map(GetKey)).toEqual(['specialoffer_1']);
});

it('waits for its pictures and until nothing else has the attention, and lets the latest drop first', () => {
  const { clock, game } = player;
  const { specialOfferPlanner } = game;
  specialOfferPlanner.canBeSeen = () => false;
  mirvane.meta.grabFocus('test');
  // Both are for gold, yet both land: the daily wait that starts with the first does not hold back
  // one that is already planned.
  for (const key of ['stone_7', 'wood_7'])
    specialOfferPlanner.planNext({ type: TYPE_RUBY, delay: 200, target: unit(key) });
  clock.advance(ONE_MINUTE);
  // The two hindrances are lifted one at a time. Here the attention is free but the pictures are
  // missing; further down it is the other way round.
  mirvane.meta.freeFocus('test');
  clock.advance(500);
  expect(listOffers()).toEqual([]);
  specialOfferPlanner.canBeSeen = () => true;
  mirvane.meta.grabFocus('test');
  clock.advance(ONE_MINUTE);
  expect(listOffers()).toEqual([]);
  mirvane.meta.freeFocus('test');
  clock.advance(500);
  expect(findOffer()!.prize).toEqual(unit('wood_7'));
  clock.advance(600);
  expect(listOffers()).toHaveLength(2);
});

it('comes after a restart if it was still planned, and not if it lay there', () => {
  send(TYPE_RUBY, 'wood_7');
  player.game.specialOfferPlanner.planNext({ type: TYPE_RUBY, delay: 2200, target: unit('stone_7') });
  player.reopen(ONE_DAY);
  expect(listOffers().map((offer) => offer.findComponent('SpecialOffer')!.prize)).toEqual([unit('stone_7')]);
});

it('brings no stars for a pass that is over', () => {
  send(TYPE_PASS_POINTS, 'bppointsstar_0');
  expect(listOffers()).toEqual([]);
});

it('costs gold by its stage, and is replaced by its prize', () => {
  // By stage, a stone_5 costs 300 + 200 * 0 = 300 and a stone_7 costs 300 + 200 * 1 = 500. A
  // stone_8 would come to 700, but the pass offers have fixed prices.
  const prices = [
    [TYPE_RUBY, 'stone_5', 300],
    [TYPE_PASS_FINISH, 'stone_8', 499],
    [TYPE_PASS_FINISH_PREMIUM, 'stone_8', 199],
    [TYPE_RUBY, 'stone_7', 500],
  ] as const;
  for (const [type, key, price] of prices) {
    const offer = send(type, key);
    expect(offer.price).toBe(price);
    // The earlier offers must go, or findOffer might return one of them; the last one stays to be
    // bought.
    if (key !== 'stone_7') offer.reject();
  }
  const offer = findOffer()!;
  const { x, y } = offer.unit;
  const { gold } = mirvane.user;
  // The second call finds the prize collected and takes no gold, so just 500 are missing below.
  expect([offer.buy(), offer.buy()]).toEqual([true, false]);
  expect(mirvane.user.gold).toBe(gold - 500);
  expect(listUnits(player.game)).toContain(`${x}_${y}: stone_7`);
});

it('leaves after its time, but is delivered to whoever buys it then, into the pocket if need be', () => {
  const { clock, game } = player;
  const offers = [7, 8].map((stage) => {
    const offer = send(TYPE_PASS_FINISH, `stone_${stage}`);
    clock.advance(5 * ONE_MINUTE + ONE_SECOND);
    expect(listOffers()).toEqual([]);
    return offer;
  });
  // Running out of time takes the offer off the board but does not mark it as collected, so a late
  // purchase still goes through.
  offers[0]!.buy();
  expect(listUnits(game)).toContain('4_2: stone_7');
  // With no empty slot left, the second prize has to go to the pocket.
  fillBoard();
  offers[1]!.buy();
  expect(game.pocket!.listUnits()).toEqual([unit('stone_8')]);
});

it('stays while its own advert runs, and then pays for what was seen', () => {
  const offer = send(TYPE_ADS, 'stone_2');
  // 50 + 30 = 80 seconds pass, more than the one minute it lasts, but the end of its time is
  // ignored while the video plays.
  player.clock.advance(50 * ONE_SECOND);
  offer.handleClick();
  player.clock.advance(30 * ONE_SECOND);
  expect(findOffer()).toBe(offer);
  adverts.onReward();
  adverts.onAdClosed('rewarded');
  expect([listOffers(), listPrizes().length]).toEqual([[], 1]);
});

it('waits for another advert when one was broken off or never came, as long as its time lasts', () => {
  const offer = send(TYPE_ADS, 'stone_2');
  offer.handleClick();
  // Closed without a reward, so nothing is paid out. The next try gets no advert for 20 seconds,
  // and the third is loaded but broken off as well.
  adverts.onAdClosed('rewarded');
  expect(findOffer()).toBe(offer);
  offer.handleClick();
  player.clock.advance(20 * ONE_SECOND);
  expect(findOffer()).toBe(offer);
  offer.handleClick();
  adverts.onAdLoaded('rewarded');
  adverts.onAdClosed('rewarded');
  expect(findOffer()).toBe(offer);
  player.clock.advance(ONE_MINUTE);
  expect([listOffers(), listPrizes()]).toEqual([[], []]);
});

it('leaves when its advert is used for something else', () => {
  send(TYPE_ADS, 'stone_2');
  // The changed loader state reaches the offer, whose own advert can no longer be had, and it
  // rejects itself.
  mirvane.rewardedAdsManager.playRewarded('chest', () => {});
  expect(listOffers()).toEqual([]);
  adverts.onAdClosed('rewarded');
});

it('asks for gold once a day, also after the clock was set back', () => {
  const isAvailable = () => SpecialOffer.IsAvailable(TYPE_RUBY, new Unit(unit('stone_7'), player.game));
  expect(isAvailable()).toBe(true);
  send(TYPE_RUBY, 'stone_7');
  player.reopen(-7 * ONE_DAY);
  expect(isAvailable()).toBe(false);
  // Counted from the clock as it was set back, 23 hours are too few; the 2 hours added below make
  // 25, which is past the 24.
  player.reopen(ONE_DAY - ONE_HOUR);
  expect(isAvailable()).toBe(false);
  player.reopen(2 * ONE_HOUR);
  expect(isAvailable()).toBe(true);
});
