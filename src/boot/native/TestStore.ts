import { type PurchaseKind, type PurchasesPlugin, page } from '../platform/kits.ts';
import { openTestDialog } from './openTestDialog.ts';

/** Milliseconds until the store is there. At once, the tap that calls it would press a button of its dialog, too. */
const OPENING = 500;
/** Milliseconds from the player's word to the store's: time to close the page in between. */
const THINKING = 1500;
/** Until the money of a payment that is held back is there. */
const LATER = 20_000;
const ACCOUNT = 'test_store_account';

const STYLE = `
.test-store-account { position: fixed; top: 0; left: 50%; z-index: 940; translate: -50%; padding: 5px 14px; border: 0; border-radius: 0 0 10px 10px; background: #1d2b36; color: #fff; font: 600 13px/1.3 system-ui, sans-serif; cursor: pointer; }
`;

interface StoreProduct {
  name: string;
  type: PurchaseKind;
  price: string;
}

interface Order {
  name: string;
  type: PurchaseKind;
  /** There is none before it is paid. */
  orderId?: string;
  receipt: { purchaseToken: string; packageName: string; productId: string };
  /** Milliseconds until then, as the server counted them. */
  wait: number;
}

type Outcome = 'pay' | 'later' | 'silence' | 'decline';

const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));

/** The browser's account at the store. */
function getAccount(): string {
  const known = localStorage.getItem(ACCOUNT);
  const account = known ?? crypto.randomUUID();
  if (!known) localStorage.setItem(ACCOUNT, account);
  return account;
}

/**
 * Stands in for the store's plugin of an Android app, and says so. It takes no money: whoever buys chooses how the
 * payment ends. What was bought lies on the local server, so that the page may be closed at any moment.
 */
export class TestStore implements PurchasesPlugin {
  private products: StoreProduct[] = [];
  /** What was bought and is not used up. */
  private orders: Order[] = [];

  /** The real plugin knows its orders before the game starts, and so does this one. */
  static async open(): Promise<TestStore> {
    const style = document.createElement('style');
    style.textContent = STYLE;
    document.head.append(style);
    const store = new TestStore();
    await store.load().catch(() => console.warn('The test store is closed: "npm run server" opens it.'));
    return store;
  }

  private async ask<T>(path: string, question: object = {}): Promise<T> {
    const answer = await fetch(`/zelvora-rest/teststore/${path}/`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ account: getAccount(), ...question }),
      // The page may be closed meanwhile.
      keepalive: true,
    });
    if (!answer.ok) throw new Error(`The test store answers ${answer.status}`);
    return answer.json();
  }

  private async load(): Promise<void> {
    const [products, orders] = await Promise.all([
      this.ask<StoreProduct[]>('products'),
      this.ask<Order[]>('orders'),
    ]);
    this.products = products;
    for (const order of orders) this.addOrder(order);
  }

  private addOrder(order: Order): void {
    this.orders.push(order);
    if (!order.orderId)
      setTimeout(() => this.bringMoney(order).catch((error) => console.warn(error)), order.wait);
    else if (order.type === 'subscription') this.offerEnd(order.orderId);
  }

  /** With it comes the number; the token stays the same. */
  private async bringMoney(unpaid: Order): Promise<void> {
    const orders = await this.ask<Order[]>('orders');
    const order = orders.find(({ receipt }) => receipt.purchaseToken === unpaid.receipt.purchaseToken);
    this.orders = this.orders.filter((each) => each !== unpaid);
    if (!order) return;
    this.addOrder(order);
    if (order.orderId) this.tell('success', order);
  }

  private removeOrder(orderId: string): void {
    this.orders = this.orders.filter((order) => order.orderId !== orderId);
    this.ask('consume', { orderId }).catch((error) => console.warn(error));
  }

  private tell(code: string, order?: Order): void {
    page.purchaseAnswers?.onPurchaseResult(code, order && encode(order));
  }

  // ---- what the game asks

  init(): void {
    const isOpen = () => this.products.length > 0;
    const answer = () => page.purchaseAnswers?.onInitialized(isOpen(), isOpen() ? '' : encode('closed'));
    if (isOpen()) setTimeout(answer, 0);
    else this.load().then(answer, answer);
  }

  refresh(kind: PurchaseKind): void {
    const products = this.products.filter(({ type }) => type === kind);
    setTimeout(() => page.purchaseAnswers?.onProductRequestSuccess(kind, encode(products)), 0);
  }

  hasProductByName(name: string): boolean {
    return this.products.some((product) => product.name === name);
  }

  purchase(name: string): void {
    const product = this.products.find((each) => each.name === name);
    if (product)
      setTimeout(() => this.openDialog(product, (outcome) => this.finish(product, outcome)), OPENING);
    else this.tell('failure');
  }

  private async finish({ name }: StoreProduct, outcome: Outcome): Promise<void> {
    if (outcome === 'decline') {
      this.tell('cancel');
      return;
    }
    try {
      const order = await this.ask<Order>('buy', { name, wait: outcome === 'later' ? LATER : 0 });
      this.addOrder(order);
      if (outcome !== 'silence')
        setTimeout(() => this.tell(outcome === 'later' ? 'pending' : 'success', order), THINKING);
    } catch (error) {
      page.purchaseAnswers?.onPurchaseResult('failure', undefined, encodeURIComponent(String(error)));
    }
  }

  restore(): string {
    const found = this.orders.find(({ orderId, type }) => type === 'consumable' && orderId);
    return found ? encode(found) : '';
  }

  consumePurchase(orderId: string): void {
    const isUsedUp = (order: Order) => order.orderId === orderId && order.type === 'consumable';
    if (this.orders.some(isUsedUp)) this.removeOrder(orderId);
  }

  /** Apple's store asks nobody: it tells by itself what was paid for, until the app has taken it. */
  tellUntaken(): void {
    for (const order of [...this.orders]) {
      if (order.type !== 'consumable' || !order.orderId) continue;
      this.tell('success', order);
      this.removeOrder(order.orderId);
    }
  }

  getSubscriptionsTokens(): string {
    const orders = this.orders.filter(({ type }) => type === 'subscription');
    return encode(orders.map(({ name, receipt }) => ({ ...receipt, name })));
  }

  // ---- what the player sees

  /** Players end subscriptions in their account at the store, which lies outside of the game. */
  private offerEnd(orderId: string): void {
    const button = document.createElement('button');
    button.className = 'test-store-account';
    button.textContent = 'Test store: end the subscription';
    button.onclick = () => {
      button.remove();
      this.removeOrder(orderId);
    };
    document.body.append(button);
  }

  private openDialog({ name, price }: StoreProduct, onChosen: (outcome: Outcome) => void): void {
    openTestDialog(
      {
        title: 'Test store',
        text: 'No money is taken. How shall this payment end?',
        line: [name, price],
        choices: {
          pay: 'Pay',
          later: 'Pay, but the money comes in 20 seconds',
          silence: 'Pay, and the game hears nothing',
          decline: 'Decline',
        },
      },
      onChosen,
    );
  }
}
