/** Only games that are played in levels say this. It stays English, and nobody fetches it with the game's own texts. */
export const bundle = 'level_game';

export const texts: Record<string, string | string[]> = {
  // What is called out while a level is played.
  VICTORY: 'Victory',
  congratulations: ['Well done!', 'Wonderful!', 'What a move!', 'Keep it up!', 'Splendid!'],
  'message.hardLevel': 'Hard level',
  'message.trickyLevel': 'Tricky level',
  'message.YouWin': 'You win!',
  'message.KeepGoing': 'Keep going!',
  'message.Shuffle': 'Shuffle!',
  'message.MovesLeft': 'Five moves left',
  'message.wow': 'Wow!',
  'message.super': 'Super!',
  'message.yay': 'Yay!',
  'message.yeah': 'Yeah!',
  'message.ohyeah': 'Oh yeah!',
  'message.oh': 'Oh!',

  // What boosters are good for.
  WildCardTutorialMessage: 'A wild card goes with every other. The first one is free!',
  UndoTutorialMessage: 'Take your last move back. The first time is free!',
  hintTutorialMessage: 'Are you stuck? Here is a hint for you. The first one is free!',
  'LanternWindow.force': 'Win one level after another, and the lantern gives you helpers.',
  'Prolongation.force': 'Only a little was missing. Go on, this time for nothing!',
  AddMovesTutorialMessage: 'Only a few cards were missing. Go on, this time for nothing!',
  'Paint.force': 'One stroke, and a part of the picture shines in its colours. Try it!',
  'ShuffleBooster.force': 'Give everything another place. The first time is free!',
  'ReturnBooster.force': 'Put three tiles back onto the pile. The first time is free!',
  'FirstBoostersBefore.force': 'Take this along, and the level begins well. The first one is a gift!',
  'SecondBoostersBefore.force': 'Here is another helper for you. Take it along!',
  'ThirdBoostersBefore.force': 'And this is the strongest of them. Take it along!',
};
