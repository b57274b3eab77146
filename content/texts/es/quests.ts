import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Hacer: %{name}',
  'Quest.build.title': 'Construir: %{name}',
  'Quest.harvest.title': 'Cosechar: %{name}',
  'Quest.mine.title': 'Mandar un obrero: %{name}',
  'Quest.buyfreeunit.title': 'Regalo: %{name}',
  'Quest.openfog.title': 'Despejar más niebla',
  'Quest.open_unit.title': 'Encontrar: %{name}',
  'Quest.wands.title': 'Ganar varitas mágicas',
  'Quest.hero.title': 'Conocer a: %{name}',
  'Quest.crystal_use.title': 'Usar un cristal mágico',
  'Quest.kraken_0.title': 'Ahuyentar al kraken',
  'Quest.woodgenerator_1.title': 'Levantar: %{name}',
  'Quest.r_collectfruit.title': 'Cosechar: %{name}',
  'Quest.r_createfruit.title': 'Cultivar: %{name}',
  'Quest.r_bonusmerge.title': 'Combinar cinco de una vez',
  'Quest.r_open_chest.title': 'Abrir: %{name}',
  'Quest.r_open_randomchest.title': 'Abrir: %{name}',
  'Quest.r_use_randomcastle.title': 'Recoger de: %{name}',
  'Quest.r_use_randommine.title': 'Mandar un obrero: %{name}',
  'Quest.r_builditems.title': 'Terminar edificios',
};

const windows = {
  'QuestsWindow.title': 'Misiones',
  'QuestsWindow.find': 'Ver dónde',
  'StartQuestWindow.title': '¡Nuevas misiones!',
  'StartQuestWindow.oneQuest.title': '¡Nueva misión!',
  'FinishQuestWindow.title': '¡Muy bien!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: '¡Trigo maduro! Yo horneo pan y tú recibes varitas mágicas.',
  woodgenerator_1: '¡Un campamento forestal! De ahí sale madera para siempre.',
  crystal_use: 'Un cristal mágico combina con todo. ¡Hasta con tu almuerzo!',
  bear_6: '¡Huele a miel! Cuando Berta, la osa, despierte, nos abrirá tierras nuevas tras la niebla.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Abrir: %{name}', build: 'Construir: %{name}', repair: 'Reparar: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
