/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'قتال',
  'Battle.info.bonusPrize': 'جائزة أفضل',
  'Battle.notEnoughWands': 'الطلبات تجلب العصي! العدد الناقص: %{wands}',

  'WandsGuideWindow.title': 'العصي السحرية',
  'WandsGuideWindow.description': 'الطلبات تجلب العصي، والضباب يخافها.',
  'WandsGuideWindow.firstStage': 'ندمج العصي.',
  'WandsGuideWindow.secondStage': 'ننقر عليها لنجمع سحرها.',
  'WandsGuideWindow.thirdStage': 'نبدد الضباب!',
};
