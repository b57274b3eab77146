import { late } from '../../boot/resources/lateScripts.ts';
import { mirvane } from '../../mirvane.ts';
import { type RewardMap, RewardsList } from './RewardsList.ts';
import type { RewardWindowOptions } from './RewardWindow.ts';
import { saveSoon } from './saveSoon.ts';

const window = late(() => import('./RewardWindow.ts'));

/** Gives rewards at once, whatever becomes of the window that shows them. A list may have been given before. */
export function openRewards(given: RewardMap | RewardsList, options: RewardWindowOptions = {}): void {
  const rewards = given instanceof RewardsList ? given : new RewardsList(given, { ...options });
  rewards.receiveRewards();
  saveSoon();
  const coming = window(({ RewardWindow }) => new RewardWindow(rewards, options).open());
  if (!coming) return;
  const shown = coming.catch((error) => {
    rewards.onAnimationFinished();
    throw error;
  });
  mirvane.meta.openAnytime('rewards', () => shown);
}
