/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Bitte dreh dein Gerät',
};
