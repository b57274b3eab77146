/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Reisebuch',
  'TravelBook.title.main': 'Heimatinsel',
  'TravelBook.title.dragonia': 'Drachenland',
  'TravelBook.title.rapunzel': 'Wolkengärten',
  'TravelBook.title.rapunzel2': 'Sternenturm',
  'TravelBook.soon': 'Kommt bald',
  Go: 'Los',
  Soon: 'Bald',
  'TravelBook.soonTooltip': 'Der Weg dorthin wird noch erkundet.',
  'TravelBook.current': 'Hier bist du',
  'TravelBook.message.welcome': 'Eine neue Welt wartet auf dich!',
  'TravelBook.message.finished': 'Die Reise ist vorbei. Komm und sag Tschüss!',
  'TravelBook.message.built': 'Dein Gebäude ist fertig.',
  'TravelBook.message.energy': 'Deine Energie ist wieder voll.',
  'TravelBook.message.keys.dragonia': 'Deine Drachen haben Zauberstäbe gesammelt.',
  'TravelBook.message.keys.rapunzel': 'Am Turm wartet jemand auf dich.',
  'TravelBook.message.keys.rapunzel2': 'Die Maschinen am Turm warten auf ihre Teile.',
  'TravelBookForce.dragonia': 'Ein Drache hat mir geschrieben! Schlag das Reisebuch auf, und ab mit dir!',
  'TravelBookForce.rapunzel': 'Hoch über den Wolken braucht ein Prinz Hilfe! Schlag das Reisebuch auf!',
  'TravelBookForce.rapunzel2':
    'Am Turm repariert ein Zentaur seine Maschinen, und er braucht dich! Schlag das Reisebuch auf!',
  'ExpeditionProgressHint.remaining':
    '%{name}: Komm weiter, dann bringst du mehr heim! Tage übrig: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: Die Reise ist vorbei. Komm und sag Tschüss!',
  'ExitExpeditionIcon.title': 'Nach Hause',
  'ExpeditionFinishWindow.text':
    'Was für eine Reise! Hier werden dich alle vermissen. Ich packe noch deine Sachen, und dann geht es heim!',
};

const dragonia = {
  'CustomersWindow.Title': 'Wünsche',
  'CustomersWindow.Text.rpprince': 'Bring mir das hier, dann belohne ich dich fürstlich!',
  'CustomersWindow.Text.rpthrone': 'Etwas Feines für den Thron, und vielleicht nimmt jemand darauf Platz.',
  'CustomersWindow.Text.rpdoorway': 'Damit geht die Tür ein Stück weiter auf.',
  'CustomersWindow.Text.rptrolley': 'Der Lore fehlt ein Teil.',
  'CustomersWindow.Text.rpcrane': 'Dem Kran fehlt ein Teil.',
  'CustomersWindow.Text.rppress': 'Der Presse fehlen ein paar Teile.',
  'CustomersWindow.Text.rptelescope': 'Noch eine Linse, und wir sehen die Sterne!',
  'CustomersWindow.Text.rpcentaur': 'Material, bitte! Ich mache ein Teil daraus.',
  'CustomersWindow.Text.rprapuncust': 'Tauschst du mit mir?',
  'Customer.Ingredients': 'Gesucht',
  'Customer.Orders': 'Dafür gibt es',
  'Customer.Exchange': 'Tauschen',

  'Tutorial.dragonia.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Drei Eier wollen zusammen sein. Verbinde sie!',
  'Tutorial.dragonia.step2': 'Ein Drache! Er sammelt Zauberstäbe. Tipp ihn an!',
  'Tutorial.dragonia.step3': 'Vier Zauberstäbe! Das reicht für diesen Nebel.',
  'Tutorial.dragonia.step4': 'Da steckt Holz drin. Schick den Arbeiter!',
  'Tutorial.dragonia.step5': 'Fertig! Tipp dorthin und hol dein Holz.',
  'Tutorial.dragonia.step6': 'Schon aus der Puste? Weck sein Feuer: Diesmal ist es gratis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Für diesen Nebel fehlen dir noch Zauberstäbe: %{wands}. Sieh dich um, auch unter anderem Nebel!',
  'Rapunzel.DailyTask.33.Title': 'Erledigen, was Energie kostet',
  'Rapunzel.DailyTask.28.Title': 'Kisten, Schränke und Büsche leeren',
  'Rapunzel.DailyTask.43.Title': 'Herstellen, was Energie kostet',
  'Rapunzel.Quest.build.title': 'Herstellen: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Hier baut keiner. Verkauf lieber sein Werkzeug!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Für diesen Nebel fehlen dir noch Zauberstäbe: %{wands}. Deine Drachen sammeln sie!',
  'Dragonia.Battle.notEnoughWands': 'Deine Drachen sammeln Zauberstäbe für dich. Es fehlen noch: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Tipp die Sterne an, bevor ein Drache schneller ist!',
  'moneyFogDragonia1.name': 'Glutfelsen',
  'moneyFogDragonia2.name': 'Eierschalen\u00adterrasse',
  'moneyFogDragonia3.name': 'Pfeifender Bogen',
  'moneyFogDragonia4.name': 'Laternensims',
  'moneyFogDragonia5.name': 'Schuppen\u00adwiese',
  'moneyFogDragonia6.name': 'Rauchkuhle',
  'moneyFogDragonia7.name': 'Reiterrast',
  'moneyFogDragonia8.name': 'Kupfertreppe',
  'moneyFogDragonia9.name': 'Heidekraut\u00adnest',
  'moneyFogDragonia10.name': 'Donnerwarte',
  'moneyFogDragonia11.name': 'Der alte Hort',
  'factory2FogDragonia.name': 'Schmiede\u00adinsel',
};

/**
 * The steps of rapunzel2 build on one another: a voice in step1, another in step3, and in step5
 * "die drei" are put together to wake her, so a step cannot be moved or dropped without rewording
 * its neighbours. The first sentence of both step1 lines is the same as in Tutorial.dragonia.step1
 * above, and the three should change together. Only the long place names carry a soft hyphen;
 * "Pfauenweg" is left whole.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Da drin hat jemand Puppen vergessen. Schau hinein!',
  'Tutorial.rapunzel.step2': 'Fertig! Tipp dorthin und hol sie dir.',
  'Tutorial.rapunzel.step3': 'Darauf hat der Prinz gewartet. Tipp ihn an!',
  'Tutorial.rapunzel2.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Ich höre da drin eine Stimme. Schau hinein!',
  'Tutorial.rapunzel2.step2': 'Tipp dorthin und schau, wer das ist!',
  'Tutorial.rapunzel2.step3': 'Und dort ist noch eine Stimme! Schau auch dort hinein!',
  'Tutorial.rapunzel2.step4': 'Tipp noch mal hin.',
  'Tutorial.rapunzel2.step5': 'Leg die drei zusammen, dann wacht sie auf!',
  'moneyFogRapunzel1.name': 'Tautropfen\u00adterrasse',
  'moneyFogRapunzel2.name': 'Lavendel\u00adwinkel',
  'moneyFogRapunzel3.name': 'Sonnenuhr\u00adgarten',
  'moneyFogRapunzel4.name': 'Pfauenweg',
  'moneyFogRapunzel5.name': 'Die Silberhecke',
};

/**
 * Joins the travel book and both worlds into one flat table, the only thing other modules can
 * import from here. No key stands in two of the tables, so their order does not matter now; with a
 * duplicate, rapunzel would win over dragonia, and dragonia over book, without an error. Note that
 * Soon and TravelBook.soon are two separate keys with different words. With no declared type, the
 * compiler keeps the exact list of keys, unlike the Record used in dailyTasks.ts, so renaming a
 * key here also changes the type of texts.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
