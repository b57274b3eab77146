/**
 * Labels the swapping and crediting of landmarks, where %{code} stands for the builder, and adds
 * hints for two gift-trading units.
 */
export const texts = {
  'Landmark.Replace': 'Wisselen',
  'MissionNotStarted.ExpeditionPass': 'Hier is op dit moment niets te doen.',
  'Units.drrudolf.info': 'Breng drie cadeaus en kijk wat je ervoor krijgt!',
  'Units.searudolf.info': 'Breng drie cadeaus en kijk wat je ervoor krijgt!',

  'LandMarkWindow.title': 'Pronkstukken',
  'LandMarkDonorWindow.title': 'Cadeau voor je eiland',
  'LandMarkDonorWindow.description': 'Gebouwd door: %{code}',
};
