/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Księga wypraw',
  'TravelBook.title.main': 'Twoja wyspa',
  'TravelBook.title.dragonia': 'Kraina smoków',
  'TravelBook.title.rapunzel': 'Ogrody w chmurach',
  'TravelBook.title.rapunzel2': 'Gwiezdna wieża',
  'TravelBook.soon': 'Już wkrótce',
  Go: 'W drogę!',
  Soon: 'Wkrótce',
  'TravelBook.soonTooltip': 'Wciąż szukamy tam drogi.',
  'TravelBook.current': 'Tu jesteś',
  'TravelBook.message.welcome': 'Czeka na ciebie nowy świat!',
  'TravelBook.message.finished': 'Wyprawa skończona. Wpadnij się pożegnać!',
  'TravelBook.message.built': 'Twój budynek już stoi.',
  'TravelBook.message.energy': 'Energia znów jest pełna.',
  'TravelBook.message.keys.dragonia': 'Twoje smoki nazbierały różdżek.',
  'TravelBook.message.keys.rapunzel': 'Ktoś czeka na ciebie przy wieży.',
  'TravelBook.message.keys.rapunzel2': 'Maszyny przy wieży czekają na części.',
  'TravelBookForce.dragonia': 'Smok napisał do mnie list! Otwórz księgę wypraw i w drogę!',
  'TravelBookForce.rapunzel': 'Wysoko nad chmurami książę prosi o pomoc! Otwórz księgę wypraw!',
  'TravelBookForce.rapunzel2': 'Przy wieży centaur naprawia maszyny i liczy na ciebie! Otwórz księgę wypraw!',
  'ExpeditionProgressHint.remaining':
    '%{name}: dotrzyj dalej, a przywieziesz więcej do domu! Pozostało dni: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: wyprawa skończona. Wpadnij się pożegnać!',
  'ExitExpeditionIcon.title': 'Do domu',
  'ExpeditionFinishWindow.text':
    'Co to była za wyprawa! Wszyscy tu będą za tobą tęsknić. Spakuję twoje rzeczy i wracamy do domu!',
};

const dragonia = {
  'CustomersWindow.Title': 'Życzenia',
  'CustomersWindow.Text.rpprince': 'Przynieś mi to, a\u00a0wynagrodzę cię po królewsku!',
  'CustomersWindow.Text.rpthrone': 'Coś pysznego na tron, a może ktoś na nim usiądzie.',
  'CustomersWindow.Text.rpdoorway': 'Dzięki temu drzwi trochę się uchylą.',
  'CustomersWindow.Text.rptrolley': 'Wózkowi brakuje części.',
  'CustomersWindow.Text.rpcrane': 'Dźwigowi brakuje części.',
  'CustomersWindow.Text.rppress': 'Prasie brakuje paru części.',
  'CustomersWindow.Text.rptelescope': 'Jeszcze jedna soczewka i zobaczymy gwiazdy!',
  'CustomersWindow.Text.rpcentaur': 'Poproszę materiały! Zrobię z nich część.',
  'CustomersWindow.Text.rprapuncust': 'Wymienisz się ze mną?',
  'Customer.Ingredients': 'Potrzebne',
  'Customer.Orders': 'W zamian',
  'Customer.Exchange': 'Wymień',

  'Tutorial.dragonia.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Trzy jaja chcą być razem. Połącz je!',
  'Tutorial.dragonia.step2': 'Smok! Zbiera różdżki. Kliknij go!',
  'Tutorial.dragonia.step3': 'Cztery różdżki! Na tę mgłę wystarczy.',
  'Tutorial.dragonia.step4': 'Tam w środku jest drewno. Poślij robotnika!',
  'Tutorial.dragonia.step5': 'Gotowe! Kliknij i zabierz drewno.',
  'Tutorial.dragonia.step6': 'Już zadyszka? Rozpal jego ogień: tym razem gratis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Na tę mgłę brakuje ci jeszcze różdżek: %{wands}. Szukaj wokół i\u00a0pod inną mgłą!',
  'Rapunzel.DailyTask.33.Title': 'Rób to, co kosztuje energię',
  'Rapunzel.DailyTask.28.Title': 'Opróżnij kufry, szafy i krzewy',
  'Rapunzel.DailyTask.43.Title': 'Zrób rzeczy, które kosztują energię',
  'Rapunzel.Quest.build.title': 'Zrób: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Nikt tu nie buduje. Lepiej sprzedaj narzędzia!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Na tę mgłę brakuje ci jeszcze różdżek: %{wands}. Zbierają je twoje smoki!',
  'Dragonia.Battle.notEnoughWands': 'Twoje smoki zbierają dla ciebie różdżki. Jeszcze brakuje: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Klikaj gwiazdki, zanim zrobi to smok!',
  'moneyFogDragonia1.name': 'Skała Żaru',
  'moneyFogDragonia2.name': 'Taras ze Skorupek',
  'moneyFogDragonia3.name': 'Gwiżdżący Łuk',
  'moneyFogDragonia4.name': 'Półka Latarni',
  'moneyFogDragonia5.name': 'Łąka Gubionych Łusek',
  'moneyFogDragonia6.name': 'Dymna Kotlinka',
  'moneyFogDragonia7.name': 'Postój Jeźdźców',
  'moneyFogDragonia8.name': 'Miedziane Schody',
  'moneyFogDragonia9.name': 'Gniazdo we Wrzosach',
  'moneyFogDragonia10.name': 'Grzęda Gromów',
  'moneyFogDragonia11.name': 'Stary Skarbiec',
  'factory2FogDragonia.name': 'Wyspa Płatnerzy',
};

/**
 * The steps refer back to each other and make sense only in their numbered order. In `rapunzel`,
 * „zabierz je” in step2 means the dolls named in step1. In `rapunzel2`, step3 speaks of a second
 * voice because step1 has announced the first, step4 says „znowu” because step2 has already asked
 * for a click, and step5 joins the three. Moving or dropping one step means rewording its
 * neighbours. Both step1 texts open with the same promise of more coins and energy as
 * `Tutorial.dragonia.step1`, so a new wording belongs in each of them.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Ktoś zostawił tam lalki. Zajrzyj do środka!',
  'Tutorial.rapunzel.step2': 'Gotowe! Kliknij tam i zabierz je.',
  'Tutorial.rapunzel.step3': 'Książę na to czekał. Kliknij go!',
  'Tutorial.rapunzel2.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Słyszę tam jakiś głos. Zajrzyj do środka!',
  'Tutorial.rapunzel2.step2': 'Kliknij tam i zobacz, kto to!',
  'Tutorial.rapunzel2.step3': 'A tam słychać drugi głos! Zajrzyj i tam!',
  'Tutorial.rapunzel2.step4': 'Kliknij tam znowu.',
  'Tutorial.rapunzel2.step5': 'Połącz całą trójkę, a ona się obudzi!',
  'moneyFogRapunzel1.name': 'Taras Rosy',
  'moneyFogRapunzel2.name': 'Lawendowy Kącik',
  'moneyFogRapunzel3.name': 'Ogród z Zegarem',
  'moneyFogRapunzel4.name': 'Pawia Aleja',
  'moneyFogRapunzel5.name': 'Srebrny Żywopłot',
};

/**
 * The split into three objects ends here: callers see one flat set of keys, so an entry may move
 * from one object to another without changing the result. No key occurs twice among them; if one
 * did, the last spread would win without a complaint, so a `Go` added to `rapunzel` would replace
 * „W drogę!” from `book`. The short keys `Go` and `Soon` run that risk most, having no window name
 * in front. With no type annotation the exact keys stay in the type, and reading a misspelt one
 * directly from `texts` fails to compile.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
