/** The travel book and its worlds. */
export const texts = {
  'TravelBook.title.main': 'Home Island',
  'TravelBook.soon': 'Coming soon',
  'TravelBook.message.welcome': 'A new world waits for you!',
  'TravelBook.message.finished': 'The journey is over. Come and see what it brought!',
  'TravelBook.message.built': 'Your building is ready.',
  'TravelBook.message.energy': 'Your energy is full again.',
};
