/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': '冬の遊び',
  'SeasonWindow.title.season1': 'ハートの月',
  'SeasonWindow.title.season2': '春の花',
  'SeasonWindow.title.season3': 'イースター',
  'SeasonWindow.title.season4': 'ガーデンパーティー',
  'SeasonWindow.title.season5': 'キャンプ',
  'SeasonWindow.title.season6': 'アイスの夏',
  'SeasonWindow.title.season7': '夏の遊園地',
  'SeasonWindow.title.season8': '学校の日々',
  'SeasonWindow.title.season9': 'かぼちゃの収穫',
  'SeasonWindow.title.season10': '秋の夜長',
  'SeasonWindow.title.season11': 'クリスマスマーケット',
  'SeasonWindow.timer': '入れかえまで',
  'SeasonWindow.finished': '次のコレクションがもうすぐ届きます',
  'SeasonWindow.description.season':
    '今月のものを見つけて合わせよう！新しいものができるたびに、ごほうびがあります。',
  'SeasonWindow.taskHeader.button.season': '宝箱',

  'SeasonGuideWindow.title': '今月のコレクション',
  'SeasonGuideWindow.description': '毎月、新しいものが集められます。',
  'SeasonGuideWindow.firstStage': '季節の宝箱から見つけよう。',
  'SeasonGuideWindow.secondStage': '合わせよう。',
  'SeasonGuideWindow.thirdStage': '2つ目からは\n新しくできたら\nごほうび！',
};
