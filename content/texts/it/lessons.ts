/*
 * Gathers what is said to the player in lessons and about new buttons, together with the names of
 * the speakers. Lessons and button lines are complete entries and go into the export as they are,
 * while `persons` is keyed by bare role and has to pass through `personTexts` first. Several roles
 * share a name: `hero`, `narrator` and `worker` are all Barnaba, `king` and `lotteryking` both Re
 * Onofrio, so a renamed speaker must be changed under each role. The five daily tasks in
 * `Forces.DailyTasks` are also counted in words in dailyTasks.ts, and the two must agree.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnaba',
  narrator: 'Barnaba',
  worker: 'Barnaba',
  dwarf: 'Nocciola',
  king: 'Re Onofrio',
  lotteryking: 'Re Onofrio',
  bear: 'Berta',
  elf: 'Verbena',
  warlock: 'Malachia',
  troll: 'Borbotto',
  knight: 'Ser Ferruccio',
  hunter: 'Gaspare',
  shark: 'Dottor Pinna',
  keeper: 'Tizzone',
  centaur: 'Trifoglio',
  gnomes: 'Gli gnomi',
  camel: 'Polverino',
  capitannemo: 'Il capitano',
  aviator: 'Amelia',
  rapunzel: 'Raperonzolo',
  rpcentaur: 'Alvise',
  rpgnomes: 'Bottone',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Metti insieme i miei tre berretti, e arrivo!',
  'Tutorial.wheat_3_tutorial.step1': 'Tre chicchi fanno un germoglio. Uniscili!',
  'Tutorial.wheat_3_tutorial.step2': 'E ora i germogli. Amano la compagnia!',
  'Tutorial.wheat_3_tutorial.step3': 'Ancora una volta, e il grano è maturo!',
  'Tutorial.dishes_0.step1': 'Il grano è maturo. Toccalo!',
  'Tutorial.dishes_0.step2': 'Raccogli tutti i covoni. Sento già il profumo di pane!',
  'Tutorial.dishes_0.step3': 'Toccami: io inforno, e tu ricevi bacchette magiche!',
  'Tutorial.dishes_0.step5': 'Prendi la bacchetta. La nebbia ne ha paura!',
  'Tutorial.dishes_0.step6': 'La magia basta. Via quella nebbia!',
  'Tutorial.wood_1.step1': 'Ci serve legna. La prendo io da quest’albero!',
  'Tutorial.wood_1.step2': 'Fatto! Tocca l’albero e prendi i rametti.',
  'Tutorial.wood_1.step3': 'Tre rametti fanno una fascina. Uniscili!',
  'Tutorial.wood_2.step1': 'Ce n’è ancora. Mandami un’altra volta!',
  'Tutorial.wood_2.step2': 'Hai fretta? Un tocco, e ho finito!',
  'Tutorial.wood_2.step3': 'Guarda che cosa c’era dietro! Tocca e prendi.',
  'Tutorial.wood_2.step4': 'Una cassetta intera! Aprila con un tocco.',
  'Tutorial.merge5.step1.1': 'Unisci cinque',
  'Tutorial.merge5.step1.2': 'e ottieni due',
  'Tutorial.build_wood_2.step1': 'I tronchi non si impilano da soli. Manda me!',
  'Tutorial.build_wood_2.step2': 'Ci siamo quasi! Un tocco, ed è in piedi.',
  'Tutorial.woodgenerator_1.step1': 'In questo bivacco la legna non finisce mai. Prova!',
  'Tutorial.woodgenerator_1.step2': 'Legna fresca! Tocca il bivacco e prendila.',
  'Tutorial.kraken_0.step1': 'Otto braccia, un punto debole: le tue bacchette!',
  'Tutorial.crystal.step1.1': 'Unisci',
  'Tutorial.crystal.step1.2': 'e ottieni',
  'Tutorial.crystal.step2.1': 'Trascina',
  'Tutorial.crystal.step2.2': 'su due',
  'Tutorial.crystal.step2.3': 'e ottieni',
  'Tutorial.story_fruitshop_0.step1': 'Scegli un sacco di piantine. Il primo è gratis!',
  'Tutorial.story_resourceshop_0.step1': 'Scegli una cassetta. La prima è gratis!',
  'Tutorial.story_discountshop_0.step1': 'Scegli un affare. Il primo è gratis!',
  'Tutorial.salepass.step1': 'Chi fa acquisti trova cristalli. Entra pure!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Cinque piccole faccende al giorno, e un forziere se le sbrighi tutte! E ogni tre ore la Ruota dell’energia gira gratis.',
  'PeriodicPack.force': 'È arrivato un pacco, ma non resterà qui a lungo!',
  'BuyEnergy.IconForce': 'Senza fiato? Ecco nuova energia!',
  'UnitsShop.IconForce': 'Tutti i banchi dell’isola, senza fare un passo!',
  'Quest.IconForce': 'Le tue missioni stanno tutte qui. Dacci un’occhiata quando vuoi!',
  'Clans.force': 'Tra isolani ci si dà una mano. Qui il clan aiuta te, e tu aiuti il clan!',
  'Offer.IconForce': 'Cose buone per il viaggio. Dai un’occhiata!',
  'LevelPass.force': 'Ogni livello ha un regalo per te. Prendilo!',
  'Landmarks.force': 'Qui può sorgere qualcosa di grande. Guarda come!',
};

/**
 * `personTexts` runs once, when the module loads, and whatever entries it returns are spread in
 * beside the rest. Order matters only for equal keys, where the later one wins: `Next` would
 * override all three spreads, and a speaker entry would override a lesson. `forces` and `lessons`
 * can't clash as they stand, since every lesson key starts with `Tutorial.` and no key in `forces`
 * does. Lesson keys with a second number hold pieces of one sentence: `Tutorial.crystal.step2.1`
 * to `step2.3` read “Trascina”, “su due”, “e ottieni”, so translate them together.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Avanti',
};
