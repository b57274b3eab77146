/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Savaş',
  'Battle.info.bonusPrize': 'Daha iyi ödül',
  'Battle.notEnoughWands': 'Siparişler asa getirir! Eksik: %{wands}',

  'WandsGuideWindow.title': 'Asalar',
  'WandsGuideWindow.description': 'Siparişler asa getirir, sis de asadan korkar.',
  'WandsGuideWindow.firstStage': 'Asaları birleştir.',
  'WandsGuideWindow.secondStage': 'Sihirlerini toplamak için dokun.',
  'WandsGuideWindow.thirdStage': 'Sisi kov!',
};
