/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Diario di viaggio',
  'TravelBook.title.main': 'La tua isola',
  'TravelBook.title.dragonia': 'Terra dei draghi',
  'TravelBook.title.rapunzel': 'Giardini tra le nuvole',
  'TravelBook.title.rapunzel2': 'Torre delle stelle',
  'TravelBook.soon': 'In arrivo',
  Go: 'Vai',
  Soon: 'Presto',
  'TravelBook.soonTooltip': 'Stiamo ancora cercando la strada.',
  'TravelBook.current': 'Sei qui',
  'TravelBook.message.welcome': 'Un nuovo mondo ti aspetta!',
  'TravelBook.message.finished': 'Il viaggio è finito. Vieni a salutare tutti!',
  'TravelBook.message.built': 'Il tuo edificio è pronto.',
  'TravelBook.message.energy': 'La tua energia è di nuovo al massimo.',
  'TravelBook.message.keys.dragonia': 'I tuoi draghi hanno raccolto delle bacchette.',
  'TravelBook.message.keys.rapunzel': 'Alla torre c’è qualcuno che ti aspetta.',
  'TravelBook.message.keys.rapunzel2': 'Le macchine della torre aspettano i loro pezzi.',
  'TravelBookForce.dragonia': 'Mi ha scritto un drago! Apri il diario di viaggio, e buon volo!',
  'TravelBookForce.rapunzel': 'Lassù, sopra le nuvole, un principe chiede aiuto! Apri il diario di viaggio!',
  'TravelBookForce.rapunzel2':
    'Alla torre un centauro ripara le sue macchine, e ha bisogno di te! Apri il diario di viaggio!',
  'ExpeditionProgressHint.remaining':
    '%{name}: vai più lontano e porterai di più a casa! Giorni rimasti: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: il viaggio è finito. Vieni a salutare tutti!',
  'ExitExpeditionIcon.title': 'A casa',
  'ExpeditionFinishWindow.text':
    'Che viaggio! Qui mancherai a tutti. Ti preparo i bagagli, e poi si torna a casa!',
};

/**
 * Numbers stand after a colon, as in “Bacchette che mancano: %{wands}”, so the sentence reads
 * right for 1 as well as for 4 and needs no plural forms. “Scambia” in `Customer.Exchange` is
 * quoted word for word in guides.ts, in the second stage of both `rpprince_guide_window` and
 * `rpthrone_guide_window`; reword it here and those two must follow, or players are told to tap a
 * word they can't find. `Rapunzel.DailyTask.33.Title` leaves out the buildings that
 * `DailyTask.33.Title` names, which fits the line below it saying there are no building sites
 * here.
 */
const dragonia = {
  'CustomersWindow.Title': 'Desideri',
  'CustomersWindow.Text.rpprince': 'Portami queste cose, e ti ricompenserò da principe!',
  'CustomersWindow.Text.rpthrone': 'Una leccornia per il trono, e chissà che qualcuno non ci si sieda.',
  'CustomersWindow.Text.rpdoorway': 'Con queste cose la porta si apre un altro po’.',
  'CustomersWindow.Text.rptrolley': 'Al carrello manca un pezzo.',
  'CustomersWindow.Text.rpcrane': 'Alla gru manca un pezzo.',
  'CustomersWindow.Text.rppress': 'Alla pressa manca qualche pezzo.',
  'CustomersWindow.Text.rptelescope': 'Ancora una lente, e vedremo le stelle!',
  'CustomersWindow.Text.rpcentaur': 'Materiali, per favore! Ci faccio un pezzo di ricambio.',
  'CustomersWindow.Text.rprapuncust': 'Facciamo uno scambio?',
  'Customer.Ingredients': 'Richiesta',
  'Customer.Orders': 'In cambio',
  'Customer.Exchange': 'Scambia',

  'Tutorial.dragonia.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Tre uova vogliono stare insieme. Uniscile!',
  'Tutorial.dragonia.step2': 'Un drago! Raccoglie bacchette. Toccalo!',
  'Tutorial.dragonia.step3': 'Quattro bacchette! Bastano per questa nebbia.',
  'Tutorial.dragonia.step4': 'Là dentro c’è legname. Manda l’operaio!',
  'Tutorial.dragonia.step5': 'Fatto! Tocca lì e prendi il legname.',
  'Tutorial.dragonia.step6': 'Già senza fiato? Riaccendi la fiamma: stavolta è gratis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'La nebbia non si muove! Bacchette che mancano: %{wands}. Cercale qui in giro e sotto altra nebbia!',
  'Rapunzel.DailyTask.33.Title': 'Finisci lavori che costano energia',
  'Rapunzel.DailyTask.28.Title': 'Svuota bauli, armadi e cespugli',
  'Rapunzel.DailyTask.43.Title': 'Crea oggetti che costano energia',
  'Rapunzel.Quest.build.title': 'Crea: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Qui niente cantieri: meglio vendere gli attrezzi!',
  'Dragonia.Fog.clear.notEnoughWands':
    'La nebbia non si muove! Bacchette che mancano: %{wands}. Le raccolgono i tuoi draghi!',
  'Dragonia.Battle.notEnoughWands': 'I tuoi draghi raccolgono bacchette per te. Ne mancano: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Tocca le stelle prima dei draghi!',
  'moneyFogDragonia1.name': 'Rocca della brace',
  'moneyFogDragonia2.name': 'Terrazza dei gusci',
  'moneyFogDragonia3.name': 'Arco che fischia',
  'moneyFogDragonia4.name': 'Balza delle lanterne',
  'moneyFogDragonia5.name': 'Prato della muta',
  'moneyFogDragonia6.name': 'Conca del fumo',
  'moneyFogDragonia7.name': 'Sosta dei cavalieri',
  'moneyFogDragonia8.name': 'Scala di rame',
  'moneyFogDragonia9.name': 'Nido d’erica',
  'moneyFogDragonia10.name': 'Trespolo del tuono',
  'moneyFogDragonia11.name': 'Il vecchio tesoro',
  'factory2FogDragonia.name': 'Isola degli armaioli',
};

/**
 * The steps of a lesson lean on each other's grammar. In `Tutorial.rapunzel` the dolls of step 1
 * are “bambole”, feminine plural, so step 2 says “prendile” and step 3 “le aspettava”; a masculine
 * noun in step 1 would need changes in both. In `Tutorial.rapunzel2`, step 4 says “di nuovo lì”
 * and means the second place, shown in step 3, so these lines can't be reordered alone. Both first
 * steps open with the same sentence about going further as `Tutorial.dragonia.step1`, and it
 * should stay the same in each.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Qualcuno ha lasciato lì delle bambole. Guarda dentro!',
  'Tutorial.rapunzel.step2': 'Fatto! Tocca lì e prendile.',
  'Tutorial.rapunzel.step3': 'Il principe le aspettava. Toccalo!',
  'Tutorial.rapunzel2.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Sento una voce là dentro. Guarda dentro!',
  'Tutorial.rapunzel2.step2': 'Tocca lì, e guarda chi è!',
  'Tutorial.rapunzel2.step3': 'E lì c’è un’altra voce! Guarda anche lì!',
  'Tutorial.rapunzel2.step4': 'Tocca di nuovo lì.',
  'Tutorial.rapunzel2.step5': 'Mettile insieme tutte e tre, e lei si sveglia!',
  'moneyFogRapunzel1.name': 'Terrazza di rugiada',
  'moneyFogRapunzel2.name': 'Angolo della lavanda',
  'moneyFogRapunzel3.name': 'Giardino della meridiana',
  'moneyFogRapunzel4.name': 'Viale dei pavoni',
  'moneyFogRapunzel5.name': 'La siepe d’argento',
};

/**
 * The three objects are merged into one flat table, so the split above is only for the reader: a
 * key may sit in any of them, as the `Rapunzel.` lines in `dragonia` do, and the result is the
 * same. No key occurs twice now, so the order of the spreads has no effect. If one were added to
 * two objects, the later spread would win: a line in `rapunzel` would replace its namesake in
 * `book`. With no type annotation, the exported type keeps the exact key names.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
