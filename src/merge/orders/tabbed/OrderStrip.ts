/*
 * Shows one maker's order from left to right: ingredient icons, an arrow, the button, another
 * arrow and the prizes. The maker field is the shared state from which both rows and the button
 * are made. Selecting another maker swaps the rows with an animation, while a change of the
 * order's state replaces only the button. Changes in stock refresh the amounts in place, and the
 * button when cooking becomes possible or impossible.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import {
  delay,
  easeIn,
  easeOut,
  fadeIn,
  fadeOut,
  moveBy,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import { MakesOrder } from '../../components/MakesOrder.ts';
import type { Merge } from '../../game/Merge.ts';
import { IngredientOrderIcon } from '../IngredientOrderIcon.ts';
import { makeOrderButton } from '../orderButtons.ts';

const table = () => mirvane.wideMode.read(styles.OrderStrip);

/** What goes into the selected order, the button, and what comes out. */
export class OrderStrip extends Node {
  /**
   * Replaced as a whole by showMaker, so whoever needs the current icons must read this field anew
   * and not keep the array.
   */
  icons: readonly IngredientOrderIcon[] = [];
  private ingredients: Node | undefined;
  private rewards: Node | undefined;
  private button!: Button;
  /**
   * Undefined until the first change in stock, so that change always replaces the button.
   */
  private canCook: boolean | undefined;

  constructor(
    private readonly game: Merge,
    private maker?: MakesOrder,
  ) {
    super();
  }

  override build(): void {
    const { width, height, bucket } = table();
    const { orders, harvested } = this.game;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // The plates touch the two outer edges. In a strip 600 wide with buckets of 200 their centres
    // are at 100 and 500.
    for (const x of [bucket.width / 2, width - bucket.width / 2]) {
      const plate = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
      plate.setContentSize(bucket.width, height);
      this.addChild(plate).setPosition(x, height / 2);
    }
    for (const way of [-1, 1]) {
      const arrow = this.addChild(new Sprite(frame('merge', 'next_arrow')));
      arrow.setPosition(width / 2 + way * bucket.arrow, height / 2);
    }
    this.showMaker();
    this.button = this.createButton();
    orders.on('makerSelected', (maker) => this.updateMaker(maker), this);
    // The event comes for other makers too, and those must leave this button alone.
    orders.on('orderStateChanged', (maker) => maker === this.maker && this.changeButton(), this);
    harvested.on('onChangeItems', () => this.updateIngredients(), this);
  }

  /**
   * Overwrites icons, ingredients and rewards without removing the old rows, so a caller that
   * replaces a maker must send those away first. Without a maker or a recipe both rows are made
   * from empty lists.
   */
  private showMaker(): void {
    const { width, height, bucket, rewards } = table();
    const { maker, game } = this;
    const stage = game.harvested.restoreIngredientStage();
    const codes = Object.keys(maker?.recipe?.ingredients ?? {});
    this.icons = codes.map((code) => IngredientOrderIcon.create({ code, stage, maker }));
    const pictures = (maker?.createPrizeUnits() ?? []).map((unit) => {
      const picture = makeUnitImage(unit, { preferStatic: true });
      picture.setScale(rewards.scale);
      return picture;
    });
    const add = (items: readonly Node[], x: number, margin: number) => {
      const row = Layout.create(items, { direction: HORIZONTAL, margin, y: 0 });
      fitToBox(row, { width: bucket.width - bucket.padding, height });
      // Lets the icons and pictures fade along with their row when leave and arrive change its
      // opacity.
      row.setCascadeOpacityEnabledRecursively(true);
      this.addChild(row, 1).setPosition(x, height / 2);
      return row;
    };
    this.ingredients = add(this.icons, bucket.width / 2, 0);
    this.rewards = add(pictures, width - bucket.width / 2, rewards.margin);
  }

  private createButton(): Button {
    const button = makeOrderButton(this.maker, table().button);
    this.addChild(button, 2).setPosition(this.width / 2, this.height / 2);
    return button;
  }

  /**
   * The order matters: the maker is set before changeButton and showMaker, which read it, and the
   * old icons and rows are dismissed before showMaker overwrites the fields that hold them.
   */
  private updateMaker(maker: MakesOrder): void {
    if (maker === this.maker) return;
    this.maker = maker;
    this.changeButton();
    for (const icon of this.icons) icon.beforeRemoveAnimated();
    leave(this.ingredients);
    leave(this.rewards);
    this.showMaker();
    arrive(this.ingredients);
    arrive(this.rewards);
  }

  private changeButton(): void {
    this.button.removeFromParent();
    this.button = this.createButton();
  }

  private updateIngredients(): void {
    const canCook = this.maker?.canCook() ?? false;
    if (canCook !== this.canCook) {
      this.canCook = canCook;
      this.changeButton();
    }
    // Amounts are refreshed only while the maker is in the recipe state.
    if (this.maker?.state === MakesOrder.STATE_RECIPE) for (const icon of this.icons) icon.updateAmount();
  }
}

/**
 * Slides, fades and shrinks the row together. The row removes itself when the shrinking ends, so
 * the caller may forget it at once.
 */
function leave(row: Node | undefined): void {
  row?.runAction(
    parallel(
      moveBy(0.3, 0, styles.OrderStrip.way).easing(easeOut(2)),
      fadeOut(0.4),
      sequence(scaleTo(0.3, 0.5).easing(easeIn(2)), removeSelf()),
    ),
  );
}

function arrive(row: Node | undefined): void {
  if (!row) return;
  // The row may already be scaled to fit its bucket, so it grows back to that scale and not to 1.
  // A row fitted at 0.5 starts at 0.4 and ends at 0.5.
  const scale = row.scaleX;
  row.setScale(0.8 * scale);
  row.opacity = 0;
  row.runAction(sequence(delay(0.2), parallel(fadeIn(0.4), scaleTo(0.3, scale))));
}
