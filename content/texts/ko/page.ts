/** What the page around the game says. */
export const texts = {
  'Rotate.device': '기기를 돌려 주세요',
};
