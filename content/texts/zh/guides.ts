/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': '地标',
  'LandmarkGuideWindow.description': '远方的英雄会留下了不起的东西',
  'LandmarkGuideWindow.firstStage': '在旅程中拼齐英雄',
  'LandmarkGuideWindow.secondStage': '作为回报，你会得到一座地标！',
  'LandmarkGuideWindow.thirdStage': '回岛上点它，就能更换',

  'rpprince_guide_window.title': '材料',
  'rpprince_guide_window.description': '这儿有人正想要',
  'rpprince_guide_window.firstStage': '一直合成到完整',
  'rpprince_guide_window.secondStage': '点想要它的人，再点“交换”',
  'rpprince_guide_window.thirdStage': '换来的接着合成！',

  'rpthrone_guide_window.title': '好吃的',
  'rpthrone_guide_window.description': '宝座最爱这些',
  'rpthrone_guide_window.firstStage': '一直合成到完整',
  'rpthrone_guide_window.secondStage': '点宝座，再点“交换”',
  'rpthrone_guide_window.thirdStage': '拼着拼着，有人活了！',

  'ImproverGuideWindow.description': '礼物放进去，出来更好',
  'ImproverGuideWindow.firstStage': '把礼物拖到这里',
  'ImproverGuideWindow.secondStage': '等一小会儿',
  'ImproverGuideWindow.thirdStage': '它变大了！',

  'PortalGuideWindow.description': '回家最近的路',
  'PortalGuideWindow.firstStage': '水晶或建筑大师，拖到这里',
  'PortalGuideWindow.secondStage': '它会在你的岛上等你',
  'PortalGuideWindow.thirdStage': '明天，门会再次打开',

  'ExpeditionWandsGuideWindow.title': '魔杖',
  'ExpeditionWandsGuideWindow.description': '这里的魔力靠英雄攒',
  'ExpeditionWandsGuideWindow.firstStage': '合成英雄',
  'ExpeditionWandsGuideWindow.secondStage': '点他们，拿走魔杖',
  'ExpeditionWandsGuideWindow.thirdStage': '赶走迷雾！',

  'ExpeditionPassRulesWindow.title': '通行证',
  'ExpeditionPassRulesWindow.description': '每颗星星都算数',
  'ExpeditionPassRulesWindow.firstStage': '合成和建造',
  'ExpeditionPassRulesWindow.secondStage': '点星星，收进口袋',
  'ExpeditionPassRulesWindow.thirdStage': '升级就有奖励！',

  'PassRulesWindow.title': '通行证',
  'PassRulesWindow.description': '多盖房子多得奖',
  'PassRulesWindow.firstStage': '让工人去建造',
  'PassRulesWindow.secondStage': '点星星，收进口袋',
  'PassRulesWindow.thirdStage': '升级就有奖励！',

  'SalePassRulesWindow.title': '通行证',
  'SalePassRulesWindow.description': '买东西，得水晶',
  'SalePassRulesWindow.firstStage': '在这些店里买点东西',
  'SalePassRulesWindow.secondStage': '点水晶，收进口袋',
  'SalePassRulesWindow.thirdStage': '升级就有奖励！',

  'KrakenFeastGuideWindow.title': '海怪大赛',
  'KrakenFeastGuideWindow.description': '谁赶跑的海怪最多？',
  'KrakenFeastGuideWindow.firstStage': '点它，用魔杖赶跑',
  'KrakenFeastGuideWindow.secondStage': '赶得越多，名次越高',
  'KrakenFeastGuideWindow.thirdStage': '前三名有礼物！',

  'FeastMissionRulesWindow.ExpeditionFeast.title': '大赛',
  'FeastMissionRulesWindow.ExpeditionFeast.description': '多干活，多得分！',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': '合成东西，\n干花时间的活',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': '得分越多，名次越高',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '前三名有礼物！',
};
