import { mirvane } from '../../../mirvane.ts';
import { page } from '../kits.ts';
import { type ChannelOptions, Platform, type PushSender } from '../Platform.ts';

/** The permission for a link in the player's menu. */
const MENU_PERMISSION = 256;

/** VK in a browser. */
export class VKPlatform extends Platform {
  static override readonly source: string = 'web_vk';
  static override readonly storagePrefix = '_VK';
  static override readonly playerPrefix = 'vk_';
  static override readonly languages = ['ru'];
  static override readonly pushes: PushSender = 'server';

  override canCreateShortcut(): boolean {
    return true;
  }

  override createShortcut(): void {
    const { social } = mirvane;
    social.api(
      'account.getAppPermissions',
      { user_id: social.getUserID() },
      (_code: number, answer: unknown) => {
        if (Number(answer) & MENU_PERMISSION) return;
        this.exitFullscreen(() => page.VK?.callMethod('showSettingsBox', MENU_PERMISSION));
      },
    );
  }

  override calcChannel(options: ChannelOptions = {}): string {
    return (
      super.calcChannel({ ...options, param: 'hash' }) || super.calcChannel({ ...options, param: 'referrer' })
    );
  }
}
