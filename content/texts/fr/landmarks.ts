/**
 * French wording for monuments and for units that trade three gifts; the donor line takes its
 * signature through the %{code} slot.
 */
export const texts = {
  'Landmark.Replace': 'Changer',
  'MissionNotStarted.ExpeditionPass': 'Il n’y a rien à faire ici pour l’instant.',
  'Units.drrudolf.info': 'Apporte trois cadeaux, et regarde ce que tu reçois\u00a0!',
  'Units.searudolf.info': 'Apporte trois cadeaux, et regarde ce que tu reçois\u00a0!',

  'LandMarkWindow.title': 'Monuments',
  'LandMarkDonorWindow.title': 'Un cadeau pour ton île',
  'LandMarkDonorWindow.description': 'Signé\u00a0: %{code}',
};
