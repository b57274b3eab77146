/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Niv. %{level}',
  'UnitLibraryIcon.level.max': 'Niv. %{level} (max)',
  'Units.unknownHero.title': 'Qui est-ce donc\u00a0?',
  'Units.unknownHero.details':
    'Quelqu’un est en route vers l’île. Fusionne ce que les autres ont laissé traîner, et vous ferez connaissance.',

  'Units.dwarf.describe':
    'Elle était là avant la brume, et elle n’a jamais cessé de cuisiner. Rapporte-lui son bonnet, et elle partagera ses recettes.',
  'Units.king.describe':
    'Son royaume était petit, sa couronne l’est moins. Il cherche une île à qui il manque un roi, ou au moins quelqu’un qui rie de ses blagues.',
  'Units.bear.describe':
    'Elle suit les abeilles, les abeilles suivent les fleurs, et les fleurs poussent ici. Laisse un pot de miel ouvert, et elle ne partira plus.',
  'Units.elf.describe':
    'Elle joue si doucement que les graines se réveillent pour l’écouter. Personne ne l’a vue venir\u00a0: un air de musique, et soudain, des fleurs partout.',
  'Units.warlock.describe':
    'Changer une grenouille en prince, et inversement, avant le goûter\u00a0: facile. Retrouver son chapeau, sa baguette et son livre le même jour\u00a0: impossible.',
  'Units.troll.describe':
    'Il garde un pont qui s’est écroulé il y a cent ans. Offre-lui-en un neuf, et tu verras avec quelle douceur il tient une main.',
  'Units.knight.describe':
    'Il a combattu neuf dragons, et il leur envoie à tous une carte de vœux. Il ne lui manque qu’un château avec une bonne écurie.',
  'Units.hunter.describe':
    'Il lit les traces comme d’autres le journal, et il sait qui a mangé tes pommes. Il ne dira rien. Mais il en voudra une, lui aussi.',
  'Units.centaur.describe':
    'Une moitié de lui veut faire la course avec le vent, l’autre veut finir son livre. Dans tes prés, il aurait la place pour les deux.',
  'Units.gnomes.describe':
    'Le premier a une idée, le deuxième une échelle, et le troisième dit que ça ne marchera jamais. Ensemble, ils réparent tout, sauf leurs disputes.',
  'Units.shark.describe':
    'Il est sorti de l’eau pour une glace, et il est resté pour l’ambiance. Ne fais pas attention aux dents\u00a0: il ne les montre que quand il est content.',
};
