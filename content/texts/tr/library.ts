/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Seviye %{level}',
  'UnitLibraryIcon.level.max': 'Seviye %{level} (en iyi)',
  'Units.unknownHero.title': 'Acaba kim bu?',
  'Units.unknownHero.details': 'Biri adaya doğru yola çıkmış. Ötekilerin bıraktıklarını birleştir, tanışın.',

  'Units.dwarf.describe':
    'Sisten önce de buradaydı, sis boyunca da tencereyi ocaktan indirmedi. Ona kendi külahını getir, tariflerini seninle paylaşsın.',
  'Units.king.describe':
    'Krallığı küçüktü, tacı değil. Kralı olmayan bir ada arıyor; o da olmazsa fıkralarına gülecek biri yeter.',
  'Units.bear.describe':
    'O arıların peşinde, arılar çiçeklerin peşinde, çiçekler de burada. Bir kavanoz balın kapağını açık bırak, bir daha hiç gitmez.',
  'Units.elf.describe':
    'Öyle usul çalar ki tohumlar dinlemek için uyanır. Geldiğini gören olmamış; önce bir ezgi, sonra bir bakmışsın her yer çiçek.',
  'Units.warlock.describe':
    'Çay demlenene kadar kurbağayı prens yapar, sonra eski hâline çevirir. Yapamadığı tek şey şapkasını, asasını ve kitabını aynı gün bulmak.',
  'Units.troll.describe':
    'Yüz yıl önce yıkılmış bir köprünün bekçisi. Ona yenisini ver, o koca eller ne kadar nazik olurmuş gör.',
  'Units.knight.describe':
    'Dokuz ejderhayla dövüştü, her yılbaşı dokuzuna da kart atar. Şimdi ona ahırı güzel bir kale lazım.',
  'Units.hunter.describe':
    'Başkaları gazete okur, o iz okur. Elmalarını kimin yediğini bilir. Ağzından laf çıkmaz; ama bir tane de kendine ister.',
  'Units.centaur.describe':
    'Bir yarısı rüzgârla yarışmak ister, öbür yarısı kitabını bitirmek. Senin çayırlarında ikisi de olur.',
  'Units.gnomes.describe':
    'Birinin fikri var, birinin merdiveni, biri de “Bu iş olmaz” diyor. Birlikte her şeyi onarırlar, aralarındaki kavgalar hariç.',
  'Units.shark.describe':
    'Bir dondurma yemeye karaya çıktı, bir baktı ki burası pek hoş. Dişlerine aldırma: onları yalnız keyfi yerindeyken gösterir.',
};
