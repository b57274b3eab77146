import type { RewardWindowOptions } from './RewardWindow.ts';

/** What is said of rewards. */
export const occasions = {
  dailyTask: {
    title: 'DailyTaskRewardWindow.title',
    name: 'dailytaskrewardwindow',
    text: 'DailyTaskRewardWindow.text',
  },
  purchase: { title: 'PurchaseRewardWindow.title', name: 'purchaserewardwindow' },
} satisfies Record<string, RewardWindowOptions>;
