/**
 * Arabic wording for the offer of three more days of endless energy once it has run out.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'طاقة بلا نهاية؟',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText': 'انتهى وقت طاقتك التي لا تنفد. هل نمددها ثلاثة أيام أخرى؟',
};
