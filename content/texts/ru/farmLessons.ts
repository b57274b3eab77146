/**
 * Russian lines for the farm tutorial and the second dragon journey, plus the hint that a building
 * must be enlarged first. Step numbers in the keys start at one for each tutorial, and no line
 * takes a placeholder.
 */
export const texts = {
  'Factory.info.upgrade': 'Сначала расширьте постройку!',
  'Tutorial.farm.step1': 'Пшеница поспела. Жните!',
  'Tutorial.farm.step2': 'Пустое поле? Посейте что-нибудь!',
  'Tutorial.farm.step3': 'А теперь испечём хлеба.',
  'Tutorial.farm.step4': 'Какой запах! Доставайте.',
  'Tutorial.farm.step5': 'Король голоден, а палочки у него.',
  'Tutorial.dragonia2.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Ещё один дракончик! Соедините их.',
  'Tutorial.dragonia2.step2': 'Драконы обожают фрукты. Соедините семена!',
  'Tutorial.dragonia2.step3': 'Есть урожай: собирайте!',
  'Tutorial.dragonia2.step4': 'Теперь покормите дракона.',
  'Tutorial.dragonia2.step5': 'Он дал вам палочки. Разгоните туман!',
};
