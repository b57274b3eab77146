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
  'DailyTask.32.Title': 'Harvest your plants',
  'DailyTask.33.Title': 'Let your workers finish some jobs',
  'DailyTask.34.Title': 'Open chests',
  'DailyTask.35.Title': 'Catch the little creatures that fly around',
  'DailyTask.36.Title': 'Things merged at once: %{amount}',
  'DailyTask.37.Title': 'Buy something at the stalls of the island',
  'DailyTask.39.Title': 'Spend coins: %{amount}',
  'DailyTask.40.Title': 'Merge trees and rocks into larger ones',
  'DailyTask.41.Title': 'Finish all tasks of the day',
  'DailyTask.43.Title': 'Finish buildings',
  'DailyTask.44.Title': 'Let new plants sprout',
  'DailyTask.52.Title': 'Spin the Wheel of Energy',
  'DailyTask.53.Title': 'Open a new part of the island',
  'DailyTask.54.Title': 'Finish quests',
  'DailyTask.55.Title': 'Let a Master Builder work until he is tired',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'Nearly done!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Some of your daily tasks are still open. They change in five hours.',
};
