/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description':
    'Een raadsel uit een nieuwere versie van het spel. Werk het bij en kijk wat het is!',

  'RudolfGuideWindow.title': 'Cadeautjes ruilen',
  'RudolfGuideWindow.description': 'Breng cadeaus en krijg er schatten voor!',
  'RudolfGuideWindow.firstStage': 'Sleep drie cadeaus naar hem toe: hoe mooier, hoe meer ze tellen.',
  'RudolfGuideWindow.secondStage': 'Wacht even.',
  'RudolfGuideWindow.thirdStage': 'Pak wat je ervoor krijgt!',
};
