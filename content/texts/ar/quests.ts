import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'صنع: %{name}',
  'Quest.build.title': 'بناء: %{name}',
  'Quest.harvest.title': 'حصاد: %{name}',
  'Quest.mine.title': 'إرسال عامل إلى: %{name}',
  'Quest.buyfreeunit.title': 'هدية مجانية: %{name}',
  'Quest.openfog.title': 'تبديد الضباب التالي',
  'Quest.open_unit.title': 'إيجاد: %{name}',
  'Quest.wands.title': 'كسب عصي سحرية',
  'Quest.hero.title': 'لقاء: %{name}',
  'Quest.crystal_use.title': 'استخدام بلورة سحرية',
  'Quest.kraken_0.title': 'طرد الكراكن',
  'Quest.woodgenerator_1.title': 'صنع: %{name}',
  'Quest.r_collectfruit.title': 'حصاد: %{name}',
  'Quest.r_createfruit.title': 'زراعة: %{name}',
  'Quest.r_bonusmerge.title': 'دمج خمسة دفعة واحدة',
  'Quest.r_open_chest.title': 'فتح: %{name}',
  'Quest.r_open_randomchest.title': 'فتح: %{name}',
  'Quest.r_use_randomcastle.title': 'جمع من: %{name}',
  'Quest.r_use_randommine.title': 'إرسال عامل إلى: %{name}',
  'Quest.r_builditems.title': 'إكمال بعض المباني',
};

const windows = {
  'QuestsWindow.title': 'المهمات',
  'QuestsWindow.find': 'أين؟',
  'StartQuestWindow.title': 'مهمات جديدة!',
  'StartQuestWindow.oneQuest.title': 'مهمة جديدة!',
  'FinishQuestWindow.title': 'أحسنت!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'قمح ناضج! سأخبز منه خبزا، ولك عصي سحرية مقابله.',
  woodgenerator_1: 'مخيم حارس الغابة! خشبه لا ينفد أبدا.',
  crystal_use: 'البلورة السحرية تندمج مع أي شيء. حتى مع غدائك!',
  bear_6: 'رائحة عسل! عندما تستيقظ الدبة عسولة، ستفتح لنا أرضا جديدة خلف الضباب.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'فتح: %{name}', build: 'بناء: %{name}', repair: 'إصلاح: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
