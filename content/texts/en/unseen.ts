/** No journey leads to the second land of the dragons yet. */
export const onlyEnglish = true;

export const texts = {
  'Dragonia2.Fog.clear.notEnoughWands':
    'Wands still needed to lift this fog: %{wands}. Your dragons gather them!',
  'Dragonia2.Battle.notEnoughWands': 'Wands still needed: %{wands}. Your dragons gather them!',
};
