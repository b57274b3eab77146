/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': '戦う',
  'Battle.info.bonusPrize': 'いいごほうび',
  'Battle.notEnoughWands': '注文をこなすと、杖がもらえるよ。あと%{wands}本！',

  'WandsGuideWindow.title': '魔法の杖',
  'WandsGuideWindow.description': '注文をこなすと杖がもらえます。霧は杖がこわいのです。',
  'WandsGuideWindow.firstStage': '杖を合わせよう。',
  'WandsGuideWindow.secondStage': 'タップして\n魔法を集めよう。',
  'WandsGuideWindow.thirdStage': '霧を晴らそう！',
};
