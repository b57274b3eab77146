import { url } from '../../../boot/resources/links.ts';
import { processVirtualUrl } from '../../../boot/resources/resolve.ts';
import { isPlayableAdvert } from '../../../boot/shortcuts.ts';
import { fontFamily } from '../../../engine/Loader.ts';

const baseFont = url('main', 'basefont_ttf');

/** The family of a typeface's file, the game's own one where that file is not loaded. */
export function getFontName(font: string = baseFont): string {
  if (isPlayableAdvert()) return 'Playable-font';
  const address = processVirtualUrl(font) ?? processVirtualUrl(baseFont);
  return address ? fontFamily(address) : 'sans-serif';
}
