/*
 * Gathers what is spoken on the island in Arabic into one flat table. Lessons and button hints are
 * already filed under full text keys, while the speakers are filed under bare ids and pass through
 * personTexts before they join the rest. Several ids share one name: hero, narrator and worker are
 * one person, and so are king and lotteryking, so a new name has to be entered under each of them.
 * The names of dwarf and bear are also written out in sentences of reminders.ts and quests.ts.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'برهوم',
  narrator: 'برهوم',
  worker: 'برهوم',
  dwarf: 'بندقة',
  king: 'الملك زعفران',
  lotteryking: 'الملك زعفران',
  bear: 'عسولة',
  elf: 'زيزفون',
  warlock: 'سرحان',
  troll: 'دمدوم',
  knight: 'الفارس رنان',
  hunter: 'جاسر',
  shark: 'الدكتور زعنفة',
  keeper: 'جمرة',
  centaur: 'رهوان',
  gnomes: 'أقزام الحديقة',
  camel: 'صبور',
  capitannemo: 'القبطان',
  aviator: 'نسمة',
  rapunzel: 'رابونزل',
  rpcentaur: 'علوان',
  rpgnomes: 'زرزور',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'إذا اجتمعت قبعاتي الثلاث، جئت حالا!',
  'Tutorial.wheat_3_tutorial.step1': 'ثلاث حبات تصنع نبتة. لندمجها!',
  'Tutorial.wheat_3_tutorial.step2': 'والآن النبتات. إنها تحب الصحبة!',
  'Tutorial.wheat_3_tutorial.step3': 'مرة أخرى، وينضج القمح!',
  'Tutorial.dishes_0.step1': 'نضج القمح. نقرة واحدة تكفي!',
  'Tutorial.dishes_0.step2': 'لنجمع السنابل كلها. أكاد أشم الخبز!',
  'Tutorial.dishes_0.step3': 'نقرة واحدة وأخبز، ولك عصي سحرية!',
  'Tutorial.dishes_0.step5': 'لنأخذ العصا. الضباب يخافها!',
  'Tutorial.dishes_0.step6': 'هذا السحر يكفي. لنبدد الضباب!',
  'Tutorial.wood_1.step1': 'نحتاج إلى خشب. سأجلبه من هذه الشجرة!',
  'Tutorial.wood_1.step2': 'تم! نقرة على الشجرة، والأغصان لنا.',
  'Tutorial.wood_1.step3': 'ثلاثة أغصان تصنع حطبا. لندمجها!',
  'Tutorial.wood_2.step1': 'بقي فيها المزيد. هل أذهب مرة أخرى؟',
  'Tutorial.wood_2.step2': 'نفد الصبر؟ نقرة واحدة وأنتهي!',
  'Tutorial.wood_2.step3': 'مفاجأة خلف الشجرة! نقرة، وهي لنا.',
  'Tutorial.wood_2.step4': 'صندوق كامل! نقرة تفتحه.',
  'Tutorial.merge5.step1.1': 'ندمج 5',
  'Tutorial.merge5.step1.2': 'فنكسب 2',
  'Tutorial.build_wood_2.step1': 'الجذوع لا تتكدس وحدها. هذا عملي!',
  'Tutorial.build_wood_2.step2': 'كدنا ننتهي! نقرة واحدة ويكتمل.',
  'Tutorial.woodgenerator_1.step1': 'هذا المخيم لا ينفد خشبه. لنجربه!',
  'Tutorial.woodgenerator_1.step2': 'خشب طازج! نقرة على المخيم، وهو لنا.',
  'Tutorial.kraken_0.step1': 'ثماني أذرع، ونقطة ضعف واحدة: عصيك!',
  'Tutorial.crystal.step1.1': 'ندمج',
  'Tutorial.crystal.step1.2': 'لنصنع',
  'Tutorial.crystal.step2.1': 'نضع',
  'Tutorial.crystal.step2.2': 'على اثنين من',
  'Tutorial.crystal.step2.3': 'فنكسب',
  'Tutorial.story_fruitshop_0.step1': 'لنختر كيس شتلات. الأول مجاني!',
  'Tutorial.story_resourceshop_0.step1': 'لنختر صندوقا. الأول مجاني!',
  'Tutorial.story_discountshop_0.step1': 'لنختر صفقة. الأولى مجانية!',
  'Tutorial.salepass.step1': 'التسوق يجلب البلورات. أهلا وسهلا!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks': 'خمسة تحديات صغيرة كل يوم، وصندوق لمن يتمها! وكل ثلاث ساعات تدور عجلة الطاقة مجانا.',
  'PeriodicPack.force': 'وصل طرد، لكنه لن يبقى طويلا!',
  'BuyEnergy.IconForce': 'انقطع النفس؟ هنا طاقة جديدة!',
  'UnitsShop.IconForce': 'كل أكشاك الجزيرة هنا، بلا مشي!',
  'Quest.IconForce': 'كل مهماتك محفوظة هنا. والباب مفتوح دائما!',
  'Clans.force': 'أهل الجزيرة يد واحدة: عشيرتك في عونك، وأنت في عونها!',
  'Offer.IconForce': 'أشياء طيبة لرحلتك. تستحق نظرة!',
  'LevelPass.force': 'لكل مستوى هدية، وكلها لك!',
  'Landmarks.force': 'هنا يمكن بناء شيء عظيم. وهذه هي الطريقة!',
};

/**
 * On an equal key the later entry wins without an error, so a key from personTexts would replace a
 * lesson, and Next would replace them all. Step numbers are part of the keys: dishes_0 goes from
 * step3 to step5, and closing that gap would rename the last two lines. Keys with a second number
 * hold pieces of one sentence, as in merge5, where step1.1 says "we merge 5" and step1.2 "and gain
 * 2"; change such pieces together.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'التالي',
};
