/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Tu veux vraiment partir\u00a0?',
  Cancel: 'Annuler',
  Claim: 'Prendre',
  Continue: 'Continuer',
  Delete: 'Supprimer',
  Exit: 'Quitter',
  Finished: 'Terminé',
  Help: 'Aide',
  Join: 'Rejoindre',
  Language: 'Langue',
  Loading: 'Chargement…',
  Play: 'Jouer',
  PlayOn: 'Continuer',
  RateUs: 'Noter le jeu',
  SignIn: 'Connexion',
  SoldOut: 'Épuisé',
  done: 'Fini\u00a0!',

  dayTimeString: '%{day}j %{hr}h',
  daysString: '%{day}j',
  hoursMinutesString: '%{hr}h %{min}min',
  hoursString: '%{hr}h',
  minutesString: '%{min}min',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Hors ligne',
  'ClansCupIcon.noConnectionTip': 'Il n’y a pas de connexion en ce moment.',
  'IconLocked.TextDefault': 'Niv. %{levelNo}',
  'IconLocked.TipDefault': 'S’ouvre au niveau %{level}',

  // Notices.
  NotEnoughCoins: 'Pas assez de pièces',
  NotEnoughRubies: 'Pas assez de rubis',
  NoAdsFound: 'Pas de vidéo pour l’instant. Réessaie plus tard\u00a0!',
  AdsRunning: 'La vidéo arrive',
  RewardAutoClose: 'Se ferme tout seul dans %{timeout}\u00a0s',
  SkipButton: 'Passer',
  'TestAdvert.title': 'Pub d’essai',
  'TestAdvert.text': 'Personne n’a payé pour ce film.',
  Skip: 'Passer',

  'Window.ClickToClose': 'Touche pour continuer',
  'Window.ClickToExit': 'Touche pour sortir',
  'UseGoldButton.free': 'Gratuit',
  'Pagination.text': 'Niveau %{levelNo}',

  'NoConnectionWindow.title': 'Pas de connexion',
  'NoConnectionWindow.message': 'Ça n’est pas passé. Vérifie ta connexion et réessaie dans un instant.',

  'RestartWindow.Title': 'On recommence',
  'RestartWindow.AnErrorOccured':
    'Quelque chose a mal tourné. Ton île ne risque rien\u00a0: recharge le jeu pour continuer.',
  'RestartWindow.OnError':
    'Le jeu s’est bloqué. Ton île ne risque rien\u00a0: recharge le jeu pour continuer.',
  'RestartWindow.NotSaved':
    'Quelque chose a mal tourné, et tes dernières actions ne sont pas enregistrées. Recharge le jeu pour repartir de la dernière sauvegarde.',
  'RestartWindow.ButtonMessage': 'Recharger',
  'RestartWindow.NewVersionTitle': 'Mise à jour',
  'RestartWindow.NewVersionAvailable':
    'Une nouvelle version du jeu est arrivée. Charge-la pour continuer à jouer\u00a0!',

  'NewVersionWindow.Title': 'Du nouveau\u00a0!',
  'NewVersionWindow.text1': 'La version %{version} de %{title} est arrivée.',
  'NewVersionWindow.text2': 'Mets le jeu à jour pour voir ce qui a changé sur l’île.',

  'ReloadWindow.Title': 'Te revoilà\u00a0!',
  'ReloadWindow.YouHaveSavedGame': 'Tu as une partie enregistrée. Elle remplace celle-ci.',
  'ReloadWindow.WeStoreGames':
    '%{gameTitle} garde ta progression\u00a0: tu peux reprendre là où tu en étais.',
  'ReloadWindow.UpdateNow': 'Charger',

  'LocalStorageDisabledWindow.title': 'Rien n’est enregistré',
  'LocalStorageDisabledWindow.text1':
    'Autorise l’enregistrement, ou fais un peu de place, puis recharge le jeu.',
  'LocalStorageDisabledWindow.text2': 'Le jeu ne peut rien enregistrer sur cet appareil.',

  'ClientSessionExpired.title': 'Tu joues ailleurs',
  'ClientSessionExpired.message': 'Le jeu s’est ouvert à un autre endroit. Recharge-le pour jouer ici.',

  'ConfirmExitWindow.title': 'Partir\u00a0?',
  'ConfirmExitWindow.text': 'Si tu pars maintenant, tu perds tout ce que tu as gagné ici\u00a0:',
  'ConfirmExitWindow.message': 'Si tu pars maintenant, tu perds une vie.',

  'ConfirmSpeedUpWindow.title': 'Accélérer',
  'ConfirmSpeedUpWindow.text': 'On termine tout de suite\u00a0?',

  'FbConnectWindow.text': 'Connecte-toi pour garder ta progression et jouer sur tous tes appareils\u00a0!',
  'FbConnectWindow.TryAgain': 'Ça n’a pas marché. Réessaie.',
  'XsollaLogin.text': 'Connecte-toi pour garder ta progression\u00a0!',
  RestoreProgress: 'Retrouver ta partie',
  'RestoreProgress.text': 'Connecte-toi avec le compte que tu utilisais avant.',
  'RestoreProgress.progressNotFound': 'Aucune partie enregistrée pour ce compte',
  'SocialManager.Initialization': 'Un instant…',
  'SocialManager.Welcome': 'Bienvenue, %{userName}\u00a0!',
  'SocialManager.Connected': 'Connexion réussie',
  'SocialManager.FailedLogging': 'La connexion a échoué',
  'FBLoginOrInvite.Button.Invite': 'Inviter des amis',
  'SettingsWindow.title': 'Réglages',
  'SettingsWindow.UserID.copy': 'Copier l’ID joueur',
  'SettingsWindow.UserID.copied': 'Ton ID joueur est copié',
  'SettingsWindow.InviteFriends.title': 'Inviter des amis',
  'SettingsWindow.InviteFriends.message': 'Viens visiter mon île\u00a0!',

  'RateWindow.title': 'Tu te plais ici\u00a0?',
  'RateWindow.text': 'Dis aux autres ce que tu penses de %{gameTitle}\u00a0!',
  'AboutWindow.title': 'À propos du jeu',
  'AboutWindow.text': '%{gameTitle}\nVersion %{version}',
  'AboutWindow.terms': 'Conditions',
  'AboutWindow.privacy': 'Vie privée',
  'TutorialFinishWindow.title': 'Bravo\u00a0!',
  'TutorialFinishWindow.text': 'Maintenant, tu sais jouer à %{gameTitle}. À toi d’écrire la suite\u00a0!',

  'Activity.PassLevel.title': 'Un pas de plus\u00a0!',
  'Activity.PassLevel.body1': 'Mon île s’est encore agrandie. Viens voir\u00a0!',
  'Activity.PassLevel.body2': 'Me voilà au niveau suivant. Tu me rattrapes\u00a0?',
  'Activity.PassLevel.body3': 'Chaque jour, il y a du nouveau sur mon île.',
  'Activity.DailyTask.title': 'Fini pour aujourd’hui\u00a0!',
  'Activity.DailyTask.body1': 'J’ai terminé mes tâches du jour. Et toi\u00a0?',
  'Activity.DailyTask.body2': 'C’était une belle journée sur mon île. Viens faire un tour\u00a0!',

  DeleteAccount: 'Supprimer le compte',
  'DeleteAccountWindow.title': 'Supprimer le compte',
  'DeleteAccountWindow.text1':
    'Veux-tu supprimer ton compte\u00a0?%{newline}Tout ce qui est sur ton île sera perdu.',
  'DeleteAccountWindow.text2': 'Pour l’instant, on le garde. Jours restants\u00a0: %{days}',
  'DeleteAccountWindow.text3': 'Reviens à temps si tu changes d’avis.',
  'DeleteAccountConfirmationWindow.title': 'Vraiment\u00a0?',
  'DeleteAccountConfirmationWindow.text1': 'Ton île, tes pièces et tous tes achats vont disparaître.',
  'DeleteAccountConfirmationWindow.text2': 'Jours avant l’effacement définitif\u00a0: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Jours pour changer d’avis\u00a0: %{days}%{newline}Il te suffit d’ouvrir le jeu.',
  'DeleteAccountInformationWindow.title': 'Compte en sursis',
  'DeleteAccountInformationWindow.time': 'Jours restants\u00a0: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Ton compte va être supprimé.%{newline}Ce que tu fais maintenant n’est pas enregistré.',
  'DeleteAccountInformationWindow.text2':
    'Touche «\u00a0Annuler\u00a0» pour garder ton île%{newline}et continuer à jouer.',
  'DeleteAccountInformationWindow.revoke.apple':
    'Tu peux aussi retirer le jeu%{newline}des apps qui utilisent ton identifiant Apple.',
  'DeleteAccountRestartWindow.title': 'Compte supprimé',
  'DeleteAccountRestartWindow.text1':
    'Ton compte a été supprimé.%{newline}Ferme le jeu et rouvre-le pour repartir de zéro.',
};
