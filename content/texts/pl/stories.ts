/*
 * Holds the conversations that greet new things on the island and hands them to storyTexts, which
 * turns them into the exported table. Each key names one event, and its array holds the lines in
 * the order they are spoken, from two in xmcookie_0 to four in king_3. No speaker is written
 * beside a line, so its position is what ties it to the speaker list kept in the data file.
 * Adding, removing or swapping a line here therefore needs the same change there, or the words
 * after it go to the wrong mouth.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Uff! Trzy czapki, jedna głowa. Dzięki za złożenie mnie do kupy!',
    'Pestka! A my już myśleliśmy, że połknęła cię mgła.',
    'Próbowała. Ale mgła nie znosi świeżego chleba. Znajdź mi pszenicę, to ci pokażę!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Widzisz te belki? Ten zamek zaczął stawiać mój dziadek. A potem był obiad.',
    'To było sześćdziesiąt lat temu, Barnabo.',
    'Ale jaki to był obiad! Dawaj najpiękniejsze dwory, jakie połączysz, i kończymy!',
  ],
  stone_9: [
    'Zamek z kamienia! Brakuje mu tylko ścian. I dachu. I drzwi.',
    'Czyli to łąka.',
    'Łąka z przyszłością! Połącz mi parę baszt i patrz, jak rośnie.',
  ],
  wagon_9: [
    'Zamek na kołach? A dokąd jedzie?',
    'Donikąd, dopóki ktoś go nie zbuduje.',
    'To szybko! Ja już spakowałam łyżkę.',
  ],
  bamboo_9: [
    'Bambus rośnie szybciej, niż ja buduję.',
    'To usiądź i poczekaj.',
    'Usiadłem. Teraz moje krzesło jest na trzecim piętrze. Zróbmy z tego pałac!',
  ],
  sapphire_10: [
    'Kto zostawia szafirowy zamek w połowie?',
    'Ktoś, kto chciał najpierw policzyć szafiry.',
    'My najpierw budujemy, a potem liczymy. Umowa stoi?',
  ],
  snow_10: [
    'Tego śnieżnego zamku nikt jeszcze nie dokończył.',
    'Bo wszyscy wchodzili się ogrzać.',
    'My nie wejdziemy. No, nie na długo. Dawaj śnieg, i to dużo!',
  ],
  lava_10: [
    'Zamek z lawy? A to bezpieczne?',
    'Całkowicie. Tylko o nic się nie opieraj.',
    'Nareszcie piec w moim rozmiarze! Kiedy zaczynamy?',
  ],
  sand_10: [
    'Każdy zamek zaczyna się od wiaderka piasku.',
    'A kończy się z pierwszym deszczem.',
    'Ten nie. Ten będzie miał dzwonek do drzwi. Pomóż mi go postawić!',
  ],
  asia_10: [
    'Podobno temu, kto dokończy jadeitowy pałac, nigdy nie zabraknie herbaty.',
    'Ktoś już próbował?',
    'Nikt z tyloma lampionami co my.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Nareszcie! Czy wiesz, ile król wytrzyma we mgle bez tortu?',
    'Tydzień?',
    'Jedenaście minut. To był koszmar.',
    'Pół mojej wyspy wciąż siedzi w chmurach. Odsłoń ją, a tort będzie dla wszystkich!',
  ],
  bear_6: [
    'Dzień dobry! A może już wiosna? Położyłam się tylko na chwilkę.',
    'Przespałaś dwie zimy, Berto.',
    'To jestem głodna za trzy. A zza tej mgły pachnie miodem. Idziemy?',
  ],
  elf_6: [
    'Słychać was za trzema wzgórzami. Bardzo głośno łączycie.',
    'Przeganiamy mgłę. To nie czytelnia.',
    'Las za nią jest starszy niż żarty króla. Chodźcie, znam drogę!',
  ],
  warlock_7: [
    'Przewidziałem, że mnie złożycie. Tyle że we wtorek.',
    'A widzisz też, co jest za mgłą?',
    'Oczywiście. Zamek, troll i moja druga skarpetka. Wszystko się przyda!',
  ],
  troll_8: [
    'Burczek głodny. Burczek zmęczony. Burczek głównie niezrozumiany.',
    'Masz tu kromkę chleba.',
    'Burczek szczęśliwy! Burczek wie, co chowa mgła. Burczek pokaże!',
  ],
  knight_10: [
    'Stój! Kto idzie? Chwila, w tym hełmie nic nie widać.',
    'Swoi! Właśnie złożyliśmy twoją zbroję.',
    'To dlatego nie uwiera. A teraz pokażcie mi tę mgłę. Wyzywam ją na pojedynek!',
  ],
  hunter_10: [
    'Ciii! Idę tym tropem od lat.',
    'A kogo tropisz?',
    'Śniadanie. Zawsze mi ucieka. Ale we mgle widać dziwne światła. Za mną!',
  ],
  centaur_9: [
    'Dzień dobry! Czy buty mam do pary? Tylnych nie widzę.',
    'Wszystkie cztery pierwsza klasa.',
    'W takim razie nic nas tu nie trzyma. Najlepsze łąki leżą tam, gdzie mgła jest najgęstsza!',
  ],
  gnomes_10: [
    'Raz! Dwa! Trzy! Widział ktoś najmniejszego?',
    'Stoi wam na brodzie.',
    'No to komplet! Gdzie tu jest mglisto? Posadzimy tam coś wesołego.',
  ],
  shark_10: [
    'Jest fala! Doktor Płetwa, do usług. Proszę powiedzieć aaa!',
    'To pan jest lekarzem?',
    'Od ryb. Gdy tylko przypłynę, wszystkie czują się świetnie.',
    'Za tą mgłą jest jeszcze więcej morza. Łapmy falę!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Stary stragan z owocami! Kiedyś pożyczałam tu jabłka.',
    'Pożyczałaś? Oni cię pamiętają, Pestko.',
    'To idź pierwszy! Cokolwiek rośnie na tej wyspie, tu mają sadzonkę.',
  ],
  resourceshop_0: [
    'Skład budowlany! Wszystko dla ludzi z dwiema lewymi rękami.',
    'Czyli już cię tam znają, Barnabo.',
    'Mam własną półkę! Kiedy jakiemuś zamkowi czegoś brakuje, idź prosto tam.',
  ],
  discountshop_0: [
    'Okazje! Czy jest piękniejsze słowo?',
    'Obiad.',
    'Tani obiad! Codziennie mają coś nowego, więc jutro też zajrzyjmy.',
  ],
  bank_0: [
    'Słyszysz ten brzęk? To Bank Wyspy!',
    'Kto trzyma pieniądze w chmurze?',
    'Ktoś, kto nie ufa nikomu na ziemi. Zaglądaj tu czasem: zbiera się w nim nie tylko kurz.',
  ],
  kraken_0: [
    'Morze bulgocze! Pestko, coś ci kipi?',
    'To nie zupa. To kraken, i ma chrapkę na nasz obiad!',
    'Krakeny nie znoszą magii. Dawaj różdżki!',
  ],
  caravanship_0: [
    'Żagiel! W tym roku karawana przypłynęła morzem.',
    'Aż tutaj pachnie cynamonem. I nowymi butami!',
    'Nie zostaną długo. Zobaczmy, co mają na pokładzie!',
  ],
  fog_fog4_0: [
    'Ile gałązek! Ktoś tu posprzątał.',
    'Czekaj, nie łącz tylko trzech! Kto połączy pięć, dostaje jedną więcej za darmo.',
    'Za darmo? To moja ulubiona cena!',
  ],

  // In the village in the snow.
  xmcookie_0: ['Brr! Foremki do ciastek w zaspie?', 'Ktoś tu piekł. A czyje są te zabawki?'],
  xmcookie_1: [
    'Chodzi! Pachnie cynamonem! Mogę go ugryźć?',
    'Nie możesz. On znajduje różdżki w śniegu. Klikaj go, aż opróżni kieszenie!',
  ],

  // Where snails race.
  seatournament_0: [
    'Witaj na wyścigu ślimaków! Twój już stoi na starcie.',
    'Wyścig ślimaków? To jeszcze zdążę zjeść obiad.',
    'Przy pracy znajdziesz małe ślimaki. Łącz je, a twój wysunie się na prowadzenie!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Komu potrzebne takie wielkie śruby?',
    'Komuś, kto ciągle traci głowę. Cicho! Co tak stuka pod tymi grobami?',
  ],
  hlfranky_1: [
    'Jest zielony, jest ogromny i do nas macha.',
    'To mu odmachaj! Franek widzi różdżki po ciemku. Kliknij go, a wszystkie odda.',
  ],
};

/**
 * Only the words are passed on, so the wording itself has to fit the speakers. In wood_8 the
 * second line says "Barnabo", which makes Barnaba the speaker of the first; a line put between
 * them would push that reply from index 1 to index 2. Polish verbs also show who is talking:
 * "spakowałam" in wagon_9 needs a woman, "usiadłem" in bamboo_9 a man, so giving a line to someone
 * else can mean changing its grammar. Turns need not alternate either: the last two lines of
 * king_3 both read as the king's.
 */
export const texts = storyTexts(stories);
