export const texts = {
  'Landmark.Replace': 'Change',
  'MissionNotStarted.ExpeditionPass': 'There is nothing to do here at the moment.',
  'Units.xmrudolf.info': 'Bring three gifts, and see what you get for them!',
  'Units.drrudolf.info': 'Bring three gifts, and see what you get for them!',
  'Units.searudolf.info': 'Bring three gifts, and see what you get for them!',
};
