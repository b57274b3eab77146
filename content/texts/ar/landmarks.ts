/**
 * Supplies Arabic labels for landmarks and their donor, whose name fills %{code}, and hints for
 * swapping three gifts.
 */
export const texts = {
  'Landmark.Replace': 'تبديل',
  'MissionNotStarted.ExpeditionPass': 'لا عمل هنا في الوقت الحالي.',
  'Units.drrudolf.info': 'لنقدم ثلاث هدايا، ونر ما نأخذه مقابلها!',
  'Units.searudolf.info': 'لنقدم ثلاث هدايا، ونر ما نأخذه مقابلها!',

  'LandMarkWindow.title': 'المعالم',
  'LandMarkDonorWindow.title': 'هدية لجزيرتك',
  'LandMarkDonorWindow.description': 'من بناء: %{code}',
};
