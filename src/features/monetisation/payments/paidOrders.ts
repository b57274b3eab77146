import type { RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import type { PurchaseRecord } from './purchaseCodes.ts';

/** The payments that belong to the player's game. They are stored, sent and replaced together with it. */
export interface PaidOrders {
  /** The goods of these are in the game: their products by the payments' ids, or nothing where that is forgotten. */
  given: ReadonlyMap<string, string>;
  /** The goods of these are still to come. */
  owed: readonly PurchaseRecord[];
}

/** Once only the ids were kept, in `consumed`. */
export function readOrders(fields: RecordFields | undefined): PaidOrders {
  const ids = fields?.texts('consumed') ?? [];
  const items = fields?.texts('items') ?? [];
  const isWhole = items.length === ids.length;
  return {
    given: new Map(ids.map((id, index) => [id, isWhole ? items[index]! : ''])),
    owed: fields?.records('late')?.filter(({ paymentId }) => typeof paymentId === 'string') ?? [],
  };
}

export function writeOrders({ given, owed }: PaidOrders): object {
  return {
    consumed: [...given.keys()],
    items: [...given.values()],
    ...(owed.length > 0 && { late: owed }),
  };
}
