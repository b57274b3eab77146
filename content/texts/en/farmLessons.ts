export const texts = {
  'Factory.info.upgrade': 'Enlarge the building first!',
  'Tutorial.farm.step1': 'The wheat is ripe. Reap it!',
  'Tutorial.farm.step2': 'An empty field? Sow something!',
  'Tutorial.farm.step3': 'Now let us bake some bread.',
  'Tutorial.farm.step4': 'It smells wonderful! Take it out.',
  'Tutorial.farm.step5': 'The king is hungry, and he has wands.',
  'Tutorial.dragonia2.step1': 'Another little dragon! Merge them.',
  'Tutorial.dragonia2.step2': 'Dragons love fruit. Merge the seeds!',
  'Tutorial.dragonia2.step3': 'It bears fruit: pick it!',
  'Tutorial.dragonia2.step4': 'Now feed the dragon.',
  'Tutorial.dragonia2.step5': 'He has given you wands. Drive the fog away!',
};
