/** What is beside the levels of other games. It stays English, beside the texts of the levels. */
export const bundle = 'level_game';

/**
 * What the hero says about each piece of his costume, in the order he gets them. The pairs only
 * shorten the list: spreading them gives one flat array of twelve strings, and the index becomes
 * the stage in the key. The star is therefore WardrobeDialogue.stage0.text0, the medal that opens
 * the third row is stage4, and the crown is stage11. A line put in the middle moves all later ones
 * up a stage, so the words would no longer fit the pieces. By WardrobeRulesText, gifts come with
 * pieces 4, 8 and 12, which are stages 3, 7 and 11.
 */
const costumes = [
  ...['A star! Now everybody knows who the hero is.', 'A flower for my hat. It smells wonderful!'],
  ...['This belt holds a hammer, a spade and a sandwich.', 'A feather! I feel as light as a bird.'],
  ...['My first medal. I’m never taking it off.', 'With these glasses I can see every grain of sand.'],
  ...['A sash, just like the mayor’s. Good day to you!', 'Gold on my shoulders. Attention!'],
  ...['Jewels, and on a weekday!', 'A moustache takes years. This one took a minute.'],
  ...['Now even my hat is rich.', 'A crown! King of the levels, that’s me.'],
];

/**
 * Makes the four texts of one seasonal map. The name goes only into the keys and the season only
 * into the farewell, so the two need not match: world('Easter', 'spring') gives
 * Easter.BonusWorldFinishWindow.Title the text “Goodbye, spring!”. The season has to read well
 * straight after “Goodbye, ”, without a capital or a full stop of its own. Calling it twice with
 * one name would quietly keep only the later season. The tooltips for passed and locked levels
 * have no name in their keys and are written once, outside this helper.
 */
const world = (name: string, season: string) => ({
  [`${name}.BonusWorld.Force`]: 'A whole new map, with three chests along the way. Come and see!',
  [`${name}.BonusWorld.RewardTooltip`]: 'Pass the levels before it, and it’s yours',
  [`${name}.BonusWorldFinishWindow.Title`]: `Goodbye, ${season}!`,
  [`${name}.BonusWorldFinishWindow.Text`]: 'This is where the road ends. What a lovely time we had!',
});

/** What is found in the levels, what is done with it there, and what else is said in the tournament's window. */
const tournament = (name: string, title: string, found: string, first: string, then: string) => ({
  [`${name}TournamentGuideWindow.title`]: title,
  [`${name}TournamentGuideWindow.description`]: `Who’ll find the most ${found}?`,
  [`${name}TournamentGuideWindow.firstStage`]: first,
  [`${name}TournamentGuideWindow.secondStage`]: then,
  [`${name}TournamentGuideWindow.thirdStage`]: 'The top three get presents!',
  [`Missions.${name}Tournament.AnimationMainTextInfo0`]: first,
  [`Missions.${name}Tournament.AnimationMainTextInfo1`]: then,
  [`Missions.${name}Tournament.AnimationMainTextWin`]: `So many ${found}! The prize is yours.`,
  [`Missions.${name}Tournament.AnimationMainTextLose`]: `Others had more ${found} this time. Try again!`,
});

/**
 * Everything is put together once, at loading: ${…} is filled in here, while %{amount} and
 * %{roundId} stay in the text as gaps. The “as const” turns each small array into a tuple, without
 * which the compiler refuses to spread it into tournament's five parameters. A tournament call
 * adds nine texts; Letter has its five window texts written out and gets no AnimationMainText
 * lines. In the shop part flatMap removes one level of nesting, leaving the key and text pairs
 * that fromEntries needs. The empty id gives plain Shop.AddMoves.Title, the id 5 gives
 * Shop.AddMoves5.Title.
 */
export const texts: Record<string, string> = {
  ...tournament(
    ...(['Magic', 'Magic Tournament', 'stars'] as const),
    ...(['Make large combinations in the levels.', 'Each of them brings stars.'] as const),
  ),
  ...tournament(
    ...(['Rose', 'Rose Tournament', 'roses'] as const),
    ...(['Clear the pieces with a rose on them.', 'Every rose moves you up.'] as const),
  ),
  ...tournament(
    ...(['Tulpan', 'Tulip Tournament', 'tulips'] as const),
    ...(['Clear the pieces beside a tulip.', 'Every tulip moves you up.'] as const),
  ),
  'LetterTournamentGuideWindow.title': 'Letter Tournament',
  'LetterTournamentGuideWindow.description': 'Who’ll find the most letters?',
  'LetterTournamentGuideWindow.firstStage': 'Collect letters in the levels.',
  'LetterTournamentGuideWindow.secondStage': 'Every letter moves you up.',
  'LetterTournamentGuideWindow.thirdStage': 'The top three get presents!',
  'Valentine.Missions.LetterTournament.Title': 'Love Letters',
  'Easter.Missions.RoseTournament.Title': 'Easter Flowers',
  'Memorial.Missions.LetterTournament.Title': 'Letters Home',
  'Halloween.Missions.LetterTournament.Title': 'Midnight Post',
  'Missions.CommonText': 'The more you play, the higher you climb!',
  'AddMovesWindow.mission.MagicTournament': 'Carry on, and keep your stars!',
  'LevelPassWindow.title': 'Star Ladder',
  'LevelPassRulesWindow.title': 'The pass',
  'LevelPassRulesWindow.description': 'Playing pays off.',
  'LevelPassRulesWindow.firstStage': 'Every level you win brings stars, hard ones twice as many.',
  'LevelPassRulesWindow.secondStage': 'The stars lead you up the ladder.',
  'LevelPassRulesWindow.thirdStage': 'There’s a present on every step!',

  WardrobeDescText: 'Win new levels, and dress the hero piece by piece!',
  WardrobeRulesText:
    'Every new level you win is worth a point. Collect enough points, and the hero gets another piece of his costume. Every fourth piece comes with a gift!',
  WardrobeRecieveText: 'Look what I’m wearing!',
  WardrobeCompleteText: 'Done!',
  WardrobeStageTaskText: 'Levels: %{amount}',
  WardrobeCurrentText: 'Levels',
  WardrobeBuyText: 'Get it now',
  ...Object.fromEntries(costumes.map((text, stage) => [`WardrobeDialogue.stage${stage}.text0`, text])),

  BonusWorldPassedLevelTooltip: 'You’ve already passed this level',
  BonusWorldNotPassedLevelTooltip: 'Pass the levels before this one first',
  ...world('Valentines', 'month of hearts'),
  ...world('Easter', 'spring'),
  ...world('Summer', 'summer'),

  'TreasureSearch.prizeTooltip': 'Find all four flowers, and it’s yours!',
  ShovelsTooltip: 'Win levels to get more shovels',
  'StickersCollectionWindow.prizeTooltip': 'For a full album',

  'RoundCountdownComponent.text': 'The next round begins!',
  'KnockoutWindow.Title.Final': 'You’ve won the final!',
  'KnockoutWindow.Title.Round': 'Round %{roundId}',
  CloversTooltip: 'Found in this level',

  // Sold in levels.
  ...Object.fromEntries(
    ['', '1', '2', '3', '5'].flatMap((id) => [
      [`Shop.AddMoves${id}.Title`, 'More moves'],
      [`Shop.AddMoves${id}.Description`, 'Carry on with this level'],
    ]),
  ),
  'Shop.AddMoves.BoughtMessage': 'On you go!',
  ...Object.fromEntries(
    ['sweet', 'jam', 'tasty', 'honey', 'epic'].map((name) => [
      `Shop.${name}Pack.boughtMessage`,
      'It’s all yours!',
    ]),
  ),

  'Forces.PeriodicBonus': 'Three boxes, and one of them is yours! Come back every day.',
};
