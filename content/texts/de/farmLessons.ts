/**
 * German lines for two guided lessons, one on the farm and one with the little dragon, plus a hint
 * to upgrade the building first. Each step has its own key, so the number in the key, not its
 * place here, carries the order.
 */
export const texts = {
  'Factory.info.upgrade': 'Bau erst das Gebäude aus!',
  'Tutorial.farm.step1': 'Der Weizen ist reif. Ernte ihn!',
  'Tutorial.farm.step2': 'Ein leeres Feld? Säe etwas!',
  'Tutorial.farm.step3': 'Und jetzt backen wir Brot.',
  'Tutorial.farm.step4': 'Wie das duftet! Hol es heraus.',
  'Tutorial.farm.step5': 'Der König hat Hunger, und er hat Zauberstäbe.',
  'Tutorial.dragonia2.step1':
    'Je weiter du kommst, desto mehr Münzen und Energie bringst du heim! Noch ein kleiner Drache! Verbinde sie.',
  'Tutorial.dragonia2.step2': 'Drachen lieben Obst. Verbinde die Samen!',
  'Tutorial.dragonia2.step3': 'Es trägt Früchte: Pflück sie!',
  'Tutorial.dragonia2.step4': 'Jetzt füttere den Drachen.',
  'Tutorial.dragonia2.step5': 'Er hat dir Zauberstäbe geschenkt. Vertreib den Nebel!',
};
