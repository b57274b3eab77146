/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Merge: %{name}',
  'Quest.build.title': 'Build: %{name}',
  'Quest.harvest.title': 'Harvest: %{name}',
  'Quest.mine.title': 'Work: %{name}',
  'Quest.buyfreeunit.title': 'Free gift: %{name}',
  'Quest.openfog.title': 'Lift the next fog',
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

/** What is said as one begins: the speaker of each line stands in `content/data/quests.ts`. */
const dialogues: Readonly<Record<string, readonly string[]>> = {
  dishes_0: [
    'Ripe wheat! That smells like bread already.',
    'And for her bread she gives magic wands. Fog hates those!',
  ],
  openfog_3: ['A box, right inside the tree!', "Imagine what's inside the next fog."],
  wood_1: ['Wood! I could build half an island from it.', 'Which half?'],
  wood_2: ['Two more bundles, and we can stack logs.', 'You stack. I count.'],
  candies_4: ['Lollipops that grow on trees!', 'Pick some, before I do.'],
  wheat_4: ['A whole castle site! Builders get hungry.', 'Very hungry. Bring bread!'],
  woodgenerator_1: ["A forester's camp! It brings wood for ever.", 'Three camps make a lodge. Just saying.'],
  woodgenerator_2: ['A lodge is nice.', 'A manor is nicer. Three lodges, and we have one!'],
  crystal_use: [
    'Crystals! Three clusters make a magic one.',
    'And what does that do?',
    'It merges with anything. Even with your lunch.',
  ],
};

export const texts: Record<string, string> = {
  ...titles,
  ...windows,
  ...Object.fromEntries(
    Object.entries(dialogues).flatMap(([id, lines]) =>
      lines.map((line, index) => [`Quest.${id}.${index + 1}`, line]),
    ),
  ),
};
