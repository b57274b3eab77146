/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Günlük görevler',
  'DailyTasksWindow.CTA': 'Beşini de bitir, günlük sandığı aç!',
  'DailyTasksWindow.TimeToRefresh': 'Yenilenmeye',
  'DailyTasksWindow.tooltip': 'Beş görevin birden ödülü',
  'DailyTasksWindow.swapTooltip': 'Bu görevi değiştir',
  'DailyTaskView.Get': 'Al',

  'DailyTask.7.Title': 'Birkaç video izle',
  'DailyTask.13.Title': 'Yakut harca: %{amount}',
  'DailyTask.28.Title': 'Büyük ağaç, kaya ya da kayıp at arabası temizle',
  'DailyTask.29.Title': 'Kahramanlarının siparişlerini pişir',
  'DailyTask.30.Title': 'Sihirli Kristalle birleştir',
  'DailyTask.32.Title': 'Ektiklerini topla',
  'DailyTask.33.Title': 'Bina ya da enerji harcayan işler tamamla',
  'DailyTask.34.Title': 'Sandık aç',
  'DailyTask.35.Title': 'Uçuşan minik yaratıkları yakala',
  'DailyTask.36.Title': 'Bir kerede çok şey birleştir: en az %{amount}',
  'DailyTask.37.Title': 'Adanın dükkânlarından bir şey al',
  'DailyTask.39.Title': 'Altın harca: %{amount}',
  'DailyTask.40.Title': 'Fidan ya da küçük kaya birleştir',
  'DailyTask.41.Title': 'Günün bütün görevlerini bitir',
  'DailyTask.43.Title': 'Bina tamamla',
  'DailyTask.44.Title': 'Yeni tohumlar edin',
  'DailyTask.52.Title': 'Enerji Çarkını çevir',
  'DailyTask.53.Title': 'Adanın yeni bir köşesini aç',
  'DailyTask.54.Title': 'Görev tamamla',
  'DailyTask.55.Title': 'Bir Yapı Ustasını yorulana kadar çalıştır',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'Daha vakit var!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Günlük görevlerinden birkaçı hâlâ seni bekliyor. Beş saat sonra değişecekler.',

  // In games with levels.
  'DailyTask.4.Title': 'Bölüm kazan',
  'DailyTask.9.Title': 'Bölümlerde güçlendirici kullan',
  'DailyTask.45.Title': 'Günün kupasında bölüm kazan',
  'DailyTask.46.Title': 'Zor bölümleri kazan',
  'DailyTask.49.Title': 'Bölümlere güçlendirici götür',
  'DailyTask.50.Title': 'Bütün düelloları üst üste kazan',
  'DailyTask.51.Title': 'Üç kutudan birini aç',
};
