/*
 * Draws a unit's picture with its amount, in one of two forms told apart by the class of the item.
 * A CustomerIngredient shows how many are there out of how many are wanted, and follows its
 * amountChanged event; a plain Amount shows a fixed number. The picture and overlays are made
 * once, and showState sets whatever depends on the amount.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { type Amount, CustomerIngredient } from './CustomerRecipe.ts';

/** A unit that changes hands: how many of them, and how many are there already. */
export class CustomerUnitTile extends Node {
  /**
   * Replaced as a whole each time the state is shown, and undefined before the first time.
   */
  private text: Node | undefined;
  private mark!: Sprite;
  private help: HelpButton | undefined;

  /** With `find` the player is led to where missing parts come from. */
  constructor(
    private readonly item: Amount,
    private readonly find?: (unit: UnitReference) => void,
  ) {
    super();
  }

  override build(): void {
    const { size, picture, mark, help } = styles.CustomerUnitTile;
    this.setContentSize(size, size);
    this.setAnchorPoint(0.5, 0.5);
    const image = makeUnitImage(this.item.unit, { preferStatic: true });
    fitToBox(image, { width: picture, height: picture });
    this.addChild(image).setPosition(size / 2, size / 2);
    this.mark = this.addChild(new Sprite(frame('merge', 'customer_check_mark')), 1);
    this.mark.setScale(mark.scale);
    this.mark.setPositionRound(mark);
    const { item, find } = this;
    if (find) {
      this.help = this.addChild(
        HelpButton.create(() => find(item.unit)),
        1,
      );
      this.help.setScale(help.scale);
      this.help.setPositionRound(mark);
    }
    this.showState();
    // Plain amounts have no event to listen to, and nothing about them changes after the first
    // showing.
    if (!(item instanceof CustomerIngredient)) return;
    const update = this.createListener(() => this.showState());
    item.changes.on('amountChanged', update, this);
  }

  private showState(): void {
    const { item } = this;
    const {
      CUSTOMER_INGREDIENT_TEXT: plain,
      CUSTOMER_INGREDIENT_READY_TEXT: ready,
      CUSTOMER_INGREDIENT_NOT_READY_TEXT: notReady,
    } = styles.FONTS;
    const isWish = item instanceof CustomerIngredient;
    const isReady = isWish && item.isReady();
    this.mark.visible = isReady;
    // The help button sits in the same place as the check mark, so just one of the two may be
    // visible.
    if (this.help) this.help.visible = !isReady;
    this.text?.removeFromParent();
    // Two texts, because the fonts differ: with 1 of 3 there, '1' in the not-ready font and '/3'
    // in the plain one. The first number is not capped, so 4 of 3 reads '4/3'. Goods read 'x3'.
    const parts = isWish
      ? [
          generateOnlyText(String(item.getCurrentAmount()), isReady ? ready : notReady),
          generateOnlyText(`/${item.amount}`, plain),
        ]
      : [generateOnlyText(`x${item.amount}`, plain)];
    this.text = this.addChild(Layout.create(parts, { direction: HORIZONTAL, margin: 0, y: 0 }), 1);
    this.text.setPositionRound(styles.CustomerUnitTile.amount);
  }
}
