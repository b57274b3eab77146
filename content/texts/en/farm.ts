/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Warehouse',
  'UpgradeBuildingWindow.level': 'Level %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'It will also make:',
  'UpgradeBuildingWindow.required': 'What we need',
  'UpgradeBuildingWindow.upgrade': 'Enlarge',

  'RefillTankWindow.title': 'All used up!',
  'RefillTankWindow.halloween.description': 'The lanterns are dark. Shall I light them again at once?',
  'RefillTankWindow.dragonia.description':
    'Even dragons get out of breath. Shall I wake the fire again at once?',
  'RefillTankWindow.dragonia2.description':
    'Even dragons get out of breath. Shall I wake the fire again at once?',
  'RefillTankWindow.undersea.description': 'No more bubbles! Shall I fill it up at once?',
  'RefillTankWindow.undersea2.description': 'No more bubbles! Shall I fill it up at once?',

  'WatchTellyWindow.question': 'There is something on! Watch to the end, and what it shows is yours.',
  'WatchTellyWindow.skip': 'Remove',
  NoAdsForSource: 'There is nothing on right now.',
};
