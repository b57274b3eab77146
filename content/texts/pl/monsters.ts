/** Battles with wands. */
export const texts = {
  'Battle.info.regularPrize': 'Walcz',
  'Battle.info.bonusPrize': 'Lepsza nagroda',
  'Battle.notEnoughWands': 'Różdżki dostajesz za zamówienia! Jeszcze brakuje: %{wands}',

  'WandsGuideWindow.title': 'Różdżki',
  'WandsGuideWindow.description': 'Dostajesz je za zamówienia, a mgła się ich boi.',
  'WandsGuideWindow.firstStage': 'Łącz różdżki.',
  'WandsGuideWindow.secondStage': 'Kliknij je, by zebrać ich magię.',
  'WandsGuideWindow.thirdStage': 'Przegoń mgłę!',
};
