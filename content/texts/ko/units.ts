/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': '새 버전에서 온 수수께끼예요. 업데이트하면 알 수 있어요!',

  'RudolfGuideWindow.title': '선물 바꾸기',
  'RudolfGuideWindow.description': '선물을 가져오면 보물로 바꿔 줘요!',
  'RudolfGuideWindow.firstStage': '선물 세 개를 끌어다 놓아요. 좋을수록 값을 더 쳐줘요.',
  'RudolfGuideWindow.secondStage': '조금만 기다려요.',
  'RudolfGuideWindow.thirdStage': '바꾼 보물을 받아요!',
};
