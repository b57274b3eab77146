/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description':
    'Un misterio de una versión más nueva del juego. ¡Actualízalo para saber qué es!',

  'RudolfGuideWindow.title': 'Cambio de regalos',
  'RudolfGuideWindow.description': '¡Trae regalos y llévate tesoros!',
  'RudolfGuideWindow.firstStage': 'Arrastra tres regalos hasta él: cuanto mejores, más valen.',
  'RudolfGuideWindow.secondStage': 'Espera un poquito.',
  'RudolfGuideWindow.thirdStage': '¡Llévate lo que te da por ellos!',
};
