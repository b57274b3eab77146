/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Книга путешествий',
  'TravelBook.title.main': 'Родной остров',
  'TravelBook.title.dragonia': 'Край драконов',
  'TravelBook.title.rapunzel': 'Сады в облаках',
  'TravelBook.title.rapunzel2': 'Звёздная башня',
  'TravelBook.soon': 'Скоро',
  Go: 'В путь',
  Soon: 'Скоро',
  'TravelBook.soonTooltip': 'Дорогу туда ещё разведывают.',
  'TravelBook.current': 'Вы здесь',
  'TravelBook.message.welcome': 'Вас ждёт новый мир!',
  'TravelBook.message.finished': 'Путешествие позади. Загляните попрощаться!',
  'TravelBook.message.built': 'Ваша постройка готова.',
  'TravelBook.message.energy': 'Вы снова полны энергии.',
  'TravelBook.message.keys.dragonia': 'Драконы насобирали вам палочек.',
  'TravelBook.message.keys.rapunzel': 'У башни вас кто-то ждёт.',
  'TravelBook.message.keys.rapunzel2': 'Машины у башни ждут своих деталей.',
  'TravelBookForce.dragonia': 'Мне написал дракон! Открывайте книгу путешествий\u00a0— и в дорогу!',
  'TravelBookForce.rapunzel': 'Высоко за облаками принц просит о помощи! Открывайте книгу путешествий!',
  'TravelBookForce.rapunzel2':
    'У башни кентавр чинит машины, и без вас ему никак! Открывайте книгу путешествий!',
  'ExpeditionProgressHint.remaining':
    '%{name}: чем дальше зайдёте, тем больше привезёте домой! Осталось дней: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: путешествие позади. Загляните попрощаться!',
  'ExitExpeditionIcon.title': 'Домой',
  'ExpeditionFinishWindow.text':
    'Вот это путешествие! Здесь все будут по вам скучать. Сейчас соберу ваши вещи\u00a0— и домой!',
};

const dragonia = {
  'CustomersWindow.Title': 'Желания',
  'CustomersWindow.Text.rpprince': 'Принесите мне вот это, и я награжу вас по-королевски!',
  'CustomersWindow.Text.rpthrone': 'Побалуйте трон\u00a0— глядишь, кто-нибудь на него и сядет.',
  'CustomersWindow.Text.rpdoorway': 'С этим проход приоткроется ещё чуть-чуть.',
  'CustomersWindow.Text.rptrolley': 'Вагонетке не хватает детали.',
  'CustomersWindow.Text.rpcrane': 'Крану не хватает детали.',
  'CustomersWindow.Text.rppress': 'У пресса не хватает пары деталей.',
  'CustomersWindow.Text.rptelescope': 'Ещё одна линза\u00a0— и мы увидим звёзды!',
  'CustomersWindow.Text.rpcentaur': 'Материалы, пожалуйста! А деталь за мной.',
  'CustomersWindow.Text.rprapuncust': 'Меняемся?',
  'Customer.Ingredients': 'Нужно',
  'Customer.Orders': 'Взамен',
  'Customer.Exchange': 'Обменять',

  'Tutorial.dragonia.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Трём яйцам скучно порознь. Соедините их!',
  'Tutorial.dragonia.step2': 'Дракон! Он собирает палочки. Нажмите на него!',
  'Tutorial.dragonia.step3': 'Четыре палочки! Этот туман можно разогнать.',
  'Tutorial.dragonia.step4': 'Там есть брёвна. Отправьте рабочего!',
  'Tutorial.dragonia.step5': 'Готово! Нажмите туда\u00a0— и брёвна ваши.',
  'Tutorial.dragonia.step6': 'Уже выдохся? Разожгите его огонь: на этот раз даром!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Чтобы разогнать туман, не хватает палочек: %{wands}. Поищите вокруг и под другим туманом!',
  'Rapunzel.DailyTask.33.Title': 'Делайте то, что требует энергии',
  'Rapunzel.DailyTask.28.Title': 'Опустошите сундуки, шкафы и кусты',
  'Rapunzel.DailyTask.43.Title': 'Создавайте то, что требует энергии',
  'Rapunzel.Quest.build.title': 'Цель: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Стройки здесь нет. Лучше продайте инструменты!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Чтобы разогнать туман, не хватает палочек: %{wands}. Их собирают ваши драконы!',
  'Dragonia.Battle.notEnoughWands': 'Палочки вам собирают драконы. Не хватает: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Нажимайте на звёзды, пока их не унёс дракон!',
  'moneyFogDragonia1.name': 'Тлеющая скала',
  'moneyFogDragonia2.name': 'Терраса скорлупок',
  'moneyFogDragonia3.name': 'Свистящая арка',
  'moneyFogDragonia4.name': 'Фонарный уступ',
  'moneyFogDragonia5.name': 'Чешуйчатый луг',
  'moneyFogDragonia6.name': 'Дымная лощина',
  'moneyFogDragonia7.name': 'Привал всадника',
  'moneyFogDragonia8.name': 'Медная лестница',
  'moneyFogDragonia9.name': 'Вересковое гнездо',
  'moneyFogDragonia10.name': 'Громовой насест',
  'moneyFogDragonia11.name': 'Старый клад',
  'factory2FogDragonia.name': 'Остров оружейников',
};

/**
 * Two tutorials with separate numbering share this table, three steps for rapunzel and five for
 * rapunzel2. The longer one builds up to its end: steps 1 and 2 bring out one voice, steps 3 and 4
 * another, and step5 asks for three to be joined, so dropping a step in the middle leaves the
 * later lines without their cause. Both step1 texts begin with the sentence that also opens
 * Tutorial.dragonia.step1, which makes three copies in this file to keep alike. In the place names
 * the digit counts from 1 to 5 and does not point to the second tower world.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Там кто-то оставил кукол. Загляните внутрь!',
  'Tutorial.rapunzel.step2': 'Готово! Нажмите туда\u00a0— и куклы ваши.',
  'Tutorial.rapunzel.step3': 'Принц только этого и ждал. Нажмите на него!',
  'Tutorial.rapunzel2.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! Там чей-то голос. Загляните внутрь!',
  'Tutorial.rapunzel2.step2': 'Нажмите туда\u00a0— посмотрим, кто это!',
  'Tutorial.rapunzel2.step3': 'А вон там ещё один голос! Загляните и туда!',
  'Tutorial.rapunzel2.step4': 'Нажмите туда ещё раз.',
  'Tutorial.rapunzel2.step5': 'Соедините всех трёх\u00a0— и она проснётся!',
  'moneyFogRapunzel1.name': 'Терраса росинок',
  'moneyFogRapunzel2.name': 'Лавандовый уголок',
  'moneyFogRapunzel3.name': 'Сад солнечных часов',
  'moneyFogRapunzel4.name': 'Павлинья аллея',
  'moneyFogRapunzel5.name': 'Серебряная изгородь',
};

/**
 * No type is written here, so the compiler infers one that lists the keys by name, and reading a
 * misspelt key straight from this object is an error; the Record annotation in the Portuguese
 * undersea.ts gives that up. The tables share no key at present. Should one be repeated, the
 * rightmost table would replace the earlier text silently. Similar keys remain separate entries:
 * TravelBook.soon and the bare Soon both read «Скоро», and changing one leaves the other as it
 * was. The bare Go and Soon have no prefix, so they are the likeliest to clash with a new short
 * key.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
