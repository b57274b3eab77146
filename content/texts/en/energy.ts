/**
 * Offers three more days of endless energy after it runs out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energy for ever?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Your endless energy has run out. Shall we keep it going for another three days?',
};
