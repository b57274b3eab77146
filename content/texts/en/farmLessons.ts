/**
 * Supplies the English lines for two step-by-step lessons, one on the farm and one on `dragonia2`,
 * plus a hint to enlarge a building. Step numbers follow the order of play, and no line takes a
 * value.
 */
export const texts = {
  'Factory.info.upgrade': 'Enlarge the building first!',
  'Tutorial.farm.step1': 'The wheat’s ripe. Reap it!',
  'Tutorial.farm.step2': 'An empty field? Sow something!',
  'Tutorial.farm.step3': 'Now let’s bake some bread.',
  'Tutorial.farm.step4': 'It smells wonderful! Take it out.',
  'Tutorial.farm.step5': 'The king’s hungry, and he’s got wands.',
  'Tutorial.dragonia2.step1':
    'The further you get, the more coins and energy you’ll bring home! Another little dragon! Merge them.',
  'Tutorial.dragonia2.step2': 'Dragons love fruit. Merge the seeds!',
  'Tutorial.dragonia2.step3': 'There’s fruit on it. Pick it!',
  'Tutorial.dragonia2.step4': 'Now feed the dragon.',
  'Tutorial.dragonia2.step5': 'He’s given you wands. Drive the fog away!',
};
