/*
 * Gathers the German dialogue of the story scenes and passes it through storyTexts once, when the
 * module loads. A key joins a name and a number, as in king_3 or fog_fog4_0, and its array holds
 * the scene's lines in order. The lines name no speaker, so adding, removing or swapping one has
 * to be matched in the list of speakers, or words land in the wrong mouth. Scenes differ in
 * length: xmcookie_0 has two lines, dwarf_1 three and king_3 four. The words have no placeholders,
 * so names and numbers in them, such as the five to merge in fog_fog4_0, stay as typed.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Puh! Drei Mützen, ein Kopf. Danke fürs Zusammensetzen!',
    'Nelke! Wir dachten, der Nebel hätte dich verschluckt.',
    'Er hat’s versucht. Aber frisches Brot verträgt er nicht. Such mir Weizen, dann zeig ich’s dir!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Siehst du die Balken? Mein Großvater hat diese Burg angefangen. Dann war Mittagspause.',
    'Das ist sechzig Jahre her, Barnabas.',
    'Es war eine gute Mittagspause. Bring mir die schönsten Hallen, die du hinkriegst, dann machen wir sie fertig!',
  ],
  stone_9: [
    'Eine Burg aus Stein! Es fehlen nur noch die Mauern. Und das Dach. Und die Tür.',
    'Also eine Wiese.',
    'Eine Wiese mit Zukunft! Bring mir ein paar Bergfriede und schau ihr beim Wachsen zu.',
  ],
  wagon_9: [
    'Eine Burg auf Rädern? Wo fährt die denn hin?',
    'Nirgendwohin, solange keiner die Burg baut.',
    'Dann mal hopp! Meinen Löffel hab ich schon eingepackt.',
  ],
  bamboo_9: [
    'Bambus wächst schneller, als ich bauen kann.',
    'Dann setz dich hin und warte.',
    'Hab ich. Jetzt steht mein Stuhl im dritten Stock. Machen wir einen Palast draus!',
  ],
  sapphire_10: [
    'Wer lässt denn eine Saphirburg halb fertig stehen?',
    'Jemand, der erst mal die Saphire zählen wollte.',
    'Wir bauen erst und zählen dann. Abgemacht?',
  ],
  snow_10: [
    'Diese Schneeburg hat noch keiner fertig gebaut.',
    'Weil alle reingegangen sind, um sich aufzuwärmen.',
    'Wir nicht. Na ja, nicht lange. Bring Schnee, und zwar reichlich!',
  ],
  lava_10: [
    'Eine Burg aus Lava? Ist das denn sicher?',
    'Völlig. Man darf sich nur nirgends anlehnen.',
    'Endlich ein Ofen, der groß genug für mich ist! Wann fangen wir an?',
  ],
  sand_10: [
    'Jede Burg fängt mit einem Eimer Sand an.',
    'Und hört mit dem ersten Regen auf.',
    'Diese nicht. Die kriegt eine Türklingel. Hilf mir beim Bauen!',
  ],
  asia_10: [
    'Es heißt, wer den Jadepalast fertig baut, dem geht nie der Tee aus.',
    'Hat das schon mal jemand probiert?',
    'Niemand mit so vielen Laternen wie du.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Endlich! Weißt du, wie lange es ein König im Nebel ohne Kuchen aushält?',
    'Eine Woche?',
    'Elf Minuten. Es war entsetzlich.',
    'Meine halbe Insel steckt noch in den Wolken. Räum sie frei, und es gibt Kuchen für alle!',
  ],
  bear_6: [
    'Guten Morgen! Oder ist schon Frühling? Ich hab mich nur kurz hingelegt.',
    'Du hast zwei Winter verschlafen, Berta.',
    'Dann hab ich Hunger für drei. Und hinter dem Nebel riecht’s nach Honig. Gehen wir?',
  ],
  elf_6: [
    'Ich habe euch drei Hügel weit gehört. Ihr verbindet sehr laut.',
    'Wir jagen Nebel. Das hier ist keine Bücherei.',
    'Der Wald dahinter ist älter als die Witze des Königs. Kommt, ich kenne den Weg!',
  ],
  warlock_7: [
    'Ich habe vorhergesehen, dass ihr mich zusammensetzt. Allerdings an einem Dienstag.',
    'Siehst du auch, was hinter dem Nebel liegt?',
    'Selbstverständlich. Eine Burg, ein Troll und meine zweite Socke. Wir brauchen alle drei!',
  ],
  troll_8: [
    'Grummel hungrig. Grummel müde. Grummel meistens missverstanden.',
    'Hier, nimm ein Stück Brot.',
    'Grummel froh! Grummel weiß, was Nebel versteckt. Grummel zeigt es dir!',
  ],
  knight_10: [
    'Halt! Wer da? Moment, in diesem Helm sehe ich rein gar nichts.',
    'Freunde! Wir haben gerade deine Rüstung zusammengesetzt.',
    'Darum passt sie also. Nun zeigt mir diesen Nebel. Ich fordere ihn zum Duell!',
  ],
  hunter_10: [
    'Pst! Dieser Spur folge ich seit Jahren.',
    'Was jagst du denn?',
    'Mein Frühstück. Es entwischt mir jedes Mal. Aber im Nebel sind seltsame Lichter. Mir nach!',
  ],
  centaur_9: [
    'Guten Tag! Passen meine Schuhe zusammen? Die hinteren sehe ich nicht.',
    'Alle vier sind prachtvoll.',
    'Dann hält uns hier nichts mehr. Die besten Wiesen liegen dort, wo der Nebel am dicksten ist!',
  ],
  gnomes_10: [
    'Eins! Zwei! Drei! Hat jemand den Kleinen gesehen?',
    'Der steht auf deinem Bart.',
    'Dann sind alle da! Zeigt uns, wo es neblig ist. Da pflanzen wir was Fröhliches hin.',
  ],
  shark_10: [
    'Was für eine Welle! Doktor Finn, zu Diensten. Sag mal Aah!',
    'Du bist Arzt?',
    'Für Fische. Sobald ich komme, geht es allen auf der Stelle prächtig.',
    'Hinter dem Nebel gibt es noch mehr Meer. Auf die Bretter, fertig, los!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Der alte Obststand! Hier hab ich mir früher immer Äpfel geliehen.',
    'Geliehen? Die erinnern sich noch an dich, Nelke.',
    'Dann gehst du vor! Was auf der Insel wächst, das gibt’s hier als Setzling.',
  ],
  resourceshop_0: [
    'Der Baumarkt! Alles für Leute mit zwei linken Händen.',
    'Man kennt dich hier also, Barnabas.',
    'Ich hab ein eigenes Regal! Wenn einer Burg etwas fehlt, dann liegt es hier.',
  ],
  discountshop_0: [
    'Schnäppchen! Gibt es ein schöneres Wort?',
    'Mittagessen.',
    'Billiges Mittagessen! Die haben jeden Tag was Neues, also schauen wir morgen lieber wieder rein.',
  ],
  bank_0: [
    'Hörst du das Klimpern? Die Inselbank!',
    'Wer bringt denn sein Geld auf eine Wolke?',
    'Jemand, der am Boden keinem traut. Schau ab und zu vorbei: Da sammelt sich mehr als Staub.',
  ],
  kraken_0: [
    'Das Meer brodelt! Nelke, hast du was auf dem Herd?',
    'Das ist keine Suppe. Das ist ein Krake, und er will an unser Mittagessen!',
    'Kraken vertragen keine Magie. Hol die Zauberstäbe!',
  ],
  caravanship_0: [
    'Ein Segel! Dieses Jahr kommt die Karawane übers Meer.',
    'Ich rieche den Zimt bis hierher. Und neue Stiefel!',
    'Lange bleiben die nicht. Mal sehen, was sie an Bord haben!',
  ],
  fog_fog4_0: [
    'So viele Zweige! Da hat wohl jemand aufgeräumt.',
    'Halt, nicht bloß drei! Wer fünf verbindet, kriegt eins umsonst dazu.',
    'Umsonst? Mein Lieblingspreis!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brr! Ausstechformen, mitten im Schnee?',
    'Hier hat jemand gebacken. Und wem gehört das ganze Spielzeug?',
  ],
  xmcookie_1: [
    'Er läuft! Er riecht nach Zimt! Darf ich mal abbeißen?',
    'Darfst du nicht. Er findet Zauberstäbe im Schnee. Tipp ihn an, bis seine Taschen leer sind!',
  ],

  // Where snails race.
  seatournament_0: [
    'Willkommen beim Schneckenrennen! Deine steht schon am Start.',
    'Ein Schneckenrennen? Dann reicht es noch für die Brotzeit.',
    'Bei der Arbeit findest du kleine Schnecken. Verbinde sie, dann zieht deine davon!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Wer braucht denn so riesige Schrauben?',
    'Jemand, der ständig den Kopf verliert. Still! Was klopft da unter den Gräbern?',
  ],
  hlfranky_1: [
    'Er ist grün, er ist riesig, und er winkt uns zu.',
    'Dann wink zurück! Franky sieht Zauberstäbe im Dunkeln. Tipp ihn an, und er rückt sie raus.',
  ],
};

/**
 * The call has to stand below the table: stories is a const, and reading it before its own line
 * has run would throw while the module loads. The table has no type annotation, so storyTexts
 * receives its exact keys and not just any strings. A scene written twice under one key is refused
 * by the compiler, as both would sit in the same object literal. Apostrophes inside the lines are
 * the curly kind, as in „hat’s“, which lets the strings stand in single quotes; a straight one
 * would end the string early.
 */
export const texts = storyTexts(stories);
