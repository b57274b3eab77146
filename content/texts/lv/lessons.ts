/*
 * Gathers the Latvian words of the guided lessons, the one-time hints about new buttons and the
 * names of speakers into one flat table. Lessons and hints are already written under their full
 * keys, while the speakers are listed by bare role and pass through `personTexts` before they join
 * the rest. Several roles share one character: `hero`, `narrator` and `worker` are all Miķelis,
 * and `king` and `lotteryking` are both Karalis Augusts, so a new name has to be entered at each
 * of those roles. Step numbers belong to the keys and need not be consecutive: `dishes_0` runs 1,
 * 2, 3, 5, 6.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Miķelis',
  narrator: 'Miķelis',
  worker: 'Miķelis',
  dwarf: 'Madara',
  king: 'Karalis Augusts',
  lotteryking: 'Karalis Augusts',
  bear: 'Bērta',
  elf: 'Liepa',
  warlock: 'Mortimers',
  troll: 'Ņurdis',
  knight: 'Sers Žvadzis',
  hunter: 'Kaspars',
  shark: 'Dakteris Spura',
  keeper: 'Dzirkstelis',
  centaur: 'Āboliņš',
  gnomes: 'Gnomi',
  camel: 'Kupris',
  capitannemo: 'Kapteinis',
  aviator: 'Amēlija',
  rapunzel: 'Rapuncele',
  rpcentaur: 'Alvis',
  rpgnomes: 'Lielpoga',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Saliec kopā manas trīs cepures, un es būšu klāt!',
  'Tutorial.wheat_3_tutorial.step1': 'No trim graudiem būs asns. Apvieno tos!',
  'Tutorial.wheat_3_tutorial.step2': 'Tagad asnus. Viņiem patīk kompānija!',
  'Tutorial.wheat_3_tutorial.step3': 'Vēlreiz, un kvieši būs gatavi!',
  'Tutorial.dishes_0.step1': 'Kvieši ir gatavi. Pieskaries tiem!',
  'Tutorial.dishes_0.step2': 'Savāc visus kūlīšus. Es jau jūtu maizes smaržu!',
  'Tutorial.dishes_0.step3': 'Pieskaries man: es cepu, tu saņem burvju nūjiņas!',
  'Tutorial.dishes_0.step5': 'Paņem nūjiņu. Miglai no tās bail!',
  'Tutorial.dishes_0.step6': 'Burvības pietiks. Izklīdini miglu!',
  'Tutorial.wood_1.step1': 'Vajag malku. Šis koks derēs, sūti mani!',
  'Tutorial.wood_1.step2': 'Gatavs! Pieskaries kokam un ņem zariņus.',
  'Tutorial.wood_1.step3': 'Trīs zariņi – un būs malka. Apvieno tos!',
  'Tutorial.wood_2.step1': 'Tur ir vēl. Sūti mani vēlreiz!',
  'Tutorial.wood_2.step2': 'Negribas gaidīt? Pieskaries, un gatavs!',
  'Tutorial.wood_2.step3': 'Skat, kas aiz tā slēpās! Pieskaries un ņem.',
  'Tutorial.wood_2.step4': 'Vesela kaste! Pieskaries un atver.',
  'Tutorial.merge5.step1.1': 'Apvieno 5',
  'Tutorial.merge5.step1.2': 'un saņem 2',
  'Tutorial.build_wood_2.step1': 'Baļķi paši nesakrausies. Sūti mani!',
  'Tutorial.build_wood_2.step2': 'Gandrīz gatavs! Viens pieskāriens, un viss.',
  'Tutorial.woodgenerator_1.step1': 'Mežsargam malka nekad nebeidzas. Pamēģini!',
  'Tutorial.woodgenerator_1.step2': 'Svaiga malka! Pieskaries un ņem.',
  'Tutorial.kraken_0.step1': 'Astoņas rokas, viens vājais punkts: tavas nūjiņas!',
  'Tutorial.crystal.step1.1': 'Apvieno',
  'Tutorial.crystal.step1.2': 'un iegūsti',
  'Tutorial.crystal.step2.1': 'Uzliec',
  'Tutorial.crystal.step2.2': 'uz 2',
  'Tutorial.crystal.step2.3': 'un saņem',
  'Tutorial.story_fruitshop_0.step1': 'Izvēlies stādu maisu. Pirmais ir par velti!',
  'Tutorial.story_resourceshop_0.step1': 'Izvēlies kasti. Pirmā ir par velti!',
  'Tutorial.story_discountshop_0.step1': 'Izvēlies preci. Pirmā ir par velti!',
  'Tutorial.salepass.step1': 'Iepirkšanās nes kristālus. Nāc iekšā!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Pieci mazi darbiņi dienā, un par visiem kopā – lāde! Un ik pa trim stundām enerģijas rats griežas par velti.',
  'PeriodicPack.force': 'Pienākusi paka, bet ilgi tā te nestāvēs!',
  'BuyEnergy.IconForce': 'Pietrūka elpas? Te ir jauna enerģija!',
  'UnitsShop.IconForce': 'Visas salas bodītes vienuviet, un nekur nav jāiet!',
  'Quest.IconForce': 'Te glabājas visi tavi uzdevumi. Ieskaties, kad vien gribi!',
  'Clans.force': 'Salinieki turas kopā. Te klans palīdz tev, un tu palīdzi klanam!',
  'Offer.IconForce': 'Labas lietas tavam ceļojumam. Apskaties!',
  'LevelPass.force': 'Katrā līmenī tevi gaida dāvana. Ņem droši!',
  'Landmarks.force': 'Te var uzbūvēt kaut ko dižu. Skaties, kā!',
};

/**
 * With spreads, a later entry replaces an earlier one of the same key without any error, so the
 * groups must keep their keys apart. The hints and lessons do: each lesson key starts with
 * `Tutorial.` and no hint key does. Some lessons are one sentence cut into pieces, such as
 * `merge5`, where `step1.1` "Apvieno 5" and `step1.2` "un saņem 2" read together as "merge 5 and
 * get 2"; reword such pieces as a set, or the sentence falls apart.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Tālāk',
};
