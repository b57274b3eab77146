/*
 * Puts Kongregate's payments through the shared trial of deliveries, with a portal and a server
 * made of a list of orders. Opening wires the kit, the platform, the social part and the server's
 * answers before the payments are created. After that a charge adds an order, the server reports
 * or validates it, and a confirmation reaches the callback that the last purchase left behind.
 */
import { afterEach, vi } from 'vitest';
import { itDeliversOnce, type StoreOnTrial } from '../../../test/purchases.ts';
import { Kongregate } from '../../boot/platform/channels/Kongregate.ts';
import { page } from '../../boot/platform/kits.ts';
import { PaymentsManager } from '../../features/monetisation/payments/PaymentsManager.ts';
import type { Social } from '../../features/social/Social.ts';
import { mirvane } from '../../mirvane.ts';
import { KongregatePayments } from './gamePortals.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

interface Order {
  paymentId: string;
  isValidated: boolean;
}

/** A portal whose payments the game's server knows at once. */
class Portal implements StoreOnTrial {
  isCut = false;
  private orders: Order[] = [];
  /**
   * Does nothing until a purchase has opened the dialogue, and each new purchase replaces the
   * callback of the one before.
   */
  private answer = (_reply: unknown) => {};

  open(): void {
    page.kongregate = {
      mtx: {
        purchaseItemsRemote: (_product: string, answer: (reply: unknown) => void) => {
          this.answer = answer;
        },
      },
    } as typeof page.kongregate;
    mirvane.platform = new Kongregate();
    mirvane.flags.videoAdsMainMonetization = false;
    const whenInitialized = (_name: string, done: () => void) => done();
    mirvane.social = Object.assign(Object.create(mirvane.social), { whenInitialized }) as Social;
    mirvane.restClient.post = (path, data, onSuccess) => {
      // The method is the third piece of the path: '/payments/restore' splits into '', 'payments'
      // and 'restore'. While the line is cut, the caller hears neither success nor failure.
      if (path.startsWith('/payments/') && !this.isCut) onSuccess?.(this.serve(path.split('/')[2]!, data));
    };
    mirvane.channel = { payments: () => new KongregatePayments() };
    mirvane.payments = PaymentsManager.init();
    mirvane.payments.initialize();
  }

  /** The server hears of a payment only with the portal's own answer, or later. */
  private serve(method: string, data: object = {}): unknown {
    const { consumed = [], paymentId } = data as { consumed?: string[]; paymentId?: string };
    const open = this.orders.filter(({ isValidated }) => !isValidated);
    // Restoring only names an order that is neither validated nor consumed. It stays open until a
    // later question validates it.
    if (method === 'restore') {
      const found = open.find((order) => !consumed.includes(order.paymentId));
      return found ? { productId: 'gold500', paymentId: found.paymentId } : {};
    }
    if (method === 'open') return {};
    // Without a number the oldest open order is taken, so with order1 and order2 open it is
    // order1. Once validated it is never named again.
    const found = open.find((order) => !paymentId || order.paymentId === paymentId);
    if (found) found.isValidated = true;
    return found ? { paymentId: found.paymentId } : {};
  }

  charge(): void {
    this.orders.push({ paymentId: `order${this.orders.length + 1}`, isValidated: false });
  }

  confirm(): void {
    this.answer({ success: true });
  }
}

afterEach(() => {
  delete page.kongregate;
});

itDeliversOnce('a portal', () => new Portal());
