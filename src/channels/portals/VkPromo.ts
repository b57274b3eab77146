import { portals } from '../../boot/config/portals.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import { CODE_SUCCEED, type Social } from '../../features/social/Social.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import type { ApiCallback } from './PortalSocial.ts';

/** The gift of the network's own promotions, by the kind of game. */
function getReward(): RewardMap {
  const { type, subtype, rpg } = mirvane.config;
  if (type === 'merge') return { coins: 50 };
  if (type === 'match3')
    return { unlimitedLives: '12 hours', ...(rpg ? { gold: 20 } : { stars: 10 }) } as RewardMap;
  return { gold: subtype === 'stacks' ? 100 : 50 };
}

/** Players who come through a promotion of VK have a gift there, once. The network knows who has had his. */
export class VkPromo {
  private isBusy = false;

  constructor(private readonly social: Pick<Social, 'isInitialized' | 'api'>) {}

  isAvailable({ id, from, to } = portals.vk.promotion): boolean {
    const now = host.now();
    const hasBegun = !from || now > Date.parse(from);
    return Boolean(id) && this.social.isInitialized() && hasBegun && (!to || now < Date.parse(to));
  }

  process(promotion = portals.vk.promotion.id): void {
    if (this.isBusy) return;
    this.isBusy = true;
    logEvent('vk_promo_check');
    this.ask('apps.promoHasActiveGift', promotion, (code, gift) => {
      if (code === CODE_SUCCEED) logEvent('vk_promo_check');
      const isOwed = DataLoader.load(DataLoaderTypes.VK_GIFT) === promotion;
      if (code === CODE_SUCCEED && (gift === 1 || isOwed)) this.giveReward(promotion, gift !== 1);
      else this.isBusy = false;
    });
  }

  private ask(method: string, promotion: string, callback: ApiCallback): void {
    this.social.api(method, { promo_id: promotion }, callback);
  }

  /**
   * Only what the network has taken back is given: else it would be there again at the next start. That it is owed stands
   * written by then, as the page may close in between.
   */
  private giveReward(promotion: string, isUsed: boolean): void {
    const { meta } = mirvane;
    const give = (done: () => void) => {
      this.isBusy = false;
      logEvent('vk_promo_reward');
      meta.openWindow(done, () => {
        DataLoader.remove(DataLoaderTypes.VK_GIFT);
        openRewards(getReward());
      });
    };
    const use = (done: () => void) => {
      DataLoader.save(DataLoaderTypes.VK_GIFT, promotion);
      DataLoader.processSaveQueue();
      this.ask('apps.promoUseGift', promotion, (code) => {
        if (code === CODE_SUCCEED) give(done);
        else {
          this.isBusy = false;
          done();
        }
      });
    };
    meta.displayWhenFreeFocus({ focus: 'VKPromoRewardWindow', action: isUsed ? give : use });
  }
}
