/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'Tamam',
  AreYouSure: 'Gerçekten çıkmak istiyor musun?',
  Cancel: 'Vazgeç',
  Claim: 'Al',
  Continue: 'Devam',
  Delete: 'Sil',
  Exit: 'Çık',
  Finished: 'Bitti',
  Help: 'Yardım',
  Join: 'Katıl',
  Language: 'Dil',
  Loading: 'Yükleniyor…',
  Play: 'Oyna',
  PlayOn: 'Devam et',
  RateUs: 'Bizi puanla',
  SignIn: 'Giriş yap',
  SoldOut: 'Tükendi',
  done: 'Oldu!',

  dayTimeString: '%{day}g %{hr}sa',
  daysString: '%{day}g',
  hoursMinutesString: '%{hr}sa %{min}dk',
  hoursString: '%{hr}sa',
  minutesString: '%{min}dk',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Ağ yok',
  'ClansCupIcon.noConnectionTip': 'Şu anda bağlantı yok.',
  'IconLocked.TextDefault': 'Seviye %{levelNo}',
  'IconLocked.TipDefault': '%{level}. seviyede açılır',

  // Notices.
  NotEnoughCoins: 'Altının yetmiyor',
  NoAdsFound: 'Şu anda video yok. Biraz sonra yine dene!',
  AdsRunning: 'Video yolda',
  RewardAutoClose: '%{timeout} sn sonra kendiliğinden kapanır',
  SkipButton: 'Atla',
  'TestAdvert.title': 'Deneme reklamı',
  'TestAdvert.text': 'Bu film için kimse para ödemedi.',
  Skip: 'Atla',

  'Window.ClickToClose': 'Devam için dokun',
  'Window.ClickToExit': 'Çıkmak için dokun',
  'UseGoldButton.free': 'Bedava',
  'Pagination.text': 'Seviye %{levelNo}',

  'NoConnectionWindow.title': 'Bağlantı yok',
  'NoConnectionWindow.message': 'Bu sefer olmadı. Bağlantına bir bak, birazdan yine dene.',

  'RestartWindow.Title': 'Yeniden dene',
  'RestartWindow.AnErrorOccured':
    'Bir şeyler ters gitti. Adan güvende: devam etmek için oyunu yeniden yükle.',
  'RestartWindow.OnError': 'Oyun takıldı kaldı. Adan güvende: devam etmek için oyunu yeniden yükle.',
  'RestartWindow.NotSaved':
    'Bir şeyler ters gitti, son adımların da kaydedilemedi. Oyunu yeniden yükle, kayıtlı son yerden devam et.',
  'RestartWindow.ButtonMessage': 'Yenile',
  'RestartWindow.NewVersionTitle': 'Güncelleme',
  'RestartWindow.NewVersionAvailable': 'Oyunun yeni sürümü çıktı. Yükle, oynamaya devam et!',

  'NewVersionWindow.Title': 'Yenilik var!',
  'NewVersionWindow.text1': '%{title} %{version} geldi!',
  'NewVersionWindow.text2': 'Oyunu güncelle, adada neler değişmiş gör.',

  'ReloadWindow.Title': 'Tekrar hoş geldin!',
  'ReloadWindow.YouHaveSavedGame': 'Kayıtlı bir oyunun var.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} ilerlemeni saklar, sen de kaldığın yerden devam edersin.',
  'ReloadWindow.UpdateNow': 'Yükle',

  'LocalStorageDisabledWindow.title': 'İlerleme kaydedilmiyor',
  'LocalStorageDisabledWindow.text1': 'Lütfen izin ver ya da biraz yer aç, sonra oyunu yeniden yükle.',
  'LocalStorageDisabledWindow.text2': 'Oyun bu cihaza hiçbir şey kaydedemiyor.',

  'ClientSessionExpired.title': 'Oyun başka yerde açık',
  'ClientSessionExpired.message': 'Oyun başka bir yerde açıldı. Burada oynamak için yeniden yükle.',

  'ConfirmExitWindow.title': 'Gidiyor musun?',
  'ConfirmExitWindow.text': 'Şimdi çıkarsan şu ana kadar kazandıkların gider:',
  'ConfirmExitWindow.message': 'Şimdi çıkarsan bir can kaybedersin.',

  'ConfirmSpeedUpWindow.title': 'Hızlandır',
  'ConfirmSpeedUpWindow.text': 'Hemen şimdi bitsin mi?',

  'FbConnectWindow.text': 'Giriş yap, ilerlemen saklansın, istediğin cihazda oyna!',
  'FbConnectWindow.TryAgain': 'Olmadı. Lütfen yeniden dene.',
  'XsollaLogin.text': 'Giriş yap, ilerlemen saklansın!',
  RestoreProgress: 'İlerlemeyi geri getir',
  'RestoreProgress.text': 'Daha önce oynadığın hesapla giriş yap.',
  'RestoreProgress.progressNotFound': 'Bu hesapta kayıtlı ilerleme yok',
  'SocialManager.Initialization': 'Bir saniye lütfen…',
  'SocialManager.Welcome': 'Hoş geldin, %{userName}!',
  'SocialManager.Connected': 'Giriş yaptın',
  'SocialManager.FailedLogging': 'Giriş yapılamadı',
  'FBLoginOrInvite.Button.Invite': 'Davet et',
  'SettingsWindow.title': 'Ayarlar',
  'SettingsWindow.UserID.copy': 'Kodumu kopyala',
  'SettingsWindow.UserID.copied': 'Oyuncu kodun kopyalandı',
  'SettingsWindow.InviteFriends.title': 'Arkadaş davet et',
  'SettingsWindow.InviteFriends.message': 'Gel de adacığımı gör!',

  'RateWindow.title': 'Burayı sevdin mi?',
  'RateWindow.text': '%{gameTitle} sence nasıl? Başkalarına da anlat!',
  'AboutWindow.title': 'Oyun hakkında',
  'AboutWindow.text': '%{gameTitle}\nSürüm %{version}',
  'AboutWindow.terms': 'Kullanım koşulları',
  'AboutWindow.privacy': 'Gizlilik',
  'TutorialFinishWindow.title': 'Harika!',
  'TutorialFinishWindow.text': '%{gameTitle} nasıl oynanır, artık biliyorsun. Gerisi sende!',

  'Activity.PassLevel.title': 'Bir adım daha!',
  'Activity.PassLevel.body1': 'Adacığım yine büyüdü. Gel de gör!',
  'Activity.PassLevel.body2': 'Yeni seviyeye çıktım. Bana yetişebilir misin?',
  'Activity.PassLevel.body3': 'Adacığımda her gün yeni bir şey var.',
  'Activity.DailyTask.title': 'Bugünlük bu kadar!',
  'Activity.DailyTask.body1': 'Günlük görevlerimi bitirdim. Ya sen?',
  'Activity.DailyTask.body2': 'Adacığım bugün bereketliydi. Sen de uğra!',

  DeleteAccount: 'Hesabı sil',
  'DeleteAccountWindow.title': 'Hesabı sil',
  'DeleteAccountWindow.text1': 'Hesabını silmek istiyor musun?%{newline}Adandaki her şey kaybolur.',
  'DeleteAccountWindow.text2': 'Şimdilik saklıyoruz. Kalan gün: %{days}',
  'DeleteAccountWindow.text3': 'Fikrini değiştirirsen süre dolmadan dön.',
  'DeleteAccountConfirmationWindow.title': 'Emin misin?',
  'DeleteAccountConfirmationWindow.text1': 'Adan, altınların ve satın aldığın her şey silinecek.',
  'DeleteAccountConfirmationWindow.text2': 'Tamamen silinmesine kalan gün: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Fikrini değiştirmek için kalan gün: %{days}%{newline}Oyunu açman yeter.',
  'DeleteAccountInformationWindow.title': 'Hesap siliniyor',
  'DeleteAccountInformationWindow.time': 'Kalan gün: %{days}',
  'DeleteAccountInformationWindow.text1': 'Hesabın silinecek.%{newline}Şimdi yaptıkların kaydedilmiyor.',
  'DeleteAccountInformationWindow.text2':
    'Adanı korumak ve oynamaya%{newline}devam etmek için “Vazgeç” düğmesine dokun.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Oyunu, Apple kimliğini kullanan%{newline}uygulamalar arasından da çıkarabilirsin.',
  'DeleteAccountRestartWindow.title': 'Hesap silindi',
  'DeleteAccountRestartWindow.text1': 'Hesabın silindi.%{newline}Baştan başlamak için oyunu kapatıp aç.',
};
