/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Cuda wyspy',
  'LandmarkGuideWindow.description': 'Bohaterowie z daleka zostawiają po sobie coś wielkiego.',
  'LandmarkGuideWindow.firstStage': 'Złóż w całość bohatera wyprawy.',
  'LandmarkGuideWindow.secondStage': 'W\u00a0zamian dostajesz cudo!',
  'LandmarkGuideWindow.thirdStage': 'Kliknij je na wyspie, by wybrać inne.',

  'rpprince_guide_window.title': 'Materiały',
  'rpprince_guide_window.description': 'Ktoś tu o nich marzy.',
  'rpprince_guide_window.firstStage': 'Łącz, aż będzie komplet.',
  'rpprince_guide_window.secondStage': 'Kliknij tego, kto o\u00a0to prosi, a\u00a0potem „Wymień”.',
  'rpprince_guide_window.thirdStage': 'Połącz to, co dostaniesz!',

  'rpthrone_guide_window.title': 'Smakołyki',
  'rpthrone_guide_window.description': 'Tron za nimi przepada.',
  'rpthrone_guide_window.firstStage': 'Łącz, aż będzie komplet.',
  'rpthrone_guide_window.secondStage': 'Kliknij tron, a\u00a0potem „Wymień”.',
  'rpthrone_guide_window.thirdStage': 'Kawałek po kawałku ktoś ożywa!',

  'ImproverGuideWindow.description': 'Prezenty wychodzą stąd lepsze, niż weszły.',
  'ImproverGuideWindow.firstStage': 'Przeciągnij tu prezent.',
  'ImproverGuideWindow.secondStage': 'Chwilkę poczekaj.',
  'ImproverGuideWindow.thirdStage': 'Ale urósł!',

  'PortalGuideWindow.description': 'Najkrótsza droga do domu.',
  'PortalGuideWindow.firstStage': 'Przeciągnij tu kryształ albo Majstra.',
  'PortalGuideWindow.secondStage': 'Poczeka na ciebie na wyspie.',
  'PortalGuideWindow.thirdStage': 'Jutro brama znów się otworzy.',

  'ExpeditionWandsGuideWindow.title': 'Różdżki',
  'ExpeditionWandsGuideWindow.description': 'Tutaj magię zbierają bohaterowie.',
  'ExpeditionWandsGuideWindow.firstStage': 'Łącz bohaterów.',
  'ExpeditionWandsGuideWindow.secondStage': 'Kliknij bohaterów, by zabrać różdżki.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Przegoń mgłę!',

  'ExpeditionPassRulesWindow.title': 'Karnet',
  'ExpeditionPassRulesWindow.description': 'Liczy się każda gwiazdka.',
  'ExpeditionPassRulesWindow.firstStage': 'Łącz i buduj.',
  'ExpeditionPassRulesWindow.secondStage': 'Klikaj gwiazdki, by je zebrać.',
  'ExpeditionPassRulesWindow.thirdStage': 'Każdy szczebel to nagroda!',

  'PassRulesWindow.title': 'Karnet',
  'PassRulesWindow.description': 'Kto buduje, ten zbiera nagrody.',
  'PassRulesWindow.firstStage': 'Niech robotnicy budują.',
  'PassRulesWindow.secondStage': 'Klikaj gwiazdki, by je zebrać.',
  'PassRulesWindow.thirdStage': 'Każdy szczebel to nagroda!',

  'SalePassRulesWindow.title': 'Karnet',
  'SalePassRulesWindow.description': 'Za zakupy dostajesz kryształy.',
  'SalePassRulesWindow.firstStage': 'Kup coś na tych straganach.',
  'SalePassRulesWindow.secondStage': 'Klikaj kryształy, by je zebrać.',
  'SalePassRulesWindow.thirdStage': 'Każdy szczebel to nagroda!',

  'KrakenFeastGuideWindow.title': 'Święto krakenów',
  'KrakenFeastGuideWindow.description': 'Kto przegoni ich najwięcej?',
  'KrakenFeastGuideWindow.firstStage': 'Klikaj krakeny i\u00a0używaj różdżek.',
  'KrakenFeastGuideWindow.secondStage': 'Każdy niesie cię wyżej.',
  'KrakenFeastGuideWindow.thirdStage': 'Pierwsza trójka dostaje prezenty!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Święto',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Za pracę dostajesz punkty!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Łącz i\u00a0kończ prace, które wymagają czasu.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Każdy punkt niesie cię wyżej.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Pierwsza trójka dostaje prezenty!',
};
