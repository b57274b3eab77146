export const texts = {
  'Landmark.Replace': '変える',
  'MissionNotStarted.ExpeditionPass': '今は何もすることがありません。',
  'Units.drrudolf.info': 'プレゼントを3つ運ぶと、いいものがもらえるよ！',
  'Units.searudolf.info': 'プレゼントを3つ運ぶと、いいものがもらえるよ！',

  'LandMarkWindow.title': '名所',
  'LandMarkDonorWindow.title': '島へのプレゼント',
  'LandMarkDonorWindow.description': '%{code}が建ててくれます',
};
