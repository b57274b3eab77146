/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Загадка из новой версии игры. Обновите её — и узнаете разгадку!',

  'RudolfGuideWindow.title': 'Обмен подарками',
  'RudolfGuideWindow.description': 'Несите подарки, а взамен — сокровища!',
  'RudolfGuideWindow.firstStage': 'Перетащите к нему три подарка: чем лучше, тем ценнее.',
  'RudolfGuideWindow.secondStage': 'Чуточку подождите.',
  'RudolfGuideWindow.thirdStage': 'Заберите то, что вам за них дали!',
};
