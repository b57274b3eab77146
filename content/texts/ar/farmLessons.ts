/**
 * Holds the Arabic lines for the first steps on the farm and on the second dragon journey, plus
 * one hint to enlarge a building first. Each run of steps tells one chain of actions, so its
 * sentences rely on their order.
 */
export const texts = {
  'Factory.info.upgrade': 'لنوسع المبنى أولا!',
  'Tutorial.farm.step1': 'نضج القمح. حان الحصاد!',
  'Tutorial.farm.step2': 'حقل فارغ؟ لنزرع شيئا!',
  'Tutorial.farm.step3': 'والآن هيا نخبز خبزا.',
  'Tutorial.farm.step4': 'يا لها من رائحة! لنخرجه من الفرن.',
  'Tutorial.farm.step5': 'الملك جائع، وعنده عصي سحرية.',
  'Tutorial.dragonia2.step1': 'كلما ابتعدنا، عدنا إلى البيت بعملات وطاقة أكثر! تنين صغير آخر! لندمجهما.',
  'Tutorial.dragonia2.step2': 'التنانين تحب الفاكهة. لندمج البذور!',
  'Tutorial.dragonia2.step3': 'أثمرت الشجيرة: لنقطف!',
  'Tutorial.dragonia2.step4': 'والآن لنطعم التنين.',
  'Tutorial.dragonia2.step5': 'أعطانا عصيا سحرية. لنبدد الضباب!',
};
