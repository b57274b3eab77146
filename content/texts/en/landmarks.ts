export const texts = {
  'Landmark.Replace': 'Change',
  'MissionNotStarted.ExpeditionPass': 'There is nothing to do here at the moment.',
  'Units.xmrudolf.info': 'Bring three gifts, and see what you get for them!',
  'Units.drrudolf.info': 'Bring three gifts, and see what you get for them!',
  'Units.searudolf.info': 'Bring three gifts, and see what you get for them!',

  'LandMarkWindow.title': 'Landmarks',
  'LandMarkDonorWindow.title': 'A gift for your island',
  'LandMarkDonorWindow.description': 'Built by: %{code}',
};
