/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Monuments',
  'LandmarkGuideWindow.description': 'Les héros venus de loin laissent de grandes choses derrière eux.',
  'LandmarkGuideWindow.firstStage': 'En voyage, complète le héros.',
  'LandmarkGuideWindow.secondStage': 'Tu reçois un monument en échange\u00a0!',
  'LandmarkGuideWindow.thirdStage': 'Chez toi, touche-le pour en changer.',

  'rpprince_guide_window.title': 'Matériaux',
  'rpprince_guide_window.description': 'Ici, quelqu’un en rêve.',
  'rpprince_guide_window.firstStage': 'Fusionne jusqu’au bout.',
  'rpprince_guide_window.secondStage': 'Tapote qui en demande, puis touche «\u00a0Échanger\u00a0».',
  'rpprince_guide_window.thirdStage': 'Fusionne ce que tu reçois\u00a0!',

  'rpthrone_guide_window.title': 'Petits plaisirs',
  'rpthrone_guide_window.description': 'Le trône en raffole.',
  'rpthrone_guide_window.firstStage': 'Fusionne jusqu’au bout.',
  'rpthrone_guide_window.secondStage': 'Touche le trône, puis «\u00a0Échanger\u00a0».',
  'rpthrone_guide_window.thirdStage': 'Petit à petit, quelqu’un prend vie\u00a0!',

  'ImproverGuideWindow.description': 'Les cadeaux en ressortent plus beaux.',
  'ImproverGuideWindow.firstStage': 'Fais glisser un cadeau ici.',
  'ImproverGuideWindow.secondStage': 'Attends un peu.',
  'ImproverGuideWindow.thirdStage': 'Il a grandi\u00a0!',

  'PortalGuideWindow.description': 'Le plus court chemin vers la maison.',
  'PortalGuideWindow.firstStage': 'Fais glisser un cristal ou un maître bâtisseur ici.',
  'PortalGuideWindow.secondStage': 'Il t’attend sur ton île.',
  'PortalGuideWindow.thirdStage': 'Demain, le portail s’ouvre à nouveau.',

  'ExpeditionWandsGuideWindow.title': 'Baguettes',
  'ExpeditionWandsGuideWindow.description': 'Ici, les héros récoltent la magie.',
  'ExpeditionWandsGuideWindow.firstStage': 'Fusionne des héros.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tapote-les pour prendre leurs baguettes.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Chasse la brume\u00a0!',

  'ExpeditionPassRulesWindow.title': 'Le pass',
  'ExpeditionPassRulesWindow.description': 'Chaque étoile compte.',
  'ExpeditionPassRulesWindow.firstStage': 'Fusionne et construis.',
  'ExpeditionPassRulesWindow.secondStage': 'Touche les étoiles pour les ramasser.',
  'ExpeditionPassRulesWindow.thirdStage': 'À chaque niveau, sa récompense\u00a0!',

  'PassRulesWindow.title': 'Le pass',
  'PassRulesWindow.description': 'Construire, ça rapporte.',
  'PassRulesWindow.firstStage': 'Mets tes ouvriers au travail.',
  'PassRulesWindow.secondStage': 'Touche les étoiles pour les ramasser.',
  'PassRulesWindow.thirdStage': 'À chaque niveau, sa récompense\u00a0!',

  'SalePassRulesWindow.title': 'Le pass',
  'SalePassRulesWindow.description': 'Tes achats rapportent des cristaux.',
  'SalePassRulesWindow.firstStage': 'Achète quelque chose dans ces boutiques.',
  'SalePassRulesWindow.secondStage': 'Touche les cristaux pour les ramasser.',
  'SalePassRulesWindow.thirdStage': 'À chaque niveau, sa récompense\u00a0!',

  'KrakenFeastGuideWindow.title': 'Fête des krakens',
  'KrakenFeastGuideWindow.description': 'Qui en chassera le plus\u00a0?',
  'KrakenFeastGuideWindow.firstStage': 'Touche les krakens et sors tes baguettes.',
  'KrakenFeastGuideWindow.secondStage': 'Chaque kraken te fait monter.',
  'KrakenFeastGuideWindow.thirdStage': 'Des cadeaux pour les trois premiers\u00a0!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'La fête',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Le travail rapporte des points\u00a0!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage':
    'Fusionne, et fais des travaux qui prennent du temps.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Chaque point te fait monter.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Des cadeaux pour les trois premiers\u00a0!',
};
