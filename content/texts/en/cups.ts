/** Cups and leagues of games that are played in levels. It stays English, beside the texts of the levels. */
export const bundle = 'level_game';

export const texts: Record<string, string> = {
  'Cups.daily.force': 'Here players win stars against one another. Take part!',
  'Cups.daily.finished': 'This cup is over',
  'DailyCupRulesWindow.title': 'Cup of the day',
  'DailyCupRulesWindow.description': 'The most stars win!',
  'DailyCupRulesWindow.firstStage': 'Every level that you win is a star.',
  'DailyCupRulesWindow.secondStage': 'Each star takes you higher.',
  'DailyCupRulesWindow.thirdStage': 'The best get presents when the time is over.',
  'DailyCupLeadersWindow.Title': 'The best of all cups',
  InternetConnectionError: 'There is no connection at the moment',
  LeadersLoadFailed: 'The leaders could not be fetched',

  'NewLeagueWindow.Title': 'A new league!',
  'NewLeagueWindow.text': 'You have come up in the world. From now on you play in the %{league}!',
  'LeadersWindow.rank': 'Place',
  'LeadersWindow.rating': 'Level',
  League0: 'Straw League',
  League1: 'Wooden League',
  League2: 'Copper League',
  League3: 'Silver League',
  League4: 'Golden League',
  League5: 'Ruby League',
  League6: 'Sky League',
};
