/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Meeresgrund',
  'TravelBook.title.undersea2': 'Die Tiefsee',
  'TravelBook.message.keys.undersea': 'Deine Taucher haben Zauberstäbe gefunden.',
  'TravelBook.message.keys.undersea2': 'Deine Taucher haben Hunger.',

  'Units.searuins.stage1.name': 'Versunkener Tempel',
  'Units.seaworker.stage2.name': 'Korallen\u00adspitzhacke',
  'Units.seaworker.stage5.name': 'Tauch\u00adbaumeister',
  'Units.seaenergy.stage1.name': 'Zitterqualle',
  'Units.seaenergy.stage2.name': 'Aal in der Flasche',
  'Units.seaenergy.stage3.name': 'Glas voller Blitze',

  'Undersea.Fog.clear.notEnoughWands':
    'Für diese Blasen fehlen dir noch Zauberstäbe: %{wands}. Deine Taucher finden sie!',
  'Undersea.Battle.notEnoughWands': 'Deine Taucher finden Zauberstäbe für dich. Es fehlen noch: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Der Piratenoktopus',
  'Undersea.RudolfGuideWindow.description': 'Er nimmt, was Piraten mögen, und zahlt mit Schätzen.',
  'Undersea.RudolfGuideWindow.firstStage': 'Zieh Anker, Steuerräder, Fernrohre oder Haken zu ihm.',
  'Undersea.RudolfGuideWindow.secondStage': 'Er zählt an acht Armen ab. Das dauert.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Nimm dir deinen Anteil am Schatz!',
  'Undersea.ImproverGuideWindow.firstStage': 'Zieh ein Fundstück zur Schmiede.',
  'Undersea.ImproverGuideWindow.secondStage': 'Lass es glühen.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Da wird jeder Pirat neidisch!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Magie unter Wasser',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Verbinde, was einem Taucher gehört.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Tipp deine Taucher an und nimm ihre Zauberstäbe.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Lass die Blasen steigen!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Das Perlenfest',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Fleißige Hände sammeln Perlen!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Verbinde, und erledige, was Zeit braucht.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Jede Perle bringt dich nach oben.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Die ersten drei werden beschenkt!',
  'Undersea.ExpeditionFeastWindow.title': 'Perlenfest',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Perlen für deine Arbeit',
  'Undersea.ExpeditionPassRulesWindow.title': 'Die Koralle',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Verbinde Krabben, Fische und wer sonst hier wohnt.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Tipp die Sterne an, um sie zu sammeln.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Mit jedem Level bekommt deine Koralle neuen Schmuck!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Sammle mehr Sterne, dann wächst deine Koralle bis hierher',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Erdbeeren und Magie',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Verbinde, was einem Taucher gehört.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Füttere deine Taucher mit Meereserdbeeren.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Sie danken dir mit Zauberstäben!',
};

/**
 * The words for the first steps in both undersea worlds. The step number in the key ties a text to
 * its moment, not its place in this list, so moving a line changes nothing while renumbering does.
 * Amounts are written out: step3 of undersea speaks of four wands and step5 of undersea2 of five,
 * whereas the notEnoughWands texts above leave a gap, %{wands}, for the number. If the wands found
 * in a tutorial change, these sentences must be changed by hand. Both step1 texts open with the
 * same sentence about coins and energy, so a new wording belongs in both.
 */
const lessons = {
  'TravelBookForce.undersea': 'Eine Flaschenpost, direkt vom Meeresgrund! Schlag das Reisebuch auf!',
  'TravelBookForce.undersea2':
    'In der Tiefsee leuchtet etwas! Schlag das Reisebuch auf und halt die Luft an!',
  'Tutorial.undersea.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Aus Brille und Schnorchel wird eine Taucherin. Verbinde drei!',
  'Tutorial.undersea.step2': 'Da ist sie! Sie findet hier unten Zauberstäbe. Tipp sie an!',
  'Tutorial.undersea.step3': 'Vier Zauberstäbe! Das reicht: Lass die Blasen steigen.',
  'Tutorial.undersea.step4': 'In der Düne krabbelt etwas. Schick den Arbeiter!',
  'Tutorial.undersea.step5': 'Fertig! Tipp dorthin, aber Achtung: Scheren!',
  'Tutorial.undersea.step6': 'Schon keine Luft mehr? Füll ihre Flasche: Diesmal ist es gratis!',
  'Tutorial.undersea2.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Unsere Taucher sind zurück! Verbinde, was der ersten Taucherin gehört.',
  'Tutorial.undersea2.step2': 'Sie kommen hungrig an. Erdbeeren wachsen sogar in der Tiefsee: Verbinde sie!',
  'Tutorial.undersea2.step3': 'Ein Busch, und er ist reif! Tipp ihn an.',
  'Tutorial.undersea2.step4': 'Zieh eine Erdbeere zur Taucherin, dann gibt sie dir Zauberstäbe!',
  'Tutorial.undersea2.step5': 'Fünf Zauberstäbe! Lass die ersten Blasen steigen.',
};

const islands = {
  'moneyFogUndersea1.name': 'Austernbank',
  'moneyFogUndersea2.name': 'Nixenfelsen',
  'moneyFogUndersea3.name': 'Perlengarten',
  'moneyFogUndersea4.name': 'Sirenenbühne',
  'moneyFogUndersea5.name': 'Seestern\u00adplatz',
  'moneyFogUndersea6.name': 'Die versunkene Glocke',
  'moneyFogUndersea7.name': 'Korallen\u00adkrone',
  'moneyFogUndersea8.name': 'Bernstein\u00adkuhle',
  'moneyFogUndersea9.name': 'Riff der Walgesänge',
  'moneyFogUndersea10.name': 'Verlorene Fracht',
  'moneyFogUndersea11.name': 'Kapitäns\u00adversteck',
  'factory2FogUndersea.name': 'Freibeuter\u00adbank',
};

/**
 * A group reaches the game's texts only by being spread here, so a new one has to be added to this
 * line. If two groups held the same key, the later would win without a word from the compiler,
 * which notices repeats only inside one literal. At present no key is shared, so the order of the
 * three has no effect. The annotation demands a single string for each key; a list of variants, as
 * villages.ts has for PUMPKIN_RIPE, would not compile here. It also widens the keys to any string,
 * so a misspelled one is not caught where it is read.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
