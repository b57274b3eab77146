/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': '여행 수첩',
  'TravelBook.title.main': '우리 섬',
  'TravelBook.title.dragonia': '용의 나라',
  'TravelBook.title.rapunzel': '구름 위 정원',
  'TravelBook.title.rapunzel2': '별들의 탑',
  'TravelBook.soon': '곧 열려요',
  Go: '출발',
  Soon: '준비 중',
  'TravelBook.soonTooltip': '그리로 가는 길은 아직 찾는 중이에요.',
  'TravelBook.current': '지금 여기 있어요',
  'TravelBook.message.welcome': '새로운 세상이 기다려요!',
  'TravelBook.message.finished': '여행이 끝났어요. 작별 인사를 하러 오세요!',
  'TravelBook.message.built': '건물이 다 됐어요.',
  'TravelBook.message.energy': '에너지가 다시 가득 찼어요.',
  'TravelBook.message.keys.dragonia': '용들이 요술봉을 모아 놨어요.',
  'TravelBook.message.keys.rapunzel': '탑에서 누가 기다리고 있어요.',
  'TravelBook.message.keys.rapunzel2': '탑의 기계들이 부품을 기다려요.',
  // The king says these.
  'TravelBookForce.dragonia': '용이 내게 편지를 보냈소! 여행 수첩을 펴고 어서 떠나시오!',
  'TravelBookForce.rapunzel': '구름 위에서 왕자가 도움을 청하오! 여행 수첩을 펴 보시오!',
  'TravelBookForce.rapunzel2':
    '탑에서 켄타우로스가 기계를 고치는데 일손이 모자라다 하오! 여행 수첩을 펴 보시오!',
  'ExpeditionProgressHint.remaining':
    '%{name}: 멀리 갈수록 집에 가져갈 것이 많아진다오! 이제 %{remaining}일 남았소!',
  'ExpeditionProgressHint.completed': '%{name}: 여행이 끝났소. 어서 작별 인사를 하러 오시오!',
  'ExitExpeditionIcon.title': '집으로',
  'ExpeditionFinishWindow.text':
    '참으로 멋진 여행이었소! 여기 모두가 그리워할 거요. 짐은 내가 꾸릴 테니, 이제 집으로 갑시다!',
};

const dragonia = {
  'CustomersWindow.Title': '소원',
  'CustomersWindow.Text.rpprince': '이걸 가져다주시면 후하게 보답하겠습니다!',
  'CustomersWindow.Text.rpthrone': '왕좌에 좋은 걸 바치면 누가 와서 앉을지도 몰라요.',
  'CustomersWindow.Text.rpdoorway': '이게 있으면 문이 조금 더 열려요.',
  'CustomersWindow.Text.rptrolley': '수레에 부품이 하나 모자라요.',
  'CustomersWindow.Text.rpcrane': '기중기에 부품이 하나 모자라요.',
  'CustomersWindow.Text.rppress': '압착기에 부품이 몇 개 모자라요.',
  'CustomersWindow.Text.rptelescope': '렌즈 하나만 더 있으면 별이 보여요!',
  'CustomersWindow.Text.rpcentaur': '재료 좀 주세요! 뚝딱 부품으로 만들어 줄게요.',
  'CustomersWindow.Text.rprapuncust': '저랑 바꾸실래요?',
  'Customer.Ingredients': '원하는 것',
  'Customer.Orders': '답례',
  'Customer.Exchange': '바꾸기',

  // The king says these.
  'Tutorial.dragonia.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아진다오! 알 셋이 꼭 붙어 있고 싶어 하오. 합쳐 주시오!',
  'Tutorial.dragonia.step2': '용이오! 요술봉을 모은다오. 톡 눌러 보시오!',
  'Tutorial.dragonia.step3': '요술봉이 넷! 이 안개를 걷기에 충분하오.',
  'Tutorial.dragonia.step4': '저 안에 목재가 있소. 일꾼을 보내시오!',
  'Tutorial.dragonia.step5': '다 됐소! 거길 눌러 목재를 받으시오.',
  'Tutorial.dragonia.step6': '벌써 숨이 찼구려? 불을 지펴 주시오. 이번엔 공짜요!',
  'Rapunzel.Fog.clear.notEnoughWands':
    '이 안개를 걷으려면 요술봉이 %{wands}개 더 있어야 해요. 이 근처와 다른 안개 밑을 찾아봐요!',
  'Rapunzel.DailyTask.33.Title': '에너지가 드는 일 끝내기',
  'Rapunzel.DailyTask.28.Title': '궤짝과 옷장, 덤불 비우기',
  'Rapunzel.DailyTask.43.Title': '에너지가 드는 물건 만들기',
  'Rapunzel.Quest.build.title': '만들기: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': '공사장이 없으니 연장을 파는 게 나아요!',
  'Dragonia.Fog.clear.notEnoughWands':
    '이 안개를 걷으려면 요술봉이 %{wands}개 더 있어야 해요. 용들이 모아 줘요!',
  'Dragonia.Battle.notEnoughWands': '요술봉이 %{wands}개 모자라요. 용들이 모아 줘요!',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': '용보다 먼저 별을 눌러요!',
  'moneyFogDragonia1.name': '불씨 바위',
  'moneyFogDragonia2.name': '알껍데기 언덕',
  'moneyFogDragonia3.name': '휘파람 바위문',
  'moneyFogDragonia4.name': '등불 벼랑',
  'moneyFogDragonia5.name': '허물벗기 풀밭',
  'moneyFogDragonia6.name': '연기 골짜기',
  'moneyFogDragonia7.name': '용기사 쉼터',
  'moneyFogDragonia8.name': '구리 계단',
  'moneyFogDragonia9.name': '들꽃 둥지',
  'moneyFogDragonia10.name': '천둥 횃대',
  'moneyFogDragonia11.name': '옛 보물 더미',
  'factory2FogDragonia.name': '대장장이 섬',
};

const rapunzel = {
  'Tutorial.rapunzel.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아져요! 누가 저 안에 인형을 두고 갔어요. 열어 보세요!',
  'Tutorial.rapunzel.step2': '다 됐어요! 눌러서 꺼내세요.',
  'Tutorial.rapunzel.step3': '왕자님이 이걸 기다렸어요. 톡 눌러 보세요!',
  'Tutorial.rapunzel2.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아져요! 저 안에서 목소리가 들려요. 열어 보세요!',
  'Tutorial.rapunzel2.step2': '톡 눌러서 누구인지 보세요!',
  'Tutorial.rapunzel2.step3': '저기서도 목소리가 들려요. 거기도 열어 보세요!',
  'Tutorial.rapunzel2.step4': '다시 톡 눌러 보세요.',
  'Tutorial.rapunzel2.step5': '셋을 합쳐 봐. 그럼 깨어날 거야!',
  'moneyFogRapunzel1.name': '이슬방울 뜰',
  'moneyFogRapunzel2.name': '라벤더 모퉁이',
  'moneyFogRapunzel3.name': '해시계 정원',
  'moneyFogRapunzel4.name': '공작새 산책길',
  'moneyFogRapunzel5.name': '은빛 울타리',
};

export const texts = { ...book, ...dragonia, ...rapunzel };
