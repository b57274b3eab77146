/*
 * Draws a bar from two stretchable pictures, a background and a fill, with an optional text and
 * icon in the middle. Changes of percentage, length or direction lead to `onChange`, which first
 * chooses the picture of the fill and then its size. A movement is an action that writes the
 * percentage in each frame and calls `onChange` itself. At most one movement is remembered, and a
 * new value or movement stops it. Text changes take a path of their own, which ends in
 * `updateBarTextPosition`.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Action } from '../../engine/actions/Action.ts';
import { cubicOut, type Easing } from '../../engine/actions/easing.ts';
import { IntervalAction } from '../../engine/actions/IntervalAction.ts';
import { call, sequence } from '../../engine/actions/index.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import { spriteFrames } from '../../engine/frames.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { findLast } from '../../engine/util/collections.ts';
import { HORIZONTAL, VERTICAL } from './kit/constants.ts';
import { generateTTFText } from './kit/texts.ts';
import { Layout } from './Layout.ts';
import { ImageFont, type TextNode } from './text/ImageFont.ts';

export interface BarTextOptions {
  text?: string | number;
  /** `SMALL_WHITE_TEXT` when not given. */
  font?: FontStyle;
  /**
   * A name that is not among the loaded sprite frames is left out, and the text stands alone.
   */
  icon?: Picture;
  iconBeforeText?: boolean;
  iconMargin?: number;
  /** From the bar's middle. */
  dx?: number;
  dy?: number;
  /** Moves the text up when it is a label. */
  regularDy?: number;
}

export interface ProgressBarOptions {
  progress: Picture;
  background?: Picture;
  /** Pictures of the fill by the percentage from which they are shown. */
  progressFrames?: Record<number, Picture>;
  /**
   * `HORIZONTAL` when not given.
   */
  layout?: number;
  barText?: BarTextOptions;
}

export interface AnimatedChangeOptions {
  time?: number;
  /** Slows down towards the end when not given. */
  easing?: Easing | false;
  /**
   * Runs when the movement has reached its end. It is not called when the bar is interrupted, off
   * stage or already at the target.
   */
  callback?(): void;
}

/** A ready-made look. */
class Look implements ProgressBarOptions {
  readonly progress: Picture;
  readonly background: Picture;
  readonly progressFrames?: Record<number, Picture>;

  constructor(progress: string, background: string, thresholds?: Record<number, string>) {
    const picture = (id: string) => frame('progress_bar', id);
    this.progress = picture(progress);
    this.background = picture(background);
    if (thresholds)
      this.progressFrames = Object.fromEntries(
        Object.entries(thresholds).map(([from, id]) => [from, picture(id)]),
      );
  }

  /** A bar of this look, placed by its lower left corner. */
  create(options: Partial<ProgressBarOptions> = {}): ScaledProgressBar {
    const { progress, background, progressFrames } = this;
    // `options` come last, so they can replace any picture of the look.
    const bar = ScaledProgressBar.create({ progress, background, progressFrames, ...options });
    bar.setAnchorPoint(0, 0);
    return bar;
  }
}

/**
 * Red from 0, orange from 30 and blue from 70 percent; `size` is the ending of the picture names.
 */
const byUrgency = (size = '') => ({ 0: `bar_red${size}`, 30: `bar_orange${size}`, 70: `bar_blue${size}` });

export class ScaledProgressBar extends Node {
  static readonly HORIZONTAL = HORIZONTAL;
  static readonly VERTICAL = VERTICAL;

  /**
   * Made while the class is being evaluated, so `Look` and `byUrgency` have to stand above it.
   * `Look.create` may still name this class, because it runs later.
   */
  static readonly Types = {
    blue: new Look('bar_blue', 'bg_dark'),
    blue_with_frames: new Look('bar_blue', 'bg_dark', byUrgency()),
    blue_small: new Look('bar_blue_small', 'bg_dark_small'),
    blue_small_with_frames: new Look('bar_blue_small', 'bg_dark_small', byUrgency('_small')),
    blue_large_with_frames: new Look('bar_blue_large', 'bg_dark_large', byUrgency('_large')),
    green: new Look('bar_green', 'bg_green'),
    green_large: new Look('bar_green_large', 'bg_green_large'),
    red: new Look('bar_red', 'bg_dark'),
    red_small: new Look('bar_red_small', 'bg_dark_small'),
    vip: new Look('bar_vip', 'bg_vip'),
  };

  percentage = 0;
  layout: number;
  readonly progressFrames?: Record<number, Picture>;
  /** Set by countdowns: the time of a full bar. */
  fullValue?: number;
  background?: NineSlice;
  progress: NineSlice;
  barText?: TextNode;
  icon?: Sprite;
  barTextBlock?: Layout;
  private textOptions: BarTextOptions = {};
  /**
   * The picture last chosen by a threshold. Comparing with it avoids setting the same picture in
   * every frame of a movement.
   */
  private currentFrame?: Picture;
  /**
   * Set when the length changes: the background and the text need a new layout then, but not for a
   * mere change of percentage.
   */
  private sizeDirty = false;
  /**
   * Includes the callback when there is one, so that stopping it drops both.
   */
  private animatedChangeAction?: Action;

  constructor(readonly options: ProgressBarOptions) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.layout = options.layout ?? HORIZONTAL;
    this.progressFrames = options.progressFrames;
    if (options.background) this.background = new NineSlice(options.background);
    this.progress = new NineSlice(options.progress);
  }

  override build(): void {
    const { background, progress } = this;
    // The background is added first and lies under the fill. Both are anchored at the lower left
    // corner, from which the fill grows.
    for (const sprite of [background, progress]) {
      if (!sprite) continue;
      sprite.setAnchorPoint(0, 0);
      this.applyCapInsets(sprite);
      this.addChild(sprite);
    }
    // The bar starts as large as its background, or as its fill if it has none.
    this.setContentSize2((background ?? progress).getContentSize());
    if (this.options.barText) this.createBarText(this.options.barText);
    this.onChange();
  }

  /** Bars stretch along their direction only in the middle two pixels, so that both ends keep their shape. */
  applyCapInsets(sprite: NineSlice): void {
    // The size of the picture is preferred, as the sprite itself may already be stretched. For 24
    // by 30 in a horizontal bar the stretching part is x 11, y 10, width 2, height 10.
    const { width, height } = sprite.getSpriteFrame()?.originalSize ?? sprite.getContentSize();
    sprite.capRect =
      this.layout === HORIZONTAL
        ? { x: width / 2 - 1, y: height / 3, width: 2, height: height / 3 }
        : { x: width / 3, y: height / 2 - 1, width: width / 3, height: 2 };
  }

  setLength(length: number): void {
    if (this.layout === HORIZONTAL) this.setContentSize2(length, this.height);
    else this.setContentSize2(this.width, length);
    this.sizeDirty = true;
    this.onChange();
  }

  /**
   * Changes the direction of the fill and the parts that stretch; width and height are not
   * exchanged.
   */
  setLayout(layout: number): void {
    this.layout = layout;
    if (this.background) this.applyCapInsets(this.background);
    this.applyCapInsets(this.progress);
    this.onChange();
  }

  setPercentage(value: number): void {
    // Comes before the comparison, so that a bar in motion also stops when it is given the value
    // it has just reached.
    this.stopAnimatedChangeData();
    const percentage = clamp(value);
    if (percentage === this.percentage) return;
    this.percentage = percentage;
    this.onChange();
  }

  getPercentage(): number {
    return this.percentage;
  }

  /** Moves towards a percentage; a bar that is off stage stays as it is. */
  animatedChange(value: number, { time = 0.8, easing, callback }: AnimatedChangeOptions = {}): void {
    const target = clamp(value);
    // Also where there is nothing to do: it may be on its way to another percentage.
    this.stopAnimatedChangeData();
    if (target === this.percentage) return;
    // Uses the present percentage, not the target, and also serves a bar that is off stage.
    this.updateProgressFrame();
    if (!this.isRunning) return;
    const change = new ScaledProgressBarProgressTo(time, target);
    // `false` keeps an even pace, while a missing easing means `cubicOut`.
    if (easing !== false) change.easing(easing ?? cubicOut);
    this.animatedChangeAction = this.runAction(callback ? sequence(change, call(callback)) : change);
  }

  stopAnimatedChangeData(): void {
    // A finished action has nothing left to stop; the reference is dropped in either case.
    if (this.animatedChangeAction && !this.animatedChangeAction.isDone())
      this.stopAction(this.animatedChangeAction);
    this.animatedChangeAction = undefined;
  }

  /** Brings the pictures up to date. */
  onChange(): void {
    const { width, height, percentage } = this;
    if (this.sizeDirty) {
      this.background?.setContentSize(width, height);
      this.updateBarTextPosition();
    }
    // Must come before the least size is read, since another picture may have another size.
    this.updateProgressFrame();
    // A fill shorter than its picture would squash its ends.
    const { width: leastWidth = 0, height: leastHeight = 0 } =
      this.progress.getSpriteFrame()?.originalSize ?? {};
    // With a length of 300 and a picture 24 wide, 1 percent gives 24 instead of 3, and 50 percent
    // gives 150. At 0 the minimum does not apply.
    const filled = (length: number, least: number) =>
      percentage === 0 ? 0 : Math.max(least, (length * percentage) / 100);
    this.progress.visible = percentage > 0;
    if (this.layout === HORIZONTAL) this.progress.setContentSize(filled(width, leastWidth), height);
    else this.progress.setContentSize(width, filled(height, leastHeight));
    this.sizeDirty = false;
  }

  updateProgressFrame(): void {
    // Keys are strings and have to be compared as numbers. Sorting also puts fractions in place,
    // which objects do not list in numeric order.
    const thresholds = Object.keys(this.progressFrames ?? {})
      .map(Number)
      .sort((a, b) => a - b);
    // The highest threshold that is not above the percentage: with 0, 30 and 70, both 30 and 50
    // give 30. Below the lowest threshold the fill keeps the picture it has.
    const reached = findLast(thresholds, (threshold) => threshold <= this.percentage);
    const picture = reached === undefined ? undefined : this.progressFrames![reached];
    if (picture === undefined || picture === this.currentFrame) return;
    this.progress.setSpriteFrame(picture);
    // The stretching part is worked out from the picture's size, so it has to follow the new
    // picture.
    this.applyCapInsets(this.progress);
    this.currentFrame = picture;
  }

  // ---- its text

  createBarText(options: BarTextOptions): void {
    // Stored first, because `makeText` reads the font and the icon from it.
    this.textOptions = options;
    const { text = '', icon, iconBeforeText, iconMargin } = options;
    this.barText = this.makeText(text);
    if (icon && (typeof icon !== 'string' || spriteFrames.get(icon))) this.icon = new Sprite(icon);
    // A missing icon is undefined here, and the layout skips it.
    const items = iconBeforeText ? [this.icon, this.barText] : [this.barText, this.icon];
    this.barTextBlock = Layout.create(items, { direction: HORIZONTAL, margin: iconMargin });
    this.addChild(this.barTextBlock, 1);
    this.updateBarTextPosition();
  }

  /**
   * Does nothing for a bar that was built without text. `replaceText` is handed over for the case
   * that the text needs a new node.
   */
  updateBarText(text: string | number): void {
    if (!this.barText) return;
    ImageFont.intertypeSetString({
      textObj: this.barText,
      string: text,
      font: this.textFont,
      recreateFunc: () => this.replaceText(text),
    });
    this.updateBarTextPosition();
  }

  updateBarTextPosition(): void {
    const { barText, barTextBlock, textOptions } = this;
    if (!barText || !barTextBlock) return;
    const { dx = 0, dy = 0, regularDy = 0 } = textOptions;
    // Takes back the `regularDy` of the last call. The layout would otherwise see the moved label
    // as newly placed by its owner and start from there, so the text would climb with each update.
    barText.setPosition(0, 0);
    barTextBlock.reshape();
    barTextBlock.setPosition(this.width / 2 + dx, this.height / 2 + dy);
    // Added after `reshape`, so that it moves the label alone and does not change the size or the
    // place of the block.
    if (!(barText instanceof ImageFont)) barText.y += regularDy;
  }

  private get textFont(): FontStyle {
    return this.textOptions.font ?? styles.FONTS.SMALL_WHITE_TEXT;
  }

  private makeText(text: string | number): TextNode {
    const node = generateTTFText(text, this.textFont);
    if (this.textOptions.icon) node.setAnchorPoint(1, 0.5);
    return node;
  }

  private replaceText(text: string | number): void {
    // Kept before `barText` is overwritten, as the old node is what marks the place to fill.
    const old = this.barText!;
    this.barText = this.makeText(text);
    // The new text takes the index of the old one, so the icon stays on its side. `setItems`
    // removes the old text and arranges the block again.
    this.barTextBlock!.setItems(
      this.barTextBlock!.children.map((child) => (child === old ? this.barText : child)),
    );
  }
}

/** Moves a bar towards a percentage. */
export class ScaledProgressBarProgressTo extends IntervalAction {
  /**
   * Read when the action starts and not when it is made, so the movement begins at the percentage
   * the bar has by then.
   */
  private from = 0;

  constructor(
    duration: number,
    private readonly to: number,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    if (target instanceof ScaledProgressBar) this.from = target.percentage;
  }

  update(t: number): void {
    const { target, from, to } = this;
    if (!(target instanceof ScaledProgressBar)) return;
    // The end is set exactly, free of rounding, and the clamp holds back an easing that
    // overshoots. The field is written directly because `setPercentage` would stop this very
    // action.
    target.percentage = clamp(t === 1 ? to : from + (to - from) * t);
    target.onChange();
  }

  /**
   * The starting percentage is not copied, since the clone reads its own when it starts.
   */
  clone(): ScaledProgressBarProgressTo {
    return new ScaledProgressBarProgressTo(this.duration, this.to).easedLike(this);
  }
}

/**
 * Limits a percentage to 0 to 100: -5 becomes 0 and 150 becomes 100.
 */
function clamp(percentage: number): number {
  return Math.min(100, Math.max(0, percentage));
}
