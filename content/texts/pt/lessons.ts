/*
 * Collects what characters say in lessons and about new buttons, together with the names they
 * speak under, into one map. Lesson and button lines already carry their final keys, while the
 * names are listed by speaker id and go through personTexts first. Several ids share a name: hero,
 * narrator and worker have one, king and lotteryking another, so a renaming must touch each of
 * them. The bear's name also stands inside a quest dialogue in quests.ts. Many lines are in the
 * first person, so they only make sense from the right speaker.
 */
import { personTexts } from '../sayings.ts';

/** Who speaks, on the plate above his words. */
const persons = {
  hero: 'Barnabé',
  narrator: 'Barnabé',
  worker: 'Barnabé',
  dwarf: 'Avelã',
  king: 'Rei Onofre',
  lotteryking: 'Rei Onofre',
  bear: 'Berta',
  elf: 'Tília',
  warlock: 'Malaquias',
  troll: 'Resmungo',
  knight: 'Dom Lataria',
  hunter: 'Gaspar',
  shark: 'Doutor Barbatana',
  keeper: 'Brasa',
  centaur: 'Trevo',
  gnomes: 'Os Gnomos',
  camel: 'Poeira',
  capitannemo: 'O Capitão',
  aviator: 'Amélia',
  rapunzel: 'Rapunzel',
  rpcentaur: 'Alvino',
  rpgnomes: 'Botãozão',
};

/** What lessons say: one short sentence beside the finger, which has room for half as much again. */
const lessons = {
  'Tutorial.dwarf.step1': 'Junte meus três gorros, e eu apareço!',
  'Tutorial.wheat_3_tutorial.step1': 'Três grãos viram um broto. Junte todos!',
  'Tutorial.wheat_3_tutorial.step2': 'Agora os brotos. Eles adoram companhia!',
  'Tutorial.wheat_3_tutorial.step3': 'Mais uma vez, e temos trigo maduro!',
  'Tutorial.dishes_0.step1': 'O trigo está maduro. Dê um toque nele!',
  'Tutorial.dishes_0.step2': 'Recolha todos os feixes. Já sinto o cheiro do pão!',
  'Tutorial.dishes_0.step3': 'Toque em mim: eu asso o pão, você ganha varinhas!',
  'Tutorial.dishes_0.step5': 'Pegue a varinha. A névoa morre de medo dela!',
  'Tutorial.dishes_0.step6': 'Essa magia já basta. Espante a névoa!',
  'Tutorial.wood_1.step1': 'Precisamos de madeira. Eu busco naquela árvore!',
  'Tutorial.wood_1.step2': 'Pronto! Toque na árvore e pegue seus gravetos.',
  'Tutorial.wood_1.step3': 'Três gravetos viram lenha. Junte todos!',
  'Tutorial.wood_2.step1': 'Ainda tem mais ali. Pode me mandar de novo!',
  'Tutorial.wood_2.step2': 'Não quer esperar? Um toque, e pronto!',
  'Tutorial.wood_2.step3': 'Olhe o que estava lá atrás! Toque para pegar.',
  'Tutorial.wood_2.step4': 'Uma caixa inteirinha! Abra com um toque.',
  'Tutorial.merge5.step1.1': 'Junte 5',
  'Tutorial.merge5.step1.2': 'e ganhe 2',
  'Tutorial.build_wood_2.step1': 'Toras não se empilham sozinhas. Deixe comigo!',
  'Tutorial.build_wood_2.step2': 'Quase lá! Mais um toque, e fica de pé.',
  'Tutorial.woodgenerator_1.step1': 'Neste acampamento nunca falta madeira. Experimente!',
  'Tutorial.woodgenerator_1.step2': 'Madeira fresquinha! Toque no acampamento.',
  'Tutorial.kraken_0.step1': 'Oito braços, um ponto fraco: suas varinhas!',
  'Tutorial.crystal.step1.1': 'Junte',
  'Tutorial.crystal.step1.2': 'e ganhe',
  'Tutorial.crystal.step2.1': 'Solte',
  'Tutorial.crystal.step2.2': 'sobre 2',
  'Tutorial.crystal.step2.3': 'e ganhe',
  'Tutorial.story_fruitshop_0.step1': 'Escolha um saco de mudas. O primeiro é grátis!',
  'Tutorial.story_resourceshop_0.step1': 'Escolha uma caixa. A primeira é grátis!',
  'Tutorial.story_discountshop_0.step1': 'Escolha uma pechincha. A primeira é grátis!',
  'Tutorial.salepass.step1': 'Compras rendem cristais. Vamos entrando!',
};

/** What is said about a new button or counter, once. */
const forces = {
  'Forces.DailyTasks':
    'Cinco tarefinhas por dia, e um baú para quem fizer todas! E a cada três horas, a Roda da Energia gira de graça.',
  'PeriodicPack.force': 'Chegou uma encomenda, mas ela não fica muito tempo!',
  'BuyEnergy.IconForce': 'Sem fôlego? Aqui tem energia nova!',
  'UnitsShop.IconForce': 'Todas as bancas da ilha, sem gastar a sola do sapato!',
  'Quest.IconForce': 'Todas as suas missões ficam aqui. Dê uma olhada quando quiser!',
  'Clans.force': 'Na ilha, uma mão lava a outra. Seu clã ajuda você, e você ajuda seu clã!',
  'Offer.IconForce': 'Coisas boas para a sua viagem. Dê uma olhada!',
  'LevelPass.force': 'Cada nível tem um presente para você. Pegue o seu!',
  'Landmarks.force': 'Aqui cabe algo grandioso. Veja como se faz!',
};

/**
 * Built once, when the module loads. Later entries win over earlier ones with the same key, so a
 * key returned by personTexts would replace a lesson or button line, and Next would replace them
 * all. Some lesson keys hold only a piece of a sentence: merge5.step1.1 and step1.2 read together
 * as "Junte 5 e ganhe 2", and the three parts of crystal.step2 as "Solte, sobre 2, e ganhe".
 * Translate such pieces as a whole and keep their order, since none of them stands alone.
 */
export const texts = {
  ...forces,
  ...lessons,
  ...personTexts(persons),
  Next: 'Próximo',
};
