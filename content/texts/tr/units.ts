/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Oyunun yeni sürümünden gelmiş bir sır. Güncelle de öğren!',

  'RudolfGuideWindow.title': 'Hediye takası',
  'RudolfGuideWindow.description': 'Hediye getir, karşılığında hazine al!',
  'RudolfGuideWindow.firstStage': 'Ona üç hediye sürükle: ne kadar iyiyse o kadar değerli.',
  'RudolfGuideWindow.secondStage': 'Biraz bekle.',
  'RudolfGuideWindow.thirdStage': 'Karşılığını al!',
};
