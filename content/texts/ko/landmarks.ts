export const texts = {
  'Landmark.Replace': '바꾸기',
  'MissionNotStarted.ExpeditionPass': '지금은 여기서 할 일이 없어요.',
  'Units.drrudolf.info': '선물 세 개를 가져와서 무엇으로 바뀌는지 보세요!',
  'Units.searudolf.info': '선물 세 개를 가져와서 무엇으로 바뀌는지 보세요!',

  'LandMarkWindow.title': '명물',
  'LandMarkDonorWindow.title': '섬에 올 선물',
  'LandMarkDonorWindow.description': '만드는 이: %{code}',
};
