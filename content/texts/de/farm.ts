/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Lager',
  'UpgradeBuildingWindow.level': 'Level %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Dann gibt es auch:',
  'UpgradeBuildingWindow.required': 'Das brauchen wir',
  'UpgradeBuildingWindow.upgrade': 'Ausbauen',

  'RefillTankWindow.title': 'Alles verbraucht!',
  'RefillTankWindow.halloween.description': 'Die Laternen sind aus. Soll ich sie gleich wieder anzünden?',
  'RefillTankWindow.dragonia.description':
    'Auch Drachen geht mal die Puste aus. Soll ich das Feuer gleich wieder wecken?',
  'RefillTankWindow.dragonia2.description':
    'Auch Drachen geht mal die Puste aus. Soll ich das Feuer gleich wieder wecken?',
  'RefillTankWindow.undersea.description': 'Keine Luftblasen mehr! Soll ich gleich nachfüllen?',
  'RefillTankWindow.undersea2.description': 'Keine Luftblasen mehr! Soll ich gleich nachfüllen?',

  'WatchTellyWindow.question': 'Da läuft was! Bleib bis zum Schluss dran, dann gehört es dir.',
  'WatchTellyWindow.skip': 'Entfernen',
  NoAdsForSource: 'Gerade läuft nichts.',
};
