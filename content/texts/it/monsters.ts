/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Combatti',
  'Battle.info.bonusPrize': 'Premio migliore',
  'Battle.notEnoughWands': 'Le bacchette arrivano con gli ordini! Ne mancano: %{wands}',

  'WandsGuideWindow.title': 'Bacchette',
  'WandsGuideWindow.description': 'Arrivano con gli ordini, e la nebbia ne ha paura.',
  'WandsGuideWindow.firstStage': 'Unisci le bacchette.',
  'WandsGuideWindow.secondStage': 'Toccale per raccogliere la loro magia.',
  'WandsGuideWindow.thirdStage': 'Scaccia la nebbia!',
};
