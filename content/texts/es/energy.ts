/**
 * Offers three more days once endless energy has run out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': '¿Energía sin fin?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Tu energía sin fin se ha terminado. ¿La alargamos otros tres días?',
};
