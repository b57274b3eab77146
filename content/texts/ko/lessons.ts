/*
 * Gathers the Korean lines that characters speak while the player learns the game, and joins them
 * into one flat map from text key to sentence. Lesson steps and the remarks about new buttons go
 * in as they are, while the names for the speaker's plate first pass through `personTexts`, which
 * turns the role table into text entries. Several roles share one name: hero, narrator and worker
 * are all 바나비, and king and lotteryking are both 험프리 왕, so a rename has to touch each of those
 * roles.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: '바나비',
  narrator: '바나비',
  worker: '바나비',
  dwarf: '헤이즐',
  king: '험프리 왕',
  lotteryking: '험프리 왕',
  bear: '몽실이',
  elf: '린덴',
  warlock: '모티머',
  troll: '투덜이',
  knight: '덜그럭 경',
  hunter: '재스퍼',
  shark: '닥터 핀',
  keeper: '엠버',
  centaur: '클로버',
  gnomes: '땅요정들',
  camel: '터벅이',
  capitannemo: '네모 선장',
  aviator: '아멜리',
  rapunzel: '라푼젤',
  rpcentaur: '앨빈',
  rpgnomes: '왕단추',
};

/**
 * What lessons say: one short sentence beside the finger. Who speaks stands in `src/merge/lessons/MergeTutorials.ts`,
 * and he keeps his way of talking.
 */
const lessons = {
  'Tutorial.dwarf.step1': '내 모자 셋을 합쳐 줘. 그럼 내가 갈게!',
  'Tutorial.wheat_3_tutorial.step1': '밀알 셋이면 새싹이 돼. 합쳐 봐!',
  'Tutorial.wheat_3_tutorial.step2': '이번엔 새싹. 얘들은 뭉치는 걸 좋아해!',
  'Tutorial.wheat_3_tutorial.step3': '한 번만 더 합치면 밀이 다 익어!',
  'Tutorial.dishes_0.step1': '밀이 다 익었어. 톡 눌러 봐!',
  'Tutorial.dishes_0.step2': '밀단을 다 모아 줘. 벌써 빵 냄새가 나!',
  'Tutorial.dishes_0.step3': '나를 눌러! 난 빵을 굽고, 넌 요술봉을 받고!',
  'Tutorial.dishes_0.step5': '요술봉을 집어. 안개가 무서워하거든!',
  'Tutorial.dishes_0.step6': '마법이 다 모였어. 안개를 걷자!',
  'Tutorial.wood_1.step1': '나무가 필요해요. 이 나무에서 제가 해 올게요!',
  'Tutorial.wood_1.step2': '다 했어요! 나무를 눌러 나뭇가지를 받으세요.',
  'Tutorial.wood_1.step3': '나뭇가지 셋이면 장작이 돼요. 합쳐 보세요!',
  'Tutorial.wood_2.step1': '아직 남았어요. 저를 한 번 더 보내 주세요!',
  'Tutorial.wood_2.step2': '기다리기 힘들죠? 한 번만 누르면 끝나요!',
  'Tutorial.wood_2.step3': '뒤에 이런 게 있었네요! 눌러서 가지세요.',
  'Tutorial.wood_2.step4': '상자가 통째로! 톡 눌러 열어 보세요.',
  'Tutorial.merge5.step1.1': '이거 다섯 개',
  'Tutorial.merge5.step1.2': '합치면 두 개',
  'Tutorial.build_wood_2.step1': '통나무는 혼자 안 쌓여요. 저를 보내 주세요!',
  'Tutorial.build_wood_2.step2': '거의 다 됐어요! 한 번만 누르면 완성이에요.',
  'Tutorial.woodgenerator_1.step1': '여긴 나무가 떨어질 날이 없어요. 써 보세요!',
  'Tutorial.woodgenerator_1.step2': '갓 해 온 나무예요! 야영지를 눌러 받으세요.',
  'Tutorial.kraken_0.step1': '다리는 여덟, 약점은 하나. 바로 요술봉!',
  'Tutorial.crystal.step1.1': '이걸',
  'Tutorial.crystal.step1.2': '합치면',
  'Tutorial.crystal.step2.1': '이걸',
  'Tutorial.crystal.step2.2': '요 두 개',
  'Tutorial.crystal.step2.3': '위에 놓으면',
  'Tutorial.story_fruitshop_0.step1': '모종 자루를 하나 골라. 첫 번째는 공짜야!',
  'Tutorial.story_resourceshop_0.step1': '상자를 하나 골라. 첫 번째는 공짜야!',
  'Tutorial.story_discountshop_0.step1': '싼 걸로 하나 골라. 첫 번째는 공짜야!',
  'Tutorial.salepass.step1': '장을 보면 수정이 생겨. 들어가자!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    '하루에 작은 일 다섯 가지. 다 하면 상자가 생겨요! 에너지 돌림판도 세 시간마다 공짜로 돌아요.',
  'PeriodicPack.force': '소포가 왔어요. 그런데 금방 가 버린대요!',
  'BuyEnergy.IconForce': '힘이 다 빠졌나요? 새 에너지는 여기 있어요!',
  'UnitsShop.IconForce': '섬의 가게가 다 모였어요. 걸어갈 필요도 없죠!',
  'Quest.IconForce': '퀘스트는 모두 여기 있어요. 언제든 들여다보세요!',
  'Clans.force': '섬사람들은 서로 도와요. 클랜에서 돕고, 도움도 받으세요!',
  'Offer.IconForce': '여행에 좋은 물건이 있어요. 구경해 보세요!',
  'LevelPass.force': '레벨마다 선물이 있어요. 받아 가세요!',
  'Landmarks.force': '여기에 아주 멋진 걸 지을 수 있어요. 어떻게 짓는지 보세요!',
};

/**
 * On a clash of keys the later spread wins without a word, and `Next` stands last so that nothing
 * spread above can replace it. Some lesson entries are pieces of one sentence and must be changed
 * together: `merge5.step1.1` and `.2` read on as "five of these, merged, make two", and the three
 * parts of `crystal.step2` as "this, on these two, when placed".
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: '다음',
};
