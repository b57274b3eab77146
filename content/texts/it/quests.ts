import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Crea: %{name}',
  'Quest.build.title': 'Costruisci: %{name}',
  'Quest.harvest.title': 'Raccogli: %{name}',
  'Quest.mine.title': 'Manda un operaio: %{name}',
  'Quest.buyfreeunit.title': 'In regalo: %{name}',
  'Quest.openfog.title': 'Scaccia altra nebbia',
  'Quest.open_unit.title': 'Trova: %{name}',
  'Quest.wands.title': 'Guadagna bacchette magiche',
  'Quest.hero.title': 'Incontra: %{name}',
  'Quest.crystal_use.title': 'Usa un cristallo magico',
  'Quest.kraken_0.title': 'Scaccia il kraken',
  'Quest.woodgenerator_1.title': 'Crea: %{name}',
  'Quest.r_collectfruit.title': 'Raccogli: %{name}',
  'Quest.r_createfruit.title': 'Coltiva: %{name}',
  'Quest.r_bonusmerge.title': 'Unisci cinque pezzi insieme',
  'Quest.r_open_chest.title': 'Apri: %{name}',
  'Quest.r_open_randomchest.title': 'Apri: %{name}',
  'Quest.r_use_randomcastle.title': 'Ritira da: %{name}',
  'Quest.r_use_randommine.title': 'Manda un operaio: %{name}',
  'Quest.r_builditems.title': 'Finisci qualche edificio',
};

const windows = {
  'QuestsWindow.title': 'Missioni',
  'QuestsWindow.find': 'Mostrami',
  'StartQuestWindow.title': 'Nuove missioni!',
  'StartQuestWindow.oneQuest.title': 'Nuova missione!',
  'FinishQuestWindow.title': 'Ben fatto!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Grano maturo! Io faccio il pane, e tu ci guadagni bacchette magiche.',
  woodgenerator_1: 'Un bivacco da boscaiolo! Qui la legna non finisce mai.',
  crystal_use: 'Un cristallo magico si unisce con tutto. Perfino con il tuo pranzo!',
  bear_6: 'Profumo di miele! Quando Berta, l’orsa, si sveglierà, ci aprirà nuove terre dietro la nebbia.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Apri: %{name}', build: 'Costruisci: %{name}', repair: 'Ripara: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
