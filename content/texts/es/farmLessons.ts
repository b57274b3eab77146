/**
 * Holds Spanish lesson lines for two places, five numbered steps each, and a reminder to enlarge a
 * building first. Every value is a finished sentence without placeholders, so rewording one
 * touches nothing but its own key.
 */
export const texts = {
  'Factory.info.upgrade': '¡Primero amplía el edificio!',
  'Tutorial.farm.step1': 'El trigo está maduro. ¡Siégalo!',
  'Tutorial.farm.step2': '¿Un campo vacío? ¡Siembra algo!',
  'Tutorial.farm.step3': 'Y ahora, a hornear pan.',
  'Tutorial.farm.step4': '¡Huele de maravilla! Sácalo.',
  'Tutorial.farm.step5': 'El rey tiene hambre. Y tiene varitas.',
  'Tutorial.dragonia2.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! ¡Otro dragoncito! Combínalos.',
  'Tutorial.dragonia2.step2': 'Los dragones adoran la fruta. ¡Combina semillas!',
  'Tutorial.dragonia2.step3': 'Ya da fruta: ¡recógela!',
  'Tutorial.dragonia2.step4': 'Ahora dásela al dragón.',
  'Tutorial.dragonia2.step5': 'Te ha dado varitas. ¡Ahuyenta la niebla!',
};
