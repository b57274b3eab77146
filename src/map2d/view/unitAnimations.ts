/*
 * Plays what a view shows when its unit appears, hints at a merge, merges or goes, as action
 * sequences run mostly on the view itself. A jump or flight across cells first takes the view out
 * of its cell with `lift`; a spawned unit comes back with `land`, while a merged or accepted one
 * is removed at the end of its flight. Functions that take over the view stop its running actions
 * first, so that two sequences do not pull at one position. `view.flight`, `view.path` and
 * `view.animateMergeAction` keep the running jump, its trail and the running hint on the view,
 * where later calls find them.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import {
  type Action,
  backIn,
  backOut,
  call,
  delay,
  easeIn,
  easeInOut,
  easeOut,
  fadeOut,
  hide,
  jumpTo,
  moveBy,
  moveTo,
  parallel,
  progress,
  removeSelf,
  repeatForever,
  rotateBy,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import { getDistance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { once } from '../../engine/util/callbacks.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { JumpAnimation } from '../../framework/ui/animations/JumpAnimation.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { mirvane } from '../../mirvane.ts';
import type { SpawnViewOptions } from '../BoardGame.ts';
import { CELL_HEIGHT, IsoToScreen } from '../iso.ts';
import { LAYER_UNITS } from '../layers.ts';
import type { Unit } from '../Unit.ts';
import { makeSpine, makeTrail, playEffect, TRAIL_PICTURE } from './effects.ts';
import type { UnitView } from './UnitView.ts';
import { findOpenedPictures, makeUnitImage } from './unitPictures.ts';

// What a unit's view plays when the game changes the unit. Durations are in seconds.

const sound = (id: string) => new PlaySound(url('merge', id));
const LANDING = 'spawn_landing_effect';
const SPAWN_TRAIL = json('particle', 'particles_spawn_json');

const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
const length = ({ x, y }: Point) => Math.hypot(x, y);

const squeezing = () => sequence(scaleTo(0.1, 1.1, 0.9), scaleTo(0.1, 1));

/** Into the layer above the cells. */
function lift(view: UnitView, options?: { keepScale: boolean }): Node | undefined {
  // The layer is returned also when the view has no parent and so was not moved.
  const layer = view.getAnimationsLayer();
  if (layer && view.parent) view.replaceParentSamePlace(layer, options);
  return layer;
}

/** Back into the cell, where it stands exactly. */
function land(view: UnitView): void {
  // A view that lost its parent during the flight is not brought back.
  const cell = view.getCell();
  if (!cell || !view.parent) return;
  view.replaceParentSamePlace(cell);
  // The resting place is in the cell's space, so it is set only after the change of parent.
  view.setPosition(view.getRestingPlace());
}

// ---- appearing

function findStart(view: UnitView, source: unknown, { fromNode }: SpawnViewOptions): Point {
  // The source is a node here. If it or the view is outside the tree, nothing can be converted,
  // and the node's own numbers are taken as they are.
  if (fromNode) {
    const node = source as Node;
    return node.parent && view.parent ? view.getRelativeCoordinates(node) : { x: node.x, y: node.y };
  }
  const from = source as Unit;
  const { unit } = view;
  // The start is counted from the view's own cell, because the view still stands there: a source
  // in the same cell gives no offset but the half cell height added below.
  const way = IsoToScreen(from.x! - unit.x!, from.y! - unit.y!);
  const center = from.findComponent?.('MultiCell')?.getCenter();
  return { x: way.x + (center?.x ?? 0), y: way.y + CELL_HEIGHT / 2 + (center?.y ?? 0) };
}

/** Jumps out of its source onto its cell; the units of one batch follow one another. */
export function spawn(view: UnitView, source: unknown, index: number, options: SpawnViewOptions = {}): void {
  // Prepares the start in the cell's space, then lifts the view and lets it jump by the
  // difference.
  const { unit } = view;
  view.stopAllActions();
  if (!view.parent) {
    // Reported without breaking off the caller, so the other units of the batch still come.
    throwAsync(`spawned unit with removed view ${unit.code} ${unit.stage}`);
    return;
  }
  const { startScale = 0.3, startAnchors } = options;
  const scale = typeof startScale === 'number' ? { x: startScale, y: startScale } : startScale;
  const start = findStart(view, source, options);
  // Shifts the start so that the chosen point of the shrunken picture lies on it. A view 100 high
  // with anchorY 0, scale 0.3 and a start anchor of 0.5 moves by 0.3 * 100 * (0 - 0.5) = -15,
  // which puts its middle on the start.
  if (startAnchors) {
    start.x += scale.x * view.width * (view.anchorX - startAnchors.anchorX);
    start.y += scale.y * view.height * (view.anchorY - startAnchors.anchorY);
  }
  // Taken before the view moves to its start and changes parent. The jump is relative, so the
  // difference still holds in the layer.
  const way = minus(view.getPosition(), start);
  view.setPosition(start);
  view.visible = false;
  const spine = view.getAnimation();
  const hasLanding = spine?.hasAnimation('landing');
  // The track is cleared at once, so the landing does not run off in the air; it is set again
  // after the touchdown. The empty call drops an earlier listener.
  if (hasLanding) {
    spine!.setCompleteListener();
    spine!.setAnimation(0, 'landing');
    spine!.clearTrack();
  }
  const layer = lift(view, { keepScale: true });
  const jump = (duration: number) =>
    parallel(
      scaleTo(duration, 1).easing(easeOut(2)),
      new JumpAnimation(duration, way, styles.UnitView.spawnHeight),
    );

  // Here the index does not count: the whole batch jumps at once, for 0.3 seconds, with neither
  // trail nor squeeze.
  if (mirvane.gameModes?.fastSpawnPrizes) {
    view.flight = view.runAction(
      sequence(
        show(),
        jump(0.3),
        sound(LANDING),
        call(() => land(view)),
      ),
    );
    return;
  }
  // The first unit starts at once, the fourth after 0.3 seconds. A longer way takes more time: 200
  // units need 0.6 * (0.5 + 0.2) = 0.42 seconds.
  view.flight = view.runAction(
    sequence(
      delay(0.1 * index),
      call(() => {
        view.visible = true;
        view.setScale(scale.x, scale.y);
        // Made only after the wait, when the view stands at its start and becomes visible. Without
        // a layer the unit jumps without a trail.
        const trail = layer && makeTrail(SPAWN_TRAIL, TRAIL_PICTURE);
        if (!trail) return;
        trail.setPosition(view.getPosition());
        layer.addChild(trail);
        trail.followTarget(view);
        // Kept so that `removePath` can end it, on landing or when another animation breaks off
        // the flight.
        view.path = trail;
      }),
      jump(0.6 * (0.5 + 0.001 * length(way))),
      sound(LANDING),
      call(() => {
        land(view);
        squeeze(view);
        view.removePath();
        // Without a landing animation the prize shows at once; otherwise `settle` waits until the
        // landing has played.
        if (!hasLanding) {
          view.showPrizeView();
          return;
        }
        spine!.setCompleteListenerOnce(() => view.settle());
        spine!.setAnimation(0, 'landing');
      }),
    ),
  );
}

/** The board scrolls to the unit, which then shows itself. The game goes on also when the unit is gone by then. */
export function showUp(view: UnitView, done: () => void = () => {}): void {
  // Calls `done` at once when there is no animation, scroll or parent to show it with, and
  // otherwise half a second after the animation ends.
  const spine = view.getAnimation();
  const scroll = view.unit.game.map.getView()?.scroll;
  const { parent, unit } = view;
  if (!spine?.hasAnimation('showup') || !scroll || !parent) {
    done();
    return;
  }
  // Both the cleaner and the timer may call it; the game must go on only once.
  const finish = once(done);
  view.addCleaner(() => finish());
  // Above the cells its neighbours do not cover it. The old parent was remembered before, to bring
  // it back.
  lift(view, { keepScale: true });
  scroll.runAction(
    parallel(
      new CellScrollAction({ x: unit.x!, y: unit.y! }, { duration: 1 }).easing(easeInOut(2)),
      sound(`showup_effect_${unit.code}_${unit.stage}`),
    ),
  );
  spine.setCompleteListenerOnce(() => {
    view.replaceParentSamePlace(parent, { keepScale: true });
    spine.setAnimation(0, 'idle', true);
    view.scheduleOnce(() => finish(), 0.5);
  });
  spine.setAnimation(0, 'showup');
}

/** A picture of the new unit flies into the library. */
export function showFresh(view: UnitView): void {
  const { parent } = view;
  if (!parent) return;
  // A separate picture flies, so the unit itself stays in its cell undisturbed.
  const image = makeUnitImage(view.unit, { preferStatic: true });
  image.setPosition(view.getPosition());
  image.visible = false;
  parent.addChild(image);
  const options = { path: true, adjustToTarget: true, collectEffect: true };
  image.runAction(
    sequence(
      delay(0.7),
      call(() => {
        // The flight is made only now, not when the sequence is built, so it starts from the state
        // of things after the wait.
        image.visible = true;
        image.runAction(sequence(animateCollect(image, 'unitsLibrary', options), removeSelf()));
      }),
    ),
  );
}

export function fogOpen(view: UnitView): void {
  view.runAction(sequence(scaleTo(0.2, 1.2).easing(easeOut(2)), scaleTo(0.3, 1).easing(easeInOut(2))));
}

export function squeeze(view: UnitView): void {
  view.runAction(squeezing());
}

/** It grows on the board, or is put there. */
export function playAddAnimation(view: UnitView): void {
  if (!view.parent) return;
  const above = json('buildable', 'buildable_above_json');
  playEffect(above, view.parent, view.getPosition(), { animation: 'animation_bonus', zOrder: 1 });
  // Hidden and small while the effect has its first 0.3 seconds, then it grows past its size to
  // 1.3 and settles at 1.
  view.visible = false;
  view.setScale(0.3);
  view.runAction(
    sequence(
      delay(0.3),
      new PlaySound(url('specialoffer', 'specialoffer_appearance_effect')),
      show(),
      scaleTo(0.4, 1.3),
      scaleTo(0.2, 1),
    ),
  );
}

/** The middle of the view in the space of its parent. */
function middleOf(view: UnitView): Point {
  // The way through world space takes the view's anchor and present scale into account. The view
  // must have a parent.
  return view.parent!.convertToNodeSpace(view.convertToWorldSpace({ x: view.width / 2, y: view.height / 2 }));
}

/**
 * Ends by removing the view, after 0.4 seconds, so whoever runs it gives the view up.
 */
const shrinking = () => sequence(scaleTo(0.2, 1.3), scaleTo(0.2, 0.5), removeSelf());

/** How a lid flies off: it goes on when its chest is gone. */
const LID = { x: 56, height: 260, turn: 250, seconds: 0.75 };

function throwLid(view: UnitView): void {
  // Without both pictures nothing flies off, and the chest just shrinks whole.
  const pictures = findOpenedPictures(view.unit);
  if (!pictures) return;
  const { sprite } = view;
  const [open, lid] = [pictures.open, pictures.lid].map((picture) => {
    const part = view.addChild(new Sprite(picture));
    // The parts are placed by their middle: a sprite with anchorX 0.5 needs no shift, one with
    // anchorX 0 needs half its width.
    part.setPosition(sprite.x + (0.5 - sprite.anchorX) * sprite.width, sprite.y + sprite.height / 2);
    return part;
  }) as [Sprite, Sprite];
  // The open chest stays a child of the view and shrinks with it, in place of the hidden sprite.
  open.zOrder = -1;
  sprite.visible = false;
  // Out of the view, or it would shrink and be removed together with it.
  lid.replaceParentSamePlace(view.parent!);
  lid.zOrder = 1;
  lid.runAction(
    sequence(
      parallel(
        new JumpAnimation(LID.seconds, { x: LID.x, y: -20 }, LID.height),
        rotateBy(LID.seconds, LID.turn),
        sequence(delay(LID.seconds * 0.6), fadeOut(LID.seconds * 0.4)),
      ),
      removeSelf(),
    ),
  );
}

/** A chest or a dish opens and is gone. */
export function playAppearance(view: UnitView): void {
  view.stopAllActions();
  view.removePath();
  if (!view.parent) return;
  // Before the shrinking starts, so that the lid leaves at the view's present size and place.
  throwLid(view);
  playEffect(json('merge', 'appearance_json'), view.parent, middleOf(view), { zOrder: -1 });
  view.removeAdditionalViews();
  view.runAction(shrinking());
}

// ---- merging

function directionTo(view: UnitView, target: Point): Point | undefined {
  const distance = view.unit.distanceTo(target);
  const board = view.unit.game.map.getView();
  const from = view.getCell();
  const to = board?.getCell(LAYER_UNITS, target.x, target.y);
  // Without a direction the hint only pulses. This also keeps the division below from a way of
  // zero length.
  if (distance === 0 || !from || !to) return undefined;
  const way = minus(to.getPosition(), from.getPosition());
  // The length of the way is divided out, so near targets all give a lean of the same size; those
  // more than 2 away give half of it.
  const factor = styles.UnitView.merge / length(way) / (distance > 2 ? 2 : 1);
  return { x: way.x * factor, y: way.y * factor };
}

/** The unit shows that it would merge: it pulses and leans towards the target. */
export function startAnimateMerge(view: UnitView, target: Point): void {
  // A hint that runs already is left alone until it is stopped. A flying unit gets none, since
  // both would move it.
  if (view.animateMergeAction || view.isFlying()) return;
  // The pulse takes 0.325 + 0.325 + 0.1 = 0.75 seconds. The moves and waits of both nudges add up
  // to the same, 0.33 + 0.2 + 0.22 and 0.45 + 0.2 + 0.1, so the two stay in step. Each nudge goes
  // as far back as forth, so repeating it does not carry the view away.
  const pulse = sequence(scaleTo(0.325, 1.03), scaleTo(0.325, 1), delay(0.1));
  const to = directionTo(view, target);
  let hint: Action = pulse;
  if (to) {
    // In automatic merging the unit draws back from the target first and then returns; otherwise
    // it leans towards it.
    const isAuto = mirvane.gameModes?.automerge && !view.unit.game.advice?.hintActive;
    const nudge = isAuto
      ? sequence(
          moveBy(0.33, -to.x, -to.y).easing(backOut),
          delay(0.2),
          moveBy(0.22, to.x, to.y).easing(backIn),
        )
      : sequence(
          sound('merge_hint'),
          moveBy(0.45, to.x, to.y).easing(backIn),
          moveBy(0.2, -to.x, -to.y).easing(easeOut(2)),
          delay(0.1),
        );
    hint = parallel(pulse, nudge);
  }
  view.animateMergeAction = view.runAction(repeatForever(hint));
}

export function stopAnimateMerge(view: UnitView, dragged: Unit): void {
  const { animateMergeAction } = view;
  if (!animateMergeAction) return;
  view.animateMergeAction = undefined;
  view.stopAction(animateMergeAction);
  // The hint may be stopped halfway, so the view glides back to its place. The dragged unit is
  // left out, as the drag decides where it is; its scale is restored all the same.
  const { x, y } = view.getRestingPlace();
  if (view.unit !== dragged) view.runAction(moveTo(0.1, x, y));
  view.runAction(scaleTo(0.1, 1));
}

/** Seconds from the drop until the whirl begins, and until the new unit comes out of it. */
const WHIRL = { start: 0.18, end: 0.62 };
/** How far a piece flies out, how large it is at most, and how often it goes round. */
const ORBIT = { x: 74, y: 40, height: 26, size: 62, turns: 1.3 };

/** Until the new unit comes, small pictures of the old ones whirl about its place. */
function whirl({ unit }: UnitView, layer: Node, place: Point, start: Point): void {
  const piece = makeUnitImage(unit, { preferStatic: true, still: true });
  const way = minus(start, place);
  // Those that came the same way follow one another.
  const angle = Math.atan2(way.y, way.x) + length(way) * 0.011;
  // Brings the longer side to 62: a picture of 124 by 100 gets 0.5. The 1 prevents a division by
  // zero for a picture without a size.
  const size = ORBIT.size / Math.max(piece.width, piece.height, 1);
  piece.visible = false;
  layer.addChild(piece);
  const fly = progress(WHIRL.end - WHIRL.start, 0, 1, (part) => {
    // Zero at both ends, so the piece comes out of the middle and returns there. The power puts
    // the farthest point a little before half time, at about 0.42.
    const out = Math.sin(Math.PI * part ** 0.8);
    const turn = angle + 2 * Math.PI * ORBIT.turns * part;
    piece.setPosition(
      place.x + Math.cos(turn) * ORBIT.x * out,
      place.y + Math.sin(turn) * ORBIT.y * out + ORBIT.height,
    );
    piece.setScale(size * (0.2 + 0.8 * out));
    piece.rotation = 200 * part;
  });
  // Runs on the piece in the layer, not on the view, which is gone after 0.3 seconds while the
  // whirl lasts until 0.62.
  piece.runAction(sequence(delay(WHIRL.start), show(), fly, removeSelf()));
}

/** Flies to the cell where its group gathers, and is gone. */
export function merge(view: UnitView, { x, y }: Point): void {
  // The hint may still be moving it back to its place in the cell.
  view.stopAllActions();
  const layer = lift(view);
  const cell = view.unit.game.map.getView()?.getCell(LAYER_UNITS, x, y);
  view.removeAdditionalViews();
  if (!layer || !cell) {
    // With nowhere to fly to, it goes at once, so that no merged unit is left on the board.
    view.removeFromParent();
    return;
  }
  const place = layer.convertToNodeSpace(cell.convertToWorldSpace());
  // Before the flight starts, as the view's present position decides the angle at which its piece
  // sets out.
  whirl(view, layer, place, view.getPosition());
  view.runAction(
    sequence(
      parallel(moveTo(0.3, place.x, place.y).easing(easeIn(2)), scaleTo(0.3, 0).easing(backIn)),
      removeSelf(),
    ),
  );
}

export function startDidMerged(view: UnitView): void {
  const { mergeAnimation } = styles.UnitView;
  // The light is behind what comes out of it.
  if (view.parent) playEffect(json('merge', 'merge_json'), view.parent, mergeAnimation, { zOrder: -1 });
}

/** A result of a merge pops up where the units met, or jumps from there to its cell. */
export function didMerged(view: UnitView, first: Unit, index: number): void {
  const { unit } = view;
  view.stopAllActions();
  view.removePath();
  view.visible = false;
  if (unit.x === first.x && unit.y === first.y) {
    // The 0.3 seconds are the time the old units need to fly in by `merge`.
    const wait = 0.3 + (mirvane.gameModes?.axemerge ? 0 : styles.UnitView.didMerge.delay);
    view.runAction(
      sequence(
        delay(wait),
        call(() => view.setScale(0.1)),
        show(),
        scaleTo(0.2, 1.2).easing(easeOut(2)),
        scaleTo(0.2, 1).easing(easeIn(2)),
        call(() => view.showPrizeView()),
      ),
    );
    return;
  }
  const start = IsoToScreen(first.x! - unit.x!, first.y! - unit.y!);
  const way = minus(view.getPosition(), start);
  // 100 units take 0.5 * (0.5 + 0.2) = 0.35 seconds; from 150 on it stays at 0.4.
  const duration = Math.min(0.5 * (0.5 + 0.002 * length(way)), 0.4);
  // The view jumps inside its own cell, from an offset back to its place, so it needs no `lift`
  // and `land`.
  view.flight = view.runAction(
    sequence(
      delay(0.5 + 0.1 * index),
      call(() => {
        view.setScale(0.5);
        view.visible = true;
        view.setPosition(start);
      }),
      parallel(
        scaleTo(duration, 1).easing(easeOut(2)),
        new JumpAnimation(duration, way, styles.UnitView.mergeSpawnHeight),
      ),
      squeezing(),
      call(() => view.showPrizeView()),
    ),
  );
}

// ---- disappearing

/** With `keep` the view shrinks by an animation of its own, and goes when the burst is over. */
export function playDestruction(view: UnitView, keep?: boolean, origin?: Unit): void {
  view.stopAllActions();
  view.removePath();
  // The view of the unit that caused it, if it has one, is where the shot starts.
  const gun = origin?.onGetView();
  if (gun) explodeByProjectile(view, gun);
  else explode(view, keep);
}

export function explode(view: UnitView, keep?: boolean): void {
  if (!view.parent) return;
  // With `keep` the end of the burst removes the view; otherwise the shrinking does so itself
  // after 0.4 seconds.
  playEffect(json('merge', 'destruction_json'), view.parent, middleOf(view), {
    done: () => view.removeFromParent(),
  });
  view.unit.findComponent('Grounded')?.remove();
  mirvane.audio.playSound(url('merge', 'unit_desturction_effect'));
  view.removeAdditionalViews();
  if (!keep) view.runAction(shrinking());
}

function explodeByProjectile(view: UnitView, gun: Node): void {
  const layer = mirvane.scenes.getMovingNode(view);
  const shot = makeSpine(json('ads_merge', 'merge_projectile'));
  if (layer && shot) {
    shot.setAnimation(0, 'idle', true);
    // A child of the gun first, so that its place counts from there, then moved to the layer to
    // fly on its own.
    gun.addChild(shot);
    shot.setPositionRound(styles.UnitView.projectile);
    shot.replaceParentSamePlace(layer);
    const { x, y } = layer.convertToNodeSpace(view.parent!.convertToWorldSpace(middleOf(view)));
    shot.runAction(sequence(moveTo(0.3, x, y).easing(easeInOut(1.4)), hide(), removeSelf()));
  }
  // Just before the shot's flight of 0.3 seconds ends. The unit bursts also when no shot could be
  // made.
  view.scheduleOnce(() => explode(view), 0.29);
}

/** Jumps into the unit that takes it in. */
export function getDnDAccepted(view: UnitView, acceptor: Unit): void {
  // The drop has sent it to its cell.
  view.stopAllActions();
  const layer = lift(view, { keepScale: true });
  const board = view.unit.game.map.getView();
  if (!layer || !board) {
    view.removeFromParent();
    return;
  }
  const { x, y } = board.getUnitCenterPos(acceptor.x!, acceptor.y!);
  const distance = getDistance(view.getPosition(), { x, y });
  // Grows with the distance but stays below half a second: 0.1 for no distance, 0.5 / 1.8 = 0.28
  // for 100.
  const duration = (0.004 * distance + 0.1) / (0.008 * distance + 1);
  view.removeAdditionalViews();
  view.runAction(
    sequence(
      jumpTo(duration, x, y, 0.3 * distance, 1),
      new PlaySound(url('main', 'fruit_fly_finish_effect')),
      removeSelf(),
    ),
  );
}
