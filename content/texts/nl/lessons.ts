/*
 * Builds the table of what characters say while teaching the player, together with the names shown
 * for them. The lesson and button lines enter the table under the keys written here, while the
 * names first pass through personTexts, which turns speaker ids into text entries. Several ids
 * share one name: hero, narrator and worker are all Barend, and king and lotteryking are both
 * Koning Hubert, so renaming a character means changing each of its ids. Many lines are in the
 * first person, such as the dwarf's "mijn drie mutsen", so the wording only fits while the same
 * character speaks it.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barend',
  narrator: 'Barend',
  worker: 'Barend',
  dwarf: 'Saar',
  king: 'Koning Hubert',
  lotteryking: 'Koning Hubert',
  bear: 'Berta',
  elf: 'Linde',
  warlock: 'Mordicus',
  troll: 'Grom',
  knight: 'Ridder Rammel',
  hunter: 'Jasper',
  shark: 'Dokter Vin',
  keeper: 'Vonk',
  centaur: 'Floris',
  gnomes: 'De kabouters',
  camel: 'Stoffel',
  capitannemo: 'De kapitein',
  aviator: 'Amelie',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Alwin',
  rpgnomes: 'Grote Knoop',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Combineer mijn drie mutsen, en daar ben ik!',
  'Tutorial.wheat_3_tutorial.step1': 'Drie korrels worden een kiempje. Combineer ze!',
  'Tutorial.wheat_3_tutorial.step2': 'Nu de kiempjes. Die houden van gezelschap!',
  'Tutorial.wheat_3_tutorial.step3': 'Nog één keer, en de tarwe is rijp!',
  'Tutorial.dishes_0.step1': 'De tarwe is rijp. Tik er maar op!',
  'Tutorial.dishes_0.step2': 'Pak elke schoof. Ik ruik het brood al!',
  'Tutorial.dishes_0.step3': 'Tik mij aan: ik bak, jij krijgt toverstokken!',
  'Tutorial.dishes_0.step5': 'Pak de toverstok. Mist is er bang voor!',
  'Tutorial.dishes_0.step6': 'Genoeg toverkracht. Weg met die mist!',
  'Tutorial.wood_1.step1': 'We hebben hout nodig. Ik haal wat uit deze boom!',
  'Tutorial.wood_1.step2': 'Klaar! Tik op de boom voor je twijgjes.',
  'Tutorial.wood_1.step3': 'Drie twijgjes worden brandhout. Combineer ze!',
  'Tutorial.wood_2.step1': 'Er zit nog meer in. Stuur me nog eens!',
  'Tutorial.wood_2.step2': 'Geen geduld? Eén tik en ik ben klaar!',
  'Tutorial.wood_2.step3': 'Kijk wat erachter lag! Tik om het te pakken.',
  'Tutorial.wood_2.step4': 'Een heel kistje! Open het met een tik.',
  'Tutorial.merge5.step1.1': 'Combineer vijf',
  'Tutorial.merge5.step1.2': 'en krijg twee',
  'Tutorial.build_wood_2.step1': 'Stammen stapelen zichzelf niet. Stuur mij!',
  'Tutorial.build_wood_2.step2': 'Bijna! Eén tik, en het staat.',
  'Tutorial.woodgenerator_1.step1': 'Dit kamp heeft altijd hout. Probeer maar!',
  'Tutorial.woodgenerator_1.step2': 'Vers hout! Tik op het kamp om het te pakken.',
  'Tutorial.kraken_0.step1': 'Acht armen, één zwakke plek: je toverstokken!',
  'Tutorial.crystal.step1.1': 'Combineer',
  'Tutorial.crystal.step1.2': 'tot een',
  'Tutorial.crystal.step2.1': 'Sleep het',
  'Tutorial.crystal.step2.2': 'op twee',
  'Tutorial.crystal.step2.3': 'voor een',
  'Tutorial.story_fruitshop_0.step1': 'Kies een zak stekjes. De eerste is gratis!',
  'Tutorial.story_resourceshop_0.step1': 'Kies een kist. De eerste is gratis!',
  'Tutorial.story_discountshop_0.step1': 'Kies een koopje. Het eerste is gratis!',
  'Tutorial.salepass.step1': 'Winkelen levert kristallen op. Kom binnen!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Vijf taakjes per dag, en een kist als je ze allemaal doet! En elke drie uur draait het energierad gratis.',
  'PeriodicPack.force': 'Er is een pakje bezorgd, maar het blijft niet lang staan!',
  'BuyEnergy.IconForce': 'Buiten adem? Hier is nieuwe energie!',
  'UnitsShop.IconForce': 'Alle kramen van het eiland, en je hoeft er niet eens heen te lopen!',
  'Quest.IconForce': 'Hier staan al je opdrachten. Kijk maar wanneer je wilt!',
  'Clans.force': 'Eilanders helpen elkaar. Hier helpt je clan jou, en jij je clan!',
  'Offer.IconForce': 'Handige dingen voor onderweg. Kijk maar eens!',
  'LevelPass.force': 'Bij elk level hoort een cadeau. Pak het!',
  'Landmarks.force': 'Hier kan iets groots komen te staan. Kijk maar hoe!',
};

/**
 * The persons object is not spread directly, because its keys are bare ids such as king or bear;
 * only the entries that personTexts returns reach the table, and that call runs once, when the
 * module loads. Later entries win on equal keys, so a name entry would replace a lesson line with
 * the same key, and Next, standing last, would replace either. The forces and lessons groups share
 * no key. Some lessons split one sentence over several keys: merge5.step1.1 and step1.2 give
 * "Combineer vijf" and "en krijg twee", so such parts must be worded together and keep their
 * order.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Verder',
};
