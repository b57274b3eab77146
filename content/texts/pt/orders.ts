/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Pedidos',
  'OrdersWindow.placeholder': 'Por enquanto ninguém está com fome. Volte daqui a pouco!',
  'OrdersWindow.button.make': 'Cozinhar',
  'OrdersWindow.button.buyingredients': 'Comprar o resto',
  'Rewards.list': 'Você vai ganhar:',
  'BuyIngredientsWindow.title': 'Ingredientes em falta',
  'BuyIngredientsWindow.text': 'Quer que eu traga o que falta?',
  'Quest.find.empty': 'Ainda não há nada assim por aqui. Abra mais terras!',
  'Quest.find.few': 'Ainda não há o bastante. Procure mais!',

  'OpenChestWindow.question': 'Vamos abrir?',
  'OpenChestWindow.questionWithAd': 'Assista a um vídeo, e vem mais um presente dentro!',
  'OpenChestWindow.freeGift': ' +1 presente ',
  'OpenChestWindow.rejectAd': 'Abrir sem o presente',
  'OpenChestWindow.button': 'Abrir',
  chest: 'baú',
  sack: 'saco',
  ChestContainOnlyOne: 'Dentro há um destes:',
  ChestContainAmount: 'Itens: %{min}–%{max}',
  ChestContainSameItems: 'A mesma coisa pode vir mais de uma vez.',
};
