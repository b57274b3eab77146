/*
 * Draws the card of one maker's order and exchanges its parts as the order changes. `updateState`
 * is the centre: it fills the card at the end of `build`, then answers order and stock events, and
 * gives each part to `replace`, which fades the old one out and the new one in. Ingredients and
 * rewards go to `unitsLayer`, the other parts to the sheet, and `update` keeps both at the same
 * scale. Selection takes its own way: a click only informs the game's orders, and the highlight
 * follows from `makerSelected`.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { delay, fadeIn, fadeOut, removeSelf, sequence } from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import { MakesOrder } from '../components/MakesOrder.ts';
import { makeClaimButton, makeSpeedUpButton } from './orderButtons.ts';

/**
 * The names are also keys in `styles.OrderIcon`, where `replace` looks up the position, so a new
 * part needs an entry there.
 */
type Part = 'pin' | 'ingredients' | 'timer' | 'rewards' | 'button';

/**
 * All three are in seconds. The old part is gone after 0.2 and the new one starts at 0.1, so they
 * overlap for 0.1 and the change is over at 0.3.
 */
const HIDE = 0.2;
const SHOW = { wait: 0.1, fade: 0.2 };
const HIGHLIGHT = 0.3;

/** The card of one hero's order: what he wants, how long he cooks, and what he gives for it. */
export class OrderIcon extends Node {
  /** Its units. They can stand in another parent, above the sheets of all cards. */
  readonly unitsLayer = new Node();
  private sheet!: NineSlice;
  private readonly parts = new Map<Part, Node>();
  private highlight: Node | undefined;
  /**
   * The answer at the last redraw. `updateState` compares with it, and `createPin` chooses the
   * picture by it.
   */
  private canCook = false;
  private isFrozen = false;

  constructor(readonly maker: MakesOrder) {
    super();
  }

  override build(): void {
    const { width, height } = styles.OrderIcon;
    const { orders, harvested } = gameOf(this.maker.unit);
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.sheet = createScale9Sprite(frame('ordericon', 'order_sheet'), Scale9Rect.TwoPixelXY);
    this.sheet.setContentSize(width, height);
    this.addChild(this.sheet).setPosition(width / 2, height / 2);
    // Same size and same middle anchor as the sheet, so that equal scales keep the units over
    // their places on it.
    this.unitsLayer.setContentSize(width, height);
    this.unitsLayer.setAnchorPoint(0.5, 0.5);
    this.addChild(this.unitsLayer, 1).setPosition(width / 2, height / 2);
    // Passing the own maker forces the first fill. Without it, a hero who cannot cook would match
    // the initial `canCook` of false and the card would stay empty.
    this.updateState(this.maker);
    applyHover(this.sheet);
    onClick(this.sheet, () => this.select(), listClick);
    orders.on('makerSelected', (maker) => this.updateSelection(maker), this);
    orders.on('orderStateChanged', (maker) => this.updateState(maker), this);
    // Called without an argument, so only a change of `canCook` leads to a redraw.
    harvested.on('onChangeItems', () => this.updateState(), this);
    this.scheduleUpdate();
  }

  private select(): void {
    mirvane.audio.playSound(url('main', 'click_effect'));
    // Sets no highlight itself; `updateSelection` does that when the orders report the new
    // selection.
    gameOf(this.maker.unit).orders.selectMaker(this.maker);
  }

  /** The units follow the sheet as it answers to a finger. */
  override update(seconds: number): void {
    super.update(seconds);
    const { scaleX, scaleY } = this.sheet;
    this.unitsLayer.setScale(scaleX, scaleY);
  }

  /** While it is frozen, the card looks as before. */
  setFreeze(isFrozen: boolean): void {
    // Changes that arrive meanwhile are dropped and not queued, and lifting the freeze redraws
    // nothing. Calling `updateState` with the card's own maker afterwards brings it up to date.
    this.isFrozen = isFrozen;
  }

  /** This hero's order has changed; without a hero, the stock has. */
  updateState(changed?: MakesOrder): void {
    const canCook = this.maker.canCook();
    // Stock events that leave `canCook` as it was end here, which spares the card a fade at each
    // harvest. An event for the own order passes even if `canCook` is the same, because the state
    // may differ.
    if (this.isFrozen || (changed !== this.maker && canCook === this.canCook)) return;
    // Has to be stored before `createPin` reads it.
    this.canCook = canCook;
    this.replace('pin', this.sheet, this.createPin());
    this.replace('ingredients', this.unitsLayer, this.createIngredients());
    this.replace('timer', this.sheet, this.createTimer());
    this.replace('rewards', this.unitsLayer, this.createRewards());
    this.updateButton();
  }

  private updateButton(): void {
    this.replace('button', this.sheet, this.createButton());
  }

  updateSelection(selected: MakesOrder | undefined): void {
    if (selected !== this.maker) {
      this.highlight?.stopAllActions();
      this.highlight?.runAction(sequence(fadeOut(HIDE), removeSelf()));
      // Cleared at once, while the old light is still fading, so that selecting the card again
      // makes a fresh one.
      this.highlight = undefined;
      return;
    }
    // A card that is selected twice keeps its light and gets no second one on top.
    this.highlight ??= this.createHighlight();
    if (!this.isFrozen) this.updateButton();
  }

  private createHighlight(): Node {
    const { sheet } = this;
    const { glow } = styles.OrderIcon;
    const light = createScale9Sprite(frame('ordericon', 'order_light'), Scale9Rect.TwoPixelXY);
    // `glow` is the total for both sides: a sheet of 100 with a glow of 20 gives 120, which is 10
    // beyond each edge.
    light.setContentSize(sheet.width + glow, sheet.height + glow);
    light.setPosition(sheet.width / 2, sheet.height / 2);
    light.opacity = 0;
    light.runAction(fadeIn(HIGHLIGHT));
    return sheet.addChild(light, -1);
  }

  /** The old one fades out, the new one in. */
  private replace(name: Part, parent: Node, part: Node | undefined): void {
    const old = this.parts.get(name);
    // The old part may still be waiting or fading in, and that would work against the fade-out.
    old?.stopAllActions();
    // It stays on the card for the 0.2 seconds of fading and must not be pressed again.
    if (old instanceof Button) old.disable();
    old?.runAction(sequence(fadeOut(HIDE), removeSelf()));
    this.parts.delete(name);
    // Without a successor the old part just fades away, and its name stays free in the map.
    if (!part) return;
    this.parts.set(name, part);
    parent.addChild(part);
    part.setPositionRound(styles.OrderIcon[name]);
    // Needs the finished part with its children, as the fade changes the opacity of the part alone
    // and has to reach them.
    part.setCascadeOpacityEnabledRecursively(true);
    part.opacity = 0;
    part.runAction(sequence(delay(SHOW.wait), fadeIn(SHOW.fade)));
  }

  // ---- its parts, each for as long as the order's state wants it

  private createPin(): Node | undefined {
    const { state } = this.maker;
    if (state === MakesOrder.STATE_READY) return new Sprite(frame('ordericon', 'order_pin_on'));
    // While the order cooks there is no pin. At the recipe, the pin tells whether the stock is
    // enough.
    if (state !== MakesOrder.STATE_RECIPE) return undefined;
    return new Sprite(this.canCook ? frame('ordericon', 'order_pin') : frame('ordericon', 'order_pin_off'));
  }

  private createIngredients(): Node | undefined {
    const { maker } = this;
    if (maker.state !== MakesOrder.STATE_RECIPE) return undefined;
    const { width, height, maxScale, margin } = styles.OrderIcon.ingredients;
    const pairs = Object.entries(maker.recipe!.ingredients).flatMap(([code, amount]) =>
      this.createIngredient(code, amount),
    );
    // Each ingredient gives two cells, picture and text, so with two columns it fills one row:
    // three ingredients make six cells in three rows.
    const rows = GridLayout.create(pairs, { columns: 2, margin });
    fitToBox(rows, { width, height, maxScale });
    return rows;
  }

  private createIngredient(code: string, amount: number): Node[] {
    const { harvested } = gameOf(this.maker.unit);
    const { picture: box, missing } = styles.OrderIcon.ingredients;
    const picture = makeUnitImage(
      { code, stage: harvested.restoreIngredientStage() },
      { preferStatic: true },
    );
    fitToBox(picture, box);
    const text = generateTTFText(`x${amount}`, styles.FONTS.ORDER_CARD_TEXT);
    // In a frame of their own they keep their opacity while the row fades in.
    const nodes = [picture, text].map((node) => Layout.create([node], { direction: HORIZONTAL }));
    // Having exactly the needed amount is enough: 5 of 5 stays bright, 4 of 5 is dimmed.
    if (harvested.get(code) >= amount) return nodes;
    picture.color = missing.color;
    picture.opacity = missing.opacity;
    text.opacity = missing.opacity;
    return nodes;
  }

  private createTimer(): Node | undefined {
    const { maker } = this;
    if (!maker.isCooking()) return undefined;
    // Starts from the time left at this moment, so a timer that is made anew goes on where the
    // order stands.
    const timer = CountDownView.create(new CountDown(maker.getTimeLeft()), {
      font: styles.FONTS.ORDER_TIMER_TEXT,
      icon: { json: json('ordericon', 'order_timer_icon') },
    });
    fitToBox(timer, { width: styles.OrderIcon.timer.width });
    return timer;
  }

  private createRewards(): Node | undefined {
    const { maker } = this;
    // At the recipe the ingredients are shown instead; the prizes appear once the order cooks and
    // stay while it is ready.
    if (!maker.isCooking() && !maker.isReady()) return undefined;
    const pictures = maker.createPrizeUnits().map((unit) => makeUnitImage(unit, { preferStatic: true }));
    const row = Layout.create(pictures, { direction: HORIZONTAL, y: 0 });
    fitToBox(row, styles.OrderIcon.rewards);
    return row;
  }

  private createButton(): Button | undefined {
    const { maker } = this;
    // Ready orders can be claimed and cooking ones sped up. In other states the card has no
    // button, and `replace` only removes the old one.
    if (maker.isReady()) return makeClaimButton(maker, styles.OrderIcon.button);
    return maker.isCooking() ? makeSpeedUpButton(maker, styles.OrderIcon.button) : undefined;
  }
}
