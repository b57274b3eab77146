/** What every game of the family says: waiting, leaving, updating, signing in. */
export const texts: Record<string, string> = {
  // Single words, mostly on buttons.
  OK: 'OK',
  AreYouSure: 'Do you really want to leave?',
  Cancel: 'Cancel',
  Claim: 'Claim',
  Continue: 'Continue',
  Delete: 'Delete',
  Exit: 'Exit',
  Finished: 'Finished',
  Help: 'Help',
  Join: 'Join',
  Language: 'Language',
  Loading: 'Loading…',
  Play: 'Play',
  PlayOn: 'Play on',
  RateUs: 'Rate us',
  SignIn: 'Sign in',
  SoldOut: 'Sold out',
  done: 'Done!',

  dayTimeString: '%{day}d %{hr}h',
  daysString: '%{day}d',
  hoursMinutesString: '%{hr}h %{min}m',
  hoursString: '%{hr}h',
  minutesString: '%{min}m',

  // Features that open later.
  'ClansCupIcon.noConnection': 'Offline',
  'ClansCupIcon.noConnectionTip': 'There’s no connection at the moment.',
  'IconLocked.TextDefault': 'Level %{levelNo}',
  'IconLocked.TipDefault': 'Opens at level %{level}',

  // Notices.
  NotEnoughCoins: 'Not enough coins',
  NotEnoughRubies: 'Not enough rubies',
  NoAdsFound: 'No videos right now. Please try again later!',
  AdsRunning: 'The video is on its way',
  RewardAutoClose: 'Closes by itself in %{timeout} s',
  SkipButton: 'Skip',
  'TestAdvert.title': 'Test advert',
  'TestAdvert.text': 'Nobody paid for this film.',
  Skip: 'Skip',

  'Window.ClickToClose': 'Tap to continue',
  'Window.ClickToExit': 'Tap to leave',
  'UseGoldButton.free': 'Free',
  'Pagination.text': 'Level %{levelNo}',

  'NoConnectionWindow.title': 'No connection',
  'NoConnectionWindow.message': 'That didn’t get through. Check your connection and try again in a moment.',

  'RestartWindow.Title': 'Try again',
  'RestartWindow.AnErrorOccured': 'Something went wrong. Your island is safe: reload the game to carry on.',
  'RestartWindow.OnError': 'The game got stuck. Your island is safe: reload the game to carry on.',
  'RestartWindow.NotSaved':
    'Something went wrong, and your latest steps weren’t saved. Reload the game to go on from the last save.',
  'RestartWindow.ButtonMessage': 'Reload',
  'RestartWindow.NewVersionTitle': 'Update',
  'RestartWindow.NewVersionAvailable': 'There’s a new version of the game. Load it to keep playing!',

  'NewVersionWindow.Title': 'Something new!',
  'NewVersionWindow.text1': 'Version %{version} of %{title} is here.',
  'NewVersionWindow.text2': 'Update the game to see what’s changed on the island.',

  'ReloadWindow.Title': 'Welcome back!',
  'ReloadWindow.YouHaveSavedGame': 'You have a saved game. It takes the place of this one.',
  'ReloadWindow.WeStoreGames': '%{gameTitle} saves your progress, so you can carry on where you left off.',
  'ReloadWindow.UpdateNow': 'Load it',

  'LocalStorageDisabledWindow.title': 'Progress isn’t being saved',
  'LocalStorageDisabledWindow.text1': 'Please allow storage or free up some space, then reload the game.',
  'LocalStorageDisabledWindow.text2': 'The game can’t save anything on this device.',

  'ClientSessionExpired.title': 'Playing elsewhere',
  'ClientSessionExpired.message': 'The game has been opened somewhere else. Reload it to play here.',

  'ConfirmExitWindow.title': 'Leave?',
  'ConfirmExitWindow.text': 'If you leave now, you’ll lose everything you’ve won so far:',
  'ConfirmExitWindow.message': 'If you leave now, you’ll lose a life.',

  'ConfirmSpeedUpWindow.title': 'Speed up',
  'ConfirmSpeedUpWindow.text': 'Finish it right now?',

  'FbConnectWindow.text': 'Sign in to keep your progress and play on any device!',
  'FbConnectWindow.TryAgain': 'That didn’t work. Please try again.',
  'XsollaLogin.text': 'Sign in to keep your progress!',
  RestoreProgress: 'Restore progress',
  'RestoreProgress.text': 'Sign in with the account you played with before.',
  'RestoreProgress.progressNotFound': 'There’s no saved progress for this account',
  'SocialManager.Initialization': 'One moment, please…',
  'SocialManager.Welcome': 'Welcome, %{userName}!',
  'SocialManager.Connected': 'You’re signed in',
  'SocialManager.FailedLogging': 'Signing in didn’t work',
  'FBLoginOrInvite.Button.Invite': 'Invite friends',
  'SettingsWindow.title': 'Settings',
  'SettingsWindow.UserID.copy': 'Copy player ID',
  'SettingsWindow.UserID.copied': 'Player ID copied',
  'SettingsWindow.InviteFriends.title': 'Invite friends',
  'SettingsWindow.InviteFriends.message': 'Come and visit my island!',

  'RateWindow.title': 'Having fun?',
  'RateWindow.text': 'Tell others what you think of %{gameTitle}!',
  'AboutWindow.title': 'About the game',
  'AboutWindow.text': '%{gameTitle}\nVersion %{version}',
  'AboutWindow.terms': 'Terms of use',
  'AboutWindow.privacy': 'Privacy',
  'TutorialFinishWindow.title': 'Well done!',
  'TutorialFinishWindow.text': 'Now you know how to play %{gameTitle}. The rest is up to you!',

  'Activity.PassLevel.title': 'Another step!',
  'Activity.PassLevel.body1': 'My island has grown again. Come and see!',
  'Activity.PassLevel.body2': 'I’ve reached the next level. Can you catch up with me?',
  'Activity.PassLevel.body3': 'There’s something new on my island every day.',
  'Activity.DailyTask.title': 'All done for today!',
  'Activity.DailyTask.body1': 'I’ve finished my daily tasks. How about you?',
  'Activity.DailyTask.body2': 'It was a good day on my island. Come and visit!',

  DeleteAccount: 'Delete account',
  'DeleteAccountWindow.title': 'Delete account',
  'DeleteAccountWindow.text1':
    'Do you want to delete your account?%{newline}Everything on your island will be lost.',
  'DeleteAccountWindow.text2': 'We’ll keep it for now.\nDays left: %{days}',
  'DeleteAccountWindow.text3': 'If you change your mind, come back before then.',
  'DeleteAccountConfirmationWindow.title': 'Are you sure?',
  'DeleteAccountConfirmationWindow.text1':
    'This deletes your island, your coins and everything you’ve bought.',
  'DeleteAccountConfirmationWindow.text2': 'Days until they’re gone for good: %{days}',
  'DeleteAccountConfirmationWindow.text3':
    'Days to change your mind: %{days}%{newline}Open the game to do so.',
  'DeleteAccountInformationWindow.title': 'Account deletion',
  'DeleteAccountInformationWindow.time': 'Days left: %{days}',
  'DeleteAccountInformationWindow.text1':
    'Your account will be deleted.%{newline}Nothing you do now is saved.',
  'DeleteAccountInformationWindow.text2': 'Tap “Cancel” to keep it%{newline}and carry on playing.',
  'DeleteAccountInformationWindow.revoke.apple':
    'You can also remove the game%{newline}from the apps using your Apple ID.',
  'DeleteAccountRestartWindow.title': 'Account deleted',
  'DeleteAccountRestartWindow.text1':
    'Your account was deleted.%{newline}Close the game and reopen it to start afresh.',
};
