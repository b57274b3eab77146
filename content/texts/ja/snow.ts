/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': '子どもがいっぱい！\nそりにのせる\nプレゼントはある？',
  'CustomersWindow.Text.xmgnome': 'これをくれたら、\n部品をあげるよ！',
  'CustomersWindow.Text.xmplane': '部品が足りません。\nノームが作ります！',
  'CustomersWindow.Text.xmlamberjack': 'いいものをくれたら\n板を切ってやるよ！',
  'CustomersWindow.Text.xmbridge': '板と、大工さんへの\nプレゼント。\nそれで橋がのびる！',

  'Tutorial.story_xmcookie_0.step1':
    '遠くへ行くほど、コインとエネルギーのおみやげが増えるよ！この木箱、おもちゃでいっぱいだ。職人にたのもう！',
  'Tutorial.story_xmcookie_0.step2': '型が3つで、ジンジャーマンになるの。合わせて！',
  'Tutorial.story_xmcookie_1.step1': '杖が4本！この雪雲をふき飛ばして。',

  'Quest.find.title': '見つけよう: %{name}',

  'moneyFogXmas1.name': 'ココアの角',
  'moneyFogXmas2.name': '雪玉の丘',
  'moneyFogXmas3.name': 'あつあつストーブ',
  'moneyFogXmas4.name': 'そりの鈴の岬',
  'moneyFogXmas5.name': 'ろうそくの島',
  'moneyFogXmas6.name': 'スケートの池',
  'moneyFogXmas7.name': 'ミトンの岩',
  'moneyFogXmas8.name': 'オーロラ',
  'moneyFogXmas9.name': '砂糖の峰',
  'moneyFogXmas10.name': 'シナモンの入り江',
  'moneyFogXmas11.name': 'ランタンの小島',
  'moneyFogXmas12.name': '雪の女王の庭',
  'factory2FogXmas.name': 'ルドルフの小屋',
};
