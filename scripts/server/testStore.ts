import { randomUUID } from 'node:crypto';
import { pageConfig } from '../../src/boot/config/page.ts';
import { createProducts } from '../../src/features/shop/catalogue.ts';
import { type Backend, type Paths, Refusal, textOf } from './Backend.ts';

const PACKAGE = 'local.zelvora';

/** What the store sells, by its own names. */
const products = new Map(
  Object.values(createProducts({ ...pageConfig('zelvora', 'android'), name: 'zelvora' })).map((product) => [
    product.id!.android!,
    product,
  ]),
);

/** A purchase as the store keeps it. */
export interface Order {
  id: string;
  product: string;
  token: string;
  /** When the money comes, in milliseconds. */
  paid: number;
  /** 1 when it was used up; then a subscription has ended. */
  consumed: number;
}

/** One that the store gave out for this product. */
export function findOrder(db: Backend['db'], token: unknown, product: unknown): Order | undefined {
  const query = db.prepare('SELECT * FROM orders WHERE token = ? AND product = ?');
  return query.get(textOf(token), textOf(product)) as Order | undefined;
}

/** As the store's plugin in the app hands it to the game. What is not paid yet has a token, and no number. */
function describe({ id, product, token, paid }: Omit<Order, 'consumed'>, now: number) {
  const { price = 0, type } = products.get(product)!;
  const isPaid = paid <= now;
  const orderId = isPaid ? id : undefined;
  return {
    name: product,
    type: type ?? 'consumable',
    orderId,
    receipt: { purchaseToken: token, packageName: PACKAGE, productId: product, orderId },
    purchaseState: isPaid ? 0 : 2,
    price_amount_micros: Math.round(price * 1e6),
    price_currency_code: 'USD',
    /** Milliseconds until the money is there. */
    wait: Math.max(0, paid - now),
  };
}

/** The store's side of the test store: its accounts are names that browsers have made up for themselves. */
const paths: Paths = {
  '/teststore/products/': () =>
    [...products].map(([name, { price = 0, type }]) => ({
      name,
      productId: name,
      type: type ?? 'consumable',
      price: `$${price.toFixed(2)}`,
      price_currency_code: 'USD',
      price_amount_micros: Math.round(price * 1e6),
    })),

  /** What was bought and is not used up. */
  '/teststore/orders/': ({ body }, { db, now }) =>
    db
      .prepare('SELECT * FROM orders WHERE account = ? AND consumed = 0 ORDER BY time')
      .all(textOf(body.account))
      .filter((order) => products.has((order as Order).product))
      .map((order) => describe(order as Order, now())),

  '/teststore/buy/': ({ body }, { db, now }) => {
    const account = textOf(body.account);
    const product = textOf(body.name);
    if (!account || !products.has(product)) throw new Refusal(400, 'Not for sale');
    const time = now();
    const wait = Math.max(0, Number(body.wait) || 0);
    const order = { id: `TEST-${randomUUID()}`, product, token: randomUUID(), paid: time + wait };
    db.prepare(
      'INSERT INTO orders (id, account, product, token, time, paid, consumed) VALUES (?, ?, ?, ?, ?, ?, 0)',
    ).run(order.id, account, product, order.token, time, order.paid);
    return describe(order, time);
  },

  '/teststore/consume/': ({ body }, { db }) => {
    db.prepare('UPDATE orders SET consumed = 1 WHERE id = ? AND account = ?').run(
      textOf(body.orderId),
      textOf(body.account),
    );
  },
};

const tables = [
  `orders (
    id TEXT PRIMARY KEY, account TEXT NOT NULL, product TEXT NOT NULL, token TEXT NOT NULL UNIQUE,
    time INTEGER NOT NULL, paid INTEGER NOT NULL, consumed INTEGER NOT NULL
  )`,
];

export const testStore = { paths, tables };
