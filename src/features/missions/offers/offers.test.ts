/*
 * Tests offers from their icon in the side bar to the delivery of late purchases. `open` starts a
 * new player and `reopen` loads the same one again; both go through `start`, which sets up
 * payments, offers and missions afresh. The store is scripted: a test answers a purchase itself or
 * leaves it undelivered and restores it later. Since all packs are one product, many of the tests
 * check that the right content is remembered.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { listUnits } from '../../../../test/mergeGame.ts';
import { startMissions } from '../../../../test/missions.ts';
import { type ScriptedPayments, usePayments } from '../../../../test/payments.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { ONE_HOUR } from '../../../engine/util/intervals.ts';
import { type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_FAILED, CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { Product } from '../../shop/Product.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';
import { Offer } from './Offer.ts';
import { OfferManager } from './OfferManager.ts';

vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

const {
  TYPE_LIVESFEAST: FEAST,
  TYPE_UNDERSEA_EXPEDITION: UNDERSEA,
  TYPE_RAPUNZEL_EXPEDITION: RAPUNZEL,
} = missionTypes;
/**
 * The logic is an empty class, as the tests need just the start and end of a mission. No mission
 * brings an icon of its own here, so the icon lists below hold offers alone.
 */
const row = (type: MissionType, own: Partial<MissionTypeRow> = {}): MissionTypeRow => ({
  type,
  name: `mission${type}`,
  duration: '3 day',
  logic: class {},
  sideBarJson: false,
  ...own,
});
/**
 * The slot '2' is the key of the pocket where the last test finds its hero.
 */
const rows = [row(FEAST), row(UNDERSEA, { id: 'undersea', slot: '2' }), row(RAPUNZEL, { id: 'rapunzel' })];

let player: TestPlayer;
let payments: ScriptedPayments;

function open(page = 'main'): void {
  player = new TestPlayer({ rows: ['....', '....'], page });
  start();
}

/**
 * Replaces `payments` as well, so after a reopening the tests talk to the new store, not to the
 * one of the first page.
 */
function start(): void {
  payments = usePayments();
  mirvane.offerManager = new OfferManager();
  mirvane.restoreLogics = { Offer };
  startMissions(rows);
  mirvane.offerManager.initialize();
}

function reopen(pause = 0): void {
  player.reopen(pause);
  start();
}

const listIcons = () => mirvane.sideBar.icons.map(({ options }) => options.name);
afterEach(() => DataLoader.flushAll());

it('shows an offer as long as its mission runs', () => {
  open();
  const { missionManager, offerManager, user } = mirvane;
  const feast = missionManager.add(FEAST);
  missionManager.add(UNDERSEA);
  expect(listIcons()).toEqual(['OfferIcon1']);
  const { gold } = user;
  // 300 earned less the price of 250 leaves the 50 expected below; `gold` was read before both.
  user.earnHard('test', 300);
  const offer = offerManager.findOffer({ mission: FEAST })!;
  offer.buy();
  expect([user.gold, mirvane.lives.amount > 250]).toEqual([gold + 50, true]);
  feast.complete();
  expect([listIcons(), offerManager.findOffer({ mission: FEAST })]).toEqual([[], undefined]);
});

it('offers a hero until the player has him, from the fog on behind which he helps', () => {
  open('undersea');
  const { fogs } = player.game;
  const isOpened = vi.spyOn(fogs, 'isOpened').mockReturnValue(false);
  mirvane.missionManager.add(UNDERSEA);
  expect(listIcons()).toEqual([]);
  isOpened.mockReturnValue(true);
  // `fog4` is the fog that the hero packs wait for. The mission already runs, so the fog alone
  // held the icon back.
  mirvane.offerManager.refreshByFog('fog4');
  expect(listIcons()).toEqual(['OfferIcon7']);
  mirvane.unitsLibrary.openUnit({ code: 'underseapack', stage: 0 });
  expect(listIcons()).toEqual([]);
});

it('keeps a bought pack away for half a day', () => {
  open('rapunzel');
  vi.spyOn(player.game.fogs, 'isOpened').mockReturnValue(true);
  mirvane.missionManager.add(RAPUNZEL);
  mirvane.offerManager.findOffer({ product: 'expeditionPack' })!.buy();
  // Buying is not enough: the icon stays until the store has confirmed the payment.
  expect(listIcons()).toEqual(['OfferIcon12']);
  payments.answers[0]!(CODE_SUCCEED);
  expect(listIcons()).toEqual([]);
  // The cooldown is 12 hours: after 11 the pack is still away, and one more hour and a bit brings
  // it back. In debug mode it would be 2 minutes, and the check at 11 hours would fail.
  player.clock.advance(11 * ONE_HOUR);
  mirvane.offerManager.refreshAll();
  expect(listIcons()).toEqual([]);
  player.clock.advance(ONE_HOUR + 1);
  mirvane.offerManager.refreshAll();
  expect(listIcons()).toEqual(['OfferIcon12']);
});

it('delivers each pack late with what was in it, whatever is offered by then', () => {
  open('undersea');
  vi.spyOn(player.game.fogs, 'isOpened').mockReturnValue(true);
  mirvane.missionManager.add(UNDERSEA);
  // Saved so that the mission is still there after the reopening. The purchase gets no answer
  // before it.
  mirvane.missionManager.save();
  mirvane.offerManager.findOffer({ mission: UNDERSEA })!.buy();
  reopen();
  const { gold, soft } = mirvane.user;
  // One was bought on another device, the other one got lost with the page.
  payments.ledger.setOrders({
    given: new Map(),
    owed: [{ itemId: 'expeditionPack', paymentId: 'elsewhere', content: 15, isReported: true }],
  });
  payments.showRestore();
  // Content 15 is the periodic pack, with 1300 gold and 1300 coins, although the undersea pack was
  // the one bought here.
  expect([mirvane.user.gold - gold, mirvane.user.soft - soft]).toEqual([1300, 1300]);
  payments.undelivered = [{ itemId: 'expeditionPack', paymentId: 'lost' }];
  payments.restore();
  payments.showRestore();
  // The lost payment adds the 1200 gold of the undersea pack to the 1300, and its unit lands on
  // the board.
  expect(mirvane.user.gold - gold).toBe(2500);
  expect(listUnits(player.game)).toContainEqual(expect.stringContaining('underseapack_0'));
});

it.each([
  ['was paid for', CODE_SUCCEED],
  ['was declined', CODE_FAILED],
] as const)('still knows what was in a pack that comes late when another one %s', (_end, code) => {
  open('undersea');
  reopen();
  mirvane.missionManager.add(RAPUNZEL);
  // An older version has noted the first one.
  DataLoader.remove(DataLoaderTypes.PAYMENTS);
  // This note names the product but no payment. The purchase of type 12 below must not replace it,
  // however that purchase ends.
  DataLoader.save(`${DataLoaderTypes.CONTENT_OF_PRODUCT}expeditionPack`, 15);
  DataLoader.flushAll();
  payments.load();
  new Offer(mirvane.offerManager.getRecord(12)!).buy();
  payments.answers.at(-1)!(code, { itemId: 'expeditionPack', paymentId: 'second' });
  // Read after the second purchase is settled, so that the difference is the first pack alone:
  // 1300 coins for content 15.
  const before = mirvane.user.soft;
  payments.undelivered = [{ itemId: 'expeditionPack', paymentId: 'first' }];
  payments.restore();
  payments.showRestore();
  expect(mirvane.user.soft - before).toBe(1300);
});

it('takes no time limit of the game for the word of the store', () => {
  open('undersea');
  reopen();
  // Sets the content by hand, as the number of an offer type, without going through an offer.
  const buyPack = (content: number) => Object.assign(Product.Create('expeditionPack')!, { content }).buy();
  buyPack(12);
  payments.answers.at(-1)!(CODE_FAILED);
  buyPack(15);
  // The refusal of 12 came from the store and settles that purchase. For 15 only the game's own
  // limit runs out, so its content must be kept: the late payment brings 1300 coins, not the pack
  // of type 12.
  payments.setCancelTimeout(500);
  player.pass(1);
  const before = mirvane.user.soft;
  payments.undelivered = [{ itemId: 'expeditionPack', paymentId: 'late' }];
  payments.restore();
  payments.showRestore();
  expect(mirvane.user.soft - before).toBe(1300);
});

it('sends a hero who comes late to his own board', () => {
  open();
  mirvane.missionManager.add(UNDERSEA);
  const episode = player.game.level.episode as { families: ReadonlySet<string> };
  // The open board now takes just the family 'stone', so the unit cannot be put there. It goes to
  // the pocket of the undersea board, and the gold alone is returned as reward.
  episode.families = new Set(['stone']);
  expect(Offer.GetRestoreReward(undefined, { content: 7 })).toEqual({ gold: 1200 });
  expect(mirvane.pockets['2']!.listUnits()).toMatchObject([{ code: 'underseapack', stage: 0 }]);
  // What older versions have sold does not say which pack it was.
  expect(Offer.GetRestoreReward(undefined, {})).toBeUndefined();
});
