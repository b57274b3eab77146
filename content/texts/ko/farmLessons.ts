/** The dwarf says these, and the king the first, the fourth and the fifth among the dragons. */
export const texts = {
  'Factory.info.upgrade': '먼저 건물을 넓히세요!',
  'Tutorial.farm.step1': '밀이 다 익었어. 거두자!',
  'Tutorial.farm.step2': '밭이 비었네? 뭐라도 심어 봐!',
  'Tutorial.farm.step3': '이제 빵을 굽자.',
  'Tutorial.farm.step4': '냄새 끝내준다! 어서 꺼내.',
  'Tutorial.farm.step5': '임금님이 배고프대. 요술봉도 있대!',
  'Tutorial.dragonia2.step1':
    '멀리 갈수록 집에 가져갈 코인과 에너지가 많아진다오! 아기 용이 또 왔구려! 합쳐 보시오.',
  'Tutorial.dragonia2.step2': '용은 과일이라면 사족을 못 써. 씨앗을 합쳐!',
  'Tutorial.dragonia2.step3': '열매가 열렸어. 따자!',
  'Tutorial.dragonia2.step4': '이제 용에게 먹여 주시오.',
  'Tutorial.dragonia2.step5': '용이 요술봉을 주었소! 안개를 걷어 내시오!',
};
