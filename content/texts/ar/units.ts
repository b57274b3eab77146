/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'لغز من نسخة أحدث من اللعبة. التحديث يكشف السر!',

  'RudolfGuideWindow.title': 'تبادل الهدايا',
  'RudolfGuideWindow.description': 'نقدم هدايا، ونأخذ كنوزا مقابلها!',
  'RudolfGuideWindow.firstStage': 'نسحب إليه ثلاث هدايا: الأفضل يحسب أكثر.',
  'RudolfGuideWindow.secondStage': 'ننتظر قليلا.',
  'RudolfGuideWindow.thirdStage': 'نأخذ ما كسبناه مقابلها!',
};
