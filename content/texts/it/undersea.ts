/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Fondo del mare',
  'TravelBook.title.undersea2': 'Gli abissi',
  'TravelBook.message.keys.undersea': 'I tuoi sub hanno trovato delle bacchette.',
  'TravelBook.message.keys.undersea2': 'I tuoi sub hanno fame.',

  'Units.searuins.stage1.name': 'Tempio sommerso',
  'Units.seaworker.stage2.name': 'Piccone di corallo',
  'Units.seaworker.stage5.name': 'Operaio subacqueo',
  'Units.seaenergy.stage1.name': 'Medusa elettrica',
  'Units.seaenergy.stage2.name': 'Anguilla in bottiglia',
  'Units.seaenergy.stage3.name': 'Fulmini in barattolo',

  'Undersea.Fog.clear.notEnoughWands':
    'Le bolle non si muovono! Bacchette che mancano: %{wands}. Le trovano i tuoi sub!',
  'Undersea.Battle.notEnoughWands': 'I tuoi sub trovano bacchette per te. Ne mancano: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Il polpo pirata',
  'Undersea.RudolfGuideWindow.description': 'Prende quello che piace ai pirati, e paga in tesori.',
  'Undersea.RudolfGuideWindow.firstStage': 'Portagli ancore, timoni, cannocchiali o uncini.',
  'Undersea.RudolfGuideWindow.secondStage': 'Conta su otto braccia. Ci vuole un po’.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Prendi la tua parte del tesoro!',
  'Undersea.ImproverGuideWindow.firstStage': 'Trascina un oggetto sulla fucina.',
  'Undersea.ImproverGuideWindow.secondStage': 'Lascialo arroventare.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Farà invidia a ogni pirata!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Bacchette dal mare',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Unisci quello che serve a un sub.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Tocca i sub e prendi le loro bacchette.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Fai salire le bolle!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'La sagra delle perle',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Chi si dà da fare guadagna perle!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Unisci, e fai lavori che richiedono tempo.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Ogni perla ti porta più in alto.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Regali per i primi tre!',
  'Undersea.ExpeditionFeastWindow.title': 'Sagra delle perle',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Perle per il tuo lavoro',
  'Undersea.ExpeditionPassRulesWindow.title': 'Il corallo',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Unisci granchi, pesci e chiunque viva qui.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Tocca le stelle per raccoglierle.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'A ogni livello il tuo corallo si fa più bello!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Raccogli altre stelle, e il tuo corallo cresce fin qui',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Fragole e bacchette',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Unisci quello che serve a un sub.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Dai ai tuoi sub fragole di mare.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Ti ringraziano a suon di bacchette!',
};

/**
 * Steps are counted separately for each world, six for `undersea` and five for `undersea2`, and
 * each one leans on the step before it. In the first world step 4 sends the worker, and step 5
 * opens with “Fatto!” because that job is done by then. “Eccola”, “Toccala” and “Riempile” are
 * feminine because step 1 speaks of “una sub”, so changing that noun means changing the later
 * steps too. Counts are written out as words: three to merge, then four wands, or five in the
 * second world. No placeholder fills them in, so they must be edited by hand if the game's numbers
 * change.
 */
const lessons = {
  'TravelBookForce.undersea': 'Un messaggio in bottiglia, dal fondo del mare! Apri il diario di viaggio!',
  'TravelBookForce.undersea2':
    'Qualcosa brilla negli abissi! Apri il diario di viaggio, e trattieni il fiato!',
  'Tutorial.undersea.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Maschera e boccaglio fanno una sub. Uniscine tre!',
  'Tutorial.undersea.step2': 'Eccola! Quaggiù trova bacchette. Toccala!',
  'Tutorial.undersea.step3': 'Quattro bacchette! Bastano per far salire queste bolle.',
  'Tutorial.undersea.step4': 'In quella duna zampetta qualcosa. Manda l’operaio!',
  'Tutorial.undersea.step5': 'Fatto! Tocca lì, e occhio alle chele.',
  'Tutorial.undersea.step6': 'Già senz’aria? Riempile la bombola: stavolta è gratis!',
  'Tutorial.undersea2.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Tornano i nostri sub! Unisci quello che serve alla prima.',
  'Tutorial.undersea2.step2': 'Arrivano affamati. Le fragole crescono anche negli abissi: uniscile!',
  'Tutorial.undersea2.step3': 'Un cespuglio, ed è maturo! Toccalo.',
  'Tutorial.undersea2.step4': 'Trascina una fragola alla sub, e ti darà delle bacchette!',
  'Tutorial.undersea2.step5': 'Cinque bacchette! Fai salire le prime bolle.',
};

/**
 * The numbers in these keys run from 1 to 11 without a gap, and the `factory2` entry stands
 * outside that count. The snow village uses the same key pattern but goes up to 12, so the length
 * of one world's list says nothing about another's. Names are written without a leading article,
 * except “La campana sommersa”; a sentence that takes in one of these names has to read well both
 * ways.
 */
const islands = {
  'moneyFogUndersea1.name': 'Banco delle ostriche',
  'moneyFogUndersea2.name': 'Scoglio della sirena',
  'moneyFogUndersea3.name': 'Giardino delle perle',
  'moneyFogUndersea4.name': 'Palco delle sirene',
  'moneyFogUndersea5.name': 'Piazza Stella marina',
  'moneyFogUndersea6.name': 'La campana sommersa',
  'moneyFogUndersea7.name': 'Corona di corallo',
  'moneyFogUndersea8.name': 'Conca d’ambra',
  'moneyFogUndersea9.name': 'Secca delle balene',
  'moneyFogUndersea10.name': 'Carico perduto',
  'moneyFogUndersea11.name': 'Covo del capitano',
  'factory2FogUndersea.name': 'Secca dei bucanieri',
};

/**
 * When objects are spread together, a later one silently replaces an equal key from an earlier
 * one, and the compiler does not report it. The three parts share no key at present, so their
 * order makes no difference; a new key should be looked for in all of them first. The
 * `Record<string, string>` type accepts any string as a key, so a misspelt key is not caught here
 * either. Several `Undersea.` keys repeat a general key after the prefix, such as
 * `Battle.notEnoughWands`, and both wordings must keep the same `%{wands}` placeholder: with 2
 * filled in, this one ends “Ne mancano: 2”.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
