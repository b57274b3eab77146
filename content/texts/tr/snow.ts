/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Çocuklar o kadar çok ki! Kızağıma koyacak hediyen var mı?',
  'CustomersWindow.Text.xmgnome': 'Bunları getir, yeni bir parça al!',
  'CustomersWindow.Text.xmplane': 'Bir parça eksik. Onu bücür yapar!',
  'CustomersWindow.Text.xmlamberjack': 'Bana güzel bir şey ver, sana tahta biçeyim!',
  'CustomersWindow.Text.xmbridge': 'Tahta getir, ustalara da hediye. Bak nasıl uzuyor!',

  'Tutorial.story_xmcookie_0.step1':
    'Ne kadar ileri gidersen, eve o kadar çok altın ve enerji götürürsün! Bu kasalar oyuncak dolu. İşçiyi gönder!',
  'Tutorial.story_xmcookie_0.step2': 'Üç kalıptan bir kurabiye adam çıkar. Birleştir!',
  'Tutorial.story_xmcookie_1.step1': 'Dört asa! Üfle, gitsin şu kar bulutları.',

  'Quest.find.title': 'Bul: %{name}',

  'moneyFogXmas1.name': 'Kakao Köşesi',
  'moneyFogXmas2.name': 'Kartopu Tepesi',
  'moneyFogXmas3.name': 'Sıcak Soba',
  'moneyFogXmas4.name': 'Kızak Çanı Burnu',
  'moneyFogXmas5.name': 'Mum Adası',
  'moneyFogXmas6.name': 'Paten Göleti',
  'moneyFogXmas7.name': 'Eldiven Kayası',
  'moneyFogXmas8.name': 'Kuzey Işıkları',
  'moneyFogXmas9.name': 'Şeker Zirvesi',
  'moneyFogXmas10.name': 'Tarçın Koyu',
  'moneyFogXmas11.name': 'Fener Adacığı',
  'moneyFogXmas12.name': 'Kar Kraliçesinin Bahçesi',
  'factory2FogXmas.name': 'Rudolf’un Ahırı',
};
