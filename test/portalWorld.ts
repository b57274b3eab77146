import { randomUUID } from 'node:crypto';
import Libsql from 'libsql';
import { vi } from 'vitest';
import { type Backend, Refusal } from '../scripts/server/Backend.ts';
import { portalPayments } from '../scripts/server/portalPayments.ts';
import { portals } from '../src/boot/config/portals.ts';
import { type PurchaseAnswers, page } from '../src/boot/platform/kits.ts';
import { PlatformManager } from '../src/boot/platform/PlatformManager.ts';
import type { VkBridge } from '../src/boot/platform/portalKits.ts';
import { loadOwnChannel } from '../src/channels/loadChannel.ts';
import { kitScripts } from '../src/channels/loadKit.ts';
import type { TestPayment } from '../src/channels/testPortals/askServer.ts';
import { KIT_HOST } from '../src/channels/testPortals/gamePortals.ts';
import type { PortalScript, TestPortal } from '../src/channels/testPortals/TestPortal.ts';
import { testPortals } from '../src/channels/testPortals/testPortals.ts';
import { host } from '../src/engine/host.ts';
import { PaymentsManager } from '../src/features/monetisation/payments/PaymentsManager.ts';
import { Product } from '../src/features/shop/Product.ts';
import { mirvane } from '../src/mirvane.ts';
import { settled } from './settled.ts';

const PLAYER = '__player';
/** Milliseconds from a question to its answer, and to the end of waiting for one. */
const ANSWER = 100;
const SILENCE = 10_000;

/** Its money may come later. */
interface Payment extends TestPayment {
  isHeldBack?: boolean;
}
export type AppOrder = Pick<Dialogue, 'item'> & Pick<Payment, 'paymentId'>;

/** What the player sees of the portal while he pays. */
export interface Dialogue {
  item: string;
  /** The payment's number, where the portal gives it out before. */
  paymentId?: string;
  /** What is in it this time, which only the game knows. */
  content?: number;
  onAnswer(payment: Payment | undefined): void;
}

const person = { id: '7', firstName: 'Skip', lastName: 'Miller', picture: '' };

/** Facebook's page has the kit that its adapter asks. */
const facebook: TestPortal = {
  install(script) {
    const ui = (order: unknown, callback: (reply: object) => void) => {
      const [, name = ''] = (order as { product: string }).product.match(/(\w+)\.html$/) ?? [];
      script.buy(Product.SearchProductId(name), (payment) =>
        callback(payment ? { status: 'completed', payment_id: payment.paymentId } : { status: 'failed' }),
      );
    };
    page.FB = {
      ui,
      init() {},
      getLoginStatus: (callback: (reply: object) => void) =>
        callback({ status: 'connected', authResponse: { userID: '7', accessToken: 'secret' } }),
      api() {},
    } as unknown as typeof page.FB;
  },
};

/** Where each card has an invoice of its own: what follows when one is refused, by its number. */
const nextInvoices = new Map<string, () => string>();

/** The page of Xsolla lies in a frame of the game's own page. */
const xsolla: TestPortal = {
  install(script) {
    const contentWindow = {};
    const button = { onclick() {} };
    const pay = (item: string) => {
      let invoice = '';
      const tell = (status: string) => {
        const data = JSON.stringify({ data: { paymentInfo: { status, invoice } } });
        const event = { data, source: contentWindow, origin: 'https://game.test' };
        window.dispatchEvent(Object.assign(new Event('message'), event));
      };
      const end = (payment: unknown) => {
        tell(payment ? 'done' : 'troubled');
        button.onclick();
      };
      const begin = () => {
        invoice = randomUUID();
        nextInvoices.set(invoice, () => {
          tell('troubled');
          return begin();
        });
        tell('invoice');
        return invoice;
      };
      script.buy(item, end, begin());
    };
    const frame = {
      contentWindow,
      set src(address: string) {
        const item = new URLSearchParams(address.split('?')[1]).get('sku');
        if (item) pay(item);
      },
    };
    const parts: Record<string, object> = { iframe: frame, button, div: { style: {} } };
    document.createElement = () =>
      ({ style: {}, querySelector: (name: string) => parts[name] }) as unknown as HTMLElement;
  },
  serve: testPortals.xsolla.serve,
};

const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));

/** The token stands from the beginning, the number comes with the money. */
function describeToApp({ item, paymentId }: AppOrder, isHeldBack = false): string {
  const { android: name } = mirvane.config.products[item]!.id!;
  const orderId = isHeldBack ? undefined : paymentId;
  const receipt = { orderId, purchaseToken: `token of ${paymentId}`, productId: name, packageName: 'game' };
  return encode({ name, receipt });
}

/** The store of Android's apps numbers each payment, and may hold it back. */
const android: TestPortal = {
  install(script) {
    const tell: PurchaseAnswers['onPurchaseResult'] = (...answer) =>
      page.purchaseAnswers!.onPurchaseResult(...answer);
    page.PurchasesPlugin = {
      init: () => page.purchaseAnswers!.onInitialized(true),
      refresh(kind) {
        const price = { price: '$1', price_currency_code: 'USD', price_amount_micros: 1e6 };
        const products = Object.values(mirvane.config.products).map(({ id }) => ({
          name: id!.android,
          ...price,
        }));
        page.purchaseAnswers!.onProductRequestSuccess(kind, encode(products));
      },
      hasProductByName: () => true,
      purchase(name) {
        const item = Product.SearchProductId(name);
        script.buy(item, (payment) => {
          if (!payment) tell('cancel');
          else {
            const { isHeldBack, paymentId } = payment as Payment;
            tell(isHeldBack ? 'pending' : 'success', describeToApp({ item, paymentId }, isHeldBack));
          }
        });
      },
    };
  },
  serve: () => ({ receipt: {} }),
};

/** Some versions of VK's bridge do not say which call they answer. */
function forgetNames(bridge: VkBridge): void {
  const { send } = bridge;
  bridge.send = (method, parameters) => send(method, { ...parameters, request_id: undefined });
}

const worlds: Record<string, TestPortal> = { ...testPortals, facebook, xsolla, android };
export const portalSources = Object.keys(worlds);

/** A portal and the game's server, which go on while pages come and go. */
export class PortalWorld {
  /** Open before the player, the latest last. */
  dialogues: Dialogue[] = [];
  /** So many were shown until now. */
  shown = 0;
  /** The game's server cannot be reached. */
  isAway = false;
  /** Whether the next answer of the server gets lost. */
  losesAnswer = () => false;
  /** Milliseconds until a store that keeps purchases itself has listed them. */
  listing = 0;
  private readonly kept = new Map<string, { item: string; signature: string }>();
  private visits = 0;
  /** Those of which the game's server has not heard. */
  private untold: (() => void)[] = [];
  /** Milliseconds by which somebody has set the player's clock ahead of everybody else's. */
  ahead = 0;
  private readonly now = () => host.now() - this.ahead;
  private readonly backend: Backend = { db: new Libsql(':memory:'), now: this.now, version: '1' };

  constructor(private readonly source: string) {
    for (const table of portalPayments.tables) this.backend.db.exec(`CREATE TABLE ${table}`);
  }

  private serve(path: string, body: object): unknown {
    const [, first = '', second = '', ...rest] = path.split('/');
    const [name, more] = portalPayments.paths[`/${first}/${second}`]
      ? [`/${first}/${second}`, rest]
      : [`/${first}/${second}/`, rest.map(decodeURIComponent)];
    const question = { rest: more, body: JSON.parse(JSON.stringify(body)), authorization: `local-${PLAYER}` };
    return portalPayments.paths[name]!(question, this.backend);
  }

  /** The money is there; the game's server hears of it at once, or when it is told. */
  charge({ item, paymentId = randomUUID() }: Dialogue, isTold = true): TestPayment {
    const order = { player: PLAYER, item, paymentId, time: this.now() };
    const tell = () => this.serve('/testportal/buy/', order) as TestPayment;
    if (!isTold) this.untold.push(tell);
    const payment = isTold ? tell() : { paymentId, signature: '' };
    this.kept.set(paymentId, { item, signature: payment.signature });
    return payment;
  }

  /** The money of a payment that was held back is there, and the store tells of it by itself. */
  bringMoney(order: AppOrder): void {
    this.kept.set(order.paymentId, { item: order.item, signature: '' });
    page.purchaseAnswers!.onPurchaseResult('success', describeToApp(order));
  }

  /** The player tries another one. Most portals keep that to themselves. */
  refuseCard(dialogue: Dialogue): void {
    const { paymentId = '' } = dialogue;
    dialogue.paymentId = nextInvoices.get(paymentId)?.() ?? dialogue.paymentId;
  }

  tellServer(): void {
    for (const tell of this.untold.splice(0)) tell();
  }

  /** The page dies. What it still says nobody hears. */
  leave(): void {
    this.visits++;
    this.dialogues = [];
  }

  async open(): Promise<void> {
    this.leave();
    const visit = this.visits;
    const isOpen = () => visit === this.visits;
    const portal = worlds[this.source]!;
    const script: PortalScript = {
      player: person,
      token: 'secret',
      friends: [],
      invitable: [],
      isKnown: true,
      tell: (answer) => answer(),
      ask: (_dialogue, onAnswer) => onAnswer(true),
      buy: (item, onAnswer, paymentId) => {
        // There is one frame for all.
        if (this.source === 'xsolla') this.dialogues = [];
        this.shown++;
        this.dialogues.push({
          ...{ item, paymentId, content: mirvane.payments.purchaseProduct?.content },
          onAnswer: (payment) => {
            if (isOpen()) onAnswer(payment);
          },
        });
      },
    };
    this.prepare(script, portal);
    const answer: typeof mirvane.restClient.post = (path, data = {}, onSuccess, onFailure) => {
      if (!isOpen()) return;
      const fail = () => {
        if (isOpen()) onFailure?.({ status: 0, statusText: '', responseText: '' });
      };
      const isPayment = /^\/(payments|yandexpayments|instantpayments)\//.test(path);
      if (this.isAway) {
        host.setTimeout(fail, SILENCE);
        return;
      }
      let reply: unknown;
      try {
        reply = isPayment ? this.serve(path, data) : portal.serve?.(script, path, { ...data });
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        host.setTimeout(fail, ANSWER);
        return;
      }
      if (this.losesAnswer()) host.setTimeout(fail, SILENCE);
      else
        host.setTimeout(() => {
          if (isOpen()) onSuccess?.(reply);
        }, ANSWER);
    };
    const { config } = mirvane;
    const { source: own } = config;
    config.source = this.source;
    config.privateKey = 'private';
    mirvane.restClient = { getBase: () => '', sendRaw() {}, get: answer, post: answer };
    mirvane.platform = PlatformManager.create();
    mirvane.loaderScene = {
      whenLoaded: (done: () => void) => done(),
    } as unknown as typeof mirvane.loaderScene;
    config.source = own;
    mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
    mirvane.flags.videoAdsMainMonetization = false;
    mirvane.user.id = PLAYER;
    mirvane.channel = await loadOwnChannel(this.source);
    mirvane.social = mirvane.channel.social!()!;
    mirvane.payments = PaymentsManager.init();
    mirvane.platform.initialize(() => {});
    mirvane.social.initialize(() => {});
    await settled();
    mirvane.payments.initialize();
    await settled();
  }

  private prepare(script: PortalScript, portal: TestPortal): void {
    const search = `?${new URLSearchParams(portal.address?.(script))}`;
    vi.stubGlobal('location', {
      host: 'game.test',
      origin: 'https://game.test',
      href: `https://game.test/${search}`,
      search,
    });
    vi.stubGlobal('history', { state: null });
    const createElement = () => ({ style: {}, setAttribute() {}, append() {}, remove() {} });
    const body = { appendChild() {}, append() {}, prepend() {} };
    vi.stubGlobal(
      'document',
      Object.assign(new EventTarget(), {
        createElement,
        body,
        documentElement: {},
        getElementById: () => null,
      }),
    );
    vi.stubGlobal('window', Object.assign(new EventTarget(), { innerHeight: 600, outerHeight: 900 }));
    for (const section of Object.values(portals)) if ('kit' in section) section.kit = 'test';
    portals.plinga.messages = 'test';
    portals.spMbga.sandboxKit = 'test';
    portals.fotostrana.kitHosts = [KIT_HOST];
    portals.draugiem.services = { gold500: 1, gold1800: 2, expeditionPack: 3 };
    const install = () => {
      portal.install?.(script);
      if (page.vkBridge && this.visits % 2 === 0) forgetNames(page.vkBridge);
      this.keepPurchases();
    };
    kitScripts.load = (_url, { onSuccess } = {}) => {
      install();
      onSuccess?.();
    };
    for (const name of [
      'FAPI',
      'FBInstant',
      'PurchasesPlugin',
      'opensocial',
      'mobage',
      'VK',
      'vkBridge',
      'mailru',
      'YaGames',
      'FB',
    ] as const)
      delete page[name];
    install();
  }

  /** Some stores hand out themselves what was not used up, whatever their pages have heard of it. */
  private keepPurchases(): void {
    const visit = this.visits;
    const use = async (token: string) => {
      if (visit === this.visits) this.kept.delete(token);
    };
    const list = async () => {
      const orders = [...this.kept].map(([token, order]) => ({ token, ...order }));
      if (this.listing > 0) await new Promise<void>((done) => host.setTimeout(done, this.listing));
      return orders;
    };
    const { FBInstant, PurchasesPlugin, YaGames } = page;
    if (PurchasesPlugin)
      Object.assign(PurchasesPlugin, {
        consumePurchase: use,
        restore: () => {
          const [order] = this.kept;
          return order && describeToApp({ paymentId: order[0], ...order[1] });
        },
      });
    if (FBInstant)
      Object.assign(FBInstant.payments!, {
        consumePurchaseAsync: use,
        getPurchasesAsync: async () =>
          (await list()).map(({ token, item, signature }) => ({
            productID: mirvane.config.products[item]!.id!.instant,
            ...{ paymentID: token, purchaseToken: token, signedRequest: signature },
          })),
      });
    if (!YaGames) return;
    const { init } = YaGames;
    YaGames.init = async () => {
      const kit = await init.call(YaGames);
      const store = await kit.getPayments!({ signed: true });
      const getPurchases = async () =>
        (await list()).map(({ token, item, signature }) => ({
          ...{ purchaseToken: token, signature, developerPayload: JSON.stringify({ itemId: item }) },
        }));
      return { ...kit, getPayments: async () => ({ ...store, getPurchases, consumePurchase: use }) };
    };
  }

  close(): void {
    this.backend.db.close();
  }
}
