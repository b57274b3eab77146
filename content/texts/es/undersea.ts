/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Fondo del mar',
  'TravelBook.title.undersea2': 'Las profundidades',
  'TravelBook.message.keys.undersea': 'Tus buzos han encontrado varitas.',
  'TravelBook.message.keys.undersea2': 'Tus buzos tienen hambre.',

  'Units.searuins.stage1.name': 'Templo hundido',
  'Units.seaworker.stage2.name': 'Pico de coral',
  'Units.seaworker.stage5.name': 'Obrero buzo',
  'Units.seaenergy.stage1.name': 'Medusa eléctrica',
  'Units.seaenergy.stage2.name': 'Anguila embotellada',
  'Units.seaenergy.stage3.name': 'Tarro de rayos',

  'Undersea.Fog.clear.notEnoughWands':
    'Para soltar estas burbujas aún faltan varitas: %{wands}. ¡Tus buzos las encuentran!',
  'Undersea.Battle.notEnoughWands': 'Tus buzos encuentran varitas para ti. Aún faltan: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'El pulpo pirata',
  'Undersea.RudolfGuideWindow.description': 'Se queda con lo que les gusta a los piratas y paga con tesoros.',
  'Undersea.RudolfGuideWindow.firstStage': 'Arrastra hasta él anclas, timones, catalejos o garfios.',
  'Undersea.RudolfGuideWindow.secondStage': 'Cuenta con ocho brazos. Eso lleva su tiempo.',
  'Undersea.RudolfGuideWindow.thirdStage': '¡Llévate tu parte del tesoro!',
  'Undersea.ImproverGuideWindow.firstStage': 'Arrastra un hallazgo hasta la forja.',
  'Undersea.ImproverGuideWindow.secondStage': 'Deja que brille.',
  'Undersea.ImproverGuideWindow.thirdStage': '¡La envidia de cualquier pirata!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Varitas bajo el mar',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Combina las cosas de un buzo.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Toca a tus buzos para recoger sus varitas.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': '¡Suelta las burbujas!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Fiesta de perlas',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': '¡Tu trabajo trae perlas!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Combina y haz trabajos que lleven tiempo.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Con cada perla subes más.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '¡Hay regalos para los tres primeros!',
  'Undersea.ExpeditionFeastWindow.title': 'Fiesta de perlas',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Perlas por tu trabajo',
  'Undersea.ExpeditionPassRulesWindow.title': 'El coral',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Combina cangrejos, peces y a quien viva aquí.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Toca las estrellas para reunirlas.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': '¡Cada nivel le da a tu coral un adorno nuevo!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Reúne más estrellas y tu coral crecerá hasta aquí',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Fresas y varitas',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Combina las cosas de un buzo.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Dales fresas de mar a tus buzos.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': '¡Te lo agradecen con varitas!',
};

const lessons = {
  'TravelBookForce.undersea': '¡Un mensaje en una botella, desde el fondo del mar! ¡Abre el libro de viajes!',
  'TravelBookForce.undersea2':
    '¡Algo brilla en las profundidades! Abre el libro de viajes, ¡y\u00a0aguanta la respiración!',
  'Tutorial.undersea.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! Tres gafas de buceo hacen una buceadora. ¡Combínalas!',
  'Tutorial.undersea.step2': '¡Ahí está! Aquí abajo encuentra varitas. ¡Dale un toque!',
  'Tutorial.undersea.step3': '¡Cuatro varitas! Bastan para soltar estas burbujas.',
  'Tutorial.undersea.step4': 'Algo corretea en esa duna. ¡Manda al obrero!',
  'Tutorial.undersea.step5': '¡Listo! Toca ahí, y cuidado con las pinzas.',
  'Tutorial.undersea.step6': '¿Ya sin aire? Llénale el tanque: ¡esta vez es gratis!',
  'Tutorial.undersea2.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! ¡Vuelven los buzos! Combina las gafas de buceo.',
  'Tutorial.undersea2.step2': 'Vienen con hambre. Aquí abajo también crecen fresas: ¡combínalas!',
  'Tutorial.undersea2.step3': '¡Una mata, y ya madura! Tócala.',
  'Tutorial.undersea2.step4': '¡Arrastra una fresa hasta la buceadora y te dará varitas!',
  'Tutorial.undersea2.step5': '¡Cinco varitas! Suelta las primeras burbujas.',
};

/**
 * Each name hangs on its whole key, digits included, so the order of the lines carries no meaning
 * but renumbering a key moves a name to another place. For example, 'moneyFogUndersea3.name' gives
 * "Jardín de Perlas" wherever it stands in the list. The numbered keys run from 1 to 11 without a
 * gap, and the factory entry stands outside that run. The values are bare names with no %{...}
 * slots, and some carry their own article, as "La Campana Hundida" does, which matters if a name
 * is ever set inside a sentence.
 */
const islands = {
  'moneyFogUndersea1.name': 'Banco de Ostras',
  'moneyFogUndersea2.name': 'Roca de la Sirena',
  'moneyFogUndersea3.name': 'Jardín de Perlas',
  'moneyFogUndersea4.name': 'Teatro de las Sirenas',
  'moneyFogUndersea5.name': 'Plaza Estrella de Mar',
  'moneyFogUndersea6.name': 'La Campana Hundida',
  'moneyFogUndersea7.name': 'Corona de Coral',
  'moneyFogUndersea8.name': 'Hondonada de Ámbar',
  'moneyFogUndersea9.name': 'Arrecife Canto de Ballena',
  'moneyFogUndersea10.name': 'El Cargamento Perdido',
  'moneyFogUndersea11.name': 'Escondite del Capitán',
  'factory2FogUndersea.name': 'Banco de los Bucaneros',
};

/**
 * Spreading copies the three groups into one flat object, where the dots in a key are plain
 * characters and not a path. The groups share no key, so their order makes no difference now. If
 * one did repeat, the later group would win without a compile error: a 'TravelBook.title.undersea'
 * added to lessons would replace "Fondo del mar". The Record type accepts any string as a key, so
 * the compiler doesn't catch a misspelled one, and looking it up gives undefined at run time.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
