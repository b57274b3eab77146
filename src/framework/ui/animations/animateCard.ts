import { type Action, call, moveTo, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { ReplaceParent } from './ReplaceParent.ts';
import { type PlayingSkeleton, SpineAction } from './SpineAction.ts';

/** The card turns over on its way, to the side to which it moves. */
export const ANIMATIION_BIT = 'bit';

export interface CardView extends Node {
  card: { scale: number };
  animation: PlayingSkeleton;
  setIdleAnimation(): void;
  /** Where the card lies when it does not move. */
  realParent?: Node | null;
  /** Tells the latest move from earlier ones. */
  animationId?: number;
}

export interface CardOptions {
  cardView: CardView;
  position: { parent: Node; point: Point };
  /** Seconds. */
  duration?: number;
  animation?: string;
  /** On unless switched off. */
  replaceParentBack?: boolean;
}

/** Moves a card over all others to its new place. */
export function animateCard(options: CardOptions): Action {
  const { cardView, position, duration = 0.7, replaceParentBack = true } = options;
  const layer = mirvane.scenes.getMovingNode()!;
  if (cardView.parent !== layer) cardView.realParent = cardView.parent;
  cardView.animationId = (cardView.animationId ?? 0) + 1;
  const { animationId } = cardView;

  const place = position.parent.convertToWorldSpace(position.point);
  const isRightwards = cardView.convertToWorldSpace().x <= place.x;
  const animation = options.animation === ANIMATIION_BIT && !isRightwards ? 'bit2' : options.animation;
  const end = layer.convertToNodeSpace(place);
  const steps: Action[] = [new ReplaceParent(layer)];
  if (animation)
    steps.push(new SpineAction(cardView.animation, animation, duration, () => cardView.setIdleAnimation()));
  steps.push(moveTo(duration, end.x, end.y));
  if (replaceParentBack)
    steps.push(
      call(() => {
        if (cardView.animationId !== animationId || !cardView.realParent) return;
        cardView.replaceParentSamePlace(cardView.realParent, { keepScale: true });
        cardView.setScale(cardView.card.scale);
      }),
    );
  return sequence(...steps);
}
