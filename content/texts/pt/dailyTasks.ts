/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Tarefas do dia',
  'DailyTasksWindow.CTA': 'Faça as cinco e abra um baú do dia!',
  'DailyTasksWindow.TimeToRefresh': 'Novas em',
  'DailyTasksWindow.tooltip': 'Seu prêmio pelas cinco tarefas',
  'DailyTasksWindow.swapTooltip': 'Trocar esta tarefa',
  'DailyTaskView.Get': 'Receber',

  'DailyTask.7.Title': 'Assista a alguns vídeos',
  'DailyTask.13.Title': 'Gaste rubis: %{amount}',
  'DailyTask.28.Title': 'Limpe árvores grandes, rochas ou carroças perdidas',
  'DailyTask.29.Title': 'Cozinhe o que os heróis pedem',
  'DailyTask.30.Title': 'Junte com um Cristal Mágico',
  'DailyTask.32.Title': 'Faça a colheita',
  'DailyTask.33.Title': 'Construa, ou faça o que gasta energia',
  'DailyTask.34.Title': 'Abra baús',
  'DailyTask.35.Title': 'Pegue os bichinhos que voam por aí',
  'DailyTask.36.Title': 'Junte muitos de uma só vez: %{amount} ou mais',
  'DailyTask.37.Title': 'Compre algo nas bancas da ilha',
  'DailyTask.39.Title': 'Gaste moedas: %{amount}',
  'DailyTask.40.Title': 'Junte mudas ou pedregulhos',
  'DailyTask.41.Title': 'Termine todas as tarefas do dia',
  'DailyTask.43.Title': 'Termine construções',
  'DailyTask.44.Title': 'Consiga novas sementes',
  'DailyTask.52.Title': 'Gire a Roda da Energia',
  'DailyTask.53.Title': 'Abra uma nova parte da ilha',
  'DailyTask.54.Title': 'Termine missões',
  'DailyTask.55.Title': 'Faça um Mestre de Obras trabalhar até cansar',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'Ainda dá tempo!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Algumas das suas tarefas do dia ainda estão em aberto. Elas mudam em cinco horas.',

  // In games with levels.
  'DailyTask.4.Title': 'Vença níveis',
  'DailyTask.9.Title': 'Use reforços nos níveis',
  'DailyTask.45.Title': 'Vença níveis da copa do dia',
  'DailyTask.46.Title': 'Vença níveis difíceis',
  'DailyTask.49.Title': 'Leve reforços para os níveis',
  'DailyTask.50.Title': 'Vença todos os duelos seguidos',
  'DailyTask.51.Title': 'Abra uma das três caixas',
};
