/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Orders',
  'OrdersWindow.placeholder': 'Nobody’s hungry right now. Come back in a little while!',
  'OrdersWindow.button.make': 'Cook',
  'OrdersWindow.button.buyingredients': 'Buy the rest',
  'Rewards.list': 'You’ll get:',
  'BuyIngredientsWindow.title': 'Missing ingredients',
  'BuyIngredientsWindow.text': 'Shall I fetch you the rest?',
  'Quest.find.empty': 'There’s nothing like that here yet. Open up more land!',
  'Quest.find.few': 'There aren’t enough of them yet. Find some more!',

  'OpenChestWindow.question': 'Shall we open it?',
  'OpenChestWindow.questionWithAd': 'Watch a video, and there’ll be an extra gift inside!',
  'OpenChestWindow.freeGift': ' Extra gift ',
  'OpenChestWindow.rejectAd': 'Open it without the gift',
  'OpenChestWindow.button': 'Open',
  chest: 'chest',
  sack: 'sack',
  ChestContainOnlyOne: 'One of these is inside:',
  ChestContainAmount: 'Items inside: %{min}–%{max}',
  ChestContainSameItems: 'You may find the same thing more than once.',
};
