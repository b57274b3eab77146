/*
 * Draws a square of paper for each letter of the given words, one word to a row, and tells the eye
 * booster's view where the letters are and how to draw one. The letters themselves stay undrawn
 * here.
 */
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import { ColorLayer } from '../../engine/ColorLayer.ts';
import { Node } from '../../engine/Node.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import type { LetterBoard } from '../../levelgames/effects/EyeBoosterView.ts';

const SIZE = 90;
const PAPER = new Color(250, 240, 214);

/** Words that nobody has found yet. */
export class WordBoard extends Node implements LetterBoard {
  /**
   * The board is its own grid, so the places of letters are in its own coordinates.
   */
  readonly grid = this;

  constructor(private readonly words: readonly string[]) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    // The size comes first, because the places of letters are measured from the height. Words of 3
    // and 5 letters give 450 by 180, and the first letter lies at 45, 135.
    this.setContentSize(SIZE * Math.max(...this.words.map(({ length }) => length)), SIZE * this.words.length);
    for (const { x, y } of this.listHiddenLetters()) {
      const paper = this.addChild(new ColorLayer(PAPER, 255, SIZE - 8, SIZE - 8));
      // From the centre of the letter to the lower left corner of its paper: 45 back and 4 in,
      // half of the gap of 8.
      paper.setPosition(x - SIZE / 2 + 4, y - SIZE / 2 + 4);
    }
  }

  listHiddenLetters() {
    return this.words.flatMap((word, row) =>
      [...word].map((letter, column) => ({
        letter,
        x: SIZE * (column + 0.5),
        y: this.height - SIZE * (row + 0.5),
      })),
    );
  }

  createLetter(letter: string): Node {
    return __generateNotLocalizedText(letter, styles.FONTS.WINDOW_TEXT);
  }

  toggleElements(): void {}
}
