/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Er zijn zo veel kinderen! Heb je cadeaus voor mijn slee?',
  'CustomersWindow.Text.xmgnome': 'Breng me dit, en je krijgt een nieuw onderdeel!',
  'CustomersWindow.Text.xmplane': 'Onderdeel kwijt? De kabouter maakt er een!',
  'CustomersWindow.Text.xmlamberjack': 'Geef me iets leuks, dan zaag ik planken voor je!',
  'CustomersWindow.Text.xmbridge': 'Planken, en cadeaus voor de bouwers. Dan groeit de brug!',

  'Tutorial.story_xmcookie_0.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Deze kratten zitten vol speelgoed. Stuur de klusser!',
  'Tutorial.story_xmcookie_0.step2': 'Drie uitsteekvormpjes worden een peperkoekman. Combineer ze!',
  'Tutorial.story_xmcookie_1.step1': 'Vier toverstokken! Blaas deze sneeuwwolken weg.',

  'Quest.find.title': 'Vind: %{name}',

  'moneyFogXmas1.name': 'Chocomelk\u00adhoekje',
  'moneyFogXmas2.name': 'Sneeuwbal\u00adheuvel',
  'moneyFogXmas3.name': 'De Warme Kachel',
  'moneyFogXmas4.name': 'Belletjes\u00adkaap',
  'moneyFogXmas5.name': 'Kaarsjes\u00adeiland',
  'moneyFogXmas6.name': 'Schaats\u00advijver',
  'moneyFogXmas7.name': 'Wantenrots',
  'moneyFogXmas8.name': 'Noorder\u00adlicht',
  'moneyFogXmas9.name': 'Suikerpiek',
  'moneyFogXmas10.name': 'Kaneelbaai',
  'moneyFogXmas11.name': 'Lantaarn\u00adeiland',
  'moneyFogXmas12.name': 'Sneeuwkoninginne\u00adtuin',
  'factory2FogXmas.name': 'Stal van Rudolf',
};
