import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import type { RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PurchaseRecord } from '../payments/purchaseCodes.ts';

/** A payment from the moment its purchase opens until its number is known for good. */
export interface OpenPayment extends PurchaseRecord {
  itemId: string;
  /** The store says that it was not paid for, or its goods are in the player's game. */
  state?: 'declined' | 'given';
  /** From when on its money may have come, if that is not its `openTime`, by which the purchase is known. */
  begin?: number;
}

/** What was in purchases of the product, as once was noted: a list, and before that the last one alone. */
const readNotes = (itemId: string): OpenPayment[] =>
  [DataLoader.load(DataLoaderTypes.CONTENT_OF_PRODUCT + itemId)]
    .flat()
    .map(Number)
    .filter(Boolean)
    .map((content) => ({ itemId, content }));

/** Once those whose goods were given stood by themselves, and of the others only what was in them. */
export function readOpenPayments(fields: RecordFields | undefined): OpenPayment[] {
  const given = fields?.records('unconfirmed') ?? [];
  // What names no product belongs to none.
  return (fields?.records('open') ?? [
    ...given.map((purchase) => ({ ...purchase, state: 'given' })),
    ...Object.keys(mirvane.config.products).flatMap(readNotes),
  ]) as unknown as OpenPayment[];
}
