import { url } from '../../../boot/resources/links.ts';
import { processVirtualUrl } from '../../../boot/resources/resolve.ts';
import { fontFamily } from '../../../engine/Loader.ts';
import { mirvane } from '../../../mirvane.ts';

const baseFont = url('main', 'basefont_ttf');

/** The family of a typeface's file, the game's own one where that file is not loaded. */
export function getFontName(font: string = baseFont): string {
  if (mirvane.config?.source === 'playable') return 'Playable-font';
  const address = processVirtualUrl(font) ?? processVirtualUrl(baseFont);
  return address ? fontFamily(address) : 'sans-serif';
}
