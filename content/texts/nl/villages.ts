/** What is said differently in the haunted village and in the village in the snow. */
export const texts: Record<string, string | string[]> = {
  'TravelBook.title.halloween': 'Spookdorp',
  'TravelBook.title.xmas': 'Sneeuwdorp',
  'TravelBook.message.keys.halloween': 'Je monsters vonden toverstokken.',
  'TravelBook.message.keys.xmas': 'Je helden vonden toverstokken in de sneeuw.',
  'TravelBookForce.halloween': 'Iemand heeft de pompoenen aangestoken! Open het reisboek, als je durft!',
  'TravelBookForce.xmas': 'Hoor je de belletjes? Open het reisboek, en trek iets warms aan!',

  'Units.xmruins.stage1.name': 'Ingesneeuwd paviljoen',
  'Units.xmworker.stage5.name': 'Winter\u00adklusser',

  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.title': 'Middernachtfeest',
  'Halloween.ExpeditionFeastWindow.title': 'Middernachtfeest',
  'Halloween.Offer.IconForce': 'Iets voor dappere reizigers. Kijk maar eens!',
  'Halloween.ExpeditionPassRulesWindow.title': 'De wenswilg',
  'Halloween.ExpeditionPassRulesWindow.secondStage': 'Tik op de sterren voordat de vleermuizen het doen.',
  'Halloween.OpenChestWindow.question': 'Er rammelt iets. Zullen we kijken?',
  'Halloween.Fog.clear.notEnoughWands':
    'Voor deze mist heb je nog toverstokken nodig: %{wands}. Je monsters verzamelen ze!',
  'Halloween.FeastMissionRulesWindow.ExpeditionFeast.description':
    'Een uur lang telt alles mee wat je hier doet!',
  'Halloween.ExpeditionWandsGuideWindow.title': 'Nachtelijke toverij',
  'Halloween.ExpeditionWandsGuideWindow.firstStage': 'Combineer de spullen van een monster.',
  'Halloween.ExpeditionWandsGuideWindow.secondStage': 'Tik je monsters aan voor hun toverstokken.',
  'Halloween.ExpeditionWandsGuideWindow.thirdStage': 'Laat wat licht in het dorp!',
  'Halloween.LocalPushes.PUMPKIN_RIPE': [
    'Je monsters kunnen geen toverstok meer dragen. Ze wachten op je in het donker!',
    'De pompoenzakken zitten vol. Boe!',
  ],
  'Halloween.Battle.notEnoughWands': 'Je monsters verzamelen toverstokken voor je. Nog nodig: %{wands}',

  'Tutorial.story_hlfranky_0.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Daar beneden zit iemand. Stuur de klusser!',
  'Tutorial.story_hlfranky_0.step2': 'Drie bouten: meer heeft hij niet nodig. Combineer ze, en stap opzij!',
  'Tutorial.story_hlfranky_1.step1': 'Vier toverstokken! Genoeg voor deze mist.',
  'moneyFogHalloween1.name': 'Kaarsen\u00adrots',
  'moneyFogHalloween2.name': 'Pompoen\u00adveldje',
  'moneyFogHalloween3.name': 'Veermans\u00adrust',
  'moneyFogHalloween4.name': 'De Zwarte Kat',
  'moneyFogHalloween5.name': 'Spinrag\u00adhoekje',
  'moneyFogHalloween6.name': 'Graven\u00adkelder',
  'moneyFogHalloween7.name': 'Uilentoren',
  'moneyFogHalloween8.name': 'Maanlicht\u00adbalzaal',

  'Xmas.Fog.clear.notEnoughWands':
    'Voor deze sneeuwwolken heb je nog toverstokken nodig: %{wands}. Je helden verzamelen ze!',
  'Xmas.Battle.notEnoughWands': 'Je helden zoeken toverstokken in de sneeuw. Nog nodig: %{wands}',
  'Xmas.LocalPushes.PUMPKIN_RIPE': [
    'Je helden hebben volle zakken en koude voeten. Kom kijken wat ze hebben gevonden!',
    'Alle zakken zijn vol. De Kerstman zou trots op je zijn!',
  ],
  'Xmas.CustomersWindow.Title': 'Verlanglijstjes',
  'Xmas.RudolfGuideWindow.title': 'Rudolf en zijn slee',
  'Xmas.RudolfGuideWindow.description': 'Laad zijn slee vol, en hij brengt je schatten.',
  'Xmas.RudolfGuideWindow.firstStage': 'Sleep ballen, poppen en teddyberen naar hem toe.',
  'Xmas.RudolfGuideWindow.secondStage': 'Hij is onderweg. Zijn neus wijst hem de weg.',
  'Xmas.RudolfGuideWindow.thirdStage': 'Pak wat hij voor je heeft meegebracht!',
  'Xmas.ImproverGuideWindow.firstStage': 'Sleep hier een cadeau heen.',
  'Xmas.ImproverGuideWindow.secondStage': 'Laat het opnieuw inpakken.',
  'Xmas.ImproverGuideWindow.thirdStage': 'Nu is het nog mooier!',
  'Xmas.ExpeditionWandsGuideWindow.title': 'Toverij in de sneeuw',
  'Xmas.ExpeditionWandsGuideWindow.firstStage': 'Combineer wat een held warm houdt.',
  'Xmas.ExpeditionWandsGuideWindow.secondStage': 'Tik je helden aan voor hun toverstokken.',
  'Xmas.ExpeditionWandsGuideWindow.thirdStage': 'Maak de lucht boven het dorp weer helder!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.title': 'Het sneeuwvlokkenfeest',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.description':
    'Alles wat je hier doet, levert sneeuwvlokken op!',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Combineer, bouw en graaf in de sneeuw.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Elke sneeuwvlok brengt je hoger.',
  'Xmas.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'De eerste drie krijgen cadeaus!',
  'Xmas.ExpeditionFeastWindow.title': 'Sneeuwvlokkenfeest',
  'Xmas.ExpeditionFeastWindow.tooltip.amount': 'Sneeuwvlokken voor je werk',
  'Xmas.ExpeditionPassRulesWindow.title': 'De kerstboom',
  'Xmas.ExpeditionPassRulesWindow.firstStage': 'Combineer speelgoed, sokken en alles wat warm is.',
  'Xmas.ExpeditionPassRulesWindow.secondStage': 'Tik op de sterren om ze te pakken.',
  'Xmas.ExpeditionPassRulesWindow.thirdStage': 'Bij elk level komt er iets nieuws in je boom te hangen!',
  'Xmas.PassWindow.moreItemsToolTip.star': 'Verzamel meer sterren, dan is je boom tot hier versierd',

  'RefillTankWindow.xmas.description':
    'De chocolademelk is koud, en de voeten ook. Zal ik ze meteen opwarmen?',
};
