/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Un mistero da una versione più recente del gioco. Aggiorna per scoprirlo!',

  'RudolfGuideWindow.title': 'Lo scambio dei doni',
  'RudolfGuideWindow.description': 'Porta regali e ricevi tesori!',
  'RudolfGuideWindow.firstStage': 'Trascina da lui tre regali: più sono belli, più valgono.',
  'RudolfGuideWindow.secondStage': 'Aspetta un po’.',
  'RudolfGuideWindow.thirdStage': 'Ritira i tesori!',
};
