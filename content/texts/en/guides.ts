/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Landmarks',
  'LandmarkGuideWindow.description': 'Heroes from far away leave something great behind.',
  'LandmarkGuideWindow.firstStage': 'Complete the hero on your journey.',
  'LandmarkGuideWindow.secondStage': 'You’ll get a landmark in return!',
  'LandmarkGuideWindow.thirdStage': 'Tap its spot at home to change it.',

  'rpprince_guide_window.title': 'Materials',
  'rpprince_guide_window.description': 'Somebody here would love to have them.',
  'rpprince_guide_window.firstStage': 'Keep merging until it’s complete.',
  'rpprince_guide_window.secondStage': 'Tap whoever’s asking for it, and press “Exchange”.',
  'rpprince_guide_window.thirdStage': 'Merge what you get in return!',

  'rpthrone_guide_window.title': 'Treats',
  'rpthrone_guide_window.description': 'The throne loves them.',
  'rpthrone_guide_window.firstStage': 'Keep merging until it’s complete.',
  'rpthrone_guide_window.secondStage': 'Tap the throne, and press “Exchange”.',
  'rpthrone_guide_window.thirdStage': 'Bit by bit, somebody comes to life!',

  'ImproverGuideWindow.description': 'Gifts come out better than they went in.',
  'ImproverGuideWindow.firstStage': 'Drag a gift here.',
  'ImproverGuideWindow.secondStage': 'Wait a little.',
  'ImproverGuideWindow.thirdStage': 'It has grown!',

  'PortalGuideWindow.description': 'The shortest way home.',
  'PortalGuideWindow.firstStage': 'Drag a crystal or a Master Builder here.',
  'PortalGuideWindow.secondStage': 'It’ll be waiting on your island.',
  'PortalGuideWindow.thirdStage': 'The gate opens again tomorrow.',

  'ExpeditionWandsGuideWindow.title': 'Wands',
  'ExpeditionWandsGuideWindow.description': 'Heroes gather the magic here.',
  'ExpeditionWandsGuideWindow.firstStage': 'Merge heroes.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tap them to take their wands.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Drive the fog away!',

  'ExpeditionPassRulesWindow.title': 'The pass',
  'ExpeditionPassRulesWindow.description': 'Every star counts.',
  'ExpeditionPassRulesWindow.firstStage': 'Merge and build.',
  'ExpeditionPassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'ExpeditionPassRulesWindow.thirdStage': 'Every level brings a reward!',

  'PassRulesWindow.title': 'The pass',
  'PassRulesWindow.description': 'Building pays off.',
  'PassRulesWindow.firstStage': 'Put your workers to work.',
  'PassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'PassRulesWindow.thirdStage': 'Every level brings a reward!',

  'SalePassRulesWindow.title': 'The pass',
  'SalePassRulesWindow.description': 'Shopping earns you crystals.',
  'SalePassRulesWindow.firstStage': 'Buy something in these shops.',
  'SalePassRulesWindow.secondStage': 'Tap the crystals to collect them.',
  'SalePassRulesWindow.thirdStage': 'Every level brings a reward!',

  'KrakenFeastGuideWindow.title': 'Kraken Festival',
  'KrakenFeastGuideWindow.description': 'Who can drive away the most?',
  'KrakenFeastGuideWindow.firstStage': 'Tap the krakens and use your wands.',
  'KrakenFeastGuideWindow.secondStage': 'Every kraken moves you up.',
  'KrakenFeastGuideWindow.thirdStage': 'The top three get presents!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'The festival',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Busy hands earn points!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Merge, and do jobs that take time.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Every point moves you up.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'The top three get presents!',
};
