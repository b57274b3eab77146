/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: '本当にやめますか？',
  Cancel: 'キャンセル',
  Claim: '受け取る',
  Continue: '続ける',
  Delete: '削除',
  Exit: '終わる',
  Finished: '終了',
  Help: 'ヘルプ',
  Join: '入る',
  Language: '言語',
  Loading: '読み込み中…',
  Play: 'プレイ',
  PlayOn: '続ける',
  RateUs: '評価する',
  SignIn: 'ログイン',
  SoldOut: '売り切れ',
  done: 'できた！',

  dayTimeString: '%{day}日%{hr}時間',
  daysString: '%{day}日',
  hoursMinutesString: '%{hr}時間%{min}分',
  hoursString: '%{hr}時間',
  minutesString: '%{min}分',

  // Features that open later.
  'ClansCupIcon.noConnection': 'オフライン',
  'ClansCupIcon.noConnectionTip': '今はつながっていません。',
  'IconLocked.TextDefault': 'Lv.%{levelNo}',
  'IconLocked.TipDefault': 'レベル%{level}で開きます',

  // Notices.
  NotEnoughCoins: 'コインが足りません',
  NoAdsFound: '今は動画がありません。またあとで！',
  AdsRunning: 'もうすぐ動画が始まります',
  RewardAutoClose: '%{timeout}秒で閉じます',
  SkipButton: 'スキップ',
  'TestAdvert.title': 'テスト広告',
  'TestAdvert.text': 'この映像にお金を払った人はいません。',
  Skip: 'スキップ',

  'Window.ClickToClose': 'タップで次へ',
  'Window.ClickToExit': 'タップで終わる',
  'UseGoldButton.free': '無料',
  'Pagination.text': 'レベル%{levelNo}',

  'NoConnectionWindow.title': '通信エラー',
  'NoConnectionWindow.message':
    '通信できませんでした。接続を確かめて、少ししてからもう一度ためしてください。',

  'RestartWindow.Title': 'もう一度',
  'RestartWindow.AnErrorOccured':
    'エラーが起きました。島は無事です。ゲームを読み込み直すと、続きから遊べます。',
  'RestartWindow.OnError': 'ゲームが止まりました。島は無事です。ゲームを読み込み直すと、続きから遊べます。',
  'RestartWindow.NotSaved':
    'エラーが起きて、直前の分がセーブされていません。ゲームを読み込み直すと、最後のセーブから遊べます。',
  'RestartWindow.ButtonMessage': 'リロード',
  'RestartWindow.NewVersionTitle': 'アップデート',
  'RestartWindow.NewVersionAvailable': '新しいバージョンがあります。読み込んで続きを遊ぼう！',

  'NewVersionWindow.Title': '新しく\nなりました！',
  'NewVersionWindow.text1': '%{title}の新しい\nバージョン、\n%{version}です。',
  'NewVersionWindow.text2': 'アップデートして、\n島がどう変わったか見てみよう。',

  'ReloadWindow.Title': 'おかえり\nなさい！',
  'ReloadWindow.YouHaveSavedGame': 'セーブしたゲームがあります。',
  'ReloadWindow.WeStoreGames': '%{gameTitle}がゲームを預かっているので、続きから遊べます。',
  'ReloadWindow.UpdateNow': '読み込む',

  'LocalStorageDisabledWindow.title': 'セーブ\nできません',
  'LocalStorageDisabledWindow.text1': '保存を許可するか空きを作って、ゲームを読み込み直してください。',
  'LocalStorageDisabledWindow.text2': 'この端末に、ゲームを保存できません。',

  'ClientSessionExpired.title': '別の場所でプレイ中',
  'ClientSessionExpired.message': 'ゲームが別の場所で開かれました。ここで遊ぶには、読み込み直してください。',

  'ConfirmExitWindow.title': 'やめますか？',
  'ConfirmExitWindow.text': '今やめると、ここまでに手に入れたものがなくなります：',
  'ConfirmExitWindow.message': '今やめると、ライフが1つ減ります。',

  'ConfirmSpeedUpWindow.title': 'スピードアップ',
  'ConfirmSpeedUpWindow.text': '今すぐ終わらせる？',

  'FbConnectWindow.text': 'ログインすればセーブも安心。どの端末でも遊べます！',
  'FbConnectWindow.TryAgain': 'うまくいきませんでした。もう一度ためしてください。',
  'XsollaLogin.text': 'ログインすればセーブも安心！',
  RestoreProgress: 'データの復元',
  'RestoreProgress.text': '前に遊んでいたアカウントでログインしてください。',
  'RestoreProgress.progressNotFound': 'このアカウントのデータはありません',
  'SocialManager.Initialization': '少々お待ちください…',
  'SocialManager.Welcome': 'ようこそ、%{userName}さん！',
  'SocialManager.Connected': 'ログインしました',
  'SocialManager.FailedLogging': 'ログインできませんでした',
  'FBLoginOrInvite.Button.Invite': '友だちをさそう',
  'SettingsWindow.title': '設定',
  'SettingsWindow.UserID.copy': 'プレイヤーIDをコピー',
  'SettingsWindow.UserID.copied': 'プレイヤーIDをコピーしました',
  'SettingsWindow.InviteFriends.title': '友だちをさそう',
  'SettingsWindow.InviteFriends.message': 'わたしの島へ遊びに来てね！',

  'RateWindow.title': '楽しんで\nいますか？',
  'RateWindow.text': '%{gameTitle}の感想を、ほかの人にも教えてください！',
  'AboutWindow.title': 'このゲームについて',
  'AboutWindow.text': '%{gameTitle}\nバージョン%{version}',
  'AboutWindow.terms': '利用規約',
  'AboutWindow.privacy': 'プライバシー',
  'TutorialFinishWindow.title': 'やったね！',
  'TutorialFinishWindow.text': 'これで%{gameTitle}の\n遊び方はばっちり。\nあとは自由に！',

  'Activity.PassLevel.title': 'また一歩！',
  'Activity.PassLevel.body1': 'わたしの島がまた大きくなったよ。見に来て！',
  'Activity.PassLevel.body2': '次のレベルに着いたよ。追いつけるかな？',
  'Activity.PassLevel.body3': 'わたしの島には、毎日何か新しいものがあるよ。',
  'Activity.DailyTask.title': '今日の分、おしまい！',
  'Activity.DailyTask.body1': '今日のミッションが全部できたよ。そっちはどう？',
  'Activity.DailyTask.body2': '今日はいい日だった。島へ遊びに来て！',

  DeleteAccount: 'アカウントの削除',
  'DeleteAccountWindow.title': 'アカウントの削除',
  'DeleteAccountWindow.text1': 'アカウントを削除しますか？%{newline}島のものは全部なくなります。',
  'DeleteAccountWindow.text2': 'あと%{days}日は残しておきます。',
  'DeleteAccountWindow.text3': '気が変わったら、それまでに戻ってきてください。',
  'DeleteAccountConfirmationWindow.title': '本当にいいですか？',
  'DeleteAccountConfirmationWindow.text1': '島も、コインも、\n買ったものも全部消えます。',
  'DeleteAccountConfirmationWindow.text2': '%{days}日たつと元に戻せません。',
  'DeleteAccountConfirmationWindow.text3':
    'あと%{days}日は考え直せます。%{newline}ゲームを開けば取り消せます。',
  'DeleteAccountInformationWindow.title': 'アカウントの削除',
  'DeleteAccountInformationWindow.time': 'あと%{days}日',
  'DeleteAccountInformationWindow.text1': 'アカウントは削除されます。%{newline}今遊んでもセーブされません。',
  'DeleteAccountInformationWindow.text2': '「キャンセル」を押せば、%{newline}今の島で続きを遊べます。',
  'DeleteAccountInformationWindow.revoke.apple':
    'Apple IDを使うアプリの一覧から、%{newline}このゲームを外すこともできます。',
  'DeleteAccountRestartWindow.title': '削除しました',
  'DeleteAccountRestartWindow.text1': 'アカウントを削除しました。%{newline}開き直すと最初から遊べます。',
};
