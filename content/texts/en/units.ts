/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'A mystery from a newer version of the game. Update to find out!',

  'RudolfGuideWindow.title': 'The gift exchange',
  'RudolfGuideWindow.description': 'Bring gifts and get treasures for them!',
  'RudolfGuideWindow.firstStage': 'Merge gifts: the larger they are, the more they count',
  'RudolfGuideWindow.secondStage': 'Drag them to the one who waits for them',
  'RudolfGuideWindow.thirdStage': 'Fill the bar and take your reward',
};
