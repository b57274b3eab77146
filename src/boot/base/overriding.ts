import { Color } from '../../engine/Color.ts';
import { cmp } from '../../engine/util/collections.ts';
import { mirvane } from '../../mirvane.ts';
import type { FontStyle } from './fonts.ts';

type Table = Record<string, unknown>;

/** Part of a table; colours and lists are given whole. */
export type Override<T> = T extends Color | readonly unknown[] | ((...args: never[]) => unknown)
  ? T
  : T extends object
    ? { [K in keyof T]?: Override<T[K]> }
    : T;

/** Fonts are shared by all tables that name them: never copied, and replaced as a whole. */
const fonts = new WeakSet<object>();
/** Templates (the looks of buttons, tabs, bars) are replaced as a whole too, but copied. */
const templates = new WeakSet<object>();
const extended = new WeakSet<object>();

export function isFont(value: unknown): value is FontStyle {
  return isTable(value) && fonts.has(value);
}

function isTable(value: unknown): value is Table {
  return typeof value === 'object' && value !== null;
}

function canMerge(old: unknown, value: unknown): boolean {
  if (!isTable(old) || !isTable(value) || old instanceof Color) return false;
  return !(Array.isArray(old) && Array.isArray(value));
}

/** Lays a table over another, record by record. */
export function override<T extends object>(target: T, source: Override<T>): T {
  const table = target as Table;
  for (const [key, value] of Object.entries(source)) {
    if (canMerge(table[key], value)) override(table[key] as Table, value as Table);
    else table[key] = value;
  }
  return target;
}

/** Lays style entries over a table; with `copy` the given table stays as it is. */
export function overrideStyles<T extends object>(target: T, source: Override<T>, copy = false): T {
  const result = copy ? clone(target) : target;
  const table = result as Table;
  for (const [key, value] of Object.entries(source)) {
    const old = table[key];
    if (canMerge(old, value) && !fonts.has(old as object) && !templates.has(old as object))
      overrideStyles(old as Table, value as Table);
    else table[key] = value;
  }
  return result;
}

/** Gives shared colours new values, for all that refer to them. */
export function overrideColors<T extends object>(target: T, source: Override<T>): T {
  const table = target as Table;
  for (const [key, value] of Object.entries(source)) {
    const old = table[key];
    if (old instanceof Color && value instanceof Color) old.set(value.r, value.g, value.b, value.a);
    else if (canMerge(old, value)) overrideColors(old as Table, value as Table);
    else table[key] = value;
  }
  return target;
}

/** Changes shared fonts in place. A change that names no stroke or shadow takes them away. */
export function overrideFonts<T extends object>(target: T, source: Record<string, Partial<FontStyle>>): T {
  const table = target as Record<string, FontStyle>;
  for (const [key, change] of Object.entries(source)) {
    const font = table[key];
    if (!font) table[key] = change as FontStyle;
    else {
      const before = { ...font };
      font.size = change.size ?? font.size;
      font.color = change.color ?? font.color;
      font.name = change.name ?? font.name;
      font.lineHeight = change.lineHeight ?? font.lineHeight;
      font.stroke = change.stroke;
      font.shadow = change.shadow;
      if (mirvane.config?.debugMode && cmp(before, font))
        throw new Error(`Unnecessary overrideFonts: ${key}`);
    }
    fonts.add(table[key]!);
  }
  return target;
}

/** Adds, changes and (with no value) removes templates. */
export function overrideTemplates<T extends object>(
  target: T,
  source: { [K in keyof T]?: Partial<T[K]> | undefined },
): T {
  const table = target as Record<string, object>;
  for (const [key, change] of Object.entries(source) as [string, object | null | undefined][]) {
    if (!change) {
      delete table[key];
      continue;
    }
    table[key] = table[key] ? Object.assign(table[key], change) : change;
    templates.add(table[key]);
  }
  return target;
}

/** Gives a table every entry of the base that it does not set itself. */
export function extendStyles<B extends object, T extends object>(base: B, table: T): B & T {
  if (!extended.has(table)) {
    Object.assign(table, overrideStyles(base, table as unknown as Override<B>, true));
    extended.add(table);
  }
  return table as unknown as B & T;
}

/** A deep copy that shares fonts. */
export function clone<T>(value: T, deep = true): T {
  if (!isTable(value)) return value;
  if (value instanceof Color) return value.clone() as T;
  const copyOf = (item: unknown, key: string | number) => {
    if (!deep || isFont(item)) return item;
    if (mirvane.config?.debugMode && isTable(item) && 'addChild' in item)
      throw new Error(`clone node object with name - ${key}`);
    return clone(item);
  };
  if (Array.isArray(value)) return value.map(copyOf) as T;
  const copy = Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copyOf(item, key)]));
  if (templates.has(value)) templates.add(copy);
  return copy as T;
}
