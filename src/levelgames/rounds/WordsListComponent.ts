/*
 * Draws found words as a scrolling column on a plate, and chooses the picture behind a word by the
 * game and the level. build turns each word into a row, stacks the rows in reverse and puts them
 * into a scroll view that is never taller than the height in the options. The choice of picture is
 * exported, so it can also be used without the list.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import {
  CHILDREN_VISIBILITY_LINEAR,
  DIR_VERTICAL,
  ScrollView,
} from '../../framework/ui/scroll/ScrollView.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * The order matters, since getWordBgImage picks by index: 0 for plain levels, 1 for tricky ones, 2
 * for hard levels and bonus rounds.
 */
const WORD_PICTURES = ['found_word_bg_png', 'found_word_bg_tricky_png', 'found_word_bg_bonus_png'] as const;
const wordPicture = composed(
  () => WORD_PICTURES.filter((id) => hasFrame('game', id)),
  (id) => frame('game', id),
);

/** What lies behind a word. */
export function getWordBgImage(level: Level | undefined): string {
  // Outside the stacks games, or where the game bundle lacks the plain picture, the row of the
  // table bundle is used whatever the level is.
  if (mirvane.config.subtype !== 'stacks' || !hasFrame('game', WORD_PICTURES[0]))
    return frame('table', 'row_player_png');
  // Asked first, so a level that is both tricky and hard counts as tricky.
  if (level?.isTricky()) return wordPicture(WORD_PICTURES[1]);
  // The two conditions are joined before the choice is made. Without a level both are undefined,
  // which gives index 0.
  return wordPicture(WORD_PICTURES[level?.isHard() || level?.episode.isBonusRound() ? 2 : 0]);
}

/** Words that were found, the first one at the bottom. */
export class WordsListComponent extends Node {
  constructor(private readonly options: Size & { words: readonly string[]; level?: Level }) {
    super();
  }

  override build(): void {
    const { words, width, height } = this.options;
    const { row, padding } = styles.WordsListComponent;
    // The height in the options is that of the list alone. With a padding of 4, a height of 300
    // makes the component 308 high.
    this.setContentSize(width, height + 2 * padding);
    this.setAnchorPoint(0.5, 0.5);
    const plate = this.addChild(createScale9Sprite(frame('table', 'table_bg_png'), Scale9Rect.TwoPixelXY));
    plate.setContentSize(this.getContentSize());
    plate.setPosition(this.width / 2, this.height / 2);
    const rows = words.map((word) => this.createRow(word));
    const list = Layout.create(rows, {
      ...{ direction: VERTICAL, reversed: true, margin: row.margin, x: 0 },
      padding: { top: row.margin, bottom: row.margin },
    });
    const view = ScrollView.create(list, {
      direction: DIR_VERTICAL,
      childrenVisibility: CHILDREN_VISIBILITY_LINEAR,
    });
    // A short list shrinks the view, and the position below hangs it from the top: for a list of
    // 80 in a height of 300, y is 308 - 4 - 40 = 264.
    view.setContentSize(width, Math.min(list.height, height));
    this.addChild(view, 1).setPosition(width / 2, this.height - padding - view.height / 2);
  }

  private createRow(word: string): Node {
    const { row } = styles.WordsListComponent;
    const background = createScale9Sprite(getWordBgImage(this.options.level), Scale9Rect.TwoPixelXY);
    background.setContentSize(this.options.width - 2 * row.inset, row.height);
    const text = __generateNotLocalizedText(word.toUpperCase(), styles.FONTS.WHITE_TEXT);
    // The inset counts twice on each side: at a width of 400 and an inset of 12 the row is 376
    // wide and the word gets at most 352.
    text.fitTo(background.width - 2 * row.inset);
    background.addChild(text).setPosition(background.width / 2, background.height / 2);
    return background;
  }
}
