/** A word with the makers of the game. */
export const texts: Record<string, string> = {
  SupportButton: 'Schreib uns',
  ChatTitle: 'Schreib uns',
  ChatGreetingMessage: 'Hallo! Stimmt etwas nicht, oder hast du eine Idee? Schreib uns, wir lesen alles.',
  'ChatCategory.Select': 'Worum geht es?',
  'ChatCategory.ProblemWithPayment': 'Ein Kauf',
  'ChatCategory.ProblemWithPaymentPlaceholder': 'Was hast du gekauft, und wann?',
  'ChatCategory.QuestionAboutTheRules': 'Wie geht das?',
  'ChatCategory.QuestionAboutTheRulesPlaceholder': 'Was möchtest du wissen?',
  'ChatCategory.ReportABag': 'Etwas ist kaputt',
  'ChatCategory.ReportABagPlaceholder': 'Was hast du getan, und was ist dann passiert?',
  'ChatCategory.AdsProblem': 'Videos',
  'ChatCategory.AdsProblemPlaceholder': 'Was war mit dem Video nicht in Ordnung?',
  'ChatCategory.Suggestions': 'Eine Idee',
  'ChatCategory.SuggestionsPlaceholder': 'Was würde die Insel schöner machen?',
  'ChatCategory.OtherQuestions': 'Etwas anderes',
  'ChatCategory.OtherQuestionsPlaceholder': 'Was hast du auf dem Herzen?',
  ChatConsoleStreamSwitchOn: 'Um dir zu helfen, sehen wir uns jetzt an, was das Spiel sich notiert.',
  ChatConsoleStreamSwitchOff: 'Wir sehen uns nicht mehr an, was das Spiel sich notiert.',
  'LeadersWindow.player': 'Spieler',
  AdminGiftsText: 'Ein Geschenk für dich',
  AdminGiftsHeroes: 'Deine Helden sind gewachsen',
  'AdminSetProgress.Text': 'Möchtest du ab Level %{levelNo} weiterspielen?',
  'AdminRestoreProgress.Text':
    'Hier ist der Spielstand zur Spieler-ID %{userId}. Er ersetzt den auf diesem Gerät.',
  'AdminSetMethaProgress.Text.Unavailable':
    'Dieses Geschenk gehört zu einem anderen Spiel. Bitte schreib uns!',
  ItemsFromCompletedExpedition:
    'Dieses Geschenk war für eine Reise, die schon vorbei ist. Bitte schreib uns!',
};
