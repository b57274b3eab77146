/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['Salai tevis pietrūkst', 'Visi prasa pēc tevis', 'Klusa diena uz salas'],
  'LocalPushes.LETS_PLAY': [
    'Madara uzlikusi tējkannu. Ienāc un apskaties, kas jauns!',
    'Kopš tavas pēdējās reizes te kaut kas ir izaudzis. Gribi redzēt?',
    'Saule spīd, laivas ir krastā, un pie ugunskura ir brīva vieta.',
  ],
  'LocalPushes.LIVES.Title': ['Spēki atgūti!', 'Kārtīga atpūta'],
  'LocalPushes.LIVES': [
    'Visa tava enerģija ir atgriezusies. Kurp vispirms?',
    'Atrotām piedurknes! Enerģijas pietiks veselam jaunam salas stūrim.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Saimnieks izmaksā!',
  'LocalPushes.FREE_CHEST': [
    'Bodītēs tev ir jauna dāvana.',
    'Uz letes stāv lāde par velti, un uz tās ir tavs vārds.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Ražas laiks!', 'Apaļi un gatavi'],
  'LocalPushes.FRUIT_RIPE': [
    'Tavi krūmi ir pilni augļu. Ņem līdzi grozu!',
    'Dārzā kaut kas saldi smaržo. Laiks plūkt!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Dāvana no pils',
  'LocalPushes.CASTLE_PRIZE': [
    'Vārti ir vaļā: pils tev kaut ko sagatavojusi.',
    'Pilī zvana zvani. Dāvana ir gatava!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Lūdzu pie galda!',
  'LocalPushes.ORDER_READY': ['Ēdiens ir gatavs un vēl silts.', 'Pavāre šķindina zvaniņu: ēdiens ir gatavs!'],
  'LocalPushes.TREE_CHOPPED.Title': 'Gatavs!',
  'LocalPushes.TREE_CHOPPED': [
    'Tavs strādnieks atspiedies uz cirvja. Ko viņam darīt tālāk?',
    'Viss novākts! Nāc apskatīt, kas bija apakšā.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Krāsa vēl nav nožuvusi',
  'LocalPushes.BUILDING_BUILT': [
    'Tava ēka ir pabeigta. Vai pārgriezīsi lenti?',
    'Pēdējā nagla iedzīta. Nāc apskatīt savu jauno ēku!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Tas mirdz!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Tavs burvju augs ir uzziedējis.',
    'Burvju augs dungo dziesmiņu. Laiks to plūkt.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'Raktuves ir vaļā',
  'LocalPushes.MINI_GAME_PRIZE': 'Putekļi nosēdušies. Kas zina, kas tur lejā šodien slēpjas?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Somas pilnas!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Tavi varoņi vairāk nevar panest. Nāc apskatīt, ko viņi atraduši!',
    'Varoņi savākuši visu, ko varēja. Laiks izkravāties!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Klikš!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Slēdzene ir atlekusi vaļā. Kas tur iekšā?',
    'Tā lāde nu ir vaļā. Skatīsies, kamēr neviens cits nav ielūkojies?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Tālu no mājām',
  'LocalPushes.EXPEDITION': [
    'Tavs ceļojums vēl nav galā. Dosimies tālāk?',
    'Tavi ceļabiedri gaida miglas malā.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Ceļš ir brīvs',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Tavs strādnieks ceļojumā ir pabeidzis. Ko viņam darīt tālāk?',
  'LocalPushes.EXPEDITION_LIVES': 'Visa ceļojuma enerģija ir atgriezusies. Dodamies tālāk?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Vēstule no tālienes',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Tavā ceļojumā zem miglas vēl slēpjas zeme.',
    'Ceļabiedri atraduši pēdas. Kurp gan tās ved?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Spēle katrai dienai',
  'LocalPushes.MINI_GAME': [
    'Šodienas mazā spēle gaida, un tās balva arī.',
    'Ir brīva minūte? Tava dienas spēle atkal ir atvērta!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Kārta, pilna zelta',
  'LocalPushes.BONUS_ROUND': 'Tava papildu kārta atkal ir atvērta.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Šodien veiksies?',
  'LocalPushes.LIVES_LOTTERY': 'Enerģijas rats ir gatavs griezties vēlreiz.',
};
