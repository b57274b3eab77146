/*
 * Shows pictures that link to the game's stores beside the canvas. createLinks gathers the stores
 * that have both an address and a picture into one block and leaves its placing to fillSide.
 */
import { system } from '../../boot/native/system.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { mirvane } from '../../mirvane.ts';
import { fillSide } from './fillSide.ts';

/** The last one stands on top. */
const STORES = ['amazon', 'android', 'ios'] as const;
const WIDTH = 250;

function createLink(url: string, picture: string, name: string): HTMLElement {
  const link = document.createElement('a');
  Object.assign(link, { href: url, target: '_blank', rel: 'noopener' });
  const image = document.createElement('img');
  Object.assign(image, { src: picture, alt: name, width: 246, height: 72 });
  link.append(image);
  return link;
}

/** Ways to the game's apps, on the left of the canvas. */
export const NativeLinks = {
  isAppropriate: () =>
    !system.isMobile && !mirvane.config.screenshotsMode && mirvane.platform.traits.storeLinks === 'beside',

  createLinks(): void {
    const side = document.getElementById('LeftBg');
    // The class of the block also marks that it has been made, so a second call adds no other.
    if (!NativeLinks.isAppropriate() || !side || document.querySelector('.store-links')) return;
    const block = document.createElement('div');
    block.className = 'store-links';
    for (const store of STORES) {
      const url = mirvane.config[store]?.url;
      const picture = bundles.store_links?.urls[`${store}_png`];
      // Each link goes before the earlier ones, so amazon, android, ios in the list become ios,
      // android, amazon on the page.
      if (url && picture) block.prepend(createLink(url, String(picture), store));
    }
    fillSide(side, block, WIDTH);
  },
};
