import { system } from '../../boot/native/system.ts';
import { GDCom } from '../../boot/platform/channels/GDCom.ts';
import { Instant } from '../../boot/platform/channels/Instant.ts';
import { MacOS } from '../../boot/platform/channels/MacOS.ts';
import { Microsoft } from '../../boot/platform/channels/Microsoft.ts';
import { MobileMyMailRu } from '../../boot/platform/channels/MobileMyMailRu.ts';
import { MobileOK } from '../../boot/platform/channels/MobileOK.ts';
import { MobileVk } from '../../boot/platform/channels/MobileVk.ts';
import { MyMailRu } from '../../boot/platform/channels/MyMailRu.ts';
import { OKPlatform } from '../../boot/platform/channels/OKPlatform.ts';
import { Ravave } from '../../boot/platform/channels/Ravave.ts';
import { Rustore } from '../../boot/platform/channels/Rustore.ts';
import { VKPlatform } from '../../boot/platform/channels/VKPlatform.ts';
import { Yandex } from '../../boot/platform/channels/Yandex.ts';
import { Zezeze } from '../../boot/platform/channels/Zezeze.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { mirvane } from '../../mirvane.ts';
import { fillSide } from './fillSide.ts';

const PORTALS = [MyMailRu, MobileMyMailRu, OKPlatform, MobileOK, VKPlatform, MobileVk, Zezeze, GDCom, Yandex];
const APPS = [Ravave, Rustore, Microsoft, MacOS, Instant];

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
  isAppropriate: () => !system.isMobile && !mirvane.platform.oneOf(...PORTALS, ...APPS),

  createLinks(): void {
    const side = document.getElementById('LeftBg');
    if (!NativeLinks.isAppropriate() || !side || document.querySelector('.store-links')) return;
    const block = document.createElement('div');
    block.className = 'store-links';
    for (const store of STORES) {
      const url = mirvane.config[store]?.url;
      const picture = bundles.store_links?.urls[`${store}_png`];
      if (url && picture) block.prepend(createLink(url, String(picture), store));
    }
    fillSide(side, block, WIDTH);
  },
};
