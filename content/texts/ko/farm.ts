/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': '창고',
  'UpgradeBuildingWindow.level': '레벨 %{level}',
  'UpgradeBuildingWindow.nextRecipe': '이것도 만들게 돼요:',
  'UpgradeBuildingWindow.required': '필요한 것',
  'UpgradeBuildingWindow.upgrade': '넓히기',

  'RefillTankWindow.title': '다 써 버렸어요!',
  'RefillTankWindow.halloween.description': '등불이 다 꺼졌어요. 지금 바로 다시 켤까요?',
  'RefillTankWindow.dragonia.description': '용도 숨이 찰 때가 있어요. 지금 바로 불을 지펴 줄까요?',
  'RefillTankWindow.dragonia2.description': '용도 숨이 찰 때가 있어요. 지금 바로 불을 지펴 줄까요?',
  'RefillTankWindow.undersea.description': '공기 방울이 다 떨어졌어요! 지금 바로 채울까요?',
  'RefillTankWindow.undersea2.description': '공기 방울이 다 떨어졌어요! 지금 바로 채울까요?',

  'WatchTellyWindow.question': '재미있는 걸 하네요! 끝까지 보면 화면에 나온 걸 드려요.',
  'WatchTellyWindow.skip': '치우기',
  NoAdsForSource: '지금은 볼 게 없어요.',
};
