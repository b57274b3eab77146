import { mirvane } from '../../mirvane.ts';

/**
 * What keeps a guest on the board that pays for an advert. It has to go when the last one was used for something else,
 * but not because of the one that is watched for it.
 */
export class GuestAdvert {
  /** From the tap until the advert is over, or has not come. */
  playingVideo = false;
  /** One was broken off or never came, and there is no other one yet. */
  private isAwaited = false;

  play(starter: string, onReward: () => void, onCancel?: () => void): void {
    if (this.playingVideo) return;
    this.playingVideo = true;
    const { rewardedAdsManager } = mirvane;
    rewardedAdsManager.loadAndPlay(
      starter,
      () => {
        this.playingVideo = false;
        onReward();
      },
      () => {
        this.playingVideo = false;
        this.isAwaited = !rewardedAdsManager.isAvailable('rewarded');
        onCancel?.();
      },
    );
  }

  /** There is an advert, or none any more: answers whether the guest can stay. */
  update(): boolean {
    const isAvailable = mirvane.rewardedAdsManager.isAvailable('rewarded');
    if (isAvailable) this.isAwaited = false;
    return isAvailable || this.playingVideo || this.isAwaited;
  }
}
