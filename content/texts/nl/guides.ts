/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Pronkstukken',
  'LandmarkGuideWindow.description': 'Helden van ver laten iets groots achter.',
  'LandmarkGuideWindow.firstStage': 'Maak de held op je reis compleet.',
  'LandmarkGuideWindow.secondStage': 'Je krijgt er een pronkstuk voor!',
  'LandmarkGuideWindow.thirdStage': 'Tik thuis op de plek om te wisselen.',

  'rpprince_guide_window.title': 'Bouwmateriaal',
  'rpprince_guide_window.description': 'Er is hier iemand die het graag wil hebben.',
  'rpprince_guide_window.firstStage': 'Combineer tot het compleet is.',
  'rpprince_guide_window.secondStage': 'Tik op wie erom vraagt en dan op “Ruilen”.',
  'rpprince_guide_window.thirdStage': 'Combineer wat je ervoor krijgt!',

  'rpthrone_guide_window.title': 'Lekkernijen',
  'rpthrone_guide_window.description': 'De troon is er dol op.',
  'rpthrone_guide_window.firstStage': 'Combineer tot het compleet is.',
  'rpthrone_guide_window.secondStage': 'Tik op de troon en dan op “Ruilen”.',
  'rpthrone_guide_window.thirdStage': 'Stukje bij beetje komt er iemand tot leven!',

  'ImproverGuideWindow.description': 'Cadeaus komen er mooier uit dan ze erin gingen.',
  'ImproverGuideWindow.firstStage': 'Sleep hier een cadeau heen.',
  'ImproverGuideWindow.secondStage': 'Wacht even.',
  'ImproverGuideWindow.thirdStage': 'Het is gegroeid!',

  'PortalGuideWindow.description': 'De kortste weg naar huis.',
  'PortalGuideWindow.firstStage': 'Sleep hier een kristal of een bouwmeester heen.',
  'PortalGuideWindow.secondStage': 'Dan staat die thuis op je te wachten.',
  'PortalGuideWindow.thirdStage': 'Morgen gaat de poort weer open.',

  'ExpeditionWandsGuideWindow.title': 'Toverstokken',
  'ExpeditionWandsGuideWindow.description': 'Hier verzamelen de helden de toverkracht.',
  'ExpeditionWandsGuideWindow.firstStage': 'Combineer helden.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tik ze aan voor hun toverstokken.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Verjaag de mist!',

  'ExpeditionPassRulesWindow.title': 'De ladder',
  'ExpeditionPassRulesWindow.description': 'Elke ster telt.',
  'ExpeditionPassRulesWindow.firstStage': 'Combineer en bouw.',
  'ExpeditionPassRulesWindow.secondStage': 'Tik op de sterren om ze te pakken.',
  'ExpeditionPassRulesWindow.thirdStage': 'Elk level brengt een beloning!',

  'PassRulesWindow.title': 'De ladder',
  'PassRulesWindow.description': 'Wie bouwt, wordt beloond.',
  'PassRulesWindow.firstStage': 'Laat je klussers bouwen.',
  'PassRulesWindow.secondStage': 'Tik op de sterren om ze te pakken.',
  'PassRulesWindow.thirdStage': 'Elk level brengt een beloning!',

  'SalePassRulesWindow.title': 'De ladder',
  'SalePassRulesWindow.description': 'Winkelen levert kristallen op.',
  'SalePassRulesWindow.firstStage': 'Koop iets in deze winkels.',
  'SalePassRulesWindow.secondStage': 'Tik op de kristallen om ze te pakken.',
  'SalePassRulesWindow.thirdStage': 'Elk level brengt een beloning!',

  'KrakenFeastGuideWindow.title': 'Krakenfeest',
  'KrakenFeastGuideWindow.description': 'Wie verjaagt de meeste?',
  'KrakenFeastGuideWindow.firstStage': 'Tik op de krakens en gebruik je toverstokken.',
  'KrakenFeastGuideWindow.secondStage': 'Elke kraken brengt je hoger.',
  'KrakenFeastGuideWindow.thirdStage': 'De eerste drie krijgen cadeaus!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Het feest',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Wie aanpakt, verdient punten!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Combineer, en doe klussen die tijd kosten.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Elk punt brengt je hoger.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'De eerste drie krijgen cadeaus!',
};
