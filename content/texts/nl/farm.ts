/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Schuur',
  'UpgradeBuildingWindow.level': 'Level %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Hier maak je dan ook:',
  'UpgradeBuildingWindow.required': 'Wat we nodig hebben',
  'UpgradeBuildingWindow.upgrade': 'Vergroten',

  'RefillTankWindow.title': 'Helemaal op!',
  'RefillTankWindow.halloween.description': 'De lantaarns zijn uit. Zal ik ze meteen weer aansteken?',
  'RefillTankWindow.dragonia.description':
    'Zelfs een draak raakt weleens buiten adem. Zal ik het vuur meteen weer opstoken?',
  'RefillTankWindow.dragonia2.description':
    'Zelfs een draak raakt weleens buiten adem. Zal ik het vuur meteen weer opstoken?',
  'RefillTankWindow.undersea.description': 'Geen bubbel meer te zien! Zal ik meteen bijvullen?',
  'RefillTankWindow.undersea2.description': 'Geen bubbel meer te zien! Zal ik meteen bijvullen?',

  'WatchTellyWindow.question': 'Er is iets op tv! Kijk tot het eind, en wat je ziet is voor jou.',
  'WatchTellyWindow.skip': 'Weghalen',
  NoAdsForSource: 'Er is nu niets op tv.',
};
