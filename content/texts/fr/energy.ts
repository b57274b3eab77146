/**
 * French wording that offers three more days of unlimited energy.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Encore et encore\u00a0?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Ton énergie sans fin est arrivée… à sa fin. On repart pour trois jours\u00a0?',
};
