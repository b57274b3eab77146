/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Dno morza',
  'TravelBook.title.undersea2': 'Głębiny',
  'TravelBook.message.keys.undersea': 'Twoi nurkowie znaleźli różdżki.',
  'TravelBook.message.keys.undersea2': 'Twoi nurkowie są głodni.',

  'Units.searuins.stage1.name': 'Zatopiona świątynia',
  'Units.seaworker.stage2.name': 'Koralowy kilof',
  'Units.seaworker.stage5.name': 'Nurkujący robotnik',
  'Units.seaenergy.stage1.name': 'Iskrząca meduza',
  'Units.seaenergy.stage2.name': 'Węgorz w butelce',
  'Units.seaenergy.stage3.name': 'Słój błyskawic',

  'Undersea.Fog.clear.notEnoughWands':
    'Na te bąbelki brakuje ci jeszcze różdżek: %{wands}. Znajdują je twoi nurkowie!',
  'Undersea.Battle.notEnoughWands': 'Twoi nurkowie znajdują dla ciebie różdżki. Jeszcze brakuje: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Ośmiornica piratka',
  'Undersea.RudolfGuideWindow.description': 'Bierze to, co lubią piraci, a płaci skarbami.',
  'Undersea.RudolfGuideWindow.firstStage': 'Przeciągnij do niej kotwice, stery, lunety albo haki.',
  'Undersea.RudolfGuideWindow.secondStage': 'Liczy na ośmiu ramionach. To trochę trwa.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Odbierz swoją część skarbu!',
  'Undersea.ImproverGuideWindow.firstStage': 'Przeciągnij znalezisko do kuźni.',
  'Undersea.ImproverGuideWindow.secondStage': 'Niech się rozżarzy.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Każdy pirat ci pozazdrości!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Różdżki pod wodą',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Łącz rzeczy nurków.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Kliknij nurków, by zabrać różdżki.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Wypuść bąbelki w górę!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Święto pereł',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Za pracę dostajesz perły!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage':
    'Łącz i\u00a0kończ prace, które wymagają czasu.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Każda perła niesie cię wyżej.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Pierwsza trójka dostaje prezenty!',
  'Undersea.ExpeditionFeastWindow.title': 'Święto pereł',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Perły za twoją pracę',
  'Undersea.ExpeditionPassRulesWindow.title': 'Koral',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Łącz kraby, ryby i kogo tu jeszcze spotkasz.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Klikaj gwiazdki, by je zebrać.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Na każdym szczeblu koral dostaje nową ozdobę!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Zbierz więcej gwiazdek, a twój koral urośnie aż dotąd',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Truskawki i różdżki',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Łącz rzeczy nurków.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Nakarm nurków morskimi truskawkami.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Podziękują różdżkami!',
};

/**
 * Lessons for the two undersea journeys, six steps in the first and five in the second. Amounts
 * are written as words, not placeholders: step3 says "Cztery różdżki" and undersea2.step5 "Pięć
 * różdżek", so a different number of wands needs a new text, and the noun changes its form with
 * it. Liza is introduced by name in undersea.step2, and the second journey relies on that. The
 * opening sentence of both first steps also stands in snow.ts, so reword all three together.
 */
const lessons = {
  'TravelBookForce.undersea': 'List w butelce, prosto z dna morza! Otwórz księgę wypraw!',
  'TravelBookForce.undersea2': 'Coś świeci w głębinach! Otwórz księgę wypraw i wstrzymaj oddech!',
  'Tutorial.undersea.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Maska, fajka i mamy nurka. Połącz trzy!',
  'Tutorial.undersea.step2': 'Oto i Liza! Znajduje tu różdżki. Kliknij ją!',
  'Tutorial.undersea.step3': 'Cztery różdżki! Wypuść te bąbelki w górę.',
  'Tutorial.undersea.step4': 'Coś drepcze w tej wydmie. Poślij robotnika!',
  'Tutorial.undersea.step5': 'Gotowe! Kliknij tam i uważaj na szczypce.',
  'Tutorial.undersea.step6': 'Już brak powietrza? Napełnij jej butlę: tym razem gratis!',
  'Tutorial.undersea2.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Nurkowie wrócili! Najpierw połącz rzeczy Lizy.',
  'Tutorial.undersea2.step2': 'Przypłynęli głodni. Truskawki rosną nawet w głębinach: połącz je!',
  'Tutorial.undersea2.step3': 'Krzaczek, i to dojrzały! Kliknij go.',
  'Tutorial.undersea2.step4': 'Przeciągnij truskawkę do Lizy, a da ci różdżki!',
  'Tutorial.undersea2.step5': 'Pięć różdżek! Wypuść pierwsze bąbelki.',
};

/**
 * Names of the places under the sea, with the same key pattern as the snowy ones in snow.ts. The
 * number belongs to the key, so reordering the lines changes nothing, while swapping two names
 * moves them to other places. Each name is in its basic grammatical form, because a fixed string
 * cannot be inflected; it reads well alone or after a colon, as in "Znajdź: %{name}", but not in
 * the middle of a sentence that asks for another case.
 */
const islands = {
  'moneyFogUndersea1.name': 'Ławica Ostryg',
  'moneyFogUndersea2.name': 'Skała Syreny',
  'moneyFogUndersea3.name': 'Perłowy Ogród',
  'moneyFogUndersea4.name': 'Scena Syren',
  'moneyFogUndersea5.name': 'Plac Rozgwiazd',
  'moneyFogUndersea6.name': 'Zatopiony Dzwon',
  'moneyFogUndersea7.name': 'Koralowa Korona',
  'moneyFogUndersea8.name': 'Bursztynowa Kotlinka',
  'moneyFogUndersea9.name': 'Rafa Pieśni Wielorybów',
  'moneyFogUndersea10.name': 'Zgubiony Ładunek',
  'moneyFogUndersea11.name': 'Schowek Kapitana',
  'factory2FogUndersea.name': 'Mielizna Korsarzy',
};

/**
 * The three groups share no key today, so their order does not matter; should one repeat, islands
 * would win over lessons, and lessons over sayings, with no error. The place is marked in
 * different spots: at the end in TravelBook.title.undersea, in front in
 * Undersea.ExpeditionWandsGuideWindow.title, whose remainder is the plain key from guides.ts, and
 * inside the word in moneyFogUndersea1.name. Keep each spelling as it is, since the Record type
 * accepts any string as a key and a mistyped one would still compile.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
