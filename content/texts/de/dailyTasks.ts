/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Tagesaufgaben',
  'DailyTasksWindow.CTA': 'Schaff alle fünf und öffne eine Tagestruhe!',
  'DailyTasksWindow.TimeToRefresh': 'Nächste in',
  'DailyTasksWindow.tooltip': 'Deine Belohnung für alle fünf Aufgaben',
  'DailyTasksWindow.swapTooltip': 'Diese Aufgabe tauschen',
  'DailyTaskView.Get': 'Abholen',

  'DailyTask.7.Title': 'Videos ansehen',
  'DailyTask.13.Title': 'Rubine ausgeben: %{amount}',
  'DailyTask.28.Title': 'Große Bäume, Felsen oder Wagen abräumen',
  'DailyTask.29.Title': 'Kochen, was deine Helden bestellen',
  'DailyTask.30.Title': 'Einen Zauberkristall nutzen',
  'DailyTask.32.Title': 'Die Ernte einbringen',
  'DailyTask.33.Title': 'Bauen, oder erledigen, was Energie kostet',
  'DailyTask.34.Title': 'Truhen öffnen',
  'DailyTask.35.Title': 'Kleine fliegende Wesen fangen',
  'DailyTask.36.Title': 'Viele auf einmal verbinden: %{amount} oder mehr',
  'DailyTask.37.Title': 'Etwas an den Ständen der Insel kaufen',
  'DailyTask.39.Title': 'Münzen ausgeben: %{amount}',
  'DailyTask.40.Title': 'Setzlinge oder Findlinge verbinden',
  'DailyTask.41.Title': 'Alle Aufgaben des Tages schaffen',
  'DailyTask.43.Title': 'Gebäude fertigstellen',
  'DailyTask.44.Title': 'Neue Samen holen',
  'DailyTask.52.Title': 'Am Energierad drehen',
  'DailyTask.53.Title': 'Ein neues Stück der Insel öffnen',
  'DailyTask.54.Title': 'Aufträge erledigen',
  'DailyTask.55.Title': 'Einen Baumeister arbeiten lassen, bis er müde ist',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'Noch ist Zeit!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Ein paar Tagesaufgaben sind noch offen. In fünf Stunden gibt es neue.',

  // In games with levels.
  'DailyTask.4.Title': 'Levels gewinnen',
  'DailyTask.9.Title': 'Booster in Levels einsetzen',
  'DailyTask.45.Title': 'Levels des Tagespokals gewinnen',
  'DailyTask.46.Title': 'Schwere Levels gewinnen',
  'DailyTask.49.Title': 'Booster in Levels mitnehmen',
  'DailyTask.50.Title': 'Alle Duelle hintereinander gewinnen',
  'DailyTask.51.Title': 'Eine der drei Kisten öffnen',
};
