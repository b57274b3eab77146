/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Naprawdę chcesz wyjść?',
  Cancel: 'Anuluj',
  Claim: 'Odbierz',
  Continue: 'Dalej',
  Delete: 'Usuń',
  Exit: 'Wyjdź',
  Finished: 'Koniec',
  Help: 'Pomoc',
  Join: 'Dołącz',
  Language: 'Język',
  Loading: 'Ładowanie…',
  Play: 'Graj',
  PlayOn: 'Graj dalej',
  RateUs: 'Oceń nas',
  SignIn: 'Zaloguj się',
  SoldOut: 'Wyprzedane',
  done: 'Gotowe!',

  dayTimeString: '%{day}d %{hr}h',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Offline',
  'ClansCupIcon.noConnectionTip': 'Chwilowo nie ma połączenia.',
  'IconLocked.TextDefault': 'Poziom %{levelNo}',
  'IconLocked.TipDefault': 'Od poziomu %{level}',

  // Notices.
  NotEnoughCoins: 'Za mało monet',
  NotEnoughRubies: 'Za mało rubinów',
  NoAdsFound: 'Teraz nie ma żadnych filmików. Spróbuj później!',
  AdsRunning: 'Filmik już się rozkręca',
  RewardAutoClose: 'Zamknie się za %{timeout} s',
  SkipButton: 'Pomiń',
  'TestAdvert.title': 'Reklama testowa',
  'TestAdvert.text': 'Nikt nie zapłacił za ten film.',
  Skip: 'Pomiń',

  'Window.ClickToClose': 'Kliknij, by grać dalej',
  'Window.ClickToExit': 'Kliknij, by wyjść',
  'UseGoldButton.free': 'Gratis',
  'Pagination.text': 'Poziom %{levelNo}',

  'NoConnectionWindow.title': 'Brak połączenia',
  'NoConnectionWindow.message': 'Nie udało się. Sprawdź połączenie i spróbuj za chwilę jeszcze raz.',

  'RestartWindow.Title': 'Jeszcze raz',
  'RestartWindow.AnErrorOccured':
    'Coś poszło nie tak. Twoja wyspa jest bezpieczna: wczytaj grę ponownie i\u00a0graj dalej.',
  'RestartWindow.OnError':
    'Gra się zacięła. Twoja wyspa jest bezpieczna: wczytaj grę ponownie i\u00a0graj dalej.',
  'RestartWindow.NotSaved':
    'Coś poszło nie tak i ostatnie kroki się nie zapisały. Wczytaj grę ponownie i graj dalej od ostatniego zapisu.',
  'RestartWindow.ButtonMessage': 'Wczytaj',
  'RestartWindow.NewVersionTitle': 'Nowa wersja',
  'RestartWindow.NewVersionAvailable': 'Jest nowa wersja gry. Wczytaj ją i graj dalej!',

  'NewVersionWindow.Title': 'Coś nowego!',
  'NewVersionWindow.text1': 'Jest już %{title} w\u00a0wersji %{version}.',
  'NewVersionWindow.text2': 'Zaktualizuj grę i\u00a0zobacz, co się zmieniło na wyspie.',

  'ReloadWindow.Title': 'Witaj z\u00a0powrotem!',
  'ReloadWindow.YouHaveSavedGame': 'Masz zapisaną grę. Zastąpi tę, którą widzisz.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} pamięta twoje postępy. Zagrasz dalej od tego samego miejsca.',
  'ReloadWindow.UpdateNow': 'Wczytaj',

  'LocalStorageDisabledWindow.title': 'Nic się nie zapisuje',
  'LocalStorageDisabledWindow.text1':
    'Pozwól na to albo zwolnij trochę miejsca, a potem wczytaj grę ponownie.',
  'LocalStorageDisabledWindow.text2': 'Gra nie może niczego zapisać na tym urządzeniu.',

  'ClientSessionExpired.title': 'Grasz gdzie indziej',
  'ClientSessionExpired.message': 'Gra działa teraz w innym miejscu. Wczytaj ją ponownie, żeby grać tutaj.',

  'ConfirmExitWindow.title': 'Już uciekasz?',
  'ConfirmExitWindow.text': 'Jeśli teraz wyjdziesz, stracisz te wygrane:',
  'ConfirmExitWindow.message': 'Jeśli teraz wyjdziesz, stracisz życie.',

  'ConfirmSpeedUpWindow.title': 'Przyspiesz',
  'ConfirmSpeedUpWindow.text': 'Skończyć to od razu?',

  'FbConnectWindow.text': 'Zaloguj się, a zachowasz postępy i zagrasz na każdym urządzeniu!',
  'FbConnectWindow.TryAgain': 'Nie udało się. Spróbuj jeszcze raz.',
  'XsollaLogin.text': 'Zaloguj się, żeby zachować postępy!',
  RestoreProgress: 'Przywróć postępy',
  'RestoreProgress.text': 'Zaloguj się na to samo konto co poprzednio.',
  'RestoreProgress.progressNotFound': 'Na tym koncie nie ma zapisanych postępów',
  'SocialManager.Initialization': 'Chwileczkę…',
  'SocialManager.Welcome': 'Witaj, %{userName}!',
  'SocialManager.Connected': 'Logowanie udane',
  'SocialManager.FailedLogging': 'Logowanie się nie powiodło',
  'FBLoginOrInvite.Button.Invite': 'Zaproś znajomych',
  'SettingsWindow.title': 'Ustawienia',
  'SettingsWindow.UserID.copy': 'Kopiuj ID gracza',
  'SettingsWindow.UserID.copied': 'ID gracza skopiowane',
  'SettingsWindow.InviteFriends.title': 'Zaproś znajomych',
  'SettingsWindow.InviteFriends.message': 'Wpadnij z wizytą na moją wyspę!',

  'RateWindow.title': 'Podoba ci się tutaj?',
  'RateWindow.text': 'Powiedz innym, co myślisz o grze %{gameTitle}!',
  'AboutWindow.title': 'O grze',
  'AboutWindow.text': '%{gameTitle}\nWersja %{version}',
  'AboutWindow.terms': 'Regulamin',
  'AboutWindow.privacy': 'Prywatność',
  'TutorialFinishWindow.title': 'Brawo!',
  'TutorialFinishWindow.text': 'Już wiesz, jak działa %{gameTitle}. Reszta należy do ciebie!',

  'Activity.PassLevel.title': 'Kolejny krok!',
  'Activity.PassLevel.body1': 'Moja wyspa znowu urosła. Wpadnij zobaczyć!',
  'Activity.PassLevel.body2': 'Mam już następny poziom. Dogonisz mnie?',
  'Activity.PassLevel.body3': 'Na mojej wyspie codziennie jest coś nowego.',
  'Activity.DailyTask.title': 'Fajrant!',
  'Activity.DailyTask.body1': 'Moje zadania dnia są już zrobione. A twoje?',
  'Activity.DailyTask.body2': 'To był dobry dzień dla mojej wyspy. Wpadnij z wizytą!',

  DeleteAccount: 'Usuń konto',
  'DeleteAccountWindow.title': 'Usuwanie konta',
  'DeleteAccountWindow.text1': 'Chcesz usunąć swoje konto?%{newline}Przepadnie wszystko, co masz na wyspie.',
  'DeleteAccountWindow.text2': 'Na razie to przechowamy. Pozostało dni: %{days}',
  'DeleteAccountWindow.text3': 'Jeśli zmienisz zdanie, wróć na czas.',
  'DeleteAccountConfirmationWindow.title': 'Na pewno?',
  'DeleteAccountConfirmationWindow.text1': 'To usunie twoją wyspę, monety i wszystkie zakupy.',
  'DeleteAccountConfirmationWindow.text2': 'Do usunięcia na zawsze zostało dni: %{days}',
  'DeleteAccountConfirmationWindow.text3': 'Dni na zmianę zdania: %{days}%{newline}Wystarczy otworzyć grę.',
  'DeleteAccountInformationWindow.title': 'Konto do usunięcia',
  'DeleteAccountInformationWindow.time': 'Pozostało dni: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Twoje konto zostanie usunięte.%{newline}Nic, co teraz robisz, się nie zapisuje.',
  'DeleteAccountInformationWindow.text2': 'Kliknij „Anuluj”, żeby zachować wyspę%{newline}i grać dalej.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Możesz też usunąć grę z aplikacji,%{newline}które korzystają z twojego Apple ID.',
  'DeleteAccountRestartWindow.title': 'Konto usunięte',
  'DeleteAccountRestartWindow.text1':
    'Twoje konto zostało usunięte.%{newline}Zamknij grę i otwórz ją, by zacząć od nowa.',
};
