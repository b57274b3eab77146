/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'ОК',
  AreYouSure: 'Точно хотите уйти?',
  Cancel: 'Отмена',
  Claim: 'Забрать',
  Continue: 'Продолжить',
  Delete: 'Удалить',
  Exit: 'Выйти',
  Finished: 'Финиш',
  Help: 'Помощь',
  Join: 'Вступить',
  Language: 'Язык',
  Loading: 'Загрузка…',
  Play: 'Играть',
  PlayOn: 'Играть',
  RateUs: 'Оценить',
  SignIn: 'Войти',
  SoldOut: 'Раскупили',
  done: 'Готово!',

  dayTimeString: '%{day}д %{hr}ч',
  daysString: '%{day}д',
  hoursMinutesString: '%{hr}ч %{min}м',
  hoursString: '%{hr}ч',
  minutesString: '%{min}м',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Нет сети',
  'ClansCupIcon.noConnectionTip': 'Сейчас нет связи.',
  'IconLocked.TextDefault': 'Ур. %{levelNo}',
  'IconLocked.TipDefault': 'Откроется на уровне %{level}',

  // Notices.
  NotEnoughCoins: 'Не хватает монет',
  NotEnoughRubies: 'Не хватает рубинов',
  NoAdsFound: 'Сейчас видео нет. Загляните попозже!',
  AdsRunning: 'Видео уже в пути',
  RewardAutoClose: 'Само закроется через %{timeout} с',
  SkipButton: 'Пропустить',
  'TestAdvert.title': 'Пробная реклама',
  'TestAdvert.text': 'За этот ролик никто не платил.',
  Skip: 'Сразу',

  'Window.ClickToClose': 'Нажмите, чтобы продолжить',
  'Window.ClickToExit': 'Нажмите, чтобы выйти',
  'UseGoldButton.free': 'Даром',
  'Pagination.text': 'Уровень %{levelNo}',

  'NoConnectionWindow.title': 'Нет связи',
  'NoConnectionWindow.message': 'Не вышло. Проверьте связь и попробуйте ещё раз чуть позже.',

  'RestartWindow.Title': 'Ещё разок',
  'RestartWindow.AnErrorOccured':
    'Что-то пошло не так. Остров цел и невредим: загрузите игру заново и продолжайте.',
  'RestartWindow.OnError': 'Игра застряла. Остров цел и невредим: загрузите игру заново и продолжайте.',
  'RestartWindow.NotSaved':
    'Что-то пошло не так, и недавние шаги пропали. Загрузите игру заново и продолжайте с последнего сохранения.',
  'RestartWindow.ButtonMessage': 'Загрузить',
  'RestartWindow.NewVersionTitle': 'Обновление',
  'RestartWindow.NewVersionAvailable': 'Вышла новая версия игры. Загрузите её и играйте дальше!',

  'NewVersionWindow.Title': 'Есть новости!',
  'NewVersionWindow.text1': '%{title}: вышла версия %{version}.',
  'NewVersionWindow.text2': 'Обновите игру и посмотрите, что изменилось на острове.',

  'ReloadWindow.Title': 'А вот и вы!',
  'ReloadWindow.YouHaveSavedGame': 'У вас есть сохранённая игра. Она заменит эту.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} хранит ваши успехи, чтобы вы продолжили с того же места.',
  'ReloadWindow.UpdateNow': 'Загрузить',

  'LocalStorageDisabledWindow.title': 'Игра не сохраняется',
  'LocalStorageDisabledWindow.text1':
    'Разрешите сохранение или освободите немного места и загрузите игру заново.',
  'LocalStorageDisabledWindow.text2': 'Игра ничего не может записать на это устройство.',

  'ClientSessionExpired.title': 'Игра открыта не здесь',
  'ClientSessionExpired.message': 'Игру открыли в другом месте. Загрузите её заново, чтобы играть тут.',

  'ConfirmExitWindow.title': 'Уходите?',
  'ConfirmExitWindow.text': 'Если уйти сейчас, пропадёт всё, что вы уже выиграли:',
  'ConfirmExitWindow.message': 'Если уйти сейчас, пропадёт одна жизнь.',

  'ConfirmSpeedUpWindow.title': 'Ускорить',
  'ConfirmSpeedUpWindow.text': 'Закончить прямо сейчас?',

  'FbConnectWindow.text': 'Войдите, чтобы сохранить остров и играть на любом устройстве!',
  'FbConnectWindow.TryAgain': 'Не получилось. Попробуйте ещё раз.',
  'XsollaLogin.text': 'Войдите, чтобы сохранить остров!',
  RestoreProgress: 'Вернуть игру',
  'RestoreProgress.text': 'Войдите в аккаунт, с которого играли раньше.',
  'RestoreProgress.progressNotFound': 'В этом аккаунте нет сохранённой игры',
  'SocialManager.Initialization': 'Минуточку…',
  'SocialManager.Welcome': 'Добро пожаловать, %{userName}!',
  'SocialManager.Connected': 'Вы вошли в аккаунт',
  'SocialManager.FailedLogging': 'Войти не получилось',
  'FBLoginOrInvite.Button.Invite': 'Позвать друзей',
  'SettingsWindow.title': 'Настройки',
  'SettingsWindow.UserID.copy': 'Скопировать ID',
  'SettingsWindow.UserID.copied': 'ID игрока скопирован',
  'SettingsWindow.InviteFriends.title': 'Позвать друзей',
  'SettingsWindow.InviteFriends.message': 'Приходите в гости на мой остров!',

  'RateWindow.title': 'Вам здесь нравится?',
  'RateWindow.text': 'Расскажите другим, как вам %{gameTitle}!',
  'AboutWindow.title': 'Об игре',
  'AboutWindow.text': '%{gameTitle}\nВерсия %{version}',
  'AboutWindow.terms': 'Условия',
  'AboutWindow.privacy': 'Конфиденциальность',
  'TutorialFinishWindow.title': 'Отлично!',
  'TutorialFinishWindow.text': 'Теперь вы знаете, как играть в %{gameTitle}. Дальше всё в ваших руках!',

  'Activity.PassLevel.title': 'Ещё один шаг!',
  'Activity.PassLevel.body1': 'Мой остров снова подрос. Приходите посмотреть!',
  'Activity.PassLevel.body2': 'У меня новый уровень. Догоните?',
  'Activity.PassLevel.body3': 'На моём острове каждый день что-то новенькое.',
  'Activity.DailyTask.title': 'На сегодня всё!',
  'Activity.DailyTask.body1': 'Все дела дня сделаны. А у вас?',
  'Activity.DailyTask.body2': 'Удачный был день на моём острове. Заходите в гости!',

  DeleteAccount: 'Удалить аккаунт',
  'DeleteAccountWindow.title': 'Удалить аккаунт',
  'DeleteAccountWindow.text1': 'Хотите удалить аккаунт?%{newline}Всё, что есть на острове, пропадёт.',
  'DeleteAccountWindow.text2': 'Пока мы его храним. Осталось дней: %{days}',
  'DeleteAccountWindow.text3': 'Передумаете\u00a0— возвращайтесь вовремя.',
  'DeleteAccountConfirmationWindow.title': 'Вы уверены?',
  'DeleteAccountConfirmationWindow.text1': 'Исчезнут остров, монеты и все ваши покупки.',
  'DeleteAccountConfirmationWindow.text2': 'Дней до удаления: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Дней на раздумья: %{days}%{newline}Передумаете\u00a0— просто откройте игру.',
  'DeleteAccountInformationWindow.title': 'Удаление аккаунта',
  'DeleteAccountInformationWindow.time': 'Осталось дней: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Ваш аккаунт будет удалён.%{newline}Всё, что вы делаете сейчас, не сохраняется.',
  'DeleteAccountInformationWindow.text2':
    'Нажмите «Отмена», чтобы сохранить остров%{newline}и играть дальше.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Ещё игру можно убрать%{newline}из приложений с вашим Apple ID.',
  'DeleteAccountRestartWindow.title': 'Аккаунт удалён',
  'DeleteAccountRestartWindow.text1':
    'Ваш аккаунт удалён.%{newline}Закройте игру и откройте снова, чтобы начать сначала.',
};
