/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'L’île s’ennuie de toi',
    'Tout le monde te réclame',
    'Une journée calme sur l’île',
  ],
  'LocalPushes.LETS_PLAY': [
    'Noisette a mis la bouilloire sur le feu. Viens faire un tour\u00a0!',
    'Quelque chose a poussé depuis ton départ. Tu veux voir\u00a0?',
    'Le soleil brille, les bateaux sont rentrés, et il reste une place près du feu.',
  ],
  'LocalPushes.LIVES.Title': ['Plein d’énergie\u00a0!', 'En pleine forme'],
  'LocalPushes.LIVES': [
    'Toute ton énergie est revenue. Par où on commence\u00a0?',
    'On retrousse ses manches\u00a0! Il y a de l’énergie pour tout un nouveau coin de l’île.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Cadeau de la maison\u00a0!',
  'LocalPushes.FREE_CHEST': [
    'Les étals ont un nouveau cadeau pour toi.',
    'Un coffre gratuit t’attend sur le comptoir, avec ton nom dessus.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['C’est la récolte\u00a0!', 'Mûrs et bien ronds'],
  'LocalPushes.FRUIT_RIPE': [
    'Tes buissons croulent sous les fruits. Apporte un panier\u00a0!',
    'Ça sent bon dans le jardin. C’est mûr\u00a0!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Un cadeau du château',
  'LocalPushes.CASTLE_PRIZE': [
    'Les portes sont ouvertes\u00a0: ton château a quelque chose pour toi.',
    'Les cloches du château sonnent. Son cadeau est prêt\u00a0!',
  ],
  'LocalPushes.ORDER_READY.Title': 'À table\u00a0!',
  'LocalPushes.ORDER_READY': [
    'Le plat est prêt, et encore chaud.',
    'Ding\u00a0! La cuisinière agite sa clochette\u00a0: c’est prêt\u00a0!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Fini\u00a0!',
  'LocalPushes.TREE_CHOPPED': [
    'Ton ouvrier s’appuie sur sa hache. Et maintenant, on fait quoi\u00a0?',
    'Tout est déblayé\u00a0! Viens voir ce qu’il y avait dessous.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Attention, peinture fraîche',
  'LocalPushes.BUILDING_BUILT': [
    'Ton bâtiment est terminé. Tu viens couper le ruban\u00a0?',
    'Le dernier clou est planté. Viens voir ton nouveau bâtiment\u00a0!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Ça brille\u00a0!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Ta plante magique est en fleur.',
    'La plante magique fredonne un petit air. C’est le moment de la cueillir.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'La mine est ouverte',
  'LocalPushes.MINI_GAME_PRIZE':
    'La poussière est retombée. Qui sait ce qui t’attend en bas aujourd’hui\u00a0?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Les sacs débordent\u00a0!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Tes héros ne peuvent plus rien porter. Viens voir ce qu’ils ont trouvé\u00a0!',
    'Les héros ont ramassé tout ce qu’ils pouvaient. À toi de déballer\u00a0!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Clic\u00a0!',
  'LocalPushes.UNITLOCK_OPEN': [
    'La serrure a cédé. Qu’y a-t-il dedans\u00a0?',
    'Ce coffre est enfin ouvert. À toi le premier coup d’œil\u00a0!',
  ],
  'LocalPushes.EXPEDITION.Title': 'Loin de la maison',
  'LocalPushes.EXPEDITION': [
    'Ton voyage n’est pas fini. On continue\u00a0?',
    'Tes compagnons t’attendent au bord de la brume.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'La voie est libre',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'En voyage, ton ouvrier a fini. Que doit-il faire maintenant\u00a0?',
  'LocalPushes.EXPEDITION_LIVES': 'Toute ton énergie de voyage est revenue. On reprend la route\u00a0?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Une lettre de loin',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Il reste des terres sous la brume de ton voyage.',
    'Tes compagnons ont trouvé des traces. Où peuvent-elles bien mener\u00a0?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Un petit jeu par jour',
  'LocalPushes.MINI_GAME': [
    'Le petit jeu du jour t’attend, et son prix aussi.',
    'Tu as une minute\u00a0? Ton jeu du jour est de nouveau ouvert\u00a0!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Une manche pleine d’or',
  'LocalPushes.BONUS_ROUND': 'Ta manche bonus est de nouveau ouverte.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Un jour de chance\u00a0?',
  'LocalPushes.LIVES_LOTTERY': 'La roue d’énergie n’attend qu’un nouveau tour.',
};
