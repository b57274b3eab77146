/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Ordini',
  'OrdersWindow.placeholder': 'Adesso nessuno ha fame. Torna tra un momento!',
  'OrdersWindow.button.make': 'Cucina',
  'OrdersWindow.button.buyingredients': 'Compra il resto',
  'Rewards.list': 'Riceverai:',
  'BuyIngredientsWindow.title': 'Manca qualcosa',
  'BuyIngredientsWindow.text': 'Ti porto io il resto?',
  'Quest.find.empty': 'Qui non c’è ancora niente del genere. Apri altre terre!',
  'Quest.find.few': 'Per ora non bastano. Trova quel che manca!',

  'OpenChestWindow.question': 'Apriamo?',
  'OpenChestWindow.questionWithAd': 'Guarda un video, e dentro trovi un regalo in più!',
  'OpenChestWindow.freeGift': ' Un regalo in più ',
  'OpenChestWindow.rejectAd': 'Apri senza regalo',
  'OpenChestWindow.button': 'Apri',
  chest: 'forziere',
  sack: 'sacco',
  ChestContainOnlyOne: 'Dentro c’è una di queste cose:',
  ChestContainAmount: 'Dentro: %{min}–%{max} pezzi',
  ChestContainSameItems: 'Può capitarti la stessa cosa più di una volta.',
};
