/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Monumenti',
  'LandmarkGuideWindow.description': 'Gli eroi che vengono da lontano lasciano qualcosa di grande.',
  'LandmarkGuideWindow.firstStage': 'Completa l’eroe durante il viaggio.',
  'LandmarkGuideWindow.secondStage': 'In cambio ricevi un monumento!',
  'LandmarkGuideWindow.thirdStage': 'A casa, tocca il suo posto per cambiarlo.',

  'rpprince_guide_window.title': 'Materiali',
  'rpprince_guide_window.description': 'Qui c’è qualcuno che li desidera.',
  'rpprince_guide_window.firstStage': 'Unisci fino all’ultimo pezzo.',
  'rpprince_guide_window.secondStage': 'Tocca chi lo chiede, poi “Scambia”.',
  'rpprince_guide_window.thirdStage': 'Unisci quello che ricevi in cambio!',

  'rpthrone_guide_window.title': 'Leccornie',
  'rpthrone_guide_window.description': 'Il trono ne va matto.',
  'rpthrone_guide_window.firstStage': 'Unisci fino all’ultimo pezzo.',
  'rpthrone_guide_window.secondStage': 'Tocca il trono, poi “Scambia”.',
  'rpthrone_guide_window.thirdStage': 'Pezzo dopo pezzo, qualcuno prende vita!',

  'ImproverGuideWindow.description': 'I regali escono più belli di come sono entrati.',
  'ImproverGuideWindow.firstStage': 'Trascina qui un regalo.',
  'ImproverGuideWindow.secondStage': 'Aspetta un po’.',
  'ImproverGuideWindow.thirdStage': 'È cresciuto!',

  'PortalGuideWindow.description': 'La via più breve per casa.',
  'PortalGuideWindow.firstStage': 'Trascina qui un cristallo o un capomastro.',
  'PortalGuideWindow.secondStage': 'Ti aspetta sulla tua isola.',
  'PortalGuideWindow.thirdStage': 'Domani il portale si riapre.',

  'ExpeditionWandsGuideWindow.title': 'Bacchette',
  'ExpeditionWandsGuideWindow.description': 'Qui la magia la raccolgono gli eroi.',
  'ExpeditionWandsGuideWindow.firstStage': 'Unisci gli eroi.',
  'ExpeditionWandsGuideWindow.secondStage': 'Toccali e prendi le loro bacchette.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Scaccia la nebbia!',

  'ExpeditionPassRulesWindow.title': 'Il pass',
  'ExpeditionPassRulesWindow.description': 'Ogni stella conta.',
  'ExpeditionPassRulesWindow.firstStage': 'Unisci e costruisci.',
  'ExpeditionPassRulesWindow.secondStage': 'Tocca le stelle per raccoglierle.',
  'ExpeditionPassRulesWindow.thirdStage': 'Ogni livello porta un premio!',

  'PassRulesWindow.title': 'Il pass',
  'PassRulesWindow.description': 'Chi costruisce viene premiato.',
  'PassRulesWindow.firstStage': 'Metti al lavoro gli operai.',
  'PassRulesWindow.secondStage': 'Tocca le stelle per raccoglierle.',
  'PassRulesWindow.thirdStage': 'Ogni livello porta un premio!',

  'SalePassRulesWindow.title': 'Il pass',
  'SalePassRulesWindow.description': 'Chi fa acquisti trova cristalli.',
  'SalePassRulesWindow.firstStage': 'Compra qualcosa in questi negozi.',
  'SalePassRulesWindow.secondStage': 'Tocca i cristalli per raccoglierli.',
  'SalePassRulesWindow.thirdStage': 'Ogni livello porta un premio!',

  'KrakenFeastGuideWindow.title': 'Sagra dei kraken',
  'KrakenFeastGuideWindow.description': 'Chi ne scaccia di più?',
  'KrakenFeastGuideWindow.firstStage': 'Tocca i kraken e usa le bacchette.',
  'KrakenFeastGuideWindow.secondStage': 'Ognuno ti porta più in alto.',
  'KrakenFeastGuideWindow.thirdStage': 'Regali per i primi tre!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'La sagra',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Chi si dà da fare fa punti!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Unisci, e fai lavori che richiedono tempo.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Ogni punto ti porta più in alto.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Regali per i primi tre!',
};
