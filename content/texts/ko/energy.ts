export const texts = {
  'ExtendUnlimitedLivesWindow.title': '에너지를 끝없이?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': '끝없다던 에너지가 끝나 버렸어요. 사흘 더 이어 갈까요?',
};
