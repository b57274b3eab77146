/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Travel Book',
  'TravelBook.title.main': 'Home Island',
  'TravelBook.title.dragonia': 'Land of Dragons',
  'TravelBook.title.rapunzel': 'Gardens in the Clouds',
  'TravelBook.soon': 'Coming soon',
  Go: 'Go',
  Soon: 'Soon',
  'TravelBook.soonTooltip': 'The way there is still being explored.',
  'TravelBook.current': 'You are here',
  'TravelBook.message.welcome': 'A new world waits for you!',
  'TravelBook.message.finished': 'The journey is over. Come and see what it brought!',
  'TravelBook.message.built': 'Your building is ready.',
  'TravelBook.message.energy': 'Your energy is full again.',
  'TravelBook.message.keys.dragonia': 'Your dragons have gathered wands.',
  'TravelBook.message.keys.rapunzel': 'Somebody waits for you at the tower.',
  'TravelBookForce.dragonia': 'A dragon has written to me! Open the travel book, and off you go!',
  'TravelBookForce.rapunzel': 'A prince asks for help, high above the clouds! Open the travel book!',
  'ExpeditionProgressHint.remaining': '%{name}: the journey ends soon. Days left: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: the journey is over. Come and fetch your reward!',
  'ExpeditionFinishWindow.text':
    'What a journey! The dragons will miss you. Let me pack your things, and then we fly home!',
};

const dragonia = {
  'Tutorial.dragonia.step1': 'Three eggs want to be together. Merge them!',
  'Tutorial.dragonia.step2': 'A dragon! He gathers wands. Tap him!',
  'Tutorial.dragonia.step3': 'Four wands! That is enough to lift this fog.',
  'Tutorial.dragonia.step4': 'There is timber in there. Send the worker!',
  'Tutorial.dragonia.step5': 'Done! Tap there to get your timber.',
  'Tutorial.dragonia.step6': 'Out of breath already? Wake his fire: this time it is free!',
  'Rapunzel.DailyTask.33.Title': 'Empty trunks, wardrobes and bushes',
  'Rapunzel.DailyTask.28.Title': 'Empty the big trunks, wardrobes and bushes',
  'Rapunzel.Quest.build.title': 'Make: %{name}',
  'Dragonia.Fog.clear.notEnoughWands':
    'To lift this fog you still need wands: %{wands}. Your dragons gather them!',
  'Dragonia.Battle.notEnoughWands': 'Your dragons gather wands for you. Still needed: %{wands}',
  'moneyFogDragonia1.name': 'Ember Rock',
  'moneyFogDragonia2.name': 'Eggshell Terrace',
  'moneyFogDragonia3.name': 'Whistling Arch',
  'moneyFogDragonia4.name': 'Lantern Ledge',
  'moneyFogDragonia5.name': 'Moulting Meadow',
  'moneyFogDragonia6.name': 'Smoke Hollow',
  'moneyFogDragonia7.name': "Rider's Rest",
  'moneyFogDragonia8.name': 'Copper Stairs',
  'moneyFogDragonia9.name': 'Heather Nest',
  'moneyFogDragonia10.name': 'Thunder Perch',
  'moneyFogDragonia11.name': 'The Old Hoard',
  'factory2FogDragonia.name': 'Armourers’ Island',
};

const rapunzel = {
  'moneyFogRapunzel1.name': 'Dewdrop Terrace',
  'moneyFogRapunzel2.name': 'Lavender Nook',
  'moneyFogRapunzel3.name': 'Sundial Garden',
  'moneyFogRapunzel4.name': 'Peacock Walk',
  'moneyFogRapunzel5.name': 'The Silver Hedge',
};

export const texts = { ...book, ...dragonia, ...rapunzel };
