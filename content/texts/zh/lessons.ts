/*
 * Gathers what is said in Chinese while the player learns: the speakers' names, the lessons and
 * the single remarks on new buttons, joined into one table at the end. Lessons and remarks are
 * written under their full keys, while speakers stand under bare codes and pass through
 * `personTexts` first. Several codes can share a name: `hero`, `narrator` and `worker` are one
 * person, as are `king` and `lotteryking`, so a new name has to be entered at each of them.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: '巴叔',
  narrator: '巴叔',
  worker: '巴叔',
  dwarf: '榛子',
  king: '洪福国王',
  lotteryking: '洪福国王',
  bear: '贝姐',
  elf: '林汀',
  warlock: '莫半仙',
  troll: '咕咚',
  knight: '哐当爵士',
  hunter: '老贾',
  shark: '鳍大夫',
  keeper: '小火苗',
  centaur: '四叶',
  gnomes: '地精们',
  camel: '沙沙',
  capitannemo: '尼摩船长',
  aviator: '艾米',
  rapunzel: '长发公主',
  rpcentaur: '阿文',
  rpgnomes: '大纽扣',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': '把我的三顶帽子放一起，我就来！',
  'Tutorial.wheat_3_tutorial.step1': '三粒麦子长出一棵苗。合成吧！',
  'Tutorial.wheat_3_tutorial.step2': '现在合成麦苗，它们爱热闹！',
  'Tutorial.wheat_3_tutorial.step3': '再来一次，小麦就熟了！',
  'Tutorial.dishes_0.step1': '小麦熟了，点一下！',
  'Tutorial.dishes_0.step2': '麦捆全收走。我都闻到面包香了！',
  'Tutorial.dishes_0.step3': '点我：我来烤，你拿魔杖！',
  'Tutorial.dishes_0.step5': '捡起魔杖。迷雾最怕它！',
  'Tutorial.dishes_0.step6': '魔力够了，赶走迷雾！',
  'Tutorial.wood_1.step1': '咱们缺木头。我去这棵树上弄点！',
  'Tutorial.wood_1.step2': '好了！点一下树，拿走树枝。',
  'Tutorial.wood_1.step3': '三根树枝就是一捆柴火。合成吧！',
  'Tutorial.wood_2.step1': '里面还有。再派我去一次！',
  'Tutorial.wood_2.step2': '等不及了？点一下，马上就好！',
  'Tutorial.wood_2.step3': '看后面藏着什么！点一下拿走。',
  'Tutorial.wood_2.step4': '整整一盒！点一下打开。',
  'Tutorial.merge5.step1.1': '合成五个',
  'Tutorial.merge5.step1.2': '得到两个',
  'Tutorial.build_wood_2.step1': '原木不会自己摞起来。派我去！',
  'Tutorial.build_wood_2.step2': '就差一点！点一下，就盖好了。',
  'Tutorial.woodgenerator_1.step1': '这林场的木头用不完。试试看！',
  'Tutorial.woodgenerator_1.step2': '新鲜木头！点一下林场拿走。',
  'Tutorial.kraken_0.step1': '八只手，一个弱点：你的魔杖！',
  'Tutorial.crystal.step1.1': '合成',
  'Tutorial.crystal.step1.2': '变成',
  'Tutorial.crystal.step2.1': '把',
  'Tutorial.crystal.step2.2': '放到两个',
  'Tutorial.crystal.step2.3': '上，变出',
  'Tutorial.story_fruitshop_0.step1': '挑一袋幼苗吧，第一袋免费！',
  'Tutorial.story_resourceshop_0.step1': '挑一盒吧，第一盒免费！',
  'Tutorial.story_discountshop_0.step1': '挑一件特价货吧，第一件免费！',
  'Tutorial.salepass.step1': '买东西，得水晶，进来看看！',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks': '每天五件小事，全做完就有宝箱！体力转盘每三小时还能免费转一次。',
  'PeriodicPack.force': '来了个包裹，不过它待不久！',
  'BuyEnergy.IconForce': '喘不上气了？这儿有新体力！',
  'UnitsShop.IconForce': '岛上所有的小摊都在这儿，不用跑腿！',
  'Quest.IconForce': '你的任务都记在这儿，随时来看！',
  'Clans.force': '岛上的人互相照应。部落帮你，你也帮部落！',
  'Offer.IconForce': '路上用得着的好东西，来看看！',
  'LevelPass.force': '每一级都有礼物给你，拿着吧！',
  'Landmarks.force': '这儿能盖个了不起的东西。看看怎么盖！',
};

/**
 * Later entries win where keys meet, so `Next` would replace a text of that key from the spreads
 * above it. Some lessons are cut into pieces: `Tutorial.crystal.step2.1` to `step2.3` make one
 * sentence with its nouns left out, and have to be translated together.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: '下一步',
};
