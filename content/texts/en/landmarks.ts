/**
 * Supplies the wording around landmarks and two heroes who trade gifts; only the donor line takes
 * a value, through `%{code}`.
 */
export const texts = {
  'Landmark.Replace': 'Change',
  'MissionNotStarted.ExpeditionPass': 'There’s nothing to do here at the moment.',
  'Units.drrudolf.info': 'Bring three gifts, and see what you’ll get for them!',
  'Units.searudolf.info': 'Bring three gifts, and see what you’ll get for them!',

  'LandMarkWindow.title': 'Landmarks',
  'LandMarkDonorWindow.title': 'A gift for your island',
  'LandMarkDonorWindow.description': 'Built by: %{code}',
};
