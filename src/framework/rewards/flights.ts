import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import {
  type Action,
  call,
  delay,
  easeInOut,
  removeSelf,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { once, wait } from '../../engine/util/callbacks.ts';
import type { TargetNode } from '../../features/hud/Aims.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { animateDelta } from '../ui/animations/AnimateDelta.ts';
import { animateCollect, animateJumpCollect } from '../ui/animations/animateCollect.ts';
import { CollectEffect } from '../ui/animations/CollectEffect.ts';
import { ScrollAction } from '../ui/scroll/ScrollAction.ts';
import { ScrollView } from '../ui/scroll/ScrollView.ts';
import {
  type AnimationKind,
  COLLECT_ANIMATION,
  JUMP_COLLECT_ANIMATION,
  NO_ANIMATION,
  SPAWN_UNITS_ANIMATION,
} from './animationKinds.ts';
import type { Reward } from './Reward.ts';

/** How one reward is seen on its way. */
export interface RewardFlight {
  /** Milliseconds until it sets off. */
  delay?: number;
  flyingAnimation?: AnimationKind;
  /** No amount rises where it comes from. */
  withoutDelta?: boolean;
  /** How much higher that amount stands. */
  deltaOffset?: number;
  /** Of the flying pictures. */
  beginScale?: number;
  /** Leaves a trail. */
  path?: boolean;
}

/** What rewards come out of: a picture, or something on the board. What has no view lets nothing fly. */
export type RewardSource = Node | Unit | FogTile | Point;

const BEGIN_SCALE = 0.6;
/** Seconds between the pictures of one reward. */
const STEP = 0.1;
const FIRST_SIZE = 0.5;
const JUMP_SIZE = 1.2;
/** Seconds until units come out of their picture, which grows before that. */
const SPAWN_DELAY = 0.4;
const SPAWN_GROWING = 0.2;
const GROWN = 1.3;
/** The board goes to a place that is waiting for the reward, with room around it. */
const SCROLL = { delay: 1, duration: 2, room: 0.4 };

/** Nothing happens for a reward of nothing: it never lands. */
export function fly(reward: Reward, from: RewardSource | undefined, options: RewardFlight = {}): void {
  if (!reward.getAmount()) return;
  const { delay: milliseconds = 0, beginScale = BEGIN_SCALE } = options;
  const seconds = milliseconds / 1000;
  const source = findView(from);
  const target = mirvane.aims.getTarget(reward.getFlyingTarget());
  const finish = () => reward.onAnimationFinished();
  if (!source?.parent || !target) {
    later(seconds, finish);
    return;
  }
  const isUnit = from !== undefined && 'code' in from;
  if (isUnit && !options.withoutDelta) {
    const { x, y, parent } = source;
    const rise = styles.Reward.sourceDelta.y + (options.deltaOffset ?? 0);
    reward.sourceDelta = { iconScale: beginScale, x, y: y + rise, parent };
  }
  const flight = { reward, source, target, seconds, finish, options };
  switch (chooseKind(reward, target, options, isUnit)) {
    case NO_ANIMATION:
      later(seconds, finish);
      break;
    case SPAWN_UNITS_ANIMATION:
      spawnUnits(flight);
      break;
    case JUMP_COLLECT_ANIMATION:
      jumpCollect(flight, isUnit);
      break;
    default:
      collect(flight);
  }
  if (target.aim?.scrollsToTarget?.()) scrollTo(target, seconds);
}

/** All of a list, one after another; answers the milliseconds until the last has set off. */
export function flyAll(
  rewards: readonly Reward[],
  from: RewardSource | undefined,
  options: RewardFlight = {},
): number {
  let { delay: milliseconds = 0 } = options;
  for (const [index, reward] of rewards.entries()) {
    fly(reward, from, {
      ...options,
      delay: milliseconds,
      deltaOffset: index * styles.RewardsList.deltaOffset,
    });
    milliseconds += 500 + 250 * reward.getFlyingAmount();
  }
  return milliseconds;
}

interface Flight {
  reward: Reward;
  source: Node;
  target: TargetNode;
  seconds: number;
  finish: () => void;
  options: RewardFlight;
}

function findView(from: RewardSource | undefined): Node | undefined {
  if (from instanceof Node) return from;
  return from && 'onGetView' in from ? from.onGetView() : undefined;
}

/** Without a scene nobody looks, and nobody waits. */
function later(seconds: number, finish: () => void): void {
  const scene = getRunningScene();
  if (scene) scene.runAction(sequence(delay(seconds), call(finish)));
  else finish();
}

function chooseKind(
  { row }: Reward,
  { aim }: TargetNode,
  { flyingAnimation }: RewardFlight,
  isUnit: boolean,
): AnimationKind {
  const kind = flyingAnimation ?? row.flyingAnimation ?? aim?.flyingAnimation ?? COLLECT_ANIMATION;
  // A unit stays on the board, whatever comes out of it.
  return kind === COLLECT_ANIMATION && isUnit ? JUMP_COLLECT_ANIMATION : kind;
}

/** Whatever becomes of the flying node: what it brings is the player's, and the counters follow. */
function land(node: Node, steps: readonly Action[], arrive: () => void): void {
  const scene = getRunningScene();
  const finish = once(arrive);
  node.runAction(sequence(...steps, call(finish), removeSelf())).whenOver(() => {
    // The counters of another scene know already.
    if (getRunningScene() === scene) finish();
  });
}

function collect({ source, target, seconds, finish, options }: Flight): void {
  source.stopAllActions();
  const flight = animateCollect(source, target, { path: options.path, adjustToTarget: true });
  land(source, [delay(seconds), flight], finish);
}

function jumpCollect({ reward, source, target, seconds, finish, options }: Flight, isUnit: boolean): void {
  const count = reward.getFlyingAmount();
  const { beginScale: scale = BEGIN_SCALE } = options;
  const arrive = wait(count, finish);
  // What comes out of the board stays below an open window.
  const movingNode =
    isUnit && mirvane.windows.list.length > 0 ? mirvane.scenes.getMovingNode(source) : undefined;
  for (let index = 0; index < count; index++) {
    const icon = reward.getSmallIcon();
    const size = icon.getScale() * scale;
    icon.setPosition(source.getPosition());
    icon.setScale(FIRST_SIZE * size);
    source.parent!.addChild(icon, 1 / (1 + index));
    icon.visible = false;
    const jump = animateJumpCollect(icon, target, {
      jumpScale: JUMP_SIZE * size,
      jumpOffset: index / count,
      collectScale: target.finalScale ?? size,
      movingNode,
    });
    const pause = seconds + STEP * (index + host.random());
    land(icon, [delay(pause), show(), jump], arrive);
  }
}

function spawnUnits({ reward, source, seconds, finish }: Flight): void {
  const layer = mirvane.scenes.getMovingNode();
  if (layer) source.replaceParentSamePlace(layer, { keepScale: true });
  const resting = source.getScale();
  source.stopAllActions();
  land(
    source,
    [
      delay(SPAWN_DELAY + seconds),
      scaleTo(SPAWN_GROWING, GROWN * resting),
      call(() => mirvane.boardRewards.spawnUnits(reward, source)),
      delay(SPAWN_GROWING),
    ],
    finish,
  );
}

function scrollTo(target: Node, seconds: number): void {
  let view: Node | null = target;
  while (view && !(view instanceof ScrollView)) view = view.parent;
  const { room, duration } = SCROLL;
  const visibleBox = { left: room, right: room, top: room, bottom: room };
  view?.runAction(
    sequence(
      delay(seconds + SCROLL.delay),
      new ScrollAction(target, { duration, visibleBox }).easing(easeInOut(2)),
    ),
  );
}

/** The amount rises where the reward came from, and where it has landed unless that counts by itself. */
export function showArrival(reward: Reward): void {
  const amount = reward.getAmount();
  if (!amount) return;
  const font = styles.FONTS.SCENE_ANIMATE_DELTA_TEXT;
  const { sourceDelta } = reward;
  if (sourceDelta) animateDelta(amount, { ...sourceDelta, icon: reward.getSmallIcon(), font });
  const target = mirvane.aims.getTarget(reward.getFlyingTarget());
  const { aim } = target ?? {};
  if (!target || aim?.noTargetDelta || [aim?.controls ?? []].flat()[0]?.startsWith('MenuBar')) return;
  getRunningScene()?.runAction(new CollectEffect(target));
  const sound = reward.row.arrivalSound?.(reward.value);
  if (sound) mirvane.audio.playSound(sound);
  if (!aim?.withoutDelta) animateDelta(amount, { parent: target, font, ...styles.Reward.sidebarDelta });
}
