/*
 * Turns a text and its parameters into a label in the window font, then centres its lines and
 * wraps them at the given width.
 */
import { styles } from '../../../boot/base/styles.ts';
import { generateOnlyText } from '../../ui/kit/texts.ts';
import type { LabelTTF, TextParameters } from '../../ui/text/LabelTTF.ts';

/** A paragraph in the middle of a window. */
export function createMessage(text: string, width: number, parameters?: TextParameters): LabelTTF {
  const label = generateOnlyText(text, styles.FONTS.WINDOW_TEXT, parameters);
  label.setHorizontalAlignment('center');
  label.setWrapWidth(width);
  return label;
}
