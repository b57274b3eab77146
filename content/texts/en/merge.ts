/** What the game on the board says. */
export const texts = {
  'Spawn.nospace': 'No room for %{left}! Merge something or clear a place.',

  'Workers.busy': 'Everybody is busy! One job has to be finished first.',
  'Buildable.info.title': 'Building site',
  'Creatable.info.title': 'Not there yet',

  'Fog.pointOfInterest': 'The %{name} waits behind the fog.',
  'Fog.clear.clearNow': 'Open it now!',
  'Fog.clear.levelCondition': 'This fog lifts at level %{level}.',
  'Fog.clear.hero': 'This fog waits for a hero: the %{name}.',
  'Fog.clear.buildCastle': 'Build the %{castle} to lift this fog.',
  'Fog.clear.notEnoughWands': '%{wands} more wands will lift this fog.',
  'FogBlockedGround.clickMessage': 'Something stands in the way. Clear it first!',
};
