import { mirvane } from '../../mirvane.ts';

/**
 * Rows of tiles, the top one first. "L" is a large tile, "x" a small one; beside large tiles, which are twice as high,
 * it stands for two small ones, one above the other.
 */
export type TilePattern = readonly string[];

const read = (patterns: readonly string[]): TilePattern[] => patterns.map((rows) => rows.split(' '));

/** The longest strip. */
const MOST = 20;

/** The first one that fits is taken. Compact ones show all at once, the others are scrolled. */
const PATTERNS = {
  vertical: {
    compact: read(['xx xx', 'Lx xx', 'LL xxx', 'LL xx xx', 'LL LL', 'LL L', 'LL', 'L']),
    expanded: read(['LL LL xx xx', 'LL LL L xx xx', 'LL L xx xx']),
  },
  horizontal: {
    compact: read(['xxxx', 'Lxx', 'LLxx', 'LLLL', 'LLL', 'LL', 'L']),
    expanded: read(['LLLLxx', 'LLLLLxx', 'LLLxx', 'LLxx']),
  },
};

/** Where most tiles are large. */
const LARGE_PATTERNS = {
  vertical: {
    compact: PATTERNS.vertical.compact,
    expanded: [
      ...PATTERNS.vertical.expanded,
      ...read(['LL LL L', 'LL LL LL', 'LL LL LL L', 'LL LL LL LL L', 'LL LL LL LL LL', 'LL LL LL LL LL L']),
    ],
  },
  horizontal: {
    compact: [...PATTERNS.horizontal.compact, ...read(['LLLx', 'LLLLL', 'LLLLLL', 'LLLLLLL'])],
    expanded: Array.from({ length: MOST }, (_, index) => ['L'.repeat(index + 1)]),
  },
};

const LARGE_THEMES = ['wooden', 'palvane', 'brastow'];

export const hasLargeTheme = (): boolean => LARGE_THEMES.includes(mirvane.config.ui);

/** Merging games have large tiles only. */
export const hasOnlyLargeTiles = (): boolean => mirvane.config.type === 'merge' || hasLargeTheme();

export function listPatterns(isVertical: boolean, showAll: boolean): readonly TilePattern[] {
  const patterns = hasOnlyLargeTiles() ? LARGE_PATTERNS : PATTERNS;
  return patterns[isVertical ? 'vertical' : 'horizontal'][showAll ? 'expanded' : 'compact'];
}

export function countLarge(pattern: TilePattern): number {
  return count(pattern, 'L');
}

export function countSmall(pattern: TilePattern): number {
  return pattern.reduce((sum, row) => sum + count([row], 'x') * (row.includes('L') ? 2 : 1), 0);
}

const count = (rows: TilePattern, sign: string): number => rows.join('').split(sign).length - 1;
