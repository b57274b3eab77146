/**
 * Chinese words about landmarks and gifts; `%{code}` keeps the place of a builder in the line.
 */
export const texts = {
  'Landmark.Replace': '更换',
  'MissionNotStarted.ExpeditionPass': '现在这儿没什么可做的',
  'Units.drrudolf.info': '带三件礼物来，看看能换到什么！',
  'Units.searudolf.info': '带三件礼物来，看看能换到什么！',

  'LandMarkWindow.title': '地标',
  'LandMarkDonorWindow.title': '送给小岛的礼物',
  'LandMarkDonorWindow.description': '建造者：%{code}',
};
