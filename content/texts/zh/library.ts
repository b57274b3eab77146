/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': '%{level}级',
  'UnitLibraryIcon.level.max': '%{level}级（满）',
  'Units.unknownHero.title': '这会是谁呢？',
  'Units.unknownHero.details': '有人正往岛上赶。把别人落下的东西合成起来，你们就能见面。',

  'Units.dwarf.describe': '雾来之前她就在这儿，雾来之后她照样开火做饭。给她一顶帽子，菜谱就归你了。',
  'Units.king.describe': '他的王国不大，王冠可不小。他在找一座缺国王的岛，实在没有，有人听他讲笑话也行。',
  'Units.bear.describe': '她跟着蜜蜂走，蜜蜂跟着花走，花正好开在这儿。打开一罐蜂蜜，她就再也不走了。',
  'Units.elf.describe': '她弹得那么轻，连种子都醒过来听。没人见她来过，只听见一阵琴声，然后花就多了。',
  'Units.warlock.describe':
    '一杯茶的工夫，他能把青蛙变成王子，再变回去。他办不到的，是在同一天里找齐帽子、魔杖和书。',
  'Units.troll.describe': '他守着一座桥，可那桥一百年前就塌了。给他一座新的，你会知道他握手有多轻。',
  'Units.knight.describe': '他跟九条龙打过架，每年冬天还给它们挨个寄贺卡。现在他就缺一座马棚像样的城堡。',
  'Units.hunter.describe': '别人读报，他读脚印。谁吃了你的苹果，他一清二楚。他从不告状，不过也得分他一个。',
  'Units.centaur.describe': '他的一半想跟风赛跑，另一半想把书看完。在你的草地上，两样都不耽误。',
  'Units.gnomes.describe': '一个出主意，一个扛梯子，一个说肯定不行。他们凑在一起什么都能修好，除了吵架。',
  'Units.shark.describe': '他上岸买冰淇淋，一买就不想走了。别怕那口牙：他高兴的时候才露出来。',
};
