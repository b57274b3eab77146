/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'A mystery from a newer version of the game. Update to find out!',

  'RudolfGuideWindow.title': 'The gift exchange',
  'RudolfGuideWindow.description': 'Bring gifts, and get treasures in return!',
  'RudolfGuideWindow.firstStage': 'Drag three gifts to him. Better ones count for more.',
  'RudolfGuideWindow.secondStage': 'Wait a little.',
  'RudolfGuideWindow.thirdStage': 'Take what you get for them!',
};
