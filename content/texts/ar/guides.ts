/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'المعالم',
  'LandmarkGuideWindow.description': 'أبطال البلاد البعيدة يتركون أثرا عظيما.',
  'LandmarkGuideWindow.firstStage': 'ندمج حتى يكتمل بطل الرحلة.',
  'LandmarkGuideWindow.secondStage': 'فنحصل على معلم جديد!',
  'LandmarkGuideWindow.thirdStage': 'نقرة على موقعه في جزيرتنا تبدله.',

  'rpprince_guide_window.title': 'المواد',
  'rpprince_guide_window.description': 'أحدهم هنا يتمناها.',
  'rpprince_guide_window.firstStage': 'ندمج حتى تكتمل.',
  'rpprince_guide_window.secondStage': 'ننقر على من يطلبها، ثم على «تبادل».',
  'rpprince_guide_window.thirdStage': 'ندمج ما نأخذه مقابلها!',

  'rpthrone_guide_window.title': 'لذائذ',
  'rpthrone_guide_window.description': 'العرش يحبها كثيرا.',
  'rpthrone_guide_window.firstStage': 'ندمج حتى تكتمل.',
  'rpthrone_guide_window.secondStage': 'ننقر على العرش، ثم على «تبادل».',
  'rpthrone_guide_window.thirdStage': 'وقطعة بعد قطعة تدب الحياة في أحدهم!',

  'ImproverGuideWindow.description': 'تخرج الهدايا أفضل مما دخلت.',
  'ImproverGuideWindow.firstStage': 'نسحب هدية إلى هنا.',
  'ImproverGuideWindow.secondStage': 'ننتظر قليلا.',
  'ImproverGuideWindow.thirdStage': 'لقد كبرت!',

  'PortalGuideWindow.description': 'أقصر طريق إلى البيت.',
  'PortalGuideWindow.firstStage': 'نسحب بلورة أو كبير البنائين إلى هنا.',
  'PortalGuideWindow.secondStage': 'وما نرسله ينتظرنا على الجزيرة.',
  'PortalGuideWindow.thirdStage': 'غدا تفتح البوابة من جديد.',

  'ExpeditionWandsGuideWindow.title': 'العصي السحرية',
  'ExpeditionWandsGuideWindow.description': 'هنا يجمع الأبطال السحر.',
  'ExpeditionWandsGuideWindow.firstStage': 'ندمج الأبطال.',
  'ExpeditionWandsGuideWindow.secondStage': 'ننقر عليهم لنأخذ عصيهم.',
  'ExpeditionWandsGuideWindow.thirdStage': 'نبدد الضباب!',

  'ExpeditionPassRulesWindow.title': 'سلم الجوائز',
  'ExpeditionPassRulesWindow.description': 'كل نجمة تحسب.',
  'ExpeditionPassRulesWindow.firstStage': 'ندمج ونبني.',
  'ExpeditionPassRulesWindow.secondStage': 'ننقر على النجوم لنجمعها.',
  'ExpeditionPassRulesWindow.thirdStage': 'ولكل مستوى مكافأة!',

  'PassRulesWindow.title': 'سلم الجوائز',
  'PassRulesWindow.description': 'من يبني يكافأ.',
  'PassRulesWindow.firstStage': 'نرسل العمال ليبنوا.',
  'PassRulesWindow.secondStage': 'ننقر على النجوم لنجمعها.',
  'PassRulesWindow.thirdStage': 'ولكل مستوى مكافأة!',

  'SalePassRulesWindow.title': 'سلم الجوائز',
  'SalePassRulesWindow.description': 'التسوق يجلب البلورات.',
  'SalePassRulesWindow.firstStage': 'نشتري شيئا من هذه المتاجر.',
  'SalePassRulesWindow.secondStage': 'ننقر على البلورات لنجمعها.',
  'SalePassRulesWindow.thirdStage': 'ولكل مستوى مكافأة!',

  'KrakenFeastGuideWindow.title': 'مهرجان الكراكن',
  'KrakenFeastGuideWindow.description': 'من يطرد أكبر عدد منها؟',
  'KrakenFeastGuideWindow.firstStage': 'ننقر على الكراكن ونستخدم العصي.',
  'KrakenFeastGuideWindow.secondStage': 'كل واحد يرفعك أعلى.',
  'KrakenFeastGuideWindow.thirdStage': 'هدايا للثلاثة الأوائل!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'المهرجان',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'العمل يجلب النقاط!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'ندمج وننجز أعمالا تستغرق وقتا.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'كل نقطة ترفعك أعلى.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'هدايا للثلاثة الأوائل!',
};
