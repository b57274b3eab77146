/** What the game on the board says. */
export const texts = {
  'Spawn.nospace': 'No room for %{left}! Merge something or clear a place.',
};
