import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'バーナビー',
  narrator: 'バーナビー',
  worker: 'バーナビー',
  dwarf: 'ヘーゼル',
  king: 'ハンフリー王',
  lotteryking: 'ハンフリー王',
  bear: 'ベルタ',
  elf: 'リンデン',
  warlock: 'モーティマー',
  troll: 'ブツクサ',
  knight: 'ガシャン卿',
  hunter: 'ジャスパー',
  shark: 'フィン先生',
  keeper: 'ヒバナ',
  centaur: 'クローバー',
  gnomes: 'ノームたち',
  camel: 'ダスティ',
  capitannemo: '船長',
  aviator: 'アメリー',
  rapunzel: 'ラプンツェル',
  rpcentaur: 'アルビン',
  rpgnomes: 'でかボタン',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'ぼうしを3つ合わせて。すぐ行くわ！',
  'Tutorial.wheat_3_tutorial.step1': '3つぶで芽が出るの。合わせて！',
  'Tutorial.wheat_3_tutorial.step2': '次は芽よ。さびしがり屋なの！',
  'Tutorial.wheat_3_tutorial.step3': 'もう一度やれば、小麦が実るわ！',
  'Tutorial.dishes_0.step1': '小麦が実ったわ。タップしてみて！',
  'Tutorial.dishes_0.step2': '束を全部集めて。もうパンのにおいがする！',
  'Tutorial.dishes_0.step3': 'あたしをタップ！パンを焼いて、魔法の杖をあげる！',
  'Tutorial.dishes_0.step5': '杖を拾って。霧は杖がこわいの！',
  'Tutorial.dishes_0.step6': 'これだけあれば十分。霧を晴らして！',
  'Tutorial.wood_1.step1': '木材がいるな。この木から取ってくるよ！',
  'Tutorial.wood_1.step2': 'できた！木をタップすれば小枝が出る。',
  'Tutorial.wood_1.step3': '小枝3本で、まきになる。合わせよう！',
  'Tutorial.wood_2.step1': 'まだ取れるぞ。もう一度たのんでくれ！',
  'Tutorial.wood_2.step2': '待てない？1回タップで終わらせるよ！',
  'Tutorial.wood_2.step3': 'こんなのがかくれてた！タップで取ろう。',
  'Tutorial.wood_2.step4': 'なんと箱ごと！タップして開けよう。',
  'Tutorial.merge5.step1.1': '5つの',
  'Tutorial.merge5.step1.2': 'を合わせて2つの',
  'Tutorial.build_wood_2.step1': '丸太は勝手に積み上がらない。おれの出番だ！',
  'Tutorial.build_wood_2.step2': 'あと少し！1回タップで完成だ。',
  'Tutorial.woodgenerator_1.step1': 'このキャンプは木がなくならない。ためそう！',
  'Tutorial.woodgenerator_1.step2': '新しい木だ！キャンプをタップしよう。',
  'Tutorial.kraken_0.step1': '足は8本、弱点は1つ。魔法の杖よ！',
  'Tutorial.crystal.step1.1': 'この',
  'Tutorial.crystal.step1.2': 'を合わせると',
  'Tutorial.crystal.step2.1': 'この',
  'Tutorial.crystal.step2.2': 'を2つの',
  'Tutorial.crystal.step2.3': 'に重ねると',
  'Tutorial.story_fruitshop_0.step1': '苗の袋を1つ選んで。最初は無料！',
  'Tutorial.story_resourceshop_0.step1': '箱を1つ選んで。最初は無料よ！',
  'Tutorial.story_discountshop_0.step1': 'お買い得品を1つ選んで。最初は無料！',
  'Tutorial.salepass.step1': '買い物をすると、クリスタルがもらえるの。入ってみて！',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    '1日5つの小さなミッション。全部できたら宝箱だ！エネルギールーレットも、3時間ごとに無料で回せるぞ。',
  'PeriodicPack.force': '荷物が届いたぞ。急がないと、行ってしまう！',
  'BuyEnergy.IconForce': '息切れした？新しいエネルギーだ！',
  'UnitsShop.IconForce': '島のお店が全部ここに。歩かなくていいんだ！',
  'Quest.IconForce': 'クエストは全部ここにある。いつでものぞいてくれ！',
  'Clans.force': 'この島は助け合いだ。クランのみんなと手を貸し合おう！',
  'Offer.IconForce': '旅に役立つものがあるぞ。見てみよう！',
  'LevelPass.force': 'レベルごとにプレゼントがある。もらっておこう！',
  'Landmarks.force': 'ここにすごいものが建てられる。やり方はこうだ！',
};

export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: '次へ',
};
