/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': '名所',
  'LandmarkGuideWindow.description': '遠くの仲間が、すごいものを残してくれます。',
  'LandmarkGuideWindow.firstStage': '旅先で仲間を\n完成させよう。',
  'LandmarkGuideWindow.secondStage': 'お礼に名所が\nもらえる！',
  'LandmarkGuideWindow.thirdStage': '島でその場所をタップすると、変えられる。',

  'rpprince_guide_window.title': '材料',
  'rpprince_guide_window.description': 'だれかがここで待っています。',
  'rpprince_guide_window.firstStage': '完成するまで合わせよう。',
  'rpprince_guide_window.secondStage': 'ほしがる人を\nタップして\n「交換」しよう。',
  'rpprince_guide_window.thirdStage': 'もらったものを合わせよう！',

  'rpthrone_guide_window.title': 'おやつ',
  'rpthrone_guide_window.description': '玉座の大好物です。',
  'rpthrone_guide_window.firstStage': '完成するまで合わせよう。',
  'rpthrone_guide_window.secondStage': '玉座を\nタップして\n「交換」しよう。',
  'rpthrone_guide_window.thirdStage': '少しずつ、\nだれかが動く！',

  'ImproverGuideWindow.description': 'プレゼントが、もっといいものになります。',
  'ImproverGuideWindow.firstStage': 'プレゼントを\nここへ運ぼう。',
  'ImproverGuideWindow.secondStage': '少し待とう。',
  'ImproverGuideWindow.thirdStage': '大きくなった！',

  'PortalGuideWindow.description': '家への一番の近道です。',
  'PortalGuideWindow.firstStage': 'クリスタルか\n親方を運ぼう。',
  'PortalGuideWindow.secondStage': 'ふるさとの島で\n待っている。',
  'PortalGuideWindow.thirdStage': '門は明日\nまた開く。',

  'ExpeditionWandsGuideWindow.title': '魔法の杖',
  'ExpeditionWandsGuideWindow.description': 'ここでは、仲間が魔法を集めます。',
  'ExpeditionWandsGuideWindow.firstStage': '仲間を\n合わせよう。',
  'ExpeditionWandsGuideWindow.secondStage': 'タップして杖を受け取ろう。',
  'ExpeditionWandsGuideWindow.thirdStage': '霧を晴らそう！',

  'ExpeditionPassRulesWindow.title': 'パス',
  'ExpeditionPassRulesWindow.description': '星ひとつひとつが大切です。',
  'ExpeditionPassRulesWindow.firstStage': '合わせて、建てよう。',
  'ExpeditionPassRulesWindow.secondStage': '星をタップして\n集めよう。',
  'ExpeditionPassRulesWindow.thirdStage': 'レベルごとにごほうび！',

  'PassRulesWindow.title': 'パス',
  'PassRulesWindow.description': '建てる人には、ごほうびがあります。',
  'PassRulesWindow.firstStage': '職人に建ててもらおう。',
  'PassRulesWindow.secondStage': '星をタップして\n集めよう。',
  'PassRulesWindow.thirdStage': 'レベルごとにごほうび！',

  'SalePassRulesWindow.title': 'パス',
  'SalePassRulesWindow.description': '買い物をすると、クリスタルがもらえます。',
  'SalePassRulesWindow.firstStage': 'ここのお店で何か買おう。',
  'SalePassRulesWindow.secondStage': 'クリスタルを\nタップしよう。',
  'SalePassRulesWindow.thirdStage': 'レベルごとにごほうび！',

  'KrakenFeastGuideWindow.title': 'クラーケン祭り',
  'KrakenFeastGuideWindow.description': '一番多く追いはらうのはだれ？',
  'KrakenFeastGuideWindow.firstStage': 'クラーケンをタップして、杖を使おう。',
  'KrakenFeastGuideWindow.secondStage': '追いはらうほど\n順位が上がる。',
  'KrakenFeastGuideWindow.thirdStage': '3位までに\nプレゼント！',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'お祭り',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'ここでは、働くとポイントです！',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': '合わせて、\n時間のかかる\n仕事もしよう。',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'ポイントごとに\n順位が上がる。',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '3位までに\nプレゼント！',
};
