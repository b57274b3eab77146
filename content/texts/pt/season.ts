/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Jogos de Inverno',
  'SeasonWindow.title.season1': 'Mês dos Corações',
  'SeasonWindow.title.season2': 'Flores da Primavera',
  'SeasonWindow.title.season3': 'Páscoa',
  'SeasonWindow.title.season4': 'Festa no Jardim',
  'SeasonWindow.title.season5': 'Acampamento',
  'SeasonWindow.title.season6': 'Verão do Sorvete',
  'SeasonWindow.title.season7': 'Parque de Diversões',
  'SeasonWindow.title.season8': 'Volta às Aulas',
  'SeasonWindow.title.season9': 'Colheita de Abóboras',
  'SeasonWindow.title.season10': 'Noites Aconchegantes',
  'SeasonWindow.title.season11': 'Mercado de Natal',
  'SeasonWindow.timer': 'Nova coleção em',
  'SeasonWindow.finished': 'A próxima coleção está a caminho',
  'SeasonWindow.description.season':
    'Encontre e junte os tesouros do mês. Cada novidade traz uma recompensa!',
  'SeasonWindow.taskHeader.button.season': 'Baús',

  'SeasonGuideWindow.title': 'A coleção do mês',
  'SeasonGuideWindow.description': 'Todo mês há coisas novas para colecionar.',
  'SeasonGuideWindow.firstStage': 'Procure nos baús da temporada.',
  'SeasonGuideWindow.secondStage': 'Junte todas.',
  'SeasonGuideWindow.thirdStage': 'Da segunda em diante, cada uma traz recompensa!',
};
