/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Vechten',
  'Battle.info.bonusPrize': 'Grotere buit',
  'Battle.notEnoughWands': 'Je krijgt toverstokken voor bestellingen! Nog nodig: %{wands}',

  'WandsGuideWindow.title': 'Toverstokken',
  'WandsGuideWindow.description': 'Je krijgt ze voor bestellingen, en de mist is er bang voor.',
  'WandsGuideWindow.firstStage': 'Combineer toverstokken.',
  'WandsGuideWindow.secondStage': 'Tik erop voor hun toverkracht.',
  'WandsGuideWindow.thirdStage': 'Verjaag de mist!',
};
