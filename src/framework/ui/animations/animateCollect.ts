import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import {
  type Action,
  call,
  delay,
  type Easing,
  parallel,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import type { TargetNode } from '../../../features/hud/Aims.ts';
import { mirvane } from '../../../mirvane.ts';
import { Particles } from '../views/Particles.ts';
import { AnimateDelta } from './AnimateDelta.ts';
import { CollectAnimation, type FlightOptions, SHORTEST_FLIGHT } from './CollectAnimation.ts';
import { CollectEffect } from './CollectEffect.ts';
import { JumpAnimation } from './JumpAnimation.ts';
import { PlaySound } from './PlaySound.ts';

/** A node, or the kinds of target that will do. */
export type FlightTarget = Node | string | readonly string[];

const ARRIVAL = url('main', 'exp_fly_finish_effect');
const BAG_ARRIVAL = url('main', 'win_reward_box_effect');
const TRAIL = json('particle', 'particles_collect_json');
const TRAIL_PICTURE = frame('game', 'particle_texture');
const JUMP = url('main', 'coins_drop_effect');

/** The flying picture grows to this size on the first part of its way. */
const GROWN = 1.3;
const GROWING = 0.4;
const JUMP_SECONDS = 0.4;
const JUMP_SOUND_DELAY = 0.3;

export interface CollectOptions extends FlightOptions {
  /** Seconds; from the length of the way when not given. */
  duration?: number;
  /** The scale on arrival. */
  scale?: number;
  /** Shrinks to the target's size. */
  adjustToTarget?: boolean;
  easing?: Easing;
  /** Leaves a trail. */
  path?: boolean;
  sound?: string;
  /** The target pulses. */
  collectEffect?: boolean;
  /** The target shows this amount. */
  collectDelta?: number | string;
  /** Stays with its parent until the action starts. */
  replaceParentOnStart?: boolean;
}

/** The resting scale that the node will have in the layer, where it keeps its size on screen. */
function restingScaleIn(node: Node, layer: Node | undefined): Point {
  const inLayer = layer ? node.adjustScaleTo(layer) : { x: node.scaleX, y: node.scaleY };
  const x = node.baseScaleX || node.baseScale;
  const y = node.baseScaleY || node.baseScale;
  return {
    x: x && node.scaleX ? (inLayer.x * x) / Math.abs(node.scaleX) : inLayer.x,
    y: y && node.scaleY ? (inLayer.y * y) / Math.abs(node.scaleY) : inLayer.y,
  };
}

/** What glitters behind a node on its way, in the layer of its parent. */
export function addTrail(node: Node, parent: Node | null): void {
  if (!parent?.isRunning || !mirvane.bundleLoader.isLoaded('particle')) return;
  const trail = new Particles(TRAIL, TRAIL_PICTURE);
  trail.setPosition(parent.convertToNodeSpace(node.parent!.convertToWorldSpace(node.getCenterPos())));
  parent.addChild(trail);
  trail.followTarget(node);
}

/**
 * The flight of a won thing to where it is counted. The node moves to the layer of flying things; its owner runs the
 * action on it. Without a target in reach it stays where it is for the time of a short flight.
 */
export function animateCollect(node: Node, to: FlightTarget, options: CollectOptions = {}): Action {
  const target: TargetNode | undefined = mirvane.aims.getTarget(to);
  if (!target) return delay(SHORTEST_FLIGHT);
  const layer = mirvane.scenes.getMovingNode(target);
  const { parent } = node;
  const rest = restingScaleIn(node, layer);
  const steps: Action[] = [];
  if (layer && parent) {
    const moveOver = () => node.replaceParentSamePlace(layer, { keepScale: true });
    if (options.replaceParentOnStart) steps.push(call(moveOver));
    else moveOver();
  }

  const { duration = CollectAnimation.calcDuration(node, target, options), adjustToTarget } = options;
  const fit = Math.min(target.width / node.width || 1, target.height / node.height || 1, 1);
  const end = options.scale ?? (adjustToTarget ? fit : undefined);
  if (options.path) steps.push(call(() => addTrail(node, parent)));
  steps.push(
    call(() => mirvane.aims.showTarget(target)),
    parallel(
      new CollectAnimation(duration, target, options).easing(options.easing),
      sequence(
        scaleTo(duration * GROWING, GROWN * rest.x, GROWN * rest.y),
        scaleTo(duration * (1 - GROWING), end ?? rest.x, end ?? rest.y),
      ),
    ),
    new PlaySound(options.sound ?? (target.aim?.treasureBag ? BAG_ARRIVAL : ARRIVAL), { throttle: 0 }),
  );
  if (options.collectEffect) steps.push(new CollectEffect(target));
  if (options.collectDelta)
    steps.push(new AnimateDelta(target, options.collectDelta, styles.Reward.sidebarDelta));
  return sequence(...steps);
}

export interface JumpCollectOptions extends Omit<FlightOptions, 'jump'> {
  /** The layer to fly in. */
  movingNode?: Node;
  /** Seconds of the flight itself. */
  duration?: number;
  jumpScale?: number;
  collectScale?: number;
  /** To both sides when not given. */
  jumpSide?: 'left' | 'right';
  /** How far aside, 0 to 1. */
  jumpOffset?: number;
  /** Seconds of rest between jump and flight. */
  collectDelay?: number;
  collectSound?: string;
  collectEffect?: boolean;
}

/** The thing jumps aside, rests, and then flies to where it is counted. */
export function animateJumpCollect(node: Node, to: FlightTarget, options: JumpCollectOptions = {}): Action {
  const target = mirvane.aims.getTarget(to);
  if (!target) return delay(JUMP_SECONDS + SHORTEST_FLIGHT);
  const layer = options.movingNode ?? mirvane.scenes.getMovingNode(target);
  if (layer && node.parent) node.replaceParentSamePlace(layer, { keepScale: true });

  const flight = { ...options, jump: true };
  const { duration = CollectAnimation.calcDuration(node, target, flight) } = options;
  const { jumpScale = 1.2 * node.scaleX, collectScale = node.scaleX, jumpSide, jumpOffset = 0 } = options;
  const table = styles.AnimateJumpCollect;
  const { x1, x2, y1, y2 } = table[jumpSide ?? 'both'];
  const offset = { x: x1 + (x2 - x1) * jumpOffset, y: y1 + host.random() * (y2 - y1) };
  const steps: Action[] = [
    call(() => mirvane.aims.showTarget(target)),
    parallel(
      new JumpAnimation(JUMP_SECONDS, offset, table.height),
      scaleTo(JUMP_SECONDS, jumpScale),
      sequence(delay(JUMP_SOUND_DELAY), new PlaySound(JUMP)),
    ),
    delay(options.collectDelay ?? 0),
    parallel(new CollectAnimation(duration, target, flight), scaleTo(duration, collectScale)),
    new PlaySound(options.collectSound ?? ARRIVAL),
  ];
  if (options.collectEffect) steps.push(new CollectEffect(target));
  return sequence(...steps);
}
