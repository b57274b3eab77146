/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': '孩子这么多！有礼物能装上我的雪橇吗？',
  'CustomersWindow.Text.xmgnome': '把这些带给我，就送你一个新零件！',
  'CustomersWindow.Text.xmplane': '少个零件，\n地精会做！',
  'CustomersWindow.Text.xmlamberjack': '给我点好东西，我就给你锯木板！',
  'CustomersWindow.Text.xmbridge': '要木板，还要送工人的礼物。有了这些，桥就会变长！',

  'Tutorial.story_xmcookie_0.step1': '走得越远，带回家的金币和体力就越多！这些箱子里装满玩具。派工人去！',
  'Tutorial.story_xmcookie_0.step2': '三个模具做一个姜饼人。合成吧！',
  'Tutorial.story_xmcookie_1.step1': '四根魔杖！把这些雪云吹走。',

  'Quest.find.title': '找到：%{name}',

  'moneyFogXmas1.name': '热可可角',
  'moneyFogXmas2.name': '雪球山',
  'moneyFogXmas3.name': '暖暖火炉',
  'moneyFogXmas4.name': '雪橇铃角',
  'moneyFogXmas5.name': '蜡烛岛',
  'moneyFogXmas6.name': '溜冰湖',
  'moneyFogXmas7.name': '手套岩',
  'moneyFogXmas8.name': '北极光',
  'moneyFogXmas9.name': '糖霜峰',
  'moneyFogXmas10.name': '肉桂湾',
  'moneyFogXmas11.name': '灯笼岛',
  'moneyFogXmas12.name': '雪女王的花园',
  'factory2FogXmas.name': '鲁道夫的鹿棚',
};
