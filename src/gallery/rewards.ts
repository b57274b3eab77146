import { RewardWindow } from '../framework/rewards/RewardWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const units = [
  { code: 'treasure', stage: 2 },
  { code: 'wood', stage: 0, amount: 3 },
];

export const rewardSections: GallerySection[] = [
  windowSection('rewards', () => RewardWindow.createPurchaseWindow({ gold: 50, coins: 300, energy: 40 })),
  windowSection('rewards-many', () =>
    RewardWindow.createDailyTaskWindow({
      reward: { gold: 50, coins: 300, exp: 20, wands: 30, worker: '3 day', units },
    }),
  ),
  windowSection('rewards-double', () => {
    const ready = () => 'ready' as const;
    mirvane.adsLimits = { initialize() {}, state: ready, watch() {}, getLimitLeftTime: () => 0 };
    mirvane.rewardedAdsManager = {
      ...{ isEnabled: () => true, showInterstitial() {}, on: () => undefined },
      loadAndPlay: (_event: string, onReward: () => void) => onReward(),
    } as unknown as typeof mirvane.rewardedAdsManager;
    return RewardWindow.createMiniGameWindow({ gold: 50 });
  }),
];
