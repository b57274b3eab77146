/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Please turn your device',
};
