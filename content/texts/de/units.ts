/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description':
    'Ein Rätsel aus einer neueren Version des Spiels. Aktualisiere es, dann löst es sich!',

  'RudolfGuideWindow.title': 'Geschenketausch',
  'RudolfGuideWindow.description': 'Bring Geschenke, dafür gibt es Schätze!',
  'RudolfGuideWindow.firstStage': 'Zieh drei Geschenke zu ihm: Je besser, desto mehr zählen sie.',
  'RudolfGuideWindow.secondStage': 'Warte ein wenig.',
  'RudolfGuideWindow.thirdStage': 'Nimm, was du dafür bekommst!',
};
