/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['الجزيرة اشتاقت إليك', 'الجميع يسأل عنك', 'يوم هادئ على الجزيرة'],
  'LocalPushes.LETS_PLAY': [
    'بندقة وضعت إبريق الشاي على النار. ما رأيك في جولة؟',
    'نما شيء جديد في غيابك. هل نراه معا؟',
    'الشمس مشرقة، والقوارب عادت، وحول النار متسع لك.',
  ],
  'LocalPushes.LIVES.Title': ['طاقة كاملة!', 'بعد راحة طيبة'],
  'LocalPushes.LIVES': [
    'عادت طاقتك كلها. من أين نبدأ؟',
    'لنشمر عن السواعد! الطاقة تكفي لركن جديد كامل من الجزيرة.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'على حساب المحل!',
  'LocalPushes.FREE_CHEST': ['في الأكشاك هدية جديدة لك.', 'صندوق مجاني على الطاولة، وعليه اسمك.'],
  'LocalPushes.FRUIT_RIPE.Title': ['حان الحصاد!', 'ناضجة ومدورة'],
  'LocalPushes.FRUIT_RIPE': ['شجيراتك مثقلة بالثمار. أين السلة؟', 'في الحديقة رائحة حلوة. لقد نضجت الثمار!'],
  'LocalPushes.CASTLE_PRIZE.Title': 'هدية من القلعة',
  'LocalPushes.CASTLE_PRIZE': ['البوابات مفتوحة: لك في القلعة شيء.', 'أجراس القلعة تدق. هديتها جاهزة!'],
  'LocalPushes.ORDER_READY.Title': 'العشاء جاهز!',
  'LocalPushes.ORDER_READY': ['الطبق جاهز، وما زال ساخنا.', 'الطباخة تقرع جرسها الصغير: الطبق جاهز!'],
  'LocalPushes.TREE_CHOPPED.Title': 'تم!',
  'LocalPushes.TREE_CHOPPED': [
    'عاملك يستند إلى فأسه. ماذا يفعل بعدها؟',
    'صار المكان نظيفا! لنر ما كان تحته.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'الطلاء لم يجف بعد',
  'LocalPushes.BUILDING_BUILT': [
    'اكتمل مبناك. من سيقص الشريط؟',
    'دق آخر مسمار. مبناك الجديد ينتظر نظرة منك!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'إنها تتوهج!',
  'LocalPushes.MAGIC_PLANT_READY': ['أزهرت نبتتك السحرية.', 'النبتة السحرية تدندن لحنا صغيرا. حان قطافها.'],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'المنجم مفتوح',
  'LocalPushes.MINI_GAME_PRIZE': 'هدأ الغبار. من يدري ما في الأسفل اليوم؟',
  'LocalPushes.PUMPKIN_RIPE.Title': 'الحقائب ممتلئة!',
  'LocalPushes.PUMPKIN_RIPE': [
    'لم يعد أبطالك قادرين على حمل المزيد. لنر ما وجدوه!',
    'جمع الأبطال كل ما استطاعوا. حان وقت فتح الحقائب!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'تك!',
  'LocalPushes.UNITLOCK_OPEN': ['انفتح القفل. ماذا في الداخل؟', 'انفتح ذلك الصندوق. والنظرة الأولى لك!'],
  'LocalPushes.EXPEDITION.Title': 'بعيدا عن البيت',
  'LocalPushes.EXPEDITION': ['رحلتك لم تنته بعد. هل نكملها؟', 'رفاقك ينتظرون عند حافة الضباب.'],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'الطريق سالك',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'أنهى عاملك في الرحلة عمله. ماذا يفعل بعدها؟',
  'LocalPushes.EXPEDITION_LIVES': 'عادت كل طاقة رحلتك. هل نواصل السير؟',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'رسالة من بعيد',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'ما زال الضباب يخفي أرضا في رحلتك.',
    'وجد رفاقك آثارا. إلى أين تقود يا ترى؟',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'لعبة كل يوم',
  'LocalPushes.MINI_GAME': [
    'لعبة اليوم الصغيرة في انتظارك، ومعها جائزتها.',
    'هل من دقيقة؟ لعبتك اليومية مفتوحة من جديد!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'جولة مليئة بالذهب',
  'LocalPushes.BONUS_ROUND': 'جولتك الإضافية مفتوحة من جديد.',
  'LocalPushes.LIVES_LOTTERY.Title': 'هل هو يوم حظ؟',
  'LocalPushes.LIVES_LOTTERY': 'عجلة الطاقة جاهزة لدورة أخرى.',
};
