/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Winterspelen',
  'SeasonWindow.title.season1': 'Hartjesmaand',
  'SeasonWindow.title.season2': 'Lentebloemen',
  'SeasonWindow.title.season3': 'Pasen',
  'SeasonWindow.title.season4': 'Tuinfeest',
  'SeasonWindow.title.season5': 'Kamperen',
  'SeasonWindow.title.season6': 'IJsjeszomer',
  'SeasonWindow.title.season7': 'Zomerkermis',
  'SeasonWindow.title.season8': 'Schooltijd',
  'SeasonWindow.title.season9': 'Pompoenenoogst',
  'SeasonWindow.title.season10': 'Knusse avonden',
  'SeasonWindow.title.season11': 'Kerstmarkt',
  'SeasonWindow.timer': 'Duurt nog',
  'SeasonWindow.finished': 'De volgende collectie is onderweg',
  'SeasonWindow.description.season':
    'Vind en combineer de schatten van de maand. Elk nieuw stuk brengt een beloning!',
  'SeasonWindow.taskHeader.button.season': 'Kisten',

  'SeasonGuideWindow.title': 'Maandcollectie',
  'SeasonGuideWindow.description': 'Elke maand valt er iets nieuws te verzamelen.',
  'SeasonGuideWindow.firstStage': 'Zoek het in seizoenskisten.',
  'SeasonGuideWindow.secondStage': 'Combineer alles.',
  'SeasonGuideWindow.thirdStage': 'Vanaf het tweede brengt elk stuk een beloning!',
};
