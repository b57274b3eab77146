/*
 * Holds the French conversations of the islanders and turns them into the exported texts with a
 * single call to `storyTexts`. Each entry pairs a story id with its lines in the order they are
 * spoken, from two lines in xmcookie_0 to four in king_3. The speakers are not written beside the
 * lines, so the array order is what ties a sentence to its voice. Adding, dropping or swapping a
 * line therefore has to be matched in the speaker data, or words end up in the wrong mouth. In
 * king_3, for example, the second line answers the king's question and the third is his reply.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Ouf\u00a0! Trois bonnets pour une seule tête. Merci de m’avoir remise en ordre\u00a0!',
    'Noisette\u00a0! On croyait que la brume t’avait avalée.',
    'Elle a essayé. Mais la brume ne supporte pas le pain frais. Trouve-moi du blé, et tu vas voir\u00a0!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'Tu vois ces poutres\u00a0? C’est mon grand-père qui a commencé ce château. Puis midi a sonné.',
    'C’était il y a soixante ans, Barnabé.',
    'Un très bon déjeuner. Apporte-moi les plus beaux manoirs de l’île, et on termine le travail\u00a0!',
  ],
  stone_9: [
    'Un château de pierre\u00a0! Il ne lui manque que les murs. Et le toit. Et la porte.',
    'Autrement dit, c’est un pré.',
    'Un pré plein d’avenir\u00a0! Fusionne-moi quelques donjons, et regarde-le pousser.',
  ],
  wagon_9: [
    'Un château à roulettes\u00a0? Et il va où\u00a0?',
    'Nulle part, tant que personne ne construit le château.',
    'Alors au travail\u00a0! J’ai déjà emballé ma cuillère.',
  ],
  bamboo_9: [
    'Le bambou pousse plus vite que je ne construis.',
    'Alors assieds-toi et attends.',
    'C’est fait. Depuis, ma chaise est au troisième étage. Autant en faire un palais\u00a0!',
  ],
  sapphire_10: [
    'Mais qui laisse un château de saphir à moitié fini\u00a0?',
    'Quelqu’un qui voulait d’abord compter les saphirs.',
    'Nous, on construit d’abord, et on compte après. Marché conclu\u00a0?',
  ],
  snow_10: [
    'Personne n’a jamais fini ce château de neige.',
    'Parce qu’ils sont tous entrés se réchauffer.',
    'Pas nous. Enfin, pas longtemps. Apporte de la neige, beaucoup de neige\u00a0!',
  ],
  lava_10: [
    'Un château de lave\u00a0? Et c’est sans danger\u00a0?',
    'Tout à fait. Évite juste de t’appuyer contre les murs.',
    'Enfin un four à ma taille\u00a0! On commence quand\u00a0?',
  ],
  sand_10: [
    'Tout château commence par un seau de sable.',
    'Et finit à la première averse.',
    'Pas celui-là. Celui-là aura une sonnette. Aide-moi à le faire sortir de terre\u00a0!',
  ],
  asia_10: [
    'On raconte qu’une fois le Palais de jade fini, le thé n’y manque jamais.',
    'Quelqu’un a essayé\u00a0?',
    'Personne avec autant de lanternes que toi.',
  ],

  // Heroes, put together at last.
  king_3: [
    'Enfin\u00a0! Sais-tu combien de temps un roi peut tenir dans la brume sans gâteau\u00a0?',
    'Une semaine\u00a0?',
    'Onze minutes. C’était affreux.',
    'La moitié de mon île est encore dans les nuages. Dégage-la, et il y aura du gâteau pour tout le monde\u00a0!',
  ],
  bear_6: [
    'Bonjour\u00a0! Ou c’est déjà le printemps\u00a0? Je ne me suis allongée qu’un instant.',
    'Tu as dormi deux hivers, Berthe.',
    'Alors j’ai faim pour trois. Et ça sent le miel derrière cette brume. On y va\u00a0?',
  ],
  elf_6: [
    'Je vous ai entendus à trois collines d’ici. Vous fusionnez très fort.',
    'On chasse la brume. Ce n’est pas une bibliothèque.',
    'La forêt qu’elle cache est plus vieille que les blagues du roi. Viens, je connais le chemin\u00a0!',
  ],
  warlock_7: [
    'J’avais prévu que tu me rassemblerais. Mais un mardi.',
    'Et derrière la brume, tu vois quelque chose\u00a0?',
    'Naturellement. Un château, un troll et mon autre chaussette. Il nous faut les trois\u00a0!',
  ],
  troll_8: [
    'Ronchon faim. Ronchon fatigué. Ronchon surtout incompris.',
    'Tiens, voilà du pain.',
    'Ronchon content\u00a0! Ronchon sait ce que cache la brume. Ronchon va te montrer\u00a0!',
  ],
  knight_10: [
    'Halte\u00a0! Qui va là\u00a0? Un instant, je n’y vois rien dans ce casque.',
    'Des amis\u00a0! On vient de recoller ton armure.',
    'Voilà donc pourquoi elle me va si bien. Et maintenant, où est cette brume\u00a0? Je la défie\u00a0!',
  ],
  hunter_10: [
    'Chut\u00a0! Je suis sur cette piste depuis des années.',
    'Et tu chasses quoi\u00a0?',
    'Le petit déjeuner. Il m’échappe toujours. Mais il y a d’étranges lueurs dans la brume. Suis-moi\u00a0!',
  ],
  centaur_9: [
    'Bien le bonjour\u00a0! Mes souliers sont-ils assortis\u00a0? Je ne vois pas ceux de derrière.',
    'Tous les quatre sont splendides.',
    'Alors plus rien ne nous retient. Les plus beaux prés sont là où la brume est la plus épaisse\u00a0!',
  ],
  gnomes_10: [
    'Un\u00a0! Deux\u00a0! Trois\u00a0! Quelqu’un a vu le petit\u00a0?',
    'Il est debout sur ta barbe.',
    'Alors on est au complet\u00a0! Montre-nous la brume\u00a0: on y plantera quelque chose de gai.',
  ],
  shark_10: [
    'Il y a de la vague\u00a0! Docteur Aileron, à ton service. Fais «\u00a0aaah\u00a0»\u00a0!',
    'Tu es docteur\u00a0?',
    'Pour poissons. Dès que j’arrive, ils disent tous qu’ils vont très bien.',
    'Il y a encore de la mer derrière cette brume. À l’eau\u00a0!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'Le vieil étal de fruits\u00a0! C’est là que j’empruntais mes pommes.',
    'Empruntais\u00a0? Ils se souviennent de toi, Noisette.',
    'Alors passe devant\u00a0! Tout ce qui pousse sur l’île, ils en ont un plant.',
  ],
  resourceshop_0: [
    'L’étal des bâtisseurs\u00a0! Tout pour ceux qui ont deux mains gauches.',
    'Donc ils te connaissent, Barnabé.',
    'J’ai même mon étagère\u00a0! Quand il manque quelque chose à un château, c’est là qu’on va.',
  ],
  discountshop_0: [
    'Des promos\u00a0! Tu connais un plus joli mot\u00a0?',
    'Déjeuner.',
    'Un déjeuner en promo\u00a0! Il y a du nouveau chaque jour, alors on repasse demain.',
  ],
  bank_0: [
    'Tu entends ce tintement\u00a0? La Banque de l’île\u00a0!',
    'Qui met son argent dans un nuage\u00a0?',
    'Quelqu’un qui se méfie de tout le monde sur terre. Passe de temps en temps\u00a0: elle n’amasse pas que de la poussière.',
  ],
  kraken_0: [
    'La mer bouillonne\u00a0! Noisette, tu as quelque chose sur le feu\u00a0?',
    'Ce n’est pas une soupe. C’est un kraken, et il en veut à notre déjeuner\u00a0!',
    'Les krakens ne supportent pas la magie. Vite, les baguettes\u00a0!',
  ],
  caravanship_0: [
    'Une voile\u00a0! Cette année, la caravane arrive par la mer.',
    'Je sens la cannelle d’ici. Et les bottes neuves\u00a0!',
    'Elle ne restera pas longtemps. Allons voir ce qu’elle a à bord\u00a0!',
  ],
  fog_fog4_0: [
    'Que de brindilles\u00a0! Quelqu’un a fait le ménage.',
    'Attends, pas seulement trois\u00a0! Si tu en fusionnes cinq, tu gagnes un fagot de plus, pour rien.',
    'Pour rien\u00a0? Mon prix préféré\u00a0!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brrr\u00a0! Des emporte-pièces, en pleine neige\u00a0?',
    'Quelqu’un faisait des gâteaux ici. Et ces jouets, ils sont à qui\u00a0?',
  ],
  xmcookie_1: [
    'Il marche\u00a0! Il sent la cannelle\u00a0! Je peux le croquer\u00a0?',
    'Pas question. Il trouve des baguettes dans la neige. Tapote-le jusqu’à ce qu’il ait les poches vides\u00a0!',
  ],

  // Where snails race.
  seatournament_0: [
    'Bienvenue à la course d’escargots\u00a0! Le tien est déjà au départ.',
    'Une course d’escargots\u00a0? J’ai donc le temps de déjeuner.',
    'En travaillant, tu trouveras de petits escargots. Fusionne-les, et le tien filera en tête\u00a0!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Qui a besoin de boulons aussi gros\u00a0?',
    'Quelqu’un qui perd souvent la tête. Chut\u00a0! Qu’est-ce qui frappe, là, sous les tombes\u00a0?',
  ],
  hlfranky_1: [
    'Il est vert, il est immense, et il nous fait coucou.',
    'Alors fais-lui coucou\u00a0! Franky voit les baguettes dans le noir. Tapote-le, et il te les donne.',
  ],
};

/**
 * Story ids go in bare, such as `bear_6`, and the helper alone decides the final keys, so an id
 * must not be given a prefix by hand. Its result is exported whole, with no other group merged
 * over it. Wording depends on who speaks and who is addressed: Berthe says "allongée" in the
 * feminine, and the elf uses "vous" because she has heard more than one person. Giving a line to
 * another speaker can thus require new grammar as well as new speaker data. Names inside the
 * lines, such as Noisette or Barnabé, are plain text and do not follow a change in the name list
 * of `lessons.ts`.
 */
export const texts = storyTexts(stories);
