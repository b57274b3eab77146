/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Zagadka z nowszej wersji gry. Zaktualizuj ją, a się dowiesz!',

  'RudolfGuideWindow.title': 'Wymiana prezentów',
  'RudolfGuideWindow.description': 'Przynoś prezenty i bierz za nie skarby!',
  'RudolfGuideWindow.firstStage': 'Przeciągnij do niego trzy prezenty: im lepsze, tym więcej warte.',
  'RudolfGuideWindow.secondStage': 'Chwilkę poczekaj.',
  'RudolfGuideWindow.thirdStage': 'Odbierz, co ci się należy!',
};
