/**
 * Leads the player in Polish through the first harvest and the `dragonia2` lessons, one short call
 * to action per step. The order matters, since steps lean on each other: „Wyjmij go” in farm step4
 * means the bread begun in step3.
 */
export const texts = {
  'Factory.info.upgrade': 'Najpierw rozbuduj budynek!',
  'Tutorial.farm.step1': 'Pszenica dojrzała. Skoś ją!',
  'Tutorial.farm.step2': 'Puste pole? Posiej coś!',
  'Tutorial.farm.step3': 'A teraz upieczmy chleb.',
  'Tutorial.farm.step4': 'Ależ pachnie! Wyjmij go.',
  'Tutorial.farm.step5': 'Król jest głodny i ma różdżki.',
  'Tutorial.dragonia2.step1':
    'Im dalej dotrzesz, tym więcej monet i energii przywieziesz do domu! Jeszcze jeden mały smok! Połącz je.',
  'Tutorial.dragonia2.step2': 'Smoki kochają owoce. Połącz nasiona!',
  'Tutorial.dragonia2.step3': 'Są owoce: zerwij je!',
  'Tutorial.dragonia2.step4': 'Teraz nakarm smoka.',
  'Tutorial.dragonia2.step5': 'Masz od niego różdżki. Przegoń mgłę!',
};
