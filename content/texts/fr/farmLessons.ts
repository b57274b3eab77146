/**
 * French lines for two five-step tutorials, one on the farm and one with dragons, plus a hint to
 * enlarge a building first. Steps follow on from each other: the bread started in step 3 leaves
 * the oven in step 4.
 */
export const texts = {
  'Factory.info.upgrade': 'Agrandis d’abord le bâtiment\u00a0!',
  'Tutorial.farm.step1': 'Le blé est mûr. Moissonne-le\u00a0!',
  'Tutorial.farm.step2': 'Un champ vide\u00a0? Sème quelque chose\u00a0!',
  'Tutorial.farm.step3': 'Et maintenant, faisons du pain.',
  'Tutorial.farm.step4': 'Que ça sent bon\u00a0! Sors-le du four.',
  'Tutorial.farm.step5': 'Le roi a faim, et il a des baguettes.',
  'Tutorial.dragonia2.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Encore un petit dragon\u00a0! Fusionne-les.',
  'Tutorial.dragonia2.step2': 'Il aime les fruits. Fusionne les graines\u00a0!',
  'Tutorial.dragonia2.step3': 'C’est mûr. Cueille tout\u00a0!',
  'Tutorial.dragonia2.step4': 'Allez, nourris le dragon.',
  'Tutorial.dragonia2.step5': 'Il t’a donné des baguettes. Chasse la brume\u00a0!',
};
