/*
 * Builds a nine-slice line from the label's size, place and colour at the time of the call; adding
 * it to a parent is left to the caller.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Rect } from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';
import { createScale9Sprite } from './sprites.ts';

/** A line under a label, in its colour. */
export function drawUnderline(label: LabelTTF, box?: Partial<Rect>): NineSlice {
  const line = createScale9Sprite(frame('digits', 'underline_png'));
  line.setContentSize(label.width, box?.height ?? 1);
  // Without a box, a label 200 wide and 40 high at (100, 50) puts the line at (120, 46).
  line.setPosition(box?.x ?? label.x + label.width / 10, box?.y ?? label.y - label.height / 10);
  line.color = label.format.color ?? styles.COLORS.BLACK;
  return line;
}
