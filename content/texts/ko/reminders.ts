/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['섬이 보고 싶어 해요', '다들 안부를 물어요', '섬은 오늘도 평화로워요'],
  'LocalPushes.LETS_PLAY': [
    '헤이즐이 찻물을 올려놨어요. 와서 한 바퀴 둘러보세요!',
    '못 보던 새싹이 돋았어요. 뭐가 자랐는지 궁금하지 않나요?',
    '해는 떴고, 배는 들어왔고, 모닥불 옆에 자리도 하나 비었어요.',
  ],
  'LocalPushes.LIVES.Title': ['에너지가 가득!', '푹 쉬었어요'],
  'LocalPushes.LIVES': [
    '에너지가 다 돌아왔어요. 어디부터 가 볼까요?',
    '소매를 걷어요! 섬 한쪽을 통째로 바꿀 만큼 힘이 생겼어요.',
  ],
  'LocalPushes.FREE_CHEST.Title': '공짜예요!',
  'LocalPushes.FREE_CHEST': [
    '섬의 가게에 새 선물이 나왔어요.',
    '가게 앞에 공짜 상자가 있어요. 이름표까지 붙어 있네요.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['거둘 때가 됐어요!', '동글동글 다 익었어요'],
  'LocalPushes.FRUIT_RIPE': [
    '덤불마다 열매가 주렁주렁해요. 바구니를 챙겨 오세요!',
    '정원에서 달콤한 냄새가 나요. 다 익었나 봐요!',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': '성에서 온 선물',
  'LocalPushes.CASTLE_PRIZE': [
    '성문이 열렸어요. 선물을 준비해 뒀대요.',
    '성에서 종이 울려요. 선물이 다 됐어요!',
  ],
  'LocalPushes.ORDER_READY.Title': '밥 다 됐어요!',
  'LocalPushes.ORDER_READY': [
    '요리가 나왔어요. 아직 따끈따끈해요.',
    '부엌에서 딸랑딸랑 종이 울려요. 요리가 다 됐대요.',
  ],
  'LocalPushes.TREE_CHOPPED.Title': '다 했어요!',
  'LocalPushes.TREE_CHOPPED': [
    '일꾼이 도끼에 기대 쉬고 있어요. 다음엔 뭘 할까요?',
    '말끔히 치웠어요! 밑에 뭐가 있었는지 보러 오세요.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': '페인트 조심!',
  'LocalPushes.BUILDING_BUILT': [
    '건물이 다 됐어요. 리본은 직접 잘라야죠?',
    '마지막 못까지 박았어요. 새 건물을 보러 오세요!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': '반짝여요!',
  'LocalPushes.MAGIC_PLANT_READY': [
    '마법 식물에 꽃이 피었어요.',
    '마법 식물이 콧노래를 불러요. 따도 된다는 뜻이에요.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': '광산이 열렸어요',
  'LocalPushes.MINI_GAME_PRIZE': '먼지가 가라앉았어요. 오늘은 저 아래 뭐가 있을까요?',
  'LocalPushes.PUMPKIN_RIPE.Title': '가방이 꽉 찼어요!',
  'LocalPushes.PUMPKIN_RIPE': [
    '영웅들이 더는 못 들겠대요. 뭘 찾았는지 보러 오세요!',
    '영웅들이 모을 수 있는 만큼 다 모았어요. 이제 풀어 볼까요?',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': '딸깍!',
  'LocalPushes.UNITLOCK_OPEN': [
    '자물쇠가 풀렸어요. 안에 뭐가 들었을까요?',
    '그 상자가 이제 열렸어요. 제일 먼저 들여다볼래요?',
  ],
  'LocalPushes.EXPEDITION.Title': '집에서 먼 곳',
  'LocalPushes.EXPEDITION': ['여행이 아직 안 끝났어요. 마저 가 볼까요?', '길동무들이 안개 앞에서 기다려요.'],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': '길이 열렸어요',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': '여행지의 일꾼이 일을 마쳤어요. 다음엔 뭘 할까요?',
  'LocalPushes.EXPEDITION_LIVES': '여행에 쓸 에너지가 다 돌아왔어요. 다시 떠나 볼까요?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': '멀리서 온 편지',
  'LocalPushes.EXPEDITION_PERIODIC': [
    '여행지에는 아직 안개에 덮인 땅이 있어요.',
    '길동무들이 발자국을 찾았어요. 어디로 이어질까요?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': '하루에 한 판',
  'LocalPushes.MINI_GAME': [
    '오늘의 작은 놀이가 상품과 함께 기다려요.',
    '잠깐 시간 있나요? 오늘의 놀이가 다시 열렸어요!',
  ],
  'LocalPushes.BONUS_ROUND.Title': '금이 가득한 한 판',
  'LocalPushes.BONUS_ROUND': '보너스 판이 다시 열렸어요.',
  'LocalPushes.LIVES_LOTTERY.Title': '오늘은 운이 좋을까요?',
  'LocalPushes.LIVES_LOTTERY': '에너지 돌림판을 다시 돌릴 수 있어요.',
};
