/**
 * Latvian wording for the great buildings and the gifts towards them; `%{code}` is a placeholder
 * and must stay exactly as written.
 */
export const texts = {
  'Landmark.Replace': 'Mainīt',
  'MissionNotStarted.ExpeditionPass': 'Pašlaik te nav ko darīt.',
  'Units.drrudolf.info': 'Atnes trīs dāvanas un skaties, ko par tām dabūsi!',
  'Units.searudolf.info': 'Atnes trīs dāvanas un skaties, ko par tām dabūsi!',

  'LandMarkWindow.title': 'Dižbūves',
  'LandMarkDonorWindow.title': 'Dāvana tavai salai',
  'LandMarkDonorWindow.description': 'Uzbūvēja: %{code}',
};
