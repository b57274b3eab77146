/**
 * Russian title and question offering three more days of endless energy.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Энергия без конца?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Бесконечная энергия закончилась. Продлить её ещё на три дня?',
};
