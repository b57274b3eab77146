/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'La isla te extraña',
    'Todos preguntan por ti',
    'Un día tranquilo en la isla',
  ],
  'LocalPushes.LETS_PLAY': [
    'Avellana ha puesto el agua para el té. ¡Ven a dar una vuelta!',
    'Desde que te fuiste ha crecido algo nuevo. ¿Quieres verlo?',
    'Hace sol, las barcas han vuelto y hay sitio junto al fuego.',
  ],
  'LocalPushes.LIVES.Title': ['¡Energía al máximo!', 'Con las pilas cargadas'],
  'LocalPushes.LIVES': [
    'Vuelves a tener toda tu energía. ¿Adónde vamos primero?',
    '¡Manos a la obra! Hay energía para un rincón entero de la isla.',
  ],
  'LocalPushes.FREE_CHEST.Title': '¡Invita la casa!',
  'LocalPushes.FREE_CHEST': [
    'En los puestos hay un regalo nuevo para ti.',
    'En el mostrador hay un cofre gratis, y lleva tu nombre.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['¡A\u00a0cosechar!', 'Madura y redondita'],
  'LocalPushes.FRUIT_RIPE': [
    'Tus plantas están cargadas de fruta. ¡Trae una cesta!',
    'En el huerto algo huele dulce. ¡Ya está maduro!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Regalo del castillo',
  'LocalPushes.CASTLE_PRIZE': [
    'Las puertas están abiertas: tu castillo tiene algo para ti.',
    'Suenan las campanas del castillo. ¡Su regalo está listo!',
  ],
  'LocalPushes.ORDER_READY.Title': '¡A\u00a0la mesa!',
  'LocalPushes.ORDER_READY': [
    'El plato está listo, y todavía calentito.',
    'La cocinera toca su campanita: ¡a comer!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': '¡Listo!',
  'LocalPushes.TREE_CHOPPED': [
    'Tu obrero descansa apoyado en el hacha. ¿Qué hace ahora?',
    '¡Todo despejado! Ven a ver qué había debajo.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Recién pintado',
  'LocalPushes.BUILDING_BUILT': [
    'Tu edificio está terminado. ¿Cortas tú la cinta?',
    'Ya está puesto el último clavo. ¡Ven a ver tu nuevo edificio!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': '¡Cómo brilla!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Tu planta mágica está en flor.',
    'La planta mágica tararea una cancioncita. Ya puedes recogerla.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'La mina está abierta',
  'LocalPushes.MINI_GAME_PRIZE': 'El polvo se ha posado. ¿Quién sabe qué habrá hoy ahí abajo?',
  'LocalPushes.PUMPKIN_RIPE.Title': '¡Bolsas llenas!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Tus héroes ya no pueden cargar más. ¡Ven a ver lo que han encontrado!',
    'Los héroes han reunido todo lo que podían. ¡Hora de vaciar las bolsas!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': '¡Clic!',
  'LocalPushes.UNITLOCK_OPEN': [
    'El candado ha saltado. ¿Qué habrá dentro?',
    'Ese cofre ya está abierto. ¿Miras tú primero?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Lejos de casa',
  'LocalPushes.EXPEDITION': [
    'Tu viaje aún no ha terminado. ¿Seguimos?',
    'Tus compañeros te esperan al borde de la niebla.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Camino despejado',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Tu obrero ha terminado en el viaje. ¿Qué hace ahora?',
  'LocalPushes.EXPEDITION_LIVES': 'Vuelves a tener toda la energía del viaje. ¿Seguimos?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Carta desde lejos',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Bajo la niebla de tu viaje todavía queda tierra.',
    'Tus compañeros han encontrado huellas. ¿Adónde llevarán?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Un juego al día',
  'LocalPushes.MINI_GAME': [
    'El jueguito de hoy te espera, y su premio también.',
    '¿Tienes un minuto? ¡Tu juego del día está abierto otra vez!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Una ronda llena de oro',
  'LocalPushes.BONUS_ROUND': 'Tu ronda extra está abierta otra vez.',
  'LocalPushes.LIVES_LOTTERY.Title': '¿Hoy es tu día de suerte?',
  'LocalPushes.LIVES_LOTTERY': 'La ruleta de energía está lista para otro giro.',
};
