/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': '레벨 %{level}',
  'UnitLibraryIcon.level.max': '레벨 %{level} (최고)',
  'Units.unknownHero.title': '누구일까요?',
  'Units.unknownHero.details':
    '누군가 섬으로 오고 있어요. 다른 영웅들이 두고 간 물건을 합치다 보면 만나게 될 거예요.',

  'Units.dwarf.describe':
    '안개가 오기 전부터 여기 살았고, 안개가 낀 동안에도 내내 요리를 했어요. 모자를 찾아 주면 요리법도 나눠 줄 거예요.',
  'Units.king.describe':
    '왕국은 작았지만 왕관은 커요. 임금이 필요한 섬을 찾는대요. 안 되면 농담에 웃어 줄 사람이라도요.',
  'Units.bear.describe':
    '곰은 벌을 따라가고, 벌은 꽃을 따라가고, 꽃은 여기 피어요. 꿀단지 뚜껑만 열어 두면 아예 눌러살 거예요.',
  'Units.elf.describe':
    '연주가 어찌나 부드러운지 씨앗들이 깨어나 귀를 기울여요. 오는 걸 본 사람은 없어요. 음악이 들리더니 어느새 꽃이 늘었을 뿐이죠.',
  'Units.warlock.describe':
    '차가 식기 전에 개구리를 왕자로 바꿨다가 되돌려 놓아요. 못 하는 건 딱 하나, 모자와 지팡이와 책을 같은 날 찾는 일이에요.',
  'Units.troll.describe':
    '백 년 전에 무너진 다리를 아직도 지켜요. 새 다리를 놓아 주면 얼마나 살며시 손을 잡는지 알게 될 거예요.',
  'Units.knight.describe':
    '용 아홉 마리와 싸웠고, 해마다 그 아홉 마리에게 연하장을 보내요. 이제 좋은 마구간이 딸린 성만 있으면 된대요.',
  'Units.hunter.describe':
    '남들이 신문 읽듯 발자국을 읽어서, 누가 사과를 먹었는지 다 알아요. 절대 이르지는 않아요. 사과 하나만 주면요.',
  'Units.centaur.describe':
    '반은 바람과 달리기를 하고 싶고, 반은 읽던 책을 마저 읽고 싶대요. 이 섬 풀밭에서라면 둘 다 할 수 있어요.',
  'Units.gnomes.describe':
    '하나는 좋은 수가 있고, 하나는 사다리가 있고, 하나는 절대 안 될 거라고 해요. 함께라면 못 고치는 게 없어요. 자기들 말다툼만 빼고요.',
  'Units.shark.describe':
    '아이스크림 하나 먹으러 뭍에 올라왔다가 그만 정이 들었어요. 이빨은 걱정 마세요. 기분 좋을 때만 보여 주거든요.',
};
