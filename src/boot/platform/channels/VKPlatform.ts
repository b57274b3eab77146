/*
 * Serves VK in a browser and is the base of its phone variant, which copies these traits and
 * changes a few. A shortcut is a link in the player's menu: the permissions are read first, and
 * the settings box opens only if the one for the menu is absent. The channel is looked for in two
 * parameters, one after the other.
 */
import { mirvane } from '../../../mirvane.ts';
import { page } from '../kits.ts';
import { type ChannelOptions, Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The permission for a link in the player's menu. */
const MENU_PERMISSION = 256;

/** VK in a browser. */
export class VKPlatform extends Platform {
  /**
   * Typed as a union so that the phone subclass may replace the value with its own.
   */
  static override readonly source: 'web_vk' | 'mobile_vk' = 'web_vk';

  static readonly traits: Traits = {
    storagePrefix: '_VK',
    languages: ['ru'],
    playerPrefix: 'vk_',
    pushes: 'server',
    minFrameSize: 150,
    server: 'page',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'portal',
    canAskFriends: true,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'none',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 0.28,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'vk',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  override canCreateShortcut(): boolean {
    return true;
  }

  override createShortcut(): void {
    const { social } = mirvane;
    social.api(
      'account.getAppPermissions',
      { user_id: social.getUserID() },
      (_code: number, answer: unknown) => {
        // The answer is a bit mask: 258 contains 256 and ends here, while 2 does not and goes on
        // to ask. An answer that is no number counts as no permission.
        if (Number(answer) & MENU_PERMISSION) return;
        // The box opens from the callback of leaving fullscreen, not beside it.
        this.exitFullscreen(() => page.VK?.callMethod('showSettingsBox', MENU_PERMISSION));
      },
    );
  }

  /**
   * The hash is tried first, and the referrer only if that gives an empty channel. The parameter
   * is written after the spread, so it replaces one given by the caller.
   */
  override calcChannel(options: ChannelOptions = {}): string {
    return (
      super.calcChannel({ ...options, param: 'hash' }) || super.calcChannel({ ...options, param: 'referrer' })
    );
  }
}
