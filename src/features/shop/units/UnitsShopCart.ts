/*
 * Draws the cart of a shop visit and animates what goes into and out of it. The purchases
 * themselves are held by `mirvane.unitsShop.cart`; this node copies their amount and the latest
 * units when it is built, then counts up by itself as each flight from a tile lands. When the
 * visit ends, processItems moves the node onto the board's animation layer, has the shared cart
 * hand out its units there and plays the way out.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import {
  call,
  delay,
  easeInOut,
  fadeOut,
  moveBy,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { addTrail } from '../../../framework/ui/animations/animateCollect.ts';
import { CollectAnimation } from '../../../framework/ui/animations/CollectAnimation.ts';
import { CollectEffect } from '../../../framework/ui/animations/CollectEffect.ts';
import { PlaySound } from '../../../framework/ui/animations/PlaySound.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { CellScrollAction } from '../../../framework/ui/scroll/CellScrollAction.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { flyCupStars } from './cupStars.ts';

/**
 * Seconds. The units of one purchase start STEP apart: the third waits 0.2 and lands at about 0.9.
 */
const STEP = 0.1;
const FLIGHT = 0.7;
const DROP = 0.5;
const REST = 0.7;
const FADE = 0.3;
const LOOK = 0.5;
/** So many units are seen in it. */
const SHOWN = 2;
const LANDING = url('main', 'fruit_fly_finish_effect');

/** Holds what was bought in this visit, and shows the last of it. */
export class UnitsShopCart extends Node {
  /**
   * Lies between the bottom and the top sprite of the cart, so the top one is drawn over the
   * units. Its first child is the older unit.
   */
  private readonly load = new Node();
  /**
   * Undefined while the count is zero.
   */
  private badge: Node | undefined;
  /** What has arrived. */
  private amount = 0;
  /** It is on its way out: what still flies to it is on the board by now. */
  private isLeaving = false;

  override build(): void {
    const { width, height, items } = styles.UnitsShopCart;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // The fade at the end runs on this node alone; without the cascade its pictures would stay
    // opaque.
    this.cascadeOpacity = true;
    for (const part of [
      new Sprite(frame('tile_shop', 'cart_bottom_png')),
      this.load,
      new Sprite(frame('tile_shop', 'cart_top_png')),
    ])
      this.addChild(part).setPosition(width / 2, height / 2);
    this.load.setPositionRound(items);
    const { cart } = mirvane.unitsShop;
    // A purchase enters the shared cart before its flight starts, so a cart built after a change
    // of shop shows it at once, without a flight.
    this.amount = cart.amount;
    for (const unit of cart.listLast(SHOWN)) this.showUnit(unit);
    this.updateCartAmount();
  }

  private makePicture(unit: UnitReference): Node {
    const picture = makeUnitImage(unit, { still: true });
    fitToBox(picture, styles.UnitsShopCart.unit);
    return picture;
  }

  /** The one before it moves to the back, and the one before that is covered by them. */
  private showUnit(unit: UnitReference): void {
    const { load } = this;
    const { back, front } = styles.UnitsShopCart;
    // Must come first, so that children[0] below is the unit that stays. After A and B, a new C
    // removes A, sends B to the back and takes the front.
    if (load.children.length === SHOWN) load.children[0]!.removeFromParent();
    load.children[0]?.setPosition(back);
    const picture = load.addChild(this.makePicture(unit));
    if (load.children.length > 1) picture.setPosition(front);
  }

  private updateCartAmount(): void {
    const { badge, amountWidth } = styles.UnitsShopCart;
    this.badge?.removeFromParent();
    this.badge = undefined;
    if (this.amount === 0) return;
    this.badge = this.addChild(new Sprite(frame('tile_shop', 'cart_amount_bg')), 1);
    this.badge.setPositionRound(badge);
    const text = generateTTFText(this.amount, styles.FONTS.UNITSSHOP_CART_AMOUNT);
    text.fitTo(amountWidth);
    this.badge.addChild(text).setPosition(this.badge.width / 2, this.badge.height / 2);
  }

  /** A unit comes from where it was sold, one after another. */
  flyIn(unit: UnitReference, source: Node, index: number): void {
    // The picture flies in the top window, not in the cart. Without a window nothing flies and the
    // count shown here stays as it was; the purchase is already booked.
    const layer = mirvane.windows.currentWindow();
    if (!layer) return;
    const picture = layer.addChild(this.makePicture(unit), 10);
    // Taken at once, since the tile may lose its icon right after this call.
    const middle = source.convertToWorldSpace({ x: source.width / 2, y: source.height / 2 });
    picture.setPosition(layer.convertToNodeSpace(middle));
    // Hidden until its turn, or the whole batch would lie on the tile.
    picture.visible = false;
    picture.runAction(
      sequence(
        delay(STEP * index),
        show(),
        call(() => addTrail(picture, layer)),
        new CollectAnimation(FLIGHT, this.load),
        new PlaySound(LANDING),
        new CollectEffect(this.load),
        call(() => {
          if (this.isLeaving) return;
          this.amount++;
          this.showUnit(unit);
          this.updateCartAmount();
        }),
        removeSelf(),
      ),
    );
  }

  /** Rolls from the closing shop over the board, tips out what is in it, and is gone. The board shows the last of it. */
  processItems(done: () => void): void {
    // Both lists are read before the units are processed, because the glide and the stars come
    // after that.
    const { cart } = mirvane.unitsShop;
    const [last] = cart.listLast(1);
    const starred = cart.hasStars ? cart.listLast(cart.amount) : [];
    const view = currentMerge()?.map.getView();
    const finish = once(done);
    this.isLeaving = true;
    if (!view) {
      cart.processCartUnits();
      finish();
      return;
    }
    const { x, y } = styles.UnitsShopCart.drop;
    // The distance is meant for the screen, while the layer is zoomed: at zoom 2 a drop of 100
    // becomes 50.
    const zoom = view.scroll?.zoom ?? 1;
    this.badge?.removeFromParent();
    this.replaceParentSamePlace(view.animations);
    // Tied to the removal of the node, so `done` is also called when the sequence is cut short.
    this.addCleaner(finish);
    this.runAction(scaleTo(DROP, 1.5 * this.scaleX));
    // With a last unit the stars start after 0.5 + 0.7 + 0.3 + 0.5 = 2 seconds. flyCupStars
    // answers in milliseconds, hence the division.
    this.runAction(
      sequence(
        moveBy(DROP, x / zoom, y / zoom),
        call(() => {
          cart.processCartUnits(this.load);
          this.load.removeAllChildren();
        }),
        delay(REST),
        fadeOut(FADE),
        call(() => {
          if (last)
            view.scroll?.runAction(new CellScrollAction(last, { duration: LOOK }).easing(easeInOut(2)));
        }),
        delay(last ? LOOK : 0),
        call(() => void this.runAction(sequence(delay(flyCupStars(starred) / 1000), removeSelf()))),
      ),
    );
  }
}
