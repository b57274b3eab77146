/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Fight',
  'Battle.info.bonusPrize': 'Better prize',
  'Battle.notEnoughWands': 'Wands still needed: %{wands}. Fill orders to earn them!',

  'WandsGuideWindow.title': 'Wands',
  'WandsGuideWindow.description': 'Orders earn you wands, and fog’s afraid of them.',
  'WandsGuideWindow.firstStage': 'Merge wands.',
  'WandsGuideWindow.secondStage': 'Tap them to collect their magic.',
  'WandsGuideWindow.thirdStage': 'Drive the fog away!',
};
