/** Of rivals behind whom there is no real player: more than any feast has. */
export const RIVAL_NAMES = [
  ...['Amara', 'Bruno', 'Chiara', 'Dmitri', 'Elif', 'Finn', 'Grace', 'Hugo', 'Ines', 'Jonas'],
  ...['Kaya', 'Leon', 'Mila', 'Noah', 'Olga', 'Pablo', 'Quinn', 'Rosa', 'Sven', 'Tomoko'],
  ...['Uma', 'Victor', 'Wanda', 'Xaver', 'Yara', 'Zoe', 'Anton', 'Bella', 'Carlos', 'Daria'],
  ...['Emil', 'Fatima', 'Gustav', 'Hana', 'Igor', 'Julia', 'Karim', 'Lotte', 'Mateo', 'Nina'],
];
