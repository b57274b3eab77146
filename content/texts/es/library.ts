/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Nivel %{level}',
  'UnitLibraryIcon.level.max': 'Nivel %{level} (máx.)',
  'Units.unknownHero.title': '¿Quién será?',
  'Units.unknownHero.details':
    'Alguien viene de camino a la isla. Combina lo que otros han dejado por ahí y sabrás quién es.',

  'Units.dwarf.describe':
    'Ya estaba aquí antes que la niebla, y no dejó de cocinar ni un solo día. Tráele su gorro y compartirá sus recetas.',
  'Units.king.describe':
    'Su reino era pequeño; su corona, no. Busca una isla que necesite un rey, o al menos a alguien que se ría de sus chistes.',
  'Units.bear.describe':
    'Ella sigue a las abejas, las abejas siguen a las flores, y las flores crecen aquí. Deja abierto un tarro de miel y se quedará para siempre.',
  'Units.elf.describe':
    'Toca tan bajito que las semillas se despiertan para escuchar. Nadie la ha visto llegar: suena la música y, de pronto, hay flores por todas partes.',
  'Units.warlock.describe':
    'Convierte una rana en príncipe, y otra vez en rana, antes de la merienda. Lo que no logra es encontrar su sombrero, su varita y su libro el mismo día.',
  'Units.troll.describe':
    'Guarda un puente que se cayó hace cien años. Dale uno nuevo y verás con qué delicadeza sabe dar la mano.',
  'Units.knight.describe':
    'Ha luchado contra nueve dragones, y a todos les manda una postal por Navidad. Ahora necesita un castillo con un buen establo.',
  'Units.hunter.describe':
    'Lee las huellas como otros leen el periódico, y sabe quién se comió tus manzanas. Jamás lo contará; pero querrá una para él.',
  'Units.centaur.describe':
    'Una mitad quiere echarle una carrera al viento; la otra, terminar su libro. En tus prados podría hacer las dos cosas.',
  'Units.gnomes.describe':
    'Uno tiene una idea, otro tiene una escalera, y otro dice que no va a funcionar. Juntos lo arreglan todo, menos sus peleas.',
  'Units.shark.describe':
    'Salió del mar por un helado y descubrió que aquí se está muy bien. No te asustes de sus dientes: solo los enseña cuando está contento.',
};
