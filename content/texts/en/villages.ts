/** What is said differently in the haunted village and in the village in the snow. */
export const texts: Record<string, string | string[]> = {
  'TravelBook.title.halloween': 'Haunted Village',
  'TravelBook.title.xmas': 'Village in the Snow',
  'TravelBook.message.keys.halloween': 'Your monsters have gathered wands.',
  'TravelBook.message.keys.xmas': 'Your heroes have found wands in the snow.',
  'TravelBookForce.halloween': 'Somebody has lit the pumpkins! Open the travel book, if you dare!',
  'TravelBookForce.xmas': 'Do you hear the bells? Open the travel book, and dress warmly!',

  'Units.xmruins.stage1.name': 'Snowed-In Pavilion',
  'Units.xmworker.stage5.name': 'Winter Worker',

  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.title': 'The midnight feast',
  'Halloween.ExpeditionFeastWindow.title': 'Midnight feast',
  'Halloween.Offer.IconForce': 'Something for brave travellers. Have a look!',
  'Halloween.ExpeditionPassRulesWindow.title': 'The wishing willow',
  'Halloween.ExpeditionPassRulesWindow.secondStage': 'Tap the stars before the bats do.',
  'Halloween.OpenChestWindow.question': 'Something rattles in it. Shall we open it?',
  'Halloween.Fog.clear.notEnoughWands':
    'To lift this fog you still need wands: %{wands}. Your monsters gather them!',
  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.description':
    'Everything you do here counts until midnight!',
  'Halloween.ExpeditionWandsGuideWindow.title': 'Wands of the night',
  'Halloween.ExpeditionWandsGuideWindow.firstStage': 'Merge what belongs to a monster.',
  'Halloween.ExpeditionWandsGuideWindow.secondStage': 'Tap your monsters to take their wands.',
  'Halloween.ExpeditionWandsGuideWindow.thirdStage': 'Let some light into the village!',
  'Halloween.LocalPushes.PUMPKIN_RIPE': [
    'Your monsters can carry no more wands. They are waiting for you in the dark!',
    'The pumpkin bags are full. Boo!',
  ],
  'Halloween.Battle.notEnoughWands': 'Your monsters gather wands for you. Still needed: %{wands}',

  'Xmas.Fog.clear.notEnoughWands':
    'To lift these clouds of snow you still need wands: %{wands}. Your heroes gather them!',
  'Xmas.Battle.notEnoughWands': 'Your heroes gather wands in the snow. Still needed: %{wands}',
  'Xmas.LocalPushes.PUMPKIN_RIPE': [
    'Your heroes have full bags and cold feet. Come and see what they have found!',
    'All sacks are full. Santa would be proud of you!',
  ],
  'Xmas.CustomersWindow.Title': 'Wish lists',
  'Xmas.RudolfGuideWindow.title': 'Rudolf and his sleigh',
  'Xmas.RudolfGuideWindow.description': 'Load his sleigh, and he brings you treasures.',
  'Xmas.RudolfGuideWindow.firstStage': 'Drag balls, dolls and teddy bears to him.',
  'Xmas.RudolfGuideWindow.secondStage': 'He is on his way. His nose shows him where.',
  'Xmas.RudolfGuideWindow.thirdStage': 'Take what he has brought for you!',
  'Xmas.ImproverGuideWindow.firstStage': 'Drag a present here.',
  'Xmas.ImproverGuideWindow.secondStage': 'Let it be wrapped anew.',
  'Xmas.ImproverGuideWindow.thirdStage': 'It has become a better one!',
  'Xmas.ExpeditionWandsGuideWindow.title': 'Wands in the snow',
  'Xmas.ExpeditionWandsGuideWindow.firstStage': 'Merge what keeps a hero warm.',
  'Xmas.ExpeditionWandsGuideWindow.secondStage': 'Tap your heroes to take their wands.',
  'Xmas.ExpeditionWandsGuideWindow.thirdStage': 'Clear the sky over the village!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.title': 'The snowflake feast',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.description': 'Everything you do here brings snowflakes!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Merge, build and dig in the snow.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Every snowflake takes you higher.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'The first three get presents!',
  'Xmas.ExpeditionFeastWindow.title': 'Snowflake feast',
  'Xmas.ExpeditionFeastWindow.tooltip.amount': 'Snowflakes for your work',
  'Xmas.ExpeditionPassRulesWindow.title': 'The Christmas tree',
  'Xmas.ExpeditionPassRulesWindow.firstStage': 'Merge toys, socks and whatever is warm.',
  'Xmas.ExpeditionPassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'Xmas.ExpeditionPassRulesWindow.thirdStage': 'With every level your tree gets a new ornament!',
  'Xmas.PassWindow.moreItemsToolTip.star': 'Collect more stars, and your tree is decorated up to here',

  'RefillTankWindow.xmas.description':
    'The cocoa is cold, and so are their feet. Shall I warm them up at once?',
};
