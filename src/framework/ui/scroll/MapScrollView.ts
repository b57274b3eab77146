/*
 * Shows a window-sized part of a larger map and changes that part by drag, glide, wheel, pinch or
 * timed zoom. The view itself is scaled, and its content size is set to the window divided by the
 * zoom, while the container inside it is shifted to scroll. Touch steps are clipped, sampled and
 * applied by way of the scroll handler, which also moves the container from `update` once the
 * finger is gone. Changes of place end in `setContainerPosition`, which then has the children
 * outside the visible part hidden. The container needs its size before the first zoom, since the
 * limits are worked out from it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { call, progress, sequence } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import type { Point, Size } from '../../../engine/geometry.ts';
import { rectOverlaps } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { listenMouse, listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import type { TouchListener } from '../../../engine/input/TouchListener.ts';
import { Node } from '../../../engine/Node.ts';
import { throttle } from '../../../engine/util/callbacks.ts';
import { mirvane } from '../../../mirvane.ts';
import { listenPinch } from './listenPinch.ts';
import { MapScrollHandler } from './MapScrollHandler.ts';

const MAX_SCALE = 1.1;
const WHEEL_STEP = 0.05;
/** Milliseconds between tests of what can be seen. */
const VISIBILITY_THROTTLE = 25;
/**
 * Shared by the timed zooms, so that a new one finds and stops the one before.
 */
const ZOOM_TAG = 1;

/** A large map that fills the window: it is dragged with momentum and zoomed as a whole. */
export class MapScrollView extends Node {
  /** Holds the map's pictures; its position is the scroll position. */
  readonly container = new Node();
  readonly scrollHandler = new MapScrollHandler(this);
  zoom = 1;
  /**
   * Both listeners are set by `addControls` during `build`; they can't be read earlier.
   */
  private touchListener!: TouchListener;
  private pinchListener!: TouchListener;
  private readonly updateChildren = throttle(VISIBILITY_THROTTLE, () => this.checkChildrenVisibility());

  override build(): void {
    this.addChild(this.container);
    this.scheduleUpdate();
    this.addControls();
  }

  override update(seconds: number): void {
    super.update(seconds);
    this.scrollHandler.processAutoScroll(seconds);
  }

  // ---- zoom

  /** Over time, in milliseconds; a zoom under way ends. */
  zoomTo(options: { zoom: number; timeout: number; centerPoint?: Point; onComplete?(): void }): void {
    const { zoom, timeout, centerPoint, onComplete } = options;
    this.stopActionByTag(ZOOM_TAG);
    const action = sequence(
      progress(timeout / 1000, this.zoom, zoom, (value) => this.setZoom(value, centerPoint)),
      call(() => {
        // Without a centre, a call at the zoom already reached shifts nothing, because the visible
        // part has not grown.
        this.setZoom(zoom);
        onComplete?.();
      }),
    );
    action.tag = ZOOM_TAG;
    this.runAction(action);
  }

  /** The map covers the window at any zoom, and what is in the window's middle stays there. */
  setZoom(wanted: number, centerPoint?: Point): void {
    // A glide heads for a place reckoned at the old zoom and would pull the map away from the one
    // set here.
    this.scrollHandler.stopAutoScroll();
    const { size } = director;
    const { width, height } = this.container;
    // The smallest zoom at which the map still fills the window on both axes: 1000 / 2000 gives
    // 0.5, unless the style's minimum is higher.
    const least = Math.max(styles.MapScrollView.zoom.minScale, size.width / width, size.height / height);
    const zoom = Math.min(Math.max(wanted, least), MAX_SCALE);
    const old = this.zoom;
    this.zoom = zoom;
    this.setScale(zoom);
    // Has to precede `availableScrollPosition`, which reads the new width and height. Rounding up
    // keeps the scaled view from ending short of the window's edge.
    this.setContentSize2(Math.ceil(size.width / zoom), Math.ceil(size.height / zoom));

    const place = this.getContainerPosition();
    const shift = (window: number, map: number, center?: number) => {
      // How many more map units the window now shows. From zoom 1 to 0.5 a window of 1000 grows by
      // 1000, so a shift of 500 keeps the middle in place.
      const grown = Math.ceil(window / zoom) - Math.ceil(window / old);
      if (center === undefined) return grown / 2;
      // The centre is measured from the map's middle. With a map of 2000 and a window of 1000, a
      // centre of 700 reaches 700 + 500 - 1000 = 200 past the edge, and these 200 are taken off
      // the growth; for -700 they are added.
      const beyond = Math.max(0, Math.abs(center) + window / 2 - map / 2);
      return (grown - (center > 0 ? beyond : -beyond)) / 2;
    };
    const x = place.x + shift(size.width, width, centerPoint?.x);
    const y = place.y + shift(size.height, height, centerPoint?.y);
    // Zooming out uncovers more of the map even where the position stays the same, so the children
    // must be tested anyway.
    this.setContainerPosition(this.availableScrollPosition({ x, y }), zoom < old);
  }

  // ---- place

  setContainerSize(size: Size): void {
    this.container.setContentSize(size);
  }

  getContainerSize(): Size {
    return this.container.getContentSize();
  }

  getContainerPosition(): Point {
    return this.container.getPosition();
  }

  /** The nearest position at which the map covers the view. */
  availableScrollPosition({ x, y }: Point): Point {
    const { width, height } = this.container;
    // A map of 2000 in a view of 1000 may stand from -1000 to 0. If the map is the smaller one,
    // the outer `Math.min` settles on 0.
    return {
      x: Math.min(0, Math.max(x, this.width - width)),
      y: Math.min(0, Math.max(y, this.height - height)),
    };
  }

  setContainerPosition(position: Point, force = false): void {
    const { x, y } = this.container;
    if (position.x === x && position.y === y && !force) return;
    this.container.setPosition(position);
    this.updateChildren();
  }

  moveContainer({ x, y }: Point): void {
    this.setContainerPosition({ x: this.container.x + x, y: this.container.y + y });
  }

  // ---- what can be seen

  private checkChildrenVisibility(): void {
    for (const child of this.container.children) {
      const isSeen = this.isInContainer(child);
      if (isSeen !== child.visible) child.visible = isSeen;
    }
  }

  isInContainer(child: Node): boolean {
    const { x, y } = this.container;
    const { width, height } = styles.MapScrollView.visiblePadding;
    const box = child.getBoundingBox();
    // Both rectangles are in the container's own units: with the container at -100, the visible
    // part begins at 100.
    return rectOverlaps(
      { x: 0 - x, y: 0 - y, width: this.width, height: this.height },
      {
        x: box.x - width / 2,
        y: box.y - height / 2,
        width: box.width + width / 2,
        height: box.height + height / 2,
      },
    );
  }

  // ---- input

  /** While two fingers zoom, nothing on the map is tapped. */
  get pinchZooming(): boolean {
    return this.pinchListener.touches.length > 1;
  }

  private addControls(): void {
    listenMouse(this, {
      onScroll: ({ scrollY }) => {
        // Just the sign counts, so a large wheel amount zooms by the same 0.05 as a small one.
        if (scrollY !== 0 && engineHooks.mayTakeInput(this))
          this.setZoom(this.zoom + Math.sign(scrollY) * WHEEL_STEP);
      },
    });
    this.pinchListener = listenPinch(
      this,
      () => mirvane.meta.isControlEnabled(),
      (change) => this.setZoom(this.zoom + change),
    );
    this.touchListener = listenTouch(this, {
      onBegan: (touch) => this.onMapTouchBegan(touch),
      onMoved: (touch) => this.onMapTouchMoved(touch),
      onEnded: (touch) => this.onMapTouchEnded(touch),
      onCancelled: (touch) => this.onMapTouchEnded(touch),
    });
  }

  protected onMapTouchBegan(touch: Touch): boolean {
    if (!mirvane.meta.isControlEnabled()) return false;
    // A timed zoom runs on the view and not on the container, so this does not end it.
    this.container.stopAllActions();
    this.scrollHandler.handlePress();
    return this.hasTouch(touch);
  }

  protected onMapTouchMoved(touch: Touch): void {
    if (!mirvane.meta.isControlEnabled()) return;
    // Clipping comes before sampling: a finger that pushes on against an edge adds time but no
    // distance, and so no momentum.
    const step = this.scrollHandler.clip(this.getTouchStep(touch));
    this.scrollHandler.gatherMoveData(step);
    this.moveContainer(step);
  }

  protected onMapTouchEnded(touch: Touch): void {
    // The map stays with the finger that is left.
    if (!mirvane.meta.isControlEnabled() || this.touchListener.touches.length > 0) return;
    // The last step is sampled for the speed but does not move the map by itself.
    this.scrollHandler.handleRelease(this.getTouchStep(touch));
  }

  private getTouchStep({ location, previousLocation }: Touch): Point {
    // Both points are converted because the view is scaled: at zoom 0.5 a finger that moves 10
    // window units has to move the container by 20.
    const now = this.convertToNodeSpace(location);
    const before = this.convertToNodeSpace(previousLocation);
    return { x: now.x - before.x, y: now.y - before.y };
  }
}
