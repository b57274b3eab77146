/**
 * Chinese words for renewing unlimited energy, which has run out, for three days.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': '体力永远用不完？',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': '无限体力到期了。要再续三天吗？',
};
