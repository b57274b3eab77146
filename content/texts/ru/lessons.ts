/*
 * Gathers into one flat table the Russian tutorial speech, the names of the speakers and the hints
 * about new buttons. Hints and lessons are already written under complete keys, while speakers are
 * listed by bare role and get their prefix from `personTexts` when the module loads. Several roles
 * may carry one name: `hero`, `narrator` and `worker` all give «Кузьма», yet each stays an entry
 * of its own and can be renamed alone. Some lessons are cut into pieces, such as
 * `Tutorial.merge5.step1.1` and `Tutorial.merge5.step1.2`, so their wording has to make sense read
 * in that order.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Кузьма',
  narrator: 'Кузьма',
  worker: 'Кузьма',
  dwarf: 'Плюшка',
  king: 'Король Бонифаций',
  lotteryking: 'Король Бонифаций',
  bear: 'Соня',
  elf: 'Мелисса',
  warlock: 'Мортимер',
  troll: 'Бурчун',
  knight: 'Сэр Бряк',
  hunter: 'Тихон',
  shark: 'Доктор Плавников',
  keeper: 'Уголёк',
  centaur: 'Клевер',
  gnomes: 'Гномики',
  camel: 'Бархан',
  capitannemo: 'Капитан',
  aviator: 'Амели',
  rapunzel: 'Рапунцель',
  rpcentaur: 'Альвин',
  rpgnomes: 'Пуговкин',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Сложите вместе три моих колпака\u00a0— и я приду!',
  'Tutorial.wheat_3_tutorial.step1': 'Три зёрнышка\u00a0— один росток. Соедините!',
  'Tutorial.wheat_3_tutorial.step2': 'Теперь ростки. Они любят компанию!',
  'Tutorial.wheat_3_tutorial.step3': 'Ещё разок\u00a0— и пшеница поспеет!',
  'Tutorial.dishes_0.step1': 'Пшеница поспела. Нажмите на неё!',
  'Tutorial.dishes_0.step2': 'Соберите все снопы. Уже пахнет хлебом!',
  'Tutorial.dishes_0.step3': 'Нажмите на меня: я\u00a0пеку, а\u00a0вам\u00a0— палочки!',
  'Tutorial.dishes_0.step5': 'Возьмите палочку. Туман её боится!',
  'Tutorial.dishes_0.step6': 'Волшебства хватит. Разгоните туман!',
  'Tutorial.wood_1.step1': 'Нужны ветки. Наломаю вот с этого дерева!',
  'Tutorial.wood_1.step2': 'Готово! Нажмите на дерево\u00a0— и ветки ваши.',
  'Tutorial.wood_1.step3': 'Три веточки\u00a0— вязанка хвороста. Соедините!',
  'Tutorial.wood_2.step1': 'Там ещё осталось. Пошлите меня снова!',
  'Tutorial.wood_2.step2': 'Не терпится? Одно нажатие\u00a0— и готово!',
  'Tutorial.wood_2.step3': 'Смотрите, что там пряталось! Нажмите и берите.',
  'Tutorial.wood_2.step4': 'Целый ларец! Нажмите\u00a0— и он откроется.',
  'Tutorial.merge5.step1.1': 'Соедините 5',
  'Tutorial.merge5.step1.2': 'и получите 2',
  'Tutorial.build_wood_2.step1': 'Поленница сама не сложится. Пошлите меня!',
  'Tutorial.build_wood_2.step2': 'Почти готово! Одно нажатие\u00a0— и она стоит.',
  'Tutorial.woodgenerator_1.step1': 'Здесь дрова не кончаются. Попробуйте!',
  'Tutorial.woodgenerator_1.step2': 'Свежие дрова! Нажмите на стоянку и берите.',
  'Tutorial.kraken_0.step1': 'Щупалец восемь, слабость одна: палочки!',
  'Tutorial.crystal.step1.1': 'Соедините',
  'Tutorial.crystal.step1.2': 'и получите',
  'Tutorial.crystal.step2.1': 'Перетащите',
  'Tutorial.crystal.step2.2': 'к паре',
  'Tutorial.crystal.step2.3': 'и получите',
  'Tutorial.story_fruitshop_0.step1': 'Выберите мешок саженцев. Первый\u00a0— даром!',
  'Tutorial.story_resourceshop_0.step1': 'Выберите ларец. Первый\u00a0— даром!',
  'Tutorial.story_discountshop_0.step1': 'Выбирайте что угодно. Первая вещь\u00a0— даром!',
  'Tutorial.salepass.step1': 'За покупки\u00a0— кристаллы. Заходите!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Пять небольших дел на день, а за все сразу\u00a0— сундук! А каждые три часа колесо энергии крутится бесплатно.',
  'PeriodicPack.force': 'Пришла посылка, но долго она ждать не будет!',
  'BuyEnergy.IconForce': 'Выдохлись? Вот свежая энергия!',
  'UnitsShop.IconForce': 'Все лавки острова, и ходить никуда не надо!',
  'Quest.IconForce': 'Здесь хранятся все ваши задания. Заглядывайте когда угодно!',
  'Clans.force': 'Островитяне держатся вместе. Здесь клан помогает вам, а вы\u00a0— ему!',
  'Offer.IconForce': 'Полезные вещи в дорогу. Загляните!',
  'LevelPass.force': 'За каждый уровень\u00a0— подарок. Забирайте!',
  'Landmarks.force': 'Здесь можно построить нечто великое. Смотрите как!',
};

/**
 * Spreading copies entries in order, so on an equal key the later one would silently win. Nothing
 * collides now, because lessons start with `Tutorial.`, speakers with `Dialogue.person.`, and the
 * hints with neither. `personTexts` adds its prefix to whatever key it gets: `dwarf: 'Плюшка'`
 * becomes `Dialogue.person.dwarf`, so a role must be entered bare, or the prefix would appear
 * twice. A role added to `persons` gets here without any change to this object.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Дальше',
};
