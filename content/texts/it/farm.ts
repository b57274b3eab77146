/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'Magazzino',
  'UpgradeBuildingWindow.level': 'Livello %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'Potrà fare anche:',
  'UpgradeBuildingWindow.required': 'Che cosa serve',
  'UpgradeBuildingWindow.upgrade': 'Ingrandisci',

  'RefillTankWindow.title': 'Finito tutto!',
  'RefillTankWindow.halloween.description': 'Le lanterne sono spente. Le riaccendo subito?',
  'RefillTankWindow.dragonia.description': 'Anche i draghi restano senza fiato. Riaccendo subito la fiamma?',
  'RefillTankWindow.dragonia2.description': 'Anche i draghi restano senza fiato. Riaccendo subito la fiamma?',
  'RefillTankWindow.undersea.description': 'Niente più bollicine! Faccio subito il pieno?',
  'RefillTankWindow.undersea2.description': 'Niente più bollicine! Faccio subito il pieno?',

  'WatchTellyWindow.question': 'C’è qualcosa in tivù! Guarda fino alla fine, e quello che mostra è tuo.',
  'WatchTellyWindow.skip': 'Rimuovi',
  NoAdsForSource: 'Adesso in tivù non c’è niente.',
};
