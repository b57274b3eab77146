/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Denizin Dibi',
  'TravelBook.title.undersea2': 'Derinler',
  'TravelBook.message.keys.undersea': 'Dalgıçların asa bulmuş.',
  'TravelBook.message.keys.undersea2': 'Dalgıçların acıkmış.',

  'Units.searuins.stage1.name': 'Batık Tapınak',
  'Units.seaworker.stage2.name': 'Mercan Kazma',
  'Units.seaworker.stage5.name': 'Dalgıç Usta',
  'Units.seaenergy.stage1.name': 'Çarpan Denizanası',
  'Units.seaenergy.stage2.name': 'Şişede Yılan Balığı',
  'Units.seaenergy.stage3.name': 'Kavanozda Şimşek',

  'Undersea.Fog.clear.notEnoughWands': 'Bu baloncuklar için eksik asa: %{wands}. Dalgıçların bulsun!',
  'Undersea.Battle.notEnoughWands': 'Dalgıçların sana asa buluyor. Eksik: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Korsan ahtapot',
  'Undersea.RudolfGuideWindow.description': 'Korsanların sevdiği ne varsa alır, hazineyle öder.',
  'Undersea.RudolfGuideWindow.firstStage': 'Ona çapa, dümen, dürbün ya da kanca sürükle.',
  'Undersea.RudolfGuideWindow.secondStage': 'Sekiz koluyla hesap yapıyor. Biraz sürer.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Hazineden payını al!',
  'Undersea.ImproverGuideWindow.firstStage': 'Bulduğun bir şeyi demirhaneye sürükle.',
  'Undersea.ImproverGuideWindow.secondStage': 'Bırak, kor gibi olsun.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Gören her korsan kıskanır!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Deniz altında asalar',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Bir dalgıcın eşyalarını birleştir.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Asalarını almak için dalgıçlara dokun.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Baloncukları sal, gitsin!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'İnci şenliği',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Çalışan inci kazanır!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Birleştir, zaman alan işleri bitir.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Her inci seni yükseltir.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'İlk üçe hediye var!',
  'Undersea.ExpeditionFeastWindow.title': 'İnci şenliği',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Emeğinin incileri',
  'Undersea.ExpeditionPassRulesWindow.title': 'Mercan',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Yengeç, balık, burada kim yaşıyorsa birleştir.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Toplamak için yıldızlara dokun.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Her seviyede mercanına yeni bir süs!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Daha çok yıldız topla, mercanın buraya kadar büyüsün',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Çilekler ve asalar',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Bir dalgıcın eşyalarını birleştir.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Dalgıçlarını deniz çileğiyle besle.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Sana asayla teşekkür ederler!',
};

/**
 * Lessons for both undersea boards, six steps on the first and five on the second, each counted
 * from `step1`, with the two notes that call the player to the travel book. Wand counts stand here
 * as words, not as `%{wands}`: `Tutorial.undersea.step3` speaks of four wands and
 * `Tutorial.undersea2.step5` of five. If a lesson comes to bring another number, its sentence has
 * to be changed by hand. The same goes for `Tutorial.undersea.step6`, which promises that this one
 * refill is free.
 */
const lessons = {
  'TravelBookForce.undersea': 'Denizin dibinden şişede bir mektup gelmiş! Aç seyahatnameyi!',
  'TravelBookForce.undersea2': 'Derinlerde bir şey parlıyor! Aç seyahatnameyi, tut nefesini!',
  'Tutorial.undersea.step1':
    'Ne kadar ileri gidersen, eve o kadar çok altın ve enerji götürürsün! Gözlükle şnorkelden bir dalgıç çıkar. Üçünü birleştir!',
  'Tutorial.undersea.step2': 'İşte geldi! Aşağıda asa buluyor. Dokun ona!',
  'Tutorial.undersea.step3': 'Dört asa! Bu baloncukları salmaya yeter.',
  'Tutorial.undersea.step4': 'Şu kumulda bir şey kıpırdıyor. İşçiyi gönder!',
  'Tutorial.undersea.step5': 'Bitti! Oraya dokun ama kıskaçlara dikkat.',
  'Tutorial.undersea.step6': 'Havası mı bitti? Tüpünü doldur: bu seferlik bedava!',
  'Tutorial.undersea2.step1':
    'Ne kadar ileri gidersen, eve o kadar çok altın ve enerji götürürsün! Dalgıçlarımız döndü! İlkinin eşyalarını birleştir.',
  'Tutorial.undersea2.step2': 'Buraya aç geliyorlar. Çilek derinlerde bile yetişir: birleştir!',
  'Tutorial.undersea2.step3': 'Bir çalı, üstelik çileği olmuş! Dokun.',
  'Tutorial.undersea2.step4': 'Dalgıca bir çilek sürükle, sana asa versin!',
  'Tutorial.undersea2.step5': 'Beş asa! İlk baloncukları sal, gitsin.',
};

/**
 * Names of places under the sea. The number belongs to the key and runs from 1 to 11 without a
 * gap, while the pirates' place has a key of its own with no number. The order of the lines means
 * nothing, since a text is found by its key: `moneyFogUndersea6.name` stays the sunken bell
 * wherever its line stands. Exchange two values, though, and two places swap names without an
 * error. No name holds a placeholder, so each can be shown just as it is written.
 */
const islands = {
  'moneyFogUndersea1.name': 'İstiridye Sığlığı',
  'moneyFogUndersea2.name': 'Deniz Kızı Kayası',
  'moneyFogUndersea3.name': 'İnci Bahçesi',
  'moneyFogUndersea4.name': 'Siren Sahnesi',
  'moneyFogUndersea5.name': 'Denizyıldızı Meydanı',
  'moneyFogUndersea6.name': 'Batık Çan',
  'moneyFogUndersea7.name': 'Mercan Taç',
  'moneyFogUndersea8.name': 'Kehribar Çukuru',
  'moneyFogUndersea9.name': 'Balina Şarkısı Resifi',
  'moneyFogUndersea10.name': 'Kayıp Yük',
  'moneyFogUndersea11.name': 'Kaptanın Zulası',
  'factory2FogUndersea.name': 'Korsan Sığlığı',
};

/**
 * The three groups become one flat table. Their keys do not overlap now, so the order of the
 * spreads makes no difference; were a key to stand in two groups, the later group would win
 * silently, `islands` over `lessons` and `lessons` over `sayings`. The type `Record<string,
 * string>` also hides the single keys from the compiler: a misspelt key passes the type check,
 * whether it is written above or asked for elsewhere, and shows itself only when the game looks
 * for the text.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
