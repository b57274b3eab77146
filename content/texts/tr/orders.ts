/** What heroes ask for, and what is missing for it. */
export const texts = {
  'OrdersWindow.title': 'Siparişler',
  'OrdersWindow.placeholder': 'Şu anda kimse aç değil. Birazdan yine gel!',
  'OrdersWindow.button.make': 'Pişir',
  'OrdersWindow.button.buyingredients': 'Eksiği al',
  'Rewards.list': 'Kazanacakların:',
  'BuyIngredientsWindow.title': 'Eksik malzemeler',
  'BuyIngredientsWindow.text': 'Eksikleri ben getireyim mi?',
  'Quest.find.empty': 'Burada henüz öyle bir şey yok. Yeni topraklar aç!',
  'Quest.find.few': 'Bundan henüz yeterince yok. Biraz daha bul!',

  'OpenChestWindow.question': 'Açalım mı?',
  'OpenChestWindow.questionWithAd': 'Bir video izle, içinden bir hediye daha çıksın!',
  'OpenChestWindow.freeGift': ' Bir hediye daha ',
  'OpenChestWindow.rejectAd': 'Hediyesiz aç',
  'OpenChestWindow.button': 'Aç',
  chest: 'sandık',
  sack: 'çuval',
  ChestContainOnlyOne: 'İçinde bunlardan biri var:',
  ChestContainAmount: 'İçindeki eşya: %{min}–%{max}',
  ChestContainSameItems: 'Aynı şey birden fazla çıkabilir.',
};
