/** The travel book and its worlds. */
const book = {
  'TravelBookWindow.Title': 'Carnet de voyage',
  'TravelBook.title.main': 'Ton île',
  'TravelBook.title.dragonia': 'Terre des dragons',
  'TravelBook.title.rapunzel': 'Jardins des nuages',
  'TravelBook.title.rapunzel2': 'Tour des étoiles',
  'TravelBook.soon': 'Bientôt',
  Go: 'En route',
  Soon: 'Bientôt',
  'TravelBook.soonTooltip': 'On cherche encore le chemin qui y mène.',
  'TravelBook.current': 'Tu es ici',
  'TravelBook.message.welcome': 'Un nouveau monde t’attend\u00a0!',
  'TravelBook.message.finished': 'Le voyage est fini. Viens dire au revoir\u00a0!',
  'TravelBook.message.built': 'Ton bâtiment est prêt.',
  'TravelBook.message.energy': 'Ton énergie est au complet.',
  'TravelBook.message.keys.dragonia': 'Tes dragons ont ramassé des baguettes.',
  'TravelBook.message.keys.rapunzel': 'Quelqu’un t’attend à la tour.',
  'TravelBook.message.keys.rapunzel2': 'À la tour, les machines attendent leurs pièces détachées.',
  'TravelBookForce.dragonia': 'Un dragon m’a écrit\u00a0! Ouvre le carnet de voyage, et en route\u00a0!',
  'TravelBookForce.rapunzel':
    'Un prince appelle à l’aide, bien au-dessus des nuages\u00a0! Ouvre le carnet de voyage\u00a0!',
  'TravelBookForce.rapunzel2':
    'À la tour, un centaure répare ses machines, et il a besoin de toi\u00a0! Ouvre le carnet de voyage\u00a0!',
  'ExpeditionProgressHint.remaining':
    '%{name}\u00a0: va plus loin, tu rapporteras plus de trésors\u00a0! Jours restants\u00a0: %{remaining}',
  'ExpeditionProgressHint.completed': '%{name}\u00a0: le voyage est fini. Viens dire au revoir\u00a0!',
  'ExitExpeditionIcon.title': 'Rentrer',
  'ExpeditionFinishWindow.text':
    'Quel voyage\u00a0! Tu vas manquer à tout le monde, ici. Je fais tes valises, et on rentre à la maison\u00a0!',
};

const dragonia = {
  'CustomersWindow.Title': 'Souhaits',
  'CustomersWindow.Text.rpprince': 'Apporte-moi ça, et je te récompenserai royalement\u00a0!',
  'CustomersWindow.Text.rpthrone':
    'Un petit plaisir pour le trône, et quelqu’un viendra peut-être s’y asseoir.',
  'CustomersWindow.Text.rpdoorway': 'Avec ça, la porte s’ouvre un peu plus.',
  'CustomersWindow.Text.rptrolley': 'Il manque une pièce au wagonnet.',
  'CustomersWindow.Text.rpcrane': 'Il manque une pièce à la grue.',
  'CustomersWindow.Text.rppress': 'Il manque quelques pièces à la presse.',
  'CustomersWindow.Text.rptelescope': 'Encore une lentille, et à nous les étoiles\u00a0!',
  'CustomersWindow.Text.rpcentaur': 'Des matériaux, s’il te plaît\u00a0! J’en ferai une pièce.',
  'CustomersWindow.Text.rprapuncust': 'On fait un échange\u00a0?',
  'Customer.Ingredients': 'Il faut',
  'Customer.Orders': 'En échange',
  'Customer.Exchange': 'Échanger',

  'Tutorial.dragonia.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Trois œufs qui s’ennuient tout seuls. Fusionne-les\u00a0!',
  'Tutorial.dragonia.step2': 'Un dragon\u00a0! Il a des baguettes. Tapote-le\u00a0!',
  'Tutorial.dragonia.step3': 'Quatre baguettes\u00a0! De quoi chasser cette brume.',
  'Tutorial.dragonia.step4': 'Il y a du bois là-dedans. Envoie l’ouvrier\u00a0!',
  'Tutorial.dragonia.step5': 'Fini\u00a0! Touche ici pour prendre ton bois.',
  'Tutorial.dragonia.step6': 'Déjà à bout de souffle\u00a0? Ravive son feu\u00a0: c’est cadeau\u00a0!',
  'Rapunzel.Fog.clear.notEnoughWands':
    'Il te manque des baguettes pour chasser cette brume\u00a0: %{wands}. Cherche par ici, et sous d’autres brumes\u00a0!',
  'Rapunzel.DailyTask.33.Title': 'Termine des travaux qui coûtent de l’énergie',
  'Rapunzel.DailyTask.28.Title': 'Vide des malles, des armoires et des buissons',
  'Rapunzel.DailyTask.43.Title': 'Fabrique ce qui coûte de l’énergie',
  'Rapunzel.Quest.build.title': 'Fabrique\u00a0: %{name}',
  'Rapunzel.InstantWorkerGuideWindow.thirdStage': 'Pas de chantier ici\u00a0: vends plutôt ses outils\u00a0!',
  'Dragonia.Fog.clear.notEnoughWands':
    'Il te manque des baguettes pour chasser cette brume\u00a0: %{wands}. Tes dragons en ramassent\u00a0!',
  'Dragonia.Battle.notEnoughWands': 'Tes dragons te ramassent des baguettes. Il en manque\u00a0: %{wands}',
  'Dragonia.ExpeditionPassRulesWindow.secondStage': 'Touche les étoiles avant les dragons\u00a0!',
  'moneyFogDragonia1.name': 'Rocher ardent',
  'moneyFogDragonia2.name': 'Terrasse aux coquilles',
  'moneyFogDragonia3.name': 'Arche qui siffle',
  'moneyFogDragonia4.name': 'Corniche aux lanternes',
  'moneyFogDragonia5.name': 'Pré des vieilles peaux',
  'moneyFogDragonia6.name': 'Creux de la fumée',
  'moneyFogDragonia7.name': 'Halte du cavalier',
  'moneyFogDragonia8.name': 'Escalier de cuivre',
  'moneyFogDragonia9.name': 'Nid de bruyère',
  'moneyFogDragonia10.name': 'Perchoir du tonnerre',
  'moneyFogDragonia11.name': 'Le Vieux Magot',
  'factory2FogDragonia.name': 'Île des armuriers',
};

/**
 * The two tutorials differ in length, three steps and five, and their sentences point back to
 * earlier ones. In 'Tutorial.rapunzel.step2', "les prendre" means the dolls named in step 1, so a
 * new noun there may need a new pronoun here. In the second tutorial, steps 1 and 2 send the
 * player to a voice and then to a tap, steps 3 and 4 do the same again, and step 5 joins "les
 * trois", a count written as a word that has to agree with what the player holds by then.
 */
const rapunzel = {
  'Tutorial.rapunzel.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! Quelqu’un a oublié des poupées là-dedans. Va voir\u00a0!',
  'Tutorial.rapunzel.step2': 'Fini\u00a0! Touche ici pour les prendre.',
  'Tutorial.rapunzel.step3': 'Le prince attendait ça. Tapote-lui l’épaule\u00a0!',
  'Tutorial.rapunzel2.step1':
    'Plus tu iras loin, plus tu rapporteras de pièces et d’énergie\u00a0! J’entends une voix là-dedans. Va voir\u00a0!',
  'Tutorial.rapunzel2.step2': 'Touche ici, et regarde qui c’est\u00a0!',
  'Tutorial.rapunzel2.step3': 'Et là, une autre voix\u00a0! Va voir là aussi\u00a0!',
  'Tutorial.rapunzel2.step4': 'Touche encore ici.',
  'Tutorial.rapunzel2.step5': 'Réunis les trois, et elle se réveille\u00a0!',
  'moneyFogRapunzel1.name': 'Terrasse de la rosée',
  'moneyFogRapunzel2.name': 'Coin des lavandes',
  'moneyFogRapunzel3.name': 'Jardin du cadran',
  'moneyFogRapunzel4.name': 'Allée des paons',
  'moneyFogRapunzel5.name': 'La Haie d’argent',
};

/**
 * With no type annotation, the merged object keeps every key as a known property, so code that
 * reads a misspelled literal key from it is stopped by the compiler. Annotating it as
 * Record<string, string> would give that up. The three groups have no key in common; a repeated
 * one would take its value from the group spread last, so rapunzel would win over dragonia, and
 * dragonia over book. A key written twice inside a single group is reported by the compiler, but
 * one repeated across two groups is not.
 */
export const texts = { ...book, ...dragonia, ...rapunzel };
