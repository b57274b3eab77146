/*
 * Gathers what is said while the player learns the game: speakers' names, lesson steps and
 * one-time remarks about new buttons. Three local tables keep these apart, and the exported
 * `texts` joins them into one flat table, so nothing outside reads the parts directly. Several
 * speaker ids share a name: `hero`, `narrator` and `worker` are all Barnaby, so renaming him means
 * changing three entries. Steps numbered like `step1.1` and `step1.2` are pieces of one sentence:
 * “Merge five” runs on into “and get two”, and the pieces of a crystal step must likewise be
 * reworded together.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnaby',
  narrator: 'Barnaby',
  worker: 'Barnaby',
  dwarf: 'Hazel',
  king: 'King Humphrey',
  lotteryking: 'King Humphrey',
  bear: 'Berta',
  elf: 'Linden',
  warlock: 'Mortimer',
  troll: 'Grumble',
  knight: 'Sir Clank',
  hunter: 'Jasper',
  shark: 'Doctor Finn',
  keeper: 'Ember',
  centaur: 'Clover',
  gnomes: 'The Gnomes',
  camel: 'Dusty',
  capitannemo: 'The Captain',
  aviator: 'Amelie',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Alvin',
  rpgnomes: 'Big Button',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Merge my three caps, and I’ll be right there!',
  'Tutorial.wheat_3_tutorial.step1': 'Three grains make a sprout. Merge them!',
  'Tutorial.wheat_3_tutorial.step2': 'Now the sprouts. They love company!',
  'Tutorial.wheat_3_tutorial.step3': 'Once more, and we’ll have ripe wheat!',
  'Tutorial.dishes_0.step1': 'The wheat is ripe. Give it a tap!',
  'Tutorial.dishes_0.step2': 'Collect every sheaf. I can smell the bread already!',
  'Tutorial.dishes_0.step3': 'Tap me! I’ll bake, and you’ll get magic wands.',
  'Tutorial.dishes_0.step5': 'Pick up the wand. Fog’s afraid of it!',
  'Tutorial.dishes_0.step6': 'That’s enough magic. Lift the fog!',
  'Tutorial.wood_1.step1': 'We need wood. I’ll fetch some from this tree!',
  'Tutorial.wood_1.step2': 'Done! Tap the tree to get your twigs.',
  'Tutorial.wood_1.step3': 'Three twigs make firewood. Merge them!',
  'Tutorial.wood_2.step1': 'There’s more in there. Send me again!',
  'Tutorial.wood_2.step2': 'Can’t wait? One tap, and I’m done!',
  'Tutorial.wood_2.step3': 'Look what was behind it! Tap to take it.',
  'Tutorial.wood_2.step4': 'A whole box! Open it with a tap.',
  'Tutorial.merge5.step1.1': 'Merge five',
  'Tutorial.merge5.step1.2': 'and get two',
  'Tutorial.build_wood_2.step1': 'Logs don’t stack themselves. Send me!',
  'Tutorial.build_wood_2.step2': 'Nearly there! One tap, and it’s finished.',
  'Tutorial.woodgenerator_1.step1': 'This camp never runs out of wood. Try it!',
  'Tutorial.woodgenerator_1.step2': 'Fresh wood! Tap the camp to take it.',
  'Tutorial.kraken_0.step1': 'Eight arms, one weak spot: your wands!',
  'Tutorial.crystal.step1.1': 'Merge',
  'Tutorial.crystal.step1.2': 'into a',
  'Tutorial.crystal.step2.1': 'Drop the',
  'Tutorial.crystal.step2.2': 'on two',
  'Tutorial.crystal.step2.3': 'for a',
  'Tutorial.story_fruitshop_0.step1': 'Pick a sack of seedlings. The first one’s free!',
  'Tutorial.story_resourceshop_0.step1': 'Pick a box. The first one’s free!',
  'Tutorial.story_discountshop_0.step1': 'Pick a bargain. The first one’s free!',
  'Tutorial.salepass.step1': 'Shopping earns you crystals. Step inside!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Five small tasks a day, and a chest if you do them all! And every three hours, a free spin of the energy wheel.',
  'PeriodicPack.force': 'A parcel’s arrived, but it won’t be here for long!',
  'BuyEnergy.IconForce': 'Out of breath? Here’s some fresh energy!',
  'UnitsShop.IconForce': 'All the island’s stalls, without the walk!',
  'Quest.IconForce': 'All your quests are kept here. Look in whenever you like!',
  'Clans.force': 'Islanders stick together. Your clan helps you, and you help your clan!',
  'Offer.IconForce': 'Good things for the road. Have a look!',
  'LevelPass.force': 'There’s a present for you at every level. Take it!',
  'Landmarks.force': 'Something great can be built here. See how!',
};

/**
 * Later entries win when two keys are equal, so the order of the spreads matters as soon as a key
 * is repeated. `forces` and `lessons` can’t clash as they stand, because every lesson key begins
 * with `Tutorial.` and no key in `forces` does. `persons` goes through `personTexts` rather than
 * being spread as it is, since its keys are bare ids: spread directly, it would add entries such
 * as `dwarf`. `Next` stands last and so keeps its wording whatever comes before it.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Next',
};
