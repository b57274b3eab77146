/**
 * Offers three more days once unlimited energy, called lives in the keys, has expired.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Enerji hiç bitmesin mi?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': 'Sınırsız enerjinin süresi doldu. Üç gün daha sürsün mü?',
};
