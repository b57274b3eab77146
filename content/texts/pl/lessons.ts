/*
 * Gathers the Polish words of the tutorials, the one-time hints about new buttons and the
 * speakers' names into one flat table of keys. Hints and lesson lines are written under their
 * final keys and go in unchanged, while names are listed by a short speaker id and pass through
 * personTexts, which makes the entries for them. Several ids may share one name: hero, narrator
 * and worker are all Barnaba, so renaming him means changing three lines here, and also the
 * stories, where he is addressed as Barnabo.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnaba',
  narrator: 'Barnaba',
  worker: 'Barnaba',
  dwarf: 'Pestka',
  king: 'Król Ambroży',
  lotteryking: 'Król Ambroży',
  bear: 'Berta',
  elf: 'Kalina',
  warlock: 'Melchior',
  troll: 'Burczek',
  knight: 'Rycerz Brzdęk',
  hunter: 'Hubert',
  shark: 'Doktor Płetwa',
  keeper: 'Ognik',
  centaur: 'Pan Kopytko',
  gnomes: 'Skrzaty',
  camel: 'Garbuś',
  capitannemo: 'Kapitan',
  aviator: 'Amelia',
  rapunzel: 'Roszpunka',
  rpcentaur: 'Alojzy',
  rpgnomes: 'Wielki Guzik',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Połącz moje trzy czapki, a przyjdę!',
  'Tutorial.wheat_3_tutorial.step1': 'Z trzech ziaren będzie kiełek. Połącz je!',
  'Tutorial.wheat_3_tutorial.step2': 'Teraz kiełki. One lubią towarzystwo!',
  'Tutorial.wheat_3_tutorial.step3': 'Jeszcze raz i mamy dojrzałą pszenicę!',
  'Tutorial.dishes_0.step1': 'Pszenica dojrzała. Kliknij ją!',
  'Tutorial.dishes_0.step2': 'Zbierz wszystkie snopy. Już czuję chleb!',
  'Tutorial.dishes_0.step3': 'Kliknij mnie: ja piekę, ty dostajesz różdżki!',
  'Tutorial.dishes_0.step5': 'Weź różdżkę. Mgła się jej boi!',
  'Tutorial.dishes_0.step6': 'Tyle magii wystarczy. Rozwiej mgłę!',
  'Tutorial.wood_1.step1': 'Trzeba nam drewna. Przyniosę trochę z tego drzewa!',
  'Tutorial.wood_1.step2': 'Gotowe! Kliknij drzewo i zabierz gałązki.',
  'Tutorial.wood_1.step3': 'Trzy gałązki to wiązka chrustu. Połącz je!',
  'Tutorial.wood_2.step1': 'Jest tam więcej. Poślij mnie jeszcze raz!',
  'Tutorial.wood_2.step2': 'Szkoda czasu? Jeden klik i po robocie!',
  'Tutorial.wood_2.step3': 'Patrz, co było za drzewem! Kliknij i bierz.',
  'Tutorial.wood_2.step4': 'Cała skrzynka! Otwórz ją kliknięciem.',
  'Tutorial.merge5.step1.1': 'Połącz pięć',
  'Tutorial.merge5.step1.2': 'i masz dwie',
  'Tutorial.build_wood_2.step1': 'Kłody same się nie ułożą. Poślij mnie!',
  'Tutorial.build_wood_2.step2': 'Już prawie! Jedno kliknięcie i stoi.',
  'Tutorial.woodgenerator_1.step1': 'W tym obozie drewna nie brakuje. Sprawdź!',
  'Tutorial.woodgenerator_1.step2': 'Świeże drewno! Kliknij obóz i zabierz je.',
  'Tutorial.kraken_0.step1': 'Osiem ramion, jeden słaby punkt: twoje różdżki!',
  'Tutorial.crystal.step1.1': 'Połącz',
  'Tutorial.crystal.step1.2': 'i masz',
  'Tutorial.crystal.step2.1': 'Upuść',
  'Tutorial.crystal.step2.2': 'na dwie',
  'Tutorial.crystal.step2.3': 'i masz',
  'Tutorial.story_fruitshop_0.step1': 'Wybierz worek sadzonek. Pierwszy jest gratis!',
  'Tutorial.story_resourceshop_0.step1': 'Wybierz skrzynkę. Pierwsza jest gratis!',
  'Tutorial.story_discountshop_0.step1': 'Wybierz okazję. Pierwsza jest gratis!',
  'Tutorial.salepass.step1': 'Za zakupy dostajesz kryształy. Zapraszamy!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Pięć małych zadań dziennie, a za komplet skrzynia! A co trzy godziny koło energii kręci się za darmo.',
  'PeriodicPack.force': 'Przyszła paczka, ale długo tu nie poleży!',
  'BuyEnergy.IconForce': 'Zadyszka? Tu jest nowa energia!',
  'UnitsShop.IconForce': 'Wszystkie stragany wyspy, i to bez chodzenia!',
  'Quest.IconForce': 'Tu są wszystkie twoje misje. Zaglądaj, kiedy chcesz!',
  'Clans.force': 'Wyspiarze trzymają się razem. Klan pomaga tobie, a ty jemu!',
  'Offer.IconForce': 'Dobre rzeczy na drogę. Rzuć okiem!',
  'LevelPass.force': 'Każdy poziom ma dla ciebie prezent. Bierz!',
  'Landmarks.force': 'Tu może stanąć coś wspaniałego. Zobacz jak!',
};

/**
 * Merged once, when the module loads. If two groups ever held the same key, the later one would
 * win without an error, so Next, standing last, keeps its word whatever personTexts returns. Step
 * numbers are part of the key and not a count: dishes_0 goes from step3 to step5, so closing the
 * gap would rename a text. A second number splits one sentence: merge5.step1.1 and step1.2 read
 * together as "Połącz pięć i masz dwie", so neither half can be reworded alone.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Dalej',
};
