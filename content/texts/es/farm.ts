/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Almacén',
  'UpgradeBuildingWindow.level': 'Nivel %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'También hará:',
  'UpgradeBuildingWindow.required': 'Lo que hace falta',
  'UpgradeBuildingWindow.upgrade': 'Ampliar',

  'RefillTankWindow.title': '¡No queda nada!',
  'RefillTankWindow.halloween.description': 'Los faroles se han apagado. ¿Los enciendo ahora mismo?',
  'RefillTankWindow.dragonia.description':
    'Hasta los dragones se quedan sin aliento. ¿Avivo su fuego ahora mismo?',
  'RefillTankWindow.dragonia2.description':
    'Hasta los dragones se quedan sin aliento. ¿Avivo su fuego ahora mismo?',
  'RefillTankWindow.undersea.description': '¡Ni una burbuja! ¿Lleno el tanque ahora mismo?',
  'RefillTankWindow.undersea2.description': '¡Ni una burbuja! ¿Lleno el tanque ahora mismo?',

  'WatchTellyWindow.question': '¡Dan algo en la tele! Míralo hasta el final y lo que salga es para ti.',
  'WatchTellyWindow.skip': 'Quitar',
  NoAdsForSource: 'Ahora mismo no dan nada.',
};
