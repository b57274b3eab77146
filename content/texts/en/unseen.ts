/** No game with a chest of stars is published yet, and no journey leads to the second land of the dragons. */
export const onlyEnglish = true;

export const texts = {
  'SelectFriendWindow.askStars.title': 'Ask for stars',
  'SelectFriendWindow.askStars.noFriendsText': 'None of your friends are here yet. Show them the way!',
  AskStarRequest: 'Could you spare me a star?',
  SendStarRequest: 'Here’s a star for you!',
  'sendStarRequest.title': 'Send a star',
  'sendStarRequest.message': 'I’ve sent you a star. Have fun!',
  'thanksForStarRequest.title': 'Say thank you',
  'thanksForStarRequest.message': 'Thank you for the star!',

  'Dragonia2.Fog.clear.notEnoughWands':
    'Wands still needed to lift this fog: %{wands}. Your dragons gather them!',
  'Dragonia2.Battle.notEnoughWands': 'Wands still needed: %{wands}. Your dragons gather them!',
};
