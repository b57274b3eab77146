/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Wahrzeichen',
  'LandmarkGuideWindow.description': 'Helden aus der Ferne hinterlassen etwas Großes.',
  'LandmarkGuideWindow.firstStage': 'Mach den Helden auf deiner Reise komplett.',
  'LandmarkGuideWindow.secondStage': 'Dafür bekommst du ein Wahrzeichen!',
  'LandmarkGuideWindow.thirdStage': 'Tipp daheim auf seinen Platz, um es zu wechseln.',

  'rpprince_guide_window.title': 'Material',
  'rpprince_guide_window.description': 'Hier wünscht sich jemand welches.',
  'rpprince_guide_window.firstStage': 'Verbinde, bis es vollständig ist.',
  'rpprince_guide_window.secondStage': 'Tipp an, wer es haben will, und dann auf „Tauschen“.',
  'rpprince_guide_window.thirdStage': 'Verbinde, was du dafür bekommst!',

  'rpthrone_guide_window.title': 'Leckereien',
  'rpthrone_guide_window.description': 'Der Thron liebt sie.',
  'rpthrone_guide_window.firstStage': 'Verbinde, bis alles komplett ist.',
  'rpthrone_guide_window.secondStage': 'Tipp den Thron an und dann auf „Tauschen“.',
  'rpthrone_guide_window.thirdStage': 'Stück für Stück wird jemand lebendig!',

  'ImproverGuideWindow.description': 'Geschenke kommen schöner heraus, als sie hineingehen.',
  'ImproverGuideWindow.firstStage': 'Zieh ein Geschenk hierher.',
  'ImproverGuideWindow.secondStage': 'Warte ein wenig.',
  'ImproverGuideWindow.thirdStage': 'Es ist gewachsen!',

  'PortalGuideWindow.description': 'Der kürzeste Weg nach Hause.',
  'PortalGuideWindow.firstStage': 'Zieh einen Kristall oder Baumeister hierher.',
  'PortalGuideWindow.secondStage': 'Auf deiner Insel wartet er auf dich.',
  'PortalGuideWindow.thirdStage': 'Morgen öffnet sich das Tor wieder.',

  'ExpeditionWandsGuideWindow.title': 'Zauberstäbe',
  'ExpeditionWandsGuideWindow.description': 'Hier sammeln Helden die Magie.',
  'ExpeditionWandsGuideWindow.firstStage': 'Verbinde Helden.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tipp sie an und nimm ihre Zauberstäbe.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Vertreib den Nebel!',

  'ExpeditionPassRulesWindow.title': 'Der Pass',
  'ExpeditionPassRulesWindow.description': 'Jeder Stern zählt.',
  'ExpeditionPassRulesWindow.firstStage': 'Verbinde und baue.',
  'ExpeditionPassRulesWindow.secondStage': 'Tipp die Sterne an, um sie zu sammeln.',
  'ExpeditionPassRulesWindow.thirdStage': 'Jedes Level bringt eine Belohnung!',

  'PassRulesWindow.title': 'Der Pass',
  'PassRulesWindow.description': 'Wer baut, wird belohnt.',
  'PassRulesWindow.firstStage': 'Lass deine Arbeiter bauen.',
  'PassRulesWindow.secondStage': 'Tipp die Sterne an, um sie zu sammeln.',
  'PassRulesWindow.thirdStage': 'Jedes Level bringt eine Belohnung!',

  'SalePassRulesWindow.title': 'Der Pass',
  'SalePassRulesWindow.description': 'Einkaufen bringt Kristalle.',
  'SalePassRulesWindow.firstStage': 'Kauf etwas in diesen Läden.',
  'SalePassRulesWindow.secondStage': 'Tipp die Kristalle an, um sie zu sammeln.',
  'SalePassRulesWindow.thirdStage': 'Jedes Level bringt eine Belohnung!',

  'KrakenFeastGuideWindow.title': 'Krakenfest',
  'KrakenFeastGuideWindow.description': 'Wer verjagt die meisten?',
  'KrakenFeastGuideWindow.firstStage': 'Tipp die Kraken an und nutz deine Zauberstäbe.',
  'KrakenFeastGuideWindow.secondStage': 'Jeder Krake bringt dich nach oben.',
  'KrakenFeastGuideWindow.thirdStage': 'Die ersten drei werden beschenkt!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Das Richtfest',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Fleißige Hände sammeln Punkte!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Verbinde, und erledige, was Zeit braucht.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Jeder Punkt bringt dich nach oben.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Die ersten drei werden beschenkt!',
};
