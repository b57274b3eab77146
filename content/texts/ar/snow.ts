/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'ما أكثر الأطفال! هل من هدايا لزلاجتي؟',
  'CustomersWindow.Text.xmgnome': 'هذه لي، والقطعة الجديدة لك!',
  'CustomersWindow.Text.xmplane': 'تنقصها قطعة. القزم يصنعها!',
  'CustomersWindow.Text.xmlamberjack': 'شيء لطيف لي، وأنشر لك ألواحا!',
  'CustomersWindow.Text.xmbridge': 'ألواح للجسر، وهدايا لمن يبنيه. فيطول!',

  'Tutorial.story_xmcookie_0.step1':
    'كلما ابتعدنا، عدنا إلى البيت بعملات وطاقة أكثر! هذه الصناديق مليئة بالألعاب. لنرسل العامل!',
  'Tutorial.story_xmcookie_0.step2': 'ثلاثة قوالب تصنع رجل زنجبيل. لندمجها!',
  'Tutorial.story_xmcookie_1.step1': 'أربع عصي! لنبعد غيوم الثلج هذه.',

  'Quest.find.title': 'إيجاد: %{name}',

  'moneyFogXmas1.name': 'ركن الكاكاو',
  'moneyFogXmas2.name': 'تل كرات الثلج',
  'moneyFogXmas3.name': 'المدفأة الدافئة',
  'moneyFogXmas4.name': 'رأس الأجراس',
  'moneyFogXmas5.name': 'جزيرة الشموع',
  'moneyFogXmas6.name': 'بركة التزلج',
  'moneyFogXmas7.name': 'صخرة القفاز',
  'moneyFogXmas8.name': 'أضواء الشمال',
  'moneyFogXmas9.name': 'قمة السكر',
  'moneyFogXmas10.name': 'خليج القرفة',
  'moneyFogXmas11.name': 'جزيرة الفوانيس',
  'moneyFogXmas12.name': 'حديقة ملكة الثلج',
  'factory2FogXmas.name': 'إسطبل رودولف',
};
