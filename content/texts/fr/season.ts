/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Jeux d’hiver',
  'SeasonWindow.title.season1': 'Mois des cœurs',
  'SeasonWindow.title.season2': 'Fleurs de printemps',
  'SeasonWindow.title.season3': 'Pâques',
  'SeasonWindow.title.season4': 'Fête au jardin',
  'SeasonWindow.title.season5': 'Camping',
  'SeasonWindow.title.season6': 'L’été des glaces',
  'SeasonWindow.title.season7': 'Fête foraine',
  'SeasonWindow.title.season8': 'La rentrée',
  'SeasonWindow.title.season9': 'Fête des citrouilles',
  'SeasonWindow.title.season10': 'Soirées douillettes',
  'SeasonWindow.title.season11': 'Marché de Noël',
  'SeasonWindow.timer': 'Suite dans',
  'SeasonWindow.finished': 'La prochaine collection arrive',
  'SeasonWindow.description.season':
    'Fusionne les objets du mois\u00a0: chaque nouveauté est récompensée\u00a0!',
  'SeasonWindow.taskHeader.button.season': 'Coffres',

  'SeasonGuideWindow.title': 'La collection du mois',
  'SeasonGuideWindow.description': 'Chaque mois, il y a du nouveau à collectionner.',
  'SeasonGuideWindow.firstStage': 'Cherche dans les coffres de saison.',
  'SeasonGuideWindow.secondStage': 'Fusionne tes trouvailles.',
  'SeasonGuideWindow.thirdStage': 'Dès la deuxième, chacune rapporte une récompense\u00a0!',
};
