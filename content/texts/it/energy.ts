/**
 * Italian wording that offers three more days once unlimited energy has run out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energia per sempre?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'La tua energia infinita è finita. La facciamo durare altri tre giorni?',
};
