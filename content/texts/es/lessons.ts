/*
 * Gathers the Spanish words spoken in lessons, the names of those who speak them, and the one-time
 * remarks about new buttons. The three tables stay private and leave through one merged export;
 * only the names pass through `personTexts` first, while lessons and remarks already carry their
 * full keys. Several roles can share one name: `hero`, `narrator` and `worker` are all Bernabé, so
 * renaming him means changing three entries here, and other Spanish texts that call him by name as
 * well. Steps ending in a second number, such as `step2.1` to `step2.3` of the crystal lesson, are
 * pieces of one sentence and have to be reworded together.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Bernabé',
  narrator: 'Bernabé',
  worker: 'Bernabé',
  dwarf: 'Avellana',
  king: 'El rey Onofre',
  lotteryking: 'El rey Onofre',
  bear: 'Berta',
  elf: 'Tila',
  warlock: 'Melquíades',
  troll: 'Grumo',
  knight: 'Don Hojalata',
  hunter: 'Gaspar',
  shark: 'Doctor Aleta',
  keeper: 'Chispa',
  centaur: 'Trébol',
  gnomes: 'Los gnomos',
  camel: 'Polvorón',
  capitannemo: 'El capitán',
  aviator: 'Amelia',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Anselmo',
  rpgnomes: 'Gran Botón',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': '¡Junta mis tres gorros y ahí me tienes!',
  'Tutorial.wheat_3_tutorial.step1': 'Tres granos hacen un brote. ¡Combínalos!',
  'Tutorial.wheat_3_tutorial.step2': 'Ahora los brotes. ¡Les gusta la compañía!',
  'Tutorial.wheat_3_tutorial.step3': '¡Una vez más y tendremos trigo maduro!',
  'Tutorial.dishes_0.step1': 'El trigo está maduro. ¡Dale un toque!',
  'Tutorial.dishes_0.step2': 'Recoge todas las gavillas. ¡Ya huelo el pan!',
  'Tutorial.dishes_0.step3': '¡Dame un toque! Yo horneo y tú ganas varitas.',
  'Tutorial.dishes_0.step5': 'Recoge la varita. ¡La niebla le tiene miedo!',
  'Tutorial.dishes_0.step6': 'Ya hay magia suficiente. ¡Fuera niebla!',
  'Tutorial.wood_1.step1': 'Necesitamos madera. ¡La saco de este árbol!',
  'Tutorial.wood_1.step2': '¡Listo! Toca el árbol y llévate las ramitas.',
  'Tutorial.wood_1.step3': 'Tres ramitas hacen leña. ¡Combínalas!',
  'Tutorial.wood_2.step1': 'Aún le queda algo. ¡Mándame otra vez!',
  'Tutorial.wood_2.step2': '¿No puedes esperar? ¡Un toque y termino!',
  'Tutorial.wood_2.step3': '¡Mira qué había detrás! Tócalo y es tuyo.',
  'Tutorial.wood_2.step4': '¡Una caja entera! Ábrela con un toque.',
  'Tutorial.merge5.step1.1': 'Combina cinco',
  'Tutorial.merge5.step1.2': 'y obtén dos',
  'Tutorial.build_wood_2.step1': 'Los troncos no se apilan solos. ¡Mándame!',
  'Tutorial.build_wood_2.step2': '¡Ya casi! Un toque y queda en pie.',
  'Tutorial.woodgenerator_1.step1': 'Aquí nunca se acaba la madera. ¡Pruébalo!',
  'Tutorial.woodgenerator_1.step2': '¡Madera fresca! Toca el campamento.',
  'Tutorial.kraken_0.step1': 'Ocho brazos y un punto débil: ¡tus varitas!',
  'Tutorial.crystal.step1.1': 'Combina',
  'Tutorial.crystal.step1.2': 'y haz un',
  'Tutorial.crystal.step2.1': 'Suelta el',
  'Tutorial.crystal.step2.2': 'sobre dos',
  'Tutorial.crystal.step2.3': 'y obtén',
  'Tutorial.story_fruitshop_0.step1': 'Elige un saco de plantitas. ¡El primero es gratis!',
  'Tutorial.story_resourceshop_0.step1': 'Elige una caja. ¡La primera es gratis!',
  'Tutorial.story_discountshop_0.step1': 'Elige una ganga. ¡La primera es gratis!',
  'Tutorial.salepass.step1': 'Tus compras traen cristales. ¡Adelante!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Cinco tareas cortas al día, ¡y\u00a0un cofre si las haces todas! Y cada tres horas, la ruleta de energía gira gratis.',
  'PeriodicPack.force': 'Ha llegado un paquete, ¡pero no se quedará mucho!',
  'BuyEnergy.IconForce': '¿Sin aliento? ¡Aquí hay energía nueva!',
  'UnitsShop.IconForce': '¡Todos los puestos de la isla, sin la caminata!',
  'Quest.IconForce': 'Aquí están todas tus misiones. ¡Pásate cuando quieras!',
  'Clans.force': 'En la isla nos apoyamos. Aquí tu clan te ayuda, ¡y\u00a0tú a tu clan!',
  'Offer.IconForce': 'Cosas buenas para tu viaje. ¡Echa un vistazo!',
  'LevelPass.force': 'Cada nivel tiene un regalo para ti. ¡Llévatelo!',
  'Landmarks.force': 'Aquí se puede construir algo grande. ¡Mira cómo!',
};

/**
 * In an object literal the later entry wins when a key occurs twice, and nothing reports it across
 * spreads. `forces` and `lessons` share no key, so those two could trade places freely. Whatever
 * `personTexts` returns is laid over both, and `Next` comes last, so it keeps its value whatever
 * the spreads bring. A new lesson or remark needs only an entry in its table, under the complete
 * key, because these spreads copy keys unchanged.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Seguir',
};
