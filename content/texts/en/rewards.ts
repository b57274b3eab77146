/** What the player gets: windows, periods and names of rewards. */
export const texts: Record<string, string> = {
  'UnlimitedLives.10 minutes': '10 minutes',
  'UnlimitedLives.15 minutes': '15 minutes',
  'UnlimitedLives.30 minutes': '30 minutes',
  'UnlimitedLives.45 minutes': '45 minutes',
  'UnlimitedLives.OneHour': '1 hour',
  'UnlimitedLives.TwoHours': '2 hours',
  'UnlimitedLives.ThreeHours': '3 hours',
  'UnlimitedLives.6 hours': '6 hours',
  'UnlimitedLives.12 hours': '12 hours',
  'UnlimitedLives.1 day': '1 day',
  'UnlimitedLives.2 day': '2 days',
  'UnlimitedLives.3 day': '3 days',
  'UnlimitedLives.5 day': '5 days',
  'UnlimitedLives.7 day': '7 days',
  'UnlimitedLives.9 day': '9 days',
  'UnlimitedLives.10 day': '10 days',

  'PassProduct.Title': 'Golden ticket',
  'Shop.growthFund.title': 'Growth fund',
};
