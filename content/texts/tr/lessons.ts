/*
 * Gathers the Turkish wording of guided play into one flat table. Lesson lines and one-time hints
 * already carry their full keys, while the speaker names are listed under bare ids and go through
 * personTexts before they join the rest. Several ids share a name: hero, narrator and worker all
 * read Bekir, king and lotteryking both read Kral Hamdi, so renaming such a character means
 * changing each of its entries. Some of these names are also spoken inside the dialogues of
 * stories.ts, which then have to follow.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Bekir',
  narrator: 'Bekir',
  worker: 'Bekir',
  dwarf: 'Fındık',
  king: 'Kral Hamdi',
  lotteryking: 'Kral Hamdi',
  bear: 'Balkız',
  elf: 'Ihlamur',
  warlock: 'Münir',
  troll: 'Homur',
  knight: 'Sör Tangır',
  hunter: 'İlyas',
  shark: 'Doktor Yüzgeç',
  keeper: 'Alaz',
  centaur: 'Dörtnal',
  gnomes: 'Bücürler',
  camel: 'Tozkoparan',
  capitannemo: 'Kaptan',
  aviator: 'Emel',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Avni',
  rpgnomes: 'Koca Düğme',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Üç külahımı bir araya getir, hemen geleyim!',
  'Tutorial.wheat_3_tutorial.step1': 'Üç buğday tanesi bir filiz eder. Birleştir!',
  'Tutorial.wheat_3_tutorial.step2': 'Şimdi de filizler. Yalnızlığı hiç sevmezler!',
  'Tutorial.wheat_3_tutorial.step3': 'Bir kez daha, al sana olgun buğday!',
  'Tutorial.dishes_0.step1': 'Buğday olgunlaştı. Bir dokunuver!',
  'Tutorial.dishes_0.step2': 'Bütün demetleri topla. Ekmek kokusu geldi bile!',
  'Tutorial.dishes_0.step3': 'Dokun bana: ben pişireyim, sihirli asalar senin olsun!',
  'Tutorial.dishes_0.step5': 'Asayı al. Sis ondan korkar!',
  'Tutorial.dishes_0.step6': 'Bu kadar sihir yeter. Dağıt sisi!',
  'Tutorial.wood_1.step1': 'Bize odun lazım. Şu ağaçtan getireyim!',
  'Tutorial.wood_1.step2': 'Bitti! Dalları almak için ağaca dokun.',
  'Tutorial.wood_1.step3': 'Üç dal, bir demet odun eder. Birleştir!',
  'Tutorial.wood_2.step1': 'Bunda daha var. Beni bir kez daha gönder!',
  'Tutorial.wood_2.step2': 'Sabrın mı taştı? Bir dokun, bitsin!',
  'Tutorial.wood_2.step3': 'Bak arkasından ne çıktı! Dokun da al.',
  'Tutorial.wood_2.step4': 'Koca bir kutu! Dokun, açılsın.',
  'Tutorial.merge5.step1.1': 'Birleştir: x5',
  'Tutorial.merge5.step1.2': 'Kazan: x2',
  'Tutorial.build_wood_2.step1': 'Kütükler kendi kendine dizilmez. Beni gönder!',
  'Tutorial.build_wood_2.step2': 'Az kaldı! Bir dokun, hazır.',
  'Tutorial.woodgenerator_1.step1': 'Bu kampta odun hiç bitmez. Dene de gör!',
  'Tutorial.woodgenerator_1.step2': 'Taze odun! Almak için kampa dokun.',
  'Tutorial.kraken_0.step1': 'Sekiz kol, tek zayıf nokta: senin asaların!',
  'Tutorial.crystal.step1.1': 'Birleştir:',
  'Tutorial.crystal.step1.2': 'olsun sana',
  'Tutorial.crystal.step2.1': 'Şunu',
  'Tutorial.crystal.step2.2': 'ikisine kat:',
  'Tutorial.crystal.step2.3': 'olsun sana',
  'Tutorial.story_fruitshop_0.step1': 'Bir çuval fide seç. İlki bedava!',
  'Tutorial.story_resourceshop_0.step1': 'Bir kutu seç. İlki bedava!',
  'Tutorial.story_discountshop_0.step1': 'Bir kelepir seç. İlki bedava!',
  'Tutorial.salepass.step1': 'Alışveriş kristal getirir. Buyur, gir!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Günde beş küçük görev, hepsini yapana bir sandık! Enerji Çarkı da üç saatte bir bedava döner.',
  'PeriodicPack.force': 'Bir paket geldi ama çok kalmayacak!',
  'BuyEnergy.IconForce': 'Soluğun mu kesildi? Al sana taze enerji!',
  'UnitsShop.IconForce': 'Adanın bütün çarşısı ayağına geldi!',
  'Quest.IconForce': 'Bütün görevlerin burada durur. Canın isteyince bir göz at!',
  'Clans.force': 'Adalılar birbirini kollar. Burada klanın sana yardım eder, sen de ona!',
  'Offer.IconForce': 'Yolculuğuna iyi gelecek şeyler. Bir bak!',
  'LevelPass.force': 'Her seviyede sana bir hediye var. Al bakalım!',
  'Landmarks.force': 'Buraya bir şaheser yakışır. Bak nasıl oluyor!',
};

/**
 * A later spread wins when two sources hold the same key, so order matters once keys overlap.
 * forces and lessons cannot clash as they stand: every lessons key starts with "Tutorial." and no
 * forces key does. Some lesson entries are only pieces of a sentence: crystal step2.1 to step2.3
 * read "this", "add to two of:", "and you get", so they must be translated together and kept in
 * that order. Step numbers may also skip, as dishes_0 goes from step3 to step5.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'İleri',
};
