/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Gira il dispositivo, per favore',
};
