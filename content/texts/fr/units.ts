/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description':
    'Un mystère venu d’une version plus récente du jeu. Fais la mise à jour pour savoir\u00a0!',

  'RudolfGuideWindow.title': 'L’échange de cadeaux',
  'RudolfGuideWindow.description': 'Apporte des cadeaux, et reçois des trésors\u00a0!',
  'RudolfGuideWindow.firstStage':
    'Fais glisser trois cadeaux vers lui\u00a0: plus ils sont beaux, plus ils comptent.',
  'RudolfGuideWindow.secondStage': 'Attends un peu.',
  'RudolfGuideWindow.thirdStage': 'Prends ce qu’il te donne\u00a0!',
};
