/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'قاع البحر',
  'TravelBook.title.undersea2': 'الأعماق',
  'TravelBook.message.keys.undersea': 'وجد غطاسوك عصيا سحرية.',
  'TravelBook.message.keys.undersea2': 'غطاسوك جائعون.',

  'Units.searuins.stage1.name': 'معبد غارق',
  'Units.seaworker.stage2.name': 'معول مرجان',
  'Units.seaworker.stage5.name': 'العامل الغطاس',
  'Units.seaenergy.stage1.name': 'قنديل مكهرب',
  'Units.seaenergy.stage2.name': 'أنقليس في زجاجة',
  'Units.seaenergy.stage3.name': 'برق في مرطبان',

  'Undersea.Fog.clear.notEnoughWands': 'العصي الناقصة لإطلاق هذه الفقاعات: %{wands}. غطاسوك يجدونها!',
  'Undersea.Battle.notEnoughWands': 'غطاسوك يجدون لك العصي. العدد الناقص: %{wands}',
  'Undersea.RudolfGuideWindow.title': 'الأخطبوط القرصان',
  'Undersea.RudolfGuideWindow.description': 'يأخذ ما يحبه القراصنة، ويدفع كنوزا.',
  'Undersea.RudolfGuideWindow.firstStage': 'نسحب إليه المراسي أو الدفات أو المناظير أو الخطاطيف.',
  'Undersea.RudolfGuideWindow.secondStage': 'يعد على ثماني أذرع. هذا يحتاج إلى وقت.',
  'Undersea.RudolfGuideWindow.thirdStage': 'نأخذ حصتنا من الكنز!',
  'Undersea.ImproverGuideWindow.firstStage': 'نسحب لقية إلى المسبك.',
  'Undersea.ImproverGuideWindow.secondStage': 'نتركها حتى تتوهج.',
  'Undersea.ImproverGuideWindow.thirdStage': 'يحسدنا عليها كل قرصان!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'عصي تحت البحر',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'ندمج عدة الغطاسين.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'ننقر على الغطاسين لنأخذ عصيهم.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'نطلق الفقاعات!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'مهرجان اللؤلؤ',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'العمل يجلب اللؤلؤ!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'ندمج وننجز أعمالا تستغرق وقتا.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'كل لؤلؤة ترفعك أعلى.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'هدايا للثلاثة الأوائل!',
  'Undersea.ExpeditionFeastWindow.title': 'مهرجان اللؤلؤ',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'لآلئ عملك',
  'Undersea.ExpeditionPassRulesWindow.title': 'المرجانة',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'ندمج السلطعونات والأسماك وكل سكان القاع.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'ننقر على النجوم لنجمعها.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'مع كل مستوى تكسب مرجانتك زينة جديدة!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'بنجوم أكثر تنمو مرجانتك إلى هنا',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'فراولة وعصي',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'ندمج عدة الغطاسين.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'نطعم الغطاسين فراولة البحر.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'فيشكروننا بالعصي!',
};

/**
 * Amounts are written out as words here, not filled in through a placeholder: three masks make a
 * diver, four wands free the first bubbles of undersea, and five those of undersea2. If such an
 * amount changes in the game, the sentence has to be changed by hand. Both step1 lines open with
 * the same promise of more coins and energy, which also opens dragonia2.step1 in farmLessons.ts
 * and story_xmcookie_0.step1 in snow.ts, so new wording for it belongs in all four places.
 */
const lessons = {
  'TravelBookForce.undersea': 'رسالة في زجاجة من قاع البحر! لنفتح كتاب الرحلات!',
  'TravelBookForce.undersea2': 'شيء يتوهج في الأعماق! لنفتح كتاب الرحلات ونحبس أنفاسنا!',
  'Tutorial.undersea.step1':
    'كلما ابتعدنا، عدنا إلى البيت بعملات وطاقة أكثر! ثلاثة أقنعة غوص تصنع غطاسة. لندمجها!',
  'Tutorial.undersea.step2': 'ها هي! إنها تجد العصي هنا في القاع. لننقر عليها!',
  'Tutorial.undersea.step3': 'أربع عصي! تكفي لإطلاق هذه الفقاعات.',
  'Tutorial.undersea.step4': 'شيء يتحرك في ذلك الكثيب. لنرسل العامل!',
  'Tutorial.undersea.step5': 'تم! نقرة هناك، مع الحذر من الكماشات.',
  'Tutorial.undersea.step6': 'نفد هواؤها؟ لنملأ أسطوانتها: هذه المرة مجانا!',
  'Tutorial.undersea2.step1':
    'كلما ابتعدنا، عدنا إلى البيت بعملات وطاقة أكثر! عاد غطاسونا! لندمج عدة ليزا أولا.',
  'Tutorial.undersea2.step2': 'جاؤوا جائعين. والفراولة تنمو حتى في الأعماق: لندمجها!',
  'Tutorial.undersea2.step3': 'شجيرة، وثمارها ناضجة! لننقر عليها.',
  'Tutorial.undersea2.step4': 'لنسحب حبة فراولة إلى الغطاسة، فتعطينا عصيا!',
  'Tutorial.undersea2.step5': 'خمس عصي! لنطلق أولى الفقاعات.',
};

/**
 * Place names that stand alone as labels, with no placeholder to fill. The number in the key is
 * what ties a name to its place, so moving a line changes nothing, while swapping two numbers
 * swaps two names. The quotes are needed because a key with a dot is not a plain identifier.
 */
const islands = {
  'moneyFogUndersea1.name': 'ضحضاح المحار',
  'moneyFogUndersea2.name': 'صخرة الحورية',
  'moneyFogUndersea3.name': 'حديقة اللؤلؤ',
  'moneyFogUndersea4.name': 'مسرح الحوريات',
  'moneyFogUndersea5.name': 'ساحة نجمة البحر',
  'moneyFogUndersea6.name': 'الجرس الغارق',
  'moneyFogUndersea7.name': 'تاج المرجان',
  'moneyFogUndersea8.name': 'غور الكهرمان',
  'moneyFogUndersea9.name': 'شعاب غناء الحيتان',
  'moneyFogUndersea10.name': 'الحمولة الضائعة',
  'moneyFogUndersea11.name': 'مخبأ القبطان',
  'factory2FogUndersea.name': 'ضحضاح القراصنة',
};

/**
 * The three tables are private to this module, so a line reaches the rest of the game only through
 * this spread, and a new table has to be added here too. Their keys do not overlap now, which
 * makes the order harmless; if one key stood in two tables, the later table would win without a
 * compile error. The declared type accepts any string as a key, so a misspelt lookup still
 * compiles. It also allows only plain strings as values: a list of variants, as in reminders.ts,
 * would be refused.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
