/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Lv.%{level}',
  'UnitLibraryIcon.level.max': 'Lv.%{level}（最高）',
  'Units.unknownHero.title': 'さて、だれでしょう？',
  'Units.unknownHero.details': 'だれかが島へ向かっています。残された持ち物を合わせれば、きっと会えますよ。',

  'Units.dwarf.describe':
    '霧が来る前からここにいて、霧の中でもずっと料理をしていました。自分のぼうしが戻ってきたら、秘伝のレシピを教えてくれます。',
  'Units.king.describe':
    '国は小さく、王冠は大きい王さま。王さまのいない島をさがしています。せめて、冗談に笑ってくれる人だけでも。',
  'Units.bear.describe':
    'クマはミツバチを追い、ミツバチは花を追い、花はこの島に咲きます。はちみつのふたを開けておけば、もうどこへも行きません。',
  'Units.elf.describe':
    'あまりにそっとかなでるので、種まで起きて聞きに来ます。来るところを見た人はいません。音楽が聞こえて、気がつくと花がふえているのです。',
  'Units.warlock.describe':
    'カエルを王子にして、お茶の時間までに元へ戻せます。できないのは、ぼうしと杖と本を同じ日に見つけること。',
  'Units.troll.describe':
    '百年前に落ちた橋を、今も守っています。新しい橋をかけてあげれば、どんなにやさしく手をにぎれるか、わかりますよ。',
  'Units.knight.describe':
    'ドラゴン9ひきと戦い、今では全員に年賀状を出しています。あとは、いい馬小屋のあるお城さえあれば。',
  'Units.hunter.describe':
    '足あとを新聞のように読み、リンゴを食べた犯人も知っています。だれにも言いません。ただ、自分にも1つほしいそうです。',
  'Units.centaur.describe':
    '半分は風と競争したくて、もう半分は本の続きが読みたい。この島の野原なら、両方できます。',
  'Units.gnomes.describe':
    '1人がひらめき、1人がはしごを持ち、1人が「無理だ」と言います。力を合わせれば、けんか以外は何でも直せます。',
  'Units.shark.describe':
    'アイスを買いに上がってきて、島が気に入りました。歯は気にしないでください。うれしいときに見えるだけです。',
};
