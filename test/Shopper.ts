import { randomUUID } from 'node:crypto';
import { OVERLAY_CANCEL } from '../src/features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../src/features/shop/Product.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { mirvane } from '../src/mirvane.ts';
import { buyPack, PACKS, usePacks } from './packs.ts';
import { type AppOrder, type Dialogue, PortalWorld } from './portalWorld.ts';
import { settled } from './settled.ts';
import { TestPlayer } from './TestPlayer.ts';

/** What can be bought, with the gold that it brings. The packs are one product. */
const GOLD = { gold500: 200, gold1800: 900, subsMonth: 0, ...PACKS };
export type Goods = keyof typeof GOLD;

interface Payment {
  /** The page hears of it. */
  isHeard?: boolean;
  /** So does the game's server. */
  isTold?: boolean;
}

const goldOf = ({ content, item }: Dialogue) => GOLD[(content ?? item) as Goods];

/** A player who buys at a portal, and counts what he has paid for and what has come. */
export class Shopper {
  /** Gold. */
  paid = 0;
  private readonly player = new TestPlayer({ rows: ['....', '....'] });
  private readonly gold: number;
  /** Their money is still to come. */
  readonly heldBack: (AppOrder & { gold: number })[] = [];
  readonly world: PortalWorld;

  private constructor(private readonly source: string) {
    mirvane.user.level = 2;
    mirvane.user.save();
    DataLoader.flushAll();
    this.world = new PortalWorld(source);
    this.gold = mirvane.user.gold;
  }

  static async visit(source: string): Promise<Shopper> {
    const shopper = new Shopper(source);
    await shopper.open();
    await shopper.pass(3);
    return shopper;
  }

  private async open(): Promise<void> {
    usePacks();
    await this.world.open();
  }

  get got(): number {
    return mirvane.user.gold - this.gold;
  }

  /** He is free now and then. */
  async pass(seconds: number): Promise<void> {
    // The kits of these two answer with promises.
    const isPromising = this.source === 'instant' || this.source === 'yandex';
    for (let second = 0; second < seconds; second++) {
      this.player.pass(1);
      if (isPromising) await settled();
    }
    await settled();
    mirvane.payments.showRestore();
  }

  async buy(goods: Goods, onResult: (isBought: boolean, result: unknown) => void = () => {}): Promise<void> {
    const { world } = this;
    // Of two packs he leaves the older one: if he paid for it now, nobody could tell which of them it was.
    if (typeof goods === 'number' && !mirvane.payments.purchaseProduct)
      world.dialogues = world.dialogues.filter(({ content }) => !content);
    if (typeof goods === 'number') buyPack(goods);
    else Product.Create(goods)!.buy(onResult);
    this.player.pass(0.2);
    await settled();
  }

  /** Answers what he has paid for. */
  async pay(
    dialogue: Dialogue | undefined = this.world.dialogues.at(-1),
    { isHeard = true, isTold = true }: Payment = {},
  ): Promise<void> {
    if (!dialogue) return;
    this.close(dialogue);
    this.paid += goldOf(dialogue);
    const payment = this.world.charge(dialogue, isTold);
    if (isHeard) dialogue.onAnswer(payment);
    await settled();
  }

  /** Only some stores let him. */
  payLater(dialogue: Dialogue): void {
    this.close(dialogue);
    const order = { item: dialogue.item, paymentId: randomUUID(), gold: goldOf(dialogue) };
    this.heldBack.push(order);
    dialogue.onAnswer({ ...order, signature: '', isHeldBack: true });
  }

  bringMoney(index = 0): void {
    for (const order of this.heldBack.splice(index, 1)) {
      this.paid += order.gold;
      this.world.bringMoney(order);
    }
  }

  async decline(dialogue: Dialogue | undefined = this.world.dialogues.at(-1)): Promise<void> {
    if (!dialogue) return;
    this.close(dialogue);
    dialogue.onAnswer(undefined);
    await settled();
  }

  private close(dialogue: Dialogue): void {
    const { world } = this;
    world.dialogues = world.dialogues.filter((each) => each !== dialogue);
  }

  /** He does not wait for the portal any more. */
  giveUp(): void {
    if (mirvane.payments.purchaseProduct) mirvane.payments.onPurchaseResult(OVERLAY_CANCEL);
  }

  /** So many milliseconds; what waits goes on waiting for as long as before. */
  setClockAhead(time: number): void {
    this.player.clock.setBack(-time);
    this.world.ahead += time;
  }

  async crash(): Promise<void> {
    this.world.leave();
    this.player.crash();
    await this.open();
  }

  /** In the end everybody can be reached. */
  async waitForAll(visits = 3): Promise<void> {
    const { world } = this;
    world.isAway = false;
    world.losesAnswer = () => false;
    world.tellServer();
    while (this.heldBack.length > 0) this.bringMoney();
    for (let visit = 0; visit < visits; visit++) {
      this.player.reopen();
      await this.open();
      for (let times = 0; times < 12; times++) await this.pass(30);
    }
  }

  leave(): void {
    this.world.close();
    this.player.game.stop();
    DataLoader.flushAll();
  }
}
