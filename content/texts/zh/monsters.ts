/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': '出手',
  'Battle.info.bonusPrize': '更好的奖品',
  'Battle.notEnoughWands': '做订单就有魔杖，还差%{wands}根',

  'WandsGuideWindow.title': '魔杖',
  'WandsGuideWindow.description': '做订单得魔杖，迷雾怕魔杖',
  'WandsGuideWindow.firstStage': '合成魔杖',
  'WandsGuideWindow.secondStage': '点一下，收走魔力',
  'WandsGuideWindow.thirdStage': '赶走迷雾！',
};
