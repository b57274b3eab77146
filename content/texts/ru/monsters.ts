/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'В бой',
  'Battle.info.bonusPrize': 'Приз получше',
  'Battle.notEnoughWands': 'Палочки дают за заказы! Не хватает: %{wands}',

  'WandsGuideWindow.title': 'Палочки',
  'WandsGuideWindow.description': 'Палочки дают за заказы, и туман их боится.',
  'WandsGuideWindow.firstStage': 'Соединяйте палочки.',
  'WandsGuideWindow.secondStage': 'Нажимайте на них и собирайте волшебство.',
  'WandsGuideWindow.thirdStage': 'Разгоняйте туман!',
};
