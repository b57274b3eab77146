import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import { pageConfig } from '../../src/boot/config/page.ts';
import { createProducts } from '../../src/features/shop/catalogue.ts';
import { isRecord } from '../../src/framework/core/storage/RecordFields.ts';
import { type Backend, checkSender, type Paths, type Question, Refusal, textOf } from './Backend.ts';

const products = createProducts({ ...pageConfig('zelvora', ''), name: 'zelvora' });

interface Order {
  id: string;
  player: string;
  item: string;
}

interface StoredOrder extends Order {
  /** When the money came. */
  time: number;
  /** 1 when the game has confirmed it. */
  validated: number;
}

/** Made at the first start, and known to nobody else. */
function readKey(db: Backend['db']): string {
  const find = () => (db.prepare('SELECT key FROM portal_key').get() as { key: string } | undefined)?.key;
  if (!find()) db.prepare('INSERT INTO portal_key (key) VALUES (?)').run(randomBytes(32).toString('hex'));
  return find()!;
}

const seal = (db: Backend['db'], text: string) => createHmac('sha256', readKey(db)).update(text).digest();

/** As portals prove to games what was paid. */
function sign(db: Backend['db'], order: Order): string {
  const text = Buffer.from(JSON.stringify(order)).toString('base64url');
  return `${text}.${seal(db, text).toString('base64url')}`;
}

/** Nothing of the text is read before the signature is known to be good. */
function readSigned(db: Backend['db'], signed: string): Order | undefined {
  const [text = '', signature = ''] = signed.split('.');
  const [given, expected] = [Buffer.from(signature, 'base64url'), seal(db, text)];
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(text, 'base64url').toString());
}

const validate = (db: Backend['db'], { id }: Order) =>
  db.prepare('UPDATE portal_orders SET validated = 1 WHERE id = ?').run(id);

/** What the player has paid for, the oldest first. */
function listOrders({ db }: Backend, { authorization, rest: [, player = ''] }: Question): StoredOrder[] {
  checkSender(player, authorization);
  const query = db.prepare(
    'SELECT id, player, item, time, validated FROM portal_orders WHERE player = ? ORDER BY time, rowid',
  );
  return query.all(player) as StoredOrder[];
}

/** Those that the game has not confirmed. */
const listOpen = (backend: Backend, question: Question) =>
  listOrders(backend, question).filter(({ validated }) => !validated);

/** A number stands for its payment alone, however often the game asks: an answer may have been lost. */
function findOrder(question: Question, backend: Backend): StoredOrder | undefined {
  const { itemId, paymentId } = question.body;
  return paymentId
    ? listOrders(backend, question).find(({ id, item }) => id === paymentId && item === itemId)
    : listOpen(backend, question).find(({ item }) => item === itemId);
}

/** The game may have opened several purchases: the age of the payment tells it which of them was paid for. */
const describe = ({ id, time }: StoredOrder, { now }: Backend) => ({ paymentId: id, age: now() - time });

/** Only the player who has paid confirms his payment. */
function confirmSigned(signed: unknown, { authorization }: Question, { db }: Backend): string {
  const order = readSigned(db, textOf(signed));
  if (!order) throw new Refusal(403, 'Not signed');
  checkSender(order.player, authorization);
  validate(db, order);
  return 'ok';
}

const paths: Paths = {
  /** The portal's side: somebody has paid, which the portal may tell late. */
  '/testportal/buy/': ({ body, authorization }, { db, now }) => {
    // Some portals give a payment its number before it is made.
    const id = textOf(body.paymentId) || `PORTAL-${randomUUID()}`;
    const order = { id, player: textOf(body.player), item: textOf(body.item) };
    checkSender(order.player, authorization);
    if (!Object.hasOwn(products, order.item)) throw new Refusal(400, 'Not for sale');
    const insert = db.prepare(
      'INSERT INTO portal_orders (id, player, item, time, validated) VALUES (?, ?, ?, ?, 0)',
    );
    insert.run(order.id, order.player, order.item, Math.min(Number(body.time) || now(), now()));
    return { paymentId: order.id, signature: sign(db, order) };
  },

  '/payments/open/': (question, backend) => {
    const order = findOrder(question, backend);
    return order ? describe(order, backend) : {};
  },
  '/payments/validate/': (question, backend) => {
    const order = findOrder(question, backend);
    if (order) validate(backend.db, order);
    return order ? { paymentId: order.id } : {};
  },
  /** One that has brought nothing yet. */
  '/payments/restore/': (question, backend) => {
    const { consumed } = question.body;
    const known = Array.isArray(consumed) ? consumed : [];
    const order = listOpen(backend, question).find(({ id }) => !known.includes(id));
    return order ? { productId: order.item, ...describe(order, backend) } : {};
  },

  '/yandexpayments/addPayment': (question, backend) =>
    confirmSigned(question.body.signature, question, backend),
  '/instantpayments/validate/': (question, backend) =>
    confirmSigned(question.body.signedRequest, question, backend),
  '/instantpayments/addpayment/': ({ body }) => ({ isKnown: isRecord(body.purchase) }),
  '/instantpayments/addsubscriptions/': ({ body }) => ({ isKnown: isRecord(body.subscription) }),
};

const tables = [
  `portal_orders (
    id TEXT PRIMARY KEY, player TEXT NOT NULL, item TEXT NOT NULL, time INTEGER NOT NULL, validated INTEGER NOT NULL
  )`,
  'portal_key (key TEXT NOT NULL)',
];

export const portalPayments = { paths, tables };
