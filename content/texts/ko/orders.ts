/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': '주문',
  'OrdersWindow.placeholder': '지금은 다들 배가 불러요. 조금 있다 다시 오세요!',
  'OrdersWindow.button.make': '요리하기',
  'OrdersWindow.button.buyingredients': '나머지 사기',
  'Rewards.list': '받는 것:',
  'BuyIngredientsWindow.title': '모자란 재료',
  'BuyIngredientsWindow.text': '나머지는 제가 구해 올까요?',
  'Quest.find.empty': '아직 여기엔 그런 게 없어요. 땅을 더 열어 보세요!',
  'Quest.find.few': '아직 수가 모자라요. 몇 개 더 찾아보세요!',

  'OpenChestWindow.question': '열어 볼까요?',
  'OpenChestWindow.questionWithAd': '동영상을 보면 선물을 하나 더 드려요!',
  'OpenChestWindow.freeGift': ' 선물 하나 더 ',
  'OpenChestWindow.rejectAd': '선물 없이 열기',
  'OpenChestWindow.button': '열기',
  chest: '상자',
  sack: '자루',
  ChestContainOnlyOne: '이 가운데 하나가 들어 있어요:',
  ChestContainAmount: '%{min}~%{max}개가 들어 있어요',
  ChestContainSameItems: '같은 게 여러 번 나올 수도 있어요.',
};
