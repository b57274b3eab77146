/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': '新しいバージョンから来た、なぞの品。アップデートすれば正体がわかります！',

  'RudolfGuideWindow.title': 'プレゼント交換',
  'RudolfGuideWindow.description': 'プレゼントを渡すと、宝がもらえます！',
  'RudolfGuideWindow.firstStage': 'プレゼントを\n3つ運ぼう。\nいいものほど得！',
  'RudolfGuideWindow.secondStage': '少し待とう。',
  'RudolfGuideWindow.thirdStage': 'お返しを\nもらおう！',
};
