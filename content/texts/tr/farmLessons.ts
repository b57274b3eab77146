/**
 * Walks the player through farm work in playing order: reap the ripe wheat, sow again, bake,
 * collect the bread, feed the king. The dragonia2 steps run likewise from merging dragons to
 * clearing fog, so each line must stay with its step number.
 */
export const texts = {
  'Factory.info.upgrade': 'Önce binayı büyüt!',
  'Tutorial.farm.step1': 'Buğday olgunlaştı. Biç!',
  'Tutorial.farm.step2': 'Tarla boş mu kaldı? Bir şey ek!',
  'Tutorial.farm.step3': 'Hadi şimdi ekmek pişirelim.',
  'Tutorial.farm.step4': 'Mis gibi koktu! Fırından al.',
  'Tutorial.farm.step5': 'Kral acıkmış, asaları da var.',
  'Tutorial.dragonia2.step1':
    'Ne kadar ileri gidersen, eve o kadar çok altın ve enerji götürürsün! Bir yavru ejderha daha! Birleştir.',
  'Tutorial.dragonia2.step2': 'Ejderhalar meyveye bayılır. Tohumları birleştir!',
  'Tutorial.dragonia2.step3': 'Meyve vermiş: topla!',
  'Tutorial.dragonia2.step4': 'Şimdi ejderhayı besle.',
  'Tutorial.dragonia2.step5': 'Sana asa verdi. Kov şu sisi!',
};
