import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { hasSound } from '../../boot/resources/resolve.ts';
import { isPlayableAdvert } from '../../boot/shortcuts.ts';
import type { Action } from '../../engine/actions/Action.ts';
import { call, delay, moveTo, sequence } from '../../engine/actions/index.ts';
import type { Color } from '../../engine/Color.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { DRAG_THROTTLE, targetContainPoint } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Matrix } from '../../engine/transform.ts';
import { throttle } from '../../engine/util/callbacks.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { LateImage } from '../../framework/ui/views/LateImage.ts';
import type { Particles } from '../../framework/ui/views/Particles.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { CLICK_UNIT, gameEvent } from '../gameEvents.ts';
import { CELL_HEIGHT, CELL_WIDTH, round } from '../iso.ts';
import { LAYER_UNITS } from '../layers.ts';
import type { Unit } from '../Unit.ts';
import { type AdditionalView, boardViews } from './boardViews.ts';
import { makeSpine, makeTrail, TRAIL_PICTURE } from './effects.ts';
import { bindUnit } from './unitBinding.ts';
import { applyDefaultAnimation, getUnitAnimations, getUnitStyles, makeUnitImage } from './unitPictures.ts';
import { showPoints } from './unitPoints.ts';

const CLICK = url('main', 'click_effect');
const LANDING = url('merge', 'spawn_landing_effect');
const PRIZE_SHOWN = url('merge', 'prize_view_created_effect');
const DRAG_TRAIL = json('particle', 'particles_drag_json');

/** Seconds, and milliseconds for sounds. */
const PRIZE_DELAY = 0.1;
const PRIZE_SOUND_THROTTLE = 1000;
const MOVE_DURATION = 0.1;
const FALL_SOUND_DELAY = 0.23;
const FALL_SOUND_THROTTLE = 1500;
/** How far a body reaches from its foot, in cells: to each side, and up to the next row but one. What is large is broader. */
const BODY = { side: 0.3, largeSide: 0.45, up: 1.5 };

/** The picture, with what component views set on it. */
export type UnitPicture = (Sprite | Spine) & {
  basePosition?: Point;
  /** Its tint at rest. */
  normalColor?: Color;
};

/** All units share it: the drag of one is worked out at most so often. */
const moveThrottled = throttle(DRAG_THROTTLE, moveDragged);

function moveDragged(unit: Unit, touch: Touch): void {
  const view = unit.game.map.getView();
  if (!view) return;
  // Whoever is fed by hand has his mouth above the cell behind him, and a gate its arch.
  const acceptor = unit
    .findComponent('Draggable')
    ?.findAcceptorUnder((other) => other.onGetView()?.isBodyUnder(touch) ?? false);
  const cell = view.getCellByCoordinates(view.convertToNodeSpace(touch.location), true);
  const { x, y } = acceptor && !looksOutBehind(acceptor, unit, cell) ? acceptor : cell;
  unit.handleDragMove(x!, y!);
}

/** Whether the unit would merge there with one that is seen above the picture in front: then that one is meant. */
function looksOutBehind(front: Unit, dragged: Unit, point: Point): boolean {
  const [x, y] = [round(point.x), round(point.y)];
  const topOf = (unit: Unit | undefined) => {
    const view = unit?.onGetView();
    return view ? view.convertToWorldSpace({ x: 0, y: view.height }).y : 0;
  };
  return !!dragged.listMergeAtPoint(x, y) && topOf(dragged.game.map.getUnit(x, y)) > topOf(front);
}

/**
 * Shows a unit on the board and answers the finger that touches it. At rest it stands in the cell of its unit; while it
 * moves it is drawn above all cells, and what is attached to it always is.
 */
export class UnitView extends Node {
  sprite!: UnitPicture;
  readonly additionalViews = new Map<string, AdditionalView>();
  /** The trail behind a unit that flies or is dragged. */
  path: Particles | undefined;
  /** Brings a new unit to its cell. */
  flight: Action | undefined;
  /** While the unit leans towards those it would merge with. */
  animateMergeAction: Action | undefined;
  pointAnimation: Spine | undefined;

  constructor(readonly unit: Unit) {
    super();
  }

  override build(): void {
    const { unit } = this;
    const { minimalSize } = styles.UnitView;
    const { anchorX, anchorY } = getUnitStyles(unit);
    const sprite: UnitPicture = makeUnitImage(unit);
    this.sprite = sprite;
    this.setContentSize(
      Math.max(sprite.width, minimalSize.width),
      Math.max(sprite.height, minimalSize.height),
    );
    this.setAnchorPoint(0.5, anchorY);
    sprite.setAnchorPoint(anchorX, 0);
    sprite.setPosition(Math.round(this.width / 2), Math.round((this.height - sprite.height) / 2));
    sprite.basePosition = sprite.getPosition();
    this.addChild(sprite);
    if (sprite instanceof LateImage) sprite.onShown = () => this.showAdditionalViews();
    const center = unit.findComponent('MultiCell')?.getCenter();
    if (center) this.setPosition(center);

    bindUnit(unit, this);
    for (const component of unit.components) boardViews.addComponentViews(component, this);
    if (unit.prizes) this.scheduleOnce(() => this.showPrizeView(), PRIZE_DELAY);
    if (unit.points) showPoints(this);
  }

  // ---- what others ask

  /** The picture when it moves. */
  getAnimation(): Spine | undefined {
    const { sprite } = this;
    const picture = sprite instanceof LateImage ? sprite.shown : sprite;
    return picture instanceof Spine ? picture : undefined;
  }

  /** Also of a picture that is still to come. */
  setPictureSpeed(factor: number): void {
    const { sprite } = this;
    if (sprite instanceof LateImage || sprite instanceof Spine) sprite.setTimeScale(factor);
  }

  /** What the unit does all the time; also of a picture that is still to come. */
  setIdle(animation: string): void {
    const { sprite } = this;
    if (sprite instanceof LateImage || sprite instanceof Spine) sprite.setIdle(animation);
  }

  setImageOpacity(opacity: number): void {
    this.sprite.opacity = opacity;
  }

  /** In the middle of its cell, or of all its cells. */
  getRestingPlace(): Point {
    return this.unit.findComponent('MultiCell')?.getCenter() ?? { x: 0, y: 0 };
  }

  /** In its cell, wherever it is on its way there. */
  protected override restingMatrix(): Matrix {
    const cell = this.getCell();
    if (!cell) return super.restingMatrix();
    const { x, y } = this.getRestingPlace();
    const { x: left, y: bottom } = cell.convertToWorldSpace({
      x: x - this.anchorPlaceX(),
      y: y - this.anchorPlaceY(),
    });
    return { ...cell.worldMatrix(), x: left, y: bottom };
  }

  getCell(): Node | undefined {
    const { x, y } = this.unit;
    if (x === undefined || y === undefined) return undefined;
    return this.unit.game.map.getView()?.getCell(LAYER_UNITS, x, y);
  }

  /** The layer in which moving units are drawn. */
  getAnimationsLayer(): Node | undefined {
    return this.unit.game.map.getView()?.animations;
  }

  /** Nothing else may move it until it has landed. */
  isFlying(): boolean {
    return this.flight !== undefined && !this.flight.isDone();
  }

  override stopAllActions(): void {
    super.stopAllActions();
    this.animateMergeAction = undefined;
  }

  // ---- the finger

  checkTouchInside(touch: Touch): boolean {
    if (!this.isDisplayed()) return false;
    const factor = this.unit.isMultiCell() ? 2 : 1;
    const height = CELL_HEIGHT * factor;
    const bottom = Math.max(0, 0.25 * height - this.anchorY * this.height);
    const cell = { width: CELL_WIDTH * factor, height, padding: { bottom } };
    return targetContainPoint(this, this.convertToNodeSpace(touch.location), cell);
  }

  /** Whether a touch is on the middle of the picture, above its foot: beside and behind it, cells are free to be meant. */
  isBodyUnder({ location }: Touch): boolean {
    const { x, y } = this.convertToNodeSpace(location);
    const [factor, side] = this.unit.isMultiCell() ? [2, BODY.largeSide] : [1, BODY.side];
    const foot = this.anchorY * this.height;
    const top = Math.min(foot + BODY.up * CELL_HEIGHT * factor, this.height);
    const reach = Math.min(side * CELL_WIDTH * factor, this.width / 2);
    return y >= foot && y <= top && Math.abs(x - this.width / 2) <= reach;
  }

  handleClick(): void {
    const { unit } = this;
    if (unit.game.map.stopped || !unit.isOnBoard()) return;
    if (unit.handleClick()) {
      gameEvent(CLICK_UNIT, { affected: unit });
      boardViews.info.close();
      return;
    }
    mirvane.audio.playSound(CLICK);
    boardViews.info.squeezeAndDisplay(unit);
  }

  handleDragStart(): boolean {
    const { unit } = this;
    if (this.isFlying() || !unit.handleDragStart()) return false;
    boardViews.info.close();
    unit.hideAdditionalViews();
    const layer = this.getAnimationsLayer();
    if (layer) this.replaceParentSamePlace(layer);
    const hasTrail = (['Shine', 'Chest', 'Fruit'] as const).some((kind) => unit.findComponent(kind));
    if (hasTrail && !isPlayableAdvert()) this.addDragTrail();
    const spine = this.getAnimation();
    if (spine?.hasAnimation('fly')) {
      spine.setCompleteListener();
      spine.setAnimation(0, 'fly', true);
    }
    return true;
  }

  private addDragTrail(): void {
    const trail = makeTrail(DRAG_TRAIL, TRAIL_PICTURE);
    if (!trail) return;
    this.removePath();
    trail.setPosition(this.width / 2, this.height / 2);
    trail.setScale(1 / (this.unit.game.map.getScrollZoom() || 1));
    this.path = this.addChild(trail, -1);
  }

  handleDragMove(touch: Touch): void {
    this.followTouch(touch);
    moveDragged(this.unit, touch);
  }

  handleDragMoveThrottled(touch: Touch): void {
    this.followTouch(touch);
    moveThrottled(this.unit, touch);
  }

  private followTouch({ location }: Touch): void {
    if (!this.parent) return;
    const { x, y } = this.parent.convertToNodeSpace(location);
    this.setPosition(Math.round(x), Math.round(y));
  }

  handleDragEnd(): void {
    this.finishDrag();
    this.playFall();
    this.unit.handleDragEnd();
  }

  handleDragCancel(): void {
    this.finishDrag();
    this.unit.handleDragCancel();
  }

  private finishDrag(): void {
    const { unit } = this;
    this.markNormal();
    this.removePath();
    const spine = this.getAnimation();
    if (!spine?.hasAnimation('fly')) {
      unit.showAdditionalViews();
      return;
    }
    spine.setCompleteListenerOnce(() => {
      const idleSet = getUnitAnimations(unit);
      if (idleSet) spine.setIdleSet(idleSet);
      else spine.setAnimation(0, 'animation', true);
      unit.showAdditionalViews();
    });
    spine.setAnimation(0, 'fall');
  }

  private playFall(): void {
    const { unit, sprite } = this;
    const { tank, makesorder } = unit.getData();
    if (tank || makesorder) {
      if (mirvane.config.name === 'zelvora') mirvane.audio.playSound(LANDING);
      const word = `${unit.code}_fall`;
      // Heroes of other boards say nothing.
      if (hasSound('hero_sound', word)) {
        const fall = new PlaySound(url('hero_sound', word), { throttle: FALL_SOUND_THROTTLE });
        sprite.runAction(sequence(delay(FALL_SOUND_DELAY), fall));
      }
    }
    const skin = mirvane.skins.getSlot('unitMoveAnimation');
    if (!skin) return;
    const effect = makeSpine(skin.json);
    if (effect) {
      const top = sprite.y + (1 - sprite.anchorY) * sprite.height * sprite.scaleY;
      effect.setPosition(this.width / 2, top);
      effect.setCompleteListenerRemove();
      this.addChild(effect, skin.zOrder).setAnimation(0, 'animation');
    }
    if (skin.sound) mirvane.audio.playSound(skin.sound);
  }

  // ---- looks

  markNormal(): void {
    this.sprite.color = this.sprite.normalColor ?? styles.COLORS.WHITE;
  }

  markDragging(): void {
    this.sprite.color = styles.COLORS.DRAGGING_UNIT_COLOR;
  }

  markError(): void {
    this.sprite.color = styles.COLORS.COLOR_RED;
  }

  removePath(): void {
    this.path?.stop();
    this.path = undefined;
  }

  /** Stands in its cell after its first way there. */
  settle(): void {
    const spine = this.getAnimation();
    if (spine) applyDefaultAnimation(spine, this.unit);
    this.showPrizeView();
  }

  /** Goes to rest on the cell of its unit. */
  move(): void {
    const cell = this.getCell();
    if (!cell || !this.parent) return;
    const wasFlying = this.isFlying();
    this.replaceParentSamePlace(cell);
    const attached = this.listAdditionalViews();
    for (const view of attached) {
      view.replaceParentSamePlace(this);
      view.updatePosition();
    }
    this.setScale(1);
    this.visible = true;
    this.stopAllActions();
    this.removePath();
    const { x, y } = this.getRestingPlace();
    this.runAction(
      sequence(
        moveTo(MOVE_DURATION, x, y),
        call(() => {
          const layer = this.getAnimationsLayer();
          if (!layer) return;
          for (const view of attached) {
            if (view.parent !== this) continue;
            view.replaceParentSamePlace(layer);
            view.updatePosition();
          }
          if (wasFlying) this.settle();
          // Its appearance may have been cut short.
          else if (this.unit.prizes && !this.getAdditionalView('prize')) this.showPrizeView();
        }),
      ),
    );
  }

  onRemove(): void {
    this.removeAdditionalViews();
    this.removeFromParent();
  }

  // ---- what is attached

  insertAdditionalView(type: string, view: Node, instant = false): AdditionalView | undefined {
    this.removeAdditionalView(type, instant);
    const holder = boardViews.additional(this, view, type);
    if (!holder) return undefined;
    this.additionalViews.set(type, holder);
    if (this.isBare(type)) holder.hide(undefined, true);
    else holder.show(undefined, instant);
    return holder;
  }

  /** Nothing floats over a place where the picture is still to come, but for the panel that the player has opened. */
  private isBare(type: string): boolean {
    const { sprite, unit } = this;
    return unit.additionalViewsHidden || (type !== 'info' && sprite instanceof LateImage && !sprite.shown);
  }

  getAdditionalView(type: string): AdditionalView | undefined {
    return this.additionalViews.get(type);
  }

  listAdditionalViews(): AdditionalView[] {
    return [...this.additionalViews.values()];
  }

  removeAdditionalView(type: string, instant = false): AdditionalView | undefined {
    const view = this.additionalViews.get(type);
    this.additionalViews.delete(type);
    view?.remove(instant);
    return view;
  }

  removeAdditionalViews(): void {
    for (const type of [...this.additionalViews.keys()]) this.removeAdditionalView(type);
    boardViews.info.clear(this.unit);
  }

  showAdditionalViews(): void {
    for (const [type, view] of this.additionalViews) if (!this.isBare(type)) view.show();
  }

  hideAdditionalViews(instant = false): void {
    for (const view of this.listAdditionalViews()) view.hide(undefined, instant);
  }

  onCellSetVisible(visible: boolean): void {
    for (const view of this.additionalViews.values()) view.onCellSetVisible(visible);
  }

  showPrizeView(warning = false): void {
    if (!this.visible) return;
    const { unit } = this;
    this.removeAdditionalView('prize');
    const bubble =
      unit.prizes && boardViews.prize(unit.prizes, { warning, unit, onClick: () => this.handleClick() });
    if (!bubble) return;
    bubble.setPosition(this.width / 2, this.height);
    this.insertAdditionalView('prize', bubble);
    if (!mirvane.gameModes?.silentInfoView)
      mirvane.audio.playSound(PRIZE_SHOWN, { throttle: PRIZE_SOUND_THROTTLE });
  }

  updateCustomerMark(): void {
    if (!this.unit.customerMark) {
      this.removeAdditionalView('customerMark');
      return;
    }
    const mark = new Sprite(frame('merge', 'customer_check_mark_bg'));
    const tick = mark.addChild(new Sprite(frame('merge', 'customer_check_mark')));
    tick.setPosition(mark.width / 2, mark.height / 2);
    const place = mark.calculatePositionRound(styles.UnitView.mark, { x: 0, y: 0, ...this.getContentSize() });
    mark.setPosition(place!);
    this.insertAdditionalView('customerMark', mark);
  }
}
