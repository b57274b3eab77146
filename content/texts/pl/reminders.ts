/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'Wyspa za tobą tęskni',
    'Wszyscy o ciebie pytają',
    'Spokojny dzień na wyspie',
  ],
  'LocalPushes.LETS_PLAY': [
    'Pestka nastawiła czajnik. Wpadnij się rozejrzeć!',
    'Od twojej ostatniej wizyty coś tu wyrosło. Chcesz zobaczyć?',
    'Słońce świeci, łódki wróciły, a przy ognisku jest wolne miejsce.',
  ],
  'LocalPushes.LIVES.Title': ['Pełno energii!', 'Jak po dobrej drzemce'],
  'LocalPushes.LIVES': [
    'Cała energia wróciła. Dokąd idziemy najpierw?',
    'Rękawy w górę! Energii wystarczy na cały nowy zakątek wyspy.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Na koszt firmy!',
  'LocalPushes.FREE_CHEST': [
    'Na straganach jest dla ciebie nowy prezent.',
    'Na ladzie stoi darmowa skrzynia z twoim imieniem.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Pora na zbiory!', 'Dojrzałe i rumiane'],
  'LocalPushes.FRUIT_RIPE': [
    'Krzaczki uginają się od owoców. Weź koszyk!',
    'W ogrodzie coś słodko pachnie. Dojrzało!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Prezent z zamku',
  'LocalPushes.CASTLE_PRIZE': [
    'Bramy otwarte: twój zamek coś dla ciebie ma.',
    'Biją zamkowe dzwony. Prezent gotowy!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Podano do stołu!',
  'LocalPushes.ORDER_READY': [
    'Danie gotowe, i to jeszcze ciepłe.',
    'Kucharka dzwoni dzwoneczkiem: danie gotowe!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Gotowe!',
  'LocalPushes.TREE_CHOPPED': [
    'Twój robotnik oparł się na siekierze. Co ma robić dalej?',
    'Uprzątnięte! Zobacz, co było pod spodem.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Uwaga, świeżo malowane',
  'LocalPushes.BUILDING_BUILT': [
    'Twój budynek stoi. Przetniesz wstęgę?',
    'Ostatni gwóźdź wbity. Przyjdź obejrzeć nowy budynek!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Świeci!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Twoja magiczna roślina zakwitła.',
    'Magiczna roślina nuci sobie piosenkę. Można ją już zerwać.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'Kopalnia otwarta',
  'LocalPushes.MINI_GAME_PRIZE': 'Kurz już opadł. Kto wie, co dziś leży tam na dole?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Torby pełne!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Twoi bohaterowie więcej nie uniosą. Zobacz, co znaleźli!',
    'Bohaterowie zebrali, ile mogli. Pora wszystko rozpakować!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Klik!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Zamek odskoczył. Co jest w środku?',
    'Ta skrzynia jest już otwarta. Zajrzysz przed innymi?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Daleko od domu',
  'LocalPushes.EXPEDITION': [
    'Twoja wyprawa jeszcze trwa. Ruszamy dalej?',
    'Towarzysze czekają na ciebie na skraju mgły.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Droga wolna',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Twój robotnik na wyprawie skończył. Co ma robić dalej?',
  'LocalPushes.EXPEDITION_LIVES': 'Cała energia na wyprawę wróciła. Ruszamy dalej?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'List z daleka',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Na twojej wyprawie pod mgłą wciąż czeka kawałek lądu.',
    'Twoi towarzysze znaleźli ślady. Ciekawe, dokąd prowadzą?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Jedna gra dziennie',
  'LocalPushes.MINI_GAME': [
    'Dzisiejsza mała gra już czeka, a z nią nagroda.',
    'Masz minutkę? Gra dnia znowu jest otwarta!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Runda pełna złota',
  'LocalPushes.BONUS_ROUND': 'Twoja runda bonusowa znowu jest otwarta.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Szczęśliwy dzień?',
  'LocalPushes.LIVES_LOTTERY': 'Koło energii znowu można zakręcić.',
};
