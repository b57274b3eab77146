/**
 * Offers three more days once the player's endless energy runs out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energia sem fim?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Sua energia infinita acabou. Vamos esticar por mais três dias?',
};
