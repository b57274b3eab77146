/** Small tasks for a day. */
export const texts: Record<string, string> = {
  'DailyTasksWindow.title': 'Faccende del giorno',
  'DailyTasksWindow.CTA': 'Sbrigale tutte e cinque e apri un forziere!',
  'DailyTasksWindow.TimeToRefresh': 'Nuove tra',
  'DailyTasksWindow.tooltip': 'Il premio per tutte e cinque le faccende',
  'DailyTasksWindow.swapTooltip': 'Cambia questa faccenda',
  'DailyTaskView.Get': 'Ritira',

  'DailyTask.7.Title': 'Guarda qualche video',
  'DailyTask.13.Title': 'Spendi rubini: %{amount}',
  'DailyTask.28.Title': 'Sgombera grandi alberi, rocce o carri perduti',
  'DailyTask.29.Title': 'Cucina quello che ordinano i tuoi eroi',
  'DailyTask.30.Title': 'Unisci con un cristallo magico',
  'DailyTask.32.Title': 'Porta a casa il raccolto',
  'DailyTask.33.Title': 'Finisci edifici o lavori che costano energia',
  'DailyTask.34.Title': 'Apri qualche forziere',
  'DailyTask.35.Title': 'Acchiappa le bestioline che svolazzano',
  'DailyTask.36.Title': 'Unisci tanti pezzi in una volta: %{amount} o più',
  'DailyTask.37.Title': 'Compra qualcosa ai banchi dell’isola',
  'DailyTask.39.Title': 'Spendi monete: %{amount}',
  'DailyTask.40.Title': 'Unisci alberelli o massi',
  'DailyTask.41.Title': 'Sbriga tutte le faccende del giorno',
  'DailyTask.43.Title': 'Finisci qualche edificio',
  'DailyTask.44.Title': 'Procurati nuovi semi',
  'DailyTask.52.Title': 'Gira la Ruota dell’energia',
  'DailyTask.53.Title': 'Apri una nuova parte dell’isola',
  'DailyTask.54.Title': 'Completa qualche missione',
  'DailyTask.55.Title': 'Fai lavorare un capomastro finché non è stanco',

  'LocalPushes.DAILY_TASKS_UNCOMPLETED.Title': 'C’è ancora tempo!',
  'LocalPushes.DAILY_TASKS_UNCOMPLETED':
    'Resta ancora qualche faccenda di oggi. Tra cinque ore arrivano quelle nuove.',

  // In games with levels.
  'DailyTask.4.Title': 'Vinci qualche livello',
  'DailyTask.9.Title': 'Usa potenziamenti nei livelli',
  'DailyTask.45.Title': 'Vinci livelli della coppa del giorno',
  'DailyTask.46.Title': 'Vinci livelli difficili',
  'DailyTask.49.Title': 'Porta potenziamenti nei livelli',
  'DailyTask.50.Title': 'Vinci tutti i duelli di fila',
  'DailyTask.51.Title': 'Apri una delle tre scatole',
};
