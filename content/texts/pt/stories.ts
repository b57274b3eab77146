/*
 * Island dialogues in Portuguese are gathered here under story ids, and storyTexts turns the whole
 * table into the exported texts when the module loads. An array is one conversation, read from its
 * first line to its last, unlike the lists in reminders.ts, where the entries are alternatives to
 * one another. Conversations run from two lines, as in xmcookie_0, to four, as in king_3. No
 * speaker is written beside a line, so adding, removing or moving one has to be matched in the
 * speaker data. Some ids come back elsewhere: xmcookie_0 is also part of the key
 * Tutorial.story_xmcookie_0.step1 in snow.ts, so renaming an id here leaves that key behind.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Ufa! Três gorros, uma cabeça só. Obrigada por me juntar!',
    'Avelã! A gente achou que a névoa tinha engolido você.',
    'Bem que ela tentou. Mas névoa não aguenta pão quentinho. Arranje um pouco de trigo, e eu mostro!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Está vendo aquelas vigas? Meu avô começou este castelo. Aí veio o almoço.',
    'Isso faz sessenta anos, Barnabé.',
    'Foi um senhor almoço. Traga os melhores salões que você conseguir juntar, e a gente termina!',
  ],
  stone_9: [
    'Um castelo de pedra! Só faltam as paredes. E o telhado. E a porta.',
    'Ou seja: é um terreno.',
    'Um terreno com futuro! Junte uns torreões e veja só como ele cresce.',
  ],
  wagon_9: [
    'Um castelo com rodas? E vai pra onde?',
    'Pra lugar nenhum, enquanto ninguém construir o castelo.',
    'Então vamos logo! Minha colher já está na mala.',
  ],
  bamboo_9: [
    'O bambu cresce mais rápido do que eu construo.',
    'Então sente e espere.',
    'Sentei. Agora minha cadeira está no terceiro andar. Vamos fazer disso um palácio!',
  ],
  sapphire_10: [
    'Quem larga um castelo de safira pela metade?',
    'Alguém que quis contar as safiras antes.',
    'A gente constrói antes e conta depois. Fechado?',
  ],
  snow_10: [
    'Ninguém nunca terminou este castelo de neve.',
    'Porque todo mundo entrou pra se esquentar.',
    'Nós não vamos fazer isso. Bom, não por muito tempo. Traga neve, e bastante!',
  ],
  lava_10: [
    'Um castelo de lava? Isso é seguro?',
    'Seguríssimo. Só não encoste em nada.',
    'Até que enfim, um forno do tamanho da minha fome! Quando começamos?',
  ],
  sand_10: [
    'Todo castelo começa com um balde de areia.',
    'E termina na primeira onda.',
    'Este, não. Este vai ter até campainha. Ajude a levantar!',
  ],
  asia_10: [
    'Dizem que quem termina o Palácio de Jade nunca mais fica sem chá.',
    'Alguém já tentou?',
    'Ninguém com tantas lanternas quanto você.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Até que enfim! Sabe quanto tempo um rei aguenta na névoa sem bolo?',
    'Uma semana?',
    'Onze minutos. Foi pavoroso.',
    'Metade da minha ilha ainda está nas nuvens. Espante todas, e haverá bolo para todo mundo!',
  ],
  bear_6: [
    'Bom dia! Ou já é primavera? Eu só deitei um minutinho.',
    'Você dormiu dois invernos inteiros, Berta.',
    'Então estou com fome de três. E sinto cheiro de mel atrás daquela névoa. Vamos?',
  ],
  elf_6: [
    'Ouvi vocês a três colinas daqui. Que barulho vocês fazem para juntar as coisas.',
    'A gente está espantando névoa. Isto aqui não é biblioteca.',
    'A floresta atrás dela é mais velha que as piadas do rei. Venham, eu sei o caminho!',
  ],
  warlock_7: [
    'Eu previ que você me juntaria. Só que numa terça-feira.',
    'E o que há atrás da névoa, você também vê?',
    'Naturalmente. Um castelo, um troll e o meu outro pé de meia. Precisamos dos três!',
  ],
  troll_8: [
    'Resmungo com fome. Resmungo com sono. Resmungo quase sempre incompreendido.',
    'Tome, coma um pãozinho.',
    'Resmungo feliz! Resmungo sabe o que névoa esconde. Resmungo mostra!',
  ],
  knight_10: [
    'Alto lá! Quem vem aí? Um momento, não enxergo nada com este elmo.',
    'Amigos! Acabamos de montar sua armadura.',
    'Ah, por isso ela serviu. Agora, mostrem-me essa névoa. Eu a desafio!',
  ],
  hunter_10: [
    'Psiu! Sigo este rastro há anos.',
    'E o que você está caçando?',
    'O café da manhã. Ele sempre escapa. Mas há luzes estranhas na névoa. Venham comigo!',
  ],
  centaur_9: [
    'Bom dia! Meus sapatos combinam? Os de trás eu não consigo ver.',
    'Os quatro estão impecáveis.',
    'Então nada nos prende aqui. Os melhores prados ficam onde a névoa é mais densa!',
  ],
  gnomes_10: [
    'Um! Dois! Três! Alguém viu o pequenininho?',
    'Ele está em pé na sua barba.',
    'Então estamos todos! Mostrem onde tem névoa. A gente planta uma coisa bem alegre lá.',
  ],
  shark_10: [
    'Altas ondas! Doutor Barbatana, às suas ordens. Diga aaah!',
    'Você é médico?',
    'De peixes. É só eu chegar, e todos juram que já sararam.',
    'Tem mais mar atrás daquela névoa. Bora surfar!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'A velha banca de frutas! Eu vivia pegando maçãs emprestadas aqui.',
    'Emprestadas? Eles se lembram de você, Avelã.',
    'Então vá você na frente! Se cresce nesta ilha, eles têm a muda.',
  ],
  resourceshop_0: [
    'A Banca da Construção! Tudo para quem tem duas mãos esquerdas.',
    'Então eles já conhecem você, Barnabé.',
    'Tenho até uma prateleira com meu nome! Quando falta algo para um castelo, é aqui que se acha.',
  ],
  discountshop_0: [
    'Pechincha! Existe palavra mais bonita?',
    'Almoço.',
    'Almoço em promoção! Todo dia tem novidade aqui. Amanhã a gente passa de novo.',
  ],
  bank_0: [
    'Está ouvindo esse tilintar? É o Banco da Ilha!',
    'Quem é que guarda dinheiro na nuvem?',
    'Quem não confia em ninguém em terra firme. Passe aqui de vez em quando: ele não junta só poeira.',
  ],
  kraken_0: [
    'O mar está borbulhando! Avelã, você esqueceu algo no fogo?',
    'Isso não é sopa. É um kraken, e ele veio atrás do nosso almoço!',
    'Krakens não aguentam magia. Às varinhas!',
  ],
  caravanship_0: [
    'Navio à vista! Este ano a caravana vem pelo mar.',
    'Daqui já sinto cheiro de canela. E de botas novas!',
    'Eles não ficam muito tempo. Vamos ver o que trouxeram!',
  ],
  fog_fog4_0: [
    'Quantos gravetos! Alguém andou fazendo faxina.',
    'Espere, não junte só três! Quem junta cinco ganha mais um de graça.',
    'De graça? É o meu preço preferido!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brrr! Cortadores de biscoito no meio da neve?',
    'Alguém andou assando biscoitos aqui. E de quem são estes brinquedos?',
  ],
  xmcookie_1: [
    'Ele anda! E cheira a canela! Posso dar uma mordidinha?',
    'Não pode, não. Ele acha varinhas na neve. Toque nele até esvaziar os bolsos!',
  ],

  // Where snails race.
  seatournament_0: [
    'Que venha a corrida de caracóis! O seu já está na largada.',
    'Corrida de caracóis? Então dá tempo de almoçar.',
    'No trabalho aparecem caracóis pequenos. Junte-os, e o seu dispara na frente!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Quem precisa de parafusos deste tamanho?',
    'Alguém que vive perdendo a cabeça. Silêncio! O que está batendo debaixo daqueles túmulos?',
  ],
  hlfranky_1: [
    'É verde, é enorme e está acenando para nós.',
    'Então acene de volta! O Frankinho enxerga varinhas no escuro. Toque nele, e ele entrega todas.',
  ],
};

/**
 * The table itself stays private to this module, so importers get what storyTexts returns, not the
 * raw arrays. The call runs once, on first import, and later imports share that result. Order
 * inside an array carries meaning: in dwarf_1 the second line greets Avelã and the third is her
 * reply, so swapping them would have her answer before she is spoken to. Order between entries
 * matters less, since an entry is found by its id: wood_8 could stand after king_3 without
 * changing either conversation. Numbers such as the eleven minutes in king_3 are plain words in
 * the sentence, with no placeholder to fill.
 */
export const texts = storyTexts(stories);
