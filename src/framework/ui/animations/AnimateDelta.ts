/*
 * Shows a signed amount, with an icon if wanted, that rises, fades and then removes itself.
 * `animateDelta` does the work at once; the `AnimateDelta` class wraps it as an action, so that it
 * can take its place in a sequence.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { InstantAction } from '../../../engine/actions/InstantAction.ts';
import {
  call,
  delay as delayAction,
  easeIn,
  fadeOut,
  moveBy,
  parallel,
  removeSelf,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import { Node } from '../../../engine/Node.ts';
import type { Coordinate } from '../../../engine/position.ts';
import { HORIZONTAL } from '../kit/constants.ts';
import { createSprite } from '../kit/sprites.ts';
import { __generateNotLocalizedText, generateImageText } from '../kit/texts.ts';
import { Layout } from '../Layout.ts';
import { ImageFont } from '../text/ImageFont.ts';

export interface DeltaOptions {
  parent?: Node;
  x?: Coordinate;
  y?: Coordinate;
  font?: FontStyle;
  icon?: Node | Picture;
  iconScale?: number;
  zOrder?: number;
  /** How far it rises. */
  dy?: number;
  /** Seconds. */
  delay?: number;
  duration?: number;
}

/** An amount with its sign that rises and fades; nothing for 0. */
export function animateDelta(amount: number | string, options: DeltaOptions): Node | undefined {
  const value = Number(amount);
  // Also catches '0' and an empty string, which both become 0.
  if (value === 0) return undefined;
  const { parent, x = 0, y = 0, zOrder, delay = 0, duration = 2, dy = styles.UI.delta.y } = options;
  // 5 and '+5' both give '+5', because a plus already there is dropped first. Negative amounts
  // bring their own sign.
  const text = value > 0 ? `+${String(amount).replace(/^\+/, '')}` : String(amount);
  const node = addIcon(makeText(text, options.font ?? styles.FONTS.WHITE_TEXT), options);
  // The fade runs on the outer node, so text and icon have to inherit its opacity.
  node.setCascadeOpacityEnabledRecursively(true);
  if (zOrder !== undefined) node.zOrder = zOrder;
  parent?.addChild(node);
  node.setPositionRound(x, y);
  // Invisible during the delay; the call in the sequence shows it just before it starts to move.
  node.opacity = 0;
  node.runAction(
    sequence(
      delayAction(delay),
      call(() => {
        node.opacity = 255;
      }),
      parallel(moveBy(duration, 0, dy).easing(easeIn(0.7)), fadeOut(duration)),
      removeSelf(),
    ),
  );
  return node;
}

function makeText(text: string, font: FontStyle): Node {
  // The picture font is used only if it can show this text; otherwise an ordinary label takes
  // over.
  const hasPictures = ImageFont.hasFont(font) && ImageFont.IsApplicable(font, text);
  return hasPictures ? generateImageText(text, font) : __generateNotLocalizedText(text, font);
}

function addIcon(text: Node, { icon, iconScale }: DeltaOptions): Node {
  if (!icon) return text;
  const picture = icon instanceof Node ? icon : createSprite(icon);
  if (iconScale !== undefined) picture.setScale(iconScale);
  // The icon comes after the amount in the row.
  return Layout.create([text, picture], { direction: HORIZONTAL, margin: styles.UI.delta.icon.margin });
}

/** Shows on a node what it has got. */
export class AnimateDelta extends InstantAction {
  constructor(
    private readonly node: Node,
    private readonly amount: number | string,
    private readonly options: DeltaOptions,
  ) {
    super();
  }

  protected run(): void {
    const { node, amount, options } = this;
    // Checked when the action runs, not when it is made: a node that has left the running scene by
    // then gets nothing. Amounts that are not numbers are dropped here too.
    if (!node.isRunning || !Number(amount)) return;
    // The options come last, so a parent or font given there replaces the defaults.
    animateDelta(amount, { parent: node, font: styles.FONTS.SCENE_ANIMATE_DELTA_TEXT, ...options });
  }

  clone(): AnimateDelta {
    // Both actions share the same options, so an icon given as a ready node is one and the same
    // node in each.
    return new AnimateDelta(this.node, this.amount, this.options);
  }
}
