/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Mijn slee is leeg! Wat moet ik nu naar de kinderen brengen?',
  'CustomersWindow.Text.xmgnome': 'Breng me deze, en je krijgt een nieuw onderdeel!',
  'CustomersWindow.Text.xmplane': 'Er ontbreekt een onderdeel. De kabouter maakt het!',
  'CustomersWindow.Text.xmlamberjack': 'Geef me iets leuks, dan zaag ik planken voor je!',
  'CustomersWindow.Text.xmbridge': 'Planken, en cadeaus voor de bouwers. Dan groeit hij!',

  'Tutorial.story_xmcookie_0.step1': 'Deze kratten zitten vol speelgoed. Stuur de klusser!',
  'Tutorial.story_xmcookie_0.step2': 'Drie uitsteekvormpjes worden een peperkoekman. Combineer ze!',
  'Tutorial.story_xmcookie_1.step1': 'Vier toverstokken! Blaas deze sneeuwwolken weg.',

  'Quest.find.title': 'Vind: %{name}',

  'moneyFogXmas1.name': 'Chocomelkhoekje',
  'moneyFogXmas2.name': 'Sneeuwbalheuvel',
  'moneyFogXmas3.name': 'De Warme Kachel',
  'moneyFogXmas4.name': 'Belletjeskaap',
  'moneyFogXmas5.name': 'Kaarsjeseiland',
  'moneyFogXmas6.name': 'Schaatsvijver',
  'moneyFogXmas7.name': 'Wantenrots',
  'moneyFogXmas8.name': 'Noorderlicht',
  'moneyFogXmas9.name': 'Suikerpiek',
  'moneyFogXmas10.name': 'Kaneelbaai',
  'moneyFogXmas11.name': 'Lantaarneiland',
  'moneyFogXmas12.name': 'Sneeuwkoninginnetuin',
  'factory2FogXmas.name': 'Stal van Rudolf',
};
