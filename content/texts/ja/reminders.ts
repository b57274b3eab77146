/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': ['島がさびしがっています', 'みんなが会いたがっています', '静かな島の一日'],
  'LocalPushes.LETS_PLAY': [
    'ヘーゼルがお茶をいれました。ちょっと寄っていきませんか？',
    'お留守の間に、何か新しいものが育ちました。見てみますか？',
    'いい天気で、船も戻りました。たき火のそばが空いていますよ。',
  ],
  'LocalPushes.LIVES.Title': ['エネルギー満タン！', 'よく休みました'],
  'LocalPushes.LIVES': [
    'エネルギーが全部戻りました。まずはどこへ行きましょう？',
    'さあ、うでまくり！島の新しい場所へ行けるだけのエネルギーがあります。',
  ],
  'LocalPushes.FREE_CHEST.Title': 'お店からのサービス！',
  'LocalPushes.FREE_CHEST': [
    'お店に新しいプレゼントが届きました。',
    '無料の宝箱が、名前を書いて取り置きしてあります。',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['収穫の時間！', '食べごろです'],
  'LocalPushes.FRUIT_RIPE': [
    '庭は果物でいっぱい。かごを持ってきてください！',
    '庭から、あまいにおいがします。実りました！',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'お城からプレゼント',
  'LocalPushes.CASTLE_PRIZE': [
    '門が開いています。お城からお届けものです。',
    'お城の鐘が鳴っています。プレゼントができました！',
  ],
  'LocalPushes.ORDER_READY.Title': 'ごはんですよ！',
  'LocalPushes.ORDER_READY': [
    '料理ができました。まだほかほかです。',
    '料理人が小さな鐘を鳴らしています。できあがりです！',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'できました！',
  'LocalPushes.TREE_CHOPPED': [
    '職人がおのに寄りかかっています。次は何をしてもらいましょう？',
    'きれいに片づきました！下に何があったか、見に来てください。',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'ペンキぬりたて',
  'LocalPushes.BUILDING_BUILT': [
    '建物が完成しました。リボンを切ってもらえますか？',
    '最後のくぎを打ちました。新しい建物を見に来てください！',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': '光っています！',
  'LocalPushes.MAGIC_PLANT_READY': [
    '魔法の植物が花を咲かせました。',
    '魔法の植物が鼻歌を歌っています。つみごろですよ。',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': '鉱山が開きました',
  'LocalPushes.MINI_GAME_PRIZE': 'ほこりが落ち着きました。今日は底に何があるでしょう？',
  'LocalPushes.PUMPKIN_RIPE.Title': 'かばんがパンパン！',
  'LocalPushes.PUMPKIN_RIPE': [
    '仲間はもう持ちきれません。何を見つけたか、見に来てください！',
    '仲間が集められるだけ集めました。荷ほどきの時間です！',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'カチッ！',
  'LocalPushes.UNITLOCK_OPEN': [
    'かぎが開きました。中身は何でしょう？',
    'あの宝箱が開きました。最初に見たくありませんか？',
  ],
  'LocalPushes.EXPEDITION.Title': 'ふるさとを遠くはなれて',
  'LocalPushes.EXPEDITION': [
    '旅はまだ終わっていません。続きへ出かけましょうか？',
    '旅の仲間が、霧の手前で待っています。',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': '道が開けました',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': '旅先の職人が仕事を終えました。次は何をしてもらいましょう？',
  'LocalPushes.EXPEDITION_LIVES': '旅のエネルギーが全部戻りました。先へ進みましょうか？',
  'LocalPushes.EXPEDITION_PERIODIC.Title': '遠くからの手紙',
  'LocalPushes.EXPEDITION_PERIODIC': [
    '旅先の霧の下に、まだ知らない土地があります。',
    '旅の仲間が足あとを見つけました。どこへ続いているのでしょう？',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': '1日1ゲーム',
  'LocalPushes.MINI_GAME': [
    '今日のミニゲームが、賞品といっしょに待っています。',
    '1分だけ、どうですか？今日のゲームがまた開きました！',
  ],
  'LocalPushes.BONUS_ROUND.Title': '金貨でいっぱい',
  'LocalPushes.BONUS_ROUND': 'ボーナスラウンドがまた開きました。',
  'LocalPushes.LIVES_LOTTERY.Title': '今日は運がいいかも？',
  'LocalPushes.LIVES_LOTTERY': 'エネルギーのルーレットが、また回せます。',
};
