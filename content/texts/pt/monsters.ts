/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Lutar',
  'Battle.info.bonusPrize': 'Prêmio melhor',
  'Battle.notEnoughWands': 'Varinhas que faltam: %{wands}. Os pedidos trazem mais!',

  'WandsGuideWindow.title': 'Varinhas',
  'WandsGuideWindow.description': 'Os pedidos trazem varinhas, e a névoa morre de medo delas.',
  'WandsGuideWindow.firstStage': 'Junte varinhas.',
  'WandsGuideWindow.secondStage': 'Toque nelas para recolher a magia.',
  'WandsGuideWindow.thirdStage': 'Espante a névoa!',
};
