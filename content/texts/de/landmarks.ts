/**
 * German wording around landmarks, with two hints on trading three gifts; only the donor line
 * carries a placeholder, %{code}, which translations must keep.
 */
export const texts = {
  'Landmark.Replace': 'Wechseln',
  'MissionNotStarted.ExpeditionPass': 'Hier gibt es gerade nichts zu tun.',
  'Units.drrudolf.info': 'Bring drei Geschenke und schau, was du dafür bekommst!',
  'Units.searudolf.info': 'Bring drei Geschenke und schau, was du dafür bekommst!',

  'LandMarkWindow.title': 'Wahrzeichen',
  'LandMarkDonorWindow.title': 'Ein Geschenk für dich',
  'LandMarkDonorWindow.description': 'Erbaut von: %{code}',
};
