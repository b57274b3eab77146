/** Windows of farms, tanks and tellies. */
export const texts = {
  'WarehouseWindow.title': 'المستودع',
  'UpgradeBuildingWindow.level': 'المستوى %{level}',
  'UpgradeBuildingWindow.nextRecipe': 'وسيصنع أيضا:',
  'UpgradeBuildingWindow.required': 'ما نحتاج إليه',
  'UpgradeBuildingWindow.upgrade': 'توسيع',

  'RefillTankWindow.title': 'لم يبق شيء!',
  'RefillTankWindow.halloween.description': 'انطفأت الفوانيس. هل أشعلها من جديد حالا؟',
  'RefillTankWindow.dragonia.description': 'حتى التنانين ينقطع نفسها. هل أوقظ النار من جديد حالا؟',
  'RefillTankWindow.dragonia2.description': 'حتى التنانين ينقطع نفسها. هل أوقظ النار من جديد حالا؟',
  'RefillTankWindow.undersea.description': 'لم تبق فقاعات! هل أملأ الأسطوانة حالا؟',
  'RefillTankWindow.undersea2.description': 'لم تبق فقاعات! هل أملأ الأسطوانة حالا؟',

  'WatchTellyWindow.question': 'بدأ العرض! من يشاهد حتى النهاية يأخذ ما يظهر فيه.',
  'WatchTellyWindow.skip': 'إزالة',
  NoAdsForSource: 'لا شيء يعرض الآن.',
};
