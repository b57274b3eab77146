/*
 * Draws a scrollable map from a data record, a picture and looping Spine layers, and lets
 * buildings on it be pointed at, scrolled to and tapped. The container gets its size first,
 * because picture and layers are placed by it. Buildings handed to showBuildings are kept by name
 * in one map, and removal, the pointing finger, scrolling, the search for a touched building and
 * the debug labels all read it. A tap is followed from touch to release and reaches the building's
 * onClick unless the finger strayed or pinched.
 */
import { resolutionScale } from '../../boot/base/resolution.ts';
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame, hasJson } from '../../boot/resources/resolve.ts';
import { call, delay, easeInOut, progress, sequence } from '../../engine/actions/index.ts';
import { getDistance, type Point } from '../../engine/geometry.ts';
import { listenKeys } from '../../engine/input/dispatcher.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { loader } from '../../engine/Loader.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { MapScrollView } from '../../framework/ui/scroll/MapScrollView.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';

const UNFOCUSED_ZOOM = 0.7;
/** A building of the place around the levels. */
export interface Building {
  name: string;
  x: number;
  y: number;
  /** It leaves the map when it is complete. */
  throwaway?: boolean;
  amountStages: number;
  isComplete(): boolean;
  canTouch(): boolean;
  onClick(): void;
  createView(): BuildingView;
}
export type BuildingView = Node & { highlight?(): void; unhighlight?(): void };

interface LayerPlace {
  width: number;
  height: number;
  x: number;
  y: number;
  zOrder?: number;
}
/**
 * The key 'map' has to be there, since build reads the size of the whole map from it. Layers are
 * looked up by id, and one without an entry lands in the middle with z-order 0.
 */
type MapData = Record<string, LayerPlace>;

const LAYERS = Array.from({ length: 31 }, (_, index) => `map_json${index}`);
const layer = composed(
  () => LAYERS.filter((id) => hasJson('world_map', id)),
  (id) => json('world_map', id),
);

/** Units a second, and the seconds of the shortest and the longest way. */
const SPEED = 1300;
const WAY = { least: 0.3, most: 0.7 };
/**
 * The part of the scroll's time after which the callback runs: for a scroll of 0.5 seconds that is
 * 0.225, while the map still moves.
 */
const ARRIVED = 0.45;
/** Units: from there on the finger moves the map. */
const LOST = 30;
const FINGER_ZORDER = 1000;

/** A place with buildings, larger than the window. */
export class WorldMap extends MapScrollView {
  /**
   * Names have to be unique: a second building of the same name would take over the entry, and the
   * first view could no longer be found or removed.
   */
  private readonly views = new Map<string, { building: Building; view: BuildingView }>();
  private touched: { building: Building; from: Point } | undefined;
  private target: FingerView | undefined;
  private readonly debugLabels: Node[] = [];

  override build(): void {
    super.build();
    const data = this.readData();
    const { width, height } = data.map!;
    this.setContainerSize({ width: width * resolutionScale, height: height * resolutionScale });
    this.addPicture();
    this.addLayers(data);
    this.setZoom(UNFOCUSED_ZOOM);
    if (mirvane.config.debugMode)
      listenKeys(this, {
        onPressed: (key) => key === 'b' && this.showIds(),
        onReleased: (key) => key === 'b' && this.hideIds(),
      });
  }

  private readData(): MapData {
    return loader.get<MapData>(bundles.world_map!.jsons.mapData!)!;
  }

  private addPicture(): void {
    if (!hasFrame('world_map', 'map')) return;
    const { width, height } = this.container;
    // Below the layers, which lie at 0 unless their data says otherwise, and below the buildings
    // at 1.
    const picture = this.container.addChild(new Sprite(frame('world_map', 'map')), -1);
    // Each axis has its own factor, so the picture fills the map even if its proportions differ.
    picture.setScale(width / picture.width, height / picture.height);
    picture.setPosition(width / 2, height / 2);
  }

  private addLayers(data: MapData): void {
    const { width, height } = this.container;
    for (const id of LAYERS.filter((each) => hasJson('world_map', each))) {
      const spine = new Spine(layer(id));
      const { x = 0, y = 0, zOrder = 0 } = data[id] ?? {};
      spine.setAnimation(0, 'animation', true);
      this.container.addChild(spine, zOrder);
      // Layer offsets count from the middle of the map and are scaled here, while showBuildings
      // uses the coordinates of buildings as they are.
      spine.setPosition(width / 2 + x * resolutionScale, height / 2 + y * resolutionScale);
    }
  }

  // ---- buildings

  /** Those in front cover those behind. */
  showBuildings(buildings: readonly Building[]): void {
    // Completeness is looked at only now; a throwaway building completed later stays until
    // removeBuilding is called.
    const shown = buildings.filter((building) => !building.throwaway || !building.isComplete());
    // All views share z-order 1, so the order of adding decides: y 900 is added before y 400, and
    // the lower one ends up in front.
    for (const building of [...shown].sort((a, b) => b.y - a.y)) {
      const view = this.container.addChild(building.createView(), 1);
      view.setPosition(building.x, building.y);
      this.views.set(building.name, { building, view });
    }
  }

  removeBuilding({ name }: Building): void {
    this.views.get(name)?.view.removeFromParent();
    this.views.delete(name);
  }

  /** Points at the building whose turn it is. */
  addTarget({ name }: Building): void {
    // There is one finger at most, and the old one goes even when the new building has no view.
    this.removeTarget();
    const view = this.views.get(name)?.view;
    if (!view) return;
    const finger = this.container.addChild(FingerView.create(), FINGER_ZORDER);
    finger.setPosition(view.getPosition());
    finger.standardLoop();
    mirvane.meta.registerControl('world_map_finger', (isShown) => {
      finger.visible = isShown;
    });
    this.target = finger;
  }

  removeTarget(): void {
    if (!this.target) return;
    this.target.removeFromParent();
    this.target = undefined;
    mirvane.meta.removeControl('world_map_finger');
  }

  highlight(view: BuildingView): void {
    view.highlight?.();
  }

  unhighlight(view: BuildingView): void {
    view.unhighlight?.();
  }

  // ---- scrolling

  /** Brings the building into the window's middle, as far as the map goes. */
  scrollTo({ name }: Building, instant = false, callback: () => void = () => {}): void {
    const { container, width, height } = this;
    const view = this.views.get(name)?.view;
    if (!view) {
      callback();
      return;
    }
    // The container moves against the building: in a window 1000 wide, a view at x 1400 asks for x
    // -900, before the limits of the map apply.
    const target = this.availableScrollPosition({ x: width / 2 - view.x, y: height / 2 - view.y });
    // The last goal counts.
    container.stopAllActions();
    this.scrollHandler.stopAutoScroll();
    if (instant) {
      this.setContainerPosition(target);
      callback();
      return;
    }
    const { meta } = mirvane;
    const { focus } = meta;
    if (!focus) meta.debugMessage('Trying to scroll without user focus!');
    const way = getDistance(container.getPosition(), target) / SPEED;
    // 130 units would take 0.1 seconds and get 0.3, 650 units take 0.5, and 2600 would take 2 and
    // get 0.7.
    const seconds = Math.min(Math.max(way, WAY.least), WAY.most);
    const from = container.getPosition();
    const move = progress(seconds, 0, 1, (part) =>
      this.setContainerPosition({
        x: from.x + (target.x - from.x) * part,
        y: from.y + (target.y - from.y) * part,
      }),
    );
    container.runAction(move.easing(easeInOut(2.5)));
    const arrive = () => {
      if (focus && meta.focus !== focus)
        throwAsync(`Trying to scroll without user focus! Focus: ${meta.focus} StartFocus: ${focus}`);
      callback();
    };
    // Runs on the map and not on the container, so a later scrollTo, which stops the container's
    // actions, does not swallow the callback of this one.
    this.runAction(sequence(delay(seconds * ARRIVED), call(arrive)));
  }

  // ---- the player's finger

  private findTouched(touch: Touch): Building | undefined {
    const hit = [...this.views.values()].filter(
      ({ building, view }) => view.visible && building.canTouch() && view.hasTouch(touch),
    );
    // At equal z-order the later entry wins, which is the one showBuildings put in front. Without
    // a hit the result is undefined.
    return hit.reduce<(typeof hit)[0] | undefined>(
      (best, each) => (best && best.view.zOrder > each.view.zOrder ? best : each),
      undefined,
    )?.building;
  }

  protected override onMapTouchBegan(touch: Touch): boolean {
    const isTaken = super.onMapTouchBegan(touch);
    const building = isTaken ? this.findTouched(touch) : undefined;
    this.touched = building && { building, from: touch.location };
    return isTaken;
  }

  protected override onMapTouchMoved(touch: Touch): void {
    super.onMapTouchMoved(touch);
    // Measured from where the touch began; once lost, the building stays lost even if the finger
    // returns.
    if (this.touched && getDistance(this.touched.from, touch.location) > LOST) this.touched = undefined;
  }

  protected override onMapTouchEnded(touch: Touch): void {
    super.onMapTouchEnded(touch);
    const { touched } = this;
    // Forgotten before the checks, so a pinch leaves nothing behind for the next release.
    this.touched = undefined;
    if (!touched || this.pinchZooming) return;
    this.scrollHandler.stopAutoScroll();
    touched.building.onClick();
  }

  // ---- for developers

  private showIds(): void {
    // A repeated key press must not stack a second set of labels.
    if (this.debugLabels.length > 0) return;
    for (const { building, view } of this.views.values()) {
      const text = `${building.name}\nStages: ${building.amountStages}`;
      const label = view.addChild(__generateNotLocalizedText(text, styles.FONTS.WHITE_TEXT), 1);
      label.setPosition(view.width / 2, view.height / 2);
      this.debugLabels.push(label);
    }
  }

  private hideIds(): void {
    // Emptying the list with splice is what lets showIds work again.
    for (const label of this.debugLabels.splice(0)) label.removeFromParent();
  }
}
