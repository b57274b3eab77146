/*
 * Turns the events of a MergeAdvice into what the player sees on the board: a finger that taps or
 * drags, a bouncing arrow, lit units and units freed from what covers them. After start() has
 * subscribed, showHint() picks one kind of hint for a move, and hideHint() takes down whatever is
 * up. The fields remember what is shown at the moment, so a repeated hint does not light the same
 * units twice, and what was lit can be put out again. Fingers and arrows for cells live in the
 * animations layer of the map, those for buttons in the node of the button.
 */
import { styles } from '../../boot/base/styles.ts';
import { late } from '../../boot/resources/lateScripts.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Action } from '../../engine/actions/Action.ts';
import {
  easeInOut,
  fadeOut,
  moveBy,
  removeSelf,
  repeatForever,
  sequence,
} from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { type Point, type Rect, rectContains, rectGetCenter, rectUnion } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { Highlight } from '../../map2d/Highlight.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { mirvane } from '../../mirvane.ts';
import { ofJourneys } from '../game/ofJourneys.ts';
import type { AdviceMove } from './AdviceMove.ts';
import type { Covers } from './Covers.ts';
import { type AdviceTarget, findAdviceTarget } from './findAdviceTarget.ts';
import type { MergeAdvice } from './MergeAdvice.ts';

/** Whoever is led somewhere has opened a window, and so they are there. */
const overviews = late(() => import('./overlook.ts'));

/** Nothing is hidden on the first boards. */
const covering = late(() => import('./Covers.ts'));

/**
 * The arrow is added one below this, so the finger is drawn over it when both are in the
 * animations layer.
 */
export const ZORDER = 100;
const FADE = 0.2;
/** How the finger rests before it comes, while it holds something, and before it is gone. */
const PAUSES = { before: 0.2, holding: 0.3, after: 0.8 };
/**
 * One way of the bounce. There and back takes twice as long, 1 in all.
 */
const BOUNCE = 0.5;
/** The middle of the arrow is so far above a low unit, and its tip reaches into the picture. */
const LOW_ARROW = 25;
/** Far enough towards the middle for the bars to cover nothing. */
const INACTIVE_SCROLL = { duration: 2, visibleBox: { left: 0.3, right: 0.3, top: 0.5, bottom: 0.6 } };

type ArrowPlace = typeof styles.MergeAdviceView.skewArrow;

/** Shows a move with a finger, an arrow and lit units. */
export class MergeAdviceView {
  /** Points a second. */
  static readonly HINT_SPEED = 500;
  static readonly DRAG_SPEED = 250;

  /** As large as the room in which it bounces. */
  arrow: Node | undefined;
  /**
   * There is one at a time, as createFinger() removes the former. After letGo() the finger takes
   * itself away, so this may still hold one without a parent.
   */
  private hintFinger: FingerView | undefined;
  /** Where something is tapped, within the node that has the finger. */
  private hand: { parent: Node; room: Rect } | undefined;
  /**
   * While this is set, a repeated merge hint leaves the lit cluster as it is. hideHint() needs the
   * same unit to put the light out.
   */
  private mergeHintUnit: Unit | undefined;
  /**
   * Empty means that nothing is lit. As long as they are lit, they belong to each group that
   * uncover() passes on.
   */
  private highlightUnits: readonly Unit[] = [];
  /** The free cell on which something is to be put. */
  private litGround: Highlight | undefined;
  /**
   * Made by the first uncover() that finds the module there, and then kept, so that hideHint()
   * restores what this same object has uncovered.
   */
  private covers: Covers | undefined;
  /** What is pointed at. */
  private uncovered: readonly Unit[] = [];

  constructor(
    private readonly advice: MergeAdvice,
    readonly mapView: Map2dView,
  ) {}

  /** For as long as the board is shown. */
  start(): this {
    const { advice, mapView } = this;
    advice.on('showHint', (move) => this.showHint(move), mapView);
    advice.on('hideHint', (atOnce) => this.hideHint(atOnce), mapView);
    advice.on('stopArrowHint', (atOnce) => this.removeArrow(atOnce), mapView);
    advice.on('lookAt', (cell) => overviews.whenThere(({ lookAt }) => lookAt(mapView, cell)), mapView);
    advice.on(
      'overlook',
      (cells) => overviews.whenThere(({ overlook }) => overlook(mapView, cells)),
      mapView,
    );
    advice.on('scrollTo', (cell) => this.scrollTo(cell), mapView);
    // This is one slot and not a list of listeners: whoever assigns it later takes the place of
    // this view.
    mapView.map2d.onAddTarget = mapView.createListener((x, y) => this.pointAt({ x, y }));
    return this;
  }

  /** The player is led there. */
  private pointAt(cell: Point): void {
    // This has to come before the finger is made: a hideHint that the advice sent afterwards would
    // take the new finger away.
    this.advice.makeWay();
    const finger = this.createFinger(this.mapView.animations);
    this.uncover([cell]);
    // The array serves as a ticket. uncover() makes a new one for each call, so when this finger
    // goes, the cleaner covers the units again only if nothing else has been uncovered since.
    const { uncovered } = this;
    finger.addCleaner(() => {
      if (this.uncovered === uncovered) this.covers?.restore();
    });
    // No hand is noted for this finger, so getHand() answers undefined while it plays.
    finger.standardLoop({ fadeInPosition: this.centerOf(cell), delayOnBegin: true, runOnce: true });
  }

  private scrollTo(cell: Point): void {
    this.mapView.scroll?.runAction(new CellScrollAction(cell, INACTIVE_SCROLL).easing(easeInOut(2)));
  }

  /**
   * The first case that fits wins: a button in the open window, a button at the cell, units to
   * light, a merge, and last the bare cells. A move with none of these leaves what is shown
   * untouched.
   */
  showHint(move: AdviceMove): void {
    const { cells = [], resources, highlight, mergeCluster } = move;
    const window = mirvane.windows?.currentWindow();
    // With a window open, a move that names a place in it ends here even if no button is found, so
    // that no finger plays on the board behind. Without an open window the same move goes on to
    // the board.
    if (move.window && window) {
      const button = findAdviceTarget(window, [move.window]);
      if (button) this.showButtonHint(button);
      return;
    }
    const target = this.findTarget(move);
    if (target) {
      // Button hints make no arrow of their own, so one from an earlier hint would go on pointing
      // elsewhere.
      this.removeArrow();
      this.uncover(cells, middleOf(target));
      if (resources) this.showResourceHint(target, resources);
      else this.showButtonHint(target);
    } else if (highlight) this.showHighlight(move);
    else if (mergeCluster) this.showMergeHint(move);
    else if (cells.length > 0) {
      // Uncovering comes before the finger, since createFinger() removes the old finger, whose
      // cleaner would otherwise still find its own group and cover it again.
      this.uncover(cells);
      this.showCellHint(cells);
      this.createArrow(cells);
    }
  }

  /** The button that the move needs, if any. */
  findTarget({ cells: [cell] = [], unitView, fogView }: AdviceMove): AdviceTarget | undefined {
    // Only the first cell is looked at. If the move has a unitView and the cell has a view in the
    // unit layer, the answer comes from there, and the fog is not tried even when nothing is
    // found.
    if (!cell) return undefined;
    const { map2d } = this.mapView;
    const block = map2d.getFog(cell.x, cell.y)?.fogBlock as { onGetView?(): Node | undefined } | undefined;
    const fog = fogView && block?.onGetView?.();
    const place = unitView && this.mapView.getCell(LAYER_UNITS, cell.x, cell.y);
    if (place) return findAdviceTarget(place, unitView);
    return fog && findAdviceTarget(fog, fogView);
  }

  // ---- the finger

  createFinger(parent: Node): FingerView {
    // Taking the old finger out first keeps two from playing at once. The hand belonged to that
    // finger and its parent, so it is dropped, too, until tap() notes a new one.
    this.hintFinger?.removeFromParent();
    const finger = FingerView.create();
    finger.moveSpeed = MergeAdviceView.HINT_SPEED;
    this.hintFinger = finger;
    this.hand = undefined;
    return parent.addChild(finger, ZORDER);
  }

  /**
   * Lines up how a finger comes: a rest, fading in, pressing, a rest while it holds. The caller
   * adds what follows, a move or letGo(), so the order of the calls is the order of the play.
   */
  takeHold(finger: FingerView, point: Point): void {
    finger.delay(PAUSES.before);
    finger.fadeIn(point);
    finger.press();
    finger.delay(PAUSES.holding);
  }

  /**
   * The finger must already have a parent, because the room is kept in the coordinates of that
   * parent. Drags call takeHold() directly and so leave no hand behind.
   */
  private tap(finger: FingerView, point: Point): void {
    this.hand = { parent: finger.parent!, room: finger.getHandAt(point) };
    this.takeHold(finger, point);
  }

  /** What the finger covers that taps something, in the world. */
  getHand(): Rect | undefined {
    // Both corners are converted instead of taking over the width, as the parent may be scaled: at
    // a scale of 0.5 a room 80 wide is 40 wide in the world. Converting at each call also follows
    // a board that has been scrolled.
    if (!this.hand) return undefined;
    const { parent, room } = this.hand;
    const { x, y } = parent.convertToWorldSpace(room);
    const end = parent.convertToWorldSpace({ x: room.x + room.width, y: room.y + room.height });
    return { x, y, width: end.x - x, height: end.y - y };
  }

  /**
   * Has to come last, because the final step takes the finger out of its parent.
   */
  letGo(finger: FingerView): void {
    finger.unPress();
    finger.fadeOut();
    finger.delay(PAUSES.after);
    finger.runOnce(() => finger.removeFromParent());
  }

  centerOf({ x, y }: Point): Point {
    return this.mapView.getUnitCenterPos(x, y);
  }

  /**
   * One cell is tapped; with two, something is dragged from the first to the second, and further
   * cells are ignored. Without any, an older finger stays.
   */
  showCellHint([from, to]: readonly Point[]): void {
    if (!from) return;
    const finger = this.createFinger(this.mapView.animations);
    if (to) {
      this.takeHold(finger, this.centerOf(from));
      finger.moveTo(this.centerOf(to));
    } else this.tap(finger, this.centerOf(from));
    this.letGo(finger);
  }

  /**
   * The middle goes through world coordinates, because the finger may sit in an adviceParent whose
   * origin and scale differ from those of the target.
   */
  showButtonHint(target: AdviceTarget): void {
    const parent = target.adviceParent ?? target;
    const finger = this.createFinger(parent);
    this.tap(finger, parent.convertToNodeSpace(middleOf(target)));
    this.letGo(finger);
  }

  /** Only journeys have units over which something is dragged. */
  showResourceHint(target: AdviceTarget, units: readonly Unit[]): void {
    ofJourneys.showResourceHint?.(this, target, units);
  }

  // ---- lit units

  private showHighlight({ highlight = [], cells = [] }: AdviceMove): void {
    const { map2d } = this.mapView;
    // Units stay lit until hideHint(), so a repeat lights nothing anew. Cells without a unit are
    // skipped; if none had one, the list stays empty and the next hint tries again.
    if (this.highlightUnits.length === 0) {
      this.highlightUnits = highlight.flatMap(({ x, y }) => map2d.getUnit(x, y) ?? []);
      for (const unit of this.highlightUnits) unit.highlight();
    }
    // First, as a finger that makes way for the new one covers again what it has uncovered itself.
    this.uncover(cells);
    this.showCellHint(cells);
  }

  private showMergeHint({ mergeCluster = [], cells = [] }: AdviceMove): void {
    const [drop] = mergeCluster;
    const unit = drop && this.mapView.map2d.getUnit(drop.x, drop.y);
    // The unit on the first cell of the cluster carries the light for all of it. If that cell is
    // empty, nothing is lit or uncovered, but the finger and the arrow may still come.
    if (!this.mergeHintUnit && unit) {
      this.mergeHintUnit = unit;
      unit.highlightMerge([mergeCluster], { noMessage: true });
      this.uncover(mergeCluster);
    }
    // During the hint for an idle player the cluster alone is lit, without ground, finger or
    // arrow.
    if (this.advice.inactiveHintRunning) return;
    this.lightGround(cells);
    this.showCellHint(cells);
    // The cells of the move come first, so the arrow points at the unit to be dragged, and the
    // cluster counts among those it should not hide.
    this.createArrow([...cells, ...mergeCluster]);
  }

  private lightGround([from, to]: readonly Point[]): void {
    const { map2d } = this.mapView;
    const unit = from && map2d.getUnit(from.x, from.y);
    // Lights one cell at a time, and only for a drag of a unit to a cell where no unit stands.
    if (this.litGround || !unit || !to || map2d.getUnit(to.x, to.y)) return;
    this.litGround = new Highlight(to.x, to.y, { unit });
    map2d.onAdd(LAYER_UNITS, to.x, to.y, this.litGround);
  }

  private uncover(cells: readonly Point[], button?: Point): void {
    const { map2d } = this.mapView;
    const group = [...cells.flatMap(({ x, y }) => map2d.getUnitWithHead(x, y) ?? []), ...this.highlightUnits];
    // Set before the return below, so that pointAt() has its group to compare even where nothing
    // can be covered.
    this.uncovered = group;
    if (!covering.areThere()) return;
    covering.whenThere(({ Covers }) => {
      this.covers ??= new Covers(map2d);
      this.covers.uncover(group, button);
    });
  }

  // ---- the arrow

  /** Points at the first cell, from a side on which it hides none of the others. */
  private createArrow([cell, ...others]: readonly Point[]): void {
    // An arrow that is there stays where it is; removeArrow() has to come first if it is to point
    // elsewhere.
    if (this.arrow || !cell) return;
    const { map2d, animations } = this.mapView;
    const { straightArrow, skewArrow } = styles.MergeAdviceView;
    const unit = map2d.getUnit(cell.x, cell.y);
    const isCovered = unit?.prizes || unit?.onGetView()?.getAdditionalView('ingredients');
    const middles = others.flatMap(({ x, y }) => {
      const other = map2d.getUnit(x, y);
      const view = other !== unit && other?.onGetView();
      return view ? animations.convertToNodeSpace(rectGetCenter(view.sprite.getRestingBox())) : [];
    });
    // In order of preference. A unit with prizes or a view of ingredients gets no straight arrow.
    const places = [...(isCovered ? [] : [straightArrow]), skewArrow, mirrored(skewArrow)];
    const aimed = places.map((place) =>
      this.aimArrow(cell, place, place === straightArrow ? unit : undefined),
    );
    const clear = aimed.filter((each) => !middles.some((middle) => rectContains(each.room, middle)));
    // Takes the first arrow that hides no other unit and is on the screen, then one that merely
    // hides none, then simply the first. If a neighbour lies in the room of the straight one and
    // the skew one is beyond the edge, the mirrored one is taken. There are at least two places,
    // so the last resort exists.
    const { arrow, room, bounce } = clear.find((each) => this.isOnScreen(each.room)) ?? clear[0] ?? aimed[0]!;
    arrow.runAction(bounce);
    this.arrow = animations.addChild(new Node(), ZORDER - 1);
    this.arrow.setContentSize(room.width, room.height);
    this.arrow.setPosition(room.x, room.y);
    // removeArrow() fades this outer node, and the sprite inside fades only if the opacity is
    // handed down.
    this.arrow.cascadeOpacity = true;
    this.arrow.addChild(arrow);
    // From the coordinates of the layer to those of the new parent: an arrow at x 310 in a room
    // that begins at 280 goes to 30. The bounce moves by distances, so it is not disturbed.
    arrow.setPosition(arrow.x - room.x, arrow.y - room.y);
  }

  private isOnScreen(room: Rect): boolean {
    // Only the middle counts, and only sideways: an arrow may stick out by nearly half, or be
    // above the screen.
    const { x } = this.mapView.animations.convertToWorldSpace(rectGetCenter(room));
    return x > 0 && x < director.size.width;
  }

  /** An arrow at a cell, how it bounces, and the room that it takes. Straight ones come down on a low `unit`. */
  private aimArrow(cell: Point, place: ArrowPlace, unit?: Unit): { arrow: Node; room: Rect; bounce: Action } {
    const { rotation, offsetX, offsetY, deltaX, deltaY } = place;
    const arrow = new Sprite(frame('merge', 'tutorial_arrow'));
    const { x, y } = this.centerOf(cell);
    const top = unit && this.topOf(unit);
    // The lower of two heights wins. With a centre at 100 and an offsetY of 90 the arrow would be
    // at 190; a unit whose top is at 140 brings it down to 165, one with its top at 200 leaves it.
    // Infinity lets the first height win where no unit is given or it has no view.
    arrow.setPosition((top?.x ?? x) + offsetX, Math.min(y + offsetY, (top?.y ?? Infinity) + LOW_ARROW));
    arrow.rotation = rotation;
    const box = arrow.getBoundingBox();
    // The second move undoes the first exactly, so the arrow does not drift however long it
    // bounces. The room joins the boxes at both ends of this way.
    const move = (side: 1 | -1) => moveBy(BOUNCE, -side * deltaX, side * deltaY).easing(easeInOut(1.7));
    return {
      arrow,
      room: rectUnion(box, { ...box, x: box.x - deltaX, y: box.y + deltaY }),
      bounce: repeatForever(sequence(move(1), move(-1))),
    };
  }

  /** Of its picture, where that is in the middle. */
  private topOf(unit: Unit): Point | undefined {
    const box = unit.onGetView()?.sprite.getRestingBox();
    return (
      box && this.mapView.animations.convertToNodeSpace({ x: box.x + box.width / 2, y: box.y + box.height })
    );
  }

  removeArrow(atOnce = false): void {
    const { arrow } = this;
    // Cleared before the fade, so that createArrow() can put up a new one while the old one is
    // still vanishing.
    this.arrow = undefined;
    if (!arrow?.parent) return;
    if (atOnce) arrow.removeFromParent();
    else arrow.runAction(sequence(fadeOut(FADE), removeSelf()));
  }

  hideHint(atOnce = false): void {
    // The fields are emptied before anything is taken down, so whatever runs during the removal
    // finds no hint any more.
    const { hintFinger, mergeHintUnit, highlightUnits } = this;
    this.hintFinger = undefined;
    this.mergeHintUnit = undefined;
    this.highlightUnits = [];
    if (hintFinger?.parent) {
      // Otherwise the steps still lined up would go on during the fade. A finger that has not
      // appeared yet has nothing to fade and goes at once.
      hintFinger.clearActions();
      if (atOnce || !hintFinger.isDisplayed()) hintFinger.removeFromParent();
      else hintFinger.runAction(sequence(fadeOut(FADE), removeSelf()));
    }
    mergeHintUnit?.unhighlightMerge();
    this.covers?.restore();
    for (const unit of highlightUnits) unit.unhighlight();
    this.litGround?.remove();
    this.litGround = undefined;
    this.removeArrow();
  }
}

/**
 * Reflects a place at the vertical axis through the cell: a rotation of 30 with an offsetX of 40
 * becomes -30 and -40, while offsetY and deltaY stay.
 */
function mirrored({ rotation, offsetX, deltaX, ...heights }: ArrowPlace): ArrowPlace {
  return { ...heights, rotation: -rotation, offsetX: -offsetX, deltaX: -deltaX };
}

/**
 * The result is in world coordinates; it has to be converted before a node is placed with it.
 */
export function middleOf(node: Node): Point {
  return node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 });
}
