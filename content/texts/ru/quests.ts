import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Цель: %{name}',
  'Quest.build.title': 'Стройка: %{name}',
  'Quest.harvest.title': 'Урожай: %{name}',
  'Quest.mine.title': 'Послать рабочего: %{name}',
  'Quest.buyfreeunit.title': 'Подарок: %{name}',
  'Quest.openfog.title': 'Разогнать туман',
  'Quest.open_unit.title': 'Поиск: %{name}',
  'Quest.wands.title': 'Заработать палочки',
  'Quest.hero.title': 'Встреча: %{name}',
  'Quest.crystal_use.title': 'Пустить в ход кристалл',
  'Quest.kraken_0.title': 'Прогнать кракена',
  'Quest.woodgenerator_1.title': 'Цель: %{name}',
  'Quest.r_collectfruit.title': 'Урожай: %{name}',
  'Quest.r_createfruit.title': 'На грядке: %{name}',
  'Quest.r_bonusmerge.title': 'Соединить пять сразу',
  'Quest.r_open_chest.title': 'Открыть: %{name}',
  'Quest.r_open_randomchest.title': 'Открыть: %{name}',
  'Quest.r_use_randomcastle.title': 'За подарком: %{name}',
  'Quest.r_use_randommine.title': 'Послать рабочего: %{name}',
  'Quest.r_builditems.title': 'Закончить стройки',
};

const windows = {
  'QuestsWindow.title': 'Задания',
  'QuestsWindow.find': 'Показать',
  'StartQuestWindow.title': 'Новые задания!',
  'StartQuestWindow.oneQuest.title': 'Новое задание!',
  'FinishQuestWindow.title': 'Отлично!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Спелая пшеница! Я испеку хлеб, а вам за это\u00a0— волшебные палочки.',
  woodgenerator_1: 'Стоянка лесника! Теперь дров хватит навсегда.',
  crystal_use: 'Волшебный кристалл соединяется с чем угодно. Даже с вашим обедом!',
  bear_6: 'Пахнет мёдом! Когда проснётся медведица Соня, она откроет нам новые земли за туманом.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Открыть: %{name}', build: 'Стройка: %{name}', repair: 'Ремонт: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
