/**
 * Russian wording for landmark windows and a few unit and pass notices. Only the builder line has
 * a placeholder, `%{code}`, which translations must keep.
 */
export const texts = {
  'Landmark.Replace': 'Сменить',
  'MissionNotStarted.ExpeditionPass': 'Сейчас здесь нечего делать.',
  'Units.drrudolf.info': 'Принесите три подарка и посмотрите, что вам за них дадут!',
  'Units.searudolf.info': 'Принесите три подарка и посмотрите, что вам за них дадут!',

  'LandMarkWindow.title': 'Диковинки',
  'LandMarkDonorWindow.title': 'Подарок острову',
  'LandMarkDonorWindow.description': 'Строитель: %{code}',
};
