import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Make: %{name}',
  'Quest.build.title': 'Build: %{name}',
  'Quest.harvest.title': 'Harvest: %{name}',
  'Quest.mine.title': 'Send a worker to: %{name}',
  'Quest.buyfreeunit.title': 'Free gift: %{name}',
  'Quest.openfog.title': 'Lift some more fog',
  'Quest.open_unit.title': 'Find: %{name}',
  'Quest.wands.title': 'Earn magic wands',
  'Quest.hero.title': 'Meet: %{name}',
  'Quest.crystal_use.title': 'Use a Magic Crystal',
  'Quest.kraken_0.title': 'Chase the kraken away',
  'Quest.woodgenerator_1.title': 'Make: %{name}',
  'Quest.r_collectfruit.title': 'Harvest: %{name}',
  'Quest.r_createfruit.title': 'Grow: %{name}',
  'Quest.r_bonusmerge.title': 'Merge five at once',
  'Quest.r_open_chest.title': 'Open: %{name}',
  'Quest.r_open_randomchest.title': 'Open: %{name}',
  'Quest.r_use_randomcastle.title': 'Collect from: %{name}',
  'Quest.r_use_randommine.title': 'Send a worker to: %{name}',
  'Quest.r_builditems.title': 'Finish some buildings',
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
  dishes_0: 'Ripe wheat! I’ll bake some bread, and you’ll get magic wands for it.',
  woodgenerator_1: 'A forester’s camp! That’ll give us wood for ever.',
  crystal_use: 'A Magic Crystal merges with anything. Even your lunch!',
  bear_6: 'It smells of honey! When Berta the bear wakes up, she’ll open new land for us behind the fog.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Open: %{name}', build: 'Build: %{name}', repair: 'Repair: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
