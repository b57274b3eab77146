/*
 * Builds the French map of quest texts from four sources: titles per kind of quest, repair titles,
 * window labels and opening lines. Titles and labels are written under their full keys, while the
 * repair wording and the dialogues pass through shared helpers before they are merged. `%{name}`
 * is a slot to be filled later, so it has to survive any rewording letter for letter.
 */
import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Obtiens\u00a0: %{name}',
  'Quest.build.title': 'Construis\u00a0: %{name}',
  'Quest.harvest.title': 'Récolte\u00a0: %{name}',
  'Quest.mine.title': 'Envoie un ouvrier\u00a0: %{name}',
  'Quest.buyfreeunit.title': 'Cadeau\u00a0: %{name}',
  'Quest.openfog.title': 'Chasse la prochaine brume',
  'Quest.open_unit.title': 'Trouve\u00a0: %{name}',
  'Quest.wands.title': 'Gagne des baguettes magiques',
  'Quest.hero.title': 'Rencontre\u00a0: %{name}',
  'Quest.crystal_use.title': 'Utilise un cristal magique',
  'Quest.kraken_0.title': 'Chasse le kraken',
  'Quest.woodgenerator_1.title': 'Obtiens\u00a0: %{name}',
  'Quest.r_collectfruit.title': 'Récolte\u00a0: %{name}',
  'Quest.r_createfruit.title': 'Fais pousser\u00a0: %{name}',
  'Quest.r_bonusmerge.title': 'Fusionne cinq objets d’un coup',
  'Quest.r_open_chest.title': 'Ouvre\u00a0: %{name}',
  'Quest.r_open_randomchest.title': 'Ouvre\u00a0: %{name}',
  'Quest.r_use_randomcastle.title': 'Cadeau à prendre\u00a0: %{name}',
  'Quest.r_use_randommine.title': 'Envoie un ouvrier\u00a0: %{name}',
  'Quest.r_builditems.title': 'Termine des bâtiments',
};

/**
 * Singular and plural are separate keys here, since French changes both words: "Nouvelle quête"
 * for one, "Nouvelles quêtes" for several. A change of tone needs both.
 */
const windows = {
  'QuestsWindow.title': 'Quêtes',
  'QuestsWindow.find': 'Voir',
  'StartQuestWindow.title': 'Nouvelles quêtes\u00a0!',
  'StartQuestWindow.oneQuest.title': 'Nouvelle quête\u00a0!',
  'FinishQuestWindow.title': 'Bravo\u00a0!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0:
    'Du blé mûr\u00a0! Moi, je fais le pain, et toi, tu gagnes des baguettes. Magiques, bien sûr\u00a0!',
  woodgenerator_1: 'Un camp de forestier\u00a0! Du bois, pour toujours.',
  crystal_use: 'Un cristal magique fusionne avec tout. Même avec ton déjeuner\u00a0!',
  bear_6:
    'Ça sent le miel\u00a0! Quand Berthe, l’ourse, se réveillera, elle nous ouvrira de nouvelles terres derrière la brume.',
};

/**
 * Helper results are spread among the plain groups, so a key they share with `titles` would take
 * the later value. The `Record` type accepts any string as a key, which means a misspelt lookup
 * still compiles.
 */
export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({
    open: 'Ouvre\u00a0: %{name}',
    build: 'Construis\u00a0: %{name}',
    repair: 'Répare\u00a0: %{name}',
  }),
  ...windows,
  ...questLines(dialogues),
};
