import { isNumber } from '../../../engine/util/numbers.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';

/** Amounts also come out of stored records and answers of servers, some of them as texts of digits. */
export function toAmount(value: unknown): number | undefined {
  const amount = isNumber(value) ? Number(value) : undefined;
  return Number.isFinite(amount) ? amount : undefined;
}

export function readAmount(value: unknown): number | undefined {
  const amount = toAmount(value);
  if (amount === undefined) throwAsync(`No amount: ${value}`);
  return amount;
}
