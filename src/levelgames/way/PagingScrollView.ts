/*
 * Scrolls a container of equal pages along one axis and hides the pages that are out of sight.
 * Touches run through beginTouch(), moveTouch() and endTouch(); the wheel joins them in
 * deltaMove(). In paged mode a release or a wheel turn only calls a listener, and the owner sets
 * currentPage and calls scrollToCurrentPage(). In free mode the view moves first and
 * calcCurrentPage() derives the page from the container's position. Going forward makes that
 * position more negative, and isMoving guards the moves against each other.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { call, delay, easeOut, moveTo, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { host } from '../../engine/host.ts';
import { listenMouse, listenTouch } from '../../engine/input/dispatcher.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { Node } from '../../engine/Node.ts';
import { getSceneOffsetY } from '../../framework/ui/kit/scene.ts';
import { mirvane } from '../../mirvane.ts';

/** Parts of a page. */
const MOVE_TRESHOLD = 0.01;
/**
 * A release within this share of a page slides back instead of turning the page. For a page of 400
 * units that is 20 units.
 */
const SWIPE_TRESHOLD = 0.05;
/** Milliseconds between two looks at the finger's speed: they grow while it moves. */
const SCROLL_SPEED_PERIODS = [25, 50, 75, 100];
/** Milliseconds: whoever holds still for longer does not fling. */
const REST = 200;
/**
 * Limits the rounded speed of a fling in both directions, and with it the distance and the time of
 * the roll.
 */
const FASTEST = 5;
/** What rounding may leave over. */
const TOLERANCE = 1e-6;
/**
 * Seconds of an ordinary slide to a page; a slow one takes its time from the styles.
 */
const SNAP = 0.25;
const WHEEL = 0.3;
const SIDEWAYS_BACK = 0.5;

export const DIRECTIONS = { Horizontal: 0, Vertical: 1 } as const;
export type Direction = (typeof DIRECTIONS)[keyof typeof DIRECTIONS];

export interface PagingStyles {
  direction?: Direction;
  /** Scrolls freely instead of from page to page. */
  noAutoScroll?: boolean;
  /**
   * More than 1 changes the rules: places are limited to the scroll range, the first offset
   * defaults to half a page, and update() recounts the current page on every frame.
   */
  visiblePages: number;
  /** The page before the current one stays visible, too. */
  prevEpisodeShowed?: boolean;
  firstOffset?: number;
}

export interface PagingOptions {
  styles: PagingStyles;
  pageWidth: number;
  pageHeight: number;
  beginPage?: number;
  amountPages?: number;
  swallowTouches?: boolean;
  noWheelScroll?: boolean;
}

/**
 * The pageNo is what makes a child of the container a page. Children without it are left alone
 * when pages are shown and hidden.
 */
export type Page = Node & { pageNo?: number; onShow?(): void };

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/**
 * Equal pages in a row or a column, of which only those near the current one are shown. From page to page it moves
 * nothing by itself: it asks its owner for the next one. Otherwise it follows the finger, and rolls on for a while.
 */
export class PagingScrollView extends Node {
  /** Holds the pages. Its position is how far the view is scrolled. */
  readonly container = new Node();
  currentPage: number;
  /**
   * Sets the length of the scroll range. addPage() does not raise it, so the owner has to keep it
   * in step with the pages.
   */
  amountPages: number;
  readonly pageWidth: number;
  readonly pageHeight: number;
  readonly direction: Direction;
  readonly autoScroll: boolean;
  readonly visiblePages: number;
  readonly prevPageShowed: boolean;
  /** How far the view may be pulled beyond the first page. */
  firstOffset = 0;
  /** The one after the visible ones stays there. */
  middlePage: number | undefined;
  /**
   * True during a drag or a running move. It blocks the wheel, blocks new touches in paged mode,
   * and keeps addPage() from hiding pages that a move has just shown.
   */
  isMoving = false;
  /**
   * Called in two situations. turnPage() and the wheel in paged mode call it as a request, with
   * currentPage unchanged; calcCurrentPage() calls it as news, with currentPage already set.
   */
  onNextPageListener: () => void = () => {};
  onPrevPageListener: () => void = () => {};
  onScrolledToCurrentPage: () => void = () => {};

  private readonly axis: 'x' | 'y';
  private readonly pageSize: number;
  private touchBeganId: number | undefined;
  /**
   * Where the finger and the container were when the touch began. Drags are measured from here and
   * not from the last event, so small errors do not add up.
   */
  private basePoint: Point = { x: 0, y: 0 };
  private basePosition: Point = { x: 0, y: 0 };
  /** Whether the finger looks to the sides of a narrow column; nothing before that is clear. */
  private isSideways: boolean | undefined;
  private prevPoint = 0;
  private prevPointTime = 0;
  private prevPointCalcTimes = 0;
  private deltaPoint = 0;

  constructor(private readonly options: PagingOptions) {
    super();
    const { styles: look, pageWidth, pageHeight, beginPage = 0, amountPages = 0 } = options;
    Object.assign(this, { pageWidth, pageHeight });
    this.pageWidth = pageWidth;
    this.pageHeight = pageHeight;
    this.currentPage = beginPage;
    this.amountPages = amountPages;
    this.direction = look.direction ?? DIRECTIONS.Horizontal;
    this.autoScroll = !look.noAutoScroll;
    this.visiblePages = look.visiblePages;
    this.prevPageShowed = look.prevEpisodeShowed ?? false;
    this.axis = this.isHorizontal() ? 'x' : 'y';
    this.pageSize = this.isHorizontal() ? pageWidth : pageHeight;
  }

  override build(): void {
    const { swallowTouches, noWheelScroll } = this.options;
    this.addChild(this.container);
    const end = (touch: Touch) => this.endTouch(touch);
    // A cancelled touch ends like a lifted one; otherwise touchBeganId and isMoving would stay set
    // after it.
    listenTouch(this, {
      swallow: swallowTouches ?? false,
      onBegan: (touch) => this.beginTouch(touch),
      onMoved: (touch) => this.moveTouch(touch),
      ...{ onEnded: end, onCancelled: end },
    });
    if (!noWheelScroll) listenMouse(this, { onScroll: ({ scrollY }) => this.onWheel(scrollY) });
    this.scheduleUpdate();
  }

  override update(seconds: number): void {
    super.update(seconds);
    // Quiet, so that the listeners and the page visibility are touched only on frames where the
    // page has really changed.
    if (this.visiblePages > 1) this.calcCurrentPage(true);
  }

  override onEnter(): void {
    super.onEnter();
    this.showCurrentPageOnly();
  }

  override onExitTransitionDidStart(): void {
    super.onExitTransitionDidStart();
    this.showCurrentPageOnly();
  }

  isHorizontal(): boolean {
    return this.direction === DIRECTIONS.Horizontal;
  }

  isVertical(): boolean {
    return !this.isHorizontal();
  }

  // ---- places

  calcFirstOffset(): void {
    this.firstOffset = this.options.styles.firstOffset ?? (this.visiblePages > 1 ? this.pageSize / 2 : 0);
  }

  /** How far the last page lies from the first. */
  getScrollLength(): number {
    // At the far end the last page fills the last visible slot. With 10 pages of 200 units and 3
    // visible, that is 7 * 200 = 1400.
    const length = (this.amountPages - this.visiblePages) * this.pageSize;
    if (this.isHorizontal()) return length;
    const extra = styles.PagingScrollView.comingSoonExtraLength[mirvane.wideMode.mode]!;
    return length + extra - 2 * getSceneOffsetY();
  }

  /**
   * Keeps a place between the far end, which is negative, and the pull allowed before the first
   * page.
   */
  private limit(place: number): number {
    return clamp(place, -this.getScrollLength(), this.firstOffset);
  }

  /**
   * The other axis is 0, so setting the container to such a point also undoes a sideways pull.
   */
  private pointAt(place: number): Point {
    return { x: 0, y: 0, [this.axis]: place };
  }

  getCurrentPagePosition(page = this.currentPage): Point {
    // Subtracting from 0 gives a plain 0 for page 0, where negating the page would give -0.
    const place = 0 - page * this.pageSize;
    // With pages of 200 units and a first offset of 100, page 2 lies at -400 + 100 = -300, unless
    // the far end comes earlier. With one visible page there is neither offset nor limit.
    return this.pointAt(this.visiblePages > 1 ? this.limit(place + this.firstOffset) : place);
  }

  calcCurrentPage(quiet = false): void {
    // A pull beyond the first page counts as page 0. With pages of 200 units, a container at -210
    // gives 1.05: rounding makes that page 1, while the rpg rule takes the floor and adds one,
    // which makes it page 2.
    const pages = -Math.min(0, this.container[this.axis]) / this.pageSize;
    const page = mirvane.config.rpg ? Math.floor(pages) + 1 : Math.round(pages);
    const before = this.currentPage;
    // Only a quiet call stops here. The others go on even for the same page, to set middlePage and
    // to hide what a move had shown.
    if (quiet && page === before) return;
    this.currentPage = page;
    this.middlePage = page + this.visiblePages;
    this.showCurrentPageOnly();
    if (page > before) this.onNextPageListener();
    else if (page < before) this.onPrevPageListener();
  }

  // ---- pages

  getPages(): Page[] {
    return this.container.children.filter((child) => (child as Page).pageNo !== undefined);
  }

  getVisiblePages(): Page[] {
    return this.getPages().filter(({ visible }) => visible);
  }

  addPage(page: Page): void {
    this.container.addChild(page);
    page.onShow?.();
    // During a move the new page keeps its own visibility until the landing sorts the pages out.
    if (!this.isMoving) this.showCurrentPageOnly();
  }

  private showOnly(isShown: (pageNo: number) => boolean): void {
    for (const page of this.getPages()) page.visible = isShown(page.pageNo!);
  }

  showCurrentPageOnly(): void {
    const { currentPage, visiblePages, middlePage } = this;
    const first = currentPage - (this.prevPageShowed ? 1 : 0);
    // With current page 2, one visible page and middlePage 3, pages 2 and 3 are shown;
    // prevPageShowed adds page 1.
    this.showOnly((page) => (page >= first && page < currentPage + visiblePages) || page === middlePage);
  }

  /** Those that a move in this direction will bring into sight. */
  showPages(move: Point): void {
    const { currentPage, visiblePages, middlePage } = this;
    const after = currentPage + visiblePages;
    const isForward = move.x < 0 || move.y < 0;
    const shown = new Set(Array.from({ length: visiblePages }, (_, index) => currentPage + index));
    if (this.prevPageShowed) shown.add(currentPage - 1);
    shown.add(isForward ? after : currentPage - 1);
    // Before middlePage is known, both neighbours are shown. Afterwards it is added, or the one
    // behind it if it is in the set already: from page 2 with one visible and middlePage 3, going
    // forward shows 2, 3 and 4, going back shows 1, 2 and 3.
    if (middlePage === undefined) shown.add(isForward ? currentPage - 1 : after);
    else shown.add(shown.has(middlePage) ? middlePage + 1 : middlePage);
    this.showOnly((page) => shown.has(page));
  }

  // ---- fingers

  private beginTouch(touch: Touch): boolean {
    if (mirvane.meta.isFocused()) return false;
    if (this.isMoving) {
      // A slide between pages has to finish, but a free roll can be caught. Stopping its actions
      // also drops its landing call, so the page is counted here instead.
      if (this.autoScroll) return false;
      this.container.stopAllActions();
      this.calcCurrentPage();
    }
    this.touchBeganId = touch.id;
    this.isSideways = undefined;
    // A prevPointTime of 0 means that there is no sample yet: the first look at the speed only
    // stores a place and a time.
    Object.assign(this, { prevPointTime: 0, prevPointCalcTimes: 0, deltaPoint: 0, isMoving: false });
    this.basePoint = this.convertToNodeSpace(touch.location);
    this.prevPoint = this.basePoint[this.axis];
    this.basePosition = this.container.getPosition();
    return this.hasTouch(touch);
  }

  private moveTouch(touch: Touch): void {
    if (touch.id !== this.touchBeganId) return;
    const point = this.convertToNodeSpace(touch.location);
    const drag = { x: point.x - this.basePoint.x, y: point.y - this.basePoint.y };
    if (this.looksSideways(drag)) {
      // Half of what the column lacks in width, to either side: a scene of 600 units and a column
      // of 400 allow 100 each way.
      const free = (styles.SCENE_MAX_WIDTH - this.width) / 2;
      this.container.setPosition(clamp(this.basePosition.x + drag.x, -free, free), this.basePosition.y);
      return;
    }
    if (!this.autoScroll) this.calcDeltaPoint(point);
    this.deltaMove(drag[this.axis], true);
  }

  /** A column that is narrower than its pictures can be pulled aside. */
  private looksSideways({ x, y }: Point): boolean {
    if (this.autoScroll || this.isHorizontal() || this.width >= styles.SCENE_MAX_WIDTH) return false;
    const isClear =
      Math.abs(x) > MOVE_TRESHOLD * this.pageWidth || Math.abs(y) > MOVE_TRESHOLD * this.pageHeight;
    // Decided once in a touch, at the first clear drag, and kept to its end. A drag of 30 across
    // and 10 along is sideways, as 30 > 20; one of 20 and 10 is not.
    if (isClear) this.isSideways ??= Math.abs(x) > 2 * Math.abs(y);
    return this.isSideways ?? false;
  }

  private deltaMove(move: number, byTouch: boolean): void {
    const { container, axis } = this;
    // A touch gives its whole way since it began, the wheel only a step from where the container
    // is now.
    const target = (byTouch ? this.basePosition : container)[axis] + move;
    // A target out of range is dropped and not cut to the limit, so the container stays at its
    // last valid place.
    if (target < -this.getScrollLength() - TOLERANCE || target > this.firstOffset + TOLERANCE) {
      this.isMoving = false;
      return;
    }
    // The finger must first leave a small dead zone, so a tap does not scroll. Once isMoving is
    // set, smaller drags are followed too, which lets the finger return to its start.
    if (Math.abs(move) > (byTouch ? MOVE_TRESHOLD * this.pageSize : 0)) {
      this.isMoving = true;
      this.showPages(this.pointAt(move));
    }
    if (!this.isMoving) return;
    mirvane.audio.playSound(url('level_way', 'pagingscroll'));
    if (byTouch) {
      container.setPosition(this.pointAt(target));
      if (!this.autoScroll) this.calcCurrentPage();
    } else this.roll(target, WHEEL);
  }

  private endTouch(touch: Touch): void {
    if (touch.id !== this.touchBeganId) return;
    this.touchBeganId = undefined;
    this.isMoving = false;
    if (this.autoScroll) this.turnPage();
    else if (this.isSideways) this.moveBack();
    else this.fling(this.convertToNodeSpace(touch.location));
  }

  private turnPage(): void {
    // Negative when the view was pulled forward. Page 1 of 400 units rests at -400: released at
    // -450 it has moved -50, beyond the 20 allowed, and asks for the next page; at -410 it slides
    // back.
    const moved = this.container[this.axis] - this.getCurrentPagePosition()[this.axis];
    if (Math.abs(moved) <= SWIPE_TRESHOLD * this.pageSize) this.scrollToCurrentPage();
    else if (moved < 0) this.onNextPageListener();
    else this.onPrevPageListener();
  }

  private moveBack(): void {
    this.isMoving = true;
    // Returns to the middle of the column, at the height where the touch began.
    const action = moveTo(SIDEWAYS_BACK, 0, this.basePosition.y).easing(easeOut(3));
    this.container.runAction(
      sequence(
        action,
        call(() => this.rest()),
      ),
    );
  }

  private fling(point: Point): void {
    this.calcCurrentPage();
    // A last sample at the release. If the finger has rested for more than REST, this brings the
    // speed to 0; if the current period is not over yet, the earlier speed stands.
    this.calcDeltaPoint(point);
    const speed = clamp(Math.round(this.deltaPoint), -FASTEST, FASTEST);
    this.showPages({ x: speed, y: speed });
    const target = this.limit(this.container[this.axis] + speed * styles.PagingScrollView.scrollInertia);
    // The time grows with the root of the speed: speed 5 rolls for about 1.12 seconds, speeds 0
    // and 1 for the least time of 0.5.
    this.roll(target, Math.max(0.5, Math.sqrt(Math.abs(speed)) / 2), 2);
  }

  /** The finger's speed, from looks that are further apart the longer it moves. */
  private calcDeltaPoint(point: Point): void {
    const now = host.now();
    const place = point[this.axis];
    if (this.prevPointTime) {
      const passed = now - this.prevPointTime;
      // Too early for a new sample. The wait grows from 25 to 100 milliseconds over the first
      // samples and then stays there.
      if (passed <= SCROLL_SPEED_PERIODS[this.prevPointCalcTimes]!) return;
      // Makes the distance 0, and so the speed, after a rest.
      if (passed > REST) this.prevPoint = place;
      const { touchScrollSpeedLevel } = styles.PagingScrollView;
      // Units per millisecond, scaled by the style: 30 units in 60 milliseconds give 0.5 times the
      // level.
      this.deltaPoint = ((place - this.prevPoint) / passed) * touchScrollSpeedLevel;
      this.prevPointCalcTimes = Math.min(this.prevPointCalcTimes + 1, SCROLL_SPEED_PERIODS.length - 1);
    }
    this.prevPoint = place;
    this.prevPointTime = now;
  }

  private onWheel(amount: number): void {
    if (!amount || this.isMoving || !engineHooks.mayTakeInput(this)) return;
    if (this.autoScroll) {
      if (amount > 0) this.onNextPageListener();
      else this.onPrevPageListener();
      return;
    }
    const place = this.container[this.axis];
    // Only the sign of the wheel counts, so a strong turn goes no further than a weak one.
    // Positive amounts lead forward.
    const step = Math.sign(amount) * styles.PagingScrollView.wheelScrollSpeed;
    // Limited beforehand, because deltaMove() would refuse a step that overshoots. At the very end
    // the step becomes 0 and nothing moves.
    this.deltaMove(this.limit(place - step) - place, false);
  }

  // ---- moves

  private rest(): void {
    this.isMoving = false;
  }

  private roll(target: number, seconds: number, rate = 1): void {
    this.isMoving = true;
    const { x, y } = this.pointAt(target);
    const land = () => {
      this.calcCurrentPage();
      this.rest();
    };
    // This also drops the landing of an earlier move, whose rest() would otherwise clear isMoving
    // in the middle of this one.
    this.container.stopAllActions();
    this.container.runAction(sequence(moveTo(seconds, x, y).easing(easeOut(rate)), call(land)));
  }

  /**
   * The page argument only picks the destination. In paged mode the landing shows pages by
   * currentPage, so the owner has to set that itself; in free mode it is counted from the place
   * reached.
   */
  scrollToCurrentPage(instant = false, withSound = false, slow = false, page = this.currentPage): void {
    const { container } = this;
    const target = this.getCurrentPagePosition(page);
    const land = () => {
      container.setPosition(target);
      if (this.autoScroll) this.showCurrentPageOnly();
      else this.calcCurrentPage();
      this.rest();
      this.onScrolledToCurrentPage();
    };
    container.stopAllActions();
    if (instant) {
      land();
      return;
    }
    if (withSound) mirvane.audio.playSound(url('main', 'window_effect'));
    // The pages on the way must be visible before the container starts to move; the landing hides
    // the rest again.
    this.showPages({ x: target.x - container.x, y: target.y - container.y });
    this.isMoving = true;
    const seconds = slow ? styles.PagingScrollView.slowScroll.timeout : SNAP;
    container.runAction(sequence(moveTo(seconds, target.x, target.y), call(land)));
  }

  /**
   * The target is taken as it is, without limit(), so callers must pass one within the range. An
   * animated move first waits a second, and isMoving is set during that wait too.
   */
  scrollToPosition(target: Point, instant = false, seconds = 1): void {
    const { container } = this;
    const land = () => {
      container.setPosition(target);
      this.calcCurrentPage();
      this.rest();
    };
    container.stopAllActions();
    if (instant) {
      land();
      return;
    }
    this.showPages({ x: target.x - container.x, y: target.y - container.y });
    this.isMoving = true;
    container.runAction(sequence(delay(1), moveTo(seconds, target.x, target.y), call(land)));
  }

  /** Brings a place of the current page to where it is well seen. */
  scrollToPositionInPage(place: Point, instant = false): void {
    const { axis, container, currentPage, amountPages } = this;
    const size = this.isHorizontal() ? this.width : this.height;
    const part = this.isHorizontal() ? 0.5 : 0.2;
    // How far to scroll on, so that the place comes to the middle of a row or to a fifth of a
    // column's height. With a width of 400 and a place at -100, that is 200 - 100 = 100. Page 0
    // allows no negative way, which would pull the view back before its start.
    const way = currentPage === 0 ? Math.max(0, size * part + place[axis]) : size * part + place[axis];
    const target = Math.max(container[axis] - way, -(amountPages - 1) * size);
    const offset = this.isVertical() && target < 0 ? getSceneOffsetY() : 0;
    this.scrollToPosition({ ...this.getCurrentPagePosition(), [axis]: target + offset }, instant);
  }
}
