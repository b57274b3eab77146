/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Vuoi davvero andare via?',
  Cancel: 'Annulla',
  Claim: 'Ritira',
  Continue: 'Continua',
  Delete: 'Elimina',
  Exit: 'Esci',
  Finished: 'Fine',
  Help: 'Aiuto',
  Join: 'Entra',
  Language: 'Lingua',
  Loading: 'Caricamento…',
  Play: 'Gioca',
  PlayOn: 'Continua',
  RateUs: 'Vota',
  SignIn: 'Accedi',
  SoldOut: 'Esaurito',
  done: 'Fatto!',

  dayTimeString: '%{day}g %{hr}h',
  daysString: '%{day}g',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Offline',
  'ClansCupIcon.noConnectionTip': 'Al momento non c’è connessione.',
  'IconLocked.TextDefault': 'Livello %{levelNo}',
  'IconLocked.TipDefault': 'Si apre al livello %{level}',

  // Notices.
  NotEnoughCoins: 'Monete insufficienti',
  NotEnoughRubies: 'Rubini insufficienti',
  NoAdsFound: 'Niente video per ora. Riprova più tardi!',
  AdsRunning: 'Il video sta arrivando',
  RewardAutoClose: 'Si chiude da sé tra %{timeout} s',
  SkipButton: 'Salta',
  'TestAdvert.title': 'Pubblicità di prova',
  'TestAdvert.text': 'Nessuno ha pagato per questo video.',
  Skip: 'Salta',

  'Window.ClickToClose': 'Tocca per continuare',
  'Window.ClickToExit': 'Tocca per uscire',
  'UseGoldButton.free': 'Gratis',
  'Pagination.text': 'Livello %{levelNo}',

  'NoConnectionWindow.title': 'Niente connessione',
  'NoConnectionWindow.message':
    'Qualcosa si è perso per strada. Controlla la connessione e riprova tra un momento.',

  'RestartWindow.Title': 'Riprova',
  'RestartWindow.AnErrorOccured':
    'Qualcosa è andato storto. La tua isola è al sicuro: ricarica il gioco per continuare.',
  'RestartWindow.OnError': 'Il gioco si è incantato. La tua isola è al sicuro: ricaricalo per continuare.',
  'RestartWindow.NotSaved':
    'Qualcosa è andato storto, e i tuoi ultimi passi non sono salvati. Ricarica il gioco e riparti dall’ultimo salvataggio.',
  'RestartWindow.ButtonMessage': 'Ricarica',
  'RestartWindow.NewVersionTitle': 'Aggiornamento',
  'RestartWindow.NewVersionAvailable': 'C’è una nuova versione del gioco. Caricala per continuare a giocare!',

  'NewVersionWindow.Title': 'Novità!',
  'NewVersionWindow.text1': 'È arrivata la versione %{version} di %{title}.',
  'NewVersionWindow.text2': 'Aggiorna il gioco e scopri che cosa è cambiato sull’isola.',

  'ReloadWindow.Title': 'Che bello rivederti!',
  'ReloadWindow.YouHaveSavedGame': 'Hai una partita salvata. Prende il posto di questa.',
  'ReloadWindow.WeStoreGames':
    '%{gameTitle} conserva i tuoi progressi, così riprendi da dove avevi lasciato.',
  'ReloadWindow.UpdateNow': 'Carica',

  'LocalStorageDisabledWindow.title': 'Progressi non salvati',
  'LocalStorageDisabledWindow.text1':
    'Permetti il salvataggio o libera un po’ di spazio, poi ricarica il gioco.',
  'LocalStorageDisabledWindow.text2': 'Il gioco non può salvare niente su questo dispositivo.',

  'ClientSessionExpired.title': 'Aperto altrove',
  'ClientSessionExpired.message': 'Il gioco è stato aperto da un’altra parte. Ricaricalo per giocare qui.',

  'ConfirmExitWindow.title': 'Vai via?',
  'ConfirmExitWindow.text': 'Se vai via adesso, perdi quello che hai vinto finora:',
  'ConfirmExitWindow.message': 'Se vai via adesso, perdi una vita.',

  'ConfirmSpeedUpWindow.title': 'Accelera',
  'ConfirmSpeedUpWindow.text': 'Vuoi finire subito?',

  'FbConnectWindow.text': 'Accedi per conservare i tuoi progressi e giocare su ogni dispositivo!',
  'FbConnectWindow.TryAgain': 'Non ha funzionato. Riprova, per favore.',
  'XsollaLogin.text': 'Accedi per conservare i tuoi progressi!',
  RestoreProgress: 'Recupera i progressi',
  'RestoreProgress.text': 'Accedi con l’account con cui giocavi prima.',
  'RestoreProgress.progressNotFound': 'Per questo account non ci sono progressi salvati',
  'SocialManager.Initialization': 'Un momento, prego…',
  'SocialManager.Welcome': 'Ciao, %{userName}!',
  'SocialManager.Connected': 'Accesso riuscito',
  'SocialManager.FailedLogging': 'Accesso non riuscito',
  'FBLoginOrInvite.Button.Invite': 'Invita amici',
  'SettingsWindow.title': 'Impostazioni',
  'SettingsWindow.UserID.copy': 'Copia ID giocatore',
  'SettingsWindow.UserID.copied': 'ID giocatore copiato',
  'SettingsWindow.InviteFriends.title': 'Invita amici',
  'SettingsWindow.InviteFriends.message': 'Vieni a trovarmi sulla mia isola!',

  'RateWindow.title': 'Ti piace stare qui?',
  'RateWindow.text': 'Racconta agli altri che cosa pensi di %{gameTitle}!',
  'AboutWindow.title': 'Il gioco',
  'AboutWindow.text': '%{gameTitle}\nVersione %{version}',
  'AboutWindow.terms': 'Termini d’uso',
  'AboutWindow.privacy': 'Privacy',
  'TutorialFinishWindow.title': 'Ben fatto!',
  'TutorialFinishWindow.text': 'Ora sai come si gioca a %{gameTitle}. Il resto tocca a te!',

  'Activity.PassLevel.title': 'Un altro passo!',
  'Activity.PassLevel.body1': 'La mia isola è cresciuta ancora. Vieni a vedere!',
  'Activity.PassLevel.body2': 'Ho raggiunto il livello successivo. Riesci a starmi dietro?',
  'Activity.PassLevel.body3': 'Sulla mia isola c’è qualcosa di nuovo ogni giorno.',
  'Activity.DailyTask.title': 'Per oggi è tutto!',
  'Activity.DailyTask.body1': 'Ho sbrigato tutte le faccende di oggi. E tu?',
  'Activity.DailyTask.body2': 'È stata una bella giornata per la mia isola. Vieni a trovarmi!',

  DeleteAccount: 'Elimina account',
  'DeleteAccountWindow.title': 'Elimina account',
  'DeleteAccountWindow.text1':
    'Vuoi eliminare il tuo account?%{newline}Perderai tutto ciò che c’è sull’isola.',
  'DeleteAccountWindow.text2': 'Per ora lo conserviamo. Giorni rimasti: %{days}',
  'DeleteAccountWindow.text3': 'Se cambi idea, torna in tempo.',
  'DeleteAccountConfirmationWindow.title': 'Confermi?',
  'DeleteAccountConfirmationWindow.text1':
    'Così elimini la tua isola, le tue monete e tutto ciò che hai comprato.',
  'DeleteAccountConfirmationWindow.text2': 'Giorni prima che spariscano per sempre: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Giorni per cambiare idea: %{days}%{newline}Basta aprire il gioco.',
  'DeleteAccountInformationWindow.title': 'Eliminazione account',
  'DeleteAccountInformationWindow.time': 'Giorni rimasti: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Il tuo account sarà eliminato.%{newline}Quello che fai adesso non viene salvato.',
  'DeleteAccountInformationWindow.text2':
    'Tocca “Annulla” per tenere la tua isola%{newline}e continuare a giocare.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Puoi anche togliere il gioco%{newline}dalle app che usano il tuo ID Apple.',
  'DeleteAccountRestartWindow.title': 'Account eliminato',
  'DeleteAccountRestartWindow.text1':
    'Il tuo account è stato eliminato.%{newline}Chiudi il gioco e riaprilo per ricominciare.',
};
