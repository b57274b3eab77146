type ListOrItem<T> = readonly T[] | T;

export function toArray<T>(value: ListOrItem<T>): T[];
export function toArray<T>(value: ListOrItem<T> | undefined): T[] | undefined;
export function toArray(value: unknown): unknown {
  return value === undefined || value === null || Array.isArray(value) ? value : [value];
}

/** The integers from the first to the last, both included. */
export function rangeArray(from: number, to: number): number[] {
  return Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
}

/** The last item that passes. Many phones have browsers whose lists cannot do this by themselves. */
export function findLast<T>(list: readonly T[], passes: (item: T) => unknown): T | undefined {
  for (let index = list.length - 1; index >= 0; index--) if (passes(list[index]!)) return list[index];
  return undefined;
}

/** The list without the items. */
export function substract<T>(list: readonly T[], items: readonly T[]): T[] {
  const removed = new Set(items);
  return list.filter((item) => !removed.has(item));
}

/** Each item once, where it comes first. */
export const unique = <T>(list: readonly T[]): T[] => [...new Set(list)];

/** Empties the list into pieces of the given size, the last one shorter. */
export function splitToBatches<T>(list: T[], size: number): T[][] {
  const batches: T[][] = [];
  while (list.length > 0) batches.push(list.splice(0, Math.max(1, size)));
  return batches;
}

/** Equal as data. */
export function cmp(a: unknown, b: unknown): boolean {
  return JSON.stringify(a) === JSON.stringify(b);
}

/** Whether a status, one of several, or the status of an error record is among those asked for. */
export function checkStatus(value: unknown, statuses: unknown): boolean {
  if (Array.isArray(value)) return value.some((item) => checkStatus(item, statuses));
  const accepted: unknown[] = Array.isArray(statuses) ? statuses : [statuses];
  if (accepted.includes(value)) return true;
  const error = (value as { errorMessage?: { status?: unknown } } | undefined | null)?.errorMessage;
  return typeof error === 'object' && error !== null && accepted.includes(error.status);
}
