/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Reisboek',
  'TravelBook.title.main': 'Thuiseiland',
  'TravelBook.title.dragonia': 'Drakenland',
  'TravelBook.title.rapunzel': 'Wolkentuinen',
  'TravelBook.title.rapunzel2': 'Sterrentoren',
  'TravelBook.soon': 'Binnenkort',
  Go: 'Op reis',
  Soon: 'Binnenkort',
  'TravelBook.soonTooltip': 'De weg erheen wordt nog verkend.',
  'TravelBook.current': 'Je bent hier',
  'TravelBook.message.welcome': 'Er wacht een nieuwe wereld op je!',
  'TravelBook.message.finished': 'De reis is voorbij. Kom afscheid nemen!',
  'TravelBook.message.built': 'Je gebouw is klaar.',
  'TravelBook.message.energy': 'Je zit weer vol energie.',
  'TravelBook.message.keys.dragonia': 'Je draken vonden toverstokken.',
  'TravelBook.message.keys.rapunzel': 'Bij de toren wacht er iemand op je.',
  'TravelBook.message.keys.rapunzel2': 'De machines wachten op onderdelen.',
  'TravelBookForce.dragonia': 'Ik heb post van een draak! Sla het reisboek open, en weg ben je!',
  'TravelBookForce.rapunzel': 'Hoog boven de wolken vraagt een prins om hulp! Open het reisboek!',
  'TravelBookForce.rapunzel2':
    'Bij de toren repareert een centaur zijn machines, en hij heeft je nodig! Open het reisboek!',
  'ExpeditionProgressHint.remaining':
    '%{name}: kom verder, dan neem je meer mee naar huis! Dagen te gaan: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: de reis is voorbij. Kom afscheid nemen!',
  'ExitExpeditionIcon.title': 'Naar huis',
  'ExpeditionFinishWindow.text':
    'Wat een reis! Iedereen hier zal je missen. Ik pak je spullen in, en dan gaan we naar huis!',
};

const dragonia = {
  'CustomersWindow.Title': 'Wensen',
  'CustomersWindow.Text.rpprince': 'Breng me dit, en ik beloon je vorstelijk!',
  'CustomersWindow.Text.rpthrone': 'Iets lekkers voor de troon, en wie weet gaat er iemand op zitten.',
  'CustomersWindow.Text.rpdoorway': 'Hiermee gaat de deur weer een stukje verder open.',
  'CustomersWindow.Text.rptrolley': 'De mijnkar mist een onderdeel.',
  'CustomersWindow.Text.rpcrane': 'De kraan mist een onderdeel.',
  'CustomersWindow.Text.rppress': 'De pers mist een paar onderdelen.',
  'CustomersWindow.Text.rptelescope': 'Nog één lens, en we kunnen de sterren zien!',
  'CustomersWindow.Text.rpcentaur': 'Bouwmateriaal, graag! Dan maak ik er een onderdeel van.',
  'CustomersWindow.Text.rprapuncust': 'Wil je met me ruilen?',
  'Customer.Ingredients': 'Gevraagd',
  'Customer.Orders': 'In ruil daarvoor',
  'Customer.Exchange': 'Ruilen',

  'Tutorial.dragonia.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Drie eieren die graag samen zijn. Combineer ze!',
  'Tutorial.dragonia.step2': 'Een draak! Hij verzamelt toverstokken. Tik hem aan!',
  'Tutorial.dragonia.step3': 'Vier toverstokken! Genoeg voor deze mist.',
  'Tutorial.dragonia.step4': 'Daar zit hout in. Stuur de klusser!',
  'Tutorial.dragonia.step5': 'Klaar! Tik erop voor je hout.',
  'Tutorial.dragonia.step6': 'Nu al buiten adem? Stook zijn vuur op: dit keer is het gratis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Voor deze mist heb je nog toverstokken nodig: %{wands}. Kijk rond, en ook onder andere mist!',
  'Rapunzel.DailyTask.33.Title': 'Maak klussen af die energie kosten',
  'Rapunzel.DailyTask.28.Title': 'Maak koffers, kasten en struiken leeg',
  'Rapunzel.DailyTask.43.Title': 'Maak dingen die energie kosten',
  'Rapunzel.Quest.build.title': 'Maak: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Hier bouwt niemand. Verkoop liever zijn gereedschap!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Voor deze mist heb je nog toverstokken nodig: %{wands}. Je draken verzamelen ze!',
  'Dragonia.Battle.notEnoughWands': 'Je draken verzamelen toverstokken voor je. Nog nodig: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Tik op de sterren voordat een draak het doet!',
  'moneyFogDragonia1.name': 'Sintelrots',
  'moneyFogDragonia2.name': 'Eierschaal\u00adterras',
  'moneyFogDragonia3.name': 'Fluitende Boog',
  'moneyFogDragonia4.name': 'Lantaarn\u00adrichel',
  'moneyFogDragonia5.name': 'Schubben\u00adweide',
  'moneyFogDragonia6.name': 'Rookdal',
  'moneyFogDragonia7.name': 'Ruiters\u00adrust',
  'moneyFogDragonia8.name': 'Koperen Trap',
  'moneyFogDragonia9.name': 'Heidenest',
  'moneyFogDragonia10.name': 'Donderpiek',
  'moneyFogDragonia11.name': 'De Oude Schat',
  'factory2FogDragonia.name': 'Smeden\u00adeiland',
};

/**
 * Two separate lessons, numbered from 1 under their own prefixes: rapunzel has three steps and
 * rapunzel2 has five. Their lines lean on the ones before, so they can't be reordered or reworded
 * alone: "ze" in rapunzel.step2 means the dolls of step1, and "nog eens" in rapunzel2.step4
 * repeats the tap asked for in step2. Both first steps open with the sentence about coins and
 * energy that also opens Tutorial.dragonia.step1, so a change to that wording has to be made in
 * each. The soft hyphens in the place names mark where a long compound may break, as in Lavendel
 * and hoekje.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Daar heeft iemand poppen laten liggen. Kijk er eens in!',
  'Tutorial.rapunzel.step2': 'Klaar! Tik erop om ze te pakken.',
  'Tutorial.rapunzel.step3': 'Hier heeft de prins op gewacht. Tik hem aan!',
  'Tutorial.rapunzel2.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Ik hoor daar een stem. Kijk er eens in!',
  'Tutorial.rapunzel2.step2': 'Tik erop en kijk wie het is!',
  'Tutorial.rapunzel2.step3': 'En daar is nog een stem! Kijk daar ook eens in!',
  'Tutorial.rapunzel2.step4': 'Tik er nog eens op.',
  'Tutorial.rapunzel2.step5': 'Combineer ze alle drie, dan wordt ze wakker!',
  'moneyFogRapunzel1.name': 'Dauwterras',
  'moneyFogRapunzel2.name': 'Lavendel\u00adhoekje',
  'moneyFogRapunzel3.name': 'Zonnewijzer\u00adtuin',
  'moneyFogRapunzel4.name': 'Pauwenlaan',
  'moneyFogRapunzel5.name': 'De Zilveren Heg',
};

/**
 * Spreading makes one flat table: the dots are part of each key and not a path, so a text is read
 * as texts['TravelBook.soon'] and not through nested objects. If two groups held the same key, the
 * later group would win, rapunzel over dragonia over book, and the compiler would not report it as
 * it does for a key repeated inside one literal. At present the three groups share no key, so
 * their order changes nothing. With no Record annotation here, the inferred type keeps the exact
 * key names, and a misspelled property read directly from this object fails to compile.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
