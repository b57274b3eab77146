/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Möchtest du wirklich gehen?',
  Cancel: 'Abbrechen',
  Claim: 'Abholen',
  Continue: 'Weiter',
  Delete: 'Löschen',
  Exit: 'Verlassen',
  Finished: 'Fertig',
  Help: 'Hilfe',
  Join: 'Beitreten',
  Language: 'Sprache',
  Loading: 'Wird geladen …',
  Play: 'Spielen',
  PlayOn: 'Weiter\u00adspielen',
  RateUs: 'Bewerten',
  SignIn: 'Anmelden',
  SoldOut: 'Ausverkauft',
  done: 'Fertig!',

  dayTimeString: '%{day}T %{hr}h',
  daysString: '%{day}T',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Offline',
  'ClansCupIcon.noConnectionTip': 'Gerade gibt es keine Verbindung.',
  'IconLocked.TextDefault': 'Level %{levelNo}',
  'IconLocked.TipDefault': 'Gibt es ab Level %{level}',

  // Notices.
  NotEnoughCoins: 'Nicht genug Münzen',
  NotEnoughRubies: 'Nicht genug Rubine',
  NoAdsFound: 'Gerade gibt es keine Videos. Versuch es später noch einmal!',
  AdsRunning: 'Das Video kommt gleich',
  RewardAutoClose: 'Schließt sich von selbst in %{timeout} s',
  SkipButton: 'Überspringen',
  'TestAdvert.title': 'Test-Werbung',
  'TestAdvert.text': 'Für diesen Film hat niemand bezahlt.',
  Skip: 'Sofort',

  'Window.ClickToClose': 'Zum Fortfahren tippen',
  'Window.ClickToExit': 'Zum Verlassen tippen',
  'UseGoldButton.free': 'Gratis',
  'Pagination.text': 'Level %{levelNo}',

  'NoConnectionWindow.title': 'Keine Verbindung',
  'NoConnectionWindow.message':
    'Das ist nicht angekommen. Prüf deine Verbindung und versuch es gleich noch einmal.',

  'RestartWindow.Title': 'Hoppla!',
  'RestartWindow.AnErrorOccured':
    'Da ist etwas schiefgegangen. Deiner Insel geht es gut: Lade das Spiel neu, dann geht es weiter.',
  'RestartWindow.OnError':
    'Das Spiel hat sich verhakt. Deiner Insel geht es gut: Lade es neu, dann geht es weiter.',
  'RestartWindow.NotSaved':
    'Da ist etwas schiefgegangen, und deine letzten Schritte sind weg. Lade das Spiel neu, dann geht es beim letzten Speicherstand weiter.',
  'RestartWindow.ButtonMessage': 'Neu laden',
  'RestartWindow.NewVersionTitle': 'Neue Version',
  'RestartWindow.NewVersionAvailable': 'Es gibt eine neue Version des Spiels. Lade sie, dann geht es weiter!',

  'NewVersionWindow.Title': 'Etwas Neues!',
  'NewVersionWindow.text1': 'Version %{version} von %{title} ist da.',
  'NewVersionWindow.text2': 'Aktualisiere das Spiel und schau, was sich auf der Insel getan hat.',

  'ReloadWindow.Title': 'Da bist du ja!',
  'ReloadWindow.YouHaveSavedGame': 'Du hast einen Spielstand. Er ersetzt diesen hier.',
  'ReloadWindow.WeStoreGames':
    '%{gameTitle} merkt sich, wie weit du bist. So kannst du weitermachen, wo du aufgehört hast.',
  'ReloadWindow.UpdateNow': 'Laden',

  'LocalStorageDisabledWindow.title': 'Nichts wird gespeichert',
  'LocalStorageDisabledWindow.text1':
    'Bitte erlaube das Speichern oder schaff etwas Platz, und lade das Spiel dann neu.',
  'LocalStorageDisabledWindow.text2': 'Das Spiel kann auf diesem Gerät nichts speichern.',

  'ClientSessionExpired.title': 'Du spielst woanders',
  'ClientSessionExpired.message':
    'Das Spiel wurde an einer anderen Stelle geöffnet. Lade es neu, um hier zu spielen.',

  'ConfirmExitWindow.title': 'Schon gehen?',
  'ConfirmExitWindow.text': 'Wenn du jetzt gehst, verlierst du, was du bisher gewonnen hast:',
  'ConfirmExitWindow.message': 'Wenn du jetzt gehst, verlierst du ein Leben.',

  'ConfirmSpeedUpWindow.title': 'Schneller',
  'ConfirmSpeedUpWindow.text': 'Soll es sofort fertig sein?',

  'FbConnectWindow.text':
    'Melde dich an: Dann bleibt dein Spielstand sicher, und du spielst auf jedem Gerät!',
  'FbConnectWindow.TryAgain': 'Das hat nicht geklappt. Bitte versuch es noch einmal.',
  'XsollaLogin.text': 'Melde dich an, dann bleibt dein Spielstand sicher!',
  RestoreProgress: 'Spielstand zurückholen',
  'RestoreProgress.text': 'Melde dich mit dem Konto an, mit dem du schon gespielt hast.',
  'RestoreProgress.progressNotFound': 'Zu diesem Konto gibt es keinen Spielstand',
  'SocialManager.Initialization': 'Einen Moment, bitte …',
  'SocialManager.Welcome': 'Willkommen, %{userName}!',
  'SocialManager.Connected': 'Du bist angemeldet',
  'SocialManager.FailedLogging': 'Das Anmelden hat nicht geklappt',
  'FBLoginOrInvite.Button.Invite': 'Freunde einladen',
  'SettingsWindow.title': 'Einstellungen',
  'SettingsWindow.UserID.copy': 'Spieler-ID kopieren',
  'SettingsWindow.UserID.copied': 'Deine Spieler-ID ist kopiert',
  'SettingsWindow.InviteFriends.title': 'Freunde einladen',
  'SettingsWindow.InviteFriends.message': 'Komm mich auf meiner Insel besuchen!',

  'RateWindow.title': 'Gefällt es dir hier?',
  'RateWindow.text': 'Erzähl anderen, wie du %{gameTitle} findest!',
  'AboutWindow.title': 'Über das Spiel',
  'AboutWindow.text': '%{gameTitle}\nVersion %{version}',
  'AboutWindow.terms': 'Nutzungs\u00adbedingungen',
  'AboutWindow.privacy': 'Datenschutz',
  'TutorialFinishWindow.title': 'Gut gemacht!',
  'TutorialFinishWindow.text': 'Jetzt weißt du, wie man %{gameTitle} spielt. Der Rest liegt bei dir!',

  'Activity.PassLevel.title': 'Wieder ein Stück weiter!',
  'Activity.PassLevel.body1': 'Meine Insel ist gewachsen. Komm und schau!',
  'Activity.PassLevel.body2': 'Ich bin ein Level weiter. Holst du mich ein?',
  'Activity.PassLevel.body3': 'Auf meiner Insel gibt es jeden Tag etwas Neues.',
  'Activity.DailyTask.title': 'Feierabend!',
  'Activity.DailyTask.body1': 'Ich habe alle Tagesaufgaben geschafft. Und du?',
  'Activity.DailyTask.body2': 'Heute war ein guter Tag für meine Insel. Komm vorbei!',

  DeleteAccount: 'Konto löschen',
  'DeleteAccountWindow.title': 'Konto löschen',
  'DeleteAccountWindow.text1':
    'Möchtest du dein Konto löschen?%{newline}Dann ist alles auf deiner Insel verloren.',
  'DeleteAccountWindow.text2': 'Noch heben wir alles auf. Tage übrig: %{days}',
  'DeleteAccountWindow.text3': 'Komm rechtzeitig zurück, wenn du es dir anders überlegst.',
  'DeleteAccountConfirmationWindow.title': 'Bist du sicher?',
  'DeleteAccountConfirmationWindow.text1':
    'Das löscht deine Insel, deine Münzen und alles, was du gekauft hast.',
  'DeleteAccountConfirmationWindow.text2': 'Tage, bis alles endgültig weg ist: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Bedenkzeit in Tagen: %{days}%{newline}Willst du doch bleiben? Öffne einfach das Spiel.',
  'DeleteAccountInformationWindow.title': 'Konto wird gelöscht',
  'DeleteAccountInformationWindow.time': 'Tage übrig: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Dein Konto wird gelöscht.%{newline}Was du jetzt tust, wird nicht gespeichert.',
  'DeleteAccountInformationWindow.text2': 'Insel behalten?%{newline}Dann tipp auf „Abbrechen“!',
  'DeleteAccountInformationWindow.revoke.apple':
    'Deine Apple-ID kennt das Spiel noch.%{newline}Dort kannst du es aus der App-Liste entfernen.',
  'DeleteAccountRestartWindow.title': 'Konto gelöscht',
  'DeleteAccountRestartWindow.text1':
    'Dein Konto wurde gelöscht.%{newline}Schließ das Spiel und öffne es, um neu anzufangen.',
};
