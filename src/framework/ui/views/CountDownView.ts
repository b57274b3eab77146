import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import type { Point, Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { isRightToLeft } from '../../../engine/text/direction.ts';
import { intervalToString, parseInterval } from '../../../engine/util/intervals.ts';
import { wrap } from '../kit/arrange.ts';
import { createSprite, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import type { ScaledProgressBar } from '../ScaledProgressBar.ts';
import { ImageFont, type TextNode } from '../text/ImageFont.ts';
import { Spine } from './Spine.ts';

/** What a view of the time left needs: a countdown, or a timer of another kind. */
export interface TimeSource {
  getTimeLeft(): number;
  /** Called on every tick; the views put themselves here. */
  onSecond: (left: number) => void;
  remove(): void;
  /** Belongs to a model and goes on without views. */
  readonly permanent?: boolean;
}

export interface TimerIcon {
  frame?: Picture;
  /** A skeleton that moves for ever, or stands still. */
  json?: string;
  animation?: string;
  stopped?: boolean;
}

export interface CountDownStyle {
  font?: FontStyle;
  showHours?: boolean;
  bar?: {
    type: (typeof ScaledProgressBar.Types)[keyof typeof ScaledProgressBar.Types];
    width: number;
    /** Milliseconds of a full bar; the time left when the view is made, when not given. */
    fullValue?: number;
    /** Fills up as time runs out. */
    reversed?: boolean;
  };
  background_content?: Node;
  background?: { frame: Picture; width?: number; height?: number };
  timerPosition?: Point;
  icon?: Picture | TimerIcon;
}

const ONE_SECOND = 1000;

function silent(): void {}

/** The live views of each source, which itself knows one listener only. */
const viewsOf = new WeakMap<TimeSource, Set<CountDownView>>();

/** A clock of it stands still: it tells how long something takes, not how much of it is left. */
export function standingAt(milliseconds: number): TimeSource {
  return { getTimeLeft: () => milliseconds, onSecond: silent, remove: silent };
}

/** The time left, written anew every second, with a bar, a background and an icon where the style has them. */
export class CountDownView extends Node {
  /** The bars of longer countdowns hardly move from one second to the next. */
  static readonly BAR_ANIMATION_LIMIT = parseInterval('5 minutes');

  readonly leftTimeText = new Node();
  text?: TextNode;
  bar?: ScaledProgressBar;
  fitToSize?: Partial<Size>;
  private readonly onTick = this.createListener(() => this.refresh());

  constructor(
    readonly countDown: TimeSource,
    readonly style: CountDownStyle = {},
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.leftTimeText.setAnchorPoint(0.5, 0.5);
    this.leftTimeText.cascadeOpacity = true;
    this.leftTimeText.cascadeColor = true;
  }

  override build(): void {
    const { style, leftTimeText } = this;
    const background = this.createBackground();
    if (background) {
      background.cascadeOpacity = true;
      background.cascadeColor = true;
      background.setAnchorPoint(0.5, 0.5);
      background.setPosition(0, 0);
      this.addChild(background);
    }
    this.addChild(leftTimeText);
    this.refresh();
    leftTimeText.setPosition(style.timerPosition ?? { x: 0, y: 0 });
    if (style.icon) this.addIcon(createIcon(style.icon), background);
    wrap(this);
    this.watch();
  }

  private createBackground(): Node | undefined {
    const { bar, background_content: content, background } = this.style;
    if (bar) return this.createBar();
    if (content) return content;
    if (!background) return undefined;
    const { frame: image, width, height } = background;
    return createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height });
  }

  /** Over the left edge of the background, or else of the text, which makes room for it. */
  private addIcon(icon: Node, background?: Node): void {
    const { leftTimeText } = this;
    const { width, scaleX } = background ?? leftTimeText;
    icon.setPosition((-width * scaleX) / 2, 0);
    leftTimeText.x += background ? icon.width / 4 + styles.CountDownView.textOffsetX : icon.width * 0.65;
    this.addChild(icon);
  }

  // ---- ticking

  private watch(): void {
    const { countDown } = this;
    const views = viewsOf.get(countDown) ?? new Set();
    viewsOf.set(countDown, views.add(this));
    countDown.onSecond = () => {
      for (const view of [...views]) view.onTick();
    };
  }

  refresh(): void {
    const { fitToSize, style } = this;
    const left = this.countDown.getTimeLeft();
    const withHours = style.showHours ?? left > styles.CountDownView.hoursFrom - ONE_SECOND;
    this.setString(intervalToString(left, withHours));
    if (fitToSize) this.text?.fitTo(fitToSize.width, fitToSize.height);
    if (this.bar) this.updateBar();
  }

  override cleanup(): void {
    this.whatToDoOnStop();
    super.cleanup();
  }

  /** A countdown that belongs to its views ends with the last of them. */
  whatToDoOnStop(): void {
    const { countDown } = this;
    const views = viewsOf.get(countDown);
    if (!views?.delete(this) || views.size > 0) return;
    if (countDown.permanent) countDown.onSecond = silent;
    else countDown.remove();
  }

  // ---- its text

  private get font(): FontStyle {
    return this.style.font ?? styles.FONTS.WINDOW_TEXT;
  }

  setString(string: string): void {
    const { text: textObj, font } = this;
    const recreateFunc = () => this.recreateText(string);
    if (textObj) ImageFont.intertypeSetString({ textObj, string, font, recreateFunc });
    else recreateFunc();
    // Arabic days have dots below the line, which would lie on the rim of a plate.
    const { height } = this.text!;
    this.text!.y = (this.leftTimeText.height + (isRightToLeft(string) ? height / 5 : 0)) / 2;
  }

  /** The first text decides how much room there is; later ones stand in its middle. */
  recreateText(string: string): void {
    const { leftTimeText, font } = this;
    const isFirst = !this.text;
    this.text?.removeFromParent();
    const text = ImageFont.IsApplicable(font, string)
      ? ImageFont.create(string, font, { fixedNumberWidth: true })
      : generateOnlyText(string, font);
    this.text = text;
    if (isFirst) leftTimeText.setContentSize2(text.width * text.scaleX, text.height * text.scaleY);
    text.x = leftTimeText.width / 2;
    leftTimeText.addChild(text);
  }

  fitTo(width?: number, height?: number): void {
    this.fitToSize = { width, height };
    this.text?.fitTo(width, height);
  }

  // ---- its bar

  createBar(): ScaledProgressBar {
    const { type, width, fullValue } = this.style.bar!;
    const left = this.countDown.getTimeLeft();
    const bar = type.create();
    bar.setLength(width);
    bar.fullValue = fullValue ?? left;
    bar.setPercentage(this.calcBarPercentage(left, bar.fullValue));
    this.bar = bar;
    return bar;
  }

  calcBarPercentage(left: number, full: number): number {
    const share = full > 0 ? left / full : 0;
    return 100 * (this.style.bar?.reversed ? 1 - share : share);
  }

  updateBar(): void {
    const bar = this.bar!;
    const full = bar.fullValue!;
    const percentage = this.calcBarPercentage(this.countDown.getTimeLeft(), full);
    if (full > CountDownView.BAR_ANIMATION_LIMIT) bar.setPercentage(percentage);
    else bar.animatedChange(percentage, { time: 1, easing: false });
  }
}

function createIcon(icon: Picture | TimerIcon): Node {
  if (typeof icon === 'string' || 'texture' in icon) return new Sprite(icon);
  const { frame, json, animation = 'animation', stopped } = icon;
  if (!json) return new Sprite(frame);
  const spine = new Spine(json);
  spine.setAnimation(0, animation, true);
  if (stopped) spine.clearTrack(0);
  return spine;
}
