/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': '旅の本',
  'TravelBook.title.main': 'ふるさとの島',
  'TravelBook.title.dragonia': 'ドラゴンの国',
  'TravelBook.title.rapunzel': '雲の上の庭',
  'TravelBook.title.rapunzel2': '星の塔',
  'TravelBook.soon': 'もうすぐ登場',
  Go: '行く',
  Soon: 'もうすぐ',
  'TravelBook.soonTooltip': 'そこへの道は、まだ調べているところです。',
  'TravelBook.current': '今ここ',
  'TravelBook.message.welcome': '新しい世界が\n待ってるよ！',
  'TravelBook.message.finished': '旅は終わり。\nお別れを\nしに行こう！',
  'TravelBook.message.built': '建物が\nできました。',
  'TravelBook.message.energy': 'エネルギーが\n満タンです。',
  'TravelBook.message.keys.dragonia': 'ドラゴンが\n杖を集めた！',
  'TravelBook.message.keys.rapunzel': '塔でだれかが\n待ってるよ。',
  'TravelBook.message.keys.rapunzel2': '塔の機械が\n部品を\n待ってるよ。',
  'TravelBookForce.dragonia': '余に、ドラゴンから手紙である！旅の本を開いて、さあ出発だ！',
  'TravelBookForce.rapunzel': '雲の上で、王子が助けを待っておる！旅の本を開くのだ！',
  'TravelBookForce.rapunzel2': '塔でケンタウロスが機械を直しておる。手を貸してやるのだ！さあ、旅の本を開け！',
  'ExpeditionProgressHint.remaining':
    '%{name}：遠くへ行くほど、みやげが増えるのだ！あと%{remaining}日である！',
  'ExpeditionProgressHint.completed': '%{name}：旅は終わりである。みなに別れを告げるのだ！',
  'ExitExpeditionIcon.title': '帰る',
  'ExpeditionFinishWindow.text':
    'いい旅であった！ここのみんなも、さびしがるであろう。荷物は余がまとめる。さあ、家に帰るぞ！',
};

/**
 * Each `CustomersWindow.Text` entry has exactly one `\n`. Japanese puts no spaces between words,
 * so the break is set by hand between phrases and has to be placed anew when the wording changes.
 * The table also holds keys that start with `Rapunzel.`, so a search for that world's texts must
 * not stop at the object named after it. The fog notice exists once for each world because the
 * advice differs: in one the wands are to be looked for nearby or under other fog, in the other
 * dragons gather them. Both keep `%{wands}` directly before the counter 本, so 2 gives “あと2本”.
 */
const dragonia = {
  'CustomersWindow.Title': 'お願い',
  'CustomersWindow.Text.rpprince': 'これをくれたら、\nおれいをはずもう！',
  'CustomersWindow.Text.rpthrone': '玉座におやつを。\nだれか来るかも？',
  'CustomersWindow.Text.rpdoorway': 'これで、扉が\nもう少し開きます。',
  'CustomersWindow.Text.rptrolley': 'トロッコの部品が\n足りません。',
  'CustomersWindow.Text.rpcrane': 'クレーンの部品が\n足りません。',
  'CustomersWindow.Text.rppress': 'プレス機の部品が\n足りません。',
  'CustomersWindow.Text.rptelescope': 'レンズがあと1枚。\nそれで星が見える！',
  'CustomersWindow.Text.rpcentaur': '材料をたのむ！\n部品にしてみせる。',
  'CustomersWindow.Text.rprapuncust': 'わたしと\n交換してくれる？',
  'Customer.Ingredients': 'ほしいもの',
  'Customer.Orders': 'お返し',
  'Customer.Exchange': '交換',

  'Tutorial.dragonia.step1':
    '遠くへ行くほど、コインとエネルギーのみやげが増えるのだ！卵が3つ、くっつきたがっておる。合わせるのだ！',
  'Tutorial.dragonia.step2': 'ドラゴンである！杖を集めてくれるぞ。タップだ！',
  'Tutorial.dragonia.step3': '杖が4本！これでこの霧が晴らせるぞ。',
  'Tutorial.dragonia.step4': 'あの中に木材がある。職人にたのむのだ！',
  'Tutorial.dragonia.step5': 'できたぞ！タップして木材を受け取るのだ。',
  'Tutorial.dragonia.step6': 'もう息切れか？火をつけ直すのだ。今回は無料である！',
  'Rapunzel.Fog.clear.notEnoughWands':
    'この霧を晴らすには、杖があと%{wands}本いるよ。このあたりや、ほかの霧の下をさがそう！',
  'Rapunzel.DailyTask.33.Title': 'エネルギーのいる仕事を仕上げる',
  'Rapunzel.DailyTask.28.Title': 'トランクやたんす、しげみを空にする',
  'Rapunzel.DailyTask.43.Title': 'エネルギーのいるものを作る',
  'Rapunzel.Quest.build.title': '作ろう: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'ここに建設地は\nないので、次は\n道具を売ろう！',
  'Dragonia.Fog.clear.notEnoughWands':
    'この霧を晴らすには、杖があと%{wands}本いるよ。ドラゴンたちが集めてくれる！',
  'Dragonia.Battle.notEnoughWands': '杖はドラゴンたちが集めてくれるよ。あと%{wands}本！',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'ドラゴンより先に\n星をタップしよう！',
  'moneyFogDragonia1.name': '火の粉の岩',
  'moneyFogDragonia2.name': '卵のからのテラス',
  'moneyFogDragonia3.name': '口笛のアーチ',
  'moneyFogDragonia4.name': 'ランタンのがけ',
  'moneyFogDragonia5.name': '脱皮の野原',
  'moneyFogDragonia6.name': 'けむりの谷間',
  'moneyFogDragonia7.name': 'ライダーの休み場',
  'moneyFogDragonia8.name': '銅の階段',
  'moneyFogDragonia9.name': '花の巣',
  'moneyFogDragonia10.name': '雷の止まり木',
  'moneyFogDragonia11.name': '古い宝の山',
  'factory2FogDragonia.name': 'よろい職人の島',
};

/**
 * Two lessons with their own step counts, three for `rapunzel` and five for `rapunzel2`. Later
 * steps make sense only in this order: in the second lesson step 3 says that a voice comes from
 * over there “too”, which needs the voice of step 1, and step 4 asks for one more tap. Both first
 * steps open with the same sentence about going further for more coins and energy, so a change to
 * it belongs in both places. The island names run from 1 to 5, with no `factory2` entry like the
 * one in `dragonia`.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    '遠くへ行くほど、コインとエネルギーのおみやげが増えるよ！中にだれかの人形がある。開けてみよう！',
  'Tutorial.rapunzel.step2': 'できた！タップして受け取ろう。',
  'Tutorial.rapunzel.step3': '王子さまがお待ちかねだ。タップ！',
  'Tutorial.rapunzel2.step1':
    '遠くへ行くほど、コインとエネルギーのおみやげが増えるよ！中から声がする。開けてみよう！',
  'Tutorial.rapunzel2.step2': 'タップして、だれだか見てみよう！',
  'Tutorial.rapunzel2.step3': 'あっちからも声がする。そっちも開けてみよう！',
  'Tutorial.rapunzel2.step4': 'もう一度タップしよう。',
  'Tutorial.rapunzel2.step5': '3つ合わせれば、目をさますわよ！',
  'moneyFogRapunzel1.name': '朝つゆのテラス',
  'moneyFogRapunzel2.name': 'ラベンダーのすみ',
  'moneyFogRapunzel3.name': '日時計の庭',
  'moneyFogRapunzel4.name': 'クジャクの小道',
  'moneyFogRapunzel5.name': '銀の生けがき',
};

/**
 * No type is written here, so the export keeps the exact keys of all three objects, and code that
 * names a missing key directly fails to compile. The three share no key, so the order of the
 * spreads does not matter now; if a key were repeated, the value from the later object would win
 * without a warning.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
