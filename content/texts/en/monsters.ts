/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Fight',
  'Battle.info.bonusPrize': 'Better prize',
  'Battle.notEnoughWands': 'Merge wands, or look for them! Still needed: %{wands}',

  'WandsGuideWindow.title': 'Wands',
  'WandsGuideWindow.description': 'Orders bring wands, and fog is afraid of them.',
  'WandsGuideWindow.firstStage': 'Merge wands.',
  'WandsGuideWindow.secondStage': 'Tap them to collect their magic.',
  'WandsGuideWindow.thirdStage': 'Drive the fog away!',
};
