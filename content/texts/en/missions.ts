/** Events that come and go: feasts, sales, expeditions. */
export const texts: Record<string, string> = {
  'ExpeditionRewardWindow.title': 'Home again!',
  'ExpeditionRewardWindow.description': 'You have brought this from your journey:',

  'PeriodicSaleWindow.line1': 'Sale!',
  'PeriodicSaleWindow.footer2': 'Buy all three and get a present on top!',
  'PeriodicSaleWindow.tooltip': 'For whoever buys all three',
  'PeriodicSale.force': 'A sale has begun! Look what costs less for a few days.',
};
