/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Luchar',
  'Battle.info.bonusPrize': 'Mejor premio',
  'Battle.notEnoughWands': '¡Los pedidos traen varitas! Aún faltan: %{wands}',

  'WandsGuideWindow.title': 'Varitas',
  'WandsGuideWindow.description': 'Los pedidos traen varitas, y la niebla les tiene miedo.',
  'WandsGuideWindow.firstStage': 'Combina varitas.',
  'WandsGuideWindow.secondStage': 'Tócalas para reunir su magia.',
  'WandsGuideWindow.thirdStage': '¡Ahuyenta la niebla!',
};
