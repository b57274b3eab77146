/*
 * Builds the Chinese table for quests from titles, window texts and spoken lines. Titles and
 * window texts carry full keys and are spread as they are; the spoken lines carry bare quest codes
 * and go through `questLines`. In a title `%{name}` keeps the place of the thing asked for.
 */
import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. */
const titles = {
  'Quest.spawn.title': '合成：%{name}',
  'Quest.build.title': '建造：%{name}',
  'Quest.harvest.title': '收获：%{name}',
  'Quest.mine.title': '采集：%{name}',
  'Quest.buyfreeunit.title': '免费礼物：%{name}',
  'Quest.openfog.title': '赶走下一片迷雾',
  'Quest.open_unit.title': '找到：%{name}',
  'Quest.wands.title': '赢得魔杖',
  'Quest.hero.title': '结识：%{name}',
  'Quest.crystal_use.title': '使用魔法水晶',
  'Quest.kraken_0.title': '赶跑海怪',
  'Quest.woodgenerator_1.title': '合成：%{name}',
  'Quest.r_collectfruit.title': '收获：%{name}',
  'Quest.r_createfruit.title': '种出：%{name}',
  'Quest.r_bonusmerge.title': '一次合成五个',
  'Quest.r_open_chest.title': '打开：%{name}',
  'Quest.r_open_randomchest.title': '打开：%{name}',
  'Quest.r_use_randomcastle.title': '领取礼物：%{name}',
  'Quest.r_use_randommine.title': '采集：%{name}',
  'Quest.r_builditems.title': '完成建筑',
};

/**
 * Both titles of `StartQuestWindow` read the same in Chinese, but they are separate keys, so a
 * change to one leaves the other as it was.
 */
const windows = {
  'QuestsWindow.title': '任务',
  'QuestsWindow.find': '带我去',
  'StartQuestWindow.title': '新任务！',
  'StartQuestWindow.oneQuest.title': '新任务！',
  'FinishQuestWindow.title': '干得漂亮！',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: '小麦熟了！我来烤面包，你来拿魔杖。',
  woodgenerator_1: '是个林场！木头一辈子都用不完。',
  crystal_use: '魔法水晶跟什么都能合成，跟你的午饭也行！',
  bear_6: '有蜂蜜的香味！等大熊贝姐醒了，就会为我们打开迷雾后面的新土地。',
};

/**
 * On a shared key the later spread wins, so what the helpers return goes before `titles`.
 */
export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: '打开：%{name}', build: '建造：%{name}', repair: '修理：%{name}' }),
  ...windows,
  ...questLines(dialogues),
};
