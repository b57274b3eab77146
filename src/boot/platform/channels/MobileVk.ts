/*
 * Takes over the browser VK platform, with its own source, no reward for visits and no shortcut to
 * create.
 */
import type { Traits } from '../Traits.ts';
import { VKPlatform } from './VKPlatform.ts';

/** VK on phones. */
export class MobileVk extends VKPlatform {
  static override readonly source = 'mobile_vk';

  static override readonly traits: Traits = {
    ...VKPlatform.traits,
    rewardsVisits: false,
  };

  override canCreateShortcut(): boolean {
    return false;
  }
}
