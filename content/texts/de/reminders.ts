/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'Die Insel vermisst dich',
    'Alle fragen nach dir',
    'Ein ruhiger Tag auf der Insel',
  ],
  'LocalPushes.LETS_PLAY': [
    'Nelke hat Tee aufgesetzt. Komm und schau dich ein bisschen um!',
    'Seit du weg bist, ist etwas Neues gewachsen. Magst du es sehen?',
    'Die Sonne scheint, die Boote sind im Hafen, und am Feuer ist noch Platz.',
  ],
  'LocalPushes.LIVES.Title': ['Voller Energie!', 'Gut ausgeruht'],
  'LocalPushes.LIVES': [
    'Deine ganze Energie ist wieder da. Wohin gehen wir zuerst?',
    'Ärmel hoch! Die Energie reicht für ein ganz neues Eckchen der Insel.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Geht aufs Haus!',
  'LocalPushes.FREE_CHEST': [
    'An den Ständen liegt ein neues Geschenk für dich.',
    'Auf der Theke wartet eine Gratistruhe, und dein Name steht drauf.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Erntezeit!', 'Prall und reif'],
  'LocalPushes.FRUIT_RIPE': [
    'Deine Büsche hängen voller Früchte. Bring einen Korb mit!',
    'Im Garten duftet es süß. Da ist etwas reif!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Ein Geschenk von der Burg',
  'LocalPushes.CASTLE_PRIZE': [
    'Die Tore stehen offen: Deine Burg hat etwas für dich.',
    'Die Burgglocken läuten. Das Geschenk ist fertig!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Essen ist fertig!',
  'LocalPushes.ORDER_READY': [
    'Das Gericht ist fertig und noch warm.',
    'Die Köchin bimmelt mit ihrem Glöckchen: Es ist angerichtet!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Fertig!',
  'LocalPushes.TREE_CHOPPED': [
    'Dein Arbeiter stützt sich auf seine Axt. Was soll er als Nächstes tun?',
    'Alles abgeräumt! Komm und schau, was darunter war.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Frisch gestrichen',
  'LocalPushes.BUILDING_BUILT': [
    'Dein Gebäude ist fertig. Schneidest du das Band durch?',
    'Der letzte Nagel sitzt. Komm und schau dir dein neues Gebäude an!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Es leuchtet!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Deine Zauberpflanze blüht.',
    'Die Zauberpflanze summt vor sich hin. Du kannst sie pflücken.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'Die Mine ist offen',
  'LocalPushes.MINI_GAME_PRIZE': 'Der Staub hat sich gelegt. Wer weiß, was heute dort unten liegt?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Taschen voll!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Deine Helden können nicht mehr tragen. Komm und schau, was sie gefunden haben!',
    'Die Helden haben gesammelt, was nur ging. Zeit zum Auspacken!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Klick!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Das Schloss ist aufgesprungen. Was ist wohl drin?',
    'Die Truhe ist jetzt offen. Willst du als Erstes hineinschauen?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Fern der Heimat',
  'LocalPushes.EXPEDITION': [
    'Deine Reise ist noch nicht zu Ende. Gehen wir weiter?',
    'Deine Gefährten warten am Rand des Nebels.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Der Weg ist frei',
  'LocalPushes.EXPEDITION_TREE_CHOPPED':
    'Dein Arbeiter auf der Reise ist fertig. Was soll er als Nächstes tun?',
  'LocalPushes.EXPEDITION_LIVES': 'Auf deiner Reise ist die ganze Energie wieder da. Wie geht es weiter?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Post aus der Ferne',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Auf deiner Reise liegt noch Land unter dem Nebel.',
    'Deine Gefährten haben Spuren gefunden. Wohin die wohl führen?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Ein Spielchen am Tag',
  'LocalPushes.MINI_GAME': [
    'Das kleine Spiel von heute wartet, und sein Preis auch.',
    'Hast du eine Minute? Dein Tagesspiel ist wieder offen!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Eine Runde voller Gold',
  'LocalPushes.BONUS_ROUND': 'Deine Bonusrunde ist wieder offen.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Heute ein Glückstag?',
  'LocalPushes.LIVES_LOTTERY': 'Das Energierad lässt sich wieder drehen.',
};
