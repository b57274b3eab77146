/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Kämpfen',
  'Battle.info.bonusPrize': 'Mehr Beute',
  'Battle.notEnoughWands': 'Bestellungen bringen Zauberstäbe! Es fehlen noch: %{wands}',

  'WandsGuideWindow.title': 'Zauberstäbe',
  'WandsGuideWindow.description': 'Bestellungen bringen Zauberstäbe, und der Nebel fürchtet sie.',
  'WandsGuideWindow.firstStage': 'Verbinde Zauberstäbe.',
  'WandsGuideWindow.secondStage': 'Tipp sie an und sammle ihre Magie.',
  'WandsGuideWindow.thirdStage': 'Vertreib den Nebel!',
};
