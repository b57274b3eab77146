/*
 * Makes a text that can be pressed and reacts to hovering; the caller places the node and may tie
 * listeners of its own to it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';

/** A text that leads somewhere. */
export function createTextLink(text: string, onPressed: () => void): Node {
  const link = generateTTFText(text, styles.FONTS.TERMS_LINK_TEXT);
  onClick(link, onPressed);
  applyHover(link);
  return link;
}
