/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['Ada seni özledi', 'Herkes seni soruyor', 'Adada sakin bir gün'],
  'LocalPushes.LETS_PLAY': [
    'Çay ocakta, Fındık kapıda. Gel de şöyle bir etrafa bak!',
    'Sen gideli yeni bir şey büyüdü. Görmek ister misin?',
    'Güneş çıktı, kayıklar döndü, ateşin başında da bir yer boş.',
  ],
  'LocalPushes.LIVES.Title': ['Enerjin tamam!', 'Dinlendin mi?'],
  'LocalPushes.LIVES': [
    'Bütün enerjin geri geldi. Önce nereye gidelim?',
    'Kolları sıva! Adanın yepyeni bir köşesine yetecek kadar enerji var.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Bu bizden!',
  'LocalPushes.FREE_CHEST': [
    'Çarşıda sana yeni bir hediye ayırdılar.',
    'Tezgâhta bedava bir sandık duruyor, üstünde de senin adın yazıyor.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Hasat zamanı!', 'Olgun mu olgun'],
  'LocalPushes.FRUIT_RIPE': [
    'Çalıların meyve dolu. Sepetini al da gel!',
    'Bahçeden tatlı bir koku geliyor. Olmuş bunlar!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Kaleden bir hediye',
  'LocalPushes.CASTLE_PRIZE': [
    'Kapılar açık: kalenin sana bir hediyesi var.',
    'Kalenin çanları çalıyor. Hediyesi hazır!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Sofra hazır!',
  'LocalPushes.ORDER_READY': ['Yemek hazır, üstelik hâlâ sıcak.', 'Aşçı küçük zilini çalıyor: yemek hazır!'],
  'LocalPushes.TREE_CHOPPED.Title': 'Bitti!',
  'LocalPushes.TREE_CHOPPED': [
    'İşçin baltasına yaslanmış bekliyor. Sırada ne var?',
    'Her yer temizlendi! Gel bak, altından ne çıktı.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Boyası hâlâ ıslak',
  'LocalPushes.BUILDING_BUILT': [
    'Binan bitti. Kurdeleyi sen keser misin?',
    'Son çivi de çakıldı. Gel, yeni binana bak!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Işıl ışıl!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Sihirli bitkin çiçek açtı.',
    'Sihirli bitki bir şarkı mırıldanıyor. Toplanmaya hazır!',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'Maden açıldı',
  'LocalPushes.MINI_GAME_PRIZE': 'Toz duman dağıldı. Kim bilir bugün aşağıda ne var?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Torbalar doldu!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Kahramanların daha fazlasını taşıyamıyor. Gel de neler bulmuşlar gör!',
    'Kahramanların ne bulduysa topladı. Torbaları boşaltma vakti!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Çıt!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Kilit kendiliğinden açıldı. İçinde ne var acaba?',
    'O sandık artık açık. İlk sen bakmak ister misin?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Evden uzakta',
  'LocalPushes.EXPEDITION': [
    'Yolculuğun daha bitmedi. Devam edelim mi?',
    'Yol arkadaşların sisin kıyısında bekliyor.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Yol açıldı',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Yolculuktaki işçin işini bitirdi. Sırada ne var?',
  'LocalPushes.EXPEDITION_LIVES': 'Yolculuk için bütün enerjin geri geldi. Devam edelim mi?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Uzaklardan bir mektup',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Yolculuğunda sisin altında hâlâ gizli topraklar var.',
    'Yol arkadaşların izler bulmuş. Nereye gidiyor acaba?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Her güne bir oyun',
  'LocalPushes.MINI_GAME': [
    'Bugünün küçük oyunu seni bekliyor, ödülü de.',
    'Bir dakikan var mı? Günün oyunu yine açıldı!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Altın dolu bir tur',
  'LocalPushes.BONUS_ROUND': 'Bonus turun yine açıldı.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Şansına güveniyor musun?',
  'LocalPushes.LIVES_LOTTERY': 'Enerji çarkı yeniden dönmeye hazır.',
};
