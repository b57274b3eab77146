/**
 * Wording for swapping, earning and crediting landmarks. `%{code}` follows a colon, so the
 * sentence around it needs no agreement.
 */
export const texts = {
  'Landmark.Replace': 'Cambia',
  'MissionNotStarted.ExpeditionPass': 'Per ora qui non c’è niente da fare.',
  'Units.drrudolf.info': 'Porta tre regali, e guarda che cosa ricevi in cambio!',
  'Units.searudolf.info': 'Porta tre regali, e guarda che cosa ricevi in cambio!',

  'LandMarkWindow.title': 'Monumenti',
  'LandMarkDonorWindow.title': 'Un dono per l’isola',
  'LandMarkDonorWindow.description': 'Opera di: %{code}',
};
