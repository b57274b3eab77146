/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Dižbūves',
  'LandmarkGuideWindow.description': 'Varoņi no tālienes atstāj kaut ko dižu.',
  'LandmarkGuideWindow.firstStage': 'Ceļojumā saliec varoni līdz galam.',
  'LandmarkGuideWindow.secondStage': 'Par to tu saņemsi dižbūvi!',
  'LandmarkGuideWindow.thirdStage': 'Mājās pieskaries tās vietai, ja gribi to mainīt.',

  'rpprince_guide_window.title': 'Materiāli',
  'rpprince_guide_window.description': 'Kāds te par tiem sapņo.',
  'rpprince_guide_window.firstStage': 'Apvieno, līdz viss ir gatavs.',
  'rpprince_guide_window.secondStage': 'Pieskaries tam, kas to lūdz, un pogai „Mainīt”.',
  'rpprince_guide_window.thirdStage': 'Apvieno to, ko saņem pretī!',

  'rpthrone_guide_window.title': 'Cienasti',
  'rpthrone_guide_window.description': 'Tronis tos dievina.',
  'rpthrone_guide_window.firstStage': 'Apvieno, līdz viss ir gatavs.',
  'rpthrone_guide_window.secondStage': 'Pieskaries tronim un pogai „Mainīt”.',
  'rpthrone_guide_window.thirdStage': 'Pa gabaliņam kāds atdzīvojas!',

  'ImproverGuideWindow.description': 'No šejienes dāvanas iznāk vēl labākas.',
  'ImproverGuideWindow.firstStage': 'Atvelc šurp dāvanu.',
  'ImproverGuideWindow.secondStage': 'Mazliet pagaidi.',
  'ImproverGuideWindow.thirdStage': 'Tā ir izaugusi!',

  'PortalGuideWindow.description': 'Īsākais ceļš uz mājām.',
  'PortalGuideWindow.firstStage': 'Atvelc šurp kristālu vai būvmeistaru.',
  'PortalGuideWindow.secondStage': 'Tas gaidīs tevi uz salas.',
  'PortalGuideWindow.thirdStage': 'Rīt vārti atvērsies atkal.',

  'ExpeditionWandsGuideWindow.title': 'Burvju nūjiņas',
  'ExpeditionWandsGuideWindow.description': 'Te burvību vāc varoņi.',
  'ExpeditionWandsGuideWindow.firstStage': 'Apvieno varoņus.',
  'ExpeditionWandsGuideWindow.secondStage': 'Pieskaries viņiem un paņem nūjiņas.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Dzen miglu prom!',

  'ExpeditionPassRulesWindow.title': 'Balvu kāpnes',
  'ExpeditionPassRulesWindow.description': 'Katra zvaigzne skaitās.',
  'ExpeditionPassRulesWindow.firstStage': 'Apvieno un būvē.',
  'ExpeditionPassRulesWindow.secondStage': 'Pieskaries zvaigznēm, lai tās savāktu.',
  'ExpeditionPassRulesWindow.thirdStage': 'Katrs līmenis nes balvu!',

  'PassRulesWindow.title': 'Balvu kāpnes',
  'PassRulesWindow.description': 'Kas būvē, tas saņem balvas.',
  'PassRulesWindow.firstStage': 'Liec strādniekiem būvēt.',
  'PassRulesWindow.secondStage': 'Pieskaries zvaigznēm, lai tās savāktu.',
  'PassRulesWindow.thirdStage': 'Katrs līmenis nes balvu!',

  'SalePassRulesWindow.title': 'Balvu kāpnes',
  'SalePassRulesWindow.description': 'Iepirkšanās nes kristālus.',
  'SalePassRulesWindow.firstStage': 'Nopērc kaut ko šajās bodītēs.',
  'SalePassRulesWindow.secondStage': 'Pieskaries kristāliem, lai tos savāktu.',
  'SalePassRulesWindow.thirdStage': 'Katrs līmenis nes balvu!',

  'KrakenFeastGuideWindow.title': 'Krakenu svētki',
  'KrakenFeastGuideWindow.description': 'Kurš aizdzīs visvairāk krakenu?',
  'KrakenFeastGuideWindow.firstStage': 'Pieskaries krakeniem un liec lietā nūjiņas.',
  'KrakenFeastGuideWindow.secondStage': 'Katrs krakens ceļ tevi augstāk.',
  'KrakenFeastGuideWindow.thirdStage': 'Pirmie trīs saņem dāvanas!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Spāru svētki',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'Čaklas rokas krāj punktus!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Apvieno un dari darbus, kas prasa laiku.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Katrs punkts ceļ tevi augstāk.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Pirmie trīs saņem dāvanas!',
};
