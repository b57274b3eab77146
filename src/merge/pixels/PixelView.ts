/*
 * Shows one Pixel as an animated creature and turns touches into calls on it. The Pixel holds the
 * state and answers through the callbacks that build sets: a change of flying starts or stops the
 * updates, and dying plays the last animation or removes the node. While it flies, update moves
 * it, hides it off screen and now and then looks whether it has left for good. build must have run
 * before start, which sets the creature flying.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { scaleTo } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { rectOverlaps } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { onClick, onDrag } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { PushedElement } from '../pushing/PushingCollection.ts';
import type { Pixel, PixelCollecting } from './Pixel.ts';
import type { PixelType } from './PixelsSwarmConfig.ts';

/** Seconds before it may be given up, and between the looks whether it has left. */
const FLY_TIME = parseInterval('90 seconds') / 1000;
const CHECK_INTERVAL = 3;
const GROWING = 0.2;
/**
 * Types without an entry here, such as common and seasonitem, wear the skin 'standart'.
 */
const SKINS: Partial<Record<PixelType, string>> = { energy: 'energy', coins: 'coin', ads: 'telly' };

/** A creature that drifts over the board: a tap catches it, and it can be dragged aside. */
export class PixelView extends Node {
  private animation!: Spine;
  private pushing!: PushedElement;
  private collectPoint!: Node;
  /** Seconds in the air, and when to look next. */
  private flown = 0;
  /**
   * Counted in flown, which stands still while the creature is held, so dragging does not use up
   * its time.
   */
  private nextCheck = FLY_TIME;

  constructor(
    private readonly pixel: Pixel,
    private readonly game: Merge,
    private readonly board: Map2dView,
  ) {
    super();
  }

  private getStyles() {
    return mirvane.skins.getSlot('pixelView') ?? styles.PixelView;
  }

  override build(): void {
    const { pixel, game, board } = this;
    const { width, height, animation, collect, timeScale } = this.getStyles();
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.collectPoint = this.addChild(new Node());
    this.collectPoint.setPositionRound(collect);
    this.animation = this.addChild(new Spine(json('pixels', 'pixels_json')));
    this.animation.setPositionRound(animation);
    this.animation.setSkin(SKINS[pixel.type] ?? 'standart');
    // Gives each creature its own pace, so that a swarm does not move in step. With a base of 0.8
    // and a random part of 0.4 it lies between 0.8 and 1.2.
    this.animation.setTimeScale(timeScale.base + host.random() * timeScale.random);
    this.animation.setAnimation(0, 'animation', true);
    this.setPosition(board.alignInIsometricGrid(pixel.x, pixel.y));
    this.pushing = game.pushingComponent.add(this, 'pixels');

    const tap = onClick(this, () => pixel.collect(), { swallowTouches: false, ignoreOnTouchMoved: true });
    // Also a mere tap stays here: whatever lies below is not meant.
    const drag = onDrag(this, {
      followPointer: true,
      swallowTouches: true,
      onDragStart: () => {
        // Stops the drift under the finger; a creature that does not fly cannot be collected
        // either.
        pixel.setFlying(false);
        this.zOrder = 1;
        return true;
      },
      onDragEnd: () => {
        // setFlying does not look at dead, so without this check a dead creature would start to
        // move again.
        if (!pixel.dead) pixel.setFlying(true);
        this.zOrder = 0;
      },
    });
    // Needed both when the game stops and when the creature dies, whichever comes first.
    const stopListening = () => {
      tap.remove();
      drag.remove();
    };
    game.on('stop', stopListening, this);
    pixel.onFlyingChanged = this.createListener((isFlying) => this.changeFlying(isFlying));
    // Asked before it is known whether the prize finds a cell, so the answer must not change the
    // view.
    pixel.onAnimateCollect = () => this.collect();
    pixel.onDie = (hasFlownAway) => {
      // A caught creature stays on the board until its last animation ends, and must not take
      // touches in that time.
      stopListening();
      this.explode(hasFlownAway);
    };
  }

  start(): void {
    this.pixel.setFlying(true);
    this.setScale(0);
    this.runAction(scaleTo(GROWING, 1));
  }

  private changeFlying(isFlying: boolean): void {
    if (isFlying) {
      this.scheduleUpdate();
      this.pushing.resume();
    } else {
      this.unscheduleUpdate();
      this.pushing.pause();
    }
  }

  /** Swarms begin out of sight, and fly there as well. */
  override update(seconds: number): void {
    const { speed } = this.getStyles();
    this.setPosition(this.x + speed.x * seconds, this.y + speed.y * seconds);
    // Only the drawing stops off screen. The updates go on, or a creature that starts out of sight
    // would never arrive.
    this.visible = rectOverlaps(this.animation.getBoundingBoxToWorld(), { x: 0, y: 0, ...director.size });
    this.flown += seconds;
    if (this.flown < this.nextCheck) return;
    // Counted from the actual time of this look: one made at 90.02 seconds is followed by the next
    // at 93.02 or soon after.
    this.nextCheck = this.flown + CHECK_INTERVAL;
    if (this.hasLeft()) this.pixel.die(true);
  }

  /**
   * It leaves to the right or downwards, so only those two edges count. On a screen 1000 wide with
   * a distance of 100 it is gone beyond x 1100 or below y -100.
   */
  private hasLeft(): boolean {
    const { distanceDisappear } = this.getStyles();
    const { x, y } = this.parent!.convertToWorldSpace(this.getPosition());
    return x > director.size.width + distanceDisappear || y < -distanceDisappear;
  }

  private collect(): PixelCollecting {
    const isEnergy = this.pixel.type === 'energy';
    const sound = isEnergy
      ? url('pixels', 'pixel_energy_drop_effect')
      : url('pixels', 'pixel_collect_effect');
    return { source: this.collectPoint, fromNode: true, delay: this.getStyles().collect.delay, sound };
  }

  private explode(hasFlownAway: boolean): void {
    // Nobody sees a creature that has flown away, so it goes without an animation.
    if (hasFlownAway) {
      this.removeFromParent();
      return;
    }
    // Set before the animation starts, so that its end is sure to be noticed.
    this.animation.setCompleteListener(() => this.removeFromParent());
    this.animation.setAnimation(0, 'animation2');
  }
}
