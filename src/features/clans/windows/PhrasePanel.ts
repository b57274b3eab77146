/*
 * Offers one button for each entry of PHRASE_TYPES in a bubble that starts out hidden and grows or
 * shrinks when it is toggled. A press passes the type to onChosen and leaves the bubble open, so
 * closing it is up to the owner. Its size is known only after build, and stand needs that size, so
 * it has to be called later.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { backOut, hide, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { mirvane } from '../../../mirvane.ts';
import { PHRASE_TYPES } from '../ClansConfig.ts';
import { phraseText } from './ClanMessageRow.ts';

const COLUMNS = 3;
const GROWING = 0.2;
const SHRINKING = 0.1;

/** All that the player can say, in a bubble over the button that opens it. */
export class PhrasePanel extends Node {
  /**
   * Tells what was asked for last, not what can be seen: while the bubble shrinks this is already
   * false, and a toggle in that time opens it again.
   */
  private isOpen = false;
  private readonly arrow = new Sprite(frame('my_clan_window', 'phrases_arrow'));

  constructor(private readonly onChosen: (type: number) => void) {
    super();
  }

  override build(): void {
    const { padding, margin, button } = mirvane.wideMode.read(styles.ClansChatTab).phrases;
    const buttons = PHRASE_TYPES.map((type) =>
      Button.create({
        ...{ ...button, text: phraseText(type), type: styles.UI.Button.Images.button_blue },
        onClicked: () => this.onChosen(type),
      }),
    );
    const grid = GridLayout.create(buttons, { columns: COLUMNS, margin: { x: margin, y: margin } });
    // The size follows the grid: 300 wide with a padding of 12 gives 324. It is set before the
    // plate and the grid are placed, because both are centred by it.
    this.setContentSize(grid.width + 2 * padding, grid.height + 2 * padding);
    const plate = createScale9Sprite(frame('my_clan_window', 'phrases_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(this.width, this.height);
    this.addChild(plate).setPosition(this.width / 2, this.height / 2);
    this.addChild(this.arrow, 1);
    this.addChild(grid, 2).setPosition(this.width / 2, this.height / 2);
    this.visible = false;
  }

  /** Points down at this place, and keeps within the width. */
  stand(x: number, y: number, width: number): void {
    const half = this.width / 2;
    // The left edge is held between 0 and the last place where the bubble still fits. With a
    // bubble of 300 in a width of 500 and x at 450, 300 is cut to 200; with x at 50, -100 becomes
    // 0. If the bubble is wider than the room, the outer min wins and it sticks out on the left.
    const left = Math.min(Math.max(x - half, 0), width - this.width);
    // The anchor lies where the arrow points, so the bubble grows out of that place. In the
    // example above it is (450 - 200) / 300, about 0.83, and the arrow stands at 250.
    this.setAnchorPoint((x - left) / this.width, 0);
    this.setPosition(x, y);
    this.arrow.setPosition(x - left, -this.arrow.height / 4);
  }

  toggle(): void {
    if (this.isOpen) this.hide();
    else this.show();
  }

  private show(): void {
    this.isOpen = true;
    // A shrinking that is still running ends with hide(), which would make the reopened bubble
    // vanish.
    this.stopAllActions();
    this.visible = true;
    this.setScale(0);
    this.runAction(scaleTo(GROWING, 1).easing(backOut));
  }

  hide(): void {
    // Lets the owner call this freely: a bubble that is closed or closing does not start shrinking
    // anew.
    if (!this.isOpen) return;
    this.isOpen = false;
    this.stopAllActions();
    // Stops at 0.3 and then disappears at once; show sets the scale back to 0 before it grows
    // again.
    this.runAction(sequence(scaleTo(SHRINKING, 0.3), hide()));
  }
}
