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

function scaleTable(table: Table, factor: number, visited: Set<object>, place: string): void {
  if (visited.has(table)) return;
  visited.add(table);
  const isList = Array.isArray(table);
  for (const [key, value] of Object.entries(table)) {
    if (!needUpdateSizes(key, value)) continue;
    if (typeof value === 'number') {
      if (!isList) table[key] = scaleLength(value, factor, `${place}.${key}`);
    } else if (typeof value === 'object' && value !== null)
      scaleTable(value as Table, factor, visited, `${place}.${key}`);
  }
}

/** Tables outside the styles that hold lengths as well: whoever makes one adds it. */
export const scaledTables: object[] = [];

const scaled = new WeakSet<object>();
let lastFactor = 1;

/** Brings all lengths to the resolution of the pictures, once. They stay whole numbers at any scale. */
export function updateSizes(factor: number, styles: object, fonts: ImageFontEntry[]): void {
  if (scaled.has(styles)) return;
  scaled.add(styles);
  lastFactor = factor;
  const visited = new Set<object>();
  scaleTable(styles as Table, factor, visited, 'styles');
  for (const font of fonts) {
    font.originalSize = String(font.size);
    scaleTable(font as unknown as Table, factor, visited, font.name);
  }
  for (const table of scaledTables) scaleTable(table as Table, factor, visited, 'scaledTables');
}

/** The same for tables that come later. */
export function updateLateSizes(table: object): void {
  scaleTable(table as Table, lastFactor, new Set(), 'late tables');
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
