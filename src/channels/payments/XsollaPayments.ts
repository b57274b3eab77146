/*
 * Lays the pay station over the game in a frame and follows the payment through the messages that
 * the frame posts. The elements are built once and used again, while each purchase has its own
 * state and its own listener. Messages change the state, and closing turns it into a result code,
 * except while a payment is pending. Whatever ends the purchase, be it the player or the server's
 * confirmation, comes through onPurchaseResult, which clears the frame when no purchase is left.
 */
import { portals } from '../../boot/config/portals.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { PaymentOverlay } from '../../features/shop/PaymentOverlay.ts';
import type { Product } from '../../features/shop/Product.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { PortalPayments } from './PortalPayments.ts';

/** Milliseconds in which the shadow goes. */
const FADE = 700;
const SHADOW = '0.6';
const STYLE = `
#xsollaPayStation { display: none; position: fixed; inset: 0; z-index: 500; }
#xsollaShadow { position: absolute; inset: 0; background: #000; opacity: 0; transition: opacity ${FADE}ms; }
#xsollaPayStationBox { position: absolute; inset: 0; margin: auto; width: min(700px, 100%); height: min(740px, 100%); }
#xsollaPayStationIframe { width: 100%; height: 100%; border: 0; border-radius: 4px; }
#xsollaPayStationCloseButton { position: absolute; top: 50px; right: 10px; width: 32px; height: 32px; border: 0; border-radius: 16px; opacity: .5; cursor: pointer; }
#xsollaPayStationCloseButton:hover { opacity: 1; }
`;

interface PayStation {
  container: HTMLElement;
  frame: HTMLIFrameElement;
  shadow: HTMLElement;
  button: HTMLElement;
}

function createPayStation(): PayStation {
  const container = document.createElement('div');
  container.id = 'xsollaPayStation';
  container.innerHTML = `<style>${STYLE}</style><div id="xsollaShadow"></div>
    <div id="xsollaPayStationBox"><iframe id="xsollaPayStationIframe" title="Payment"></iframe>
    <button id="xsollaPayStationCloseButton">×</button></div>`;
  document.body.append(container);
  // Each name finds the first element of its kind, so the shadow has to stay before the box in the
  // markup: otherwise the box would be taken for it.
  const [shadow, frame, button] = ['div', 'iframe', 'button'].map((name) => container.querySelector(name)!);
  return { container, shadow, frame, button } as unknown as PayStation;
}

/** The states that change what is known of a payment. */
const STATES: Partial<Record<string, { isPending: boolean; isPaid: boolean }>> = {
  invoice: { isPending: true, isPaid: false },
  done: { isPending: false, isPaid: true },
  troubled: { isPending: false, isPaid: false },
};

/** What the pay station tells of the payment. */
function readPayment(data: unknown): RecordFields | undefined {
  // Other scripts post messages too. What is no text, no JSON or has no paymentInfo gives
  // undefined here, so that the listener can pass over it without an exception.
  try {
    const message: unknown = typeof data === 'string' ? JSON.parse(data) : undefined;
    const content = isRecord(message) && isRecord(message.data) ? message.data : {};
    return isRecord(content.paymentInfo) ? new RecordFields(content.paymentInfo) : undefined;
  } catch {
    return undefined;
  }
}

/** The player pays in a page of Xsolla that lies over the game. */
export class XsollaPayments extends PortalPayments {
  private station: PayStation | undefined;
  /**
   * Does nothing until a purchase has set it, so it can be called without a check.
   */
  private stopListening = () => {};

  constructor() {
    super();
    PaymentOverlay.CLOSE_AVAILABLE = parseInterval('30 seconds');
  }

  private getAddress({ itemId }: Product): string {
    const { debugMode, xsollaProjectId = '' } = mirvane.config;
    // The token loses its first three characters, the length of the prefix. Without a token the
    // parameter is still sent, but empty.
    const query = new URLSearchParams({
      ...{ type: 'virtual_item', project_id: xsollaProjectId, sku: itemId },
      xsolla_login_token: mirvane.social.getAccessToken()?.slice('XS_'.length) ?? '',
      ...(debugMode && { mode: 'sandbox' }),
    });
    return `${portals.xsolla.payStation}/pages/buy.php?${query}`;
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    this.station ??= createPayStation();
    const { button, container, frame, shadow } = this.station;
    // Made anew for each purchase: what became of the last payment must not decide how this one
    // ends.
    const state = { isPending: false, isPaid: false };
    const openTime = host.now();
    const close = () => {
      // With an invoice pending, nobody can say yet how it ends, so no result is given. Closing
      // after 10 seconds does nothing. After 40 seconds, past the limit of 30, it hides the
      // station, but the listener stays and the purchase goes on. The time runs from the opening,
      // not from the invoice.
      if (state.isPending) {
        // The overlay below lets him give up by now. What is paid after all arrives later.
        if (host.now() - openTime >= PaymentOverlay.CLOSE_AVAILABLE) container.style.display = 'none';
        return;
      }
      shadow.style.opacity = '0';
      // The empty page fires a load event too, and the handler would bring the shadow back.
      frame.onload = null;
      frame.src = 'about:blank';
      // The state is read only when the shadow has gone, 700 milliseconds later, and not at the
      // click.
      host.setTimeout(() => onResult(state.isPaid ? CODE_SUCCEED : CODE_CANCELLED, product), FADE);
    };
    for (const element of [button, shadow]) element.onclick = close;
    // Only what comes from this frame, and from the address that is set for it.
    const { origin } = new URL(portals.xsolla.payStation, location.href);
    const listen = ({ data, origin: sender, source }: MessageEvent) => {
      const payment = sender === origin && source === frame.contentWindow ? readPayment(data) : undefined;
      const status = payment?.text('status') ?? '';
      // The status comes from outside: without hasOwn, a word such as "constructor" would find
      // something that every object inherits. A status that is not in the table changes nothing.
      const news = Object.hasOwn(STATES, status) && STATES[status];
      if (!news) return;
      const invoice = payment?.text('invoice');
      // Each card has an invoice of its own. The last one counts, as the others were refused.
      if (status !== 'troubled' && invoice) this.nameOrder(product, invoice);
      // An invoice followed by "troubled" leaves both flags false, so closing reports a cancelled
      // purchase. An invoice followed by "done" leaves isPaid true, and closing reports success.
      Object.assign(state, news);
      // The player has already hidden the station and has no button left to press, so the news
      // itself ends the purchase. If it is only another invoice, close finds it pending and gives
      // no result.
      if (container.style.display === 'none') close();
    };
    // The frame is shared by all purchases: a listener left from the last one would take these
    // messages for its own product.
    this.stopListening();
    window.addEventListener('message', listen);
    this.stopListening = () => window.removeEventListener('message', listen);
    frame.onload = () => {
      container.style.display = 'block';
      shadow.style.opacity = SHADOW;
    };
    frame.src = this.getAddress(product);
  }

  override onPurchaseResult(...result: Parameters<PurchaseCallback>): void {
    const { config, firebase, user } = mirvane;
    // Has to precede super, after which purchaseProduct may be gone. Test purchases are not
    // counted.
    if (this.purchaseProduct && result[0] === CODE_SUCCEED && !config.debugMode)
      firebase?.logEvent('purchase', {
        ...{ currency: 'USD', value: this.purchaseProduct.price ?? 0 },
        transaction_id: `${user.id}_${host.now()}`,
      });
    super.onPurchaseResult(...result);
    // A result need not end the purchase. While one is still open, its frame and listener are
    // needed.
    if (!this.purchaseProduct) this.closePaymentIFrame();
  }

  private closePaymentIFrame(): void {
    this.stopListening();
    if (!this.station) return;
    const { container, frame } = this.station;
    container.style.display = 'none';
    frame.onload = null;
    frame.src = 'about:blank';
  }
}
