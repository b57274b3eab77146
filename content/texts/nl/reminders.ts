/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'Het eiland mist je',
    'Iedereen vraagt naar je',
    'Een rustig dagje op het eiland',
  ],
  'LocalPushes.LETS_PLAY': [
    'Saar heeft thee gezet. Kom je even rondkijken?',
    'Er is iets nieuws opgekomen terwijl je weg was. Wil je het zien?',
    'De zon schijnt, de bootjes zijn binnen, en bij het vuur is nog een plekje vrij.',
  ],
  'LocalPushes.LIVES.Title': ['Vol energie!', 'Lekker uitgerust'],
  'LocalPushes.LIVES': [
    'Al je energie is terug. Waar gaan we eerst heen?',
    'Mouwen opstropen! Er is energie voor een heel nieuw hoekje van het eiland.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Van het huis!',
  'LocalPushes.FREE_CHEST': [
    'De kramen hebben een nieuw cadeau voor je.',
    'Op de toonbank staat een gratis kist, met jouw naam erop.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Oogsttijd!', 'Rijp en rond'],
  'LocalPushes.FRUIT_RIPE': [
    'Je struiken hangen vol fruit. Neem een mandje mee!',
    'Het ruikt zoet in de tuin. Alles is rijp!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Cadeau van het kasteel',
  'LocalPushes.CASTLE_PRIZE': [
    'De poort staat open: je kasteel heeft iets voor je.',
    'De kasteelklokken luiden. Het cadeau staat klaar!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Aan tafel!',
  'LocalPushes.ORDER_READY': [
    'Het eten is klaar, en nog warm.',
    'De kok rinkelt met haar belletje: opscheppen maar!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Klaar!',
  'LocalPushes.TREE_CHOPPED': [
    'Je klusser leunt op zijn bijl. Wat zal hij nu eens doen?',
    'Alles opgeruimd! Kom kijken wat eronder lag.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'De verf is nog nat',
  'LocalPushes.BUILDING_BUILT': [
    'Je gebouw is af. Knip jij het lint door?',
    'De laatste spijker zit erin. Kom je nieuwe gebouw bekijken!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Er gloeit iets!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Je toverplant staat in bloei.',
    'De toverplant neuriet een deuntje. Hij mag geplukt worden.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'De mijn is open',
  'LocalPushes.MINI_GAME_PRIZE': 'Het stof is neergedaald. Wie weet wat er vandaag beneden ligt?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Zakken vol!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Je helden kunnen niets meer dragen. Kom kijken wat ze hebben gevonden!',
    'Er past niets meer bij in de rugzakken van je helden. Tijd om uit te pakken!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Klik!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Het slot is opengesprongen. Wat zou erin zitten?',
    'Die ene kist is nu open. Wil jij als eerste kijken?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Ver van huis',
  'LocalPushes.EXPEDITION': [
    'Je reis is nog niet voorbij. Zullen we verdergaan?',
    'Je reisgenoten wachten aan de rand van de mist.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'De weg is vrij',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Je klusser op reis is klaar. Wat zal hij nu eens doen?',
  'LocalPushes.EXPEDITION_LIVES': 'Alle energie voor je reis is terug. Gaan we verder?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Een brief van ver',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Er ligt op je reis nog land onder de mist.',
    'Je reisgenoten hebben sporen gevonden. Waar zouden die heen gaan?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Elke dag een spelletje',
  'LocalPushes.MINI_GAME': [
    'Het spelletje van vandaag wacht op je, en de prijs ook.',
    'Heb je even? Je dagelijkse spelletje is weer open!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Een ronde vol goud',
  'LocalPushes.BONUS_ROUND': 'Je bonusronde is weer open.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Geluksdag vandaag?',
  'LocalPushes.LIVES_LOTTERY': 'Je kunt weer aan het energierad draaien.',
};
