/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Pedidos',
  'OrdersWindow.placeholder': 'Ahora mismo nadie tiene hambre. ¡Vuelve en un ratito!',
  'OrdersWindow.button.make': 'Cocinar',
  'OrdersWindow.button.buyingredients': 'Comprar el resto',
  'Rewards.list': 'Recibirás:',
  'BuyIngredientsWindow.title': 'Faltan ingredientes',
  'BuyIngredientsWindow.text': '¿Te traigo lo que falta?',
  'Quest.find.empty': 'Aquí no hay nada así todavía. ¡Abre más tierras!',
  'Quest.find.few': 'Todavía no hay suficientes. ¡Hacen falta más!',

  'OpenChestWindow.question': '¿Lo abrimos?',
  'OpenChestWindow.questionWithAd': '¡Mira un video y habrá un regalo más dentro!',
  'OpenChestWindow.freeGift': ' Un regalo más ',
  'OpenChestWindow.rejectAd': 'Abrir sin el regalo',
  'OpenChestWindow.button': 'Abrir',
  chest: 'cofre',
  sack: 'saco',
  ChestContainOnlyOne: 'Dentro hay una de estas cosas:',
  ChestContainAmount: 'Cosas dentro: %{min}–%{max}',
  ChestContainSameItems: 'Algunas cosas pueden repetirse.',
};
