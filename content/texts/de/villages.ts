/** What is said differently in the haunted village and in the village in the snow. */
export const texts: Record<string, string | string[]> = {
  'TravelBook.title.halloween': 'Spukdorf',
  'TravelBook.title.xmas': 'Schneedorf',
  'TravelBook.message.keys.halloween': 'Deine Monster haben Zauberstäbe gesammelt.',
  'TravelBook.message.keys.xmas': 'Deine Helden haben im Schnee Zauberstäbe gefunden.',
  'TravelBookForce.halloween':
    'In den Kürbissen brennt Licht! Schlag das Reisebuch auf, wenn du dich traust!',
  'TravelBookForce.xmas': 'Hörst du die Glöckchen? Schlag das Reisebuch auf und zieh dich warm an!',

  'Units.xmruins.stage1.name': 'Verschneiter Pavillon',
  'Units.xmworker.stage5.name': 'Winter\u00adbaumeister',

  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.title': 'Das Mitternachtsfest',
  'Halloween.ExpeditionFeastWindow.title': 'Mitternachtsfest',
  'Halloween.Offer.IconForce': 'Etwas für mutige Reisende. Schau mal rein!',
  'Halloween.ExpeditionPassRulesWindow.title': 'Die Wunschweide',
  'Halloween.ExpeditionPassRulesWindow.secondStage': 'Tipp die Sterne an, bevor die Fledermäuse es tun.',
  'Halloween.OpenChestWindow.question': 'Da drin klappert etwas. Machen wir auf?',
  'Halloween.Fog.clear.notEnoughWands':
    'Für diesen Nebel fehlen dir noch Zauberstäbe: %{wands}. Deine Monster sammeln sie!',
  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.description': 'Eine Stunde lang bringt Fleiß Punkte!',
  'Halloween.ExpeditionWandsGuideWindow.title': 'Magie der Nacht',
  'Halloween.ExpeditionWandsGuideWindow.firstStage': 'Verbinde, was einem Monster gehört.',
  'Halloween.ExpeditionWandsGuideWindow.secondStage': 'Tipp deine Monster an und nimm ihre Zauberstäbe.',
  'Halloween.ExpeditionWandsGuideWindow.thirdStage': 'Bring etwas Licht ins Dorf!',
  'Halloween.LocalPushes.PUMPKIN_RIPE': [
    'Deine Monster können keine Zauberstäbe mehr tragen. Sie warten im Dunkeln auf dich!',
    'Die Kürbistaschen sind voll. Buh!',
  ],
  'Halloween.Battle.notEnoughWands': 'Deine Monster sammeln Zauberstäbe für dich. Es fehlen noch: %{wands}',

  'Tutorial.story_hlfranky_0.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Da unten ist jemand. Schick den Arbeiter!',
  'Tutorial.story_hlfranky_0.step2':
    'Drei Schrauben, mehr braucht er nicht. Verbinde sie, und Abstand halten!',
  'Tutorial.story_hlfranky_1.step1': 'Vier Zauberstäbe! Das reicht für diesen Nebel.',
  'moneyFogHalloween1.name': 'Kerzenfelsen',
  'moneyFogHalloween2.name': 'Kürbisbeet',
  'moneyFogHalloween3.name': 'Fährmannsruh',
  'moneyFogHalloween4.name': 'Die schwarze Katze',
  'moneyFogHalloween5.name': 'Spinnweb\u00adwinkel',
  'moneyFogHalloween6.name': 'Keller des Grafen',
  'moneyFogHalloween7.name': 'Eulenturm',
  'moneyFogHalloween8.name': 'Ballsaal im Mondschein',

  'Xmas.Fog.clear.notEnoughWands':
    'Für diese Schneewolken fehlen dir noch Zauberstäbe: %{wands}. Deine Helden sammeln sie!',
  'Xmas.Battle.notEnoughWands': 'Deine Helden sammeln Zauberstäbe im Schnee. Es fehlen noch: %{wands}',
  'Xmas.LocalPushes.PUMPKIN_RIPE': [
    'Deine Helden haben volle Taschen und kalte Füße. Komm und schau, was sie gefunden haben!',
    'Alle Säcke sind voll. Der Weihnachtsmann wäre stolz auf dich!',
  ],
  'Xmas.CustomersWindow.Title': 'Wunschzettel',
  'Xmas.RudolfGuideWindow.title': 'Rudolfs Schlitten',
  'Xmas.RudolfGuideWindow.description': 'Rudolf sammelt Geschenke für die Kinder.',
  'Xmas.RudolfGuideWindow.firstStage': 'Verbinde Bälle, Puppen und Teddys.',
  'Xmas.RudolfGuideWindow.secondStage': 'Alles da? Tipp ihn an und dann auf „Tauschen“!',
  'Xmas.RudolfGuideWindow.thirdStage': 'Dafür gibt’s Münzen, manchmal auch mehr!',
  'Xmas.ImproverGuideWindow.firstStage': 'Zieh ein Geschenk hierher.',
  'Xmas.ImproverGuideWindow.secondStage': 'Lass es neu verpacken.',
  'Xmas.ImproverGuideWindow.thirdStage': 'Jetzt ist es noch schöner!',
  'Xmas.ExpeditionWandsGuideWindow.title': 'Magie im Schnee',
  'Xmas.ExpeditionWandsGuideWindow.firstStage': 'Verbinde, was einen Helden warm hält.',
  'Xmas.ExpeditionWandsGuideWindow.secondStage': 'Tipp deine Helden an und nimm ihre Zauberstäbe.',
  'Xmas.ExpeditionWandsGuideWindow.thirdStage': 'Mach den Himmel über dem Dorf frei!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.title': 'Schneeflockenfest',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.description': 'Fleißige Hände sammeln Schneeflocken!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Verbinde, und erledige, was Zeit braucht.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Jede Schneeflocke bringt dich nach oben.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Die ersten drei werden beschenkt!',
  'Xmas.ExpeditionFeastWindow.title': 'Schneeflockenfest',
  'Xmas.ExpeditionFeastWindow.tooltip.amount': 'Schneeflocken für deine Arbeit',
  'Xmas.ExpeditionPassRulesWindow.title': 'Der Weihnachtsbaum',
  'Xmas.ExpeditionPassRulesWindow.firstStage': 'Verbinde Spielzeug, Socken und alles, was wärmt.',
  'Xmas.ExpeditionPassRulesWindow.secondStage': 'Tipp die Sterne an, um sie zu sammeln.',
  'Xmas.ExpeditionPassRulesWindow.thirdStage': 'Mit jedem Level bekommt dein Baum neuen Schmuck!',
  'Xmas.PassWindow.moreItemsToolTip.star': 'Sammle mehr Sterne, dann ist dein Baum bis hierher geschmückt',

  'RefillTankWindow.xmas.description':
    'Der Kakao ist kalt, und die Füße sind es auch. Soll ich sie gleich aufwärmen?',
};
