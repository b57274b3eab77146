/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Vire o aparelho, por favor',
};
