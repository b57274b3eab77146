/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Ambar',
  'UpgradeBuildingWindow.level': 'Seviye %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Şunu da yapacak:',
  'UpgradeBuildingWindow.required': 'Bize gerekenler',
  'UpgradeBuildingWindow.upgrade': 'Büyüt',

  'RefillTankWindow.title': 'Hepsi bitti!',
  'RefillTankWindow.halloween.description': 'Fenerler söndü. Hemen yakayım mı?',
  'RefillTankWindow.dragonia.description': 'Ejderhanın bile soluğu kesilir. Ateşini hemen uyandırayım mı?',
  'RefillTankWindow.dragonia2.description': 'Ejderhanın bile soluğu kesilir. Ateşini hemen uyandırayım mı?',
  'RefillTankWindow.undersea.description': 'Havası bitti! Tüpü hemen doldurayım mı?',
  'RefillTankWindow.undersea2.description': 'Havası bitti! Tüpü hemen doldurayım mı?',

  'WatchTellyWindow.question': 'Televizyonda bir şey var! Sonuna kadar izle, gösterdiği senin olsun.',
  'WatchTellyWindow.skip': 'Kaldır',
  NoAdsForSource: 'Şu anda televizyonda bir şey yok.',
};
