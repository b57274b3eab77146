/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['Остров скучает по вам', 'Все спрашивают, где вы', 'Тихий день на острове'],
  'LocalPushes.LETS_PLAY': [
    'Плюшка уже поставила чайник. Заходите осмотреться!',
    'Пока вас не было, тут кое-что выросло. Хотите взглянуть?',
    'Солнце светит, лодки у причала, а у костра есть местечко.',
  ],
  'LocalPushes.LIVES.Title': ['Полны энергии!', 'Хорошо отдохнули'],
  'LocalPushes.LIVES': [
    'Вся ваша энергия вернулась. Куда пойдём сначала?',
    'Засучим рукава! Энергии хватит на целый новый уголок острова.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'За счёт заведения!',
  'LocalPushes.FREE_CHEST': [
    'В лавках для вас новый подарок.',
    'На прилавке стоит бесплатный сундук, а на нём\u00a0— ваше имя.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Пора собирать урожай!', 'Спелое да сладкое'],
  'LocalPushes.FRUIT_RIPE': [
    'Кусты ломятся от ягод. Берите корзинку!',
    'В саду чем-то сладко пахнет. Поспело!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Подарок из замка',
  'LocalPushes.CASTLE_PRIZE': [
    'Ворота открыты: у замка для вас кое-что есть.',
    'В замке звонят колокола. Подарок готов!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Кушать подано!',
  'LocalPushes.ORDER_READY': ['Блюдо готово и ещё не остыло.', 'Плюшка звонит в колокольчик: блюдо готово!'],
  'LocalPushes.TREE_CHOPPED.Title': 'Готово!',
  'LocalPushes.TREE_CHOPPED': [
    'Рабочий опёрся на топор. Что ему делать дальше?',
    'Всё расчищено! Посмотрите, что там было.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Осторожно, окрашено',
  'LocalPushes.BUILDING_BUILT': [
    'Постройка готова. Перережете ленточку?',
    'Последний гвоздь забит. Приходите на новоселье!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Светится!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Ваше волшебное растение расцвело.',
    'Волшебное растение мурлычет песенку. Его пора срывать.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'Рудник открыт',
  'LocalPushes.MINI_GAME_PRIZE': 'Пыль улеглась. Кто знает, что там внизу сегодня?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Сумки полны!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Ваши герои больше не унесут. Посмотрите, что они нашли!',
    'Герои собрали всё, что могли. Пора распаковывать!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Щёлк!',
  'LocalPushes.UNITLOCK_OPEN': ['Замок открылся. Что же внутри?', 'Сундук отперт. Хотите заглянуть?'],
  'LocalPushes.EXPEDITION.Title': 'Вдали от дома',
  'LocalPushes.EXPEDITION': [
    'Ваше путешествие ещё не закончилось. Пойдём дальше?',
    'Спутники ждут вас у края тумана.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Путь свободен',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'Ваш рабочий в путешествии закончил. Что ему делать дальше?',
  'LocalPushes.EXPEDITION_LIVES': 'Вся энергия для путешествия вернулась. Пойдём дальше?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Письмо издалека',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'В вашем путешествии туман ещё скрывает новые земли.',
    'Спутники нашли следы. Куда же они ведут?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Игра на каждый день',
  'LocalPushes.MINI_GAME': [
    'Сегодняшняя маленькая игра ждёт вас, и приз тоже.',
    'Найдётся минутка? Игра дня снова открыта!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Раунд, полный золота',
  'LocalPushes.BONUS_ROUND': 'Ваш бонусный раунд снова открыт.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Чувствуете удачу?',
  'LocalPushes.LIVES_LOTTERY': 'Колесо энергии снова можно крутить.',
};
