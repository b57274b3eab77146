/*
 * Holds the short comic dialogues of the island and turns them into the exported table through
 * storyTexts. Each key names one scene, and its array lists the spoken lines in order, two to four
 * of them. Since speakers are assigned per line elsewhere, position carries meaning: adding,
 * dropping or swapping a line here shifts who says what unless the speakers change too. Speakers
 * do not simply alternate: in king_3 the last two of the four lines both belong to the king. Most
 * lines answer the one before, so a scene should be translated as a whole, not line by line.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Oh be! Üç külah, bir kafa. Beni bir araya getirdiğin için sağ ol!',
    'Fındık! Biz de seni sis yuttu sanmıştık.',
    'Denedi. Ama sis taze ekmek kokusuna gelemez. Bana biraz buğday bul, gör bak!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Şu kirişleri görüyor musun? Bu kaleye dedem başlamıştı. Sonra öğle paydosu oldu.',
    'O dediğin altmış yıl önceydi, Bekir.',
    'Yemek güzeldi ama. Sen en güzel konakları birleştirip getir, bitirelim şu kaleyi!',
  ],
  stone_9: [
    'Taştan bir kale! Tek eksiği duvarları. Bir de çatısı. Bir de kapısı.',
    'Yani tarla.',
    'Geleceği parlak bir tarla! Sen bana birkaç hisar birleştir, gerisini seyret.',
  ],
  wagon_9: [
    'Tekerlekli kale mi? Nereye gidiyor bu?',
    'Hiçbir yere. Önce birinin kaleyi yapması lazım.',
    'Acele edin o zaman! Ben kaşığımı çoktan bavula koydum.',
  ],
  bamboo_9: [
    'Bambu, benim inşaattan hızlı yükseliyor.',
    'Otur da bekle o zaman.',
    'Oturdum. Sandalyem şimdi üçüncü katta. Hadi, bari saray yapalım!',
  ],
  sapphire_10: [
    'Safir kaleyi yarım bırakan da kim?',
    'Önce safirleri saymak isteyen biri.',
    'Biz önce yaparız, sonra sayarız. Anlaştık mı?',
  ],
  snow_10: [
    'Bu kardan kaleyi bitiren hiç olmamış.',
    'Çünkü hepsi ısınmak için içeri girmiş.',
    'Biz girmeyiz. Yani, çok kalmayız. Kar getir, hem de bol bol!',
  ],
  lava_10: [
    'Lavdan kale mi? Tehlikeli değil mi bu?',
    'Hiç değil. Yeter ki bir yere yaslanma.',
    'Sonunda bana yetecek kadar büyük bir fırın! Ne zaman başlıyoruz?',
  ],
  sand_10: [
    'Her kale bir kova kumla başlar.',
    'İlk yağmurda da biter.',
    'Bu bitmez. Buna kapı zili bile takacağız. Yardım et de yükseltelim!',
  ],
  asia_10: [
    'Derler ki Yeşim Saray’ı bitirenin demliği hiç boşalmazmış.',
    'Deneyen olmuş mu?',
    'Senin kadar feneri olan çıkmamış.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Nihayet! Bir kral siste pastasız ne kadar dayanır, biliyor musun?',
    'Bir hafta mı?',
    'On bir dakika. Korkunçtu.',
    'Güzelim adanın yarısı hâlâ bulutların içinde. Aç şuraları, pastalar benden!',
  ],
  bear_6: [
    'Günaydın! Yoksa bahar mı geldi? Şöyle bir uzanmıştım sadece.',
    'İki kıştır uyuyorsun, Balkız.',
    'O zaman üç kışlık acıkmışım. Şu sisin arkasından da bal kokusu geliyor. Gidelim mi?',
  ],
  elf_6: [
    'Seni üç tepe öteden duydum. Çok gürültülü birleştiriyorsun.',
    'Burada sis kovalıyoruz. Kütüphane mi burası?',
    'Sisin ardındaki orman, kralın fıkralarından bile eskidir. Gelin, yolu biliyorum.',
  ],
  warlock_7: [
    'Beni bir araya getireceğini önceden görmüştüm. Gerçi salı günü görünüyordu.',
    'Sisin arkasında ne var, onu da görüyor musun?',
    'Elbette. Bir kale, bir trol, bir de çorabımın öteki teki. Üçü de bize lazım!',
  ],
  troll_8: [
    'Homur aç. Homur yorgun. Homur en çok da yanlış anlaşılmış.',
    'Al, biraz ekmek ye.',
    'Homur mutlu! Homur biliyor, sis ne saklıyor. Homur gösterecek!',
  ],
  knight_10: [
    'Dur! Kim var orada? Bir dakika, bu miğferle hiçbir şey görmüyorum.',
    'Dostuz! Zırhını daha yeni bir araya getirdik.',
    'Demek ondan üstüme oturmuş. Gösterin bana şu sisi! Onu düelloya davet ediyorum!',
  ],
  hunter_10: [
    'Şşş! Yıllardır bu izin peşindeyim.',
    'Ne avlıyorsun?',
    'Kahvaltı. Hep elimden kaçıyor. Ama siste tuhaf ışıklar var. Gel peşimden!',
  ],
  centaur_9: [
    'İyi günler! Ayakkabılarım birbirine uymuş mu? Arkadakileri göremiyorum da.',
    'Dördü de pırıl pırıl.',
    'O hâlde bizi burada tutan bir şey yok. En güzel çayırlar, sisin en koyu olduğu yerdedir!',
  ],
  gnomes_10: [
    'Bir! İki! Üç! Ufaklığı gören var mı?',
    'Sakalınızın üstünde duruyor.',
    'Tamam, herkes burada! Gösterin, sis nerede? Oraya neşeli bir şeyler ekeceğiz.',
  ],
  shark_10: [
    'Dalga var, dalga! Doktor Yüzgeç hizmetinizde. Aç ağzını, “aaa” de bakayım!',
    'Sen doktor musun?',
    'Balıkların doktoruyum. Ben kapıdan girer girmez hepsi turp gibi oluyor.',
    'Şu sisin arkasında daha çok deniz var. Hadi, dalgaların üstüne!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Bizim eski manav! Buradan elma ödünç alırdım ben.',
    'Ödünç mü? Seni unutmamışlar, Fındık.',
    'O zaman önden sen gir! Bu adada ne yetişiyorsa burada fidesi var.',
  ],
  resourceshop_0: [
    'Yapı Market! Eli işe yatmayanlara ne lazımsa burada.',
    'Demek seni tanıyorlar, Bekir.',
    'Kendi rafım bile var! Bir kalenin eksiği mi çıktı, doğru buraya.',
  ],
  discountshop_0: [
    'Ucuzluk! Bundan güzel kelime var mı?',
    'Yemek.',
    'Ucuz yemek! Her gün yeni bir şey geliyor, yarın da bir uğrasak iyi olur.',
  ],
  bank_0: [
    'Şıngırtıyı duyuyor musun? Ada Bankası bu!',
    'Kim parasını buluta yatırır?',
    'Yerdekilere güvenmeyen biri. Arada bir uğra: burada biriken yalnız toz değil.',
  ],
  kraken_0: [
    'Deniz fokurduyor! Fındık, ocakta bir şey mi unuttun?',
    'Çorba değil ki bu. Kraken! Gözü de bizim yemekte!',
    'Krakenler sihre hiç gelemez. Getir asaları!',
  ],
  caravanship_0: [
    'Yelken göründü! Kervan bu yıl denizden geliyor.',
    'Tarçın kokusu buraya kadar geldi. Yeni çizme kokusu da!',
    'Çok kalmazlar. Gidip bakalım, neler getirmişler!',
  ],
  fog_fog4_0: [
    'Ne çok dal var! Biri buraları toplamış.',
    'Dur, yalnız üçünü değil! Beşini birleştiren, bir tane de bedavaya alır.',
    'Bedava mı? En sevdiğim fiyat!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brr! Karın ortasında kurabiye kalıbının ne işi var?',
    'Biri burada kurabiye pişiriyormuş. Peki, bu oyuncaklar kimin?',
  ],
  xmcookie_1: [
    'Yürüyor! Tarçın kokuyor! Ucundan azıcık ısırsam?',
    'Olmaz. O, karda asa buluyor. Cepleri boşalana kadar dokun!',
  ],

  // Where snails race.
  seatournament_0: [
    'Salyangoz yarışına hoş geldin! Seninki çoktan başlangıçta.',
    'Salyangoz yarışı mı? Demek öğle yemeğine vakit var.',
    'Çalışırken küçük salyangozlar çıkar. Onları birleştir, seninki öne fırlasın!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Bu kadar büyük cıvatalar kime lazım olur?',
    'İkide bir kafasını kaybeden birine. Şşş! Mezarların altında tıklayan ne?',
  ],
  hlfranky_1: [
    'Yeşil, kocaman, bir de bize el sallıyor.',
    'Sen de ona el salla! Franki karanlıkta asaları görür. Dokun, hemen eline versin.',
  ],
};

/**
 * The arrays go in whole, so a scene stays an ordered list up to this call, and a new scene needs
 * only a new key above. Names spoken in the lines, such as Bekir, Balkız, Homur or Doktor Yüzgeç,
 * are plain text rather than placeholders, so a character renamed in lessons.ts keeps the old name
 * here until these lines are edited as well. Some lines also state rules of play: fog_fog4_0 says
 * that merging five gives one extra for free, which agrees with the merge5 lesson, where x5 yields
 * x2, while three branches make a single bundle in wood_1.
 */
export const texts = storyTexts(stories);
