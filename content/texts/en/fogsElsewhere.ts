/** On boards of other games of the family. */
export const onlyEnglish = true;

export const texts = {
  'FogBlock.attack': 'Clear',
};
