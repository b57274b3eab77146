import { styles } from '../../boot/base/styles.ts';
import {
  call,
  delay as delayAction,
  easeIn,
  hide,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import type { AdditionalView } from '../../map2d/view/boardViews.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import type { UnitView } from '../../map2d/view/UnitView.ts';
import { mirvane } from '../../mirvane.ts';
import { PrizeView } from './PrizeView.ts';

/** What a wrapped view may offer. */
interface Attachable {
  /** Starts whatever it does while it is shown. */
  runAnimation?(): void;
  beforeRemove?(): void;
}

const SHOW_SECONDS = 0.2;
const HIDE_SECONDS = 0.1;
const SMALL = 0.5;
const EASING = easeIn(2);

const STANDING = new Set(['timer', 'upgradable', 'site']);
/** What the player has just opened. */
const PANEL = 'info';

/** Keeps a view at a unit but above the units around it: it stands in the board's layer of animations. */
export class UnitAdditionalView extends Node implements AdditionalView {
  private basePosition: Point = { x: 0, y: 0 };
  private hidden = false;
  private mapView!: Map2dView;

  constructor(
    readonly unitView: UnitView,
    readonly content: Node & Attachable,
    readonly type: string,
  ) {
    super();
  }

  override build(): void {
    const { unitView, content: view } = this;
    this.baseScale = 1;
    const place = view.alignment
      ? view.calculatePositionRound(view.alignment, { x: 0, y: 0, ...unitView.getContentSize() })!
      : view.getPosition();
    const isOrder = unitView.unit.findComponent('MakesOrder') !== undefined;
    if (mirvane.config.name === 'zelvora' && isOrder && view instanceof PrizeView) {
      place.x += styles.UnitAdditionalView.makesorder.x;
      place.y += styles.UnitAdditionalView.makesorder.y;
    }
    view.alignment = undefined;
    view.setPosition(0, 0);
    this.basePosition = place;
    this.addChild(view);
    this.mapView = unitView.unit.game.map.getView()!;
    this.mapView.animations.addChild(this);
    this.updatePosition();
    this.hide(undefined, true);
  }

  /**
   * Lower ones are drawn over higher ones, and an open panel over all. Those that always stand there lie below, and there
   * the higher ones win.
   */
  updatePosition(): void {
    const { unitView, mapView, parent } = this;
    const place = unitView.convertToWorldSpace(this.basePosition);
    // A unit that is just being made will stand in its cell.
    const cell = unitView.parent ? undefined : unitView.getCell();
    if (cell) this.setPosition(cell.x + place.x, cell.y + place.y);
    else if (parent) this.setPosition(parent.convertToNodeSpace(place));
    const { height } = mapView;
    if (STANDING.has(this.type)) this.zOrder = this.y - 2 * height;
    else this.zOrder = (this.type === PANEL ? height : 0) - this.y;
  }

  show(done: () => void = () => {}, instant = false, delay = 0): void {
    this.updatePosition();
    const isInstant = instant || !this.hidden;
    this.hidden = false;
    this.stopAllActions();
    const finish = () => {
      done();
      this.content.runAnimation?.();
    };
    if (isInstant) {
      this.setScale(1);
      this.visible = true;
      finish();
      return;
    }
    this.setScale(SMALL);
    this.runAction(
      sequence(delayAction(delay), show(), scaleTo(SHOW_SECONDS, 1).easing(EASING), call(finish)),
    );
  }

  hide(done: () => void = () => {}, instant = false): void {
    const isInstant = instant || this.hidden;
    this.hidden = true;
    this.stopAllActions();
    if (isInstant) {
      this.visible = false;
      done();
      return;
    }
    this.setScale(1);
    this.runAction(sequence(scaleTo(HIDE_SECONDS, SMALL).easing(EASING), hide(), call(done)));
  }

  remove(instant: boolean): void {
    this.content.beforeRemove?.();
    this.hide(() => this.removeFromParent(), instant);
  }

  onCellSetVisible(visible: boolean): void {
    if (!visible) {
      this.stopAllActions();
      // Whoever keeps clear of it asks how large it will be.
      this.setScale(1);
      this.visible = false;
    } else if (this.hidden) this.hide(undefined, true);
    else this.show(undefined, true);
  }
}
