/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': '注文',
  'OrdersWindow.placeholder': '今はみんな\nおなかいっぱい。\nあとで来てね！',
  'OrdersWindow.button.make': '料理する',
  'OrdersWindow.button.buyingredients': '残りを買う',
  'Rewards.list': 'もらえるもの：',
  'BuyIngredientsWindow.title': '足りない食材',
  'BuyIngredientsWindow.text': '残りを持ってこようか？',
  'Quest.find.empty': 'ここにはまだない。もっと土地を開こう！',
  'Quest.find.few': 'まだ数が足りない。もう少し集めよう！',

  'OpenChestWindow.question': '開けようか？',
  'OpenChestWindow.questionWithAd': '動画を見ると、\nプレゼントもう1つ！',
  'OpenChestWindow.freeGift': ' プレゼントをもう1つ ',
  'OpenChestWindow.rejectAd': 'このまま開ける',
  'OpenChestWindow.button': '開ける',
  chest: '宝箱',
  sack: '袋',
  ChestContainOnlyOne: 'このうち1つが入っています：',
  ChestContainAmount: '中身は%{min}〜%{max}個',
  ChestContainSameItems: '同じものが出ることもあります。',
};
