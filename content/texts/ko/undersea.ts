/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': '바닷속 세상',
  'TravelBook.title.undersea2': '깊은 바다',
  'TravelBook.message.keys.undersea': '잠수부들이 요술봉을 찾았어요.',
  'TravelBook.message.keys.undersea2': '잠수부들이 배고프대요.',

  'Units.searuins.stage1.name': '가라앉은 사원',
  'Units.seaworker.stage2.name': '산호 곡괭이',
  'Units.seaworker.stage5.name': '잠수 일꾼',
  'Units.seaenergy.stage1.name': '찌릿찌릿 해파리',
  'Units.seaenergy.stage2.name': '병 속 전기뱀장어',
  'Units.seaenergy.stage3.name': '번개 단지',

  'Undersea.Fog.clear.notEnoughWands':
    '이 거품을 띄우려면 요술봉이 %{wands}개 더 있어야 해요. 잠수부들이 찾아 줘요!',
  'Undersea.Battle.notEnoughWands': '요술봉이 %{wands}개 모자라요. 잠수부들이 찾아 줘요!',
  'Undersea.RudolfGuideWindow.title': '해적 문어',
  'Undersea.RudolfGuideWindow.description': '해적이 좋아할 물건을 받고 보물로 갚아요.',
  'Undersea.RudolfGuideWindow.firstStage': '닻, 타륜, 망원경, 갈고리를 끌어다 줘요.',
  'Undersea.RudolfGuideWindow.secondStage': '다리 여덟 개로 세느라 좀 걸려요.',
  'Undersea.RudolfGuideWindow.thirdStage': '보물에서 내 몫을 챙겨요!',
  'Undersea.ImproverGuideWindow.firstStage': '찾은 물건을 대장간으로 끌어다 놓아요.',
  'Undersea.ImproverGuideWindow.secondStage': '달아오르게 둬요.',
  'Undersea.ImproverGuideWindow.thirdStage': '해적들이 다 부러워할걸요!',
  'Undersea.ExpeditionWandsGuideWindow.title': '바닷속 요술봉',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': '잠수부의 물건을 합쳐요.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': '잠수부를 눌러 요술봉을 받아요.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': '거품을 띄워 보내요!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': '진주 잔치',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': '부지런히 일하면 진주가 생겨요!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': '합치고, 시간이 걸리는 일을 해요.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': '진주 하나마다 순위가 올라요.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '3등까지 선물을 받아요!',
  'Undersea.ExpeditionFeastWindow.title': '진주 잔치',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': '일해서 얻은 진주',
  'Undersea.ExpeditionPassRulesWindow.title': '산호',
  'Undersea.ExpeditionPassRulesWindow.firstStage': '꽃게, 물고기, 누구든 여기 사는 친구를 합쳐요.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': '별을 눌러 모아요.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': '레벨마다 산호에 새 장식이 생겨요!',
  'Undersea.PassWindow.moreItemsToolTip.star': '별을 더 모으면 산호가 여기까지 자라요',

  'Undersea2.ExpeditionWandsGuideWindow.title': '딸기와 요술봉',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': '잠수부의 물건을 합쳐요.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': '잠수부에게 바다딸기를 먹여요.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': '고맙다며 요술봉을 줘요!',
};

/**
 * The speaker shows in the verb endings: the king's lines end in the lofty -오 and -소, the dwarf's
 * in the plain -어 and -봐, so a line given to the other speaker needs new endings too. Numbers are
 * written out as words, with no placeholder: 넷 for the bubble in `undersea.step3`, 다섯 for the one
 * in `undersea2.step5`. They don't follow a change in the price of a bubble and have to be edited
 * by hand. Both first steps open with the same sentence about coins and energy, which `snow.ts`
 * repeats in its polite form.
 */
const lessons = {
  // The king says these, but for the second and third in the deep, which are the dwarf's.
  'TravelBookForce.undersea': '바다 밑에서 유리병 편지가 왔소! 여행 수첩을 펴 보시오!',
  'TravelBookForce.undersea2': '깊은 바다에서 뭔가 빛나오! 여행 수첩을 펴고, 숨을 참으시오!',
  'Tutorial.undersea.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아진다오! 물안경 셋이면 잠수부가 된다오. 합쳐 보시오!',
  'Tutorial.undersea.step2': '왔구려! 바닷속 요술봉을 찾아 준다오. 눌러 보시오!',
  'Tutorial.undersea.step3': '요술봉이 넷! 이 거품을 띄우기에 충분하오.',
  'Tutorial.undersea.step4': '저 모래 언덕에서 뭔가 기어 다니오. 일꾼을 보내시오!',
  'Tutorial.undersea.step5': '다 됐소! 거길 누르되, 집게발을 조심하시오.',
  'Tutorial.undersea.step6': '벌써 숨이 모자라오? 산소통을 채우시오. 이번엔 공짜요!',
  'Tutorial.undersea2.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아진다오! 잠수부들이 돌아왔소! 첫 번째 잠수부의 물건을 합치시오.',
  'Tutorial.undersea2.step2': '다들 배고픈 채로 와. 깊은 바다에도 딸기가 나거든. 합쳐 봐!',
  'Tutorial.undersea2.step3': '딸기 덤불이야. 다 익었어! 톡 눌러 봐.',
  'Tutorial.undersea2.step4': '딸기를 잠수부에게 끌어다 주시오. 요술봉을 줄 거요!',
  'Tutorial.undersea2.step5': '요술봉이 다섯! 첫 거품을 띄워 보내시오.',
};

/**
 * Place names are looked up by key, so a name may be reworded freely while its key, number
 * included, must stay. The last one, 해적 모래톱, uses the same word for pirate as the title 해적 문어 in
 * the guide above; keep the two in step.
 */
const islands = {
  'moneyFogUndersea1.name': '굴조개 모래톱',
  'moneyFogUndersea2.name': '인어 바위',
  'moneyFogUndersea3.name': '진주 정원',
  'moneyFogUndersea4.name': '세이렌 무대',
  'moneyFogUndersea5.name': '불가사리 광장',
  'moneyFogUndersea6.name': '가라앉은 종',
  'moneyFogUndersea7.name': '산호 왕관',
  'moneyFogUndersea8.name': '노을빛 골짜기',
  'moneyFogUndersea9.name': '고래 노래 암초',
  'moneyFogUndersea10.name': '잃어버린 뱃짐',
  'moneyFogUndersea11.name': '선장의 비밀 창고',
  'factory2FogUndersea.name': '해적 모래톱',
};

/**
 * The three groups share no key today, so their order changes nothing; a key added to two of them
 * would take its text from the later one, and the compiler reports no repeat across spreads.
 * Because of the `Record<string, string>` annotation the exact keys are lost from the type: a
 * misspelt key in brackets still compiles as a string and gives undefined at run time. Keys that
 * begin with `Undersea.` or `Undersea2.` must keep that prefix, since it sets them apart from the
 * general wording of the same window.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
