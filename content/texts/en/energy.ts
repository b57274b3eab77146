export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energy for ever?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Your endless energy has run out. Shall it go on for another three days?',
};
