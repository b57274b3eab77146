/**
 * Teaches two five-step rounds, from ripe wheat to the hungry king and from a second dragon to
 * cleared fog. `Tutorial.dragonia2.step1` repeats the opening sentence of the other expedition
 * lessons, so reword them together.
 */
export const texts = {
  'Factory.info.upgrade': 'Prima ingrandisci l’edificio!',
  'Tutorial.farm.step1': 'Il grano è maturo. Mietilo!',
  'Tutorial.farm.step2': 'Un campo vuoto? Semina qualcosa!',
  'Tutorial.farm.step3': 'E ora facciamo il pane.',
  'Tutorial.farm.step4': 'Che profumino! Sfornalo.',
  'Tutorial.farm.step5': 'Il re ha fame, e ha delle bacchette.',
  'Tutorial.dragonia2.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Un altro draghetto! Uniscili.',
  'Tutorial.dragonia2.step2': 'I draghi adorano la frutta. Unisci i semi!',
  'Tutorial.dragonia2.step3': 'Ha fatto i frutti: coglili!',
  'Tutorial.dragonia2.step4': 'Ora dai da mangiare al drago.',
  'Tutorial.dragonia2.step5': 'Ti ha dato delle bacchette. Via la nebbia!',
};
