/*
 * Fills the configuration's product table and then hands back the payments object that works with
 * it. Built-in products form the base and the configuration's own entries are merged over them.
 * The finished table is stored before any payments object is created or loaded.
 */
import { effectiveSource } from '../../../boot/config/Config.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import { createCoinProducts, createProducts } from '../../shop/catalogue.ts';
import type { ProductTable } from '../../shop/ProductRecord.ts';
import { NoPayments } from './NoPayments.ts';
import type { Payments } from './Payments.ts';

type Fields = Record<string, unknown>;

/** Field by field; lists and plain values take the place of what was there. */
function merge(base: Fields, changes: Fields): Fields {
  // Copied at every depth that is merged, so neither argument changes.
  const merged = { ...base };
  for (const [name, value] of Object.entries(changes)) {
    const before = merged[name];
    merged[name] = isRecord(value) && isRecord(before) ? merge(before, value) : value;
  }
  return merged;
}

export const PaymentsManager = {
  /** Completes the configuration's table of products and finds out who sells them here. */
  init(): Payments {
    const { channel, config, platform } = mirvane;
    const all = {
      ...createProducts({ ...config, source: effectiveSource(config) }),
      ...(config.type === 'merge' && platform.traits.sells === 'goodsAndCoins' && createCoinProducts()),
    };
    // A product set to null or false in the configuration replaces the built-in one in the merge
    // and is dropped here, which is how one is taken off sale.
    const products = Object.entries(merge(all, config.products)).filter(([, product]) => product);
    config.products = Object.fromEntries(products) as ProductTable;
    const payments = NoPayments.isAppropriate() ? undefined : channel.payments?.();
    return (payments ?? new NoPayments()).load();
  },
};
