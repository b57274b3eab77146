/*
 * Brings a new node down onto its target in a layer above the scene, shrinking from double size,
 * with sparks around it. The caller's `onDone` comes after 0.3 seconds, while the shrinking takes
 * 0.5, so it must not count on the node having landed.
 */
import { json, url } from '../../boot/resources/links.ts';
import { backOut, call, delay, removeSelf, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { once } from '../../engine/util/callbacks.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';

const ZORDER = 10;
const LARGE = 2;
const SECONDS = { shrink: 0.5, done: 0.3, stars: 1.3 };
const STARS_SPEED = 1.3;

export interface AppearOptions {
  /** Where it lands. */
  target: Node;
  /** Its size there. */
  scale: number;
  /** It stays. */
  keep?: true;
}

/** What a booster brings comes down to its place, large at first. The game goes on before it has landed. */
export function animateAppear(node: Node, { target, scale, keep }: AppearOptions, onDone: () => void): void {
  const done = once(onDone);
  const layer = mirvane.scenes.getMovingNode(target);
  // Without a place to fly in, the node stays as it is, but the caller still has to go on.
  if (!node.parent || !target.parent || !layer) {
    done();
    return;
  }
  node.replaceParentSamePlace(layer);
  node.zOrder = ZORDER;
  // The target's position is given in its own parent, so it goes through world coordinates into
  // the layer.
  node.setPosition(layer.convertToNodeSpace(target.parent.convertToWorldSpace(target.getPosition())));
  node.setScale(LARGE);
  node.runAction(
    sequence(
      scaleTo(SECONDS.shrink, scale).easing(backOut),
      new PlaySound(url('level_game', 'collect_coins_effect')),
      ...(keep ? [] : [removeSelf()]),
    ),
  );
  layer.runAction(sequence(delay(SECONDS.done), call(done)));
  // Needs the node's new parent and position, so it comes last.
  animateStars(node);
}

/** Sparks around something new. */
export function animateStars(node: Node): void {
  const stars = new Spine(json('boosters_before', 'boosters_before_json'));
  // Half a step lower in order, so the sparks lie just behind the node.
  node.parent!.addChild(stars, node.zOrder - 0.5).setPosition(node.getPosition());
  stars.setTimeScale(STARS_SPEED);
  stars.setAnimation(0, 'animation');
  stars.runAction(sequence(delay(SECONDS.stars), removeSelf()));
}
