/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Fundo do Mar',
  'TravelBook.title.undersea2': 'Mar Profundo',
  'TravelBook.message.keys.undersea': 'Seus mergulhadores acharam varinhas.',
  'TravelBook.message.keys.undersea2': 'Seus mergulhadores estão com fome.',

  'Units.searuins.stage1.name': 'Templo Afundado',
  'Units.seaworker.stage2.name': 'Picareta de Coral',
  'Units.seaworker.stage5.name': 'Mestre Mergulhador',
  'Units.seaenergy.stage1.name': 'Água-Viva Elétrica',
  'Units.seaenergy.stage2.name': 'Enguia na Garrafa',
  'Units.seaenergy.stage3.name': 'Pote de Raios',

  'Undersea.Fog.clear.notEnoughWands':
    'Varinhas que faltam para soltar estas bolhas: %{wands}. Seus mergulhadores acham mais!',
  'Undersea.Battle.notEnoughWands': 'Varinhas que faltam: %{wands}. Seus mergulhadores acham mais para você!',
  'Undersea.RudolfGuideWindow.title': 'O polvo pirata',
  'Undersea.RudolfGuideWindow.description': 'Aceita o que os piratas adoram e paga com tesouros.',
  'Undersea.RudolfGuideWindow.firstStage': 'Arraste até ele âncoras, timões, lunetas ou ganchos.',
  'Undersea.RudolfGuideWindow.secondStage': 'Ele faz as contas em oito braços. Isso demora.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Pegue sua parte do tesouro!',
  'Undersea.ImproverGuideWindow.firstStage': 'Arraste um achado até a forja.',
  'Undersea.ImproverGuideWindow.secondStage': 'Deixe ficar em brasa.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Qualquer pirata ia morrer de inveja!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Varinhas no mar',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Junte as coisas de mergulho.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Toque nos mergulhadores para pegar as varinhas.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Deixe as bolhas subirem!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'A festa das pérolas',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Seu trabalho rende pérolas!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Junte, e faça trabalhos que levam tempo.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Cada pérola leva você mais alto.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Os três primeiros ganham presentes!',
  'Undersea.ExpeditionFeastWindow.title': 'Festa das pérolas',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Pérolas pelo seu trabalho',
  'Undersea.ExpeditionPassRulesWindow.title': 'O coral',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Junte caranguejos, peixes e quem mais morar aqui.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Toque nas estrelas para coletar.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'A cada nível, seu coral ganha um enfeite novo!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Colete mais estrelas, e seu coral cresce até aqui',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Morangos e varinhas',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Junte as coisas de mergulho.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Alimente os mergulhadores com morangos-do-mar.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'Eles agradecem com varinhas!',
};

/**
 * Steps are numbered from 1 within each world, six for undersea and five for undersea2, and a step
 * leans on the one before it: step1 asks for three masks to be joined, step2 greets the diver that
 * comes of it, and step3 counts her four wands. Those amounts are written out as words, unlike the
 * %{wands} placeholder in the sayings, so a change to what the tutorial hands out needs a change
 * of wording too: four wands in undersea.step3, five in undersea2.step5. Both step1 texts open
 * with the same sentence about travelling further, which snow.ts and villages.ts repeat, so
 * rewording it means editing each copy.
 */
const lessons = {
  'TravelBookForce.undersea': 'Uma mensagem na garrafa, vinda do fundo do mar! Abra o Livro de Viagens!',
  'TravelBookForce.undersea2': 'Algo brilha nas profundezas! Abra o Livro de Viagens e prenda a respiração!',
  'Tutorial.undersea.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Três máscaras dão uma mergulhadora. Junte todas!',
  'Tutorial.undersea.step2': 'Aí está ela! Acha varinhas aqui embaixo. Toque nela!',
  'Tutorial.undersea.step3': 'Quatro varinhas! Dá para soltar estas bolhas.',
  'Tutorial.undersea.step4': 'Algo se mexe naquela duna. Mande o trabalhador!',
  'Tutorial.undersea.step5': 'Pronto! Toque ali, e cuidado com as pinças.',
  'Tutorial.undersea.step6': 'Já sem ar? Encha o tanque dela: desta vez é grátis!',
  'Tutorial.undersea2.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Nossos mergulhadores voltaram! Junte as máscaras.',
  'Tutorial.undersea2.step2': 'Eles chegam com fome. Até no fundo do mar dá morango: junte!',
  'Tutorial.undersea2.step3': 'Um arbusto, e já maduro! Toque nele.',
  'Tutorial.undersea2.step4': 'Arraste um morango até a mergulhadora e ganhe varinhas!',
  'Tutorial.undersea2.step5': 'Cinco varinhas! Solte as primeiras bolhas.',
};

/**
 * The number in a key is a place in one series that runs from 1 to 11, not the number of a sea:
 * moneyFogUndersea2.name is the second name in the row, while undersea2 in the tables above marks
 * the second world. The factory entry has its own prefix and stands outside that count. Some names
 * carry their article, as in O Sino Afundado, and others do not, as in Gruta de Âmbar, so a
 * sentence that takes in one of these names should not put an article of its own before it.
 */
const islands = {
  'moneyFogUndersea1.name': 'Banco de Ostras',
  'moneyFogUndersea2.name': 'Rochedo da Sereia',
  'moneyFogUndersea3.name': 'Jardim das Pérolas',
  'moneyFogUndersea4.name': 'Palco das Sereias',
  'moneyFogUndersea5.name': 'Praça Estrela-do-Mar',
  'moneyFogUndersea6.name': 'O Sino Afundado',
  'moneyFogUndersea7.name': 'Coroa de Coral',
  'moneyFogUndersea8.name': 'Gruta de Âmbar',
  'moneyFogUndersea9.name': 'Recife Canto da Baleia',
  'moneyFogUndersea10.name': 'Carga Perdida',
  'moneyFogUndersea11.name': 'Esconderijo do Capitão',
  'factory2FogUndersea.name': 'Banco dos Bucaneiros',
};

/**
 * The three tables become one flat object, so a lookup needs the full key and not the table it
 * came from: TravelBook.title.undersea, Tutorial.undersea.step1 and moneyFogUndersea1.name end up
 * side by side. No key stands in two tables. If one did, the later spread would win without a
 * compile error, islands over lessons and lessons over sayings, whereas a key repeated inside a
 * single table is reported. The annotation allows one string per key, so a list of variants, as
 * villages.ts has for its reminders, would not compile here until the type is widened.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
