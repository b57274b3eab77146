/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': '명물',
  'LandmarkGuideWindow.description': '먼 곳의 영웅들이 멋진 걸 남기고 가요.',
  'LandmarkGuideWindow.firstStage': '여행지에서 영웅을 완성해요.',
  'LandmarkGuideWindow.secondStage': '보답으로 명물을 받아요!',
  'LandmarkGuideWindow.thirdStage': '섬에서 명물 자리를 누르면 바꿀 수 있어요.',

  'rpprince_guide_window.title': '재료',
  'rpprince_guide_window.description': '여기 이걸 바라는 사람이 있어요.',
  'rpprince_guide_window.firstStage': '완성될 때까지 합쳐요.',
  'rpprince_guide_window.secondStage': '찾는 사람을 누르고 “바꾸기”를 눌러요.',
  'rpprince_guide_window.thirdStage': '대신 받은 걸 합쳐요!',

  'rpthrone_guide_window.title': '왕좌에 바칠 선물',
  'rpthrone_guide_window.description': '왕좌가 아주 좋아해요.',
  'rpthrone_guide_window.firstStage': '완성될 때까지 합쳐요.',
  'rpthrone_guide_window.secondStage': '왕좌를 누르고 “바꾸기”를 눌러요.',
  'rpthrone_guide_window.thirdStage': '조금씩 누군가가 깨어나요!',

  'ImproverGuideWindow.description': '넣은 선물이 더 좋아져서 나와요.',
  'ImproverGuideWindow.firstStage': '선물을 여기로 끌어다 놓아요.',
  'ImproverGuideWindow.secondStage': '조금만 기다려요.',
  'ImproverGuideWindow.thirdStage': '쑥 자랐어요!',

  'PortalGuideWindow.description': '집으로 가는 지름길이에요.',
  'PortalGuideWindow.firstStage': '수정이나 건축 장인을 여기로 끌어다 놓아요.',
  'PortalGuideWindow.secondStage': '우리 섬에서 기다리고 있어요.',
  'PortalGuideWindow.thirdStage': '문은 내일 다시 열려요.',

  'ExpeditionWandsGuideWindow.title': '요술봉',
  'ExpeditionWandsGuideWindow.description': '여기서는 영웅들이 마법을 모아요.',
  'ExpeditionWandsGuideWindow.firstStage': '영웅을 합쳐요.',
  'ExpeditionWandsGuideWindow.secondStage': '영웅을 눌러 요술봉을 받아요.',
  'ExpeditionWandsGuideWindow.thirdStage': '안개를 걷어 내요!',

  'ExpeditionPassRulesWindow.title': '패스',
  'ExpeditionPassRulesWindow.description': '별 하나하나가 중요해요.',
  'ExpeditionPassRulesWindow.firstStage': '합치고 지어요.',
  'ExpeditionPassRulesWindow.secondStage': '별을 눌러 모아요.',
  'ExpeditionPassRulesWindow.thirdStage': '레벨마다 보상이 있어요!',

  'PassRulesWindow.title': '패스',
  'PassRulesWindow.description': '지으면 지을수록 보상이 쌓여요.',
  'PassRulesWindow.firstStage': '일꾼에게 건물을 맡겨요.',
  'PassRulesWindow.secondStage': '별을 눌러 모아요.',
  'PassRulesWindow.thirdStage': '레벨마다 보상이 있어요!',

  'SalePassRulesWindow.title': '패스',
  'SalePassRulesWindow.description': '장을 보면 수정이 생겨요.',
  'SalePassRulesWindow.firstStage': '이 가게에서 물건을 사요.',
  'SalePassRulesWindow.secondStage': '수정을 눌러 모아요.',
  'SalePassRulesWindow.thirdStage': '레벨마다 보상이 있어요!',

  'KrakenFeastGuideWindow.title': '크라켄 잔치',
  'KrakenFeastGuideWindow.description': '누가 가장 많이 쫓아낼까요?',
  'KrakenFeastGuideWindow.firstStage': '크라켄을 눌러 요술봉을 써요.',
  'KrakenFeastGuideWindow.secondStage': '쫓아낼 때마다 순위가 올라요.',
  'KrakenFeastGuideWindow.thirdStage': '3등까지 선물을 받아요!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': '일꾼 잔치',
  'FeastMissionRulesWindow.ExpeditionFeast.description': '부지런히 일하면 점수가 생겨요!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': '합치고, 시간이 걸리는 일을 해요.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': '점수 하나마다 순위가 올라요.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '3등까지 선물을 받아요!',
};
