/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': '订单',
  'OrdersWindow.placeholder': '现在没人饿。过一会儿再来！',
  'OrdersWindow.button.make': '下锅',
  'OrdersWindow.button.buyingredients': '买齐',
  'Rewards.list': '你会得到：',
  'BuyIngredientsWindow.title': '食材不够',
  'BuyIngredientsWindow.text': '还差这些，要我去拿吗？',
  'Quest.find.empty': '这儿还没有这样的东西。再打开些土地吧！',
  'Quest.find.few': '这样的东西还不够。再找几个吧！',

  'OpenChestWindow.question': '打开看看？',
  'OpenChestWindow.questionWithAd': '看个视频，\n多拿一份礼物！',
  'OpenChestWindow.freeGift': ' 多一份礼物 ',
  'OpenChestWindow.rejectAd': '不要礼物，直接打开',
  'OpenChestWindow.button': '打开',
  chest: '宝箱',
  sack: '袋子',
  ChestContainOnlyOne: '里面有其中一样：',
  ChestContainAmount: '里面有%{min}–%{max}件',
  ChestContainSameItems: '同一样东西可能不止一件',
};
