import { engineHooks } from '../hooks.ts';

type Key<T> = (item: T) => unknown;
const itself = (item: unknown) => item;

type ListOrItem<T> = readonly T[] | T;

export function toArray<T>(value: ListOrItem<T>): T[];
export function toArray<T>(value: ListOrItem<T> | undefined): T[] | undefined;
export function toArray(value: unknown): unknown {
  return value === undefined || value === null || Array.isArray(value) ? value : [value];
}

export function arrayFill<T>(count: number, value: T): T[] {
  return new Array<T>(count).fill(value);
}

/** The integers from the first to the last, both included. */
export function rangeArray(from: number, to: number): number[] {
  return Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
}

export function createSet(list: readonly (string | number)[]): Record<string, true> {
  return Object.fromEntries(list.map((item) => [item, true as const]));
}

/** True when every one of the items is in the list. */
export function contains<T>(
  list: ListOrItem<T> | undefined,
  items: ListOrItem<T> | undefined,
  key: Key<T> = itself,
): boolean {
  const keys = new Set(toArray<T>(list ?? []).map(key));
  return toArray<T>(items ?? []).every((item) => keys.has(key(item)));
}

/** The last item that passes. Many phones have browsers whose lists cannot do this by themselves. */
export function findLast<T>(list: readonly T[], passes: (item: T) => unknown): T | undefined {
  for (let index = list.length - 1; index >= 0; index--) if (passes(list[index]!)) return list[index];
  return undefined;
}

/** The list without the items. */
export function substract<T>(list: readonly T[], items: readonly T[], key: Key<T> = itself): T[] {
  const keys = new Set(items.map(key));
  return list.filter((item) => !keys.has(key(item)));
}

export function intersect<T>(list: readonly T[], items: readonly T[], key: Key<T> = itself): T[] {
  const keys = new Set(items.map(key));
  return list.filter((item) => keys.has(key(item)));
}

/** The first item of each distinct key. */
export function unique<T>(list: readonly T[], key: Key<T> = itself): T[] {
  const seen = new Set<unknown>();
  return list.filter((item) => {
    const value = key(item);
    return !seen.has(value) && seen.add(value);
  });
}

export function values<T>(map: Record<string, T> | undefined): T[] {
  return map ? Object.values(map) : [];
}

/** The numbers in the same proportion, with the given sum. */
export function normalize(numbers: readonly number[], total = 1): number[] {
  const sum = numbers.reduce((a, b) => a + b, 0);
  return numbers.map((number) => (number / sum) * total);
}

/** Empties the list into at most `count` pieces of equal length, the last one shorter. */
export function splitToChunks<T>(list: T[], count: number): T[][] {
  return splitToBatches(list, Math.ceil(list.length / count));
}

/** Empties the list into pieces of the given size, the last one shorter. */
export function splitToBatches<T>(list: T[], size: number): T[][] {
  const batches: T[][] = [];
  while (list.length > 0) batches.push(list.splice(0, Math.max(1, size)));
  return batches;
}

/** Shuffles in place, with draws of the seeded generator. */
export function shuffle<T>(list: T[]): T[] {
  for (let i = 0; i < list.length; i++) {
    const other = engineHooks.randomInt(0, list.length - 1);
    [list[i], list[other]] = [list[other]!, list[i]!];
  }
  return list;
}

export function reverseObject(map: Record<string, string | number>): Record<string, string> {
  const reversed: Record<string, string> = {};
  for (const [key, value] of Object.entries(map)) {
    if (Object.hasOwn(reversed, value)) throw new Error(`Not unique key - ${value}`);
    reversed[value] = key;
  }
  return reversed;
}

/** Equal as data. */
export function cmp(a: unknown, b: unknown): boolean {
  return JSON.stringify(a) === JSON.stringify(b);
}

export const extend: typeof Object.assign = Object.assign;

/** Whether a status, one of several, or the status of an error record is among those asked for. */
export function checkStatus(value: unknown, statuses: unknown): boolean {
  if (Array.isArray(value)) return value.some((item) => checkStatus(item, statuses));
  const accepted: unknown[] = Array.isArray(statuses) ? statuses : [statuses];
  if (accepted.includes(value)) return true;
  const error = (value as { errorMessage?: { status?: unknown } } | undefined | null)?.errorMessage;
  return typeof error === 'object' && error !== null && accepted.includes(error.status);
}
