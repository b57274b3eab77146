/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': '仓库',
  'UpgradeBuildingWindow.level': '%{level}级',
  'UpgradeBuildingWindow.nextRecipe': '还能做出：',
  'UpgradeBuildingWindow.required': '需要这些',
  'UpgradeBuildingWindow.upgrade': '扩建',

  'RefillTankWindow.title': '用完了！',
  'RefillTankWindow.halloween.description': '灯笼都灭了。要我马上重新点亮吗？',
  'RefillTankWindow.dragonia.description': '龙也有喘不上气的时候。要我马上把火点旺吗？',
  'RefillTankWindow.dragonia2.description': '龙也有喘不上气的时候。要我马上把火点旺吗？',
  'RefillTankWindow.undersea.description': '没气泡了！要我马上充满吗？',
  'RefillTankWindow.undersea2.description': '没气泡了！要我马上充满吗？',

  'WatchTellyWindow.question': '有节目！看到最后，里面的东西就归你。',
  'WatchTellyWindow.skip': '移走',
  NoAdsForSource: '现在没有节目',
};
