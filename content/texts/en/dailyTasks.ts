/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Daily tasks',
  'DailyTasksWindow.CTA': 'Finish all five and open a daily chest!',
  'DailyTasksWindow.TimeToRefresh': 'New tasks in',
  'DailyTasksWindow.tooltip': 'Your prize for all five tasks',
  'DailyTasksWindow.swapTooltip': 'Swap this task',
  'DailyTaskView.Get': 'Claim',

  'DailyTask.7.Title': 'Watch some videos',
  'DailyTask.13.Title': 'Spend rubies: %{amount}',
  'DailyTask.28.Title': 'Clear big trees, rocks or lost wagons',
  'DailyTask.29.Title': 'Cook what your heroes order',
  'DailyTask.30.Title': 'Merge with a Magic Crystal',
  'DailyTask.32.Title': 'Bring in the harvest',
  'DailyTask.33.Title': 'Finish buildings, or jobs that cost energy',
  'DailyTask.34.Title': 'Open some chests',
  'DailyTask.35.Title': 'Catch the little creatures flying around',
  'DailyTask.36.Title': 'Merge many at once: %{amount} or more',
  'DailyTask.37.Title': 'Buy something at the island’s stalls',
  'DailyTask.39.Title': 'Spend coins: %{amount}',
  'DailyTask.40.Title': 'Merge saplings or boulders',
  'DailyTask.41.Title': 'Finish all of today’s tasks',
  'DailyTask.43.Title': 'Finish some buildings',
  'DailyTask.44.Title': 'Get some new seeds',
  'DailyTask.52.Title': 'Spin the energy wheel',
  'DailyTask.53.Title': 'Open a new part of the island',
  'DailyTask.54.Title': 'Finish some quests',
  'DailyTask.55.Title': 'Keep a Master Builder busy until he’s tired',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'There’s still time!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Some of today’s tasks are still open. New ones arrive in five hours.',

  // In games with levels.
  'DailyTask.4.Title': 'Win levels',
  'DailyTask.9.Title': 'Use boosters in your levels',
  'DailyTask.45.Title': 'Win levels of the daily cup',
  'DailyTask.46.Title': 'Win hard levels',
  'DailyTask.49.Title': 'Take boosters along into levels',
  'DailyTask.50.Title': 'Win all your duels in a row',
  'DailyTask.51.Title': 'Open one of the three boxes',
};
