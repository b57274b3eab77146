/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Level %{level}',
  'UnitLibraryIcon.level.max': 'Level %{level} (best)',
  'Units.unknownHero.title': 'Who could that be?',
  'Units.unknownHero.details':
    'Somebody’s on their way to the island. Merge what the others have left behind, and you’ll meet.',

  'Units.dwarf.describe':
    'She was here before the fog, and she cooked all the way through it. Bring her a cap of her own, and she’ll share her recipes.',
  'Units.king.describe':
    'His kingdom was small; his crown isn’t. He’s looking for an island that needs a king, or at least for somebody who laughs at his jokes.',
  'Units.bear.describe':
    'She follows the bees, the bees follow the flowers, and the flowers grow here. Leave a jar of honey open, and she’ll stay for good.',
  'Units.elf.describe':
    'She plays so softly that seeds wake up to listen. Nobody ever sees her coming: there’s just music, and suddenly more flowers.',
  'Units.warlock.describe':
    'He can turn a frog into a prince and back before tea. What he can’t do is find his hat, his wand and his book on the same day.',
  'Units.troll.describe':
    'He guards a bridge that fell down a hundred years ago. Give him a new one, and you’ll see how gently he can hold a hand.',
  'Units.knight.describe':
    'He’s fought nine dragons, and sends each of them a card at midwinter. Now he needs a castle with a good stable.',
  'Units.hunter.describe':
    'He reads tracks the way others read the newspaper, and he knows who ate your apples. He’ll never tell, but he’ll want one, too.',
  'Units.centaur.describe':
    'Half of him wants to race the wind; the other half wants to finish his book. On your meadows he could do both.',
  'Units.gnomes.describe':
    'One of them has an idea, one has a ladder, and one says it’ll never work. Together they can mend anything but their quarrels.',
  'Units.shark.describe':
    'He came ashore for an ice cream and found he liked it here. Don’t mind the teeth: he only shows them when he’s happy.',
};
