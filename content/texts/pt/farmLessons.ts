/**
 * Leads the player through two lessons: farm goes from harvest to bread to the king's wands,
 * dragonia2 from merging dragons to feeding one. Each step presumes the previous one is done, so
 * their order carries the meaning.
 */
export const texts = {
  'Factory.info.upgrade': 'Amplie a construção primeiro!',
  'Tutorial.farm.step1': 'O trigo está maduro. Hora de colher!',
  'Tutorial.farm.step2': 'Um campo vazio? Plante alguma coisa!',
  'Tutorial.farm.step3': 'Agora vamos assar um pão.',
  'Tutorial.farm.step4': 'Que cheirinho bom! Tire do forno.',
  'Tutorial.farm.step5': 'O rei está com fome, e ele tem varinhas.',
  'Tutorial.dragonia2.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Mais um dragãozinho! Junte todos.',
  'Tutorial.dragonia2.step2': 'Dragões adoram frutas. Junte as sementes!',
  'Tutorial.dragonia2.step3': 'Deu fruta: pode colher!',
  'Tutorial.dragonia2.step4': 'Agora alimente o dragão.',
  'Tutorial.dragonia2.step5': 'Em troca, ele dá varinhas. Espante a névoa!',
};
