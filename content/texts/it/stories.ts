/*
 * Holds the Italian conversations of the islanders as lists of lines and turns them into the flat
 * texts that the game reads. Each key in `stories` names one conversation, and its list gives the
 * lines in the order they are spoken, from two lines (`xmcookie_0`) to four (`king_3`,
 * `shark_10`). `storyTexts` converts the whole table once, as the module loads, and its result is
 * the sole export. Because the speakers are kept apart from the words, the position of a line in
 * its list is what ties it to a speaker. A line added, dropped or moved here therefore needs the
 * same change there.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Uff! Tre berretti, una testa sola. Grazie di avermi rimessa insieme!',
    'Nocciola! Pensavamo che la nebbia ti avesse inghiottita.',
    'Ci ha provato. Ma la nebbia non digerisce il pane fresco. Trovami del grano, e ti faccio vedere!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Vedi quelle travi? Questo castello lo cominciò mio nonno. Poi fu ora di pranzo.',
    'Sessant’anni fa, Barnaba.',
    'Un signor pranzo. Portami i saloni più belli che riesci a unire, e lo finiamo!',
  ],
  stone_9: [
    'Un castello di pietra! Mancano solo i muri. E il tetto. E la porta.',
    'Quindi è un prato.',
    'Un prato con un futuro! Uniscimi qualche torrione, e guardalo crescere.',
  ],
  wagon_9: [
    'Un castello su ruote? E dove va?',
    'Da nessuna parte, finché qualcuno non lo costruisce.',
    'Allora sbrighiamoci! Il cucchiaio l’ho già messo in valigia.',
  ],
  bamboo_9: [
    'Il bambù cresce più in fretta di quanto io costruisca.',
    'E tu siediti e aspetta.',
    'Fatto. Adesso la mia sedia è al terzo piano. Tanto vale farne un palazzo!',
  ],
  sapphire_10: [
    'Chi è che lascia a metà un castello di zaffiro?',
    'Uno che prima voleva contare gli zaffiri.',
    'Noi prima costruiamo, e poi contiamo. Affare fatto?',
  ],
  snow_10: [
    'Questo castello di neve non l’ha mai finito nessuno.',
    'Per forza: entravano tutti a scaldarsi.',
    'Noi no. Be’, non per molto. Porta della neve, e tanta!',
  ],
  lava_10: [
    'Un castello di lava? Ma è sicuro?',
    'Sicurissimo. Basta non appoggiarsi.',
    'Finalmente un forno della mia misura! Quando si comincia?',
  ],
  sand_10: [
    'Ogni castello comincia con un secchiello di sabbia.',
    'E finisce con la prima pioggia.',
    'Questo no. Questo avrà perfino il campanello. Aiutami a tirarlo su!',
  ],
  asia_10: [
    'Dicono che a chi finisce il Palazzo di giada non manchi mai il tè.',
    'Ci ha già provato qualcuno?',
    'Nessuno con tante lanterne quante ne hai tu.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Finalmente! Sai quanto può resistere un re nella nebbia senza torta?',
    'Una settimana?',
    'Undici minuti. Una tragedia.',
    'Metà della mia isola è ancora tra le nuvole. Liberala, e ci sarà torta per tutti!',
  ],
  bear_6: [
    'Buongiorno! O è già primavera? Mi ero sdraiata solo un attimo.',
    'Hai dormito per due inverni, Berta.',
    'Allora ho fame per tre. E dietro quella nebbia sento profumo di miele. Andiamo?',
  ],
  elf_6: [
    'Vi ho sentiti da tre colline di distanza. Che fracasso, quando unite le cose.',
    'Stiamo scacciando la nebbia, mica siamo in biblioteca.',
    'Il bosco là dietro è più vecchio delle barzellette del re. Venite, conosco la strada!',
  ],
  warlock_7: [
    'Avevo previsto che mi avresti rimesso insieme. Di martedì, però.',
    'E prevedi anche che cosa c’è dietro la nebbia?',
    'Naturalmente. Un castello, un troll e il calzino che mi manca. Ci servono tutti e tre!',
  ],
  troll_8: [
    'Borbotto affamato. Borbotto stanco. Borbotto, più che altro, incompreso.',
    'Tieni, prendi un po’ di pane.',
    'Borbotto felice! Borbotto sa che cosa nasconde nebbia. Borbotto fa vedere!',
  ],
  knight_10: [
    'Alto là! Chi va là? Un momento, con questo elmo non vedo un accidente.',
    'Amici! Abbiamo appena rimontato la tua armatura.',
    'Ecco perché mi sta a pennello. Ora mostratemi quella nebbia. La sfido a duello!',
  ],
  hunter_10: [
    'Sst! Seguo questa pista da anni.',
    'E a che cosa dai la caccia?',
    'Alla colazione. Mi scappa sempre. Ma nella nebbia ci sono strane luci. Seguitemi!',
  ],
  centaur_9: [
    'Buondì! Le scarpe sono in tinta? Quelle dietro non riesco a vederle.',
    'Splendide tutte e quattro.',
    'Allora non ci trattiene più niente. I prati migliori sono dove la nebbia è più fitta!',
  ],
  gnomes_10: [
    'Uno! Due! Tre! Qualcuno ha visto il piccolo?',
    'È in piedi sulla tua barba.',
    'Allora ci siamo tutti! Dov’è che c’è nebbia? Ci piantiamo qualcosa di allegro.',
  ],
  shark_10: [
    'Che onde! Dottor Pinna, al vostro servizio. Dite trentatré!',
    'Sei un dottore?',
    'Per pesci. Appena arrivo io, stanno tutti benissimo.',
    'Dietro quella nebbia c’è altro mare. Tutti a tavola… da surf!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Il vecchio banco della frutta! Qui prendevo in prestito le mele.',
    'In prestito? Si ricordano di te, Nocciola.',
    'Allora vai avanti tu! Di tutto quello che cresce sull’isola, loro hanno una piantina.',
  ],
  resourceshop_0: [
    'Il banco dei costruttori! Tutto per chi ha due mani sinistre.',
    'Quindi ti conoscono, Barnaba.',
    'Ho uno scaffale tutto mio! Quando a un castello manca qualcosa, si viene qui.',
  ],
  discountshop_0: [
    'Sconti! Esiste una parola più bella?',
    'Pranzo.',
    'Pranzo scontato! Qui c’è qualcosa di nuovo ogni giorno: domani ci ripassiamo.',
  ],
  bank_0: [
    'Senti questo tintinnio? La Banca dell’isola!',
    'Ma chi mette i soldi in una nuvola?',
    'Chi non si fida di nessuno a terra. Passaci ogni tanto: non raccoglie solo polvere.',
  ],
  kraken_0: [
    'Il mare ribolle! Nocciola, hai lasciato qualcosa sul fuoco?',
    'Quella non è zuppa. È un kraken, e vuole il nostro pranzo!',
    'I kraken non sopportano la magia. Fuori le bacchette!',
  ],
  caravanship_0: [
    'Una vela! Quest’anno la carovana arriva dal mare.',
    'Da qui sento profumo di cannella. E di stivali nuovi!',
    'Non si fermeranno a lungo. Vediamo che cosa hanno a bordo!',
  ],
  fog_fog4_0: [
    'Quanti rametti! Qualcuno ha fatto ordine.',
    'Aspetta, non prenderne solo tre! Chi ne unisce cinque riceve un pezzo in più, gratis.',
    'Gratis? Il mio prezzo preferito!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brr! Formine per biscotti, in mezzo alla neve?',
    'Qualcuno stava infornando. E questi giocattoli, di chi sono?',
  ],
  xmcookie_1: [
    'Cammina! Profuma di cannella! Posso dargli un morso?',
    'No che non puoi. Trova bacchette nella neve. Toccalo finché non ha le tasche vuote!',
  ],

  // Where snails race.
  seatournament_0: [
    'Oggi corrono le lumache! La tua è già alla partenza.',
    'Una corsa di lumache? Allora c’è tempo per il pranzo.',
    'Lavorando troverai delle lumachine. Uniscile, e la tua volerà in testa!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'A chi servono dei bulloni così grossi?',
    'A uno che perde sempre la testa. Sst! Che cosa bussa sotto quelle tombe?',
  ],
  hlfranky_1: [
    'È verde, è enorme, e ci sta salutando con la mano.',
    'E tu ricambia! Franky vede le bacchette al buio. Toccalo, e te le consegna.',
  ],
};

/**
 * The lines answer one another, so their order carries the meaning: in `king_3` the second line
 * guesses a week and the third corrects it to eleven minutes. Grammar also depends on who speaks:
 * `dwarf_1` has “rimessa” and `bear_6` “sdraiata”, both feminine, while `warlock_7` has “rimesso”,
 * masculine. Giving a line to another speaker can thus make the Italian wrong even though
 * everything still compiles. None of the lines has a `%{...}` placeholder, so numbers and names
 * are plain words. Apostrophes inside the strings are the curly kind; a straight one would end the
 * single-quoted string early.
 */
export const texts = storyTexts(stories);
