/**
 * Offers, in Latvian, three more days of unlimited energy that has run out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Enerģija bez gala?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Tava bezgalīgā enerģija tomēr ir beigusies. Vai pagarināt to vēl par trim dienām?',
};
