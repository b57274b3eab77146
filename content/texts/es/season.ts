/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Juegos de invierno',
  'SeasonWindow.title.season1': 'Mes de corazones',
  'SeasonWindow.title.season2': 'Flores de primavera',
  'SeasonWindow.title.season3': 'Pascua',
  'SeasonWindow.title.season4': 'Fiesta en el jardín',
  'SeasonWindow.title.season5': 'De acampada',
  'SeasonWindow.title.season6': 'Verano de helados',
  'SeasonWindow.title.season7': 'Feria de verano',
  'SeasonWindow.title.season8': 'Días de escuela',
  'SeasonWindow.title.season9': 'Cosecha de calabazas',
  'SeasonWindow.title.season10': 'Tardes de manta',
  'SeasonWindow.title.season11': 'Mercado navideño',
  'SeasonWindow.timer': 'Cambia en',
  'SeasonWindow.finished': 'La próxima colección está en camino',
  'SeasonWindow.description.season':
    'Encuentra y combina los tesoros del mes. ¡Cada novedad trae una recompensa!',
  'SeasonWindow.taskHeader.button.season': 'Cofres',

  'SeasonGuideWindow.title': 'La colección del mes',
  'SeasonGuideWindow.description': 'Cada mes hay cosas nuevas que coleccionar.',
  'SeasonGuideWindow.firstStage': 'Búscalas en los cofres de temporada.',
  'SeasonGuideWindow.secondStage': 'Combínalas.',
  'SeasonGuideWindow.thirdStage': '¡Desde la segunda, cada una trae recompensa!',
};
