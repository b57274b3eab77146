import { CODE_CANCELLED, CODE_FAILED, CODE_SUCCEED } from '../../social/Social.ts';

export { CODE_CANCELLED, CODE_FAILED, CODE_SUCCEED };

/** The store holds the purchase back; it may still come. */
export const PENDING_PURCHASE = 'pendingPurchase';
/** The player has given up waiting. */
export const OVERLAY_CANCEL = 'overlayCancel';
export const TIMEOUT_CANCEL = 'timeoutCancel';
/** Another purchase is still open. */
export const PURCHASE_PROCESSING = 'purchaseProcessing';
/** What was paid for comes later, like a purchase that got lost. */
export const RESTORE_CHECK = 'restoreCheck';

/** How a purchase has ended. */
export type PurchaseCode =
  | typeof CODE_SUCCEED
  | typeof CODE_FAILED
  | typeof CODE_CANCELLED
  | typeof PENDING_PURCHASE
  | typeof OVERLAY_CANCEL
  | typeof TIMEOUT_CANCEL
  | typeof PURCHASE_PROCESSING
  | typeof RESTORE_CHECK;

/** What a store says of a purchase; the product itself serves where it says nothing. */
export interface PurchaseRecord {
  itemId?: string;
  productId?: string;
  loadedId?: string;
  paymentId?: string;
  /** What was in it, where one product is sold with one thing or another: its restore logic reads this number. */
  content?: number;
  /** When it was opened. */
  openTime?: number;
  /** When the money came, where somebody knows. */
  paidTime?: number;
  /** It was found again, and not opened in this run. */
  isRestored?: boolean;
  /** It has brought its goods to another game, and whoever counts payments has heard of it. */
  isReported?: boolean;
}

export type PurchaseCallback = (code: PurchaseCode, purchase?: PurchaseRecord, error?: unknown) => void;
