/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'الطلبات',
  'OrdersWindow.placeholder': 'لا أحد جائع الآن. لكن هذا لا يدوم طويلا!',
  'OrdersWindow.button.make': 'طبخ',
  'OrdersWindow.button.buyingredients': 'شراء الباقي',
  'Rewards.list': 'المكافأة:',
  'BuyIngredientsWindow.title': 'مكونات ناقصة',
  'BuyIngredientsWindow.text': 'هل أحضر لك الباقي؟',
  'Quest.find.empty': 'لا شيء كهذا هنا بعد. لنفتح المزيد من الأرض!',
  'Quest.find.few': 'لا يوجد ما يكفي منها بعد. لنبحث عن المزيد!',

  'OpenChestWindow.question': 'هل نفتح؟',
  'OpenChestWindow.questionWithAd': 'مشاهدة واحدة، وهدية أخرى في الداخل!',
  'OpenChestWindow.freeGift': ' هدية إضافية ',
  'OpenChestWindow.rejectAd': 'فتح بلا هدية',
  'OpenChestWindow.button': 'فتح',
  chest: 'صندوق',
  sack: 'كيس',
  ChestContainOnlyOne: 'في الداخل واحد من هذه:',
  ChestContainAmount: 'العدد: من %{min} إلى %{max}',
  ChestContainSameItems: 'قد يتكرر الشيء نفسه أكثر من مرة.',
};
