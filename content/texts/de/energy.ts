/**
 * German wording for the offer to prolong endless energy by three days.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energie ohne Ende?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Deine endlose Energie ist zu Ende. Soll sie noch drei Tage weitergehen?',
};
