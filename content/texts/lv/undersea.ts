/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Jūras gultne',
  'TravelBook.title.undersea2': 'Jūras dzelme',
  'TravelBook.message.keys.undersea': 'Tavi nirēji atrada nūjiņas.',
  'TravelBook.message.keys.undersea2': 'Tavi nirēji ir izsalkuši.',

  'Units.searuins.stage1.name': 'Nogrimušais templis',
  'Units.seaworker.stage2.name': 'Koraļļu cirtnis',
  'Units.seaworker.stage5.name': 'Strādnieks nirējs',
  'Units.seaenergy.stage1.name': 'Strāvas medūza',
  'Units.seaenergy.stage2.name': 'Zutis pudelē',
  'Units.seaenergy.stage3.name': 'Burka ar zibeņiem',

  'Undersea.Fog.clear.notEnoughWands':
    'Lai šie burbuļi paceltos, vēl vajag nūjiņas: %{wands}. Tās atradīs tavi nirēji!',
  'Undersea.Battle.notEnoughWands': 'Nirēji tev meklē nūjiņas. Vēl vajag: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Pirātu astoņkājis',
  'Undersea.RudolfGuideWindow.description': 'Viņš ņem to, kas patīk pirātiem, un maksā ar dārgumiem.',
  'Undersea.RudolfGuideWindow.firstStage': 'Aizvelc viņam enkurus, stūres, tālskatus vai āķus.',
  'Undersea.RudolfGuideWindow.secondStage': 'Viņš skaita uz astoņām rokām. Tas prasa laiku.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Ņem savu daļu dārgumu!',
  'Undersea.ImproverGuideWindow.firstStage': 'Aizvelc atradumu līdz kalvei.',
  'Undersea.ImproverGuideWindow.secondStage': 'Ļauj tam iekvēloties.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Tevi apskaustu ikviens pirāts!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Nūjiņas zem ūdens',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Apvieno nirēju mantas.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Pieskaries nirējiem un paņem nūjiņas.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Lai burbuļi ceļas augšup!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Pērļu svētki',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Čaklas rokas krāj pērles!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Apvieno un dari darbus, kas prasa laiku.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Katra pērle ceļ tevi augstāk.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Pirmie trīs saņem dāvanas!',
  'Undersea.ExpeditionFeastWindow.title': 'Pērļu svētki',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Pērles par tavu darbu',
  'Undersea.ExpeditionPassRulesWindow.title': 'Korallis',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Apvieno krabjus, zivis un visus, kas te dzīvo.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Pieskaries zvaigznēm, lai tās savāktu.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Katrā līmenī tavs korallis saņem jaunu rotu!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Savāc vēl zvaigznes, un korallis izaugs līdz šejienei',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Zemenes un nūjiņas',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Apvieno nirēju mantas.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Pabaro nirējus ar jūras zemenēm.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Viņi pateicas ar nūjiņām!',
};

/**
 * The steps follow what the player does, so each sentence fits only its own place. The first
 * journey goes from merging masks to tapping the diver, spending wands, sending a worker,
 * collecting what he uncovered and refilling the air; the second adds feeding, with strawberries
 * merged, picked and dragged to the diver before the wands come. Amounts are plain words without
 * placeholders: three masks, then four wands in `undersea.step3`, but five in `undersea2.step5`.
 * If the lesson itself changes, these must be edited by hand. Both first steps open with the same
 * sentence about coins and energy, which `snow.ts` also uses.
 */
const lessons = {
  'TravelBookForce.undersea': 'Pudeles pasts no jūras gultnes! Atver ceļojumu grāmatu!',
  'TravelBookForce.undersea2': 'Dzelmē kaut kas spīd! Atver ceļojumu grāmatu un aizturi elpu!',
  'Tutorial.undersea.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Trīs niršanas maskas – un būs nirēja. Apvieno tās!',
  'Tutorial.undersea.step2': 'Te viņa ir! Viņa šeit atrod nūjiņas. Pieskaries!',
  'Tutorial.undersea.step3': 'Četras nūjiņas! Šiem burbuļiem pietiks.',
  'Tutorial.undersea.step4': 'Tajā kāpā kaut kas čabinās. Sūti strādnieku!',
  'Tutorial.undersea.step5': 'Gatavs! Pieskaries, bet sargies no spīlēm.',
  'Tutorial.undersea.step6': 'Jau beidzies gaiss? Uzpildi balonu: šoreiz par velti!',
  'Tutorial.undersea2.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Nirēji atkal klāt! Apvieno Līzas mantas.',
  'Tutorial.undersea2.step2': 'Viņi ir izsalkuši. Zemenes aug pat dzelmē: apvieno tās!',
  'Tutorial.undersea2.step3': 'Krūms, un jau ar ogām! Pieskaries tam.',
  'Tutorial.undersea2.step4': 'Aizvelc zemeni nirējai, un viņa dos nūjiņas!',
  'Tutorial.undersea2.step5': 'Piecas nūjiņas! Lai ceļas pirmie burbuļi.',
};

/**
 * Names of the places under the sea, found by key, so the order of the entries has no effect but
 * the number inside a key does: `moneyFogUndersea4.name` gives "Sirēnu skatuve" wherever it stands
 * in the list. Renumbering would move names to other places. Two names end in the same word,
 * "Austeru sēklis" and "Pirātu sēklis", and only the first word tells them apart, so keep that
 * word if one is shortened.
 */
const islands = {
  'moneyFogUndersea1.name': 'Austeru sēklis',
  'moneyFogUndersea2.name': 'Nāras klints',
  'moneyFogUndersea3.name': 'Pērļu dārzs',
  'moneyFogUndersea4.name': 'Sirēnu skatuve',
  'moneyFogUndersea5.name': 'Jūraszvaigžņu laukums',
  'moneyFogUndersea6.name': 'Nogrimušais zvans',
  'moneyFogUndersea7.name': 'Koraļļu kronis',
  'moneyFogUndersea8.name': 'Dzintara ala',
  'moneyFogUndersea9.name': 'Vaļu dziesmu rifs',
  'moneyFogUndersea10.name': 'Pazudusī krava',
  'moneyFogUndersea11.name': 'Kapteiņa slēptuve',
  'factory2FogUndersea.name': 'Pirātu sēklis',
};

/**
 * The three groups have no key in common, so the order of the spreads does not matter now; a key
 * added to two of them would silently take the value from the later one. The `Undersea.` and
 * `Undersea2.` prefixes keep these sayings beside the general ones instead of over them:
 * `Undersea.Battle.notEnoughWands` and `Battle.notEnoughWands` in `monsters.ts` are separate
 * entries, and both need `%{wands}`. The `Record<string, string>` type accepts any string as a
 * key, so the compiler will not notice a misspelt one.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
