/** What the page around the game says. */
export const texts = {
  'Rotate.device': 'Draai je apparaat even',
};
