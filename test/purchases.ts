import { expect, it } from 'vitest';
import { Product } from '../src/features/shop/Product.ts';
import { CustomSyncers } from '../src/features/sync/CustomSyncers.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { mirvane } from '../src/mirvane.ts';
import { TestPlayer } from './TestPlayer.ts';

/** The store of a channel, which goes on while pages come and go. */
export interface StoreOnTrial {
  /** A page has opened: the channel's payments begin. */
  open(): void;
  /** The player has paid for what he was about to buy. */
  charge(): void;
  /** The game hears that the payment was made. */
  confirm(): void;
  /** The game says nothing more. */
  isCut: boolean;
}

/** A player whose board is there again at the next start, with a store that has had time to begin. */
export function visit(store: StoreOnTrial): TestPlayer {
  const player = new TestPlayer({ rows: ['....', '....'] });
  mirvane.user.level = 2;
  mirvane.user.save();
  DataLoader.flushAll();
  openStore(player, store);
  return player;
}

function openStore(player: TestPlayer, store: StoreOnTrial): void {
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  store.open();
  player.pass(20);
}

const MOMENTS = ['before he pays', 'before the game hears of it', 'before the goods are written'];
const LATER_MOMENTS = ['before the store hears of them', 'after that'];

const ARRIVALS = ['never', 'before that', 'after that'];

/** What another device has played, which knows nothing of the purchase. */
function takeOtherGame(gold: number): void {
  const { users, payments } = CustomSyncers.importerData;
  users!({ gold } as never);
  payments!({} as never);
}

/** Whenever the page dies, and whatever game comes from elsewhere, the player gets what he has paid for, and gets it once. */
export function itDeliversOnce(name: string, createStore: () => StoreOnTrial): void {
  const moments = [...MOMENTS, ...LATER_MOMENTS].flatMap((moment, step) =>
    ARRIVALS.map((arrival) => [moment, arrival, step] as const),
  );
  it.each(moments)(
    `${name} delivers once when the page dies %s, and another device’s game arrives %s`,
    (_, arrival, step) => {
      const store = createStore();
      const player = visit(store);
      const { gold } = mirvane.user;
      const expectGold = () => expect(mirvane.user.gold - gold).toBe(step > 0 ? 200 : 0);
      Product.Create('gold500')!.buy();
      if (step > 0) store.charge();
      if (step > 1) store.confirm();
      store.isCut = step < 4;
      if (step > 2) DataLoader.processSaveQueue();
      if (arrival === 'before that') {
        takeOtherGame(gold);
        DataLoader.processSaveQueue();
      }
      store.isCut = true;
      player.crash();
      store.isCut = false;
      openStore(player, store);
      if (arrival === 'after that') takeOtherGame(gold);
      player.pass(700);
      mirvane.payments.showRestore();
      expectGold();
      player.reopen();
      openStore(player, store);
      player.pass(700);
      expectGold();
    },
  );
}
