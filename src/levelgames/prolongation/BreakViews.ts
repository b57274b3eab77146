/*
 * Turns the entries of `listBreaks` into one Layout, an icon with its amount per entry, preceded
 * by words unless `small` is set. The full form stacks the entries in a column, the small one lays
 * them in a row.
 */
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { type Break, listBreaks } from './listBreaks.ts';

export interface BreakOptions {
  /** Amounts alone, in a row. */
  small?: boolean;
  font?: FontStyle;
}

/**
 * Stands in the text where the icon goes and is also its key in `icons`, so an amount of 3 reads
 * `!!x3` before the icon replaces the mark.
 */
const ICON = '!!';
const MARGIN = { inside: 10, below: 10, beside: 20 };

function createView({ text, amount, icon }: Break, { small, font }: BreakOptions): Layout {
  const count = TextWithIcon.create(`${ICON}x${amount}`, {
    font: font ?? FONTS.BREAK_AMOUNT_TEXT,
    icons: { [ICON]: icon },
  });
  // With `small` the first item is `false` instead of a node, so the list must be allowed to hold
  // such gaps.
  return Layout.create([!small && generateOnlyText(text, font ?? FONTS.WINDOW_SMALL_TEXT), count], {
    direction: HORIZONTAL,
    margin: MARGIN.inside,
    y: 0,
  });
}

/** What the player would lose if he left the level now; nothing where there is nothing to lose. */
export function createBreakViews(game: LevelGame, options: BreakOptions = {}): Layout | undefined {
  const views = listBreaks(game).map((each) => createView(each, options));
  // Callers test for undefined to leave the block out altogether.
  if (views.length === 0) return undefined;
  return Layout.create(
    views,
    options.small
      ? { direction: HORIZONTAL, margin: MARGIN.beside, y: 0 }
      : { direction: VERTICAL, margin: MARGIN.below, x: 0 },
  );
}
