/**
 * Polish words for the island's wonders and the windows about them, looked up by key, with %{code}
 * left to be filled in when shown.
 */
export const texts = {
  'Landmark.Replace': 'Zmień',
  'MissionNotStarted.ExpeditionPass': 'Chwilowo nie ma tu nic do roboty.',
  'Units.drrudolf.info': 'Przynieś trzy prezenty i zobacz, co za nie dostaniesz!',
  'Units.searudolf.info': 'Przynieś trzy prezenty i zobacz, co za nie dostaniesz!',

  'LandMarkWindow.title': 'Cuda wyspy',
  'LandMarkDonorWindow.title': 'Dar dla twojej wyspy',
  'LandMarkDonorWindow.description': 'Buduje: %{code}',
};
