/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Склад',
  'UpgradeBuildingWindow.level': 'Уровень %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Научится делать:',
  'UpgradeBuildingWindow.required': 'Что нужно',
  'UpgradeBuildingWindow.upgrade': 'Расширить',

  'RefillTankWindow.title': 'Кончилось!',
  'RefillTankWindow.halloween.description': 'Фонари погасли. Зажечь их снова прямо сейчас?',
  'RefillTankWindow.dragonia.description': 'Даже драконы выдыхаются. Разжечь огонь снова прямо сейчас?',
  'RefillTankWindow.dragonia2.description': 'Даже драконы выдыхаются. Разжечь огонь снова прямо сейчас?',
  'RefillTankWindow.undersea.description': 'Пузырьки кончились! Наполнить баллон прямо сейчас?',
  'RefillTankWindow.undersea2.description': 'Пузырьки кончились! Наполнить баллон прямо сейчас?',

  'WatchTellyWindow.question': 'Что-то показывают! Досмотрите до конца\u00a0— и всё с экрана ваше.',
  'WatchTellyWindow.skip': 'Убрать',
  NoAdsForSource: 'Сейчас ничего не показывают.',
};
