import { Color } from '../../engine/Color.ts';
import type { ImageFontEntry } from '../config/projects.ts';
import { clone, isFont } from './overriding.ts';

/** Members that are no lengths: their numbers stay and their records are not entered. */
export const stableKeys = new Set([
  'SKIP_RESOLUTION',
  'verticalAlignment',
  'opacity',
  'scale9',
  'parent',
  'scale',
  'minScale',
  'maxScale',
  'rotation',
  'baseScale',
  'zoomScale',
  'zoom',
  'scaleX',
  'scaleY',
  'anchorX',
  'anchorY',
  'zIndex',
  'zOrder',
  'SIDEBAR_WIDTH',
  'MIN_SIDEBAR_X',
  'duration',
  'delay',
  'idleDelay',
  'visiblePages',
  'type',
  'hideDirection',
  'widthMultiplier',
  'number',
  'mobileScale',
  'innerScale',
  'dialogueStages',
  'skew',
  'anchor',
  'factorX',
  'factorY',
  'smallMargin',
  'threshold',
  'timeScale',
  'timeout',
  'fadeIn',
  'stretch',
  'columns',
  'align',
]);

type Table = Record<string, unknown>;

export function needUpdateSizes(key: string, value: unknown): boolean {
  if (value instanceof Color) return false;
  return !(key === 'direction' && typeof value === 'number') && !stableKeys.has(key);
}

/** Lengths are written in whole points, so a fraction is none: it would be rounded away. */
function scaleLength(value: number, factor: number, place: string): number {
  if (!Number.isInteger(value))
    throw new Error(
      `${place} is ${value}, and lengths are whole. Seconds and factors are constants in the code, or have one of the names that keep their numbers`,
    );
  return Math.round(value * factor) || 0;
}

/** The lengths of each scaled table as they were written. */
const written = new Map<Table, Record<string, number>>();

function scaleTable(table: Table, factor: number, place: string): void {
  if (written.has(table)) return;
  const lengths: Record<string, number> = {};
  written.set(table, lengths);
  const isList = Array.isArray(table);
  for (const [key, value] of Object.entries(table)) {
    if (!needUpdateSizes(key, value)) continue;
    if (typeof value === 'number') {
      if (isList) continue;
      lengths[key] = value;
      table[key] = scaleLength(value, factor, `${place}.${key}`);
    } else if (typeof value === 'object' && value !== null)
      scaleTable(value as Table, factor, `${place}.${key}`);
  }
}

/** Tables outside the styles that hold lengths as well: whoever makes one adds it. */
export const scaledTables: object[] = [];

let scaled: { factor: number; styles: Table; fonts: ImageFontEntry[] } | undefined;

/** Brings all lengths to the resolution of the pictures, once. They stay whole numbers at any scale. */
export function updateSizes(factor: number, styles: object, fonts: ImageFontEntry[]): void {
  if (scaled?.styles === styles) return;
  scaled = { factor, styles: styles as Table, fonts };
  for (const font of fonts) font.originalSize = String(font.size);
  scaleAll();
}

function scaleAll(): void {
  if (!scaled) return;
  const { factor, fonts, styles } = scaled;
  scaleTable(styles, factor, 'styles');
  for (const font of fonts) scaleTable(font as unknown as Table, factor, font.name);
  for (const table of scaledTables) scaleTable(table as Table, factor, 'scaledTables');
}

/**
 * Adds tables after the start. They may build upon others and change them: meanwhile all lengths are those that were
 * written.
 */
export function installLate(install: () => void): void {
  const factor = scaled?.factor ?? 1;
  const changes: [Table, string, unknown][] = [];
  for (const [table, lengths] of written)
    for (const [key, length] of Object.entries(lengths)) {
      const value = table[key];
      if (value !== (Math.round(length * factor) || 0)) changes.push([table, key, value]);
      table[key] = length;
    }
  written.clear();
  install();
  scaleAll();
  // What the game has set itself since the start stays.
  for (const [table, key, value] of changes) table[key] = value;
}

/** Enlarges the lengths of one window's table. The shared fonts stay: the table gets larger ones of its own. */
export function increaseStylesByKoef<T extends object>(table: T, factor: number): T {
  const entries = table as Table;
  const isList = Array.isArray(table);
  for (const [key, value] of Object.entries(entries)) {
    if (!needUpdateSizes(key, value)) continue;
    if (typeof value === 'number') {
      if (!isList) entries[key] = scaleLength(value, factor, key);
    } else if (isFont(value)) entries[key] = increaseStylesByKoef(copyFont(value), factor);
    else if (typeof value === 'object' && value !== null) increaseStylesByKoef(value, factor);
  }
  return table;
}

function copyFont(font: object): object {
  const { color, ...own } = font as { color?: Color };
  return { ...clone(own), color };
}
