/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'The island misses you',
    'Everybody’s asking after you',
    'A quiet day on the island',
  ],
  'LocalPushes.LETS_PLAY': [
    'Hazel’s put the kettle on. Come and have a look around!',
    'Something new has sprung up since you left. Want to see it?',
    'The sun’s out, the boats are in, and there’s room by the fire.',
  ],
  'LocalPushes.LIVES.Title': ['Full of energy!', 'Well rested'],
  'LocalPushes.LIVES': [
    'All your energy is back. Where shall we go first?',
    'Roll up your sleeves! There’s enough energy for a whole new corner of the island.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'On the house!',
  'LocalPushes.FREE_CHEST': [
    'The stalls have a new gift for you.',
    'There’s a free chest on the counter with your name on it.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Harvest time!', 'Ripe and ready'],
  'LocalPushes.FRUIT_RIPE': [
    'Your bushes are full of fruit. Bring a basket!',
    'Something smells sweet in the garden. Time to pick it!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'A present from the castle',
  'LocalPushes.CASTLE_PRIZE': [
    'The gates are open: your castle has something for you.',
    'The castle bells are ringing. Your gift is ready!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Dinner is served!',
  'LocalPushes.ORDER_READY': [
    'The dish is ready, and it’s still warm.',
    'The cook’s ringing her little bell: the dish is ready!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Done!',
  'LocalPushes.TREE_CHOPPED': [
    'Your worker’s leaning on his axe. What should he do next?',
    'All clear! Come and see what was underneath.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'The paint is still wet',
  'LocalPushes.BUILDING_BUILT': [
    'Your building is finished. Will you cut the ribbon?',
    'The last nail is in. Come and look at your new building!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'It’s glowing!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Your magic plant is in bloom.',
    'Your magic plant’s humming a little tune. It’s ready to be picked.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'The mine is open',
  'LocalPushes.MINI_GAME_PRIZE': 'The dust has settled. Who knows what’s down there today?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Bags full!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Your heroes can’t carry any more. Come and see what they’ve found!',
    'Your heroes have gathered all they can. Time to unpack!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Click!',
  'LocalPushes.UNITLOCK_OPEN': [
    'The lock’s sprung open. What’s inside?',
    'That chest is open now. Do you want the first look?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Far from home',
  'LocalPushes.EXPEDITION': [
    'Your journey isn’t over yet. Shall we carry on?',
    'Your companions are waiting at the edge of the fog.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'The way is clear',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Your worker on the journey has finished. What should he do next?',
  'LocalPushes.EXPEDITION_LIVES': 'All the energy for your journey is back. Shall we go on?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'A letter from afar',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'There’s still land hidden in the fog on your journey.',
    'Your companions have found tracks. Where could they lead?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'A game a day',
  'LocalPushes.MINI_GAME': [
    'Today’s little game is waiting, and so is its prize.',
    'Got a minute? Your daily game is open again!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'A round full of gold',
  'LocalPushes.BONUS_ROUND': 'Your bonus round is open again.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Feeling lucky?',
  'LocalPushes.LIVES_LOTTERY': 'The wheel of energy is ready for another spin.',
};
