/** What is said differently in the haunted village and in the village in the snow. */
export const texts: Record<string, string | string[]> = {
  'TravelBook.title.halloween': 'Vila Assombrada',
  'TravelBook.title.xmas': 'Vila na Neve',
  'TravelBook.message.keys.halloween': 'Seus monstros recolheram varinhas.',
  'TravelBook.message.keys.xmas': 'Seus heróis acharam varinhas na neve.',
  'TravelBookForce.halloween': 'Alguém acendeu as abóboras! Abra o Livro de Viagens, se tiver coragem!',
  'TravelBookForce.xmas': 'Está ouvindo os sinos? Abra o Livro de Viagens e leve um bom casaco!',

  'Units.xmruins.stage1.name': 'Pavilhão sob a Neve',
  'Units.xmworker.stage5.name': 'Mestre Agasalhado',

  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.title': 'A festa da meia-noite',
  'Halloween.ExpeditionFeastWindow.title': 'Festa da meia-noite',
  'Halloween.Offer.IconForce': 'Coisas boas para quem viaja com coragem. Dê uma olhada!',
  'Halloween.ExpeditionPassRulesWindow.title': 'O salgueiro encantado',
  'Halloween.ExpeditionPassRulesWindow.secondStage': 'Toque nas estrelas antes dos morcegos.',
  'Halloween.OpenChestWindow.question': 'Tem algo chacoalhando aí dentro. Vamos abrir?',
  'Halloween.Fog.clear.notEnoughWands':
    'Varinhas que faltam para espantar esta névoa: %{wands}. Seus monstros recolhem mais!',
  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.description':
    'Durante uma hora, seu trabalho rende pontos!',
  'Halloween.ExpeditionWandsGuideWindow.title': 'Varinhas da noite',
  'Halloween.ExpeditionWandsGuideWindow.firstStage': 'Junte as coisas dos monstros.',
  'Halloween.ExpeditionWandsGuideWindow.secondStage': 'Toque nos monstros para pegar as varinhas.',
  'Halloween.ExpeditionWandsGuideWindow.thirdStage': 'Deixe entrar um pouco de luz na vila!',
  'Halloween.LocalPushes.PUMPKIN_RIPE': [
    'Seus monstros não aguentam carregar mais varinhas. Esperam por você no escuro!',
    'As sacolas de abóbora estão cheias. Buu!',
  ],
  'Halloween.Battle.notEnoughWands': 'Varinhas que faltam: %{wands}. Seus monstros recolhem mais para você!',

  'Tutorial.story_hlfranky_0.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Tem alguém ali embaixo. Mande o trabalhador!',
  'Tutorial.story_hlfranky_0.step2':
    'Três parafusos: é tudo de que ele precisa. Junte todos e saia de perto!',
  'Tutorial.story_hlfranky_1.step1': 'Quatro varinhas! Dá para espantar esta névoa.',
  'moneyFogHalloween1.name': 'Rochedo da Vela',
  'moneyFogHalloween2.name': 'Canteiro de Abóboras',
  'moneyFogHalloween3.name': 'Pouso do Barqueiro',
  'moneyFogHalloween4.name': 'O Gato Preto',
  'moneyFogHalloween5.name': 'Canto da Teia',
  'moneyFogHalloween6.name': 'Porão do Conde',
  'moneyFogHalloween7.name': 'Torre da Coruja',
  'moneyFogHalloween8.name': 'Salão do Luar',

  'Xmas.Fog.clear.notEnoughWands':
    'Varinhas que faltam para soprar estas nuvens de neve: %{wands}. Seus heróis recolhem mais!',
  'Xmas.Battle.notEnoughWands': 'Varinhas que faltam: %{wands}. Seus heróis recolhem mais na neve!',
  'Xmas.LocalPushes.PUMPKIN_RIPE': [
    'Seus heróis estão com as sacolas cheias e os pés gelados. Venha ver o que eles acharam!',
    'Não cabe mais nada nas sacolas. O Papai Noel ia ficar orgulhoso!',
  ],
  'Xmas.CustomersWindow.Title': 'Listas de desejos',
  'Xmas.RudolfGuideWindow.title': 'O trenó do Rodolfo',
  'Xmas.RudolfGuideWindow.description': 'Rodolfo está juntando presentes para as crianças.',
  'Xmas.RudolfGuideWindow.firstStage': 'Junte bolas, bonecas e ursinhos.',
  'Xmas.RudolfGuideWindow.secondStage': 'Já tem tudo? Toque nele e depois em “Trocar”!',
  'Xmas.RudolfGuideWindow.thirdStage': 'Ele dá moedas e, às vezes, algo mais!',
  'Xmas.ImproverGuideWindow.firstStage': 'Arraste um presente até aqui.',
  'Xmas.ImproverGuideWindow.secondStage': 'Espere o novo embrulho.',
  'Xmas.ImproverGuideWindow.thirdStage': 'Ficou ainda melhor!',
  'Xmas.ExpeditionWandsGuideWindow.title': 'Varinhas na neve',
  'Xmas.ExpeditionWandsGuideWindow.firstStage': 'Junte o que esquenta um herói.',
  'Xmas.ExpeditionWandsGuideWindow.secondStage': 'Toque nos heróis para pegar as varinhas.',
  'Xmas.ExpeditionWandsGuideWindow.thirdStage': 'Limpe o céu sobre a vila!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.title': 'A festa dos flocos',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.description': 'Seu trabalho rende flocos de neve!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Junte, e faça trabalhos que levam tempo.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Cada floco leva você mais alto.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Os três primeiros ganham presentes!',
  'Xmas.ExpeditionFeastWindow.title': 'Festa dos flocos',
  'Xmas.ExpeditionFeastWindow.tooltip.amount': 'Flocos pelo seu trabalho',
  'Xmas.ExpeditionPassRulesWindow.title': 'A árvore de Natal',
  'Xmas.ExpeditionPassRulesWindow.firstStage': 'Junte brinquedos, meias e tudo o que esquenta.',
  'Xmas.ExpeditionPassRulesWindow.secondStage': 'Toque nas estrelas para coletar.',
  'Xmas.ExpeditionPassRulesWindow.thirdStage': 'A cada nível, sua árvore ganha um enfeite novo!',
  'Xmas.PassWindow.moreItemsToolTip.star': 'Colete mais estrelas, e sua árvore ganha enfeites até aqui',

  'RefillTankWindow.xmas.description':
    'O chocolate esfriou, e os pés também. Quer que eu esquente tudo agora mesmo?',
};
