/**
 * Words the masterpieces, the gift window and the trades for three presents; %{code} must stay
 * intact, because the maker is filled in there.
 */
export const texts = {
  'Landmark.Replace': 'Değiştir',
  'MissionNotStarted.ExpeditionPass': 'Şu anda burada yapacak bir şey yok.',
  'Units.drrudolf.info': 'Üç hediye getir, bakalım karşılığında ne alacaksın!',
  'Units.searudolf.info': 'Üç hediye getir, bakalım karşılığında ne alacaksın!',

  'LandMarkWindow.title': 'Şaheserler',
  'LandMarkDonorWindow.title': 'Adan için bir hediye',
  'LandMarkDonorWindow.description': 'Yapan: %{code}',
};
