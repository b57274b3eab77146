export const texts = {
  'ExtendUnlimitedLivesWindow.title': '体力继续无限？',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': '无限体力用完了。要再续三天吗？',
};
