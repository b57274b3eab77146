/*
 * Gathers the German texts for quests into one table: titles, window captions and the words spoken
 * when some quests begin. Titles and captions are stored under full keys, while spoken lines are
 * listed by bare quest id, such as dishes_0, and go through questLines before they join the rest.
 * Most titles keep %{name} open, so one pattern serves many things.
 */
import { questLines, repairTitles } from '../sayings.ts';

/** What quests ask for. Where a title has a colon, a new line begins after it on the notice of a new quest. */
const titles = {
  'Quest.spawn.title': 'Herstellen: %{name}',
  'Quest.build.title': 'Bauen: %{name}',
  'Quest.harvest.title': 'Ernten: %{name}',
  'Quest.mine.title': 'Arbeiter schicken: %{name}',
  'Quest.buyfreeunit.title': 'Gratis holen: %{name}',
  'Quest.openfog.title': 'Nächsten Nebel lichten',
  'Quest.open_unit.title': 'Finden: %{name}',
  'Quest.wands.title': 'Zauberstäbe verdienen',
  'Quest.hero.title': 'Kennenlernen: %{name}',
  'Quest.crystal_use.title': 'Zauberkristall nutzen',
  'Quest.kraken_0.title': 'Den Kraken verjagen',
  'Quest.woodgenerator_1.title': 'Aufbauen: %{name}',
  'Quest.r_collectfruit.title': 'Ernten: %{name}',
  'Quest.r_createfruit.title': 'Anpflanzen: %{name}',
  'Quest.r_bonusmerge.title': 'Fünf auf einmal verbinden',
  'Quest.r_open_chest.title': 'Öffnen: %{name}',
  'Quest.r_open_randomchest.title': 'Öffnen: %{name}',
  'Quest.r_use_randomcastle.title': 'Abholen bei: %{name}',
  'Quest.r_use_randommine.title': 'Arbeiter schicken: %{name}',
  'Quest.r_builditems.title': 'Gebäude fertigstellen',
};

/**
 * One new quest and several need separate captions, "Neuer Auftrag!" and "Neue Aufträge!", because
 * German changes both words.
 */
const windows = {
  'QuestsWindow.title': 'Aufträge',
  'QuestsWindow.find': 'Zeig’s mir',
  'StartQuestWindow.title': 'Neue Aufträge!',
  'StartQuestWindow.oneQuest.title': 'Neuer Auftrag!',
  'FinishQuestWindow.title': 'Gut gemacht!',
};

/** What is said as one begins that does not explain itself; who speaks stands in `content/data/quests.ts`. */
const dialogues = {
  dishes_0: 'Reifer Weizen! Ich backe Brot, und dafür bekommst du Zauberstäbe.',
  woodgenerator_1: 'Ein Försterlager! Das liefert Holz bis in alle Ewigkeit.',
  crystal_use: 'Ein Zauberkristall verbindet sich mit allem. Sogar mit deinem Mittagessen!',
  bear_6:
    'Hier riecht’s nach Honig! Wenn Berta, die Bärin, aufwacht, öffnet sie uns neues Land hinter dem Nebel.',
};

/**
 * repairTitles receives patterns with %{name} still unfilled, so the placeholder must survive in
 * each of the three. Later spreads win on equal keys, and the wide Record type means the compiler
 * will not catch a misspelt one.
 */
export const texts: Record<string, string> = {
  ...titles,
  ...repairTitles({ open: 'Öffnen: %{name}', build: 'Bauen: %{name}', repair: 'Reparieren: %{name}' }),
  ...windows,
  ...questLines(dialogues),
};
