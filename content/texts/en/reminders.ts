/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'The island misses you',
    'Everybody asks for you',
    'A quiet day on the island',
  ],
  'LocalPushes.LETS_PLAY': [
    'The dwarf has put the kettle on. Come and have a look around!',
    'Something new has grown since you left. Do you want to see it?',
    'The sun is out, the boats are in, and there is room beside the fire.',
  ],
  'LocalPushes.LIVES.Title': ['Full of energy!', 'Well rested'],
  'LocalPushes.LIVES': [
    'All your energy is back. Where shall we go first?',
    'Sleeves up! There is enough energy for a whole new corner of the island.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'On the house!',
  'LocalPushes.FREE_CHEST': [
    'The stalls have a new gift for you.',
    'A free chest stands on the counter, with your name on it.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Harvest time!', 'Ripe and round'],
  'LocalPushes.FRUIT_RIPE': [
    'Your bushes are full of fruit. Bring a basket!',
    'Something smells sweet in the garden. It is ripe!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'A present from the castle',
  'LocalPushes.CASTLE_PRIZE': [
    'The gates are open: your castle has something for you.',
    'The castle bells ring. Its gift is ready!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Dinner is served!',
  'LocalPushes.ORDER_READY': [
    'What you ordered is ready, and still warm.',
    'The cook rings his little bell: your order is done.',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Done!',
  'LocalPushes.TREE_CHOPPED': [
    'Your worker leans on his axe. What shall he do next?',
    'All cleared away! Come and see what was under it.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'The paint is still wet',
  'LocalPushes.BUILDING_BUILT': [
    'Your building is finished. Will you cut the ribbon?',
    'The last nail is in. Come and look at your new building!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'It glows!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Your magic plant is in bloom.',
    'The magic plant hums a little tune. It is ready to be picked.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'The mine is open',
  'LocalPushes.MINI_GAME_PRIZE': 'The dust has settled. Who knows what lies down there today?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Bags full!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Your heroes can carry no more. Come and see what they have found!',
    'The heroes have gathered all they can. Time to unpack!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Click!',
  'LocalPushes.UNITLOCK_OPEN': [
    'The lock has sprung open. What is inside?',
    'That chest is open now. Do you want to look first?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Far from home',
  'LocalPushes.EXPEDITION': [
    'Your journey is not over yet. Shall we go on?',
    'Your companions wait at the edge of the fog.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'The way is clear',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Your worker on the journey has finished. What shall he do next?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'A letter from afar',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'There is still land under the fog of your journey.',
    'Your companions have found tracks. Where may they lead?',
  ],
};
