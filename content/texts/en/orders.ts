/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Orders',
  'OrdersWindow.placeholder': 'Nobody is hungry right now. Come back in a moment!',
  'OrdersWindow.button.make': 'Cook',
  'OrdersWindow.button.buyingredients': 'Buy the rest',
  'Rewards.list': 'You will get:',
  'BuyIngredientsWindow.title': 'Missing ingredients',
  'BuyIngredientsWindow.text': 'Shall I bring you the rest?',
  'Quest.find.empty': 'There is nothing like that here yet. Open more fog!',

  'OpenChestWindow.question': 'Shall we open it?',
  'OpenChestWindow.questionWithAd': 'Watch a video, and there is one more gift inside!',
  'OpenChestWindow.freeGift': ' One more gift ',
  'OpenChestWindow.rejectAd': 'Open it without the gift',
  'OpenChestWindow.button': 'Open',
  chest: 'chest',
  sack: 'sack',
  ChestContainOnlyOne: 'One of these is inside:',
  ChestContainAmount: 'Things inside: %{min}–%{max}',
  ChestContainSameItems: 'You may find the same thing more than once.',
};
