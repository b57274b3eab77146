import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': '만들기: %{name}',
  'Quest.build.title': '짓기: %{name}',
  'Quest.harvest.title': '거두기: %{name}',
  'Quest.mine.title': '일꾼 보내기: %{name}',
  'Quest.buyfreeunit.title': '공짜 선물: %{name}',
  'Quest.openfog.title': '다음 안개 걷기',
  'Quest.open_unit.title': '찾기: %{name}',
  'Quest.wands.title': '요술봉 얻기',
  'Quest.hero.title': '만나기: %{name}',
  'Quest.crystal_use.title': '마법 수정 쓰기',
  'Quest.kraken_0.title': '크라켄 쫓아내기',
  'Quest.woodgenerator_1.title': '만들기: %{name}',
  'Quest.r_collectfruit.title': '거두기: %{name}',
  'Quest.r_createfruit.title': '키우기: %{name}',
  'Quest.r_bonusmerge.title': '한 번에 다섯 개 합치기',
  'Quest.r_open_chest.title': '열기: %{name}',
  'Quest.r_open_randomchest.title': '열기: %{name}',
  'Quest.r_use_randomcastle.title': '선물 받기: %{name}',
  'Quest.r_use_randommine.title': '일꾼 보내기: %{name}',
  'Quest.r_builditems.title': '건물 완성하기',
};

const windows = {
  'QuestsWindow.title': '퀘스트',
  'QuestsWindow.find': '보러 가기',
  'StartQuestWindow.title': '새 퀘스트!',
  'StartQuestWindow.oneQuest.title': '새 퀘스트!',
  'FinishQuestWindow.title': '잘했어요!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: '밀이 다 익었네! 내가 빵을 구우면 너한테는 요술봉이 생겨.',
  woodgenerator_1: '산지기 야영지예요! 나무가 끝도 없이 나오죠.',
  crystal_use: '마법 수정은 뭐하고든 합쳐져. 네 도시락하고도!',
  bear_6: '꿀 냄새가 나네요! 곰 몽실 씨가 깨어나면 안개 너머 새 땅을 열어 줄 거예요.',
};

export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: '열기: %{name}', build: '짓기: %{name}', repair: '고치기: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
