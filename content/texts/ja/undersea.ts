/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': '海の底',
  'TravelBook.title.undersea2': '深い海',
  'TravelBook.message.keys.undersea': 'ダイバーが\n杖を\n見つけた！',
  'TravelBook.message.keys.undersea2': 'ダイバーが\n腹ぺこです。',

  'Units.searuins.stage1.name': '沈んだ神殿',
  'Units.seaworker.stage2.name': 'サンゴのつるはし',
  'Units.seaworker.stage5.name': '潜水服の親方',
  'Units.seaenergy.stage1.name': 'びりびりクラゲ',
  'Units.seaenergy.stage2.name': 'びんづめウナギ',
  'Units.seaenergy.stage3.name': 'びんづめの雷',

  'Undersea.Fog.clear.notEnoughWands':
    'この泡を追いはらうには、杖があと%{wands}本いるよ。ダイバーたちが見つけてくれる！',
  'Undersea.Battle.notEnoughWands': '杖はダイバーたちが見つけてくれるよ。あと%{wands}本！',
  'Undersea.RudolfGuideWindow.title': '海賊ダコ',
  'Undersea.RudolfGuideWindow.description': '海賊の好きなものを渡すと、宝をくれます。',
  'Undersea.RudolfGuideWindow.firstStage': 'いかり、舵、\n遠めがね、\nフックを運ぼう。',
  'Undersea.RudolfGuideWindow.secondStage': '8本足で数える。\n少し待とう。',
  'Undersea.RudolfGuideWindow.thirdStage': '宝の分け前をもらおう！',
  'Undersea.ImproverGuideWindow.firstStage': '見つけたものをかじ場へ運ぼう。',
  'Undersea.ImproverGuideWindow.secondStage': '熱くなるのを\n待とう。',
  'Undersea.ImproverGuideWindow.thirdStage': '海賊もうらやむ品になった！',
  'Undersea.ExpeditionWandsGuideWindow.title': '海の中の杖',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'ダイバーの\n持ち物を\n合わせよう。',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'ダイバーを\nタップして、\n杖を受け取ろう。',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': '泡を\n追いはらおう！',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': '真珠祭り',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': '働くと、真珠がもらえます！',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': '合わせて、\n時間のかかる\n仕事もしよう。',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': '真珠の数だけ、順位が上がる。',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '3位までに\nプレゼント！',
  'Undersea.ExpeditionFeastWindow.title': '真珠祭り',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': '仕事でもらった真珠',
  'Undersea.ExpeditionPassRulesWindow.title': 'サンゴ',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'カニや魚や、海のみんなを合わせよう。',
  'Undersea.ExpeditionPassRulesWindow.secondStage': '星をタップして\n集めよう。',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'レベルごとに、サンゴに新しいかざり！',
  'Undersea.PassWindow.moreItemsToolTip.star': 'もっと星を集めると、サンゴがここまで育ちます',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'イチゴと杖',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'ダイバーの\n持ち物を\n合わせよう。',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'ダイバーに\n海イチゴを\nあげよう。',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'お礼に杖をくれる！',
};

const lessons = {
  'TravelBookForce.undersea': 'びんに入った手紙である。それも海の底から！旅の本を開くのだ！',
  'TravelBookForce.undersea2': '深い海で何かが光っておる！旅の本を開いて、息を止めるのだ！',
  'Tutorial.undersea.step1':
    '遠くへ行くほど、コインとエネルギーのみやげが増えるのだ！水中メガネが3つで、ダイバーになる。合わせるのだ！',
  'Tutorial.undersea.step2': 'ダイバーである！海の底で杖を見つけてくれるぞ。タップだ！',
  'Tutorial.undersea.step3': '杖が4本！これでこの泡を追いはらえるぞ。',
  'Tutorial.undersea.step4': '砂の中で何か動いておる。職人にたのむのだ！',
  'Tutorial.undersea.step5': 'できたぞ！タップするがよい。はさみに気をつけるのだ。',
  'Tutorial.undersea.step6': 'もう空気がないのか？ボンベを満タンにせよ。今回は無料である！',
  'Tutorial.undersea2.step1':
    '遠くへ行くほど、コインとエネルギーのみやげが増えるのだ！ダイバーが戻ってきたぞ！まず1人目の持ち物を合わせるのだ。',
  'Tutorial.undersea2.step2': 'みんな腹ぺこで来るの。深い海でもイチゴは育つわ。合わせて！',
  'Tutorial.undersea2.step3': 'イチゴが実ったわ！タップしてみて。',
  'Tutorial.undersea2.step4': 'イチゴをダイバーに運べば、杖をくれるぞ！',
  'Tutorial.undersea2.step5': '杖が5本！最初の泡を追いはらうのだ。',
};

const islands = {
  'moneyFogUndersea1.name': 'カキの浅瀬',
  'moneyFogUndersea2.name': '人魚の岩',
  'moneyFogUndersea3.name': '真珠の庭',
  'moneyFogUndersea4.name': '歌姫のステージ',
  'moneyFogUndersea5.name': 'ヒトデ広場',
  'moneyFogUndersea6.name': '沈んだ鐘',
  'moneyFogUndersea7.name': 'サンゴの冠',
  'moneyFogUndersea8.name': 'こはくのほら穴',
  'moneyFogUndersea9.name': 'クジラの歌の岩場',
  'moneyFogUndersea10.name': '迷子の積み荷',
  'moneyFogUndersea11.name': '船長のかくし場所',
  'factory2FogUndersea.name': '海賊の浅瀬',
};

export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
