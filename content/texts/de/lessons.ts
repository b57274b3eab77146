/*
 * Builds one flat table of German texts for guided lessons, for first looks at new buttons and for
 * the names of those who speak. Lessons and button hints are written under their full keys and go
 * into the table as they are. The names are listed under short keys such as dwarf and pass through
 * personTexts first. Some lessons are cut into fragments, as in merge5, where "Aus fünf" and
 * "werden zwei" make one sentence only when read in the order of their last number.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnabas',
  narrator: 'Barnabas',
  worker: 'Barnabas',
  dwarf: 'Nelke',
  king: 'König Humbert',
  lotteryking: 'König Humbert',
  bear: 'Berta',
  elf: 'Linde',
  warlock: 'Mortimer',
  troll: 'Grummel',
  knight: 'Ritter Schepper',
  hunter: 'Jasper',
  shark: 'Doktor Finn',
  keeper: 'Fünkchen',
  centaur: 'Hufnagel',
  gnomes: 'Die Wichtel',
  camel: 'Sandro',
  capitannemo: 'Der Kapitän',
  aviator: 'Amelie',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Alwin',
  rpgnomes: 'Knopf der Große',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Leg meine drei Mützen zusammen, dann komme ich!',
  'Tutorial.wheat_3_tutorial.step1': 'Aus drei Körnern wird ein Keim. Verbinde sie!',
  'Tutorial.wheat_3_tutorial.step2': 'Jetzt die Keime. Die mögen Gesellschaft!',
  'Tutorial.wheat_3_tutorial.step3': 'Noch einmal, und der Weizen ist reif!',
  'Tutorial.dishes_0.step1': 'Der Weizen ist reif. Tipp ihn an!',
  'Tutorial.dishes_0.step2': 'Sammle alle Garben. Ich rieche schon das Brot!',
  'Tutorial.dishes_0.step3': 'Tipp mich an: Ich backe, du kriegst Zauberstäbe!',
  'Tutorial.dishes_0.step5': 'Nimm den Zauberstab. Der Nebel fürchtet ihn!',
  'Tutorial.dishes_0.step6': 'Das reicht zum Zaubern. Lichte den Nebel!',
  'Tutorial.wood_1.step1': 'Wir brauchen Holz. Ich hole welches vom Baum!',
  'Tutorial.wood_1.step2': 'Fertig! Tipp den Baum an und hol die Zweige.',
  'Tutorial.wood_1.step3': 'Aus drei Zweigen wird Brennholz. Verbinde sie!',
  'Tutorial.wood_2.step1': 'Da steckt noch mehr drin. Schick mich noch mal!',
  'Tutorial.wood_2.step2': 'Keine Geduld? Einmal tippen, und ich bin fertig!',
  'Tutorial.wood_2.step3': 'Schau, was dahinter war! Tipp es an.',
  'Tutorial.wood_2.step4': 'Eine ganze Kiste! Tipp sie an!',
  'Tutorial.merge5.step1.1': 'Aus fünf',
  'Tutorial.merge5.step1.2': 'werden zwei',
  'Tutorial.build_wood_2.step1': 'Stämme stapeln sich nicht selbst. Schick mich!',
  'Tutorial.build_wood_2.step2': 'Fast geschafft! Einmal tippen, und es steht.',
  'Tutorial.woodgenerator_1.step1': 'Diesem Lager geht nie das Holz aus. Probier’s!',
  'Tutorial.woodgenerator_1.step2': 'Im Lager liegt frisches Holz. Tipp das Lager an!',
  'Tutorial.kraken_0.step1': 'Acht Arme, eine Schwäche: deine Zauberstäbe!',
  'Tutorial.crystal.step1.1': 'Verbinde',
  'Tutorial.crystal.step1.2': 'zum',
  'Tutorial.crystal.step2.1': 'Zieh den',
  'Tutorial.crystal.step2.2': 'auf zwei',
  'Tutorial.crystal.step2.3': 'und erhalte',
  'Tutorial.story_fruitshop_0.step1': 'Nimm dir einen Sack Setzlinge. Der erste ist gratis!',
  'Tutorial.story_resourceshop_0.step1': 'Nimm dir eine Kiste. Die erste ist gratis!',
  'Tutorial.story_discountshop_0.step1': 'Nimm dir ein Schnäppchen. Das erste ist gratis!',
  'Tutorial.salepass.step1': 'Einkaufen bringt Kristalle. Hereinspaziert!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Fünf kleine Aufgaben am Tag, und eine Truhe, wenn du alle schaffst! Und alle drei Stunden drehst du gratis am Energierad.',
  'PeriodicPack.force': 'Ein Paket ist da, aber lange bleibt es nicht!',
  'BuyEnergy.IconForce': 'Außer Puste? Hier gibt es neue Energie!',
  'UnitsShop.IconForce': 'Alle Stände der Insel, ganz ohne Fußweg!',
  'Quest.IconForce': 'Hier hängen alle deine Aufträge. Schau rein, wann du magst!',
  'Clans.force': 'Inselleute halten zusammen. Hier hilft dir dein Clan, und du hilfst ihm!',
  'Offer.IconForce': 'Gute Sachen für deine Reise. Schau mal rein!',
  'LevelPass.force': 'Jedes Level hat ein Geschenk für dich. Greif zu!',
  'Landmarks.force': 'Hier kann etwas Großes entstehen. Schau, wie!',
};

/**
 * Spreading copies the groups from top to bottom, and a key that occurs twice keeps its last value
 * without any error, so a name from personTexts would replace a lesson under the same key, and
 * Next wins over all three groups. A new lesson or hint therefore needs a key not yet used in the
 * other group. Names may repeat, since only keys must differ: hero, narrator and worker all read
 * "Barnabas", so renaming him means changing three entries, and a speaker cannot be told from the
 * name alone.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Weiter',
};
