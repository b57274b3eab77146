/*
 * Adds, moves or removes the sticker on a counter and answers with the node that the counter has
 * to remember. The choice rests on whether a sticker is there and whether one is wanted; `silent`
 * leaves out the pulse and the fading. The counter stores the answer and passes its sticker back
 * in through itself at the next call.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { fadeIn, fadeOut, removeSelf, scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { LateImage } from '../../../framework/ui/views/LateImage.ts';
import type { MenuBarWithTimeoutView } from './MenuBarWithTimeoutView.ts';

const SIZE = { width: 190, height: 80 };
const FADING = 0.6;
const GROWN = 1.4;
const GROWING = 0.2;

function create(): Node {
  const { text: place } = styles.MenuBarItem.premiumSticker;
  const sticker = LateImage.create(
    SIZE,
    'premium_sticker',
    () => new Sprite(frame('premium_sticker', 'premium_sticker')),
  );
  const text = generateTTFText('WorkersMenuBarItem.subscription', styles.FONTS.MENUBAR_TIMER_TEXT);
  text.fitTo(place.width);
  text.rotation = place.rotation;
  sticker.addChild(text, 1).setPosition(SIZE.width / 2, SIZE.height / 2);
  sticker.bring(text);
  return sticker;
}

function pulse(node: Node): void {
  // A text that was fitted to its plate returns to its fitted scale; a node without a base scale
  // returns to 1.
  const scale = node.baseScale ?? 1;
  node.stopAllActions();
  node.runAction(sequence(scaleTo(GROWING, GROWN * scale), scaleTo(GROWING, scale)));
}

/** Tells subscribers whom they owe one of them to. Answers the sticker that is there from now on. */
export function changeSticker(
  counter: MenuBarWithTimeoutView,
  { isWanted, silent }: { isWanted: boolean; silent: boolean },
): Node | undefined {
  const { sticker: old, text, item } = counter;
  const { x, y, timerY } = styles.MenuBarItem.premiumSticker;
  // Offsets count from the counter's centre, and a running clock calls for another height. In a
  // counter of 230 by 60, offsets of 40 and 10 give 155 and 40.
  const place = { x: counter.width / 2 + x, y: counter.height / 2 + (item.timer ? timerY : y) };
  if (old && isWanted) {
    old.setPosition(place);
    // The amount pulses along with the sticker that was already there.
    if (!silent) for (const node of [old, text]) pulse(node);
    return old;
  }
  if (old) {
    // The node may still be fading when the answer is given, but the counter forgets it at once. A
    // silent removal fades in no time.
    old.runAction(sequence(fadeOut(silent ? 0 : FADING), removeSelf()));
    return undefined;
  }
  // Order 2 lifts it over the icon and the clock, which have 1.
  const sticker = counter.addChild(create(), 2);
  sticker.setPosition(place);
  if (!silent) {
    sticker.opacity = 0;
    sticker.runAction(fadeIn(FADING));
  }
  return sticker;
}
