import { FotoStrana } from '../../../boot/platform/channels/FotoStrana.ts';
import { MobileMyMailRu } from '../../../boot/platform/channels/MobileMyMailRu.ts';
import { MobileOK } from '../../../boot/platform/channels/MobileOK.ts';
import { MobileVk } from '../../../boot/platform/channels/MobileVk.ts';
import { MyMailRu } from '../../../boot/platform/channels/MyMailRu.ts';
import { OKPlatform } from '../../../boot/platform/channels/OKPlatform.ts';
import { VKPlatform } from '../../../boot/platform/channels/VKPlatform.ts';
import { Yandex } from '../../../boot/platform/channels/Yandex.ts';
import { mirvane } from '../../../mirvane.ts';

/** What of a price is left on the channel, for reports. */
export function calcPriceCoef(): number {
  const { platform } = mirvane;
  if (platform.oneOf(VKPlatform, MobileVk)) return 0.28;
  if (platform.oneOf(OKPlatform, MobileOK, MyMailRu, MobileMyMailRu, Yandex)) return 20 / 75;
  return platform.oneOf(FotoStrana) ? 0.4 : 1;
}
