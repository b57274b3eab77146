import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Izveido: %{name}',
  'Quest.build.title': 'Uzbūvē: %{name}',
  'Quest.harvest.title': 'Novāc: %{name}',
  'Quest.mine.title': 'Sūti strādnieku: %{name}',
  'Quest.buyfreeunit.title': 'Dāvana: %{name}',
  'Quest.openfog.title': 'Izklīdini nākamo miglu',
  'Quest.open_unit.title': 'Atrodi: %{name}',
  'Quest.wands.title': 'Nopelni burvju nūjiņas',
  'Quest.hero.title': 'Iepazīsti: %{name}',
  'Quest.crystal_use.title': 'Izmanto burvju kristālu',
  'Quest.kraken_0.title': 'Aizdzen krakenu',
  'Quest.woodgenerator_1.title': 'Izveido: %{name}',
  'Quest.r_collectfruit.title': 'Novāc: %{name}',
  'Quest.r_createfruit.title': 'Izaudzē: %{name}',
  'Quest.r_bonusmerge.title': 'Apvieno piecas lietas reizē',
  'Quest.r_open_chest.title': 'Atver: %{name}',
  'Quest.r_open_randomchest.title': 'Atver: %{name}',
  'Quest.r_use_randomcastle.title': 'Saņem dāvanu: %{name}',
  'Quest.r_use_randommine.title': 'Sūti strādnieku: %{name}',
  'Quest.r_builditems.title': 'Pabeidz būvdarbus',
};

const windows = {
  'QuestsWindow.title': 'Uzdevumi',
  'QuestsWindow.find': 'Parādīt',
  'StartQuestWindow.title': 'Jauni uzdevumi!',
  'StartQuestWindow.oneQuest.title': 'Jauns uzdevums!',
  'FinishQuestWindow.title': 'Lieliski!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Gatavi kvieši! Es izcepšu maizi, un par to tu dabūsi burvju nūjiņas.',
  woodgenerator_1: 'Mežsargs ir klāt! Nu malkas pietiks mūžīgi mūžos.',
  crystal_use: 'Burvju kristāls apvienojas ar visu. Pat ar tavām pusdienām!',
  bear_6: 'Smaržo pēc medus! Kad lācene Bērta pamodīsies, viņa mums atvērs jaunu zemi aiz miglas.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Atver: %{name}', build: 'Uzbūvē: %{name}', repair: 'Salabo: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
