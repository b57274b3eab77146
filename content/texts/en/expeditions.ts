/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Travel Book',
  'TravelBook.title.main': 'Home Island',
  'TravelBook.title.dragonia': 'Land of Dragons',
  'TravelBook.title.rapunzel': 'Gardens in the Clouds',
  'TravelBook.title.rapunzel2': 'Tower of the Stars',
  'TravelBook.soon': 'Coming soon',
  Go: 'Go',
  Soon: 'Soon',
  'TravelBook.soonTooltip': 'The way there is still being explored.',
  'TravelBook.current': 'You are here',
  'TravelBook.message.welcome': 'A new world is waiting for you!',
  'TravelBook.message.finished': 'The journey is over. Come and say goodbye!',
  'TravelBook.message.built': 'Your building is ready.',
  'TravelBook.message.energy': 'You’re full of energy again.',
  'TravelBook.message.keys.dragonia': 'Your dragons have gathered wands.',
  'TravelBook.message.keys.rapunzel': 'Somebody’s waiting for you at the tower.',
  'TravelBook.message.keys.rapunzel2': 'The machines at the tower are waiting for their parts.',
  'TravelBookForce.dragonia': 'A dragon has written to me! Open the travel book, and off you go!',
  'TravelBookForce.rapunzel': 'A prince needs our help, high above the clouds! Open the travel book!',
  'TravelBookForce.rapunzel2':
    'At the tower, a centaur’s mending his machines, and he needs you! Open the travel book!',
  'ExpeditionProgressHint.remaining': '%{name}: get further, and bring more home! Days left: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: the journey is over. Come and say goodbye!',
  'ExitExpeditionIcon.title': 'Home',
  'ExpeditionFinishWindow.text':
    'What a journey! Everybody here will miss you. Let me pack your things, and we’ll head home!',
};

/**
 * Despite its name, this group also holds the wishes of the rp customers and the texts that begin
 * with Rapunzel, so look here as well as in the next group. A world's name in front makes a
 * separate key: Rapunzel.DailyTask.33.Title, “Finish jobs that cost energy”, stands beside
 * DailyTask.33.Title in dailyTasks.ts, which also speaks of buildings, and replaces nothing there.
 * Keep the part after the prefix the same in both. The four wands in step3 are fixed words, while
 * %{wands} in the fog and battle texts is a gap whose name must stay as it is.
 */
const dragonia = {
  'CustomersWindow.Title': 'Wishes',
  'CustomersWindow.Text.rpprince': 'Bring me these, and I’ll reward you royally!',
  'CustomersWindow.Text.rpthrone': 'Leave a treat on the throne, and somebody may come and sit down.',
  'CustomersWindow.Text.rpdoorway': 'These will open the doorway a little more.',
  'CustomersWindow.Text.rptrolley': 'The trolley’s missing a part.',
  'CustomersWindow.Text.rpcrane': 'The crane’s missing a part.',
  'CustomersWindow.Text.rppress': 'The press is missing a few parts.',
  'CustomersWindow.Text.rptelescope': 'One more lens, and we’ll see the stars!',
  'CustomersWindow.Text.rpcentaur': 'Materials, please! I’ll make a part out of them.',
  'CustomersWindow.Text.rprapuncust': 'Will you trade with me?',
  'Customer.Ingredients': 'Wanted',
  'Customer.Orders': 'In exchange',
  'Customer.Exchange': 'Exchange',

  'Tutorial.dragonia.step1':
    'The further you get, the more coins and energy you’ll bring home! These three eggs belong together. Merge them!',
  'Tutorial.dragonia.step2': 'A dragon! He gathers wands. Tap him!',
  'Tutorial.dragonia.step3': 'Four wands! That’s enough to lift this fog.',
  'Tutorial.dragonia.step4': 'There’s timber in there. Send the worker!',
  'Tutorial.dragonia.step5': 'Done! Tap there to get your timber.',
  'Tutorial.dragonia.step6': 'Out of breath already? Wake his fire. This time it’s free!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Wands still needed to lift this fog: %{wands}. Look around, and under other fog!',
  'Rapunzel.DailyTask.33.Title': 'Finish jobs that cost energy',
  'Rapunzel.DailyTask.28.Title': 'Empty trunks, wardrobes and bushes',
  'Rapunzel.DailyTask.43.Title': 'Make things that cost energy',
  'Rapunzel.Quest.build.title': 'Make: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Nobody’s building here. Better sell his tools!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Wands still needed to lift this fog: %{wands}. Your dragons gather them!',
  'Dragonia.Battle.notEnoughWands': 'Wands still needed: %{wands}. Your dragons gather them!',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Tap the stars before a dragon does!',
  'moneyFogDragonia1.name': 'Ember Rock',
  'moneyFogDragonia2.name': 'Eggshell Terrace',
  'moneyFogDragonia3.name': 'Whistling Arch',
  'moneyFogDragonia4.name': 'Lantern Ledge',
  'moneyFogDragonia5.name': 'Moulting Meadow',
  'moneyFogDragonia6.name': 'Smoke Hollow',
  'moneyFogDragonia7.name': 'Rider’s Rest',
  'moneyFogDragonia8.name': 'Copper Stairs',
  'moneyFogDragonia9.name': 'Heather Nest',
  'moneyFogDragonia10.name': 'Thunder Perch',
  'moneyFogDragonia11.name': 'The Old Hoard',
  'factory2FogDragonia.name': 'Armourers’ Island',
};

/**
 * The steps lean on each other and can't be reworded alone. In rapunzel2, steps 1 and 2 open one
 * hiding place and steps 3 and 4 another, so “another voice” and “again” make sense only in that
 * order, and step5 then counts on three pieces being there to merge. The opening sentence about
 * coins and energy stands in step1 of both worlds here and in Tutorial.dragonia.step1: three
 * copies to change together. Both worlds of the tower have their own tutorial, but the fog names
 * form a single run from 1 to 5.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'The further you get, the more coins and energy you’ll bring home! Somebody’s left dolls in there. Look inside!',
  'Tutorial.rapunzel.step2': 'Done! Tap there to get them.',
  'Tutorial.rapunzel.step3': 'The prince has been waiting for this. Tap him!',
  'Tutorial.rapunzel2.step1':
    'The further you get, the more coins and energy you’ll bring home! I can hear a voice in there. Look inside!',
  'Tutorial.rapunzel2.step2': 'Tap there, and see who it is!',
  'Tutorial.rapunzel2.step3': 'And there’s another voice! Look in there, too!',
  'Tutorial.rapunzel2.step4': 'Tap there again.',
  'Tutorial.rapunzel2.step5': 'Put the three together, and she’ll wake up!',
  'moneyFogRapunzel1.name': 'Dewdrop Terrace',
  'moneyFogRapunzel2.name': 'Lavender Nook',
  'moneyFogRapunzel3.name': 'Sundial Garden',
  'moneyFogRapunzel4.name': 'Peacock Walk',
  'moneyFogRapunzel5.name': 'The Silver Hedge',
};

/**
 * Unlike most of the other text tables, this one has no annotation, so its type keeps the exact
 * keys, and code that reads a misspelled one directly from it does not compile. Annotating it as
 * Record<string, string> would lose that. The spreads run from left to right, so a key found in
 * two groups would take its text from the later one without a warning. No key is repeated across
 * the three now. Go and Soon have no window or world in front of them, so other short keys like
 * these are the likeliest to clash.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
