/*
 * Sells for mailiki, in a dialogue of the portal's page or, on phones, in a window of its own. In
 * the browser two events feed `answers`, one for the dialogue's closing and one for the payment,
 * and the handler set for the purchase chooses the code. On phones no event is listened to: the
 * window is looked at every half second until it shows that the player is back. Both ways compare
 * purchaseProduct with their own product to see whether the purchase is still open.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { PaymentOverlay } from '../../features/shop/PaymentOverlay.ts';
import type { Product } from '../../features/shop/Product.ts';
import type { ProductRecord } from '../../features/shop/ProductRecord.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import type { GameTimer } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { DialogueAnswers } from './DialogueAnswers.ts';
import { PortalPayments, wholePrice } from './PortalPayments.ts';
import { mailiki } from './priceTexts.ts';
import { ANSWER_LIMIT } from './RestPayments.ts';

/** Milliseconds in which the payment itself may still be told of after its dialogue has closed. */
const CLOSED = 500;
const LOOK = 500;
const WINDOW_LIMIT = parseInterval('30 minutes');

const statusOf = (event: unknown) => (isRecord(event) ? event.status : undefined);

/** My.Mail.Ru in a browser. */
export class MyMailRuPayments extends PortalPayments {
  /** Each dialogue is closed, and tells of a payment only where there was one. */
  private readonly answers = new DialogueAnswers<[income?: { status: unknown }]>();

  override calcLoadedPrice(price: number): string {
    return mailiki(price);
  }

  protected override nameProduct(key: string, { id }: ProductRecord): string {
    return String(id?.mymailru ?? key);
  }

  protected override init(done: () => void): void {
    mirvane.social.whenInitialized('mymailrupayments', () => {
      // Without the portal's kit nothing is listened to, yet `done` is still called.
      const { app, events } = page.mailru ?? {};
      events?.listen(app?.events.paymentDialogStatus, (event) => {
        // Other states of the dialogue are ignored. Nothing is passed to take, so the handler can
        // tell a mere closing from a payment by the missing income.
        if (statusOf(event) === 'closed') this.answers.take();
      });
      events?.listen(app?.events.incomingPayment, (event) => this.answers.hear({ status: statusOf(event) }));
      done();
    });
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    // Shared by successive calls of the handler. A closing normally leaves 500 milliseconds for
    // the payment's event; once a payment has come that cannot be matched for sure, a later
    // closing leaves ANSWER_LIMIT instead.
    let wait = CLOSED;
    // Set before the dialogue is shown, so that its events find a handler.
    this.answers.expect((isSure, income) => {
      if (!income) {
        // A closing does not decide the purchase, it only starts the countdown. The comparison
        // keeps a late closing from starting one for another product.
        if (isSure && this.purchaseProduct === product) this.setCancelTimeout(wait);
      } else if (isSure) onResult(income.status === 'success' ? CODE_SUCCEED : CODE_CANCELLED, product);
      else {
        wait = ANSWER_LIMIT;
        this.hurry(product, onResult);
      }
    });
    const order = {
      service_id: product.id?.mymailru,
      service_name: product.title,
      mailiki_price: wholePrice(product.loadedPrice),
    };
    mirvane.platform.exitFullscreen(() => page.mailru?.app.payments?.showDialog(order));
  }
}

/** Letters of the title go as they are. */
const encodeTitle = (title = '') => title.replace(/[^а-я]/gi, (character) => encodeURIComponent(character));

/** My.Mail.Ru on phones: the player pays in a window of his own, and comes back. */
export class MobileMyMailRuPayments extends MyMailRuPayments {
  private widgetWindow: Window | null = null;
  private widgetChecker: GameTimer | undefined;

  constructor() {
    super();
    // Set on the class, so it holds for the overlay as a whole and not just for this object.
    PaymentOverlay.CLOSE_AVAILABLE = parseInterval('5 seconds');
  }

  /**
   * The parent's init is left out on purpose of the window's way of paying: no portal events are
   * needed, and payments are ready at once.
   */
  protected override init(done: () => void): void {
    done();
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    // Bounds the whole visit to the window, since nothing tells of a player who never returns.
    this.setCancelTimeout(WINDOW_LIMIT);
    const fields = {
      appid: mirvane.config.myMailRu?.appId ?? '',
      session_key: getRequestParameters().session_key ?? '',
      service_id: String(product.id?.mymailru ?? ''),
    };
    const query = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    const order = `service_name=${encodeTitle(product.title)}&mailiki_price=${wholePrice(product.loadedPrice)}&mob=1`;
    // A window or timer left from an earlier attempt goes first; once the fields are overwritten
    // it could no longer be reached.
    this.closeWidget();
    // The browser gives null if it refuses the window. isBack then reads an empty address, and the
    // first look hurries the purchase on.
    this.widgetWindow = window.open(
      `${portals.mm.payments}/cgi-bin/app/paymentm?${query.join('&')}&${order}`,
    );
    this.watch(product, onResult);
  }

  /** Pages of the portal cannot be read. As soon as this one can, the player is back. */
  private watch(product: Product, onResult: PurchaseCallback): void {
    this.widgetChecker = mirvane.timeouts.setTimeout(() => {
      // Ends the chain of looks when the purchase has been settled or replaced in the meantime.
      if (this.purchaseProduct !== product) return;
      if (!this.isBack()) {
        this.watch(product, onResult);
        return;
      }
      this.closeWidget();
      this.hurry(product, onResult);
    }, LOOK);
  }

  /**
   * Reading the address of a page from another origin throws, which means the player is still at
   * the portal. A missing or empty address counts as back, and so does one with "vid="; another
   * readable one, such as about:blank, does not.
   */
  private isBack(): boolean {
    try {
      const { href = '' } = this.widgetWindow?.location ?? {};
      return href === '' || href.includes('vid=');
    } catch {
      return false;
    }
  }

  private closeWidget(): void {
    // The timer is stopped together with the window, or the next look would take the missing
    // window for a return.
    mirvane.timeouts.clearTimeout(this.widgetChecker);
    this.widgetWindow?.close();
    this.widgetWindow = null;
  }

  override onPurchaseResult(...result: Parameters<PurchaseCallback>): void {
    // The parent comes first because it may end the purchase. While purchaseProduct is still set
    // afterwards, the player keeps the window.
    super.onPurchaseResult(...result);
    if (!this.purchaseProduct) this.closeWidget();
  }
}
