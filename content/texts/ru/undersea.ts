/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Морское дно',
  'TravelBook.title.undersea2': 'Морская пучина',
  'TravelBook.message.keys.undersea': 'Ныряльщики нашли вам палочки.',
  'TravelBook.message.keys.undersea2': 'Ваши ныряльщики проголодались.',

  'Units.searuins.stage1.name': 'Затонувший храм',
  'Units.seaworker.stage2.name': 'Коралловая кирка',
  'Units.seaworker.stage5.name': 'Рабочий-водолаз',
  'Units.seaenergy.stage1.name': 'Электромедуза',
  'Units.seaenergy.stage2.name': 'Угорь в бутылке',
  'Units.seaenergy.stage3.name': 'Банка молний',

  'Undersea.Fog.clear.notEnoughWands':
    'Чтобы выпустить пузыри, не хватает палочек: %{wands}. Их находят ваши ныряльщики!',
  'Undersea.Battle.notEnoughWands': 'Палочки вам находят ныряльщики. Не хватает: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'Осьминог-пират',
  'Undersea.RudolfGuideWindow.description': 'Берёт то, что любят пираты, а платит сокровищами.',
  'Undersea.RudolfGuideWindow.firstStage': 'Тащите ему якоря, штурвалы, подзорные трубы или крюки.',
  'Undersea.RudolfGuideWindow.secondStage': 'Он считает на щупальцах. Это небыстро.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Заберите свою долю сокровищ!',
  'Undersea.ImproverGuideWindow.firstStage': 'Перетащите находку к кузнице.',
  'Undersea.ImproverGuideWindow.secondStage': 'Пусть раскалится.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Любой пират обзавидуется!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Палочки под водой',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Соединяйте вещи ныряльщиков.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Нажимайте на ныряльщиков и берите палочки.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Выпускайте пузыри!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'Праздник жемчуга',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'За труды дают жемчуг!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage':
    'Соединяйте и делайте то, на что нужно время.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Каждая жемчужина поднимает вас выше.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Первой тройке\u00a0— подарки!',
  'Undersea.ExpeditionFeastWindow.title': 'Праздник жемчуга',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Жемчуг за вашу работу',
  'Undersea.ExpeditionPassRulesWindow.title': 'Коралл',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Соединяйте крабов, рыб и прочих жителей.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Нажимайте на звёзды и собирайте их.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Что ни уровень, то новое украшение для коралла!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Соберите ещё звёзд, и коралл дорастёт досюда',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Клубника и палочки',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Соединяйте вещи ныряльщиков.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Кормите ныряльщиков морской клубникой.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Вместо «спасибо»\u00a0— палочки!',
};

/**
 * Lessons of the two sea journeys, each numbered from one under its own prefix, so a change to
 * `Tutorial.undersea.step3` leaves `Tutorial.undersea2.step3` as it was. Amounts are written out
 * as words, «Четыре палочки» in one journey and «Пять палочек» in the other, and do not follow the
 * game's data if that changes. The opening sentence about going further is repeated in both first
 * steps, as in the snow and dragon lessons, so rewording it means editing each copy.
 */
const lessons = {
  'TravelBookForce.undersea': 'Письмо в бутылке, с самого морского дна! Открывайте книгу путешествий!',
  'TravelBookForce.undersea2': 'В пучине что-то светится! Открывайте книгу путешествий и задержите дыхание!',
  'Tutorial.undersea.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Маска да трубка\u00a0— вот и ныряльщица. Соедините три!',
  'Tutorial.undersea.step2': 'А вот и она! Она ищет тут палочки. Нажмите на неё!',
  'Tutorial.undersea.step3': 'Четыре палочки! Эти пузыри можно выпустить.',
  'Tutorial.undersea.step4': 'В той дюне кто-то копошится. Отправьте рабочего!',
  'Tutorial.undersea.step5': 'Готово! Нажмите туда, но берегитесь клешней.',
  'Tutorial.undersea.step6': 'Воздух кончился? Наполните баллон: на этот раз даром!',
  'Tutorial.undersea2.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Ныряльщики вернулись! Соедините вещи первой ныряльщицы.',
  'Tutorial.undersea2.step2': 'Они с дороги голодные. Клубника растёт и в пучине: соединяйте!',
  'Tutorial.undersea2.step3': 'На кусте спелые ягоды! Нажмите на него.',
  'Tutorial.undersea2.step4': 'Отнесите ныряльщице клубнику\u00a0— она даст вам палочки!',
  'Tutorial.undersea2.step5': 'Пять палочек! Выпустите первые пузыри.',
};

/**
 * Names of the places under the fog. The number belongs to the key, not to the position in the
 * list: moving a line changes nothing, but renumbering `moneyFogUndersea3.name` would give
 * «Жемчужный сад» to another place. The numbers run from 1 to 11 without a gap, one fewer than in
 * the snow village, and the `factory2FogUndersea` entry stands outside that count. These are plain
 * names with no placeholders.
 */
const islands = {
  'moneyFogUndersea1.name': 'Устричная отмель',
  'moneyFogUndersea2.name': 'Скала русалок',
  'moneyFogUndersea3.name': 'Жемчужный сад',
  'moneyFogUndersea4.name': 'Сцена сирен',
  'moneyFogUndersea5.name': 'Площадь морских звёзд',
  'moneyFogUndersea6.name': 'Затонувший колокол',
  'moneyFogUndersea7.name': 'Коралловая корона',
  'moneyFogUndersea8.name': 'Янтарная впадина',
  'moneyFogUndersea9.name': 'Риф китовых песен',
  'moneyFogUndersea10.name': 'Потерянный груз',
  'moneyFogUndersea11.name': 'Тайник капитана',
  'factory2FogUndersea.name': 'Пиратская отмель',
};

/**
 * Joins the three tables as they are, since their keys are already complete. A key repeated in two
 * tables would take its value from the later one, `islands` over `lessons` over `sayings`; at
 * present none repeats, and `TravelBook.` and `TravelBookForce.` are different prefixes. An
 * `Undersea.` key is a separate entry beside the general one, not a replacement in this object:
 * `Undersea.ImproverGuideWindow.firstStage` exists along with `ImproverGuideWindow.firstStage` in
 * the guides. Not each general line has such a twin, as the description of that same window shows.
 * The `Record` type accepts any string as a key, so a misspelt one passes the type check.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
