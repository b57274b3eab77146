/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'Oké',
  AreYouSure: 'Wil je echt weggaan?',
  Cancel: 'Annuleren',
  Claim: 'Pakken',
  Continue: 'Verder',
  Delete: 'Verwijderen',
  Exit: 'Afsluiten',
  Finished: 'Afgelopen',
  Help: 'Hulp',
  Join: 'Meedoen',
  Language: 'Taal',
  Loading: 'Laden…',
  Play: 'Spelen',
  PlayOn: 'Doorspelen',
  RateUs: 'Beoordelen',
  SignIn: 'Inloggen',
  SoldOut: 'Uitverkocht',
  done: 'Klaar!',

  dayTimeString: '%{day}d %{hr}u',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}u %{min}m',
  hoursString: '%{hr}u',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Offline',
  'ClansCupIcon.noConnectionTip': 'Er is op dit moment geen verbinding.',
  'IconLocked.TextDefault': 'Level %{levelNo}',
  'IconLocked.TipDefault': 'Gaat open op level %{level}',

  // Notices.
  NotEnoughCoins: 'Niet genoeg munten',
  NotEnoughRubies: 'Niet genoeg robijnen',
  NoAdsFound: 'Nu even geen video’s. Probeer het later nog eens!',
  AdsRunning: 'De video komt eraan',
  RewardAutoClose: 'Sluit vanzelf over %{timeout} s',
  SkipButton: 'Overslaan',
  'TestAdvert.title': 'Proefreclame',
  'TestAdvert.text': 'Niemand heeft voor dit filmpje betaald.',
  Skip: 'Overslaan',

  'Window.ClickToClose': 'Tik om verder te gaan',
  'Window.ClickToExit': 'Tik om weg te gaan',
  'UseGoldButton.free': 'Gratis',
  'Pagination.text': 'Level %{levelNo}',

  'NoConnectionWindow.title': 'Geen verbinding',
  'NoConnectionWindow.message': 'Dat kwam niet aan. Controleer je verbinding en probeer het zo nog eens.',

  'RestartWindow.Title': 'Nog een keer',
  'RestartWindow.AnErrorOccured':
    'Er ging iets mis. Je eiland is veilig: laad het spel opnieuw om verder te gaan.',
  'RestartWindow.OnError':
    'Het spel is vastgelopen. Je eiland is veilig: laad het spel opnieuw om verder te gaan.',
  'RestartWindow.NotSaved':
    'Er ging iets mis, en je laatste stappen zijn niet bewaard. Laad het spel opnieuw om verder te gaan vanaf het punt dat wel bewaard is.',
  'RestartWindow.ButtonMessage': 'Opnieuw',
  'RestartWindow.NewVersionTitle': 'Update',
  'RestartWindow.NewVersionAvailable': 'Er is een nieuwe versie van het spel. Laad die om verder te spelen!',

  'NewVersionWindow.Title': 'Iets nieuws!',
  'NewVersionWindow.text1': 'Versie %{version} van %{title} is er.',
  'NewVersionWindow.text2': 'Werk het spel bij en kijk wat er op het eiland is veranderd.',

  'ReloadWindow.Title': 'Welkom terug!',
  'ReloadWindow.YouHaveSavedGame': 'Er staat nog een spel van je klaar. Het vervangt dit spel.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} bewaart je voortgang: je gaat verder waar je was gebleven.',
  'ReloadWindow.UpdateNow': 'Laden',

  'LocalStorageDisabledWindow.title': 'Niets wordt bewaard',
  'LocalStorageDisabledWindow.text1': 'Sta opslaan toe of maak wat ruimte vrij, en laad het spel opnieuw.',
  'LocalStorageDisabledWindow.text2': 'Het spel kan op dit apparaat niets opslaan.',

  'ClientSessionExpired.title': 'Elders geopend',
  'ClientSessionExpired.message': 'Het spel is ergens anders geopend. Laad het opnieuw om hier te spelen.',

  'ConfirmExitWindow.title': 'Weggaan?',
  'ConfirmExitWindow.text': 'Als je nu weggaat, raak je kwijt wat je tot nu toe hebt gewonnen:',
  'ConfirmExitWindow.message': 'Als je nu weggaat, kost dat je een leven.',

  'ConfirmSpeedUpWindow.title': 'Sneller',
  'ConfirmSpeedUpWindow.text': 'Nu meteen afmaken?',

  'FbConnectWindow.text': 'Log in om je voortgang te bewaren en op elk apparaat te spelen!',
  'FbConnectWindow.TryAgain': 'Dat is niet gelukt. Probeer het nog eens.',
  'XsollaLogin.text': 'Log in om je voortgang te bewaren!',
  RestoreProgress: 'Voortgang herstellen',
  'RestoreProgress.text': 'Log in met het account waarmee je eerder speelde.',
  'RestoreProgress.progressNotFound': 'Bij dit account is geen voortgang bewaard',
  'SocialManager.Initialization': 'Een ogenblikje…',
  'SocialManager.Welcome': 'Welkom, %{userName}!',
  'SocialManager.Connected': 'Je bent ingelogd',
  'SocialManager.FailedLogging': 'Inloggen is niet gelukt',
  'FBLoginOrInvite.Button.Invite': 'Nodig vrienden uit',
  'SettingsWindow.title': 'Instellingen',
  'SettingsWindow.UserID.copy': 'Kopieer speler-ID',
  'SettingsWindow.UserID.copied': 'Je speler-ID is gekopieerd',
  'SettingsWindow.InviteFriends.title': 'Nodig vrienden uit',
  'SettingsWindow.InviteFriends.message': 'Kom eens langs op mijn eiland!',

  'RateWindow.title': 'Bevalt het je hier?',
  'RateWindow.text': 'Vertel anderen wat je van %{gameTitle} vindt!',
  'AboutWindow.title': 'Over het spel',
  'AboutWindow.text': '%{gameTitle}\nVersie %{version}',
  'AboutWindow.terms': 'Voorwaarden',
  'AboutWindow.privacy': 'Privacy',
  'TutorialFinishWindow.title': 'Goed gedaan!',
  'TutorialFinishWindow.text': 'Nu weet je hoe je %{gameTitle} speelt. De rest is aan jou!',

  'Activity.PassLevel.title': 'Weer een stap!',
  'Activity.PassLevel.body1': 'Mijn eiland is weer gegroeid. Kom maar kijken!',
  'Activity.PassLevel.body2': 'Ik ben een level verder. Haal jij me nog in?',
  'Activity.PassLevel.body3': 'Op mijn eiland is elke dag iets nieuws te zien.',
  'Activity.DailyTask.title': 'Klaar voor vandaag!',
  'Activity.DailyTask.body1': 'Mijn dagtaken zitten erop. En die van jou?',
  'Activity.DailyTask.body2': 'Het was een mooie dag voor mijn eiland. Kom je langs?',

  DeleteAccount: 'Account verwijderen',
  'DeleteAccountWindow.title': 'Account verwijderen',
  'DeleteAccountWindow.text1':
    'Wil je je account verwijderen?%{newline}Alles op je eiland gaat dan verloren.',
  'DeleteAccountWindow.text2': 'Voorlopig blijft het bewaard. Dagen te gaan: %{days}',
  'DeleteAccountWindow.text3': 'Kom op tijd terug als je je bedenkt.',
  'DeleteAccountConfirmationWindow.title': 'Weet je het zeker?',
  'DeleteAccountConfirmationWindow.text1':
    'Hiermee verdwijnen je eiland, je munten en alles wat je hebt gekocht.',
  'DeleteAccountConfirmationWindow.text2': 'Dagen tot alles voorgoed weg is: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Dagen om je te bedenken: %{days}%{newline}Open daarvoor gewoon het spel.',
  'DeleteAccountInformationWindow.title': 'Account verwijderen',
  'DeleteAccountInformationWindow.time': 'Dagen te gaan: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Je account wordt verwijderd.%{newline}Wat je nu doet, wordt niet bewaard.',
  'DeleteAccountInformationWindow.text2':
    'Tik op “Annuleren” om je eiland%{newline}te houden en verder te spelen.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Je kunt het spel ook weghalen%{newline}bij de apps die je Apple ID gebruiken.',
  'DeleteAccountRestartWindow.title': 'Account verwijderd',
  'DeleteAccountRestartWindow.text1':
    'Je account is verwijderd.%{newline}Sluit het spel en open het om opnieuw te beginnen.',
};
