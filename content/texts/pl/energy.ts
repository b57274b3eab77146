export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Energia bez końca?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Twoja niekończąca się energia właśnie się skończyła. Przedłużyć ją o\u00a0trzy dni?',
};
