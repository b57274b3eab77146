/** What units say about themselves, beside their names. */
export const texts: Record<string, string> = {
  'Units.unknown.description': 'Noslēpums no jaunākas spēles versijas. Atjaunini, un uzzināsi!',

  'RudolfGuideWindow.title': 'Dāvanu maiņa',
  'RudolfGuideWindow.description': 'Nes dāvanas un saņem par tām dārgumus!',
  'RudolfGuideWindow.firstStage': 'Aizvelc viņam trīs dāvanas: jo labākas, jo vairāk skaitās.',
  'RudolfGuideWindow.secondStage': 'Mazliet pagaidi.',
  'RudolfGuideWindow.thirdStage': 'Paņem to, ko par tām saņēmi!',
};
