/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Ceļojumu grāmata',
  'TravelBook.title.main': 'Mājas sala',
  'TravelBook.title.dragonia': 'Pūķu zeme',
  'TravelBook.title.rapunzel': 'Mākoņu dārzi',
  'TravelBook.title.rapunzel2': 'Zvaigžņu tornis',
  'TravelBook.soon': 'Jau drīz',
  Go: 'Ceļā!',
  Soon: 'Drīz',
  'TravelBook.soonTooltip': 'Ceļu uz turieni vēl meklē.',
  'TravelBook.current': 'Tu esi šeit',
  'TravelBook.message.welcome': 'Tevi gaida jauna pasaule!',
  'TravelBook.message.finished': 'Ceļojums beidzies. Nāc atvadīties!',
  'TravelBook.message.built': 'Tava ēka ir gatava.',
  'TravelBook.message.energy': 'Enerģijas atkal ir papilnam.',
  'TravelBook.message.keys.dragonia': 'Tavi pūķi savāca nūjiņas.',
  'TravelBook.message.keys.rapunzel': 'Pie torņa kāds tevi gaida.',
  'TravelBook.message.keys.rapunzel2': 'Mašīnas pie torņa gaida savas detaļas.',
  'TravelBookForce.dragonia': 'Man atrakstīja pūķis! Ver vaļā ceļojumu grāmatu, un aiziet!',
  'TravelBookForce.rapunzel': 'Augstu virs mākoņiem princis lūdz palīdzību! Atver ceļojumu grāmatu!',
  'TravelBookForce.rapunzel2':
    'Pie torņa kentaurs labo savas mašīnas, un bez tevis neiet! Atver ceļojumu grāmatu!',
  'ExpeditionProgressHint.remaining':
    '%{name}: tiec tālāk, un atvedīsi mājās vairāk! Atlikušās dienas: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: ceļojums beidzies. Nāc atvadīties!',
  'ExitExpeditionIcon.title': 'Mājās',
  'ExpeditionFinishWindow.text':
    'Kas par ceļojumu! Visiem te tevis pietrūks. Es sakravāšu tavas mantas, un tad brauksim mājās!',
};

/**
 * Not all of this belongs to the dragons: the wishes of the `rp` customers and the `Rapunzel.`
 * variants stand here too, so look here before adding such a key to the group below. The word in
 * `Customer.Exchange`, „Mainīt”, is quoted by the second stage of both the prince's and the
 * throne's guide in `guides.ts`, and must be changed in all three places. Counts of wands come
 * after a colon because a Latvian noun changes with its number: „vēl vajag nūjiņas: 1” and
 * „nūjiņas: 4” both read well, while a number set before the noun would need two forms.
 */
const dragonia = {
  'CustomersWindow.Title': 'Vēlmes',
  'CustomersWindow.Text.rpprince': 'Atnes man šo, un es tevi karaliski atalgošu!',
  'CustomersWindow.Text.rpthrone': 'Cienasts tronim – un varbūt kāds tajā apsēdīsies.',
  'CustomersWindow.Text.rpdoorway': 'Ar šo durvis pavērsies vēl mazliet.',
  'CustomersWindow.Text.rptrolley': 'Vagonetei trūkst detaļas.',
  'CustomersWindow.Text.rpcrane': 'Celtnim trūkst detaļas.',
  'CustomersWindow.Text.rppress': 'Presei trūkst dažu detaļu.',
  'CustomersWindow.Text.rptelescope': 'Vēl viena lēca, un mēs redzēsim zvaigznes!',
  'CustomersWindow.Text.rpcentaur': 'Materiālus, lūdzu! Es no tiem uztaisīšu detaļu.',
  'CustomersWindow.Text.rprapuncust': 'Mainīsimies?',
  'Customer.Ingredients': 'Vajag',
  'Customer.Orders': 'Pretī',
  'Customer.Exchange': 'Mainīt',

  'Tutorial.dragonia.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Trīs olas grib būt kopā. Apvieno tās!',
  'Tutorial.dragonia.step2': 'Pūķis! Viņš vāc nūjiņas. Pieskaries viņam!',
  'Tutorial.dragonia.step3': 'Četras nūjiņas! Šai miglai pietiks.',
  'Tutorial.dragonia.step4': 'Tur iekšā ir baļķi. Sūti strādnieku!',
  'Tutorial.dragonia.step5': 'Gatavs! Pieskaries un saņem baļķus.',
  'Tutorial.dragonia.step6': 'Jau aizelsies? Uzkur viņa uguni: šoreiz par velti!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Lai izklīdinātu šo miglu, vēl vajag nūjiņas: %{wands}. Meklē tepat un zem citas miglas!',
  'Rapunzel.DailyTask.33.Title': 'Pabeidz darbus, kas prasa enerģiju',
  'Rapunzel.DailyTask.28.Title': 'Iztukšo pūrlādes, skapjus un krūmus',
  'Rapunzel.DailyTask.43.Title': 'Izveido lietas, kas prasa enerģiju',
  'Rapunzel.Quest.build.title': 'Izveido: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Te nav ko būvēt. Labāk pārdod darbarīkus!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Lai izklīdinātu šo miglu, vēl vajag nūjiņas: %{wands}. Tās savāks tavi pūķi!',
  'Dragonia.Battle.notEnoughWands': 'Pūķi tev vāc nūjiņas. Vēl vajag: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Pieskaries zvaigznēm, pirms to izdara pūķis!',
  'moneyFogDragonia1.name': 'Kvēlojošā klints',
  'moneyFogDragonia2.name': 'Čaumalu terase',
  'moneyFogDragonia3.name': 'Svilpjošā arka',
  'moneyFogDragonia4.name': 'Laternu dzega',
  'moneyFogDragonia5.name': 'Zvīņu pļava',
  'moneyFogDragonia6.name': 'Dūmu grava',
  'moneyFogDragonia7.name': 'Jātnieka atpūta',
  'moneyFogDragonia8.name': 'Vara kāpnes',
  'moneyFogDragonia9.name': 'Viršu ligzda',
  'moneyFogDragonia10.name': 'Pērkona lakta',
  'moneyFogDragonia11.name': 'Senie dārgumi',
  'factory2FogDragonia.name': 'Bruņkaļu sala',
};

/**
 * Each step relies on the one before it. In the second tale one voice is found and tapped, then
 * another, and `step5` speaks of all three pieces, so its number must agree with what the player
 * holds by then. The opening sentence about coins and energy is the same in four Latvian first
 * steps: both here, `dragonia.step1` above and `dragonia2.step1` in `farmLessons.ts`. Reword them
 * together.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Kāds tur aizmirsis lelles. Ieskaties iekšā!',
  'Tutorial.rapunzel.step2': 'Gatavs! Pieskaries un paņem tās.',
  'Tutorial.rapunzel.step3': 'Princis tieši to gaidīja. Pieskaries viņam!',
  'Tutorial.rapunzel2.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Es tur iekšā dzirdu balsi. Ieskaties iekšā!',
  'Tutorial.rapunzel2.step2': 'Pieskaries un paskaties, kas tur ir!',
  'Tutorial.rapunzel2.step3': 'Un tur ir vēl viena balss! Ieskaties arī tur!',
  'Tutorial.rapunzel2.step4': 'Pieskaries vēlreiz.',
  'Tutorial.rapunzel2.step5': 'Saliec visas trīs kopā, un viņa pamodīsies!',
  'moneyFogRapunzel1.name': 'Rasas terase',
  'moneyFogRapunzel2.name': 'Lavandu stūrītis',
  'moneyFogRapunzel3.name': 'Saules pulksteņa dārzs',
  'moneyFogRapunzel4.name': 'Pāvu aleja',
  'moneyFogRapunzel5.name': 'Sudraba dzīvžogs',
};

/**
 * No key occurs in two of the groups, so the order of the spreads is free for now; a repeated key
 * would silently take the later text. With no annotation here, the type keeps the exact keys. In
 * the progress hints the world's name comes first, before a colon, so it can stay in its basic
 * form: with „Pūķu zeme” as name and 3 as remaining, the text starts „Pūķu zeme: tiec tālāk” and
 * ends „Atlikušās dienas: 3”. A sentence that put the name in its middle could call for another
 * case ending.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
