/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'Labi',
  AreYouSure: 'Vai tiešām gribi iziet?',
  Cancel: 'Atcelt',
  Claim: 'Saņemt',
  Continue: 'Turpināt',
  Delete: 'Dzēst',
  Exit: 'Iziet',
  Finished: 'Beigas',
  Help: 'Palīdzība',
  Join: 'Pievienoties',
  Language: 'Valoda',
  Loading: 'Ielāde…',
  Play: 'Spēlēt',
  PlayOn: 'Spēlēt tālāk',
  RateUs: 'Novērtēt',
  SignIn: 'Pieteikties',
  SoldOut: 'Izpārdots',
  done: 'Gatavs!',

  dayTimeString: '%{day}d %{hr}h',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Bezsaistē',
  'ClansCupIcon.noConnectionTip': 'Pašlaik nav savienojuma.',
  'IconLocked.TextDefault': '%{levelNo}. līmenis',
  'IconLocked.TipDefault': 'Atvērsies %{level}. līmenī',

  // Notices.
  NotEnoughCoins: 'Nepietiek monētu',
  NotEnoughRubies: 'Nepietiek rubīnu',
  NoAdsFound: 'Pašlaik video nav. Lūdzu, pamēģini vēlāk!',
  AdsRunning: 'Video jau ir ceļā',
  RewardAutoClose: 'Aizvērsies pēc %{timeout} s',
  SkipButton: 'Izlaist',
  'TestAdvert.title': 'Izmēģinājuma reklāma',
  'TestAdvert.text': 'Par šo filmu neviens nav maksājis.',
  Skip: 'Izlaist',

  'Window.ClickToClose': 'Pieskaries, lai turpinātu',
  'Window.ClickToExit': 'Pieskaries, lai izietu',
  'UseGoldButton.free': 'Par velti',
  'Pagination.text': '%{levelNo}. līmenis',

  'NoConnectionWindow.title': 'Nav savienojuma',
  'NoConnectionWindow.message':
    'Līdz mums nekas nenonāca. Pārbaudi savienojumu un pēc brītiņa pamēģini vēlreiz.',

  'RestartWindow.Title': 'Mēģini vēlreiz',
  'RestartWindow.AnErrorOccured':
    'Kaut kas nogāja greizi. Tava sala ir drošībā: ielādē spēli vēlreiz, un varēsi turpināt.',
  'RestartWindow.OnError': 'Spēle iestrēga. Tava sala ir drošībā: ielādē spēli vēlreiz, un varēsi turpināt.',
  'RestartWindow.NotSaved':
    'Kaut kas nogāja greizi, un pēdējie soļi nav saglabāti. Ielādē spēli vēlreiz un turpini no pēdējās saglabātās vietas.',
  'RestartWindow.ButtonMessage': 'Ielādēt',
  'RestartWindow.NewVersionTitle': 'Jauna versija',
  'RestartWindow.NewVersionAvailable': 'Spēlei ir jauna versija. Ielādē to, un spēlēsim tālāk!',

  'NewVersionWindow.Title': 'Kaut kas jauns!',
  'NewVersionWindow.text1': '%{title}: klāt ir versija %{version}.',
  'NewVersionWindow.text2': 'Atjaunini spēli un apskati, kas uz salas mainījies.',

  'ReloadWindow.Title': 'Atkal kopā!',
  'ReloadWindow.YouHaveSavedGame': 'Tev ir saglabāta spēle. Tā aizstās šo.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} glabā tavu progresu, lai vari turpināt no tās pašas vietas.',
  'ReloadWindow.UpdateNow': 'Ielādēt',

  'LocalStorageDisabledWindow.title': 'Progress nesaglabājas',
  'LocalStorageDisabledWindow.text1': 'Lūdzu, atļauj to vai atbrīvo vietu un ielādē spēli vēlreiz.',
  'LocalStorageDisabledWindow.text2': 'Šajā ierīcē spēle neko nevar saglabāt.',

  'ClientSessionExpired.title': 'Spēle atvērta citur',
  'ClientSessionExpired.message': 'Spēle tika atvērta citā vietā. Ielādē to vēlreiz, lai spēlētu šeit.',

  'ConfirmExitWindow.title': 'Iziet?',
  'ConfirmExitWindow.text': 'Ja tagad iziesi, pazaudēsi visu, ko līdz šim ieguvi:',
  'ConfirmExitWindow.message': 'Ja tagad iziesi, zaudēsi vienu dzīvību.',

  'ConfirmSpeedUpWindow.title': 'Paātrināt',
  'ConfirmSpeedUpWindow.text': 'Pabeigt tūlīt pat?',

  'FbConnectWindow.text': 'Piesakies, lai saglabātu progresu un spēlētu jebkurā ierīcē!',
  'FbConnectWindow.TryAgain': 'Neizdevās. Lūdzu, pamēģini vēlreiz.',
  'XsollaLogin.text': 'Piesakies, lai saglabātu progresu!',
  RestoreProgress: 'Atjaunot progresu',
  'RestoreProgress.text': 'Piesakies ar to kontu, ar kuru spēlēji iepriekš.',
  'RestoreProgress.progressNotFound': 'Šim kontam nav saglabāta progresa',
  'SocialManager.Initialization': 'Vienu mirklīti…',
  'SocialManager.Welcome': 'Prieks tevi redzēt, %{userName}!',
  'SocialManager.Connected': 'Pieteikšanās izdevās',
  'SocialManager.FailedLogging': 'Pieteikšanās neizdevās',
  'FBLoginOrInvite.Button.Invite': 'Uzaicināt draugus',
  'SettingsWindow.title': 'Iestatījumi',
  'SettingsWindow.UserID.copy': 'Kopēt spēlētāja ID',
  'SettingsWindow.UserID.copied': 'Spēlētāja ID ir nokopēts',
  'SettingsWindow.InviteFriends.title': 'Uzaicināt draugus',
  'SettingsWindow.InviteFriends.message': 'Atbrauc ciemos uz manu salu!',

  'RateWindow.title': 'Vai tev te patīk?',
  'RateWindow.text': 'Pastāsti citiem, ko domā par spēli %{gameTitle}!',
  'AboutWindow.title': 'Par spēli',
  'AboutWindow.text': '%{gameTitle}\nVersija %{version}',
  'AboutWindow.terms': 'Noteikumi',
  'AboutWindow.privacy': 'Privātums',
  'TutorialFinishWindow.title': 'Lieliski!',
  'TutorialFinishWindow.text': 'Nu tu zini, kas un kā. %{gameTitle} ir tavās rokās!',

  'Activity.PassLevel.title': 'Vēl viens solis!',
  'Activity.PassLevel.body1': 'Mana sala atkal ir izaugusi. Nāc apskatīt!',
  'Activity.PassLevel.body2': 'Man jau ir nākamais līmenis. Vai panāksi mani?',
  'Activity.PassLevel.body3': 'Uz manas salas katru dienu ir kaut kas jauns.',
  'Activity.DailyTask.title': 'Šodien viss padarīts!',
  'Activity.DailyTask.body1': 'Mani dienas darbi ir galā. Kā iet tev?',
  'Activity.DailyTask.body2': 'Manai salai šī bija laba diena. Brauc ciemos!',

  DeleteAccount: 'Dzēst kontu',
  'DeleteAccountWindow.title': 'Dzēst kontu',
  'DeleteAccountWindow.text1': 'Vai gribi dzēst savu kontu?%{newline}Viss, kas ir uz tavas salas, pazudīs.',
  'DeleteAccountWindow.text2': 'Pagaidām viss vēl tiek glabāts. Atlikušās dienas: %{days}',
  'DeleteAccountWindow.text3': 'Ja pārdomāsi, atgriezies laikus.',
  'DeleteAccountConfirmationWindow.title': 'Vai tiešām?',
  'DeleteAccountConfirmationWindow.text1': 'Tiks dzēsta tava sala, tavas monētas un viss, ko nopirki.',
  'DeleteAccountConfirmationWindow.text2': 'Dienas, līdz to vairs nevarēs atgūt: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Dienas pārdomām: %{days}%{newline}Ja pārdomāsi, vienkārši atver spēli.',
  'DeleteAccountInformationWindow.title': 'Konta dzēšana',
  'DeleteAccountInformationWindow.time': 'Atlikušās dienas: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Tavs konts tiks dzēsts.%{newline}Tas, ko dari tagad, netiek saglabāts.',
  'DeleteAccountInformationWindow.text2': 'Pieskaries „Atcelt”, lai paturētu salu%{newline}un spēlētu tālāk.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Vari arī izņemt spēli no lietotnēm,%{newline}kas izmanto tavu Apple ID.',
  'DeleteAccountRestartWindow.title': 'Konts dzēsts',
  'DeleteAccountRestartWindow.text1':
    'Tavs konts ir dzēsts.%{newline}Aizver spēli un atver to, lai sāktu no jauna.',
};
