/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Загадка из новой версии игры. Обновите её\u00a0— и узнаете разгадку!',

  'RudolfGuideWindow.title': 'Обмен подарками',
  'RudolfGuideWindow.description': 'Вы ему подарки\u00a0— он вам сокровища!',
  'RudolfGuideWindow.firstStage': 'Перетащите к нему три подарка: хорошие ценятся выше.',
  'RudolfGuideWindow.secondStage': 'Чуточку подождите.',
  'RudolfGuideWindow.thirdStage': 'Заберите то, что вам за них дали!',
};
