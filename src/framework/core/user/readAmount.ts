import { throwAsync } from '../../../engine/util/throwAsync.ts';

/** Amounts also come out of stored records and answers of servers, some of them as texts of digits. */
export function readAmount(value: unknown): number | undefined {
  const amount = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  if (typeof amount === 'number' && Number.isFinite(amount)) return amount;
  throwAsync(`No amount: ${value}`);
  return undefined;
}
