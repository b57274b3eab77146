/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Obróć urządzenie',
};
