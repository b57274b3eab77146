/**
 * Gives the Japanese lines for two lessons, `farm` and `dragonia2`. Steps follow the work itself,
 * from reaping and sowing to baking and taking out, so their numbers must keep that order.
 */
export const texts = {
  'Factory.info.upgrade': 'まず建物を広げよう！',
  'Tutorial.farm.step1': '小麦が実ったわ。刈り取って！',
  'Tutorial.farm.step2': '畑が空いてるの？何かまいて！',
  'Tutorial.farm.step3': 'さあ、パンを焼くわよ。',
  'Tutorial.farm.step4': 'いいにおい！取り出して。',
  'Tutorial.farm.step5': '王さまが腹ぺこなの。しかも、杖を持ってるわ。',
  'Tutorial.dragonia2.step1':
    '遠くへ行くほど、コインとエネルギーのみやげが増えるのだ！ちびドラゴンがもう1ぴき！合わせるのだ！',
  'Tutorial.dragonia2.step2': 'ドラゴンは果物が大好きなの。種を合わせて！',
  'Tutorial.dragonia2.step3': '実がなったわ。つみ取って！',
  'Tutorial.dragonia2.step4': 'さあ、ドラゴンに食べさせるのだ。',
  'Tutorial.dragonia2.step5': '杖をくれたぞ！霧を晴らすのだ！',
};
