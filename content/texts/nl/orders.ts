/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Bestellingen',
  'OrdersWindow.placeholder': 'Niemand heeft nu trek. Kom zo nog eens terug!',
  'OrdersWindow.button.make': 'Koken',
  'OrdersWindow.button.buyingredients': 'Koop de rest',
  'Rewards.list': 'Je krijgt:',
  'BuyIngredientsWindow.title': 'Er ontbreekt iets',
  'BuyIngredientsWindow.text': 'Zal ik de rest voor je halen?',
  'Quest.find.empty': 'Zoiets is hier nog niet. Open meer land!',
  'Quest.find.few': 'Daar zijn er nog niet genoeg van. Zoek er nog een paar!',

  'OpenChestWindow.question': 'Zullen we kijken wat erin zit?',
  'OpenChestWindow.questionWithAd': 'Bekijk een video, dan zit er een extra cadeau in!',
  'OpenChestWindow.freeGift': ' Extra cadeau ',
  'OpenChestWindow.rejectAd': 'Openen zonder cadeau',
  'OpenChestWindow.button': 'Openen',
  chest: 'kist',
  sack: 'zak',
  ChestContainOnlyOne: 'Een van deze zit erin:',
  ChestContainAmount: 'Inhoud: %{min}–%{max} stuks',
  ChestContainSameItems: 'Er kunnen dubbele bij zitten.',
};
