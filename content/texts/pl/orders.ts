/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Zamówienia',
  'OrdersWindow.placeholder': 'Teraz nikt nie jest głodny. Zajrzyj za chwilkę!',
  'OrdersWindow.button.make': 'Ugotuj',
  'OrdersWindow.button.buyingredients': 'Kup resztę',
  'Rewards.list': 'Dostaniesz:',
  'BuyIngredientsWindow.title': 'Brakuje składników',
  'BuyIngredientsWindow.text': 'Przynieść ci resztę?',
  'Quest.find.empty': 'Niczego takiego tu jeszcze nie ma. Otwórz więcej ziem!',
  'Quest.find.few': 'Jest ich jeszcze za mało. Poszukaj kolejnych!',

  'OpenChestWindow.question': 'Otwieramy?',
  'OpenChestWindow.questionWithAd': 'Obejrzyj filmik, a\u00a0w\u00a0środku będzie jeszcze jeden prezent!',
  'OpenChestWindow.freeGift': ' Dodaj prezent ',
  'OpenChestWindow.rejectAd': 'Otwórz bez prezentu',
  'OpenChestWindow.button': 'Otwórz',
  chest: 'skrzynia',
  sack: 'worek',
  ChestContainOnlyOne: 'W środku jest jedno z tych:',
  ChestContainAmount: 'Rzeczy w środku: %{min}–%{max}',
  ChestContainSameItems: 'Ta sama rzecz może się trafić kilka razy.',
};
