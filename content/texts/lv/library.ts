/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': '%{level}. līmenis',
  'UnitLibraryIcon.level.max': '%{level}. līmenis (augstākais)',
  'Units.unknownHero.title': 'Kas tas varētu būt?',
  'Units.unknownHero.details': 'Kāds ir ceļā uz salu. Apvieno to, ko citi te atstājuši, un jūs satiksieties.',

  'Units.dwarf.describe':
    'Viņa te bija jau pirms miglas un visu miglas laiku vārīja zupu. Atdod viņai cepuri, un viņa tev uzticēs receptes.',
  'Units.king.describe':
    'Karaļvalsts viņam bija maza, toties kronis – ne. Viņš meklē salu, kurai vajag karali, vai vismaz kādu, kas smejas par viņa jokiem.',
  'Units.bear.describe':
    'Viņa seko bitēm, bites seko ziediem, un ziedi aug šeit. Atstāj medus podu vaļā, un viņa paliks pavisam.',
  'Units.elf.describe':
    'Viņa spēlē tik klusi, ka sēklas mostas, lai paklausītos. Neviens nav redzējis viņu atnākam: vispirms ir mūzika, un tad pēkšņi vairāk puķu.',
  'Units.warlock.describe':
    'Līdz launagam viņš pagūst pārvērst vardi par princi un atpakaļ. Taču vienā dienā atrast gan cepuri, gan zizli, gan grāmatu – to viņš neprot.',
  'Units.troll.describe':
    'Viņš sargā tiltu, kas sabruka pirms simt gadiem. Uzdāvini viņam jaunu, un redzēsi, cik maigi viņš prot turēt roku.',
  'Units.knight.describe':
    'Viņš ir cīnījies ar deviņiem pūķiem un katram Ziemassvētkos sūta kartīti. Tagad viņam vajag pili ar labu stalli.',
  'Units.hunter.describe':
    'Viņš lasa pēdas kā citi avīzi un zina, kurš apēda tavus ābolus. Nevienam neteiks, bet vienu ābolu gribēs arī pats.',
  'Units.centaur.describe':
    'Viena viņa puse grib skrieties ar vēju, otra – izlasīt grāmatu līdz galam. Tavās pļavās viņš pagūtu gan vienu, gan otru.',
  'Units.gnomes.describe':
    'Vienam ir ideja, otram ir kāpnes, un trešais saka, ka nekas nesanāks. Kopā viņi salabos visu, izņemot savus strīdus.',
  'Units.shark.describe':
    'Viņš izkāpa krastā pēc saldējuma un saprata, ka te ir labi. Neraizējies par zobiem: viņš tos rāda tikai tad, kad priecājas.',
};
