/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Combattre',
  'Battle.info.bonusPrize': 'Meilleur lot',
  'Battle.notEnoughWands': 'Les commandes rapportent des baguettes\u00a0! Il en manque\u00a0: %{wands}',

  'WandsGuideWindow.title': 'Baguettes',
  'WandsGuideWindow.description': 'Les commandes rapportent des baguettes, et la brume en a peur.',
  'WandsGuideWindow.firstStage': 'Fusionne des baguettes.',
  'WandsGuideWindow.secondStage': 'Touche-les pour récolter leur magie.',
  'WandsGuideWindow.thirdStage': 'Chasse la brume\u00a0!',
};
