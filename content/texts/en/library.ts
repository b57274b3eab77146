/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Level %{level}',
  'UnitLibraryIcon.level.max': 'Level %{level} (best)',
  'Units.unknownHero.title': 'Who might that be?',
  'Units.unknownHero.details':
    'Somebody is on the way to the island. Merge what the others have left behind, and you will meet.',

  'Units.dwarf.describe':
    'She was here before the fog, and she cooked through all of it. Bring her a cap of her own, and she will share the recipes.',
  'Units.king.describe':
    'His kingdom was small, his crown is not. He looks for an island that needs a king, or at least for somebody who laughs at his jokes.',
  'Units.bear.describe':
    'She follows the bees, the bees follow the flowers, and the flowers grow here. Leave a jar of honey open, and she will stay for good.',
  'Units.elf.describe':
    'She plays so softly that seeds wake up to listen. Nobody has seen her come; there is only music, and suddenly more flowers.',
  'Units.warlock.describe':
    'He can turn a frog into a prince and back before tea. What he cannot do is find his hat, his wand and his book on the same day.',
  'Units.troll.describe':
    'He guards a bridge that fell down a hundred years ago. Give him a new one, and you will see how gently he can hold a hand.',
  'Units.knight.describe':
    'He has fought nine dragons and sends a card to each of them at midwinter. Now he needs a castle with a good stable.',
  'Units.hunter.describe':
    'He reads tracks as others read the newspaper, and knows who ate your apples. He never tells; but he will want one, too.',
  'Units.centaur.describe':
    'Half of him wants to race the wind, the other half wants to finish his book. On your meadows he could do both.',
  'Units.gnomes.describe':
    'One of them has an idea, one has a ladder, and one says that it will never work. Together they can mend anything but their quarrels.',
  'Units.shark.describe':
    'He came ashore for an ice cream and found that he likes it here. Do not mind the teeth: he only shows them when he is happy.',
};
