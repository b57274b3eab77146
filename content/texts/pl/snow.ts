/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Tyle dzieci! Masz prezenty do moich sań?',
  'CustomersWindow.Text.xmgnome': 'Przynieś mi to, a\u00a0dostaniesz nową część!',
  'CustomersWindow.Text.xmplane': 'Brakuje jednej części. Skrzat ją zrobi!',
  'CustomersWindow.Text.xmlamberjack': 'Daj mi coś ładnego, a\u00a0natnę ci desek!',
  'CustomersWindow.Text.xmbridge': 'Deski i prezenty dla budowniczych, a most urośnie!',

  'Tutorial.story_xmcookie_0.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Te skrzynki są pełne zabawek. Poślij robotnika!',
  'Tutorial.story_xmcookie_0.step2': 'Z trzech foremek będzie piernikowy ludek. Połącz je!',
  'Tutorial.story_xmcookie_1.step1': 'Cztery różdżki! Rozwiej te śnieżne chmury.',

  'Quest.find.title': 'Znajdź: %{name}',

  'moneyFogXmas1.name': 'Kakaowy Kącik',
  'moneyFogXmas2.name': 'Górka Śnieżek',
  'moneyFogXmas3.name': 'Ciepły Piec',
  'moneyFogXmas4.name': 'Cypel Dzwonków',
  'moneyFogXmas5.name': 'Wyspa Świec',
  'moneyFogXmas6.name': 'Staw Łyżwiarzy',
  'moneyFogXmas7.name': 'Skała Rękawiczka',
  'moneyFogXmas8.name': 'Zorza Polarna',
  'moneyFogXmas9.name': 'Cukrowy Szczyt',
  'moneyFogXmas10.name': 'Cynamonowa Zatoka',
  'moneyFogXmas11.name': 'Wysepka Latarni',
  'moneyFogXmas12.name': 'Ogród Królowej Śniegu',
  'factory2FogXmas.name': 'Stajnia Rudolfa',
};
