/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Commandes',
  'OrdersWindow.placeholder': 'Personne n’a faim pour l’instant. Repasse dans un moment\u00a0!',
  'OrdersWindow.button.make': 'Cuisiner',
  'OrdersWindow.button.buyingredients': 'Acheter le reste',
  'Rewards.list': 'Tu recevras\u00a0:',
  'BuyIngredientsWindow.title': 'Il en manque\u00a0!',
  'BuyIngredientsWindow.text': 'Je t’apporte le reste\u00a0?',
  'Quest.find.empty': 'Il n’y a encore rien de tel ici. Ouvre d’autres terres\u00a0!',
  'Quest.find.few': 'Il n’y en a pas encore assez. Il en faut d’autres\u00a0!',

  'OpenChestWindow.question': 'On l’ouvre\u00a0?',
  'OpenChestWindow.questionWithAd': 'Une vidéo, et il y aura un cadeau de plus dedans\u00a0!',
  'OpenChestWindow.freeGift': ' Cadeau en plus ',
  'OpenChestWindow.rejectAd': 'Ouvrir sans le cadeau',
  'OpenChestWindow.button': 'Ouvrir',
  chest: 'coffre',
  sack: 'sac',
  ChestContainOnlyOne: 'Dedans, un de ces objets\u00a0:',
  ChestContainAmount: 'Objets à l’intérieur\u00a0: %{min}–%{max}',
  ChestContainSameItems: 'Tu peux trouver plusieurs fois la même chose.',
};
