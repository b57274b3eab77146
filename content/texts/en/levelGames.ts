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

  // Before a level.
  'LevelStartWindow.title': 'Level %{levelNo}',
  'LevelStartWindow.ComingSoonTitle': 'More levels soon',
  'DailyLevelWindow.title': 'Level of the day',
  'BoostersBeforeComponent.Title': 'Take along:',
  UnlockOnLevel: 'Level %{level}',
  BoosterBeforeUse_5: 'Combos wait on the field',
  BoosterBeforeUse_6: 'Five more moves',
  BoosterBeforeUse_7: 'One cell goes with all colours',
  BoosterBeforeUse_10: 'A card becomes a magnet',
  BoosterBeforeUse_11: 'The dice pay what they show',
  BoosterBeforeUse_12: 'Two jokers lie on the table',
  BoosterBeforeUse_13: 'The next letters shine',
  BoosterBeforeUse_14: 'You see all letters for a moment',
  BoosterBeforeUse_15: 'Five hints lie among the letters',

  // After it.
  LevelCompleted: 'Level %{levelNo} is done',
  'VictoryWindow.clear': 'Level %{levelNo}: done!',
  'LoseWindow.title': 'Not this time',
  'LoseWindow.livesLeft': 'Lives that are left:',
  'LoseWindow.livesLeftUnlimited': 'You can try as often as you like',
  TryAgain: 'Try again',

  // The last move is gone.
  'ProlongationWindow.title': 'Out of moves',
  'ProlongationWindow.addMoves': 'Only a little is missing. Do you want to go on?',
  'PostponeBombWindow.addMoves': 'The bomb is about to burst. Do you want %{moves} more moves?',
  'RemoveFlagsWindow.text': 'Shall the flags be taken away?',
  'GiveUpAlert.text1': 'Do you really want to give up?',
  'GiveUpAlert.text2': 'You would lose this:',
  'AddMovesWindow.nearlyDoneGiveUp': 'You have nearly done it!',
  'AddMovesWindow.booster': 'A booster',
  'AddMovesWindow.lantern': 'The light of your lantern',
  'AddMovesWindow.collectedGold': 'The gold that you have found',

  // In the shop.
  YouHaveAmount: 'You have:',

  // From level to level.
  'PlayButton.text': 'Play level %{levelNo}',
  LevelNotPassedTooltip: 'First pass the levels before it',
  'StartEpisodeWindow.Title0': 'The Lantern Hills',
  'StartEpisodeWindow.Title1': 'The Whispering Wood',
  'StartEpisodeWindow.Title2': 'The Misty Lake',
  'AllDoneWindow.title': 'All done!',
  'AllDoneWindow.text': 'There is nothing left to build. The levels go on!',
  'FinisherWindow.title': 'You have done it!',
  'FinisherWindow.GroupText':
    'You have passed every level there is. Our players’ page says when new ones come.',
  'FinisherWindow.StoreText': 'Play on in our apps',
  'FinisherWindow.AllPassedText': 'New levels come every month.',
  'FinisherWindow.AllAndStoreText': 'New levels come with the next version of the game.',
  'FinisherWindow.Button.text': 'To the players’ page',
  'TacticalExtendWindow.title': 'More moves?',
  'TacticalExtendWindow.text': '%{amount} more moves, just for this level!',
  'MiniGameWindow.Title': 'Three boxes',
  'MiniGameWindow.Text': 'One of them is yours. Choose!',
  'MiniGame.ClosedText': 'Tomorrow there are new boxes',
  'DailyLevelWindow.text': 'Every day another level for everybody. Left for today: %{left}',
  'DailyLevel.Status.common': [
    'I have passed the level of the day, from %{firstWord} to the last word!',
    'The level of the day is done: %{wordsAmount}!',
  ],
  'DailyLevel.Status.wordsAmount1': 'one word',
  'DailyLevel.Status.wordsAmount234': '%{amount} words',
  'DailyLevel.Status.wordsAmount5': '%{amount} words',

  // The gallery's comic, and what is said after its first level.
  'Comics.begin.1': 'Long ago a lantern stood in the wood, and nobody knew who had lit it.',
  'Comics.begin.2': 'Whoever carried it found the way, however dark the night was.',
  'Comics.begin.3': 'In the morning the way was gone. But the lantern still shines!',
  'Comics.talk': 'Did you see it? The lantern shone brighter!',
};
