/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Livello %{level}',
  'UnitLibraryIcon.level.max': 'Livello %{level} (max)',
  'Units.unknownHero.title': 'Chi sarà mai?',
  'Units.unknownHero.details':
    'Qualcuno è in viaggio verso l’isola. Unisci quello che hanno lasciato gli altri, e vi incontrerete.',

  'Units.dwarf.describe':
    'Era qui prima della nebbia, e per tutto il tempo non ha mai spento i fornelli. Portale un berretto tutto suo, e dividerà con te le sue ricette.',
  'Units.king.describe':
    'Il suo regno era piccolo, la sua corona no. Cerca un’isola che abbia bisogno di un re, o almeno qualcuno che rida alle sue barzellette.',
  'Units.bear.describe':
    'Lei segue le api, le api seguono i fiori, e i fiori crescono qui. Lascia aperto un vasetto di miele, e non se ne andrà più.',
  'Units.elf.describe':
    'Suona così piano che i semi si svegliano per ascoltarla. Nessuno l’ha vista arrivare: solo una musica e, d’un tratto, fiori dappertutto.',
  'Units.warlock.describe':
    'Trasforma una rana in principe e di nuovo in rana prima di cena. Quello che non gli riesce è trovare cappello, bacchetta e libro nello stesso giorno.',
  'Units.troll.describe':
    'Fa la guardia a un ponte crollato cent’anni fa. Dagliene uno nuovo, e vedrai con quanta dolcezza sa stringere una mano.',
  'Units.knight.describe':
    'Ha combattuto contro nove draghi, e a Natale manda gli auguri a tutti e nove. Ora gli serve un castello con una buona scuderia.',
  'Units.hunter.describe':
    'Legge le orme come gli altri leggono il giornale, e sa chi ti ha mangiato le mele. Non fa mai la spia; però ne vorrà una anche lui.',
  'Units.centaur.describe':
    'Metà di lui vuole correre più veloce del vento, l’altra metà vuole finire il suo libro. Sui tuoi prati potrebbe fare tutt’e due le cose.',
  'Units.gnomes.describe':
    'Uno ha un’idea, uno ha una scala, e uno dice che non funzionerà mai. Insieme sanno aggiustare tutto, tranne i loro litigi.',
  'Units.shark.describe':
    'È sceso a riva per un gelato e ha scoperto che qui si sta bene. Non badare ai denti: li mostra solo quando è felice.',
};
