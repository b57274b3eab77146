/** Events that come and go: feasts, sales, expeditions. */
export const texts: Record<string, string> = {
  'ExpeditionRewardWindow.title': 'Home again!',
  'ExpeditionRewardWindow.description': 'You have brought this from your journey:',
};
