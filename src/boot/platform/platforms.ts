/*
 * Gathers the classes of all channels in one list, from which both the type of the source codes
 * and the lookup by code are derived. `satisfies` checks each class without widening the list, so
 * `Source` follows from the `source` of the classes themselves. `pageSigns` is keyed by that type,
 * so a channel added here with a new code also needs an entry there before the types fit.
 */
import { Amazon } from './channels/Amazon.ts';
import { AndroidPlatform } from './channels/AndroidPlatform.ts';
import { Draugiem } from './channels/Draugiem.ts';
import { FacebookCanvas } from './channels/FacebookCanvas.ts';
import { FotoStrana } from './channels/FotoStrana.ts';
import { GDCom } from './channels/GDCom.ts';
import { GPG } from './channels/GPG.ts';
import { Instant } from './channels/Instant.ts';
import { IOS } from './channels/IOS.ts';
import { IOSCh } from './channels/IOSCh.ts';
import { Kongregate } from './channels/Kongregate.ts';
import { MacOS } from './channels/MacOS.ts';
import { Microsoft } from './channels/Microsoft.ts';
import { Mobage } from './channels/Mobage.ts';
import { MobileMyMailRu } from './channels/MobileMyMailRu.ts';
import { MobileOK } from './channels/MobileOK.ts';
import { MobileVk } from './channels/MobileVk.ts';
import { Mygames } from './channels/Mygames.ts';
import { MyMailRu } from './channels/MyMailRu.ts';
import { OKPlatform } from './channels/OKPlatform.ts';
import { Playable } from './channels/Playable.ts';
import { Plinga } from './channels/Plinga.ts';
import { Ravave } from './channels/Ravave.ts';
import { Rustore } from './channels/Rustore.ts';
import { SPMobage } from './channels/SPMobage.ts';
import { VKPlatform } from './channels/VKPlatform.ts';
import { Xsolla } from './channels/Xsolla.ts';
import { Yandex } from './channels/Yandex.ts';
import { Zezeze } from './channels/Zezeze.ts';
import type { ChannelClass } from './Platform.ts';

/** Of all channels. */
export const PLATFORMS = [
  Microsoft,
  GDCom,
  Instant,
  MobileOK,
  OKPlatform,
  MobileMyMailRu,
  MyMailRu,
  MobileVk,
  VKPlatform,
  SPMobage,
  Mobage,
  Draugiem,
  FotoStrana,
  Xsolla,
  Yandex,
  MacOS,
  IOS,
  GPG,
  AndroidPlatform,
  Ravave,
  Plinga,
  Kongregate,
  Rustore,
  Amazon,
  Mygames,
  IOSCh,
  Zezeze,
  Playable,
  FacebookCanvas,
] satisfies ChannelClass[];

/** The codes of the channels. */
export type Source = (typeof PLATFORMS)[number]['source'];

/** The platform of pages with this source. */
export function findPlatform(source: string): (typeof PLATFORMS)[number] {
  // Codes are compared exactly, and the first match wins, so no two classes should share one. An
  // unknown or empty code gives FacebookCanvas, never undefined: "anything" is served as facebook.
  return PLATFORMS.find((platform) => platform.source === source) ?? FacebookCanvas;
}
