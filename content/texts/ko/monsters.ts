/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': '싸우기',
  'Battle.info.bonusPrize': '더 좋은 보상',
  'Battle.notEnoughWands': '요술봉이 %{wands}개 모자라요. 주문을 들어주면 생겨요!',

  'WandsGuideWindow.title': '요술봉',
  'WandsGuideWindow.description': '주문을 들어주면 생겨요. 안개가 무서워해요.',
  'WandsGuideWindow.firstStage': '요술봉을 합쳐요.',
  'WandsGuideWindow.secondStage': '눌러서 마법을 모아요.',
  'WandsGuideWindow.thirdStage': '안개를 걷어 내요!',
};
