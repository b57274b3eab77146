import { styles } from '../../../boot/base/styles.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { getSafeArea } from '../kit/scene.ts';
import { generateOnlyText } from '../kit/texts.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';

/** The window's frame, on both sides. */
const FRAME = 200;

/** On a narrow screen the text wraps earlier: a wide window would be shown small. */
export function limitWidth(width: number): number {
  return Math.min(width, getSafeArea().width - FRAME);
}

/** A paragraph in the middle of a window. */
export function createMessage(text: string, width: number, parameters?: TextParameters): LabelTTF {
  const label = generateOnlyText(text, styles.FONTS.WINDOW_TEXT, parameters);
  label.setHorizontalAlignment('center');
  label.setWrapWidth(limitWidth(width));
  return label;
}
