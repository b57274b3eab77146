/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: '¿De verdad quieres salir?',
  Cancel: 'Cancelar',
  Claim: 'Recoger',
  Continue: 'Continuar',
  Delete: 'Borrar',
  Exit: 'Salir',
  Finished: 'Terminado',
  Help: 'Ayuda',
  Join: 'Unirme',
  Language: 'Idioma',
  Loading: 'Cargando…',
  Play: 'Jugar',
  PlayOn: 'Seguir',
  RateUs: 'Valorar',
  SignIn: 'Entrar',
  SoldOut: 'Agotado',
  done: '¡Listo!',

  dayTimeString: '%{day}d %{hr}h',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Sin red',
  'ClansCupIcon.noConnectionTip': 'Ahora mismo no hay conexión.',
  'IconLocked.TextDefault': 'Nivel %{levelNo}',
  'IconLocked.TipDefault': 'Se abre en el nivel %{level}',

  // Notices.
  NotEnoughCoins: 'Faltan monedas',
  NotEnoughRubies: 'Faltan rubíes',
  NoAdsFound: 'Ahora no hay videos. ¡Prueba más tarde!',
  AdsRunning: 'El video ya viene',
  RewardAutoClose: 'Se cierra solo en %{timeout} s',
  SkipButton: 'Saltar',
  'TestAdvert.title': 'Anuncio de prueba',
  'TestAdvert.text': 'Nadie ha pagado por este video.',
  Skip: 'Saltar',

  'Window.ClickToClose': 'Toca para continuar',
  'Window.ClickToExit': 'Toca para salir',
  'UseGoldButton.free': 'Gratis',
  'Pagination.text': 'Nivel %{levelNo}',

  'NoConnectionWindow.title': 'Sin conexión',
  'NoConnectionWindow.message':
    'No hemos podido conectar. Revisa tu conexión e inténtalo de nuevo en un momento.',

  'RestartWindow.Title': '¡Uy!',
  'RestartWindow.AnErrorOccured':
    'Algo ha fallado. Tu isla está a salvo: vuelve a cargar el juego para seguir.',
  'RestartWindow.OnError': 'El juego se ha atascado. Tu isla está a salvo: vuelve a cargarlo para seguir.',
  'RestartWindow.NotSaved':
    'Algo ha fallado, y tus últimos pasos no se han guardado. Vuelve a cargar el juego para seguir desde lo último que se guardó.',
  'RestartWindow.ButtonMessage': 'Recargar',
  'RestartWindow.NewVersionTitle': 'Actualización',
  'RestartWindow.NewVersionAvailable': 'Hay una versión nueva del juego. ¡Cárgala para seguir jugando!',

  'NewVersionWindow.Title': '¡Hay novedades!',
  'NewVersionWindow.text1': 'Ya está aquí la versión %{version} de %{title}.',
  'NewVersionWindow.text2': 'Actualiza el juego para ver qué ha cambiado en la isla.',

  'ReloadWindow.Title': '¡Qué bien verte!',
  'ReloadWindow.YouHaveSavedGame': 'Tienes una partida guardada. Ocupará el lugar de esta.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} guarda tu progreso para que sigas donde lo dejaste.',
  'ReloadWindow.UpdateNow': 'Cargarla',

  'LocalStorageDisabledWindow.title': 'No se guarda nada',
  'LocalStorageDisabledWindow.text1':
    'Permite guardar datos o libera algo de espacio, y vuelve a cargar el juego.',
  'LocalStorageDisabledWindow.text2': 'El juego no puede guardar nada en este dispositivo.',

  'ClientSessionExpired.title': 'Abierto en otro lado',
  'ClientSessionExpired.message': 'El juego se abrió en otro lugar. Vuelve a cargarlo para jugar aquí.',

  'ConfirmExitWindow.title': '¿Salir?',
  'ConfirmExitWindow.text': 'Si sales ahora, pierdes lo que has ganado hasta aquí:',
  'ConfirmExitWindow.message': 'Si sales ahora, perderás una vida.',

  'ConfirmSpeedUpWindow.title': 'Acelerar',
  'ConfirmSpeedUpWindow.text': '¿Terminarlo ahora mismo?',

  'FbConnectWindow.text': '¡Entra para guardar tu progreso y jugar en cualquier dispositivo!',
  'FbConnectWindow.TryAgain': 'No ha funcionado. Inténtalo de nuevo, por favor.',
  'XsollaLogin.text': '¡Entra para guardar tu progreso!',
  RestoreProgress: 'Recuperar progreso',
  'RestoreProgress.text': 'Entra con la cuenta con la que jugabas antes.',
  'RestoreProgress.progressNotFound': 'No hay progreso guardado en esta cuenta',
  'SocialManager.Initialization': 'Un momento, por favor…',
  'SocialManager.Welcome': '¡Hola, %{userName}!',
  'SocialManager.Connected': 'Tu cuenta está conectada',
  'SocialManager.FailedLogging': 'No se pudo entrar',
  'FBLoginOrInvite.Button.Invite': 'Invitar amigos',
  'SettingsWindow.title': 'Ajustes',
  'SettingsWindow.UserID.copy': 'Copiar mi ID',
  'SettingsWindow.UserID.copied': 'Tu ID está copiado',
  'SettingsWindow.InviteFriends.title': 'Invitar amigos',
  'SettingsWindow.InviteFriends.message': '¡Ven a visitar mi isla!',

  'RateWindow.title': '¿Te gusta la isla?',
  'RateWindow.text': '¡Cuéntales a los demás qué te parece %{gameTitle}!',
  'AboutWindow.title': 'Sobre el juego',
  'AboutWindow.text': '%{gameTitle}\nVersión %{version}',
  'AboutWindow.terms': 'Condiciones de uso',
  'AboutWindow.privacy': 'Privacidad',
  'TutorialFinishWindow.title': '¡Muy bien!',
  'TutorialFinishWindow.text': 'Ya sabes jugar a %{gameTitle}. ¡Lo demás es cosa tuya!',

  'Activity.PassLevel.title': '¡Un paso más!',
  'Activity.PassLevel.body1': 'Mi isla ha vuelto a crecer. ¡Ven a verla!',
  'Activity.PassLevel.body2': 'He llegado al siguiente nivel. ¿Me alcanzas?',
  'Activity.PassLevel.body3': 'En mi isla hay algo nuevo cada día.',
  'Activity.DailyTask.title': '¡Todo hecho por hoy!',
  'Activity.DailyTask.body1': 'Ya terminé mis tareas del día. ¿Y tú?',
  'Activity.DailyTask.body2': 'Ha sido un buen día en mi isla. ¡Ven de visita!',

  DeleteAccount: 'Borrar cuenta',
  'DeleteAccountWindow.title': 'Borrar cuenta',
  'DeleteAccountWindow.text1': '¿Quieres borrar tu cuenta?%{newline}Se perderá todo lo que hay en tu isla.',
  'DeleteAccountWindow.text2': 'De momento se conserva. Días que quedan: %{days}',
  'DeleteAccountWindow.text3': 'Si cambias de idea, vuelve a tiempo.',
  'DeleteAccountConfirmationWindow.title': '¿Seguro?',
  'DeleteAccountConfirmationWindow.text1': 'Esto borra tu isla, tus monedas y todo lo que has comprado.',
  'DeleteAccountConfirmationWindow.text2': 'Días hasta que se pierda para siempre: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Días para cambiar de idea: %{days}%{newline}Basta con abrir el juego.',
  'DeleteAccountInformationWindow.title': 'Cuenta por borrar',
  'DeleteAccountInformationWindow.time': 'Días que quedan: %{days}',
  'DeleteAccountInformationWindow.text1': 'Tu cuenta se borrará.%{newline}Lo que hagas ahora no se guarda.',
  'DeleteAccountInformationWindow.text2': 'Toca “Cancelar” para conservar tu isla%{newline}y seguir jugando.',
  'DeleteAccountInformationWindow.revoke.apple':
    'También puedes quitar el juego%{newline}de las apps que usan tu Apple ID.',
  'DeleteAccountRestartWindow.title': 'Cuenta borrada',
  'DeleteAccountRestartWindow.text1':
    'Tu cuenta se ha borrado.%{newline}Cierra el juego y ábrelo para empezar de nuevo.',
};
