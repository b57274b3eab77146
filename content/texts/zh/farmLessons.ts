/**
 * Chinese sentences for the farm lesson and the second dragon lesson, five steps each, and the
 * hint to extend a building first.
 */
export const texts = {
  'Factory.info.upgrade': '先扩建这座建筑！',
  'Tutorial.farm.step1': '小麦熟了，收割吧！',
  'Tutorial.farm.step2': '地空着？种点什么吧！',
  'Tutorial.farm.step3': '现在来烤面包。',
  'Tutorial.farm.step4': '真香！拿出来吧。',
  'Tutorial.farm.step5': '国王饿了，他有魔杖。',
  'Tutorial.dragonia2.step1': '走得越远，带回家的金币和体力就越多！又来了一条小龙！合成吧。',
  'Tutorial.dragonia2.step2': '龙爱吃水果。合成种子！',
  'Tutorial.dragonia2.step3': '结果子了，摘吧！',
  'Tutorial.dragonia2.step4': '现在去喂龙。',
  'Tutorial.dragonia2.step5': '它给了你魔杖。赶走迷雾吧！',
};
