/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Armazém',
  'UpgradeBuildingWindow.level': 'Nível %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Também vai fazer:',
  'UpgradeBuildingWindow.required': 'O que falta',
  'UpgradeBuildingWindow.upgrade': 'Ampliar',

  'RefillTankWindow.title': 'Acabou tudo!',
  'RefillTankWindow.halloween.description': 'As lanternas se apagaram. Quer que eu acenda todas agora mesmo?',
  'RefillTankWindow.dragonia.description':
    'Até dragão fica sem fôlego. Quer que eu acorde o fogo agora mesmo?',
  'RefillTankWindow.dragonia2.description':
    'Até dragão fica sem fôlego. Quer que eu acorde o fogo agora mesmo?',
  'RefillTankWindow.undersea.description': 'Acabaram as bolhas! Quer que eu encha o tanque agora mesmo?',
  'RefillTankWindow.undersea2.description': 'Acabaram as bolhas! Quer que eu encha o tanque agora mesmo?',

  'WatchTellyWindow.question': 'Está passando algo! Assista até o fim, e o que aparecer é seu.',
  'WatchTellyWindow.skip': 'Tirar',
  NoAdsForSource: 'Agora não está passando nada.',
};
