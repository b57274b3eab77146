import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Zrób: %{name}',
  'Quest.build.title': 'Zbuduj: %{name}',
  'Quest.harvest.title': 'Zbierz plony: %{name}',
  'Quest.mine.title': 'Poślij robotnika: %{name}',
  'Quest.buyfreeunit.title': 'Weź gratis: %{name}',
  'Quest.openfog.title': 'Rozwiej następną mgłę',
  'Quest.open_unit.title': 'Znajdź: %{name}',
  'Quest.wands.title': 'Zdobądź różdżki',
  'Quest.hero.title': 'Poznaj: %{name}',
  'Quest.crystal_use.title': 'Użyj magicznego kryształu',
  'Quest.kraken_0.title': 'Przegoń krakena',
  'Quest.woodgenerator_1.title': 'Zrób: %{name}',
  'Quest.r_collectfruit.title': 'Zbierz plony: %{name}',
  'Quest.r_createfruit.title': 'Wyhoduj: %{name}',
  'Quest.r_bonusmerge.title': 'Połącz pięć naraz',
  'Quest.r_open_chest.title': 'Otwórz: %{name}',
  'Quest.r_open_randomchest.title': 'Otwórz: %{name}',
  'Quest.r_use_randomcastle.title': 'Odbierz prezent: %{name}',
  'Quest.r_use_randommine.title': 'Poślij robotnika: %{name}',
  'Quest.r_builditems.title': 'Dokończ budowy',
};

const windows = {
  'QuestsWindow.title': 'Misje',
  'QuestsWindow.find': 'Pokaż',
  'StartQuestWindow.title': 'Nowe misje!',
  'StartQuestWindow.oneQuest.title': 'Nowa misja!',
  'FinishQuestWindow.title': 'Brawo!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Dojrzała pszenica! Ja upiekę chleb, a ty dostaniesz za to różdżki.',
  woodgenerator_1: 'Obóz leśniczego! Tu drewno nie skończy się nigdy.',
  crystal_use: 'Magiczny kryształ łączy się ze wszystkim. Nawet z twoim obiadem!',
  bear_6: 'Pachnie miodem! Gdy niedźwiedzica Berta się obudzi, otworzy nam nowe ziemie za mgłą.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Otwórz: %{name}', build: 'Zbuduj: %{name}', repair: 'Napraw: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
