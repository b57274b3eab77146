/*
 * Keeps the short comic dialogues of the Spanish island and hands them to `storyTexts`, which
 * turns them into the exported texts. Each key names one story, and its array holds the lines in
 * the order they are spoken, from two in `hlfranky_0` to four in `king_3`. No line says who is
 * talking, so its place in the array is all that ties it to a speaker. Adding, dropping or
 * swapping a line therefore has to be matched where the speakers are listed. Islanders also call
 * each other by name, so a renamed hero must be changed inside these sentences too.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    '¡Uf! Tres gorros y una sola cabeza. ¡Gracias por juntarme!',
    '¡Avellana! Creíamos que te había tragado la niebla.',
    'Lo intentó. Pero la niebla no soporta el pan recién hecho. ¡Consígueme trigo y verás!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    '¿Ves esas vigas? Mi abuelo empezó este castillo. Luego llegó el almuerzo.',
    'De eso hace sesenta años, Bernabé.',
    'Fue un gran almuerzo. Tráeme los mejores salones que puedas combinar, ¡y\u00a0lo terminamos!',
  ],
  stone_9: [
    '¡Un castillo de piedra! Solo le faltan las paredes. Y el techo. Y la puerta.',
    'O sea, que es un prado.',
    '¡Un prado con futuro! Combíname unos torreones y míralo crecer.',
  ],
  wagon_9: [
    '¿Un castillo con ruedas? ¿Y adónde va?',
    'A ninguna parte, hasta que alguien construya el castillo.',
    '¡Pues rápido! Yo ya he metido la cuchara en la maleta.',
  ],
  bamboo_9: [
    'El bambú crece más rápido de lo que yo construyo.',
    'Pues siéntate a esperar.',
    'Eso hice. Ahora mi silla está en el tercer piso. ¡Que sea un palacio!',
  ],
  sapphire_10: [
    '¿Quién deja a medias un castillo de zafiros?',
    'Alguien que primero quiso contar los zafiros.',
    'Nosotros primero construimos y luego contamos. ¿Trato hecho?',
  ],
  snow_10: [
    'Nadie ha terminado nunca este castillo de nieve.',
    'Porque todos entraban a calentarse.',
    'Nosotros no. Bueno, no mucho rato. ¡Trae nieve, y que no falte!',
  ],
  lava_10: [
    '¿Un castillo de lava? ¿Eso es seguro?',
    'Segurísimo. Eso sí, no te apoyes en nada.',
    '¡Por fin un horno a mi altura! ¿Cuándo empezamos?',
  ],
  sand_10: [
    'Todo castillo empieza con un cubo de arena.',
    'Y termina con la primera lluvia.',
    'Este no. Este va a tener timbre. ¡Ayúdame a levantarlo!',
  ],
  asia_10: [
    'Dicen que a quien termina el palacio de jade nunca le falta el té.',
    '¿Alguien lo ha comprobado?',
    'Nadie con tantos farolillos como tú.',
  ],

  // Heroes, put together at last.
  king_3: [
    '¡Por fin! ¿Sabes cuánto aguanta un rey en la niebla sin pastel?',
    '¿Una semana?',
    'Once minutos. Fue espantoso.',
    'La mitad de mi isla sigue entre las nubes. Despéjala, ¡y\u00a0habrá pastel para todos!',
  ],
  bear_6: [
    '¡Buenos días! ¿O ya es primavera? Solo me acosté un momentito.',
    'Has dormido dos inviernos, Berta.',
    'Entonces tengo hambre de tres. Y detrás de esa niebla huele a miel. ¿Vamos?',
  ],
  elf_6: [
    'Te oí a tres colinas de distancia. Combinas con muchísimo ruido.',
    'Estamos espantando la niebla. Esto no es una biblioteca.',
    'El bosque que hay detrás es más viejo que los chistes del rey. Ven, ¡conozco el camino!',
  ],
  warlock_7: [
    'Ya había previsto que me juntarías. Eso sí, un martes.',
    '¿También ves lo que hay detrás de la niebla?',
    'Naturalmente. Un castillo, un trol y mi otro calcetín. ¡Nos hacen falta los tres!',
  ],
  troll_8: [
    'Grumo hambriento. Grumo cansado. Grumo, sobre todo, incomprendido.',
    'Toma, come un poco de pan.',
    '¡Grumo feliz! Grumo sabe qué esconde la niebla. ¡Grumo te lo enseña!',
  ],
  knight_10: [
    '¡Alto! ¿Quién vive? Un momento, con este yelmo no veo nada.',
    '¡Gente amiga! Acabamos de juntar tu armadura.',
    'Por eso me queda tan bien. Y ahora, ¿dónde está esa niebla? ¡La reto a duelo!',
  ],
  hunter_10: [
    '¡Shhh! Llevo años siguiendo este rastro.',
    '¿Qué cazas?',
    'El desayuno. Siempre se me escapa. Pero en la niebla hay luces extrañas. ¡Sígueme!',
  ],
  centaur_9: [
    '¡Buen día! ¿Me combinan los zapatos? Los de atrás no me los veo.',
    'Los cuatro son espléndidos.',
    'Entonces nada nos retiene aquí. ¡Los mejores prados están donde la niebla es más espesa!',
  ],
  gnomes_10: [
    '¡Uno! ¡Dos! ¡Tres! ¿Alguien ha visto al pequeño?',
    'Está de pie encima de tu barba.',
    '¡Entonces estamos todos! Dinos dónde hay niebla: allí plantaremos algo alegre.',
  ],
  shark_10: [
    '¡Hay olas! Doctor Aleta, para servirte. ¡Di “aaa”!',
    '¿Eres médico?',
    'De peces. En cuanto llego, todos se sienten de maravilla.',
    'Detrás de esa niebla hay más mar. ¡A\u00a0surfear!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    '¡El viejo puesto de frutas! De aquí tomaba yo manzanas prestadas.',
    '¿Prestadas? Aún se acuerdan de ti, Avellana.',
    '¡Entonces ve tú delante! De todo lo que crece en la isla tienen una plantita.',
  ],
  resourceshop_0: [
    '¡El puesto de materiales! Todo para quien tiene dos manos izquierdas.',
    'O sea, que te conocen, Bernabé.',
    '¡Hasta tengo mi propio estante! Cuando a un castillo le falta algo, este es el lugar.',
  ],
  discountshop_0: [
    '¡Gangas! ¿Hay palabra más bonita?',
    'Almuerzo.',
    '¡Almuerzo barato! Cada día tienen algo nuevo, así que mañana volvemos.',
  ],
  bank_0: [
    '¿Oyes ese tintineo? ¡El banco de la isla!',
    '¿Quién guarda su dinero en una nube?',
    'Quien no se fía de nadie en tierra. Pásate de vez en cuando: junta algo más que polvo.',
  ],
  kraken_0: [
    '¡El mar está burbujeando! Avellana, ¿tienes algo al fuego?',
    'Eso no es sopa. ¡Es un kraken, y quiere nuestro almuerzo!',
    'Los krakens no soportan la magia. ¡Trae las varitas!',
  ],
  caravanship_0: [
    '¡Velas en el horizonte! Este año la caravana viene por mar.',
    'Huelo la canela desde aquí. ¡Y\u00a0botas nuevas!',
    'No se quedarán mucho. ¡A\u00a0ver qué llevan a bordo!',
  ],
  fog_fog4_0: [
    '¡Cuántas ramitas! Alguien ha estado ordenando.',
    'Espera, ¡no juntes solo tres! Quien combina cinco se lleva una más de regalo.',
    '¿De regalo? ¡Mi precio favorito!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    '¡Brrr! ¿Moldes de galletas en medio de la nieve?',
    'Aquí alguien estaba horneando. ¿Y de quién son estos juguetes?',
  ],
  xmcookie_1: [
    '¡Camina! ¡Huele a canela! ¿Puedo darle un mordisco?',
    'Ni se te ocurra. Encuentra varitas en la nieve. ¡Tócalo hasta vaciarle los bolsillos!',
  ],

  // Where snails race.
  seatournament_0: [
    '¡Hoy hay carrera de caracoles! El tuyo ya está en la salida.',
    '¿Una carrera de caracoles? Entonces me da tiempo a almorzar.',
    'Al trabajar encontrarás caracolitos. Combínalos, ¡y\u00a0el tuyo saldrá disparado!',
  ],

  // In the haunted village.
  hlfranky_0: [
    '¿Quién necesita tornillos tan grandes?',
    'Alguien a quien le faltan unos cuantos. ¡Shhh! ¿Qué golpea debajo de esas tumbas?',
  ],
  hlfranky_1: [
    'Es verde, es enorme y nos está saludando.',
    '¡Pues salúdalo tú también! Franky ve varitas en la oscuridad. Tócalo y te las da.',
  ],
};

/**
 * The whole table goes through in one call when the module loads, so a new story needs an entry
 * above and no second list here. Order within an array carries the joke as well as the speaker: in
 * `king_3`, element 0 asks how long a king lasts without cake, element 1 guesses a week, element 2
 * answers eleven minutes, and element 3 asks for the fog to be cleared. Put a line between 0 and 1
 * and every later one moves up a place, away from the speaker meant for it. The export has no
 * annotation of its own, so its type is whatever `storyTexts` returns.
 */
export const texts = storyTexts(stories);
