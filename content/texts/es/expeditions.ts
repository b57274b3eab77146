/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Libro de viajes',
  'TravelBook.title.main': 'Nuestra isla',
  'TravelBook.title.dragonia': 'Tierra de dragones',
  'TravelBook.title.rapunzel': 'Jardines en las nubes',
  'TravelBook.title.rapunzel2': 'Torre de las estrellas',
  'TravelBook.soon': 'Muy pronto',
  Go: 'Ir',
  Soon: 'Pronto',
  'TravelBook.soonTooltip': 'Todavía estamos explorando el camino.',
  'TravelBook.current': 'Estás aquí',
  'TravelBook.message.welcome': '¡Un mundo nuevo te espera!',
  'TravelBook.message.finished': 'El viaje ha terminado. ¡Ven a despedirte!',
  'TravelBook.message.built': 'Tu edificio está listo.',
  'TravelBook.message.energy': 'Vuelves a tener toda la energía.',
  'TravelBook.message.keys.dragonia': 'Tus dragones han reunido varitas.',
  'TravelBook.message.keys.rapunzel': 'Alguien te espera en la torre.',
  'TravelBook.message.keys.rapunzel2': 'Las máquinas de la torre esperan sus piezas.',
  'TravelBookForce.dragonia': '¡Me ha escrito un dragón! Abre el libro de viajes, ¡y\u00a0en marcha!',
  'TravelBookForce.rapunzel':
    '¡Un príncipe pide ayuda, muy por encima de las nubes! ¡Abre el libro de viajes!',
  'TravelBookForce.rapunzel2':
    '¡En la torre, un centauro repara sus máquinas y te necesita! ¡Abre el libro de viajes!',
  'ExpeditionProgressHint.remaining':
    '%{name}: ¡llega más lejos y te llevarás más a casa! Días que quedan: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: el viaje ha terminado. ¡Ven a despedirte!',
  'ExitExpeditionIcon.title': 'A casa',
  'ExpeditionFinishWindow.text':
    '¡Qué viaje! Aquí todos te van a extrañar. Déjame hacer tus maletas, ¡y\u00a0a casa!',
};

/**
 * Holds more than its name says: the customers' wishes and the keys starting with `Rapunzel.` are
 * here too, beside the dragons' own lessons and place names. A prefixed key is a separate entry
 * and replaces nothing by itself: `DailyTask.33.Title` in `dailyTasks.ts` speaks of building,
 * `Rapunzel.DailyTask.33.Title` only of finishing jobs that cost energy. `%{wands}` and `%{name}`
 * must keep their spelling in translation. The number of wands comes after a colon, so the
 * sentence reads well with 1 as with 4, and no noun has to agree with it.
 */
const dragonia = {
  'CustomersWindow.Title': 'Deseos',
  'CustomersWindow.Text.rpprince': '¡Tráeme esto y te recompensaré como a un rey!',
  'CustomersWindow.Text.rpthrone': 'Un capricho para el trono, y quizá alguien se siente en él.',
  'CustomersWindow.Text.rpdoorway': 'Con esto la puerta se abre un poco más.',
  'CustomersWindow.Text.rptrolley': 'A la vagoneta le falta una pieza.',
  'CustomersWindow.Text.rpcrane': 'A la grúa le falta una pieza.',
  'CustomersWindow.Text.rppress': 'A la prensa le faltan unas piezas.',
  'CustomersWindow.Text.rptelescope': '¡Una lente más y veremos las estrellas!',
  'CustomersWindow.Text.rpcentaur': '¡Materiales, por favor! Con ellos haré una pieza.',
  'CustomersWindow.Text.rprapuncust': '¿Hacemos un cambio?',
  'Customer.Ingredients': 'Se busca',
  'Customer.Orders': 'A cambio',
  'Customer.Exchange': 'Cambiar',

  'Tutorial.dragonia.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! Tres huevos quieren estar juntos. ¡Combínalos!',
  'Tutorial.dragonia.step2': '¡Un dragón! Reúne varitas. ¡Tócalo!',
  'Tutorial.dragonia.step3': '¡Cuatro varitas! Bastan para despejar esta niebla.',
  'Tutorial.dragonia.step4': 'Ahí dentro hay madera. ¡Manda al obrero!',
  'Tutorial.dragonia.step5': '¡Listo! Toca ahí y llévate la madera.',
  'Tutorial.dragonia.step6': '¿Ya sin aliento? Aviva su fuego: ¡esta vez es gratis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Para despejar esta niebla aún faltan varitas: %{wands}. ¡Busca por aquí y bajo otras nieblas!',
  'Rapunzel.DailyTask.33.Title': 'Terminar trabajos que cuestan energía',
  'Rapunzel.DailyTask.28.Title': 'Vaciar baúles, armarios y arbustos',
  'Rapunzel.DailyTask.43.Title': 'Hacer cosas que cuestan energía',
  'Rapunzel.Quest.build.title': 'Hacer: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Aquí no hay obras: mejor vende sus herramientas.',
  'Dragonia.Fog.clear.notEnoughWands':
    'Para despejar esta niebla aún faltan varitas: %{wands}. ¡Tus dragones las reúnen!',
  'Dragonia.Battle.notEnoughWands': 'Tus dragones reúnen varitas para ti. Aún faltan: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': '¡Toca las estrellas antes que los dragones!',
  'moneyFogDragonia1.name': 'Roca Ascua',
  'moneyFogDragonia2.name': 'Terraza Cascarón',
  'moneyFogDragonia3.name': 'El Arco Silbante',
  'moneyFogDragonia4.name': 'Cornisa del Farol',
  'moneyFogDragonia5.name': 'Prado de la Muda',
  'moneyFogDragonia6.name': 'Hondonada del Humo',
  'moneyFogDragonia7.name': 'Descanso del Jinete',
  'moneyFogDragonia8.name': 'Escalera de Cobre',
  'moneyFogDragonia9.name': 'Nido de Brezo',
  'moneyFogDragonia10.name': 'Atalaya del Trueno',
  'moneyFogDragonia11.name': 'El Viejo Tesoro',
  'factory2FogDragonia.name': 'Isla de los Armeros',
};

/**
 * Lessons for the gardens (three steps) and the tower (five), then five place names. In the tower,
 * steps 1 and 3 send the player to look inside, steps 2 and 4 have them tap, and step 5 joins what
 * was found, so the order has to stay. “Las tres partes” is fixed wording and must match what the
 * player really has to join. The opening sentence of both first steps is the same as in
 * `Tutorial.dragonia.step1`; reword one, and the other two need it as well. Titles and invitations
 * for these worlds are in `book`.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! Alguien se dejó muñecas ahí dentro. ¡Échale un vistazo!',
  'Tutorial.rapunzel.step2': '¡Listo! Toca ahí para sacarlas.',
  'Tutorial.rapunzel.step3': 'El príncipe esperaba justo esto. ¡Dale un toque!',
  'Tutorial.rapunzel2.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! Oigo una voz ahí dentro. ¡Échale un vistazo!',
  'Tutorial.rapunzel2.step2': '¡Toca ahí y mira quién es!',
  'Tutorial.rapunzel2.step3': '¡Y ahí se oye otra voz! ¡Mira ahí también!',
  'Tutorial.rapunzel2.step4': 'Toca ahí de nuevo.',
  'Tutorial.rapunzel2.step5': '¡Junta las tres partes y se despertará!',
  'moneyFogRapunzel1.name': 'Terraza del Rocío',
  'moneyFogRapunzel2.name': 'Rincón Lavanda',
  'moneyFogRapunzel3.name': 'Jardín del Reloj de Sol',
  'moneyFogRapunzel4.name': 'Paseo de los Pavos Reales',
  'moneyFogRapunzel5.name': 'El Seto de Plata',
};

export const texts = { ...book, ...dragonia, ...rapunzel };
