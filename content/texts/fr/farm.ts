/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Entrepôt',
  'UpgradeBuildingWindow.level': 'Niveau %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'On y fera aussi\u00a0:',
  'UpgradeBuildingWindow.required': 'Il nous faut',
  'UpgradeBuildingWindow.upgrade': 'Agrandir',

  'RefillTankWindow.title': 'À plat\u00a0!',
  'RefillTankWindow.halloween.description':
    'Les lanternes sont éteintes. Je les rallume tout de suite\u00a0?',
  'RefillTankWindow.dragonia.description':
    'Même les dragons s’essoufflent. Je ravive le feu tout de suite\u00a0?',
  'RefillTankWindow.dragonia2.description':
    'Même les dragons s’essoufflent. Je ravive le feu tout de suite\u00a0?',
  'RefillTankWindow.undersea.description': 'Plus une bulle\u00a0! Je fais le plein tout de suite\u00a0?',
  'RefillTankWindow.undersea2.description': 'Plus une bulle\u00a0! Je fais le plein tout de suite\u00a0?',

  'WatchTellyWindow.question':
    'Il y a quelque chose à la télé\u00a0! Regarde jusqu’au bout, et ce qu’elle montre est à toi.',
  'WatchTellyWindow.skip': 'Enlever',
  NoAdsForSource: 'Il n’y a rien à la télé en ce moment.',
};
