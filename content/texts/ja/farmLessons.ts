export const texts = {
  'Factory.info.upgrade': 'まず建物を広げよう！',
  'Tutorial.farm.step1': '小麦が実った。刈り取ろう！',
  'Tutorial.farm.step2': '畑が空いてる？何かまこう！',
  'Tutorial.farm.step3': 'さあ、パンを焼こう。',
  'Tutorial.farm.step4': 'いいにおい！取り出そう。',
  'Tutorial.farm.step5': '王さまは腹ぺこ。しかも杖を持ってる。',
  'Tutorial.dragonia2.step1': 'ちびドラゴンがもう1ぴき！合わせよう。',
  'Tutorial.dragonia2.step2': 'ドラゴンは果物が大好き。種を合わせよう！',
  'Tutorial.dragonia2.step3': '実がなった。つみ取ろう！',
  'Tutorial.dragonia2.step4': 'さあ、ドラゴンに食べさせよう。',
  'Tutorial.dragonia2.step5': '杖をくれた！霧を晴らそう！',
};
