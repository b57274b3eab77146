/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Zeebodem',
  'TravelBook.title.undersea2': 'Diepzee',
  'TravelBook.message.keys.undersea': 'Je duikers vonden toverstokken.',
  'TravelBook.message.keys.undersea2': 'Je duikers hebben trek.',

  'Units.searuins.stage1.name': 'Gezonken tempel',
  'Units.seaworker.stage2.name': 'Koralen houweel',
  'Units.seaworker.stage5.name': 'Duikende klusser',
  'Units.seaenergy.stage1.name': 'Schokkende kwal',
  'Units.seaenergy.stage2.name': 'Sidderaal in een fles',
  'Units.seaenergy.stage3.name': 'Pot vol bliksem',

  'Undersea.Fog.clear.notEnoughWands':
    'Voor deze bubbels heb je nog toverstokken nodig: %{wands}. Je duikers vinden ze!',
  'Undersea.Battle.notEnoughWands': 'Je duikers vinden toverstokken voor je. Nog nodig: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'De piratenoctopus',
  'Undersea.RudolfGuideWindow.description': 'Hij is dol op piratenspullen en betaalt met schatten.',
  'Undersea.RudolfGuideWindow.firstStage': 'Sleep ankers, stuurwielen, kijkers of haken naar hem toe.',
  'Undersea.RudolfGuideWindow.secondStage': 'Hij telt op acht armen. Dat duurt even.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Pak jouw deel van de schat!',
  'Undersea.ImproverGuideWindow.firstStage': 'Sleep een vondst naar de smidse.',
  'Undersea.ImproverGuideWindow.secondStage': 'Laat hem gloeien.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Daar is elke piraat jaloers op!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Toverstokken in zee',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Combineer de spullen van een duiker.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Tik je duikers aan voor hun toverstokken.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Laat de bubbels opstijgen!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Het parelfeest',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Wie aanpakt, verdient parels!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Combineer, en doe klussen die tijd kosten.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Elke parel brengt je hoger.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'De eerste drie krijgen cadeaus!',
  'Undersea.ExpeditionFeastWindow.title': 'Parelfeest',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Parels voor je werk',
  'Undersea.ExpeditionPassRulesWindow.title': 'Het koraal',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Combineer krabben, vissen en wie hier nog meer woont.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Tik op de sterren om ze te pakken.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Bij elk level krijgt je koraal een nieuw sieraad!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Verzamel meer sterren, dan groeit je koraal tot hier',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Aardbeien en toverij',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Combineer de spullen van een duiker.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Voer je duikers zee-aardbeien.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Ze bedanken je met toverstokken!',
};

/**
 * Steps count from 1 without a gap, six for `undersea` and five for `undersea2`, and each sentence
 * leans on the one before: step4 of `undersea2` drags a strawberry that step3 has just had picked.
 * The wand counts are written out as words, four in `Tutorial.undersea.step3` and five in
 * `Tutorial.undersea2.step5`, unlike the `%{wands}` placeholder used in `sayings`. If the lesson
 * hands out another number, the text has to be changed by hand. The opening sentence of both step1
 * texts also begins the first lessons of the snow and haunted villages, so reword it in all of
 * them together.
 */
const lessons = {
  'TravelBookForce.undersea': 'Flessenpost, helemaal van de zeebodem! Open het reisboek!',
  'TravelBookForce.undersea2': 'Er gloeit iets in de diepte! Open het reisboek, en houd je adem in!',
  'Tutorial.undersea.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Een duikbril maakt nog geen duiker. Drie wel: combineer ze!',
  'Tutorial.undersea.step2': 'Daar is ze! Ze vindt hier toverstokken. Tik haar aan!',
  'Tutorial.undersea.step3': 'Vier toverstokken! Genoeg om deze bubbels te laten opstijgen.',
  'Tutorial.undersea.step4': 'Er scharrelt iets in dat duin. Stuur de klusser!',
  'Tutorial.undersea.step5': 'Klaar! Tik erop, en pas op voor de scharen.',
  'Tutorial.undersea.step6': 'Nu al geen lucht meer? Vul haar fles: dit keer is het gratis!',
  'Tutorial.undersea2.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Onze duikers zijn terug! Combineer de spullen van de eerste.',
  'Tutorial.undersea2.step2': 'Ze komen met honger. Zelfs hier groeien aardbeien: combineer ze!',
  'Tutorial.undersea2.step3': 'Een struik, en hij is rijp! Tik erop.',
  'Tutorial.undersea2.step4': 'Sleep een aardbei naar de duikster, en ze geeft je toverstokken!',
  'Tutorial.undersea2.step5': 'Vijf toverstokken! Laat de eerste bubbels opstijgen.',
};

const islands = {
  'moneyFogUndersea1.name': 'Oesterbank',
  'moneyFogUndersea2.name': 'Zeemeermin\u00adrots',
  'moneyFogUndersea3.name': 'Pareltuin',
  'moneyFogUndersea4.name': 'Sirenen\u00adpodium',
  'moneyFogUndersea5.name': 'Zeester\u00adplein',
  'moneyFogUndersea6.name': 'De Gezonken Klok',
  'moneyFogUndersea7.name': 'Koraal\u00adkroon',
  'moneyFogUndersea8.name': 'Barnsteen\u00adkuil',
  'moneyFogUndersea9.name': 'Walvislied\u00adrif',
  'moneyFogUndersea10.name': 'Verloren Lading',
  'moneyFogUndersea11.name': 'Kapiteins\u00adgeheim',
  'factory2FogUndersea.name': 'Boekaniers\u00adbank',
};

/**
 * In a spread the later object wins, and TypeScript does not report a key that two of the spread
 * objects share. The three have no key in common now, so their order does not matter; a key added
 * to both `sayings` and `islands` would silently keep the island's text. The annotation allows
 * single strings only. A list of alternatives, like the `LocalPushes` entries of the villages,
 * would need the wider `string | string[]` used there. It also forgets the exact keys, so a
 * misspelt key still compiles and yields undefined at run time.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
