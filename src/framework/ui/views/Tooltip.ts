/*
 * Draws a speech bubble with an arrow and runs its time on screen. `build` sizes the background
 * first, because the arrow and the contents are measured against it. The node must have been
 * placed before `open`, since `show` shifts the background by the node's position to keep it in
 * the safe area. After that the bubble grows, waits and shrinks by actions, and `hide` ends by
 * taking it from its parent, so a bubble serves one showing.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { call, delay, scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { fitToBox } from '../kit/arrange.ts';
import { VERTICAL } from '../kit/constants.ts';
import { getSafeArea } from '../kit/scene.ts';
import { createSprite, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { Layout } from '../Layout.ts';
import { fitLines } from '../text/fitLines.ts';

/** A place beside the target; a bubble with rewards is higher and has one of its own. */
export interface TooltipLocation extends Place {
  rewards: Place;
}

export interface TooltipArrow extends Place {
  rotation: number;
}

const APPEAR = 0.1;
const DISAPPEAR = 0.2;
const FIRST_SCALE = 0.2;
/** Seconds. */
const SHOWN = 4;

export interface TooltipOptions {
  /** A message key or a text. */
  text?: string;
  /** Shown under the text. */
  rewards?: object;
  /** Shown in place of text and rewards. */
  content?: Node;
  /** An entry of `LOCATION`. */
  position?: TooltipLocation;
  /** An entry of `SIZE`. */
  size?: Size;
  /** An entry of `ARROW`. */
  arrow?: TooltipArrow;
  /** The bubble is seen while the focus manager shows this control. */
  control?: string;
}

export interface TooltipRewardsLook {
  columns: number;
  font: FontStyle;
  noPrefix: true;
  noShowControls: true;
  iconDimensions: Size;
  iconWrap: Size;
}

/** A speech bubble that explains a node. */
export class Tooltip extends Node {
  /** Makes the row of rewards; without it a bubble shows its text alone. */
  static createRewards?: (rewards: object, look: TooltipRewardsLook) => Node;

  /**
   * Set by `build`; the methods that measure the bubble need it.
   */
  bg!: Node;
  readonly content: Node | undefined;

  constructor(
    readonly target: Node,
    readonly options: TooltipOptions,
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.content = options.content;
  }

  override build(): void {
    const { options, content } = this;
    const { SIZE, ARROW, LOCATION, content: contentStyle, rewards } = styles.UI.Tooltip;
    let { width, height } = options.size ?? SIZE.medium;
    if (this.hasRewards) {
      width += rewards.extraWidth;
      height += rewards.extraHeight;
    }
    const image = frame('tooltip', 'tooltip_bg_png');
    this.bg = this.addChild(createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height }));
    // Places are compared by identity: a copy of `LOCATION.below` would get the bottom arrow, as
    // does any place that isn't an entry of `LOCATION`. Such callers can pass `arrow`.
    this.drawArrow(options.arrow ?? (options.position === LOCATION.below ? ARROW.top : ARROW.bottom));
    const inner = content ? this.fitContent(content) : this.createText();
    this.bg.addChild(inner);
    inner.setPositionRound({ x: { align: 'center' }, y: { align: 'center', dy: contentStyle.offset.y } });
  }

  /**
   * Rewards count when there is also something to draw them with, so that no empty room is left
   * for them. The manager asks this too when it picks the place.
   */
  get hasRewards(): boolean {
    return this.options.rewards !== undefined && Tooltip.createRewards !== undefined;
  }

  private fitContent(content: Node): Node {
    const { width, height } = this.bg;
    const { padding } = styles.UI.Tooltip.content;
    // Contents that fit keep their scale. Otherwise the padding shrinks along with them: 480 wide
    // in a bubble of 480 with padding 40 is over the limit of 440 and gets 480 / 520, about 0.92.
    if (content.width > width - padding || content.height > height - padding)
      content.setScale(Math.min(width / (content.width + padding), height / (content.height + padding)));
    return content;
  }

  private createText(): Node {
    const { content, rewards: rewardsStyle } = styles.UI.Tooltip;
    const width = this.bg.width - content.padding;
    let height = this.bg.height - content.padding;
    // The text has the same room with or without rewards: 100 - 40 = 60, or 210 - 40 - 110 = 60.
    if (this.hasRewards) height -= rewardsStyle.extraHeight;
    const text = generateOnlyText(this.options.text, styles.FONTS.TOOLTIP_TEXT);
    fitLines(text, { width, height });
    if (!this.hasRewards) return text;
    const { iconDimensions, margin } = rewardsStyle;
    const rewards = Tooltip.createRewards!(this.options.rewards!, {
      columns: 5,
      font: styles.FONTS.TOOLTIP_FONT,
      noPrefix: true,
      noShowControls: true,
      iconDimensions,
      iconWrap: iconDimensions,
    });
    fitToBox(rewards, { width });
    return Layout.create([text, rewards], { direction: VERTICAL, margin });
  }

  drawArrow(arrow: TooltipArrow): void {
    const { width, height } = this.bg;
    const isBottom = arrow === styles.UI.Tooltip.ARROW.bottom;
    const sprite = new Sprite(frame('tooltip', isBottom ? 'tooltip_shadow_arrow_png' : 'tooltip_arrow_png'));
    sprite.rotation = arrow.rotation;
    // A child of the tooltip and not of `bg`, so that it stays put when `keepOnScreen` moves the
    // background.
    this.addChild(sprite);
    sprite.setPositionRound(arrow, { x: -width / 2, y: -height / 2, width, height });
  }

  // ---- its time on screen

  /** Shows the bubble at once, or together with its control. */
  open(): void {
    const { control } = this.options;
    if (!control) {
      this.show();
      return;
    }
    this.visible = false;
    const follow = this.createListener((isShown: boolean) => {
      if (isShown) this.show();
      else if (this.visible) this.hide();
    });
    const { meta } = mirvane;
    meta.registerControl(control, follow);
    this.addCleaner(() => {
      // Another bubble may have registered the same control since, and its listener must stay.
      if (meta.onControlsListeners.get(control) === follow) meta.removeControl(control);
    });
  }

  show(): void {
    // Drops a running hide or an earlier countdown, which would otherwise end this showing too
    // soon.
    this.stopAllActions();
    this.visible = true;
    this.setScale(FIRST_SCALE);
    this.runAction(
      sequence(
        call(() => this.keepOnScreen()),
        scaleTo(APPEAR, 1),
      ),
    );
    // Runs beside the growing, so the four seconds include the 0.1 that it takes.
    this.runAction(
      sequence(
        delay(SHOWN),
        call(() => this.hide()),
      ),
    );
  }

  /** The arrow stays where it points. */
  private keepOnScreen(): void {
    const { bg, x } = this;
    const { bgPadding } = styles.UI.Tooltip;
    const area = getSafeArea();
    const left = x - bg.width / 2 - area.x;
    const right = x + bg.width / 2 - area.x - area.width;
    // With the area starting at 0, a bubble 480 wide at x = 60 has `left` = 60 - 240 = -180.
    // Moving `bg` by 10 + 180 = 190 puts its edge at 10, the padding. The right side mirrors this.
    if (left < 0) bg.x = bgPadding - left;
    else if (right > 0) bg.x = -right - bgPadding;
  }

  hide(): void {
    this.stopAllActions();
    this.runAction(
      sequence(
        scaleTo(DISAPPEAR * this.getScale(), 0),
        call(() => {
          // Whoever gave it may show it again.
          this.content?.removeFromParent(false);
          this.removeFromParent();
        }),
      ),
    );
  }
}
