/** No game with a chest of stars is published yet. */
export const onlyEnglish = true;

/**
 * The lines cover asking for a star, sending one and giving thanks. None has a placeholder, so
 * each can be shown exactly as it stands.
 */
export const texts = {
  'SelectFriendWindow.askStars.title': 'Ask for stars',
  'SelectFriendWindow.askStars.noFriendsText': 'None of your friends are here yet. Show them the way!',
  AskStarRequest: 'Could you spare me a star?',
  SendStarRequest: 'Here’s a star for you!',
  'sendStarRequest.title': 'Send a star',
  'sendStarRequest.message': 'I’ve sent you a star. Have fun!',
  'thanksForStarRequest.title': 'Say thank you',
  'thanksForStarRequest.message': 'Thank you for the star!',
};
