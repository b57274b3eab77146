/*
 * Shows a character as a skeleton and decides which of its animations may replace another. `build`
 * places and scales the actor and starts the idle loop. After that `animate` is the way in: it
 * refuses what may not interrupt, and otherwise records the running animation and its start, plays
 * it and returns to a resting loop at its end. A refused request is dropped, not queued.
 */
import { styles } from '../../boot/base/styles.ts';
import { call, delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import { Spine } from './views/Spine.ts';

const ANIMATIONS = {
  ENEMY_ATTACK: 'attack',
  ATTACK1: 'attack1',
  ATTACK2: 'attack2',
  ATTACK3: 'attack3',
  ATTACK4: 'attack4',
  IDLE: 'idle',
  HURT: 'hurt',
  HURT2: 'hurt2',
  DIE: 'die',
  DIE_IDLE: 'die_idle',
  HEAL: 'heal',
  REVIVE: 'revive',
} as const;

const attacks: string[] = [ANIMATIONS.ATTACK1, ANIMATIONS.ATTACK2, ANIMATIONS.ATTACK3, ANIMATIONS.ATTACK4];
const hurts: string[] = [ANIMATIONS.HURT, ANIMATIONS.HURT2];
const deaths: string[] = [ANIMATIONS.DIE, ANIMATIONS.DIE_IDLE];
/**
 * These interrupt whatever plays, though a dead actor still accepts 'revive' alone.
 */
const urgent: string[] = [...deaths, ANIMATIONS.REVIVE, ANIMATIONS.HEAL, ANIMATIONS.ENEMY_ATTACK];

/** A blow within this time after another one does not show. */
const HURT_PAUSE = 300;

interface ActorPlace {
  position?: Point;
  /** By wide mode. */
  wideModePositions?: readonly Point[];
}

export interface ActorOptions extends ActorPlace {
  size: Size;
  /** By the number of boosters that the running game offers. */
  boostersAmountPosition?: readonly ActorPlace[];
  /**
   * By wide mode, multiplied with `scaleX` and `scaleY`: 0.8 with a `scaleX` of -1 gives -0.8 by
   * 0.8, a mirrored actor.
   */
  scales?: readonly number[];
  scaleX?: number;
  scaleY?: number;
  spine: string;
  spineId?: string;
  /** From the actor's middle; without it the skeleton stands on the lower edge. */
  spinePosition?: Point;
  skin?: string;
  /** Sounds by animation. */
  sfx?: Record<string, string>;
}

export interface ActorAnimationOptions {
  noSFX?: boolean;
  /** Seconds. */
  sfxDelay?: number;
  /**
   * Loops after the animation in place of 'idle' or, after a death, 'die_idle'.
   */
  idleAnimation?: string;
  /**
   * Runs when the animation has ended and the resting loop has begun. A refused animation never
   * calls it.
   */
  callback?(): void;
}

/** A character who fights, gets hurt and recovers. */
export class Actor extends Node {
  static readonly ANIMATIONS = ANIMATIONS;
  /** How many boosters the running game offers; level games put their own function here. */
  static countBoosters = (): number => 0;

  readonly spine: Spine;
  readonly currSpine: string;
  readonly currSpineId?: string;
  readonly currSkin?: string;
  readonly currSfx: Record<string, string>;
  /**
   * Turns false as soon as a death begins, not when it ends.
   */
  alive = true;
  /** What plays now and may not be interrupted at will. */
  animationRunning: string | false = false;
  /**
   * In milliseconds, as `host.now()` gives it; it is compared with `HURT_PAUSE`.
   */
  animationStarted = 0;

  constructor(readonly options: ActorOptions) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.currSpine = options.spine;
    this.currSpineId = options.spineId;
    this.currSkin = options.skin;
    this.currSfx = options.sfx ?? {};
    this.spine = new Spine(options.spine);
  }

  override build(): void {
    const {
      size,
      boostersAmountPosition,
      scales,
      scaleX = 1,
      scaleY = 1,
      spinePosition,
      skin,
    } = this.options;
    const mode = engineHooks.wideMode();
    this.setContentSize(size);
    // A place for the current number of boosters replaces the general one as a whole. If it has no
    // position of its own, the one in the options is not used instead.
    const place = boostersAmountPosition?.[Actor.countBoosters()] ?? this.options;
    const position = place.wideModePositions?.[mode] ?? place.position;
    if (position) this.setPosition(position);
    const scale = scales?.[mode] ?? 1;
    // Kept apart from the current scale, so that `shake` knows what to return to.
    this.baseScaleX = scale * scaleX;
    this.baseScaleY = scale * scaleY;
    this.setScale(this.baseScaleX, this.baseScaleY);

    const { width, height } = size;
    // The offset is turned into the actor's own coordinates, which start at a corner: in a size of
    // 100 by 200, an offset of (0, -20) becomes (50, 80).
    if (spinePosition) this.spine.setPosition(width / 2 + spinePosition.x, height / 2 + spinePosition.y);
    else this.spine.setPosition(width / 2, 0);
    if (skin) this.spine.setSkin(skin);
    this.addChild(this.spine);
    this.spine.setAnimation(0, ANIMATIONS.IDLE, true);
  }

  /**
   * Squashes the actor for a moment, 7% wider and 7% lower, and lets it spring back. The scale is
   * reset first, since a shake cut off halfway would otherwise leave its distortion as the start
   * of the next. Other actions running on the actor stop too.
   */
  shake(): void {
    const { baseScaleX = 1, baseScaleY = 1 } = this;
    this.stopAllActions();
    this.setScale(baseScaleX, baseScaleY);
    this.runAction(
      sequence(scaleTo(0.1, 1.07 * baseScaleX, 0.93 * baseScaleY), scaleTo(0.05, baseScaleX, baseScaleY)),
    );
  }

  /** Plays an animation, unless what plays now goes first. */
  animate(name: string, { noSFX, sfxDelay, idleAnimation, callback }: ActorAnimationOptions = {}): void {
    // Stands before the question of urgency, or healing and attacks by 'attack' would stir a dead
    // actor. A second 'die' is refused here as well.
    if (!this.alive && name !== ANIMATIONS.REVIVE) return;
    if (!this.mayInterrupt(name)) return;
    // Set once the animation is accepted; 'revive' is not among the deaths, so it brings the actor
    // back to life.
    this.alive = !deaths.includes(name);
    if (!noSFX) this.playSound(name, sfxDelay);
    this.animationRunning = name;
    this.animationStarted = host.now();
    this.spine.setAnimation(0, name);
    // The listener removes itself before the resting loop starts, because a loop completes again
    // and again and would call back each time. With `animationRunning` cleared, the loop may be
    // interrupted by anything.
    this.spine.setCompleteListener(() => {
      this.animationRunning = false;
      this.spine.setCompleteListener();
      const rest = deaths.includes(name) ? ANIMATIONS.DIE_IDLE : ANIMATIONS.IDLE;
      this.spine.setAnimation(0, idleAnimation ?? rest, true);
      callback?.();
    });
  }

  /**
   * Blows are the one middle case: they cut short a numbered attack, or an earlier blow that began
   * more than 300 ms ago; at exactly 300 they are still refused. During 'heal' or 'revive' they do
   * not show. Attacks outside the urgent list wait for nothing and are refused while something
   * runs.
   */
  private mayInterrupt(name: string): boolean {
    const { animationRunning: running } = this;
    if (!running || urgent.includes(name)) return true;
    if (!hurts.includes(name)) return false;
    return (
      attacks.includes(running) ||
      (hurts.includes(running) && host.now() - this.animationStarted > HURT_PAUSE)
    );
  }

  /**
   * The default delay applies if none is given, while an explicit 0 is kept. The wait runs on the
   * skeleton and not on the actor, whose own actions `shake` stops.
   */
  private playSound(name: string, wait = styles.Actor.sfx.delay): void {
    const sound = this.currSfx[name];
    if (sound)
      this.spine.runAction(
        sequence(
          delay(wait),
          call(() => mirvane.audio.playSound(sound)),
        ),
      );
  }
}
