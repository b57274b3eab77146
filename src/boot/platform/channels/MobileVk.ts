import { VKPlatform } from './VKPlatform.ts';

/** VK on phones. */
export class MobileVk extends VKPlatform {
  static override readonly source = 'mobile_vk';

  override canCreateShortcut(): boolean {
    return false;
  }
}
