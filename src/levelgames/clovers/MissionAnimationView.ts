/*
 * Lets collected things fly over the board, with views taken from a pool.
 * MissionAnimationView.show picks the class by mission type, then takes or creates one view for
 * each item and gives it the flight. The class sets picture and path; at the end of the path the
 * view removes itself and returns to the pool.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import {
  bezierTo,
  call,
  delay,
  easeIn,
  fadeOut,
  moveBy,
  parallel,
  rotateBy,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { nodePool } from '../../engine/nodePool.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';

export interface MissionFlight {
  beginPos: Point;
  /** Clovers find their own way. */
  targetPos?: Point;
  /**
   * The scales fall back on one another: final on target, target on begin, and begin on 1.
   */
  beginScale?: number;
  targetScale?: number;
  finalScale?: number;
  icon?: Picture;
  /** How many set off together, and which of them this one is. */
  amount?: number;
  /**
   * Set by show, counting from 0; a value from the caller is overwritten.
   */
  id?: number;
  callback?(): void;
}

const ZORDER = 100;
/** Seconds between two clovers, and in which all have set off. */
const GAP = 0.2;
const ALL = 3;
const SOUND = { throttle: 20 };

/** Something that was collected for a tournament flies over the board. */
export abstract class MissionAnimationView extends Node {
  readonly usePool = true;
  protected readonly clover = new Sprite();

  protected abstract getPicture(flight: MissionFlight): Picture;
  protected abstract fly(flight: MissionFlight): void;

  /** Kinds of missions that collect nothing of the sort let nothing fly. */
  static show(type: MissionType, parent: Node, flight: MissionFlight): void {
    const Kind = KINDS.get(type);
    if (!Kind) return;
    for (let id = 0; id < (flight.amount ?? 1); id++) {
      const view = nodePool.take(Kind) ?? Kind.create();
      view.stopListeners = false;
      parent.addChild(view, ZORDER);
      view.initialize({ ...flight, id });
    }
  }

  override build(): void {
    // Makes the fade of the view reach the sprite inside it.
    this.cascadeOpacity = true;
    this.clover.setScale(styles.MissionAnimationView.scale);
    this.addChild(this.clover);
  }

  initialize(flight: MissionFlight): void {
    this.clover.setSpriteFrame(this.getPicture(flight));
    // A pooled view may come back faded out and turned, so both are reset. Position is set here
    // too, while scale is left to fly.
    this.opacity = 255;
    this.rotation = 0;
    this.setPosition(flight.beginPos);
    this.fly(flight);
  }

  remove(): void {
    this.removeFromParent();
    // From here on the view may be taken for another flight, so it must not be touched again.
    nodePool.put(this);
  }
}

/** Springs up to one side, and fades. */
export class MissionAnimationCloverView extends MissionAnimationView {
  protected override getPicture(): Picture {
    return frame('tournament_icon', 'fly_clover_png');
  }

  protected override fly({ beginPos: { x, y }, amount = 1, id = 0 }: MissionFlight): void {
    const { bezierLength: length } = styles.MissionAnimationView;
    const drawn = length * host.random();
    // Keeps the clover from going straight up. With a length of 100, a draw of 30 becomes -70 and
    // a draw of 80 stays 80, so the shift is at least half the length to either side.
    const side = drawn < length / 2 ? drawn - length : drawn;
    const end = { x: x + side, y: y - 2 * length };
    const first = { x, y: y + length * (1.5 + 0.5 * host.random()) };
    this.setScale(0);
    const start = call(() => mirvane.audio.playSound(url('tournament', 'boom_effect'), SOUND));
    // The fade fills the last half second of the two-second path, so the clover is gone when it is
    // removed.
    const flight = parallel(
      scaleTo(0.3, 0.8),
      bezierTo(2, [first, { x: end.x, y: end.y + length }, end]),
      rotateBy(2, side > 0 ? 360 : -360),
      sequence(delay(1.5), fadeOut(0.5)),
    );
    // Five clovers start 0.2 seconds apart. Thirty would take too long that way, so they start 0.1
    // apart and the last sets off after 2.9 seconds.
    const wait = delay(id * Math.min(GAP, ALL / amount));
    this.runAction(
      sequence(
        wait,
        start,
        flight,
        call(() => this.remove()),
      ),
    );
  }
}

/** Rises, and flies to where it is counted. Each of several begins a little higher. */
abstract class FlyToView extends MissionAnimationView {
  protected override fly({ beginPos, targetPos, id = 0, callback, ...scales }: MissionFlight): void {
    const { flySpeed, flyTo, upY } = styles.MissionAnimationView;
    const { beginScale = 1, targetScale = beginScale, finalScale = targetScale } = scales;
    // This is where the rise ends. With upY at 10, the view with id 0 rises from 0 to 10 above
    // beginPos, and the one with id 2 from 20 to 30.
    const from = { x: beginPos.x, y: beginPos.y + upY * (id + 1) };
    const to = targetPos ?? from;
    const second = { x: to.x, y: to.y + flyTo.second.y };
    const first = { x: (from.x + second.x) / 2, y: (from.y + second.y) / 2 + flyTo.first.y };
    // A rough length of the curve, for an even speed: the straight way with both bends added to
    // its height. With 120 across, 40 up and bends of 30 and 20 it is 150, so a speed of 300 gives
    // half a second.
    const way = Math.hypot(to.x - from.x, Math.abs(to.y - from.y) + flyTo.first.y + flyTo.second.y);
    const seconds = way / flySpeed;
    this.setPosition(from.x, from.y - upY);
    this.setScale(beginScale);
    const arrive = call(() => {
      mirvane.audio.playSound(url('tournament', 'cell_collect_effect'), SOUND);
      // The view goes back to the pool before the callback runs, so a flight started there can
      // already use it again.
      this.remove();
      callback?.();
    });
    this.runAction(
      sequence(
        parallel(scaleTo(0.3, targetScale), moveBy(0.3, 0, upY)),
        parallel(scaleTo(seconds, finalScale), bezierTo(seconds, [first, second, to]).easing(easeIn(1))),
        arrive,
      ),
    );
  }
}

export class MissionAnimationRoseView extends FlyToView {
  protected override getPicture({ icon }: MissionFlight): Picture {
    const type = String(missionTypes.TYPE_COLLECT_MARK);
    // The icon of the flight comes first, then the one of the skin, then the built-in rose.
    return (
      icon ?? mirvane.skins.getSlot('missionMarkIcon', { type }) ?? frame('tournament_icon', 'fly_rose_png')
    );
  }
}

export class MissionAnimationTulpanView extends FlyToView {
  protected override getPicture(): Picture {
    const type = String(missionTypes.TYPE_BURN_NEARBY);
    // Unlike the rose, this one takes no icon from the flight.
    return mirvane.skins.getSlot('missionIcon', { type }) ?? frame('tournament_icon', 'fly_tulip_png');
  }
}

/**
 * A mission type without an entry makes show return at once. The type asks for classes that can be
 * constructed, which keeps the abstract ones out.
 */
const KINDS = new Map<MissionType, (new () => MissionAnimationView) & { create(): MissionAnimationView }>([
  [missionTypes.TYPE_COMBO, MissionAnimationCloverView],
  [missionTypes.TYPE_COLLECT_MARK, MissionAnimationRoseView],
  [missionTypes.TYPE_BURN_NEARBY, MissionAnimationTulpanView],
]);
