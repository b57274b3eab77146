/** Cups and leagues of games that are played in levels. It stays English, beside the texts of the levels. */
export const bundle = 'level_game';

/**
 * The leagues count from 0, so the seventh and last name is League6. The text of NewLeagueWindow
 * already says “in the” before its gap, which is why the names carry no article: with Straw League
 * it reads “you’ll play in the Straw League.” A name that starts with “The” would double it.
 */
export const texts: Record<string, string> = {
  'Cups.daily.force': 'Here players compete for stars. Join in!',
  'Cups.daily.finished': 'This cup is over',
  'DailyCupRulesWindow.title': 'Daily Cup',
  'DailyCupRulesWindow.description': 'Whoever has the most stars wins!',
  'DailyCupRulesWindow.firstStage': 'Every level you win earns a star.',
  'DailyCupRulesWindow.secondStage': 'Every star moves you up.',
  'DailyCupRulesWindow.thirdStage': 'When time’s up, the best get presents.',
  'DailyCupLeadersWindow.Title': 'The best of every cup',
  InternetConnectionError: 'There’s no connection at the moment',
  LeadersLoadFailed: 'The leaders couldn’t be loaded',

  'NewLeagueWindow.Title': 'A new league!',
  'NewLeagueWindow.text': 'You’re moving up! From now on you’ll play in the %{league}.',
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
