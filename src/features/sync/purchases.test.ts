/*
 * Plays purchases through two devices, a test server and a scripted store, and checks that the
 * gold for what was paid arrives exactly once on both. The store's books (`orders`, `paid`,
 * `sold`) are module variables outside any page, so they survive when a page dies or the device
 * changes. `open` starts a page over one device's records, `die` keeps those records and opens the
 * next page, and the entries of `steps` act on whatever page is open. The last test runs generated
 * sequences of them; the two before it import a payments record directly.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { leaveDevice, openDevice, type Records, TestServer } from '../../../test/devices.ts';
import { buyPack as openPack, PACKS, usePacks } from '../../../test/packs.ts';
import { ScriptedPayments, startPayments } from '../../../test/payments.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  PENDING_PURCHASE,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../monetisation/payments/purchaseCodes.ts';
import { Product } from '../shop/Product.ts';
import { CustomSyncers } from './CustomSyncers.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));
vi.mock('../hud/windows/ReloadWindow.ts', () => ({
  ReloadWindow: class {
    /**
     * The callback itself becomes the `open` method, so opening the window runs it at once, with
     * no button between.
     */
    constructor(readonly open: () => void) {}
  },
}));
await fetchLateScripts();

/** What follows a payment. Each step more takes nine times as long. */
const LENGTH = Number(process.env.STEPS ?? 2);
/** Milliseconds, on a busy machine. */
const PATIENCE = 3000 * 9 ** LENGTH;
const PRICE = 200;

let player: TestPlayer;
let server: TestServer;
let devices: Records[];
let current: number;
let orders: PurchaseRecord[];
/** The gold for which the player has paid. */
let paid: number;
let sold: number;
/** What a page writes after its death, nobody hears. */
let isAlive: boolean;

/** Both devices have it, and it goes on while they come and go. */
class Store extends ScriptedPayments {
  /**
   * Only the oldest order is offered, so the second turns up no sooner than the first has been
   * consumed. That is why restores are asked for several times in a row.
   */
  protected override _restore(): void {
    if (orders[0]) this.keepFound({ ...orders[0] });
  }

  /**
   * While `open` swaps the pages `isAlive` is false, and a consumption reported then leaves the
   * order in the store, to be offered again.
   */
  protected override _consume({ paymentId }: PurchaseRecord): void {
    if (isAlive) orders = orders.filter((order) => order.paymentId !== paymentId);
  }
}

/** Nobody can ask it, or tell it anything: it tells of each sale at each start. */
class TalkingStore extends ScriptedPayments {
  /**
   * Nothing in this class takes an order out of `orders`, so a sale that was already consumed is
   * told again, and the game has to know it by its payment id.
   */
  override initialize(): void {
    super.initialize();
    for (const order of orders) this.onPurchaseResult(CODE_SUCCEED, { ...order });
  }
}

const cases: [what: string, kind: string, Kind: new () => ScriptedPayments, buy: () => void][] = [
  ['payment', 'that can be asked', Store, buyGold],
  ['payment', 'that tells of everything again', TalkingStore, buyGold],
  ['pack with what was in it', 'that can be asked', Store, buyPack],
  ['pack that is paid later', 'that tells of it while another one is bought', Store, buyLater],
];
let createStore: () => ScriptedPayments;
let buy: () => void;

function open(device: number): void {
  current = device;
  isAlive = false;
  openDevice(player, server, devices[device]);
  isAlive = true;
  usePacks();
  startPayments(createStore());
}

/**
 * The records must be kept under the old `current` before `open` changes it. Passing `current`
 * itself is a reload, the other index a change of device.
 */
function die(next: number): void {
  devices[current] = leaveDevice();
  open(next);
}

/**
 * Takes the money only; the game hears of it through `answer` or from the store. The counter goes
 * up first, so a sequence begins with `order1`.
 */
function charge(itemId = 'gold500', gold = PRICE): PurchaseRecord {
  const order = { itemId, paymentId: `order${++sold}` };
  orders.push(order);
  paid += gold;
  return order;
}

const answer = (order: PurchaseRecord) =>
  (mirvane.payments as ScriptedPayments).answers.at(-1)!(CODE_SUCCEED, { ...order });

function buyGold(): void {
  Product.Create('gold500')!.buy();
  answer(charge());
}

/** Two kinds in turn. The page lives until its goods are written. */
function buyPack(): void {
  // `sold` is read before `charge` raises it: 0 takes the first pack, 1 the second, 2 the first
  // again.
  const [type, gold] = Object.entries(PACKS)[sold % 2]!;
  openPack(Number(type));
  answer(charge('expeditionPack', gold));
  DataLoader.processSaveQueue();
}

/** The money for one pack comes while the other one is being bought. The page lives until both are written. */
function buyLater(): void {
  const [[late, lateGold], [next, nextGold]] = Object.entries(PACKS) as [[string, number], [string, number]];
  const answerNext = (...answer: Parameters<PurchaseCallback>) =>
    (mirvane.payments as ScriptedPayments).answers.at(-1)!(...answer);
  openPack(Number(late));
  // `charge` has not run yet, so the id is foretold: with `sold` at 0 the pending one is `order1`,
  // which the first `charge` below then gets, and the next pack becomes `order2`.
  answerNext(PENDING_PURCHASE, { itemId: 'expeditionPack', paymentId: `order${sold + 1}` });
  player.pass(1);
  openPack(Number(next));
  mirvane.payments.onPurchaseResult(CODE_SUCCEED, charge('expeditionPack', lateGold));
  answer(charge('expeditionPack', nextGold));
  // What turned up before comes first.
  for (let visit = 0; visit < 3; visit++) mirvane.payments.showRestore();
  DataLoader.processSaveQueue();
}

const steps: Record<string, () => void> = {
  // Looked up at the call, since `buy` is assigned only when a case starts.
  buys: () => buy(),
  'pays and hears nothing': () => void charge(),
  'subscribes, hears nothing and declines something else': () => {
    charge('subsMonth', 0);
    Product.Create('gold500')!.buy();
    (mirvane.payments as ScriptedPayments).answers.at(-1)!(CODE_CANCELLED);
  },
  'gets further': () => mirvane.user.incProgressCompare(1000),
  'plays for a second': () => player.pass(1.1),
  'plays for a while': () => player.pass(5),
  'is cut off': () => void server.fates.push('lost', 'unheard'),
  'opens the page again': () => die(current),
  'hides the page': () => {
    DataLoader.flushAll();
    DataLoader.onLeft();
  },
  'takes the other device': () => die(1 - current),
};

beforeEach(() => {
  player = new TestPlayer({ rows: ['ww..', '....'], legend: { w: 'wheat_0' } });
  mirvane.user.level = 2;
  mirvane.user.save();
  player.pass(5);
});
afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
  delete mirvane.synchronizer;
});

function* listSequences(length: number): Generator<string[]> {
  // Length 0 gives the two openings, and each further level appends one of the ten steps: length 2
  // makes 2 × 10 × 10 = 200 sequences.
  if (length === 0) yield* [['buys'], ['pays and hears nothing']];
  else for (const before of listSequences(length - 1)) for (const step in steps) yield [...before, step];
}

it('owes what a game from elsewhere does not name, unless nobody can tell what it was', () => {
  const payments = startPayments(new Store());
  payments.setConsumed('forgotten');
  payments.consumePurchase({ itemId: 'gold500', paymentId: 'known' });
  payments.consumePurchase({ itemId: 'subsMonth', paymentId: 'subscription' });
  const { gold } = mirvane.user;
  // An older version has sent it.
  CustomSyncers.importerData.payments!({} as never);
  payments.showRestore();
  payments.showRestore();
  // `known` is paid out once over two restores. `forgotten` has no item to pay for, so it just
  // stays consumed.
  expect(mirvane.user.gold - gold).toBe(PRICE);
  expect(payments.isConsumed('forgotten')).toBe(true);
  // Somebody else signs in, and gets nothing of it.
  payments.ledger.forgetPayer();
  CustomSyncers.importerData.payments!({} as never);
  payments.showRestore();
  expect(mirvane.user.gold - gold).toBe(PRICE);
});

it('still knows what was in a pack when an older version has played on', () => {
  usePacks();
  const payments = startPayments(new Store());
  payments.consumePurchase({ itemId: 'gold500', paymentId: 'gold' });
  payments.consumePurchase({ itemId: 'expeditionPack', paymentId: 'pack', content: 15 });
  const { gold } = mirvane.user;
  const { extractors, importerData } = CustomSyncers;
  const { consumed, items } = extractors.payments!() as Record<string, unknown>;
  expect([consumed, items]).toEqual([
    ['gold', 'pack'],
    ['gold500', 'expeditionPack'],
  ]);
  importerData.payments!({ consumed, items } as never);
  payments.load();
  // The pack is missing from this answer, so it is owed again. Its content must come from what was
  // kept before, as neither import named it; 1300 is the pack alone, without 200 for the gold,
  // which is still listed.
  importerData.payments!({ consumed: ['gold'], items: ['gold500'] } as never);
  payments.load();
  payments.showRestore();
  expect(mirvane.user.gold - gold).toBe(1300);
});

it.each(cases)(
  'brings each %s once to every device, from a store %s',
  (_what, _kind, Kind, buyFromIt) => {
    createStore = () => new Kind();
    buy = buyFromIt;
    const begin = leaveDevice();
    const { gold } = mirvane.user;
    const wrong: string[] = [];
    for (const sequence of listSequences(LENGTH)) {
      server = new TestServer();
      devices = [begin, begin];
      orders = [];
      paid = 0;
      sold = 0;
      open(0);
      player.pass(5);
      for (const step of sequence) steps[step]!();
      // In the end the line is good.
      server.fates = [];
      // The first visit to each device may still be settling, so only the last two counts are
      // compared with `paid`.
      const counted = [1, 0, 1, 0].map((device) => {
        die(device);
        for (let visit = 0; visit < 4; visit++) {
          player.pass(20);
          mirvane.payments.showRestore();
        }
        return mirvane.user.gold - gold;
      });
      if (counted.slice(2).some((each) => each !== paid))
        wrong.push(`${sequence.join(', ')}: ${counted} for ${paid}`);
      server.close();
    }
    expect(wrong).toEqual([]);
  },
  PATIENCE,
);
