/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Livro de Viagens',
  'TravelBook.title.main': 'Nossa Ilha',
  'TravelBook.title.dragonia': 'Terra dos Dragões',
  'TravelBook.title.rapunzel': 'Jardins nas Nuvens',
  'TravelBook.title.rapunzel2': 'Torre das Estrelas',
  'TravelBook.soon': 'Em breve',
  Go: 'Ir',
  Soon: 'Em breve',
  'TravelBook.soonTooltip': 'O caminho até lá ainda está sendo explorado.',
  'TravelBook.current': 'Você está aqui',
  'TravelBook.message.welcome': 'Um novo mundo espera por você!',
  'TravelBook.message.finished': 'A viagem acabou. Venha se despedir!',
  'TravelBook.message.built': 'Sua construção está pronta.',
  'TravelBook.message.energy': 'Sua energia está cheia de novo.',
  'TravelBook.message.keys.dragonia': 'Seus dragões recolheram varinhas.',
  'TravelBook.message.keys.rapunzel': 'Tem alguém esperando por você na torre.',
  'TravelBook.message.keys.rapunzel2': 'As máquinas da torre esperam pelas peças.',
  'TravelBookForce.dragonia': 'Um dragão me escreveu! Abra o Livro de Viagens, e pé na estrada!',
  'TravelBookForce.rapunzel': 'Um príncipe pede ajuda, bem acima das nuvens! Abra o Livro de Viagens!',
  'TravelBookForce.rapunzel2':
    'Na torre, um centauro conserta máquinas e precisa de você! Abra o Livro de Viagens!',
  'ExpeditionProgressHint.remaining':
    '%{name}: vá mais longe e leve mais para casa! Dias restantes: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}: a viagem acabou. Venha se despedir!',
  'ExitExpeditionIcon.title': 'Para casa',
  'ExpeditionFinishWindow.text':
    'Que viagem! Todo mundo aqui vai sentir sua falta. Eu faço as malas, e vamos para casa!',
};

/**
 * Lines for requests, lessons and fog names, not for one world alone: the rp customers and the
 * Rapunzel-prefixed keys are here too. A prefixed key rewords a general one, as
 * Rapunzel.Quest.build.title says "Consiga" where Quest.build.title says "Construa", so a change
 * to the general text does not reach it. Missing wands are put after a colon or phrase that needs
 * no agreement: with wands = 1 the sentence reads as correctly as with 4. The lesson steps instead
 * spell out their amounts, three eggs and four wands, as fixed words that will not follow a change
 * in the game's numbers.
 */
const dragonia = {
  'CustomersWindow.Title': 'Desejos',
  'CustomersWindow.Text.rpprince': 'Traga isto, e vou recompensar você como um rei!',
  'CustomersWindow.Text.rpthrone': 'Um mimo para o trono, e talvez alguém se sente nele.',
  'CustomersWindow.Text.rpdoorway': 'Com isto a porta abre mais um pouquinho.',
  'CustomersWindow.Text.rptrolley': 'Falta uma peça no vagonete.',
  'CustomersWindow.Text.rpcrane': 'Falta uma peça no guindaste.',
  'CustomersWindow.Text.rppress': 'Faltam umas peças na prensa.',
  'CustomersWindow.Text.rptelescope': 'Mais uma lente, e veremos as estrelas!',
  'CustomersWindow.Text.rpcentaur': 'Materiais, por favor! Faço uma peça com eles.',
  'CustomersWindow.Text.rprapuncust': 'Quer trocar comigo?',
  'Customer.Ingredients': 'Procura-se',
  'Customer.Orders': 'Em troca',
  'Customer.Exchange': 'Trocar',

  'Tutorial.dragonia.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Três ovos detestam solidão. Junte todos!',
  'Tutorial.dragonia.step2': 'Um dragão! Ele recolhe varinhas. Toque nele!',
  'Tutorial.dragonia.step3': 'Quatro varinhas! Dá para espantar esta névoa.',
  'Tutorial.dragonia.step4': 'Tem madeira ali dentro. Mande o trabalhador!',
  'Tutorial.dragonia.step5': 'Pronto! Toque ali para pegar sua madeira.',
  'Tutorial.dragonia.step6': 'Já sem fôlego? Acorde o fogo dele: desta vez é grátis!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Varinhas que faltam para espantar esta névoa: %{wands}. Procure por aqui e debaixo de outras névoas!',
  'Rapunzel.DailyTask.33.Title': 'Termine trabalhos que gastam energia',
  'Rapunzel.DailyTask.28.Title': 'Esvazie arcas, guarda-roupas e moitas',
  'Rapunzel.DailyTask.43.Title': 'Faça coisas que gastam energia',
  'Rapunzel.Quest.build.title': 'Consiga: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Aqui não há obras: melhor vender as ferramentas!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Varinhas que faltam para espantar esta névoa: %{wands}. Seus dragões recolhem mais!',
  'Dragonia.Battle.notEnoughWands': 'Varinhas que faltam: %{wands}. Seus dragões recolhem mais para você!',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Toque nas estrelas antes dos dragões!',
  'moneyFogDragonia1.name': 'Rochedo da Brasa',
  'moneyFogDragonia2.name': 'Terraço Casca de Ovo',
  'moneyFogDragonia3.name': 'Arco do Assobio',
  'moneyFogDragonia4.name': 'Beiral das Lanternas',
  'moneyFogDragonia5.name': 'Campo da Troca de Pele',
  'moneyFogDragonia6.name': 'Baixada da Fumaça',
  'moneyFogDragonia7.name': 'Pouso do Piloto',
  'moneyFogDragonia8.name': 'Escada de Cobre',
  'moneyFogDragonia9.name': 'Ninho da Urze',
  'moneyFogDragonia10.name': 'Poleiro do Trovão',
  'moneyFogDragonia11.name': 'O Velho Tesouro',
  'factory2FogDragonia.name': 'Ilha dos Armeiros',
};

/**
 * Two separate lessons, three steps for rapunzel and five for rapunzel2, followed by fog names.
 * Steps lean on the one before: rapunzel2.step3 speaks of another voice because step1 has already
 * mentioned one, and step4 says "de novo", so reordering them breaks the sense. Both first steps
 * open with the same sentence about going farther for more coins and energy, which also opens
 * Tutorial.dragonia.step1 and Tutorial.dragonia2.step1; reword it in all four places. Nothing here
 * has a placeholder to fill.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Alguém esqueceu bonecas ali. Dê uma olhada!',
  'Tutorial.rapunzel.step2': 'Pronto! Toque ali e pegue todas.',
  'Tutorial.rapunzel.step3': 'O príncipe esperava por isto. Toque nele!',
  'Tutorial.rapunzel2.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Ouço uma voz ali dentro. Dê uma olhada!',
  'Tutorial.rapunzel2.step2': 'Toque ali e veja quem é!',
  'Tutorial.rapunzel2.step3': 'E ali tem outra voz! Olhe ali também!',
  'Tutorial.rapunzel2.step4': 'Toque ali de novo.',
  'Tutorial.rapunzel2.step5': 'Junte tudo, e ela acorda!',
  'moneyFogRapunzel1.name': 'Terraço do Orvalho',
  'moneyFogRapunzel2.name': 'Recanto da Lavanda',
  'moneyFogRapunzel3.name': 'Jardim do Relógio de Sol',
  'moneyFogRapunzel4.name': 'Passeio dos Pavões',
  'moneyFogRapunzel5.name': 'A Sebe de Prata',
};

/**
 * Flattens the three groups into one map, so the grouping is gone for whoever reads it. No key
 * occurs in two groups now, which makes the order harmless; if one did, the later spread would
 * silently win, rapunzel over dragonia over book. A world's words are spread over the groups:
 * dragonia, rapunzel and rapunzel2 each have a title, a keys message and a TravelBookForce line in
 * book, while their lessons and fog names stand in the other two. A further world needs entries in
 * both kinds of place.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
