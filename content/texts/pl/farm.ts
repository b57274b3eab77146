/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Magazyn',
  'UpgradeBuildingWindow.level': 'Poziom %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Będzie też robić:',
  'UpgradeBuildingWindow.required': 'Potrzebne nam',
  'UpgradeBuildingWindow.upgrade': 'Rozbuduj',

  'RefillTankWindow.title': 'Wszystko zużyte!',
  'RefillTankWindow.halloween.description': 'Lampiony zgasły. Zapalić je od razu?',
  'RefillTankWindow.dragonia.description': 'Nawet smoki miewają zadyszkę. Rozpalić ogień od razu?',
  'RefillTankWindow.dragonia2.description': 'Nawet smoki miewają zadyszkę. Rozpalić ogień od razu?',
  'RefillTankWindow.undersea.description': 'Koniec bąbelków! Napełnić butlę od razu?',
  'RefillTankWindow.undersea2.description': 'Koniec bąbelków! Napełnić butlę od razu?',

  'WatchTellyWindow.question': 'Coś leci! Obejrzyj do końca, a to, co pokażą, będzie twoje.',
  'WatchTellyWindow.skip': 'Usuń',
  NoAdsForSource: 'Teraz nic nie leci.',
};
