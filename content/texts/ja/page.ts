/** What the page around the game says. */
export const texts = {
  'Rotate.device': '端末の向きを変えてください',
};
