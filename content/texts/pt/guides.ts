/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Monumentos',
  'LandmarkGuideWindow.description': 'Heróis de longe deixam lembranças grandiosas.',
  'LandmarkGuideWindow.firstStage': 'Complete o herói durante a viagem.',
  'LandmarkGuideWindow.secondStage': 'Em troca, você ganha um monumento!',
  'LandmarkGuideWindow.thirdStage': 'Em casa, toque no lugar dele para trocar.',

  'rpprince_guide_window.title': 'Materiais',
  'rpprince_guide_window.description': 'Alguém por aqui sonha com eles.',
  'rpprince_guide_window.firstStage': 'Junte até ficar completo.',
  'rpprince_guide_window.secondStage': 'Toque em quem pediu e depois em “Trocar”.',
  'rpprince_guide_window.thirdStage': 'Junte o que receber em troca!',

  'rpthrone_guide_window.title': 'Mimos',
  'rpthrone_guide_window.description': 'O trono adora.',
  'rpthrone_guide_window.firstStage': 'Junte até ficar completo.',
  'rpthrone_guide_window.secondStage': 'Toque no trono e depois em “Trocar”.',
  'rpthrone_guide_window.thirdStage': 'Pedaço por pedaço, alguém ganha vida!',

  'ImproverGuideWindow.description': 'O presente sai melhor do que entrou.',
  'ImproverGuideWindow.firstStage': 'Arraste um presente até aqui.',
  'ImproverGuideWindow.secondStage': 'Espere um pouquinho.',
  'ImproverGuideWindow.thirdStage': 'Ele cresceu!',

  'PortalGuideWindow.description': 'O caminho mais curto para casa.',
  'PortalGuideWindow.firstStage': 'Arraste um cristal ou um Mestre de Obras até aqui.',
  'PortalGuideWindow.secondStage': 'Ele espera por você na sua ilha.',
  'PortalGuideWindow.thirdStage': 'Amanhã o portal abre de novo.',

  'ExpeditionWandsGuideWindow.title': 'Varinhas',
  'ExpeditionWandsGuideWindow.description': 'Aqui quem recolhe a magia são os heróis.',
  'ExpeditionWandsGuideWindow.firstStage': 'Junte heróis.',
  'ExpeditionWandsGuideWindow.secondStage': 'Toque neles para pegar as varinhas.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Espante a névoa!',

  'ExpeditionPassRulesWindow.title': 'O passe',
  'ExpeditionPassRulesWindow.description': 'Cada estrela conta.',
  'ExpeditionPassRulesWindow.firstStage': 'Junte e construa.',
  'ExpeditionPassRulesWindow.secondStage': 'Toque nas estrelas para coletar.',
  'ExpeditionPassRulesWindow.thirdStage': 'Cada nível traz uma recompensa!',

  'PassRulesWindow.title': 'O passe',
  'PassRulesWindow.description': 'Quem constrói é recompensado.',
  'PassRulesWindow.firstStage': 'Mande os trabalhadores construírem.',
  'PassRulesWindow.secondStage': 'Toque nas estrelas para coletar.',
  'PassRulesWindow.thirdStage': 'Cada nível traz uma recompensa!',

  'SalePassRulesWindow.title': 'O passe',
  'SalePassRulesWindow.description': 'Compras rendem cristais.',
  'SalePassRulesWindow.firstStage': 'Compre algo nestas lojas.',
  'SalePassRulesWindow.secondStage': 'Toque nos cristais para coletar.',
  'SalePassRulesWindow.thirdStage': 'Cada nível traz uma recompensa!',

  'KrakenFeastGuideWindow.title': 'Festa dos krakens',
  'KrakenFeastGuideWindow.description': 'Quem põe mais krakens para correr?',
  'KrakenFeastGuideWindow.firstStage': 'Toque nos krakens e use suas varinhas.',
  'KrakenFeastGuideWindow.secondStage': 'Cada um leva você mais alto.',
  'KrakenFeastGuideWindow.thirdStage': 'Os três primeiros ganham presentes!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'A festa',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Seu trabalho rende pontos!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Junte, e faça trabalhos que levam tempo.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Cada ponto leva você mais alto.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Os três primeiros ganham presentes!',
};
