/*
 * Gathers short Dutch dialogues, two to four lines each, under ids such as `king_3`, and hands
 * them to `storyTexts`, whose result is all that leaves the module. The lines are bare strings
 * without a speaker, so their order and number are the only link to the speakers kept in the data:
 * a line added, dropped or moved here shifts every line after it. The ids are shared too. The
 * tutorial keys `Tutorial.story_xmcookie_0.step1` and `Tutorial.story_hlfranky_0.step1` in the
 * neighbouring Dutch texts carry the same `xmcookie_0` and `hlfranky_0`, so a renamed id has to be
 * renamed there as well.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Poeh! Drie mutsen, één hoofd. Fijn dat je me in elkaar hebt gezet!',
    'Saar! We dachten dat de mist je had opgeslokt.',
    'Dat heeft hij geprobeerd. Maar mist kan niet tegen vers brood. Zoek wat tarwe voor me, dan laat ik het zien!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Zie je die balken? Mijn opa is aan dit kasteel begonnen. Toen werd het lunchtijd.',
    'Dat was zestig jaar geleden, Barend.',
    'Het was een goede lunch. Breng me de mooiste zalen die je kunt maken, dan bouwen we het af!',
  ],
  stone_9: [
    'Een kasteel van steen! Alleen de muren ontbreken nog. En een dak. En een deur.',
    'Het is dus een weiland.',
    'Een weiland met toekomst! Maak wat burchttorens voor me, en je ziet het groeien.',
  ],
  wagon_9: [
    'Een kasteel op wielen? Waar rijdt het heen?',
    'Nergens, tot iemand het kasteel bouwt.',
    'Schiet dan op! Ik heb mijn lepel al ingepakt.',
  ],
  bamboo_9: [
    'Bamboe groeit sneller dan ik kan bouwen.',
    'Ga dan zitten wachten.',
    'Heb ik gedaan. Nu staat mijn stoel op de derde verdieping. Laten we er een paleis van maken!',
  ],
  sapphire_10: [
    'Wie laat er nou een half saffierkasteel staan?',
    'Iemand die eerst de saffieren wilde tellen.',
    'Wij bouwen eerst en tellen later. Afgesproken?',
  ],
  snow_10: [
    'Niemand heeft dit sneeuwkasteel ooit afgekregen.',
    'Omdat ze allemaal naar binnen gingen om op te warmen.',
    'Wij niet. Nou ja, niet lang. Breng sneeuw, en niet zo’n beetje ook!',
  ],
  lava_10: [
    'Een kasteel van lava? Is dat wel veilig?',
    'Volkomen. Als je maar nergens tegenaan leunt.',
    'Eindelijk een oven die groot genoeg voor me is! Wanneer beginnen we?',
  ],
  sand_10: [
    'Elk kasteel begint met een emmertje zand.',
    'En eindigt met de eerste regenbui.',
    'Dit niet. Dit krijgt een deurbel. Help me het overeind te zetten!',
  ],
  asia_10: [
    'Ze zeggen dat wie het jadepaleis afbouwt, nooit meer zonder thee zit.',
    'Heeft iemand dat weleens geprobeerd?',
    'Niemand met zoveel lampionnen als jij.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Eindelijk! Weet je wel hoelang een koning zonder taart in de mist kan zitten?',
    'Een week?',
    'Elf minuten. Het was verschrikkelijk.',
    'Mijn halve eiland hangt nog in de wolken. Maak het vrij, dan is er taart voor iedereen!',
  ],
  bear_6: [
    'Goedemorgen! Of is het al lente? Ik was maar heel even gaan liggen.',
    'Je hebt twee winters geslapen, Berta.',
    'Dan heb ik honger voor drie. En achter die mist ruik ik honing. Ga je mee?',
  ],
  elf_6: [
    'Ik hoorde je al drie heuvels verderop. Je combineert nogal luidruchtig.',
    'Wij verjagen mist. Het is hier geen bibliotheek.',
    'Het bos erachter is ouder dan de grapjes van de koning. Kom, ik weet de weg!',
  ],
  warlock_7: [
    'Ik had voorzien dat je me in elkaar zou zetten. Wel op een dinsdag, trouwens.',
    'Zie je dan ook wat er achter de mist is?',
    'Uiteraard. Een kasteel, een trol en mijn andere sok. We hebben ze alle drie nodig!',
  ],
  troll_8: [
    'Grom honger. Grom moe. Grom vooral verkeerd begrepen.',
    'Hier, neem een stuk brood.',
    'Grom blij! Grom weet wat mist verstopt. Grom laat zien!',
  ],
  knight_10: [
    'Halt! Wie daar? Wacht, ik zie geen steek door deze helm.',
    'Vrienden! We hebben net je harnas in elkaar gezet.',
    'Vandaar dat het past. Wijs mij die mist. Ik daag hem uit!',
  ],
  hunter_10: [
    'Sst! Ik volg dit spoor al jaren.',
    'Waar jaag je op?',
    'Ontbijt. Het ontsnapt elke keer. Maar in de mist branden vreemde lichtjes. Volg mij!',
  ],
  centaur_9: [
    'Goedendag! Passen mijn schoenen bij elkaar? De achterste kan ik niet zien.',
    'Ze zijn alle vier schitterend.',
    'Dan houdt niets ons nog hier. De mooiste weiden liggen waar de mist het dikst is!',
  ],
  gnomes_10: [
    'Eén! Twee! Drie! Heeft iemand de kleine gezien?',
    'Die staat op je baard.',
    'Dan zijn we compleet! Wijs maar waar het mistig is. Daar planten we iets vrolijks.',
  ],
  shark_10: [
    'Wat een golven! Dokter Vin, aangenaam. Zeg eens aaa!',
    'Ben jij dokter?',
    'Voor vissen. Zodra ik eraan kom, voelt iedereen zich kiplekker.',
    'Achter die mist ligt nog meer zee. Pak die golf!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'De oude fruitkraam! Hier leende ik vroeger altijd appels.',
    'Leende? Ze kennen je nog, Saar.',
    'Dan ga jij voorop! Wat er ook op dit eiland groeit, zij hebben er een stekje van.',
  ],
  resourceshop_0: [
    'De bouwkraam! Alles voor mensen met twee linkerhanden.',
    'Dus ze kennen je, Barend.',
    'Ik heb er een eigen plank! Komt een kasteel iets tekort, dan moet je hier zijn.',
  ],
  discountshop_0: [
    'Koopjes! Bestaat er een mooier woord?',
    'Lunch.',
    'Goedkope lunch! Ze hebben elke dag iets nieuws, dus morgen kijken we gewoon weer.',
  ],
  bank_0: [
    'Hoor je dat gerinkel? De Eilandbank!',
    'Wie zet zijn geld nou op een wolk?',
    'Iemand die op de grond niemand vertrouwt. Ga af en toe eens kijken: er komt niet alleen stof bij.',
  ],
  kraken_0: [
    'De zee borrelt! Saar, heb jij iets op het vuur staan?',
    'Dat is geen soep. Dat is een kraken, en hij heeft het op onze lunch gemunt!',
    'Krakens kunnen niet tegen toverkracht. Haal de toverstokken!',
  ],
  caravanship_0: [
    'Een zeil! De karavaan komt dit jaar over zee.',
    'Ik ruik de kaneel tot hier. En nieuwe laarzen!',
    'Ze blijven niet lang. Kom, we kijken wat ze aan boord hebben!',
  ],
  fog_fog4_0: [
    'Wat veel twijgjes! Hier heeft iemand opgeruimd.',
    'Wacht, niet bij drie stoppen! Wie er vijf combineert, krijgt er eentje voor niets bij.',
    'Voor niets? Mijn lievelingsprijs!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brr! Uitsteekvormpjes, midden in de sneeuw?',
    'Hier was iemand aan het bakken. En van wie is al dat speelgoed?',
  ],
  xmcookie_1: [
    'Hij loopt! Hij ruikt naar kaneel! Mag ik een hapje?',
    'Nee. Hij vindt toverstokken in de sneeuw. Tik hem aan tot zijn zakken leeg zijn!',
  ],

  // Where snails race.
  seatournament_0: [
    'Welkom bij de slakkenrace! Die van jou staat al aan de start.',
    'Een slakkenrace? Dan is er nog tijd voor de lunch.',
    'Tijdens het klussen vind je kleine slakken. Combineer ze, en die van jou schiet vooruit!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Wie heeft er nou zulke grote bouten nodig?',
    'Iemand die steeds zijn hoofd kwijt is. Stil eens! Wat klopt daar onder die graven?',
  ],
  hlfranky_1: [
    'Hij is groen, hij is reusachtig, en hij zwaait naar ons.',
    'Zwaai dan terug! Franky ziet toverstokken in het donker. Tik hem aan, en je krijgt ze.',
  ],
};

/**
 * The conversion runs once, when the module is first imported, so `stories` has to be complete by
 * then. Its lists differ in length: `king_3` passes four lines, `wood_8` three and `hlfranky_0`
 * two, so no fixed number of lines may be assumed for a story. The number in an id follows its
 * last underscore, not its first: `fog_fog4_0` is `fog_fog4` with 0, and cutting at the first
 * underscore would yield `fog` and `fog4_0`. These dialogues hold no `%{...}` placeholders; each
 * line reads as it stands, whatever the player owns.
 */
export const texts = storyTexts(stories);
