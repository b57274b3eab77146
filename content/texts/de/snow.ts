/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Es gibt so viele Kinder! Hast du Geschenke für meinen Schlitten?',
  'CustomersWindow.Text.xmgnome': 'Bring mir das hier, dann kriegst du ein neues Teil!',
  'CustomersWindow.Text.xmplane': 'Da fehlt ein Teil. Der Wichtel kann eins machen!',
  'CustomersWindow.Text.xmlamberjack': 'Gib mir was Schönes, dann säge ich dir Bretter!',
  'CustomersWindow.Text.xmbridge':
    'Bretter für die Brücke, Geschenke für die Bauleute, und schon wächst sie!',

  'Tutorial.story_xmcookie_0.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Diese Kisten sind voller Spielzeug. Schick den Arbeiter!',
  'Tutorial.story_xmcookie_0.step2': 'Aus drei Formen wird ein Lebkuchenmann. Verbinde sie!',
  'Tutorial.story_xmcookie_1.step1': 'Vier Zauberstäbe! Puste diese Schneewolken fort.',

  'Quest.find.title': 'Finden: %{name}',

  'moneyFogXmas1.name': 'Kakaoecke',
  'moneyFogXmas2.name': 'Schneeball\u00adhügel',
  'moneyFogXmas3.name': 'Der warme Ofen',
  'moneyFogXmas4.name': 'Glöckchen\u00adspitze',
  'moneyFogXmas5.name': 'Kerzeninsel',
  'moneyFogXmas6.name': 'Eislaufteich',
  'moneyFogXmas7.name': 'Fäustling\u00adfelsen',
  'moneyFogXmas8.name': 'Nordlichter',
  'moneyFogXmas9.name': 'Zuckergipfel',
  'moneyFogXmas10.name': 'Zimtbucht',
  'moneyFogXmas11.name': 'Laternen\u00adinsel',
  'moneyFogXmas12.name': 'Garten der Schnee\u00adkönigin',
  'factory2FogXmas.name': 'Rudolfs Stall',
};
