/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Dagtaken',
  'DailyTasksWindow.CTA': 'Doe ze alle vijf en open een dagkist!',
  'DailyTasksWindow.TimeToRefresh': 'Nieuwe over',
  'DailyTasksWindow.tooltip': 'Je beloning voor alle vijf de taken',
  'DailyTasksWindow.swapTooltip': 'Ruil deze taak',
  'DailyTaskView.Get': 'Pakken',

  'DailyTask.7.Title': 'Bekijk een paar video’s',
  'DailyTask.13.Title': 'Geef robijnen uit: %{amount}',
  'DailyTask.28.Title': 'Ruim grote bomen, rotsen of verloren wagens op',
  'DailyTask.29.Title': 'Kook wat je helden bestellen',
  'DailyTask.30.Title': 'Combineer met een toverkristal',
  'DailyTask.32.Title': 'Haal de oogst binnen',
  'DailyTask.33.Title': 'Maak gebouwen af, of klussen die energie kosten',
  'DailyTask.34.Title': 'Open kisten',
  'DailyTask.35.Title': 'Vang de beestjes die rondvliegen',
  'DailyTask.36.Title': 'Combineer veel in één keer: %{amount} of meer',
  'DailyTask.37.Title': 'Koop iets bij de kramen op het eiland',
  'DailyTask.39.Title': 'Geef munten uit: %{amount}',
  'DailyTask.40.Title': 'Combineer boompjes of keien',
  'DailyTask.41.Title': 'Doe alle taken van de dag',
  'DailyTask.43.Title': 'Maak gebouwen af',
  'DailyTask.44.Title': 'Haal nieuwe zaden',
  'DailyTask.52.Title': 'Draai aan het energierad',
  'DailyTask.53.Title': 'Open een nieuw stuk van het eiland',
  'DailyTask.54.Title': 'Rond opdrachten af',
  'DailyTask.55.Title': 'Laat een bouwmeester werken tot hij moe is',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'Er is nog tijd!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Er staan nog een paar dagtaken open. Over vijf uur komen er nieuwe.',

  // In games with levels.
  'DailyTask.4.Title': 'Win levels',
  'DailyTask.9.Title': 'Gebruik boosters in levels',
  'DailyTask.45.Title': 'Win levels van de dagbeker',
  'DailyTask.46.Title': 'Win moeilijke levels',
  'DailyTask.49.Title': 'Neem boosters mee naar levels',
  'DailyTask.50.Title': 'Win al je duels achter elkaar',
  'DailyTask.51.Title': 'Open een van de drie dozen',
};
