import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Make: %{name}',
  'Quest.build.title': 'Build: %{name}',
  'Quest.harvest.title': 'Harvest: %{name}',
  'Quest.mine.title': 'Work at: %{name}',
  'Quest.buyfreeunit.title': 'Free gift: %{name}',
  'Quest.openfog.title': 'Lift the next fog',
  'Quest.open_unit.title': 'Find: %{name}',
  'Quest.wands.title': 'Earn magic wands',
  'Quest.hero.title': 'Meet: %{name}',
  'Quest.crystal_use.title': 'Use a Magic Crystal',
  'Quest.kraken_0.title': 'Chase the Kraken away',
  'Quest.woodgenerator_1.title': 'Grow: %{name}',
  'Quest.r_collectfruit.title': 'Harvest: %{name}',
  'Quest.r_createfruit.title': 'Grow: %{name}',
  'Quest.r_bonusmerge.title': 'Merge five at once',
  'Quest.r_open_chest.title': 'Open: %{name}',
  'Quest.r_open_randomchest.title': 'Open: %{name}',
  'Quest.r_use_randomcastle.title': 'Collect from: %{name}',
  'Quest.r_use_randommine.title': 'Work at: %{name}',
  'Quest.r_builditems.title': 'Finish buildings',
};

const windows = {
  'QuestsWindow.title': 'Quests',
  'QuestsWindow.find': 'Show me',
  'StartQuestWindow.title': 'New quests!',
  'StartQuestWindow.oneQuest.title': 'New quest!',
  'FinishQuestWindow.title': 'Well done!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: "Ripe wheat! I'll bake bread, and for that you get magic wands.",
  woodgenerator_1: "A forester's camp! It brings wood for ever.",
  crystal_use: 'A magic crystal merges with anything. Even with your lunch!',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Open: %{name}', build: 'Build: %{name}', repair: 'Repair: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
