/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Um mistério de uma versão mais nova do jogo. Atualize para descobrir!',

  'RudolfGuideWindow.title': 'A troca de presentes',
  'RudolfGuideWindow.description': 'Traga presentes e ganhe tesouros em troca!',
  'RudolfGuideWindow.firstStage': 'Arraste três presentes até ele: quanto melhores, mais valem.',
  'RudolfGuideWindow.secondStage': 'Espere um pouquinho.',
  'RudolfGuideWindow.thirdStage': 'Pegue seus tesouros!',
};
