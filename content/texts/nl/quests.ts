import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Maak: %{name}',
  'Quest.build.title': 'Bouw: %{name}',
  'Quest.harvest.title': 'Oogst: %{name}',
  'Quest.mine.title': 'Stuur een klusser: %{name}',
  'Quest.buyfreeunit.title': 'Gratis cadeau: %{name}',
  'Quest.openfog.title': 'Verjaag meer mist',
  'Quest.open_unit.title': 'Vind: %{name}',
  'Quest.wands.title': 'Verdien toverstokken',
  'Quest.hero.title': 'Ontmoet: %{name}',
  'Quest.crystal_use.title': 'Gebruik een toverkristal',
  'Quest.kraken_0.title': 'Verjaag de kraken',
  'Quest.woodgenerator_1.title': 'Maak: %{name}',
  'Quest.r_collectfruit.title': 'Oogst: %{name}',
  'Quest.r_createfruit.title': 'Kweek: %{name}',
  'Quest.r_bonusmerge.title': 'Combineer er vijf tegelijk',
  'Quest.r_open_chest.title': 'Open: %{name}',
  'Quest.r_open_randomchest.title': 'Open: %{name}',
  'Quest.r_use_randomcastle.title': 'Cadeau van: %{name}',
  'Quest.r_use_randommine.title': 'Stuur een klusser: %{name}',
  'Quest.r_builditems.title': 'Maak gebouwen af',
};

const windows = {
  'QuestsWindow.title': 'Opdrachten',
  'QuestsWindow.find': 'Laat zien',
  'StartQuestWindow.title': 'Nieuwe opdrachten!',
  'StartQuestWindow.oneQuest.title': 'Nieuwe opdracht!',
  'FinishQuestWindow.title': 'Goed gedaan!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Rijpe tarwe! Ik bak er brood van, en daar krijg jij toverstokken voor.',
  woodgenerator_1: 'Een boswachterskamp! Daar is altijd hout.',
  crystal_use: 'Een toverkristal past bij alles. Zelfs bij je lunch!',
  bear_6:
    'Het ruikt hier naar honing! Als Berta de berin wakker wordt, opent ze nieuw land voor ons achter de mist.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Open: %{name}', build: 'Bouw: %{name}', repair: 'Repareer: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
