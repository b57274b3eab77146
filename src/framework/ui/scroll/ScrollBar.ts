/*
 * Draws one scroll bar and turns drags on it into scrolling. `onScrolled` derives the bar's length
 * and place from the view's content size, position and pull beyond a border, and the touch code
 * reverses the same reckoning to get a percentage for the view. The node is moved along the track,
 * while its child `bar` carries the picture and the length. With auto-hide on, a scroll makes the
 * bar visible and `update` fades it out again.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Color } from '../../../engine/Color.ts';
import type { Point } from '../../../engine/geometry.ts';
import { rectContains } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { DIR_VERTICAL } from './directions.ts';
import type { BarPadding } from './ScrollBarHandler.ts';
import type { ScrollView } from './ScrollView.ts';

const COLOR = new Color(52, 65, 87);
const OPACITY = 0.4 * 255;
/** Seconds. */
const AUTO_HIDE_TIME = 0.2;
/** How many units of content a pull of one unit beyond a border counts as. */
const PULL = 20;

/** Shows along one axis how much of the content is seen, and where; dragging it scrolls the view. */
export class ScrollBar extends Node {
  private readonly isVertical: boolean;
  private readonly bar = new NineSlice(frame('scrollbar', 'scrollbar_png'));
  private marginForLength = 0;
  private marginFromBoundary = 0;
  private autoHide = false;
  private timeLeft = 0;
  private touching = false;

  constructor(
    private readonly scroll: ScrollView,
    axis: number,
  ) {
    super();
    this.isVertical = axis === DIR_VERTICAL;
  }

  override build(): void {
    const { bar } = this;
    // The origin is the middle of the bar's lower end, so it grows along the track from there; the
    // hit test in `onBarTouchBegan` relies on this.
    bar.setAnchorPoint(0.5, 0);
    bar.setContentSize(styles.ScrollBar.barWidth, 0);
    this.addChild(bar);
    this.color = COLOR;
    this.cascadeColor = true;
    this.opacity = OPACITY;
    this.cascadeOpacity = true;
    // The bar's own upwards then runs along the view's lower edge.
    if (!this.isVertical) this.rotation = 90;
    this.listen();
  }

  setPadding({ cornerPadding, sidePadding }: BarPadding): void {
    // A padding of 0 is kept; the style's value stands in just for a missing one.
    this.marginForLength = cornerPadding ?? styles.ScrollBar.cornerPadding;
    this.marginFromBoundary = sidePadding ?? styles.ScrollBar.sidePadding;
    this.onScrolled(this.scroll.scrollHandler.getHowMuchOutOfBoundary());
  }

  /** Takes the bar to where the view is; it shrinks while the content is pulled beyond a border. */
  onScrolled(outOfBoundary: Point): void {
    if (this.autoHide) {
      this.timeLeft = AUTO_HIDE_TIME;
      this.opacity = OPACITY;
    }
    const { scroll, isVertical, marginForLength: margin } = this;
    const side = isVertical ? 'height' : 'width';
    const axis = isVertical ? 'y' : 'x';
    const content = scroll.innerContent?.[side] ?? 0;
    const view = scroll[side];
    const pull = Math.abs(outOfBoundary[axis]);
    const offset = scroll.getContainerPosition()[axis] - scroll.min[axis];

    // A view of 400 with margins of 10 and content of 800 gives 380 * 400 / 800 = 190. A pull of
    // 10 counts as 200 more content and shortens the bar to 152. The 1 avoids a division by zero
    // when there is neither content nor pull.
    const length = (Math.abs(view - 2 * margin) * view) / (content + PULL * pull || 1);
    const range = content - view + pull;
    // Content that exactly fits leaves no range to divide by, and a pulled view could otherwise
    // push the bar off its track.
    const ratio = range === 0 ? 0 : Math.min(Math.max(offset / range, 0), 1);
    // With a length of 190 in a view of 400 the bar's start runs from 10 to 200, so its far end
    // stops at 390, one margin short of the edge.
    const along = (view - length - 2 * margin) * ratio + margin;
    if (length !== this.bar.height) this.bar.setContentSize(this.bar.width, length);
    if (isVertical) this.setPosition(scroll.width - this.marginFromBoundary, along);
    else this.setPosition(along, this.marginFromBoundary);
  }

  // ---- dragging the bar

  private listen(): void {
    listenTouch(this, {
      swallow: true,
      onBegan: (touch) => this.onBarTouchBegan(touch),
      onMoved: (touch) => this.onBarTouchMoved(touch),
    });
  }

  private onBarTouchBegan(touch: Touch): boolean {
    if (!this.isDisplayed() || !engineHooks.mayTakeInput(this)) return false;
    const { width, height } = this.bar;
    if (!rectContains({ x: -width / 2, y: 0, width, height }, this.convertToNodeSpace(touch.location)))
      return false;
    // A glide still under way would move the content against the finger.
    this.scroll.stopAutoScroll();
    return true;
  }

  private onBarTouchMoved(touch: Touch): void {
    // Measured along the bar's own upwards, which the rotation turns into the track's direction
    // for a horizontal bar too.
    const step =
      this.convertToNodeSpace(touch.location).y - this.convertToNodeSpace(touch.previousLocation).y;
    const { scroll, isVertical, marginForLength: margin } = this;
    const track = (isVertical ? scroll.height : scroll.width) - 2 * margin - this.bar.height;
    // Undoes the placing in `onScrolled`: on a track of 190, a bar at 10 dragged by 19 gives 10
    // percent. A bar that fills its track has nowhere to go, and the test also prevents a division
    // by zero.
    if (track > 0) scroll.scrollToPercent((((isVertical ? this.y : this.x) + step - margin) / track) * 100);
  }

  // ---- hiding while nothing moves

  setAutoHideEnabled(on: boolean): void {
    this.autoHide = on;
    // An auto-hiding bar starts unseen and appears with the next `onScrolled`.
    this.opacity = on ? 0 : OPACITY;
    if (on) this.scheduleUpdate();
    else this.unscheduleUpdate();
  }

  setTouching(on: boolean): void {
    this.touching = on;
    // The fade starts afresh when the finger lifts, but a bar that is already hidden stays so.
    if (!on && this.timeLeft > 0) this.timeLeft = AUTO_HIDE_TIME;
  }

  override update(seconds: number): void {
    // The countdown stands still during a touch, so the bar does not fade under a resting finger.
    if (this.timeLeft <= 0 || this.touching) return;
    this.timeLeft = Math.max(0, this.timeLeft - seconds);
    // Fades evenly from 102: with 0.1 of the 0.2 seconds left, the opacity is 51.
    this.opacity = (OPACITY * this.timeLeft) / AUTO_HIDE_TIME;
  }
}
