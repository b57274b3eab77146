/*
 * Extends the plain counter with a maximum beside the amount, a clock below the plate and a
 * sticker. The item's callbacks lead to `changeTimer`, `changeSticker` or a full `reset`, and each
 * reads the item's present state instead of being handed it. `timerBlock` and `sticker` hold what
 * is on the plate now, and `reset` has to clear them along with the children. A silent change
 * skips the fading and is meant for drawing the counter anew.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { frame } from '../../../boot/resources/links.ts';
import { fadeIn, fadeOut, removeSelf, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createSprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { isSubscriptionSold } from '../../shop/subscription/isSubscriptionSold.ts';
import type { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';
import { MenuBarItemView } from './MenuBarItemView.ts';

/**
 * A dynamic import, so the sticker's code is loaded on demand and not together with the counter.
 */
const stickers = late(() => import('./PremiumSticker.ts'), isSubscriptionSold);

const FADING = 0.3;
/** Below this part of the maximum the amount is a warning. */
const LOW = 0.1;

/** A counter with its maximum, and a clock that hangs below it while time runs. */
export class MenuBarWithTimeoutView extends MenuBarItemView<LimitedMenuBarItem> {
  private timerBlock: Node | undefined;
  sticker: Node | undefined;

  override build(): void {
    // This already runs the `reset` below, so the clock and the sticker are handled once before
    // their callbacks are set.
    super.build();
    this.item.onChangeTimer = this.createListener((silent) => this.changeTimer(silent));
    this.item.onChangeSticker = this.createListener(() => this.changeSticker());
    this.item.onChangeLook = this.createListener(() => this.reset(this.bg.width));
  }

  /** These plates stay as wide as they are: amount and maximum fill them. */
  override updateToSmallSize(): void {}

  protected override reset(width: number): void {
    super.reset(width);
    // The base class has removed the old block with the other children; without this line
    // `changeTimer` would treat it as still hanging there.
    this.timerBlock = undefined;
    this.changeTimer(true);
    // Forgotten for the same reason: `changeSticker` would otherwise move a detached node instead
    // of adding a new one.
    this.sticker = undefined;
    this.changeSticker(true);
  }

  protected override listHanging(): readonly Node[] {
    // Makes the clock part of the press area and of the rectangles given to a hint.
    return this.timerBlock ? [this.timerBlock] : [];
  }

  private changeSticker(silent = false): void {
    // With nothing to show and nothing to take away, the module is not asked for at all.
    if (!this.item.limits.hasSticker && !this.sticker) return;
    stickers(({ changeSticker }) => {
      // Reads `hasSticker` when the module is at hand, so a change during loading is respected. A
      // failed load is swallowed and leaves the counter as it was.
      this.sticker = changeSticker(this, { isWanted: this.item.limits.hasSticker, silent });
    })?.then(
      (change) => change(),
      () => {},
    );
  }

  protected override createText(): Node {
    const { item } = this;
    const { total, totalIcon, isHighlighted } = item.limits;
    if (totalIcon) return new Sprite(totalIcon);
    const { FONTS, COLORS } = styles;
    const amount = item.currentValue;
    const font = FONTS.MENUBAR_TEXT;
    // With a maximum of 50, an amount of 4 is red, 5 keeps the font's colour and 50 is green. The
    // test for a full amount comes first, so 0 of 0 is green too.
    const color = amount >= total ? COLORS.GREEN : amount < total * LOW ? COLORS.COLOR_RED : font.color;
    const write = (text: string | number, style: FontStyle) => generateTTFText(text, style);
    const totalFont = isHighlighted ? { ...font, color: COLORS.COLOR_BONUS } : font;
    return Layout.create([write(amount, { ...font, color }), write('/', font), write(total, totalFont)], {
      direction: HORIZONTAL,
    });
  }

  private changeTimer(silent: boolean): void {
    const old = this.timerBlock;
    this.timerBlock = this.item.timer && this.addTimerBlock();
    // Has to follow the assignment above, because `listHanging` reads `timerBlock`.
    this.updatePressRect();
    this.showTicket();
    if (silent) {
      old?.removeFromParent();
      return;
    }
    // The old block fades out while a new one, if there is one, fades in over it. `timerBlock`
    // already points to the new one or to nothing.
    old?.runAction(sequence(fadeOut(FADING), removeSelf()));
    if (!this.timerBlock) return;
    this.timerBlock.opacity = 0;
    this.timerBlock.runAction(fadeIn(FADING));
  }

  private addTimerBlock(): Node {
    const { x, y, width, height, icon, text } = styles.MenuBarItem.timer;
    const image = frame('menubar', 'bar_timer_png');
    const block = createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height });
    const time = CountDownView.create(this.item.timer!, {
      font: styles.FONTS.MENUBAR_TIMER_TEXT,
      showHours: this.item.timerShowHours,
    });
    time.fitTo(text.width);
    time.setPosition(width / 2 + text.x, height / 2 + text.y);
    block.addChild(time);
    block.addChild(new Sprite(frame('menubar', 'timer_png'))).setPositionRound(icon);
    // Set after the digits and the icon are added, so that they fade together with the block.
    block.setCascadeOpacityEnabledRecursively(true);
    // Whatever a season hangs on the plate stays behind it.
    this.addChild(block, 1).setPositionRound({ x, y });
    return block;
  }
}
