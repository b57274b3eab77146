import { throwAsync } from './throwAsync.ts';

/** Flags per number of a packed set: the most that a JSON number carries exactly, with one to spare. */
export const SYNCED_BITS = 52;

/** The indexes of the flags that are set, ascending. */
export function fromBit(value: number | readonly number[] | null | undefined): number[] {
  const indexes: number[] = [];
  const numbers = typeof value === 'number' ? [value] : (value ?? []);
  numbers.forEach((number, k) => {
    for (let bit = 0, rest = number; rest >= 1; bit++, rest = Math.floor(rest / 2))
      if (rest % 2 === 1) indexes.push(k * SYNCED_BITS + bit);
  });
  return indexes;
}

/** Packs flag indexes below `size` into one number, or into several where they go beyond the first. */
export function toBit(indexes: readonly number[], size = SYNCED_BITS): number | number[] {
  const numbers = new Array<number>(Math.ceil(size / SYNCED_BITS)).fill(0);
  let last = 0;
  for (const index of new Set(indexes)) {
    if (index >= size) {
      throwAsync(`${index} is bigger then ${size}`);
      continue;
    }
    const k = Math.floor(index / SYNCED_BITS);
    numbers[k]! += 2 ** (index % SYNCED_BITS);
    last = Math.max(last, k);
  }
  return last === 0 ? (numbers[0] ?? 0) : numbers.slice(0, last + 1);
}
