/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Poziom %{level}',
  'UnitLibraryIcon.level.max': 'Poziom %{level} (maks.)',
  'Units.unknownHero.title': 'Kto to może być?',
  'Units.unknownHero.details':
    'Ktoś jest już w drodze na wyspę. Łącz to, co zostawili inni, a na pewno się poznacie.',

  'Units.dwarf.describe':
    'Była tu przed mgłą i przez całą mgłę nie przestała gotować. Przynieś jej własną czapkę, a podzieli się przepisami.',
  'Units.king.describe':
    'Królestwo miał małe, za to koronę wielką. Szuka wyspy, której brakuje króla, albo chociaż kogoś, kto śmieje się z jego żartów.',
  'Units.bear.describe':
    'Ona idzie za pszczołami, pszczoły za kwiatami, a kwiaty rosną tutaj. Zostaw otwarty słoik miodu, a zostanie na zawsze.',
  'Units.elf.describe':
    'Gra tak cicho, że nasiona budzą się, żeby posłuchać. Nikt nie widział, jak przychodzi: jest tylko muzyka i nagle więcej kwiatów.',
  'Units.warlock.describe':
    'Przed podwieczorkiem zamieni żabę w księcia i z powrotem. Nie potrafi tylko jednego: znaleźć kapelusza, różdżki i księgi tego samego dnia.',
  'Units.troll.describe':
    'Pilnuje mostu, który zawalił się sto lat temu. Daj mu nowy, a zobaczysz, jak delikatnie umie trzymać za rękę.',
  'Units.knight.describe':
    'Walczył z dziewięcioma smokami i każdemu wysyła kartkę na święta. Teraz potrzebuje zamku z porządną stajnią.',
  'Units.hunter.describe':
    'Czyta tropy jak inni gazetę i wie, kto zjadł twoje jabłka. Nikomu nie powie, ale też ma ochotę na jedno.',
  'Units.centaur.describe':
    'Jedna jego połowa chce się ścigać z wiatrem, druga chce dokończyć książkę. Na twoich łąkach pogodzi obie.',
  'Units.gnomes.describe':
    'Jeden ma pomysł, drugi drabinę, a trzeci mówi, że to się nie uda. Razem naprawią wszystko oprócz własnych kłótni.',
  'Units.shark.describe':
    'Wyszedł na brzeg po lody i tak mu się spodobało, że został. Nie przejmuj się zębami: pokazuje je tylko z radości.',
};
