/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Il y a tant d’enfants\u00a0! Tu as des cadeaux pour mon traîneau\u00a0?',
  'CustomersWindow.Text.xmgnome': 'Apporte-moi ça, et je te donne une nouvelle pièce\u00a0!',
  'CustomersWindow.Text.xmplane': 'Il manque une pièce. Le gnome peut en fabriquer une\u00a0!',
  'CustomersWindow.Text.xmlamberjack': 'Offre-moi quelque chose de joli, et je te scie des planches\u00a0!',
  'CustomersWindow.Text.xmbridge': 'Des planches, des cadeaux pour les bâtisseurs, et ça avance\u00a0!',

  'Tutorial.story_xmcookie_0.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Ces caisses sont pleines de jouets. Envoie l’ouvrier\u00a0!',
  'Tutorial.story_xmcookie_0.step2': 'Trois emporte-pièces font un bonhomme. Fusionne-les\u00a0!',
  'Tutorial.story_xmcookie_1.step1': 'Quatre baguettes\u00a0! Souffle sur ces nuages de neige.',

  'Quest.find.title': 'Trouve\u00a0: %{name}',

  'moneyFogXmas1.name': 'Coin du cacao',
  'moneyFogXmas2.name': 'Mont Boule-de-neige',
  'moneyFogXmas3.name': 'Le Poêle bien chaud',
  'moneyFogXmas4.name': 'Pointe des grelots',
  'moneyFogXmas5.name': 'Île aux bougies',
  'moneyFogXmas6.name': 'Étang des patineurs',
  'moneyFogXmas7.name': 'Rocher de la moufle',
  'moneyFogXmas8.name': 'Aurore boréale',
  'moneyFogXmas9.name': 'Pic de sucre',
  'moneyFogXmas10.name': 'Baie de la cannelle',
  'moneyFogXmas11.name': 'Îlot aux lanternes',
  'moneyFogXmas12.name': 'Jardin de la Reine des neiges',
  'factory2FogXmas.name': 'Écurie de Rudolphe',
};
