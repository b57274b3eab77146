/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': '来自新版本的神秘东西。更新游戏就知道是什么！',

  'RudolfGuideWindow.title': '礼物交换',
  'RudolfGuideWindow.description': '带礼物来，换珍宝走！',
  'RudolfGuideWindow.firstStage': '拖三件礼物来，越好越值钱',
  'RudolfGuideWindow.secondStage': '等一小会儿',
  'RudolfGuideWindow.thirdStage': '拿走换来的东西！',
};
