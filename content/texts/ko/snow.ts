/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': '아이들이 정말 많아요! 썰매에 실을 선물 있어요?',
  'CustomersWindow.Text.xmgnome': '이걸 가져오면 새 부품을 줄게!',
  'CustomersWindow.Text.xmplane': '부품이 하나 모자라요. 땅요정이 만들어 줘요!',
  'CustomersWindow.Text.xmlamberjack': '좋은 걸 주면 널빤지를 켜 주지!',
  'CustomersWindow.Text.xmbridge': '널빤지와 일꾼들 선물만 있으면 다리가 쑥쑥 자라요.',

  'Tutorial.story_xmcookie_0.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아져요! 이 상자들엔 장난감이 가득해요. 일꾼을 보내세요!',
  'Tutorial.story_xmcookie_0.step2': '쿠키 틀 셋이면 생강쿠키맨이 돼. 합쳐 봐!',
  'Tutorial.story_xmcookie_1.step1': '요술봉이 넷! 이 눈구름을 후 불어 버려.',

  'Quest.find.title': '찾기: %{name}',

  'moneyFogXmas1.name': '코코아 모퉁이',
  'moneyFogXmas2.name': '눈덩이 언덕',
  'moneyFogXmas3.name': '따뜻한 난로',
  'moneyFogXmas4.name': '썰매 방울 언덕',
  'moneyFogXmas5.name': '촛불 섬',
  'moneyFogXmas6.name': '스케이트 연못',
  'moneyFogXmas7.name': '장갑 바위',
  'moneyFogXmas8.name': '오로라',
  'moneyFogXmas9.name': '설탕 봉우리',
  'moneyFogXmas10.name': '계피 바닷가',
  'moneyFogXmas11.name': '등불 섬',
  'moneyFogXmas12.name': '눈의 여왕의 정원',
  'factory2FogXmas.name': '루돌프의 마구간',
};
