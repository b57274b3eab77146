/** The collection of the month. */
export const texts = {
  'SeasonWindow.title.season0': 'Winter Games',
  'SeasonWindow.title.season1': 'Month of Hearts',
  'SeasonWindow.title.season2': 'Spring Flowers',
  'SeasonWindow.title.season3': 'Easter',
  'SeasonWindow.title.season4': 'Garden Party',
  'SeasonWindow.title.season5': 'Camping',
  'SeasonWindow.title.season6': 'Ice Cream Summer',
  'SeasonWindow.title.season7': 'Summer Fair',
  'SeasonWindow.title.season8': 'School Days',
  'SeasonWindow.title.season9': 'Pumpkin Harvest',
  'SeasonWindow.title.season10': 'Cosy Evenings',
  'SeasonWindow.title.season11': 'Christmas Market',
  'SeasonWindow.timer': 'New collection in',
  'SeasonWindow.finished': 'The next collection is on its way',
  'SeasonWindow.description.season': 'Find and merge the things of this month. Each new one brings a reward!',
  'SeasonWindow.taskHeader.button.season': 'Chests',
};
