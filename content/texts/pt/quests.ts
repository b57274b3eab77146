import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Consiga: %{name}',
  'Quest.build.title': 'Construa: %{name}',
  'Quest.harvest.title': 'Colha: %{name}',
  'Quest.mine.title': 'Mande um trabalhador: %{name}',
  'Quest.buyfreeunit.title': 'De presente: %{name}',
  'Quest.openfog.title': 'Espante mais névoa',
  'Quest.open_unit.title': 'Encontre: %{name}',
  'Quest.wands.title': 'Ganhe varinhas mágicas',
  'Quest.hero.title': 'Conheça: %{name}',
  'Quest.crystal_use.title': 'Use um Cristal Mágico',
  'Quest.kraken_0.title': 'Expulse o Kraken',
  'Quest.woodgenerator_1.title': 'Consiga: %{name}',
  'Quest.r_collectfruit.title': 'Colha: %{name}',
  'Quest.r_createfruit.title': 'Cultive: %{name}',
  'Quest.r_bonusmerge.title': 'Junte cinco de uma vez',
  'Quest.r_open_chest.title': 'Abra: %{name}',
  'Quest.r_open_randomchest.title': 'Abra: %{name}',
  'Quest.r_use_randomcastle.title': 'Colete de: %{name}',
  'Quest.r_use_randommine.title': 'Mande um trabalhador: %{name}',
  'Quest.r_builditems.title': 'Termine construções',
};

const windows = {
  'QuestsWindow.title': 'Missões',
  'QuestsWindow.find': 'Mostrar',
  'StartQuestWindow.title': 'Novas missões!',
  'StartQuestWindow.oneQuest.title': 'Nova missão!',
  'FinishQuestWindow.title': 'Muito bem!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Trigo maduro! Eu asso o pão, e você ganha varinhas mágicas por isso.',
  woodgenerator_1: 'Um acampamento de lenhador! Madeira que não acaba mais.',
  crystal_use: 'Um cristal mágico se junta com qualquer coisa. Até com o seu almoço!',
  bear_6: 'Cheiro de mel! Quando a ursa Berta acordar, ela vai abrir terras novas para nós atrás da névoa.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Abra: %{name}', build: 'Construa: %{name}', repair: 'Conserte: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
