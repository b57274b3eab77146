/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': '倉庫',
  'UpgradeBuildingWindow.level': 'レベル%{level}',
  'UpgradeBuildingWindow.nextRecipe': '新しく作れるもの：',
  'UpgradeBuildingWindow.required': '必要なもの',
  'UpgradeBuildingWindow.upgrade': '広げる',

  'RefillTankWindow.title': 'からっぽ！',
  'RefillTankWindow.halloween.description': 'ランタンが消えちゃった。すぐにつけ直そうか？',
  'RefillTankWindow.dragonia.description': 'ドラゴンだって息切れする。すぐに火をつけ直そうか？',
  'RefillTankWindow.dragonia2.description': 'ドラゴンだって息切れする。すぐに火をつけ直そうか？',
  'RefillTankWindow.undersea.description': '泡がなくなった！すぐに満タンにしようか？',
  'RefillTankWindow.undersea2.description': '泡がなくなった！すぐに満タンにしようか？',

  'WatchTellyWindow.question': '何かやってるよ！最後まで見れば、映ったものがもらえる。',
  'WatchTellyWindow.skip': '片づける',
  NoAdsForSource: '今は何もやっていません。',
};
