/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Bestellungen',
  'OrdersWindow.placeholder': 'Gerade hat niemand Hunger. Schau gleich noch einmal vorbei!',
  'OrdersWindow.button.make': 'Kochen',
  'OrdersWindow.button.buyingredients': 'Rest kaufen',
  'Rewards.list': 'Du bekommst:',
  'BuyIngredientsWindow.title': 'Da fehlt noch was',
  'BuyIngredientsWindow.text': 'Soll ich dir den Rest bringen?',
  'Quest.find.empty': 'So etwas gibt es hier noch nicht. Öffne mehr Land!',
  'Quest.find.few': 'Davon gibt es noch nicht genug. Such noch ein paar!',

  'OpenChestWindow.question': 'Machen wir auf?',
  'OpenChestWindow.questionWithAd': 'Schau ein Video, dann ist noch ein Geschenk drin!',
  'OpenChestWindow.freeGift': ' Noch ein Geschenk ',
  'OpenChestWindow.rejectAd': 'Ohne das Geschenk öffnen',
  'OpenChestWindow.button': 'Öffnen',
  chest: 'Truhe',
  sack: 'Sack',
  ChestContainOnlyOne: 'Eins davon ist drin:',
  ChestContainAmount: 'Inhalt: %{min}–%{max} Stück',
  ChestContainSameItems: 'Dasselbe kann mehrmals drin sein.',
};
