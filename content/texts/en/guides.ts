/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Landmarks',
  'LandmarkGuideWindow.description': 'Heroes from far away leave something great behind.',
  'LandmarkGuideWindow.firstStage': 'Finish the hero on his journey.',
  'LandmarkGuideWindow.secondStage': 'He builds a landmark for you!',
  'LandmarkGuideWindow.thirdStage': 'Tap its place at home to change it.',

  'rpprince_guide_window.title': 'Materials',
  'rpprince_guide_window.description': 'Somebody here wishes for them.',
  'rpprince_guide_window.firstStage': 'Merge until it is complete.',
  'rpprince_guide_window.secondStage': 'Bring it to whoever asks for it.',
  'rpprince_guide_window.thirdStage': 'Merge what you get for it!',

  'rpthrone_guide_window.title': 'Treats',
  'rpthrone_guide_window.description': 'The throne loves them.',
  'rpthrone_guide_window.firstStage': 'Merge until it is complete.',
  'rpthrone_guide_window.secondStage': 'Lay it before the throne.',
  'rpthrone_guide_window.thirdStage': 'Piece by piece somebody comes to life!',

  'ImproverGuideWindow.description': 'Gifts come out better than they went in.',
  'ImproverGuideWindow.firstStage': 'Drag a gift here.',
  'ImproverGuideWindow.secondStage': 'Wait a little.',
  'ImproverGuideWindow.thirdStage': 'It has grown!',

  'PortalGuideWindow.description': 'The shortest way home.',
  'PortalGuideWindow.firstStage': 'Drag a crystal or a worker here.',
  'PortalGuideWindow.secondStage': 'It waits for you on your island.',
  'PortalGuideWindow.thirdStage': 'Tomorrow the gate opens again.',

  'ExpeditionWandsGuideWindow.title': 'Wands',
  'ExpeditionWandsGuideWindow.description': 'Here heroes gather the magic.',
  'ExpeditionWandsGuideWindow.firstStage': 'Merge heroes.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tap them to take their wands.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Drive the fog away!',

  'ExpeditionPassRulesWindow.title': 'The pass',
  'ExpeditionPassRulesWindow.description': 'Your tree grows with every star.',
  'ExpeditionPassRulesWindow.firstStage': 'Merge and build.',
  'ExpeditionPassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'ExpeditionPassRulesWindow.thirdStage': 'Every level brings a reward!',

  'PassRulesWindow.title': 'The pass',
  'PassRulesWindow.description': 'Whoever builds is rewarded.',
  'PassRulesWindow.firstStage': 'Let your workers build.',
  'PassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'PassRulesWindow.thirdStage': 'Every level brings a reward!',

  'SalePassRulesWindow.title': 'The pass',
  'SalePassRulesWindow.description': 'Shopping brings crystals.',
  'SalePassRulesWindow.firstStage': 'Buy something in these shops.',
  'SalePassRulesWindow.secondStage': 'Tap the crystals to collect them.',
  'SalePassRulesWindow.thirdStage': 'Every level brings a reward!',

  'KrakenFeastGuideWindow.title': 'Feast of krakens',
  'KrakenFeastGuideWindow.description': 'Who drives most of them away?',
  'KrakenFeastGuideWindow.firstStage': 'Tap the krakens and use your wands.',
  'KrakenFeastGuideWindow.secondStage': 'Each one takes you higher.',
  'KrakenFeastGuideWindow.thirdStage': 'The first three get presents!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'The feast',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Everything you do here counts!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Merge, build and dig.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Every bit takes you higher.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'The first three get presents!',
};
