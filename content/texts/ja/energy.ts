/**
 * Words the offer to prolong unlimited energy; its three days are fixed text.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'エネルギー使い放題？',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': '使い放題のエネルギーが終わったよ。あと3日のばそうか？',
};
