/** What the phone says while the game is closed: kind, and never pressing. A list has variants, one of which is shown. */
export const texts: Record<string, string | string[]> = {
  'LocalPushes.LETS_PLAY.Title': [
    'A ilha está com saudade',
    'Todo mundo pergunta por você',
    'Um dia tranquilo na ilha',
  ],
  'LocalPushes.LETS_PLAY': [
    'A Avelã passou um café. Venha dar uma olhada na ilha!',
    'Algo novo cresceu desde a sua última visita. Quer ver?',
    'O sol saiu, os barcos voltaram, e tem lugar perto da fogueira.',
  ],
  'LocalPushes.LIVES.Title': ['Energia de sobra!', 'Que soneca boa'],
  'LocalPushes.LIVES': [
    'Sua energia voltou todinha. Por onde começamos?',
    'Mangas arregaçadas! Tem energia para um cantinho novo inteiro da ilha.',
  ],
  'LocalPushes.FREE_CHEST.Title': 'Por conta da casa!',
  'LocalPushes.FREE_CHEST': [
    'As bancas têm um presente novo para você.',
    'Tem um baú grátis no balcão, com o seu nome nele.',
  ],
  'LocalPushes.FRUIT_RIPE.Title': ['Hora da colheita!', 'No ponto'],
  'LocalPushes.FRUIT_RIPE': [
    'Seus arbustos estão carregados. Traga uma cesta!',
    'Que cheirinho doce vem do jardim! Está tudo maduro.',
  ],
  'LocalPushes.CASTLE_PRIZE.Title': 'Um presente do castelo',
  'LocalPushes.CASTLE_PRIZE': [
    'Os portões estão abertos: seu castelo tem algo para você.',
    'Os sinos do castelo tocam. O presente está pronto!',
  ],
  'LocalPushes.ORDER_READY.Title': 'Está na mesa!',
  'LocalPushes.ORDER_READY': [
    'O prato está pronto, e ainda quentinho.',
    'A cozinheira tocou a sineta: pode vir comer!',
  ],
  'LocalPushes.TREE_CHOPPED.Title': 'Pronto!',
  'LocalPushes.TREE_CHOPPED': [
    'Seu trabalhador descansa apoiado no machado. O que ele faz agora?',
    'Tudo limpo! Venha ver o que havia embaixo.',
  ],
  'LocalPushes.BUILDING_BUILT.Title': 'Cuidado, tinta fresca',
  'LocalPushes.BUILDING_BUILT': [
    'Sua construção está pronta. Vem cortar a fita?',
    'O último prego entrou. Venha ver sua nova construção!',
  ],
  'LocalPushes.MAGIC_PLANT_READY.Title': 'Que brilho!',
  'LocalPushes.MAGIC_PLANT_READY': [
    'Sua planta mágica floresceu.',
    'A planta mágica cantarola uma musiquinha. Já pode colher.',
  ],
  'LocalPushes.MINI_GAME_PRIZE.Title': 'A mina abriu',
  'LocalPushes.MINI_GAME_PRIZE': 'A poeira baixou. O que será que tem lá embaixo hoje?',
  'LocalPushes.PUMPKIN_RIPE.Title': 'Sacolas cheias!',
  'LocalPushes.PUMPKIN_RIPE': [
    'Seus heróis não aguentam carregar mais nada. Venha ver o que eles acharam!',
    'Os heróis recolheram tudo o que podiam. Hora de abrir as sacolas!',
  ],
  'LocalPushes.UNITLOCK_OPEN.Title': 'Clac!',
  'LocalPushes.UNITLOCK_OPEN': [
    'O cadeado se abriu. O que tem dentro?',
    'Aquele baú está aberto. Quer olhar antes de todo mundo?',
  ],
  'LocalPushes.EXPEDITION.Title': 'Longe de casa',
  'LocalPushes.EXPEDITION': [
    'Sua viagem ainda não acabou. Vamos em frente?',
    'Seus companheiros esperam na beira da névoa.',
  ],
  'LocalPushes.EXPEDITION_TREE_CHOPPED.Title': 'Caminho livre',
  'LocalPushes.EXPEDITION_TREE_CHOPPED': 'O trabalhador da sua viagem terminou. O que ele faz agora?',
  'LocalPushes.EXPEDITION_LIVES': 'A energia da sua viagem voltou todinha. Vamos em frente?',
  'LocalPushes.EXPEDITION_PERIODIC.Title': 'Uma carta de longe',
  'LocalPushes.EXPEDITION_PERIODIC': [
    'Ainda há terra debaixo da névoa da sua viagem.',
    'Seus companheiros acharam pegadas. Aonde será que elas levam?',
  ],

  // In games with levels.
  'LocalPushes.MINI_GAME.Title': 'Um joguinho por dia',
  'LocalPushes.MINI_GAME': [
    'O joguinho de hoje está esperando, e o prêmio também.',
    'Tem um minuto? Seu jogo do dia abriu de novo!',
  ],
  'LocalPushes.BONUS_ROUND.Title': 'Uma rodada cheia de ouro',
  'LocalPushes.BONUS_ROUND': 'Sua rodada bônus abriu de novo.',
  'LocalPushes.LIVES_LOTTERY.Title': 'Hoje é dia de sorte?',
  'LocalPushes.LIVES_LOTTERY': 'A roda de energia está pronta para mais um giro.',
};
