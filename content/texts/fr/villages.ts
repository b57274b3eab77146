/** What is said differently in the haunted village and in the village in the snow. */
export const texts: Record<string, string | string[]> = {
  'TravelBook.title.halloween': 'Village hanté',
  'TravelBook.title.xmas': 'Village sous la neige',
  'TravelBook.message.keys.halloween': 'Tes monstres ont ramassé des baguettes.',
  'TravelBook.message.keys.xmas': 'Tes héros ont trouvé des baguettes dans la neige.',
  'TravelBookForce.halloween':
    'Quelqu’un a allumé les citrouilles\u00a0! Ouvre le carnet de voyage, si tu l’oses\u00a0!',
  'TravelBookForce.xmas':
    'Tu entends les grelots\u00a0? Ouvre le carnet de voyage, et couvre-toi bien\u00a0!',

  'Units.xmruins.stage1.name': 'Pavillon enneigé',
  'Units.xmworker.stage5.name': 'Ouvrier d’hiver',

  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.title': 'La fête de minuit',
  'Halloween.ExpeditionFeastWindow.title': 'Fête de minuit',
  'Halloween.Offer.IconForce': 'Voilà de quoi se donner du courage. Jette un œil\u00a0!',
  'Halloween.ExpeditionPassRulesWindow.title': 'Le saule aux souhaits',
  'Halloween.ExpeditionPassRulesWindow.secondStage': 'Touche les étoiles avant les chauves-souris.',
  'Halloween.OpenChestWindow.question': 'Ça remue là-dedans. On l’ouvre\u00a0?',
  'Halloween.Fog.clear.notEnoughWands':
    'Il te manque des baguettes pour chasser cette brume\u00a0: %{wands}. Tes monstres en ramassent\u00a0!',
  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.description':
    'Pendant une heure, le travail rapporte des points\u00a0!',
  'Halloween.ExpeditionWandsGuideWindow.title': 'Baguettes de la nuit',
  'Halloween.ExpeditionWandsGuideWindow.firstStage': 'Fusionne les affaires d’un monstre.',
  'Halloween.ExpeditionWandsGuideWindow.secondStage': 'Tapote tes monstres pour prendre leurs baguettes.',
  'Halloween.ExpeditionWandsGuideWindow.thirdStage': 'Mets un peu de lumière dans ce village\u00a0!',
  'Halloween.LocalPushes.PUMPKIN_RIPE': [
    'Tes monstres ne peuvent pas porter une baguette de plus. Ils t’attendent dans le noir\u00a0!',
    'Les sacs citrouille sont pleins. Bouh\u00a0!',
  ],
  'Halloween.Battle.notEnoughWands': 'Tes monstres te ramassent des baguettes. Il en manque\u00a0: %{wands}',

  'Tutorial.story_hlfranky_0.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Il y a quelqu’un là-dessous. Envoie l’ouvrier\u00a0!',
  'Tutorial.story_hlfranky_0.step2': 'Trois boulons, et le compte est bon. Fusionne-les, et recule\u00a0!',
  'Tutorial.story_hlfranky_1.step1': 'Quatre baguettes\u00a0! De quoi chasser cette brume.',
  'moneyFogHalloween1.name': 'Rocher aux bougies',
  'moneyFogHalloween2.name': 'Champ de citrouilles',
  'moneyFogHalloween3.name': 'Repos du passeur',
  'moneyFogHalloween4.name': 'Au Chat noir',
  'moneyFogHalloween5.name': 'Coin des araignées',
  'moneyFogHalloween6.name': 'Cave du comte',
  'moneyFogHalloween7.name': 'Tour du hibou',
  'moneyFogHalloween8.name': 'Bal du clair de lune',

  'Xmas.Fog.clear.notEnoughWands':
    'Il te manque des baguettes pour chasser ces nuages de neige\u00a0: %{wands}. Tes héros en ramassent\u00a0!',
  'Xmas.Battle.notEnoughWands':
    'Tes héros ramassent des baguettes dans la neige. Il en manque\u00a0: %{wands}',
  'Xmas.LocalPushes.PUMPKIN_RIPE': [
    'Tes héros ont les sacs pleins et les pieds gelés. Viens voir ce qu’ils ont trouvé\u00a0!',
    'Tous les sacs sont pleins. Le Père Noël n’en croirait pas ses yeux\u00a0!',
  ],
  'Xmas.CustomersWindow.Title': 'Lettres au Père Noël',
  'Xmas.RudolfGuideWindow.title': 'Rudolphe et son traîneau',
  'Xmas.RudolfGuideWindow.description': 'Rudolphe rassemble des cadeaux pour les enfants.',
  'Xmas.RudolfGuideWindow.firstStage': 'Fusionne balles, poupées et nounours.',
  'Xmas.RudolfGuideWindow.secondStage':
    'Tout y est\u00a0? Tapote-le, puis touche «\u00a0Échanger\u00a0»\u00a0!',
  'Xmas.RudolfGuideWindow.thirdStage': 'Il te donne des pièces, et parfois un petit plus\u00a0!',
  'Xmas.ImproverGuideWindow.firstStage': 'Fais glisser un cadeau ici.',
  'Xmas.ImproverGuideWindow.secondStage': 'Laisse-le changer d’emballage.',
  'Xmas.ImproverGuideWindow.thirdStage': 'Le voilà encore plus beau\u00a0!',
  'Xmas.ExpeditionWandsGuideWindow.title': 'Baguettes sous la neige',
  'Xmas.ExpeditionWandsGuideWindow.firstStage': 'Fusionne ce qui tient chaud aux héros.',
  'Xmas.ExpeditionWandsGuideWindow.secondStage': 'Tapote tes héros pour prendre leurs baguettes.',
  'Xmas.ExpeditionWandsGuideWindow.thirdStage': 'Dégage le ciel au-dessus du village\u00a0!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.title': 'La fête des flocons',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.description': 'Le travail rapporte des flocons\u00a0!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.firstStage':
    'Fusionne, et fais des travaux qui prennent du temps.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Chaque flocon te fait monter.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Des cadeaux pour les trois premiers\u00a0!',
  'Xmas.ExpeditionFeastWindow.title': 'Fête des flocons',
  'Xmas.ExpeditionFeastWindow.tooltip.amount': 'Flocons pour ton travail',
  'Xmas.ExpeditionPassRulesWindow.title': 'Le sapin de Noël',
  'Xmas.ExpeditionPassRulesWindow.firstStage': 'Fusionne jouets, chaussettes et tout ce qui tient chaud.',
  'Xmas.ExpeditionPassRulesWindow.secondStage': 'Touche les étoiles pour les ramasser.',
  'Xmas.ExpeditionPassRulesWindow.thirdStage':
    'À chaque niveau, une nouvelle décoration sur ton sapin\u00a0!',
  'Xmas.PassWindow.moreItemsToolTip.star': 'Récolte des étoiles, et ton sapin sera décoré jusqu’ici',

  'RefillTankWindow.xmas.description':
    'Le cacao est froid, et les pieds aussi. Je réchauffe tout ça tout de suite\u00a0?',
};
