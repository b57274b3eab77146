/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Fond de la mer',
  'TravelBook.title.undersea2': 'Les Abysses',
  'TravelBook.message.keys.undersea': 'Tes plongeurs ont trouvé des baguettes.',
  'TravelBook.message.keys.undersea2': 'Tes plongeurs ont faim.',

  'Units.searuins.stage1.name': 'Temple englouti',
  'Units.seaworker.stage2.name': 'Pioche de corail',
  'Units.seaworker.stage5.name': 'Ouvrier plongeur',
  'Units.seaenergy.stage1.name': 'Méduse électrique',
  'Units.seaenergy.stage2.name': 'Anguille en bouteille',
  'Units.seaenergy.stage3.name': 'Bocal d’éclairs',

  'Undersea.Fog.clear.notEnoughWands':
    'Il te manque des baguettes pour laisser monter ces bulles\u00a0: %{wands}. Tes plongeurs en trouvent\u00a0!',
  'Undersea.Battle.notEnoughWands': 'Tes plongeurs te trouvent des baguettes. Il en manque\u00a0: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Le poulpe pirate',
  'Undersea.RudolfGuideWindow.description': 'Il prend ce que les pirates aiment, et paie en trésors.',
  'Undersea.RudolfGuideWindow.firstStage':
    'Fais glisser vers lui ancres, gouvernails, longues-vues ou crochets.',
  'Undersea.RudolfGuideWindow.secondStage': 'Il compte sur ses huit bras. Ça prend un moment.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Prends ta part du trésor\u00a0!',
  'Undersea.ImproverGuideWindow.firstStage': 'Fais glisser une trouvaille vers la forge.',
  'Undersea.ImproverGuideWindow.secondStage': 'Laisse-la rougeoyer.',
  'Undersea.ImproverGuideWindow.thirdStage': 'De quoi rendre jaloux tous les pirates\u00a0!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Baguettes sous la mer',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Fusionne les affaires d’un plongeur.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Tapote tes plongeurs pour prendre leurs baguettes.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Laisse monter les bulles\u00a0!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'La fête des perles',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Le travail rapporte des perles\u00a0!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage':
    'Fusionne, et fais des travaux qui prennent du temps.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Chaque perle te fait monter.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Des cadeaux pour les trois premiers\u00a0!',
  'Undersea.ExpeditionFeastWindow.title': 'Fête des perles',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Perles pour ton travail',
  'Undersea.ExpeditionPassRulesWindow.title': 'Le corail',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Fusionne crabes, poissons et tout ce qui vit ici.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Touche les étoiles pour les ramasser.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'À chaque niveau, ton corail gagne une parure\u00a0!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Récolte des étoiles, et ton corail poussera jusqu’ici',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Fraises et baguettes',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Fusionne les affaires d’un plongeur.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Donne à tes plongeurs des fraises de mer.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Ils te remercient en baguettes\u00a0!',
};

/**
 * Two trips are taught here, and the digit after "undersea" tells them apart:
 * `Tutorial.undersea.step3` belongs to the first, `Tutorial.undersea2.step3` to the second. Wand
 * counts are written out as words, four in the first trip's step3 and five in the second's step5,
 * with no slot to fill, so a change of the real number needs a change of the sentence. The divers
 * are spoken of in the feminine ("Tapote-la", "la plongeuse"). Both first steps open with the same
 * sentence about coins and energy, which also begins a lesson in `snow.ts`; reword the three
 * together to keep them alike.
 */
const lessons = {
  'TravelBookForce.undersea':
    'Une bouteille à la mer, venue tout droit du fond\u00a0! Ouvre le carnet de voyage\u00a0!',
  'TravelBookForce.undersea2':
    'Quelque chose brille dans les abysses\u00a0! Ouvre le carnet de voyage, et retiens ton souffle\u00a0!',
  'Tutorial.undersea.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Un masque ne fait pas le plongeur. Trois, si\u00a0! Fusionne-les\u00a0!',
  'Tutorial.undersea.step2': 'La voilà\u00a0! Elle trouve des baguettes par ici. Tapote-la\u00a0!',
  'Tutorial.undersea.step3': 'Quatre baguettes\u00a0! De quoi laisser monter ces bulles.',
  'Tutorial.undersea.step4': 'Ça grouille dans cette dune. Envoie l’ouvrier\u00a0!',
  'Tutorial.undersea.step5': 'Fini\u00a0! Touche ici, et gare aux pinces.',
  'Tutorial.undersea.step6': 'Déjà à court d’air\u00a0? Remplis sa bouteille\u00a0: c’est cadeau\u00a0!',
  'Tutorial.undersea2.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Nos plongeurs sont de retour\u00a0! Fusionne les affaires de la première.',
  'Tutorial.undersea2.step2':
    'Ils ont le ventre vide. Les fraises poussent même au fond\u00a0: fusionne-les\u00a0!',
  'Tutorial.undersea2.step3': 'Un buisson, et il est mûr\u00a0! Touche-le.',
  'Tutorial.undersea2.step4': 'Fais glisser une fraise vers la plongeuse\u00a0: à toi les baguettes\u00a0!',
  'Tutorial.undersea2.step5': 'Cinq baguettes\u00a0! Laisse monter ces bulles.',
};

/**
 * The number inside the key, not the position in the list, says which place a name belongs to, so
 * lines may be moved but not renumbered. Numbers are written without a leading zero, from
 * `moneyFogUndersea1` to `moneyFogUndersea11`, and the `factory2Fog` entry stands outside that
 * count. The snow village names its places by the same pattern with "Xmas" in the key, so the two
 * sets can share one map without clashing. An article is capitalised only where it opens the name,
 * as in "La Cloche engloutie".
 */
const islands = {
  'moneyFogUndersea1.name': 'Banc d’huîtres',
  'moneyFogUndersea2.name': 'Rocher de la sirène',
  'moneyFogUndersea3.name': 'Jardin des perles',
  'moneyFogUndersea4.name': 'Scène des sirènes',
  'moneyFogUndersea5.name': 'Place de l’Étoile de mer',
  'moneyFogUndersea6.name': 'La Cloche engloutie',
  'moneyFogUndersea7.name': 'Couronne de corail',
  'moneyFogUndersea8.name': 'Creux d’ambre',
  'moneyFogUndersea9.name': 'Récif aux baleines',
  'moneyFogUndersea10.name': 'Cargaison perdue',
  'moneyFogUndersea11.name': 'Cachette du capitaine',
  'factory2FogUndersea.name': 'Banc des boucaniers',
};

/**
 * The three groups have no key in common, so their order does not matter now; if a key were ever
 * repeated, the later group would win silently. Some keys of `sayings` are a general key with
 * "Undersea." in front: `Undersea.Battle.notEnoughWands` stands beside `Battle.notEnoughWands` of
 * `monsters.ts`, and the prefix is what keeps the sea wording from replacing the ordinary one when
 * both are held together. Both sentences about missing wands, for fog and for battle, carry the
 * slot `%{wands}`, which must be kept exactly. With the `Record` type a mistyped prefix is not
 * caught when compiling.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
