/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Tareas del día',
  'DailyTasksWindow.CTA': '¡Haz las cinco y abre un cofre diario!',
  'DailyTasksWindow.TimeToRefresh': 'Cambian en',
  'DailyTasksWindow.tooltip': 'Tu premio por las cinco tareas',
  'DailyTasksWindow.swapTooltip': 'Cambiar esta tarea',
  'DailyTaskView.Get': 'Recoger',

  'DailyTask.7.Title': 'Ver videos',
  'DailyTask.13.Title': 'Gastar rubíes: %{amount}',
  'DailyTask.28.Title': 'Despejar árboles grandes, rocas o carros perdidos',
  'DailyTask.29.Title': 'Cocinar lo que piden tus héroes',
  'DailyTask.30.Title': 'Combinar con un cristal mágico',
  'DailyTask.32.Title': 'Recoger la cosecha',
  'DailyTask.33.Title': 'Construir, o hacer lo que cuesta energía',
  'DailyTask.34.Title': 'Abrir cofres',
  'DailyTask.35.Title': 'Atrapar a los animalitos que vuelan por ahí',
  'DailyTask.36.Title': 'Combinar muchas cosas a la vez: %{amount} o más',
  'DailyTask.37.Title': 'Comprar algo en los puestos de la isla',
  'DailyTask.39.Title': 'Gastar monedas: %{amount}',
  'DailyTask.40.Title': 'Combinar árboles jóvenes o rocas pequeñas',
  'DailyTask.41.Title': 'Terminar todas las tareas del día',
  'DailyTask.43.Title': 'Terminar edificios',
  'DailyTask.44.Title': 'Conseguir semillas nuevas',
  'DailyTask.52.Title': 'Girar la ruleta de energía',
  'DailyTask.53.Title': 'Abrir una parte nueva de la isla',
  'DailyTask.54.Title': 'Terminar misiones',
  'DailyTask.55.Title': 'Dejar que un maestro de obras trabaje hasta cansarse',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': '¡Aún hay tiempo!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Aún te quedan tareas del día por terminar. Cambian dentro de cinco horas.',

  // In games with levels.
  'DailyTask.4.Title': 'Ganar niveles',
  'DailyTask.9.Title': 'Usar potenciadores en los niveles',
  'DailyTask.45.Title': 'Ganar niveles de la copa diaria',
  'DailyTask.46.Title': 'Ganar niveles difíciles',
  'DailyTask.49.Title': 'Llevar potenciadores a los niveles',
  'DailyTask.50.Title': 'Ganar todos los duelos seguidos',
  'DailyTask.51.Title': 'Abrir una de las tres cajas',
};
