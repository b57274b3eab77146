/*
 * Runs the shared web view payments by messages: starting, refreshing and buying each post one,
 * and the app's answers come back through the handlers of getAnswers. Restoring is added to the
 * inherited handlers. For it restoreIOS holds one callback, until a success or a failure ends the
 * wait through finishRestore.
 */
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import type { PurchaseAnswers, PurchasesPlugin } from '../../boot/platform/kits.ts';
import { decodeWebViewData } from '../../engine/util/page.ts';
import { CODE_FAILED, CODE_SUCCEED } from '../../features/monetisation/payments/purchaseCodes.ts';
import { readPurchases } from './storeRecords.ts';
import { WebViewPayments } from './WebViewPayments.ts';

/** Apple's apps take messages. What they have sold they tell by themselves until it was taken. */
const store: PurchasesPlugin = {
  init: () => webkitMessage('purchase', { action: 'init' }),
  refresh: (type) => webkitMessage('purchase', { action: 'refresh', type }),
  purchase: (productName) => webkitMessage('purchase', { action: 'purchase', productName }),
  // No message can answer at once, so every name passes this check of _purchase.
  hasProductByName: () => true,
};

export class IOSPayments extends WebViewPayments {
  private onRestored: ((code: number | false) => void) | undefined;

  constructor() {
    super(store);
  }

  protected override get isApple(): boolean {
    return true;
  }

  protected override getAnswers(): PurchaseAnswers {
    return {
      ...super.getAnswers(),
      onRestoreSuccess: (text) => {
        this.finishRestore(CODE_SUCCEED);
        this.addSubscriptionTokens(readPurchases(text));
      },
      onRestoreFailure: (error) => {
        this.finishRestore(CODE_FAILED);
        console.log('Nothing was restored:', decodeWebViewData(error));
      },
    };
  }

  /** Asks for the player's subscriptions; the store may want his password first. */
  override restoreIOS(callback: (code: number | false) => void): void {
    // The value false, unlike a code, says that the store has not started and was not asked.
    if (!this.initialized) {
      callback(false);
      return;
    }
    this.onRestored = callback;
    webkitMessage('purchase', { action: 'restore' });
  }

  private finishRestore(code: number): void {
    const { onRestored } = this;
    // Emptied before the call: the callback may then start another restore without losing its new
    // handler, and a repeated answer finds nobody.
    this.onRestored = undefined;
    onRestored?.(code);
  }
}
