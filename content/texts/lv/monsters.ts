/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Cīnīties',
  'Battle.info.bonusPrize': 'Labāka balva',
  'Battle.notEnoughWands': 'Nūjiņas nes pasūtījumi! Vēl vajag: %{wands}',

  'WandsGuideWindow.title': 'Burvju nūjiņas',
  'WandsGuideWindow.description': 'Pasūtījumi nes nūjiņas, un miglai no tām bail.',
  'WandsGuideWindow.firstStage': 'Apvieno nūjiņas.',
  'WandsGuideWindow.secondStage': 'Pieskaries tām un savāc burvību.',
  'WandsGuideWindow.thirdStage': 'Dzen miglu prom!',
};
