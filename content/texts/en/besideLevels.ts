/** What is beside the levels of other games. It stays English, beside the texts of the levels. */
export const bundle = 'level_game';

const costumes = [
  ...['A star! Now everybody knows who is the hero here.', 'A flower for my hat. How it smells!'],
  ...['This belt holds a hammer, a spade and a sandwich.', 'A feather! I feel as light as a bird.'],
  ...['My first medal. I shall never take it off.', 'With these glasses I see every single grain of sand.'],
  ...['A sash, as mayors wear it. Good day to you!', 'Gold on my shoulders. Attention!'],
  ...['Jewels, in the middle of the week!', 'A moustache takes years. This one took a minute.'],
  ...['Now even my hat is rich.', 'A crown! King of the levels, that is me.'],
];

const world = (name: string, season: string) => ({
  [`${name}.BonusWorld.Force`]: 'A map of its own, and three chests on the way. Come and see!',
  [`${name}.BonusWorld.RewardTooltip`]: 'Pass the levels before it, and it is yours',
  [`${name}.BonusWorldFinishWindow.Title`]: `Goodbye, ${season}!`,
  [`${name}.BonusWorldFinishWindow.Text`]: 'The way ends here. What a lovely time we had!',
});

export const texts: Record<string, string> = {
  WardrobeDescText: 'Win new levels, and dress the hero piece by piece!',
  WardrobeRulesText:
    'Each new level that you win is a point. With enough points the hero gets another piece of his costume, and every fourth one brings a gift.',
  WardrobeRecieveText: 'Look what I am wearing!',
  WardrobeCompleteText: 'Done!',
  WardrobeStageTaskText: 'Levels: %{amount}',
  WardrobeCurrentText: 'Levels',
  WardrobeBuyText: 'Have it now',
  ...Object.fromEntries(costumes.map((text, stage) => [`WardrobeDialogue.stage${stage}.text0`, text])),

  BonusWorldPassedLevelTooltip: 'You have passed this level',
  BonusWorldNotPassedLevelTooltip: 'First pass the levels before it',
  ...world('Valentines', 'month of hearts'),
  ...world('Easter', 'spring'),
  ...world('Summer', 'summer'),

  'RoundCountdownComponent.text': 'The next round begins!',
  'KnockoutWindow.Title.Final': 'You have won the final!',
  'KnockoutWindow.Title.Round': 'Round %{roundId}',
  CloversTooltip: 'So many you have found in this level',
};
