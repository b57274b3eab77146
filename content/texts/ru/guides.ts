/** Each guide in three pictures and as few words as possible. */
export const texts = {
  'LandmarkGuideWindow.title': 'Диковинки',
  'LandmarkGuideWindow.description': 'Герои издалека любят оставить след.',
  'LandmarkGuideWindow.firstStage': 'Соберите героя в путешествии.',
  'LandmarkGuideWindow.secondStage': 'В благодарность вы получите диковинку!',
  'LandmarkGuideWindow.thirdStage': 'Дома её можно сменить: нажмите на площадку.',

  'rpprince_guide_window.title': 'Материалы',
  'rpprince_guide_window.description': 'Кто-то здесь о них мечтает.',
  'rpprince_guide_window.firstStage': 'Соединяйте, пока не будет готово.',
  'rpprince_guide_window.secondStage': 'Нажмите на того, кто просит, и\u00a0на «Обменять».',
  'rpprince_guide_window.thirdStage': 'Соединяйте то, что дали взамен!',

  'rpthrone_guide_window.title': 'Гостинцы',
  'rpthrone_guide_window.description': 'Трон от них без ума.',
  'rpthrone_guide_window.firstStage': 'Соединяйте, пока не будет готово.',
  'rpthrone_guide_window.secondStage': 'Нажмите на трон и\u00a0на «Обменять».',
  'rpthrone_guide_window.thirdStage': 'Мало-помалу кто-то оживает!',

  'ImproverGuideWindow.description': 'Подарки выходят отсюда лучше прежнего.',
  'ImproverGuideWindow.firstStage': 'Перетащите сюда подарок.',
  'ImproverGuideWindow.secondStage': 'Чуточку подождите.',
  'ImproverGuideWindow.thirdStage': 'А он подрос!',

  'PortalGuideWindow.description': 'Кратчайший путь домой.',
  'PortalGuideWindow.firstStage': 'Перетащите сюда кристалл или мастера-строителя.',
  'PortalGuideWindow.secondStage': 'Он дождётся вас на острове.',
  'PortalGuideWindow.thirdStage': 'Завтра врата откроются снова.',

  'ExpeditionWandsGuideWindow.title': 'Палочки',
  'ExpeditionWandsGuideWindow.description': 'Здесь волшебство собирают герои.',
  'ExpeditionWandsGuideWindow.firstStage': 'Соединяйте героев.',
  'ExpeditionWandsGuideWindow.secondStage': 'Нажимайте на них и берите палочки.',
  'ExpeditionWandsGuideWindow.thirdStage': 'Разгоняйте туман!',

  'ExpeditionPassRulesWindow.title': 'Лестница наград',
  'ExpeditionPassRulesWindow.description': 'Каждая звезда на счету.',
  'ExpeditionPassRulesWindow.firstStage': 'Соединяйте и стройте.',
  'ExpeditionPassRulesWindow.secondStage': 'Нажимайте на звёзды и собирайте их.',
  'ExpeditionPassRulesWindow.thirdStage': 'Что ни уровень, то награда!',

  'PassRulesWindow.title': 'Лестница наград',
  'PassRulesWindow.description': 'Кто строит, тому и награда.',
  'PassRulesWindow.firstStage': 'Пусть рабочие строят.',
  'PassRulesWindow.secondStage': 'Нажимайте на звёзды и собирайте их.',
  'PassRulesWindow.thirdStage': 'Что ни уровень, то награда!',

  'SalePassRulesWindow.title': 'Лестница наград',
  'SalePassRulesWindow.description': 'За покупки\u00a0— кристаллы.',
  'SalePassRulesWindow.firstStage': 'Покупайте в этих лавках.',
  'SalePassRulesWindow.secondStage': 'Нажимайте на кристаллы и собирайте их.',
  'SalePassRulesWindow.thirdStage': 'Что ни уровень, то награда!',

  'KrakenFeastGuideWindow.title': 'Праздник кракенов',
  'KrakenFeastGuideWindow.description': 'Кто прогонит больше всех?',
  'KrakenFeastGuideWindow.firstStage': 'Нажимайте на кракенов и машите палочками.',
  'KrakenFeastGuideWindow.secondStage': 'Каждый кракен поднимает вас выше.',
  'KrakenFeastGuideWindow.thirdStage': 'Первой тройке\u00a0— подарки!',

  'FeastMissionRulesWindow.ExpeditionFeast.title': 'Праздник',
  'FeastMissionRulesWindow.ExpeditionFeast.description': 'За труды дают очки!',
  'FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Соединяйте и делайте то, на что нужно время.',
  'FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Каждое очко поднимает вас выше.',
  'FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'Первой тройке\u00a0— подарки!',
};
