/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Заказы',
  'OrdersWindow.placeholder': 'Сейчас никто не голоден. Загляните через минутку!',
  'OrdersWindow.button.make': 'Готовить',
  'OrdersWindow.button.buyingredients': 'Докупить',
  'Rewards.list': 'Вы получите:',
  'BuyIngredientsWindow.title': 'Чего не хватает',
  'BuyIngredientsWindow.text': 'Принести вам остальное?',
  'Quest.find.empty': 'Здесь такого пока нет. Откройте новые земли!',
  'Quest.find.few': 'Таких пока не хватает. Нужно ещё несколько!',

  'OpenChestWindow.question': 'Ну что, открываем?',
  'OpenChestWindow.questionWithAd': 'Посмотрите видео\u00a0— и внутри будет на подарок больше!',
  'OpenChestWindow.freeGift': ' Ещё подарок ',
  'OpenChestWindow.rejectAd': 'Открыть без подарка',
  'OpenChestWindow.button': 'Открыть',
  chest: 'сундук',
  sack: 'мешок',
  ChestContainOnlyOne: 'Внутри что-то одно:',
  ChestContainAmount: 'Вещей внутри: %{min}–%{max}',
  ChestContainSameItems: 'Одна и та же вещь может попасться не раз.',
};
