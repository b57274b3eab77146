import { GPG } from '../boot/platform/channels/GPG.ts';
import { MacOS } from '../boot/platform/channels/MacOS.ts';
import type { Social } from '../features/social/Social.ts';
import { mirvane } from '../mirvane.ts';
import { createAppAdverts } from './appAdverts.ts';
import { SelectSocial } from './apps/SelectSocial.ts';
import { signIns } from './apps/signIns.ts';
import type { Channel } from './Channel.ts';

/** On phones the player may have a choice, on computers there is one. */
function createSocial(): Social | undefined {
  const { platform } = mirvane;
  const { facebook, androidsocial, applesocial } = signIns;
  if (platform.oneOf(GPG)) return androidsocial?.create();
  if (platform.oneOf(MacOS)) return applesocial?.create();
  const canChoose = androidsocial?.isAvailable() || applesocial?.isAvailable();
  return canChoose ? new SelectSocial() : facebook?.create();
}

/** The apps of the large stores. */
export const channel: Channel = { social: createSocial, adverts: createAppAdverts };
