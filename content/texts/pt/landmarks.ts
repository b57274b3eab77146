/**
 * Words for landmarks and their donors, plus one sentence about three presents that two units
 * share and that must be changed twice.
 */
export const texts = {
  'Landmark.Replace': 'Trocar',
  'MissionNotStarted.ExpeditionPass': 'Por enquanto não há nada para fazer aqui.',
  'Units.drrudolf.info': 'Traga três presentes e veja o que ganha por eles!',
  'Units.searudolf.info': 'Traga três presentes e veja o que ganha por eles!',

  'LandMarkWindow.title': 'Monumentos',
  'LandMarkDonorWindow.title': 'Presente para a ilha',
  'LandMarkDonorWindow.description': 'Obra de: %{code}',
};
