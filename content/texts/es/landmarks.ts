/**
 * Spanish wording for monuments and gift trades; `%{code}` must stay exactly as written, since it
 * marks where a value goes.
 */
export const texts = {
  'Landmark.Replace': 'Cambiar',
  'MissionNotStarted.ExpeditionPass': 'Por ahora no hay nada que hacer aquí.',
  'Units.drrudolf.info': '¡Trae tres regalos y mira lo que te dan por ellos!',
  'Units.searudolf.info': '¡Trae tres regalos y mira lo que te dan por ellos!',

  'LandMarkWindow.title': 'Monumentos',
  'LandMarkDonorWindow.title': 'Un regalo para tu isla',
  'LandMarkDonorWindow.description': 'Obra de: %{code}',
};
