/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Warehouse',
  'UpgradeBuildingWindow.level': 'Level %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'It’ll also make:',
  'UpgradeBuildingWindow.required': 'What we need',
  'UpgradeBuildingWindow.upgrade': 'Enlarge',

  'RefillTankWindow.title': 'All used up!',
  'RefillTankWindow.halloween.description':
    'The lanterns have gone out. Shall I light them again right away?',
  'RefillTankWindow.dragonia.description':
    'Even dragons get out of breath. Shall I get the fire going again right away?',
  'RefillTankWindow.dragonia2.description':
    'Even dragons get out of breath. Shall I get the fire going again right away?',
  'RefillTankWindow.undersea.description': 'We’re out of bubbles! Shall I fill the tank right away?',
  'RefillTankWindow.undersea2.description': 'We’re out of bubbles! Shall I fill the tank right away?',

  'WatchTellyWindow.question': 'There’s something on! Watch to the end, and what you see is yours.',
  'WatchTellyWindow.skip': 'Remove',
  NoAdsForSource: 'There’s nothing on right now.',
};
