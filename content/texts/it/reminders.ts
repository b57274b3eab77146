/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'Manchi all’isola',
    'Tutti chiedono di te',
    'Una giornata tranquilla sull’isola',
  ],
  'LocalPushes.LETS_PLAY': [
    'Nocciola ha messo su la moka. Vieni a fare un giro!',
    'Da quando manchi è spuntato qualcosa di nuovo. Vuoi vederlo?',
    'C’è il sole, le barche sono in porto, e accanto al fuoco c’è posto.',
  ],
  'LocalPushes.LIVES.Title': ['Pieno di energia!', 'Che bella dormita'],
  'LocalPushes.LIVES': [
    'La tua energia è di nuovo al massimo. Da dove cominciamo?',
    'Su le maniche! C’è energia per un intero angolo nuovo dell’isola.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Offre la casa!',
  'LocalPushes.FREE_CHEST': [
    'Ai banchi dell’isola c’è un nuovo regalo per te.',
    'Sul banco c’è un forziere gratis, con sopra il tuo nome.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Tempo di raccolto!', 'Matura al punto giusto'],
  'LocalPushes.FRUIT_RIPE': [
    'I tuoi cespugli sono carichi di frutta. Porta un cestino!',
    'In giardino c’è un profumo dolce. È ora di cogliere!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Un regalo dal castello',
  'LocalPushes.CASTLE_PRIZE': [
    'Le porte sono aperte: il tuo castello ha qualcosa per te.',
    'Suonano le campane del castello. Il suo regalo è pronto!',
  ],
  'LocalPushes.ORDER_READY.Title': 'È pronto! A tavola!',
  'LocalPushes.ORDER_READY': [
    'Il piatto è pronto, e ancora caldo.',
    'Drin! La cuoca suona il campanello: si mangia!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Fatto!',
  'LocalPushes.TREE_CHOPPED': [
    'Il tuo operaio si riposa appoggiato all’ascia. Che cosa gli fai fare adesso?',
    'Tutto sgombro! Vieni a vedere che cosa c’era sotto.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Vernice fresca',
  'LocalPushes.BUILDING_BUILT': [
    'Il tuo edificio è finito. Lo tagli tu il nastro?',
    'Anche l’ultimo chiodo è al suo posto. Vieni a vedere il nuovo edificio!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Si illumina!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'La tua pianta magica è in fiore.',
    'La pianta magica canticchia una canzoncina. Si può cogliere!',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'La miniera è aperta',
  'LocalPushes.MINI_GAME_PRIZE': 'La polvere si è posata. Chissà che cosa c’è oggi laggiù…',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Sacche piene!',
  'LocalPushes.PUMPKIN_RIPE': [
    'I tuoi eroi non riescono a portare altro. Vieni a vedere che cosa hanno trovato!',
    'Gli eroi hanno raccolto tutto quello che potevano. È ora di disfare le sacche!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Clic!',
  'LocalPushes.UNITLOCK_OPEN': [
    'Il lucchetto è scattato. Che cosa ci sarà dentro?',
    'Quel forziere ora è aperto. Vuoi dare la prima sbirciata?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Lontano da casa',
  'LocalPushes.EXPEDITION': [
    'Il tuo viaggio non è ancora finito. Ripartiamo?',
    'I tuoi compagni ti aspettano dove comincia la nebbia.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Via libera',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Il tuo operaio in viaggio ha finito. Che cosa gli fai fare adesso?',
  'LocalPushes.EXPEDITION_LIVES': 'L’energia per il viaggio è di nuovo al massimo. Proseguiamo?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Una lettera da lontano',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Nel tuo viaggio c’è ancora terra sotto la nebbia.',
    'I tuoi compagni hanno trovato delle orme. Dove porteranno?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Un gioco al giorno',
  'LocalPushes.MINI_GAME': [
    'Il giochino di oggi ti aspetta, e il suo premio pure.',
    'Hai un minuto? Il tuo gioco del giorno è di nuovo aperto!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Un giro pieno d’oro',
  'LocalPushes.BONUS_ROUND': 'Il tuo giro bonus è di nuovo aperto.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Giornata fortunata?',
  'LocalPushes.LIVES_LOTTERY': 'La ruota dell’energia è pronta per un altro giro.',
};
