import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Yap: %{name}',
  'Quest.build.title': 'İnşa et: %{name}',
  'Quest.harvest.title': 'Hasat et: %{name}',
  'Quest.mine.title': 'İşçi gönder: %{name}',
  'Quest.buyfreeunit.title': 'Bedava hediye: %{name}',
  'Quest.openfog.title': 'Sıradaki sisi dağıt',
  'Quest.open_unit.title': 'Bul: %{name}',
  'Quest.wands.title': 'Sihirli asa kazan',
  'Quest.hero.title': 'Tanış: %{name}',
  'Quest.crystal_use.title': 'Sihirli Kristal kullan',
  'Quest.kraken_0.title': 'Krakeni kov',
  'Quest.woodgenerator_1.title': 'Yap: %{name}',
  'Quest.r_collectfruit.title': 'Hasat et: %{name}',
  'Quest.r_createfruit.title': 'Yetiştir: %{name}',
  'Quest.r_bonusmerge.title': 'Beş taneyi birden birleştir',
  'Quest.r_open_chest.title': 'Aç: %{name}',
  'Quest.r_open_randomchest.title': 'Aç: %{name}',
  'Quest.r_use_randomcastle.title': 'Hediyesini al: %{name}',
  'Quest.r_use_randommine.title': 'İşçi gönder: %{name}',
  'Quest.r_builditems.title': 'Bina tamamla',
};

const windows = {
  'QuestsWindow.title': 'Görevler',
  'QuestsWindow.find': 'Göster',
  'StartQuestWindow.title': 'Yeni görevler!',
  'StartQuestWindow.oneQuest.title': 'Yeni görev!',
  'FinishQuestWindow.title': 'Eline sağlık!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Olgun buğday! Ben ekmek yapayım, sana da sihirli asalar çıksın.',
  woodgenerator_1: 'Ormancı kampı! Odunu hiç tükenmez.',
  crystal_use: 'Sihirli kristal her şeyle birleşir. Öğle yemeğinle bile!',
  bear_6: 'Bal kokusu! Ayı Balkız uyanınca bize sisin ardında yeni topraklar açacak.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Aç: %{name}', build: 'İnşa et: %{name}', repair: 'Onar: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
