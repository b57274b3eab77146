/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Pasūtījumi',
  'OrdersWindow.placeholder': 'Pašlaik neviens nav izsalcis. Ienāc pēc brītiņa!',
  'OrdersWindow.button.make': 'Gatavot',
  'OrdersWindow.button.buyingredients': 'Piepirkt',
  'Rewards.list': 'Tu saņemsi:',
  'BuyIngredientsWindow.title': 'Trūkst sastāvdaļu',
  'BuyIngredientsWindow.text': 'Vai atnest tev pārējo?',
  'Quest.find.empty': 'Nekā tāda te vēl nav. Atver vairāk zemes!',
  'Quest.find.few': 'Vēl nav gana. Sameklē vēl dažus!',

  'OpenChestWindow.question': 'Vērsim vaļā?',
  'OpenChestWindow.questionWithAd': 'Noskaties video, un iekšā būs vēl viena dāvana!',
  'OpenChestWindow.freeGift': ' Ar dāvanu ',
  'OpenChestWindow.rejectAd': 'Atvērt bez dāvanas',
  'OpenChestWindow.button': 'Atvērt',
  chest: 'lāde',
  sack: 'maiss',
  ChestContainOnlyOne: 'Iekšā ir viena no šīm lietām:',
  ChestContainAmount: 'Lietas iekšā: %{min}–%{max}',
  ChestContainSameItems: 'Viena un tā pati lieta var gadīties vairākas reizes.',
};
