/** Only games that are played in levels say this. It stays English, and nobody fetches it with the game's own texts. */
export const bundle = 'level_game';

/**
 * Values are either one string or a list of wordings, as in `congratulations` and
 * `DailyLevel.Status.common`, so code reading an entry must allow for both. Names inside `%{…}`
 * belong to the caller and must survive rewording: with `levelNo` 12, `LevelStartWindow.title`
 * reads “Level 12”, but `UnlockOnLevel` takes `level` instead. Some amounts are written out, so
 * “Five moves left” is true only at exactly five. The `wordsAmount` entries are fragments without
 * a capital or full stop, fit for the middle of a sentence: an `amount` of 7 gives “7 words”, and
 * one word has its own form without a placeholder.
 */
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
  WildCardTutorialMessage: 'A wild card goes with any other. The first one’s free!',
  UndoTutorialMessage: 'Take back your last move. The first time’s free!',
  hintTutorialMessage: 'Stuck? Here’s a hint for you. The first one’s free!',
  'LanternWindow.force': 'Keep winning, and the lantern will give you helpers.',
  'Prolongation.force': 'You were so close! Carry on, free of charge this time.',
  AddMovesTutorialMessage: 'Just a few cards to go! Carry on, free of charge this time.',
  'Paint.force': 'One stroke, and part of the picture lights up in colour. Try it!',
  'ShuffleBooster.force': 'Shuffle everything around. The first time’s free!',
  'ReturnBooster.force': 'Put three tiles back on the pile. The first time’s free!',
  'FirstBoostersBefore.force': 'Take this along for a head start. The first one’s on us!',
  'SecondBoostersBefore.force': 'Here’s another helper for you. Take it along!',
  'ThirdBoostersBefore.force': 'And this is the strongest of the lot. Take it along!',

  // Before a level.
  'LevelStartWindow.title': 'Level %{levelNo}',
  'LevelStartWindow.ComingSoonTitle': 'More levels soon',
  'DailyLevelWindow.title': 'Level of the day',
  'BoostersBeforeComponent.Title': 'Take along:',
  UnlockOnLevel: 'Level %{level}',
  BoosterBeforeUse_5: 'Combos ready on the field',
  BoosterBeforeUse_6: 'Five more moves',
  BoosterBeforeUse_7: 'One cell matches every colour',
  BoosterBeforeUse_10: 'One card becomes a magnet',
  BoosterBeforeUse_11: 'The dice pay what they show',
  BoosterBeforeUse_12: 'Two jokers on the table',
  BoosterBeforeUse_13: 'The next letters light up',
  BoosterBeforeUse_14: 'See every letter for a moment',
  BoosterBeforeUse_15: 'Five hints among the letters',

  // After it.
  LevelCompleted: 'Level %{levelNo} complete',
  'VictoryWindow.clear': 'Level %{levelNo}: done!',
  'LoseWindow.title': 'Not this time',
  'LoseWindow.livesLeft': 'Lives left:',
  'LoseWindow.livesLeftUnlimited': 'You can try as often as you like',
  TryAgain: 'Try again',

  'VictoryWindowBase.piggyBankFull': 'Full!',

  // The last move is gone.
  'ProlongationWindow.title': 'Out of moves',
  'ProlongationWindow.addMoves': 'You’re so close. Do you want to carry on?',
  'PostponeBombWindow.addMoves': 'The bomb is about to go off. Do you want %{moves} more moves?',
  'RemoveFlagsWindow.text': 'Shall we take the flags away?',
  'GiveUpAlert.text1': 'Do you really want to give up?',
  'GiveUpAlert.text2': 'You’d lose this:',
  'AddMovesWindow.nearlyDoneGiveUp': 'You’ve nearly done it!',
  'AddMovesWindow.booster': 'A booster',
  'AddMovesWindow.lantern': 'The light of your lantern',
  'AddMovesWindow.collectedGold': 'The gold you’ve found',

  'ConfirmExitWindow.BonusRound.message': 'If you leave now, your bonus round is over.',

  // In the shop.
  YouHaveAmount: 'You have:',

  // From level to level.
  'PlayButton.text': 'Play level %{levelNo}',
  LevelNotPassedTooltip: 'Pass the levels before this one first',
  'StartEpisodeWindow.Title0': 'The Lantern Hills',
  'StartEpisodeWindow.Title1': 'The Whispering Wood',
  'StartEpisodeWindow.Title2': 'The Misty Lake',
  'AllDoneWindow.title': 'All done!',
  'AllDoneWindow.text': 'There’s nothing left to build, but there are more levels to play!',
  'FinisherWindow.title': 'You’ve done it!',
  'FinisherWindow.GroupText':
    'You’ve passed every level there is. Our players’ page will tell you when new ones arrive.',
  'FinisherWindow.StoreText': 'Keep playing in our apps',
  'FinisherWindow.AllPassedText': 'New levels arrive every month.',
  'FinisherWindow.AllAndStoreText': 'New levels will come with the next version of the game.',
  'FinisherWindow.Button.text': 'To the players’ page',
  'TacticalExtendWindow.title': 'More moves?',
  'TacticalExtendWindow.text': '%{amount} more moves, just for this level!',
  'MiniGameWindow.Title': 'Three boxes',
  'MiniGameWindow.Text': 'One of them is yours. Choose!',
  'MiniGame.ClosedText': 'New boxes tomorrow',
  'DailyLevelWindow.text': 'A new level for everybody, every day. Left for today: %{left}',
  'DailyLevel.Status.common': [
    'I’ve passed today’s level, from %{firstWord} to the last word!',
    'Today’s level is done: %{wordsAmount}!',
  ],
  'DailyLevel.Status.wordsAmount1': 'one word',
  'DailyLevel.Status.wordsAmount234': '%{amount} words',
  'DailyLevel.Status.wordsAmount5': '%{amount} words',

  // The gallery's comic, and what is said after its first level.
  'Comics.begin.1': 'Long ago, a lantern stood in the wood, and nobody knew who had lit it.',
  'Comics.begin.2': 'Whoever carried it found their way, however dark the night.',
  'Comics.begin.3': 'By morning the path was gone. But the lantern is still shining!',
  'Comics.talk': 'Did you see it? The lantern shone brighter!',
};
