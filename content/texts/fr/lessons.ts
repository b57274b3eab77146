/*
 * Gathers the French tutorial lines, the one-time hints about new buttons and the speaker names
 * into one exported map from text key to sentence. The lessons and hints already carry their full
 * keys and are copied as they stand, while the names are listed under bare person ids and go
 * through `personTexts` before they join the rest. Several ids may share one name: hero, narrator
 * and worker all show Barnabé, so renaming him means changing three entries. Nothing here runs
 * later or keeps state; the map is built once, when the module loads.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnabé',
  narrator: 'Barnabé',
  worker: 'Barnabé',
  dwarf: 'Noisette',
  king: 'Roi Philibert',
  lotteryking: 'Roi Philibert',
  bear: 'Berthe',
  elf: 'Églantine',
  warlock: 'Mortimer',
  troll: 'Ronchon',
  knight: 'Sire Ferraille',
  hunter: 'Gaspard',
  shark: 'Docteur Aileron',
  keeper: 'Braise',
  centaur: 'Trèfle',
  gnomes: 'Les gnomes',
  camel: 'Sirocco',
  capitannemo: 'Le capitaine',
  aviator: 'Amélie',
  rapunzel: 'Raiponce',
  rpcentaur: 'Alvin',
  rpgnomes: 'Gros-Bouton',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Réunis mes trois bonnets, et j’arrive\u00a0!',
  'Tutorial.wheat_3_tutorial.step1': 'Trois grains font une pousse. Fusionne-les\u00a0!',
  'Tutorial.wheat_3_tutorial.step2': 'Au tour des pousses\u00a0! Elles aiment la compagnie.',
  'Tutorial.wheat_3_tutorial.step3': 'Encore une fois, et le blé est mûr\u00a0!',
  'Tutorial.dishes_0.step1': 'Le blé est mûr. Touche-le\u00a0!',
  'Tutorial.dishes_0.step2': 'Ramasse toutes les gerbes. Ça sent déjà le pain\u00a0!',
  'Tutorial.dishes_0.step3': 'Tapote-moi\u00a0: à moi le pain, à toi les baguettes\u00a0!',
  'Tutorial.dishes_0.step5': 'Prends la baguette. La brume en a peur\u00a0!',
  'Tutorial.dishes_0.step6': 'Ça fait assez de magie. Chasse la brume\u00a0!',
  'Tutorial.wood_1.step1': 'Il nous faut du bois. Cet arbre en a\u00a0!',
  'Tutorial.wood_1.step2': 'Fini\u00a0! Touche l’arbre\u00a0: à toi les brindilles.',
  'Tutorial.wood_1.step3': 'Trois brindilles font un fagot. Fusionne-les\u00a0!',
  'Tutorial.wood_2.step1': 'Il en reste dedans. Envoie-moi encore\u00a0!',
  'Tutorial.wood_2.step2': 'Trop long\u00a0? Touche, et c’est fini\u00a0!',
  'Tutorial.wood_2.step3': 'Regarde ce qu’il cachait\u00a0! Touche pour le prendre.',
  'Tutorial.wood_2.step4': 'Toute une caisse\u00a0! Touche pour l’ouvrir.',
  'Tutorial.merge5.step1.1': 'Fusionne cinq',
  'Tutorial.merge5.step1.2': 'et reçois deux',
  'Tutorial.build_wood_2.step1': 'Rien ne s’empile tout seul. Envoie-moi\u00a0!',
  'Tutorial.build_wood_2.step2': 'Presque\u00a0! Touche, et ça tient debout.',
  'Tutorial.woodgenerator_1.step1': 'Ce camp ne manque jamais de bois. Essaie\u00a0!',
  'Tutorial.woodgenerator_1.step2': 'Du bois tout frais\u00a0! Touche le camp.',
  'Tutorial.kraken_0.step1': 'Huit bras, un point faible\u00a0: tes baguettes\u00a0!',
  'Tutorial.crystal.step1.1': 'Fusionne',
  'Tutorial.crystal.step1.2': 'pour avoir',
  'Tutorial.crystal.step2.1': 'Pose',
  'Tutorial.crystal.step2.2': 'sur deux',
  'Tutorial.crystal.step2.3': 'pour avoir',
  'Tutorial.story_fruitshop_0.step1': 'Choisis un sac de plants. Le premier est offert\u00a0!',
  'Tutorial.story_resourceshop_0.step1': 'Prends une caisse. La première est offerte\u00a0!',
  'Tutorial.story_discountshop_0.step1': 'Choisis une promo. La première est offerte\u00a0!',
  'Tutorial.salepass.step1': 'Tes achats rapportent des cristaux. Entre donc\u00a0!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Cinq petites tâches par jour, et un coffre si tu les fais toutes\u00a0! Et toutes les trois heures, la roue de l’énergie tourne gratuitement.',
  'PeriodicPack.force': 'Un colis est arrivé, mais il ne restera pas longtemps\u00a0!',
  'BuyEnergy.IconForce': 'À bout de souffle\u00a0? Voilà de l’énergie toute fraîche\u00a0!',
  'UnitsShop.IconForce': 'Tous les étals de l’île, sans la promenade\u00a0!',
  'Quest.IconForce': 'Toutes tes quêtes sont rangées ici. Passe quand tu veux\u00a0!',
  'Clans.force': 'Sur l’île, on se serre les coudes. Ton clan t’aide, et tu le lui rends bien\u00a0!',
  'Offer.IconForce': 'De bonnes choses pour ton voyage. Jette un œil\u00a0!',
  'LevelPass.force': 'Chaque niveau a un cadeau pour toi. Prends-le\u00a0!',
  'Landmarks.force': 'Ici, on peut bâtir quelque chose de grand. Regarde comment\u00a0!',
};

export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Suivant',
};
