import {
  applyHover,
  applyInteractiveScale,
  clickApplicable,
  onClick,
  onDrag,
  onTouchBegan,
  removeHover,
  targetContainPoint,
} from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { animateDelta } from './animations/AnimateDelta.ts';
import { animateCard } from './animations/animateCard.ts';
import { animateCollect, animateJumpCollect } from './animations/animateCollect.ts';
import { shake } from './animations/shake.ts';
import * as arrange from './kit/arrange.ts';
import * as constants from './kit/constants.ts';
import * as scene from './kit/scene.ts';
import * as sprites from './kit/sprites.ts';
import * as texts from './kit/texts.ts';
import { getFontName } from './text/fontName.ts';
import { makeHideable } from './views/HideHandler.ts';
import { Spine } from './views/Spine.ts';

interface AnimationSpec {
  spine: { json: string; openAnimation: string; idleAnimation: string };
}

/** The interface kit's functions in one place. The widgets are classes of their own beside this file. */
export const UI = {
  ...constants,
  ...sprites,
  ...arrange,
  ...scene,
  ...texts,
  getFontName,
  makeHideable,
  animateDelta,
  animateCollect,
  animateJumpCollect,
  animateCard,
  shake,
  onClick,
  onDrag,
  onTouchBegan,
  applyHover,
  removeHover,
  applyInteractiveScale,
  clickApplicable,
  targetContainPoint,

  /** Opens once, then stays in its idle loop. */
  createAnimation({ spine }: AnimationSpec): Spine {
    const animation = new Spine(spine.json);
    animation.setAnimationAndIdleAfter(spine.openAnimation, spine.idleAnimation);
    return animation;
  },

  /** Shows a node in shades of grey, or in its colours again. A wrapped skeleton turns grey in its place. */
  convertToGrayScale(node: Node & { spine?: Node }, restore = false): void {
    (node.spine ?? node).setGray(!restore);
  },
};
