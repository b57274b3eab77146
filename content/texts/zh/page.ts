/** What the page around the game says. */
export const texts = {
  'Rotate.device': '请把设备转一下',
};
