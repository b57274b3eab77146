/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Noliktava',
  'UpgradeBuildingWindow.level': '%{level}. līmenis',
  'UpgradeBuildingWindow.nextRecipe': 'Te varēs pagatavot arī:',
  'UpgradeBuildingWindow.required': 'Mums vajag',
  'UpgradeBuildingWindow.upgrade': 'Paplašināt',

  'RefillTankWindow.title': 'Viss iztērēts!',
  'RefillTankWindow.halloween.description': 'Laternas ir izdzisušas. Vai iedegt tās tūlīt pat?',
  'RefillTankWindow.dragonia.description': 'Arī pūķi mēdz aizelsties. Vai uzkurt uguni tūlīt pat?',
  'RefillTankWindow.dragonia2.description': 'Arī pūķi mēdz aizelsties. Vai uzkurt uguni tūlīt pat?',
  'RefillTankWindow.undersea.description': 'Burbuļu vairs nav! Vai uzpildīt tūlīt pat?',
  'RefillTankWindow.undersea2.description': 'Burbuļu vairs nav! Vai uzpildīt tūlīt pat?',

  'WatchTellyWindow.question': 'Rāda kaut ko labu! Noskaties līdz galam, un tas, ko rāda, būs tavs.',
  'WatchTellyWindow.skip': 'Novākt',
  NoAdsForSource: 'Pašlaik neko nerāda.',
};
