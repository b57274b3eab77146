/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Monumentos',
  'LandmarkGuideWindow.description': 'Los héroes de tierras lejanas dejan huella.',
  'LandmarkGuideWindow.firstStage': 'Consigue al héroe de cada viaje.',
  'LandmarkGuideWindow.secondStage': '¡A\u00a0cambio recibes un monumento!',
  'LandmarkGuideWindow.thirdStage': 'En casa, toca su lugar para cambiarlo.',

  'rpprince_guide_window.title': 'Materiales',
  'rpprince_guide_window.description': 'Alguien de aquí los desea.',
  'rpprince_guide_window.firstStage': 'Combina hasta completarlo.',
  'rpprince_guide_window.secondStage': 'Toca a quien lo pida y luego “Cambiar”.',
  'rpprince_guide_window.thirdStage': '¡Combina lo que te dan por él!',

  'rpthrone_guide_window.title': 'Caprichos',
  'rpthrone_guide_window.description': 'Al trono le encantan.',
  'rpthrone_guide_window.firstStage': 'Combina hasta completarlo.',
  'rpthrone_guide_window.secondStage': 'Toca el trono y luego “Cambiar”.',
  'rpthrone_guide_window.thirdStage': '¡Pieza a pieza, alguien cobra vida!',

  'ImproverGuideWindow.description': 'Los regalos salen mejores de lo que entran.',
  'ImproverGuideWindow.firstStage': 'Arrastra un regalo hasta aquí.',
  'ImproverGuideWindow.secondStage': 'Espera un poquito.',
  'ImproverGuideWindow.thirdStage': '¡Ha crecido!',

  'PortalGuideWindow.description': 'El camino más corto a casa.',
  'PortalGuideWindow.firstStage': 'Arrastra aquí un cristal o un maestro de obras.',
  'PortalGuideWindow.secondStage': 'Te espera en tu isla.',
  'PortalGuideWindow.thirdStage': 'Mañana el portal se abre otra vez.',

  'ExpeditionWandsGuideWindow.title': 'Varitas',
  'ExpeditionWandsGuideWindow.description': 'Aquí los héroes reúnen la magia.',
  'ExpeditionWandsGuideWindow.firstStage': 'Combina héroes.',
  'ExpeditionWandsGuideWindow.secondStage': 'Tócalos para recoger sus varitas.',
  'ExpeditionWandsGuideWindow.thirdStage': '¡Ahuyenta la niebla!',

  'ExpeditionPassRulesWindow.title': 'El pase',
  'ExpeditionPassRulesWindow.description': 'Cada estrella cuenta.',
  'ExpeditionPassRulesWindow.firstStage': 'Combina y construye.',
  'ExpeditionPassRulesWindow.secondStage': 'Toca las estrellas para reunirlas.',
  'ExpeditionPassRulesWindow.thirdStage': '¡Cada nivel trae una recompensa!',

  'PassRulesWindow.title': 'El pase',
  'PassRulesWindow.description': 'Construir tiene premio.',
  'PassRulesWindow.firstStage': 'Pon a tus obreros a construir.',
  'PassRulesWindow.secondStage': 'Toca las estrellas para reunirlas.',
  'PassRulesWindow.thirdStage': '¡Cada nivel trae una recompensa!',

  'SalePassRulesWindow.title': 'El pase',
  'SalePassRulesWindow.description': 'Tus compras traen cristales.',
  'SalePassRulesWindow.firstStage': 'Compra algo en estas tiendas.',
  'SalePassRulesWindow.secondStage': 'Toca los cristales para reunirlos.',
  'SalePassRulesWindow.thirdStage': '¡Cada nivel trae una recompensa!',

  'KrakenFeastGuideWindow.title': 'Fiesta de krakens',
  'KrakenFeastGuideWindow.description': '¿Quién ahuyenta más?',
  'KrakenFeastGuideWindow.firstStage': 'Toca los krakens y usa tus varitas.',
  'KrakenFeastGuideWindow.secondStage': 'Con cada uno subes más.',
  'KrakenFeastGuideWindow.thirdStage': '¡Hay regalos para los tres primeros!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'La fiesta',
  'FeastMissionRulesWindow.ExpeditionFeast.description': '¡Tu trabajo da puntos!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Combina y haz trabajos que lleven tiempo.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Con cada punto subes más.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': '¡Hay regalos para los tres primeros!',
};
