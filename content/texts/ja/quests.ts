import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': '作ろう: %{name}',
  'Quest.build.title': '建てよう: %{name}',
  'Quest.harvest.title': '収穫しよう: %{name}',
  'Quest.mine.title': '材料を取ろう: %{name}',
  'Quest.buyfreeunit.title': '無料でもらおう: %{name}',
  'Quest.openfog.title': '次の霧を晴らそう',
  'Quest.open_unit.title': '見つけよう: %{name}',
  'Quest.wands.title': '魔法の杖を集めよう',
  'Quest.hero.title': '会いに行こう: %{name}',
  'Quest.crystal_use.title': '魔法のクリスタルを使おう',
  'Quest.kraken_0.title': 'クラーケンを追いはらおう',
  'Quest.woodgenerator_1.title': '作ろう: %{name}',
  'Quest.r_collectfruit.title': '収穫しよう: %{name}',
  'Quest.r_createfruit.title': '育てよう: %{name}',
  'Quest.r_bonusmerge.title': '一度に5つ合わせよう',
  'Quest.r_open_chest.title': '開けよう: %{name}',
  'Quest.r_open_randomchest.title': '開けよう: %{name}',
  'Quest.r_use_randomcastle.title': 'もらいに行こう: %{name}',
  'Quest.r_use_randommine.title': '材料を取ろう: %{name}',
  'Quest.r_builditems.title': '建物を完成させよう',
};

const windows = {
  'QuestsWindow.title': 'クエスト',
  'QuestsWindow.find': '見せて',
  'StartQuestWindow.title': '新しいクエスト！',
  'StartQuestWindow.oneQuest.title': '新しいクエスト！',
  'FinishQuestWindow.title': 'やったね！',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: '小麦が実ってる！パンを焼くわ。お礼は魔法の杖よ。',
  woodgenerator_1: '森番のキャンプだ！木がいつまでも出てくるぞ。',
  crystal_use: '魔法のクリスタルは、何とでも合うの。お昼ごはんともね！',
  bear_6: 'はちみつのにおいだ！クマのベルタが起きれば、霧の向こうの新しい土地を開いてくれるぞ。',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: '開けよう: %{name}', build: '建てよう: %{name}', repair: '直そう: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
