/**
 * Teaches, in Latvian, the round of a farm from harvest and sowing through baking to the hungry
 * king who has wands, and then the feeding of dragons, whose wands drive the fog away.
 */
export const texts = {
  'Factory.info.upgrade': 'Vispirms paplašini ēku!',
  'Tutorial.farm.step1': 'Kvieši ir gatavi. Novāc tos!',
  'Tutorial.farm.step2': 'Tukšs lauks? Iesēj kaut ko!',
  'Tutorial.farm.step3': 'Nu izcepsim maizi.',
  'Tutorial.farm.step4': 'Kas par smaržu! Ņem ārā.',
  'Tutorial.farm.step5': 'Karalis ir izsalcis, un viņam ir nūjiņas.',
  'Tutorial.dragonia2.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Vēl viens pūķēns! Apvieno tos.',
  'Tutorial.dragonia2.step2': 'Pūķi dievina augļus. Apvieno sēklas!',
  'Tutorial.dragonia2.step3': 'Ir augļi: plūc!',
  'Tutorial.dragonia2.step4': 'Tagad pabaro pūķi.',
  'Tutorial.dragonia2.step5': 'Viņš tev iedeva nūjiņas. Dzen miglu prom!',
};
