/*
 * Holds the Latvian conversations of the islanders, each an ordered list of lines under the id of
 * its story, and hands the whole set to `storyTexts` to become the exported table. Only the words
 * are here, so the position of a line is what ties it to its speaker: swapping two lines, or
 * putting one in between, gives words to the wrong character unless the speakers are changed too.
 * Lengths differ: `dwarf_1` has three lines, `king_3` and `shark_10` four, `xmcookie_0` two. Ids
 * such as `fruitshop_0` and `xmcookie_0` also occur inside lesson keys, as in
 * `Tutorial.story_fruitshop_0.step1`, so they cannot be renamed here alone.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Uh! Trīs cepures, viena galva. Paldies, ka saliki mani kopā!',
    'Madara! Mēs jau domājām, ka migla tevi apēdusi.',
    'Mēģināja. Bet svaigu maizi migla nevar ciest. Atrodi man kviešus, un es parādīšu!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Redzi tos baļķus? Šo pili sāka būvēt mans vectēvs. Tad pienāca pusdienas.',
    'Tas bija pirms sešdesmit gadiem, Miķeli.',
    'Labas bija pusdienas. Nes šurp smalkākās koka muižas, kādas proti apvienot, un mēs to pabeigsim!',
  ],
  stone_9: [
    'Akmens pils! Trūkst tikai sienu. Un jumta. Un durvju.',
    'Tātad tas ir lauks.',
    'Lauks ar nākotni! Apvieno man dažus cietokšņus, un redzēsi, kā tas aug.',
  ],
  wagon_9: [
    'Pils uz riteņiem? Kurp tā brauc?',
    'Nekur, kamēr kāds neuzbūvē pili.',
    'Tad steidzamies! Karote man jau somā.',
  ],
  bamboo_9: [
    'Bambuss aug ātrāk, nekā es būvēju.',
    'Tad apsēdies un pagaidi.',
    'Apsēdos. Nu mans krēsls ir trešajā stāvā. Taisām no tā pili!',
  ],
  sapphire_10: [
    'Kurš gan pamet safīra pili pusbūvētu?',
    'Tas, kurš vispirms gribēja saskaitīt safīrus.',
    'Mēs vispirms būvēsim un tad skaitīsim. Sarunāts?',
  ],
  snow_10: [
    'Šo sniega pili vēl neviens nav pabeidzis.',
    'Jo visi iegāja iekšā sasildīties.',
    'Mēs neiesim. Nu, varbūt uz minūtīti. Nes sniegu un nežēlo!',
  ],
  lava_10: [
    'Lavas pils? Vai tas ir droši?',
    'Pilnīgi. Tikai ne pie kā neatspiedies.',
    'Beidzot krāsns, kurā ietilpst manas idejas! Kad sākam?',
  ],
  sand_10: [
    'Katra pils sākas ar spainīti smilšu.',
    'Un beidzas, kad uzlīst.',
    'Šī ne. Šai būs durvju zvans. Palīdzi man to uzcelt!',
  ],
  asia_10: [
    'Runā, ka tam, kurš pabeigs Nefrīta pili, tēja nekad nebeigsies.',
    'Vai kāds ir mēģinājis?',
    'Neviens, kam būtu tik daudz laternu kā tev.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Beidzot! Vai zini, cik ilgi karalis var nosēdēt miglā bez kūkas?',
    'Nedēļu?',
    'Vienpadsmit minūtes. Tas bija šausmīgi.',
    'Puse manas salas vēl ir mākoņos. Izklīdini tos, un kūka būs visiem!',
  ],
  bear_6: [
    'Labrīt! Vai varbūt jau pavasaris? Es taču apgūlos tikai uz brītiņu.',
    'Tu nogulēji divas ziemas, Bērta.',
    'Tad es gribu ēst par trim. Un aiz tās miglas smaržo medus. Ejam?',
  ],
  elf_6: [
    'Es jūs dzirdēju jau aiz trim kalniem. Jūs apvienojat ļoti skaļi.',
    'Mēs dzenam miglu. Te nav bibliotēka.',
    'Mežs aiz tās ir vecāks par karaļa jokiem. Nāciet, es zinu ceļu!',
  ],
  warlock_7: [
    'Es paredzēju, ka tu mani saliksi kopā. Tiesa, otrdien.',
    'Un vai redzi arī, kas ir aiz miglas?',
    'Protams. Pils, trollis un mana otra zeķe. Mums vajag visus trīs!',
  ],
  troll_8: [
    'Ņurdis grib ēst. Ņurdis noguris. Ņurdi neviens nesaprot.',
    'Še, ņem maizi.',
    'Ņurdis priecīgs! Ņurdis zina, ko slēpj migla. Ņurdis parādīs!',
  ],
  knight_10: [
    'Stāt! Kas tur nāk? Pag, es šajā ķiverē neko neredzu.',
    'Draugi! Mēs tikko salikām tavas bruņas.',
    'Tāpēc jau tās der. Nu rādiet to miglu! Es to izaicinu uz divkauju!',
  ],
  hunter_10: [
    'Kuš! Es šīm pēdām sekoju jau gadiem.',
    'Ko tu medī?',
    'Brokastis. Vienmēr aizmūk. Bet miglā ir dīvainas ugunis. Nāciet man līdzi!',
  ],
  centaur_9: [
    'Labdien! Vai manas kurpes saskan? Pakaļējās es neredzu.',
    'Visas četras ir lieliskas.',
    'Tad nekas mūs te netur. Labākās pļavas ir tur, kur migla ir visbiezākā!',
  ],
  gnomes_10: [
    'Viens! Divi! Trīs! Vai kāds ir redzējis mazo?',
    'Viņš stāv jums uz bārdas.',
    'Tātad visi klāt! Rādiet, kur ir migla. Mēs tur iestādīsim kaut ko jautru.',
  ],
  shark_10: [
    'Vilnis klāt! Dakteris Spura, jūsu rīcībā. Sakiet „ā”!',
    'Tu esi ārsts?',
    'Zivju ārsts. Tiklīdz es ierodos, visas jūtas lieliski.',
    'Aiz tās miglas ir vēl vairāk jūras. Ķeram vilni!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Vecā augļu bodīte! Es te kādreiz aizņēmos ābolus.',
    'Aizņēmies? Viņi tevi atceras, Madara.',
    'Tad tu ej pirmais! Viss, kas uz šīs salas aug, viņiem ir stādos.',
  ],
  resourceshop_0: [
    'Būvnieku bodīte! Viss cilvēkiem ar divām kreisajām rokām.',
    'Tātad tevi tur pazīst, Miķeli.',
    'Man tur ir savs plaukts! Ja pilij kaut kā pietrūkst, jāiet uz turieni.',
  ],
  discountshop_0: [
    'Atlaides! Vai ir kāds skaistāks vārds?',
    'Pusdienas.',
    'Pusdienas ar atlaidi! Te katru dienu ir kas jauns, tāpēc rīt ieskatīsimies vēlreiz.',
  ],
  bank_0: [
    'Dzirdi, kā šķind? Salas banka!',
    'Kurš gan glabā naudu mākonī?',
    'Tas, kurš neuzticas nevienam uz zemes. Ieskaties šad tad: tur krājas ne tikai putekļi.',
  ],
  kraken_0: [
    'Jūra burbuļo! Madara, vai tev kaut kas uz plīts?',
    'Tā nav zupa. Tas ir krakens, un viņš grib mūsu pusdienas!',
    'Krakeni nevar ciest burvību. Nes nūjiņas!',
  ],
  caravanship_0: [
    'Bura! Šogad karavāna nāk pa jūru.',
    'Es jau no šejienes saožu kanēli. Un jaunus zābakus!',
    'Ilgi viņi te nestāvēs. Skatāmies, kas viņiem uz klāja!',
  ],
  fog_fog4_0: [
    'Cik daudz zariņu! Kāds te ir kārtojis.',
    'Pag, neņem tikai trīs! Kas apvieno piecus, dabū vēl vienu par velti.',
    'Par velti? Mana mīļākā cena!',
  ],

  // In the village in the snow.
  xmcookie_0: ['Brr! Piparkūku formiņas sniega vidū?', 'Kāds te ir cepis. Un kam pieder šīs rotaļlietas?'],
  xmcookie_1: [
    'Viņš staigā! Viņš smaržo pēc kanēļa! Vai drīkst iekost?',
    'Nedrīkst. Viņš sniegā atrod nūjiņas. Pieskaries viņam, līdz kabatas ir tukšas!',
  ],

  // Where snails race.
  seatournament_0: [
    'Laipni lūgti gliemežu skrējienā! Tavējais jau ir pie starta.',
    'Gliemežu skrējiens? Tad vēl ir laiks pusdienām.',
    'Strādājot atradīsi mazus gliemežus. Apvieno tos, un tavējais aizjoņos pa priekšu!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Kam vajag tik lielas skrūves?',
    'Kādam, kas mēdz pazaudēt galvu. Kuš! Kas tur klauvē zem kapiem?',
  ],
  hlfranky_1: [
    'Viņš ir zaļš, viņš ir milzīgs, un viņš mums māj.',
    'Tad pamāj pretī! Frankijs tumsā redz nūjiņas. Pieskaries viņam, un viņš tās atdos.',
  ],
};

/**
 * The lists go in whole, because the order of lines within a story has to survive into the result.
 * Names are typed into the sentences and not filled in from the speaker names in `lessons.ts`, so
 * renaming a character there leaves the old name in these conversations. Latvian endings make them
 * easy to overlook: Miķelis is addressed as "Miķeli" in `wood_8` and `resourceshop_0`, and Ņurdis
 * becomes "Ņurdi" in `troll_8`, so search for the stem and not the full name. Replies also lean on
 * the line before: in `king_3` the guess "Nedēļu?" (a week?) is answered by eleven minutes, and
 * changing one spoils the other.
 */
export const texts = storyTexts(stories);
