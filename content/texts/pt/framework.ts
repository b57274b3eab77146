/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Quer mesmo sair?',
  Cancel: 'Cancelar',
  Claim: 'Receber',
  Continue: 'Continuar',
  Delete: 'Apagar',
  Exit: 'Sair',
  Finished: 'Concluído',
  Help: 'Ajuda',
  Join: 'Entrar',
  Language: 'Idioma',
  Loading: 'Carregando…',
  Play: 'Jogar',
  PlayOn: 'Continuar',
  RateUs: 'Avaliar',
  SignIn: 'Entrar',
  SoldOut: 'Esgotado',
  done: 'Pronto!',

  dayTimeString: '%{day}d %{hr}h',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Sem rede',
  'ClansCupIcon.noConnectionTip': 'No momento não há conexão.',
  'IconLocked.TextDefault': 'Nível %{levelNo}',
  'IconLocked.TipDefault': 'Abre no nível %{level}',

  // Notices.
  NotEnoughCoins: 'Faltam moedas',
  NotEnoughRubies: 'Faltam rubis',
  NoAdsFound: 'Nenhum vídeo por enquanto. Tente mais tarde!',
  AdsRunning: 'O vídeo já vem',
  RewardAutoClose: 'Fecha sozinho em %{timeout} s',
  SkipButton: 'Pular',
  'TestAdvert.title': 'Anúncio de teste',
  'TestAdvert.text': 'Ninguém pagou por este vídeo.',
  Skip: 'Pular',

  'Window.ClickToClose': 'Toque para continuar',
  'Window.ClickToExit': 'Toque para sair',
  'UseGoldButton.free': 'Grátis',
  'Pagination.text': 'Nível %{levelNo}',

  'NoConnectionWindow.title': 'Sem conexão',
  'NoConnectionWindow.message': 'Não deu certo. Confira sua conexão e tente de novo daqui a pouco.',

  'RestartWindow.Title': 'Tentar de novo',
  'RestartWindow.AnErrorOccured':
    'Alguma coisa deu errado. Sua ilha está a salvo: carregue o jogo de novo para continuar.',
  'RestartWindow.OnError': 'O jogo empacou. Sua ilha está a salvo: carregue o jogo de novo para continuar.',
  'RestartWindow.NotSaved':
    'Alguma coisa deu errado, e o que você fez por último não foi salvo. Carregue o jogo de novo para continuar do último ponto salvo.',
  'RestartWindow.ButtonMessage': 'Recarregar',
  'RestartWindow.NewVersionTitle': 'Atualização',
  'RestartWindow.NewVersionAvailable': 'Há uma nova versão do jogo. Recarregue para continuar jogando!',

  'NewVersionWindow.Title': 'Novidades!',
  'NewVersionWindow.text1': 'Chegou a versão %{version} de %{title}.',
  'NewVersionWindow.text2': 'Atualize o jogo e veja o que mudou na ilha.',

  'ReloadWindow.Title': 'Que bom ver você!',
  'ReloadWindow.YouHaveSavedGame': 'Você tem um jogo salvo. Ele substitui este.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} guarda seu progresso para você continuar de onde parou.',
  'ReloadWindow.UpdateNow': 'Carregar',

  'LocalStorageDisabledWindow.title': 'O progresso não é salvo',
  'LocalStorageDisabledWindow.text1': 'Permita o armazenamento ou libere espaço e carregue o jogo de novo.',
  'LocalStorageDisabledWindow.text2': 'O jogo não consegue guardar nada neste aparelho.',

  'ClientSessionExpired.title': 'Jogo em outro lugar',
  'ClientSessionExpired.message': 'O jogo foi aberto em outro lugar. Carregue de novo para jogar aqui.',

  'ConfirmExitWindow.title': 'Já vai?',
  'ConfirmExitWindow.text': 'Se sair agora, você perde o que ganhou até aqui:',
  'ConfirmExitWindow.message': 'Se sair agora, você perde uma vida.',

  'ConfirmSpeedUpWindow.title': 'Acelerar',
  'ConfirmSpeedUpWindow.text': 'Terminar agora mesmo?',

  'FbConnectWindow.text': 'Entre para guardar seu progresso e jogar em qualquer aparelho!',
  'FbConnectWindow.TryAgain': 'Não deu certo. Tente de novo.',
  'XsollaLogin.text': 'Entre para guardar seu progresso!',
  RestoreProgress: 'Recuperar progresso',
  'RestoreProgress.text': 'Entre com a conta que você usava antes.',
  'RestoreProgress.progressNotFound': 'Não há progresso salvo nesta conta',
  'SocialManager.Initialization': 'Só um momento…',
  'SocialManager.Welcome': 'Que bom ver você, %{userName}!',
  'SocialManager.Connected': 'Você entrou na sua conta',
  'SocialManager.FailedLogging': 'Não foi possível entrar',
  'FBLoginOrInvite.Button.Invite': 'Convidar amigos',
  'SettingsWindow.title': 'Ajustes',
  'SettingsWindow.UserID.copy': 'Copiar meu ID',
  'SettingsWindow.UserID.copied': 'Seu ID foi copiado',
  'SettingsWindow.InviteFriends.title': 'Convidar amigos',
  'SettingsWindow.InviteFriends.message': 'Venha visitar a minha ilha!',

  'RateWindow.title': 'Está gostando?',
  'RateWindow.text': 'Conte aos outros o que você acha de %{gameTitle}!',
  'AboutWindow.title': 'Sobre o jogo',
  'AboutWindow.text': '%{gameTitle}\nVersão %{version}',
  'AboutWindow.terms': 'Termos de uso',
  'AboutWindow.privacy': 'Privacidade',
  'TutorialFinishWindow.title': 'Muito bem!',
  'TutorialFinishWindow.text': 'Agora você sabe jogar %{gameTitle}. O resto é com você!',

  'Activity.PassLevel.title': 'Mais um passo!',
  'Activity.PassLevel.body1': 'Minha ilha cresceu de novo. Venha ver!',
  'Activity.PassLevel.body2': 'Cheguei ao próximo nível. Você me alcança?',
  'Activity.PassLevel.body3': 'Todo dia tem novidade na minha ilha.',
  'Activity.DailyTask.title': 'Tudo feito por hoje!',
  'Activity.DailyTask.body1': 'Terminei minhas tarefas do dia. E você?',
  'Activity.DailyTask.body2': 'O dia foi bom para a minha ilha. Venha visitar!',

  DeleteAccount: 'Apagar conta',
  'DeleteAccountWindow.title': 'Apagar conta',
  'DeleteAccountWindow.text1': 'Quer apagar sua conta?%{newline}Tudo o que está na sua ilha será perdido.',
  'DeleteAccountWindow.text2': 'Por enquanto ela fica guardada. Dias restantes: %{days}',
  'DeleteAccountWindow.text3': 'Se mudar de ideia, volte a tempo.',
  'DeleteAccountConfirmationWindow.title': 'Tem certeza?',
  'DeleteAccountConfirmationWindow.text1': 'Isto apaga sua ilha, suas moedas e tudo o que você comprou.',
  'DeleteAccountConfirmationWindow.text2': 'Dias até tudo sumir para sempre: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Dias para mudar de ideia: %{days}%{newline}Para isso, basta abrir o jogo.',
  'DeleteAccountInformationWindow.title': 'Apagando a conta',
  'DeleteAccountInformationWindow.time': 'Dias restantes: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Sua conta será apagada.%{newline}Nada do que você fizer agora será salvo.',
  'DeleteAccountInformationWindow.text2':
    'Toque em “Cancelar” para ficar com sua ilha%{newline}e continuar jogando.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Você também pode tirar o jogo%{newline}da lista de apps que usam seu ID Apple.',
  'DeleteAccountRestartWindow.title': 'Conta apagada',
  'DeleteAccountRestartWindow.text1':
    'Sua conta foi apagada.%{newline}Feche o jogo e abra de novo para começar do zero.',
};
