/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Level %{level}',
  'UnitLibraryIcon.level.max': 'Level %{level} (top)',
  'Units.unknownHero.title': 'Wie zou dat zijn?',
  'Units.unknownHero.details':
    'Er is iemand onderweg naar het eiland. Combineer wat de anderen hebben laten liggen, dan maken jullie vanzelf kennis.',

  'Units.dwarf.describe':
    'Ze was hier al vóór de mist, en ze kookte er dwars doorheen. Breng haar een eigen muts, dan deelt ze haar recepten.',
  'Units.king.describe':
    'Zijn koninkrijk was klein, zijn kroon is dat niet. Hij zoekt een eiland dat een koning nodig heeft, of anders iemand die om zijn grapjes lacht.',
  'Units.bear.describe':
    'Zij loopt achter de bijen aan, de bijen achter de bloemen, en de bloemen groeien hier. Laat een pot honing openstaan, en je raakt haar nooit meer kwijt.',
  'Units.elf.describe':
    'Ze speelt zo zacht dat zaadjes wakker worden om te luisteren. Niemand heeft haar zien komen: er was alleen muziek, en ineens stond alles in bloei.',
  'Units.warlock.describe':
    'Nog voor het ontbijt tovert hij een kikker om in een prins, en weer terug. Maar zijn hoed, zijn toverstok en zijn boek vinden op één dag, dat lukt hem niet.',
  'Units.troll.describe':
    'Hij bewaakt een brug die honderd jaar geleden is ingestort. Geef hem een nieuwe, en je zult zien hoe voorzichtig hij een hand kan vasthouden.',
  'Units.knight.describe':
    'Hij heeft tegen negen draken gevochten en stuurt ze elke winter allemaal een kaartje. Nu zoekt hij een kasteel met een goede stal.',
  'Units.hunter.describe':
    'Hij leest sporen zoals een ander de krant, en weet precies wie jouw appels heeft gegeten. Hij verklapt het nooit, maar hij lust er zelf ook wel een.',
  'Units.centaur.describe':
    'De ene helft van hem wil een wedstrijd met de wind, de andere wil zijn boek uitlezen. Op jouw weiden kan het allebei.',
  'Units.gnomes.describe':
    'Eentje heeft een idee, eentje heeft een ladder, en eentje zegt dat het nooit gaat lukken. Samen repareren ze alles, behalve hun eigen geruzie.',
  'Units.shark.describe':
    'Hij kwam aan land voor een ijsje en merkte dat het hem hier best beviel. Let niet op de tanden: die laat hij alleen zien als hij blij is.',
};
