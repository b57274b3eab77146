/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Şaheserler',
  'LandmarkGuideWindow.description': 'Uzaklardan gelen kahramanlar arkalarında büyük bir şey bırakır.',
  'LandmarkGuideWindow.firstStage': 'Yolculukta kahramanı tamamla.',
  'LandmarkGuideWindow.secondStage': 'Karşılığında bir şaheser senin!',
  'LandmarkGuideWindow.thirdStage': 'Değiştirmek için adadaki yerine dokun.',

  'rpprince_guide_window.title': 'Malzemeler',
  'rpprince_guide_window.description': 'Burada bunları isteyen biri var.',
  'rpprince_guide_window.firstStage': 'Tamamlanana kadar birleştir.',
  'rpprince_guide_window.secondStage': 'İsteyene dokun, sonra “Takas et” düğmesine.',
  'rpprince_guide_window.thirdStage': 'Karşılığında aldığını da birleştir!',

  'rpthrone_guide_window.title': 'İkramlar',
  'rpthrone_guide_window.description': 'Taht bunlara bayılır.',
  'rpthrone_guide_window.firstStage': 'Tamamlanana kadar birleştir.',
  'rpthrone_guide_window.secondStage': 'Tahta dokun, sonra “Takas et” düğmesine.',
  'rpthrone_guide_window.thirdStage': 'Parça parça biri canlanıyor!',

  'ImproverGuideWindow.description': 'Giren hediye daha güzel çıkar.',
  'ImproverGuideWindow.firstStage': 'Buraya bir hediye sürükle.',
  'ImproverGuideWindow.secondStage': 'Biraz bekle.',
  'ImproverGuideWindow.thirdStage': 'Büyümüş!',

  'PortalGuideWindow.description': 'Eve giden en kısa yol.',
  'PortalGuideWindow.firstStage': 'Buraya bir kristal ya da Yapı Ustası sürükle.',
  'PortalGuideWindow.secondStage': 'Seni adanda bekler.',
  'PortalGuideWindow.thirdStage': 'Geçit yarın yine açılır.',

  'ExpeditionWandsGuideWindow.title': 'Asalar',
  'ExpeditionWandsGuideWindow.description': 'Burada sihri kahramanlar toplar.',
  'ExpeditionWandsGuideWindow.firstStage': 'Kahramanları birleştir.',
  'ExpeditionWandsGuideWindow.secondStage': 'Asalarını almak için onlara dokun.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Sisi kov!',

  'ExpeditionPassRulesWindow.title': 'Ödül merdiveni',
  'ExpeditionPassRulesWindow.description': 'Her yıldız sayılır.',
  'ExpeditionPassRulesWindow.firstStage': 'Birleştir ve inşa et.',
  'ExpeditionPassRulesWindow.secondStage': 'Toplamak için yıldızlara dokun.',
  'ExpeditionPassRulesWindow.thirdStage': 'Her seviyede bir ödül var!',

  'PassRulesWindow.title': 'Ödül merdiveni',
  'PassRulesWindow.description': 'İnşa eden kazanır.',
  'PassRulesWindow.firstStage': 'İşçilerin inşa etsin.',
  'PassRulesWindow.secondStage': 'Toplamak için yıldızlara dokun.',
  'PassRulesWindow.thirdStage': 'Her seviyede bir ödül var!',

  'SalePassRulesWindow.title': 'Ödül merdiveni',
  'SalePassRulesWindow.description': 'Alışveriş kristal getirir.',
  'SalePassRulesWindow.firstStage': 'Bu dükkânlardan bir şey al.',
  'SalePassRulesWindow.secondStage': 'Toplamak için kristallere dokun.',
  'SalePassRulesWindow.thirdStage': 'Her seviyede bir ödül var!',

  'KrakenFeastGuideWindow.title': 'Kraken şenliği',
  'KrakenFeastGuideWindow.description': 'En çok krakeni kim kovacak?',
  'KrakenFeastGuideWindow.firstStage': 'Krakenlere dokun, asalarını kullan.',
  'KrakenFeastGuideWindow.secondStage': 'Her kraken seni yükseltir.',
  'KrakenFeastGuideWindow.thirdStage': 'İlk üçe hediye var!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Şenlik',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Çalışan puan kazanır!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Birleştir, zaman alan işleri bitir.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Her puan seni yükseltir.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'İlk üçe hediye var!',
};
