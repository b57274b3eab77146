import type { RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import type { PurchaseRecord } from '../payments/purchaseCodes.ts';

export interface SoldGoods {
  /** Their product. */
  itemId: string;
  /** As in the record of the purchase. */
  content?: number;
}

/** The payments that belong to the player's game. They are stored, sent and replaced together with it. */
export interface PaidOrders {
  /** The goods of these are in the game, by the payments' ids; nothing where it is forgotten what they were. */
  given: ReadonlyMap<string, SoldGoods | undefined>;
  /** The goods of these are still to come. */
  owed: readonly PurchaseRecord[];
}

/** Once only the ids were kept, in `consumed`, and later only the products beside them, in `items`. */
export function readOrders(fields: RecordFields | undefined): PaidOrders {
  const ids = fields?.texts('consumed') ?? [];
  const items = fields?.texts('items') ?? [];
  const contents = fields?.texts('contents') ?? [];
  const readGoods = (index: number): SoldGoods | undefined => {
    const itemId = items.length === ids.length && items[index];
    const content = contents.length === ids.length && Number(contents[index]);
    return itemId ? { itemId, ...(content && { content }) } : undefined;
  };
  return {
    given: new Map(ids.map((id, index) => [id, readGoods(index)])),
    owed: fields?.records('late')?.filter(({ paymentId }) => typeof paymentId === 'string') ?? [],
  };
}

export function writeOrders({ given, owed }: PaidOrders): object {
  const goods = [...given.values()];
  return {
    consumed: [...given.keys()],
    items: goods.map((each) => each?.itemId ?? ''),
    ...(goods.some((each) => each?.content) && {
      contents: goods.map((each) => String(each?.content ?? '')),
    }),
    ...(owed.length > 0 && { late: owed }),
  };
}
