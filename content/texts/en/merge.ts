/** What the game on the board says. */
export const texts = {
  'Spawn.nospace': 'No room for %{left}! Merge something or clear a place.',
  cantCollectBuilding: 'The %{target} has to be built first.',
  Collect: 'Collect',
  Locked: 'Locked',

  'Workers.busy': 'Everybody is busy! One job has to be finished first.',
  'BonusWorkerWindow.title': 'One more pair of hands',
  'BonusWorkerWindow.buy.info.text': 'So much to do! My friend would help us for seven days.',
  'BonusWorkerWindow.ads.info.watch':
    'So much to do! My friend would help us: a little while, or seven days.',
  'BonusWorkerWindow.buyed.info.text': 'We are one more now. Off to work!',
  'BonusWorkerWindow.buy.lefttime.text': 'He stays for',
  Watch: 'Watch',
  'TileShop.tile.leftTime': 'Again in',
  'Buildable.info.title': 'Building site',
  'Creatable.info.title': 'Not there yet',

  'Fog.pointOfInterest': 'The %{name} waits behind the fog.',
  'Fog.clear.clearNow': 'Open it now!',
  'Fog.clear.levelCondition': 'This fog lifts at level %{level}.',
  'Fog.clear.buildCastle': 'Build the %{castle} to lift this fog.',
  'Fog.clear.notEnoughWands': '%{wands} more wands will lift this fog.',
  'FogBlockedGround.clickMessage': 'Something stands in the way. Clear it first!',

  // A bubble that says how many more would pay, with pictures between the words.
  'CenterHint.merge.begins': 'Merge%{amount}',
  'CenterHint.merge.ends': 'and get%{amount}',
  'CenterHint.merge.beginsExtra': 'Even more',
  'CenterHint.merge.endsExtra': 'give even more',
  'CenterHint.merge.beginsProduced': 'Use the',
  'CenterHint.merge.endsProduced': 'to make the',
  'CenterHint.merge.unmergeableUnit': 'These do not merge.',
  'Merge.MaxStage': 'This is the best there is!',
};
