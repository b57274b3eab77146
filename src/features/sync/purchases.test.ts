import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { leaveDevice, openDevice, type Records, TestServer } from '../../../test/devices.ts';
import { ScriptedPayments, startPayments } from '../../../test/payments.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { CODE_SUCCEED, type PurchaseRecord } from '../monetisation/payments/purchaseCodes.ts';
import { Product } from '../shop/Product.ts';
import { CustomSyncers } from './CustomSyncers.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));
vi.mock('../hud/windows/ReloadWindow.ts', () => ({
  ReloadWindow: class {
    constructor(readonly open: () => void) {}
  },
}));
await fetchLateScripts();

/** What follows a payment. Each step more takes eight times as long. */
const LENGTH = Number(process.env.STEPS ?? 2);
const PRICE = 200;

let player: TestPlayer;
let server: TestServer;
let devices: Records[];
let current: number;
let orders: PurchaseRecord[];
let paid: number;
/** What a page writes after its death, nobody hears. */
let isAlive: boolean;

/** Both devices have it, and it goes on while they come and go. */
class Store extends ScriptedPayments {
  protected override _restore(): void {
    if (orders[0]) this.keepFound({ ...orders[0] });
  }

  protected override _consume({ paymentId }: PurchaseRecord): void {
    if (isAlive) orders = orders.filter((order) => order.paymentId !== paymentId);
  }
}

/** Nobody can ask it, or tell it anything: it tells of each sale at each start. */
class TalkingStore extends ScriptedPayments {
  override initialize(): void {
    super.initialize();
    for (const order of orders) this.onPurchaseResult(CODE_SUCCEED, { ...order });
  }
}

const stores = { 'that can be asked': Store, 'that tells of everything again': TalkingStore };
let createStore: () => ScriptedPayments;

function open(device: number): void {
  current = device;
  isAlive = false;
  openDevice(player, server, devices[device]);
  isAlive = true;
  startPayments(createStore());
}

function die(next: number): void {
  devices[current] = leaveDevice();
  open(next);
}

function charge(): PurchaseRecord {
  const order = { itemId: 'gold500', paymentId: `order${++paid}` };
  orders.push(order);
  return order;
}

const steps: Record<string, () => void> = {
  buys() {
    Product.Create('gold500')!.buy();
    (mirvane.payments as ScriptedPayments).answers.at(-1)!(CODE_SUCCEED, { ...charge() });
  },
  'pays and hears nothing': () => void charge(),
  'gets further': () => mirvane.user.incProgressCompare(1000),
  'plays for a second': () => player.pass(1.1),
  'plays for a while': () => player.pass(5),
  'is cut off': () => void server.fates.push('lost', 'unheard'),
  'opens the page again': () => die(current),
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
  expect(mirvane.user.gold - gold).toBe(PRICE);
  expect(payments.isConsumed('forgotten')).toBe(true);
  // Somebody else signs in, and gets nothing of it.
  payments.forgetPayer();
  CustomSyncers.importerData.payments!({} as never);
  payments.showRestore();
  expect(mirvane.user.gold - gold).toBe(PRICE);
});

it.each(Object.entries(stores))('brings each payment once to every device, from a store %s', (_, Kind) => {
  createStore = () => new Kind();
  const begin = leaveDevice();
  const { gold } = mirvane.user;
  const wrong: string[] = [];
  for (const sequence of listSequences(LENGTH)) {
    server = new TestServer();
    devices = [begin, begin];
    orders = [];
    paid = 0;
    open(0);
    player.pass(5);
    for (const step of sequence) steps[step]!();
    // In the end the line is good.
    server.fates = [];
    const counted = [1, 0, 1, 0].map((device) => {
      die(device);
      for (let visit = 0; visit < 4; visit++) {
        player.pass(20);
        mirvane.payments.showRestore();
      }
      return mirvane.user.gold - gold;
    });
    if (counted.slice(2).some((each) => each !== paid * PRICE))
      wrong.push(`${sequence.join(', ')}: ${counted} for ${paid}`);
    server.close();
  }
  expect(wrong).toEqual([]);
});
