/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Winterspiele',
  'SeasonWindow.title.season1': 'Monat der Herzen',
  'SeasonWindow.title.season2': 'Frühlingsblumen',
  'SeasonWindow.title.season3': 'Ostern',
  'SeasonWindow.title.season4': 'Gartenfest',
  'SeasonWindow.title.season5': 'Camping',
  'SeasonWindow.title.season6': 'Eissommer',
  'SeasonWindow.title.season7': 'Sommerkirmes',
  'SeasonWindow.title.season8': 'Schulzeit',
  'SeasonWindow.title.season9': 'Kürbisernte',
  'SeasonWindow.title.season10': 'Gemütliche Abende',
  'SeasonWindow.title.season11': 'Weihnachtsmarkt',
  'SeasonWindow.timer': 'Neues in',
  'SeasonWindow.finished': 'Die nächste Sammlung ist unterwegs',
  'SeasonWindow.description.season':
    'Finde und verbinde die Schätze des Monats. Jeder neue bringt eine Belohnung!',
  'SeasonWindow.taskHeader.button.season': 'Truhen',

  'SeasonGuideWindow.title': 'Monatssammlung',
  'SeasonGuideWindow.description': 'Jeden Monat gibt es Neues zu sammeln.',
  'SeasonGuideWindow.firstStage': 'Such in den Saisontruhen.',
  'SeasonGuideWindow.secondStage': 'Verbinde, was du findest.',
  'SeasonGuideWindow.thirdStage': 'Ab dem zweiten wird jeder neue Schatz belohnt!',
};
