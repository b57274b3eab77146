import { override } from '../../boot/base/overriding.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { processVirtualJson } from '../../boot/resources/resolve.ts';
import { loader } from '../../engine/Loader.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { mirvane } from '../../mirvane.ts';
import { islandQuests } from './islandQuests.ts';
import type { QuestEntry, QuestGoal, QuestTable } from './QuestEntry.ts';
import { RepeatedQuests } from './RepeatedQuests.ts';
import { makeStageQuests } from './stageQuests.ts';

/** What an author decides about a quest. */
export interface QuestContent {
  /** The lines are keys of texts. */
  dialogue?: DialogueData;
  goal?: QuestGoal['goal'];
  prize?: RewardMap;
}

interface QuestsFile {
  quests: Record<string, QuestContent>;
}

const BUNDLE = 'quests_data';
const MAIN_FILE = 'quests_data_json';
const MAIN_PAGE = 'main';

/** By the pages of the travel book. A page without a table has no quests. */
export const QuestsConfig: Partial<Record<string, QuestTable>> = {
  [MAIN_PAGE]: { ...islandQuests, ...RepeatedQuests },
};

let contents: Readonly<Record<string, QuestContent>> | undefined;
const prepared = new Set<string>();

/** The files of boards come first, and the island's has the last word. */
export function readQuestsData(): Readonly<Record<string, QuestContent>> {
  const names = Object.keys(bundles[BUNDLE]?.jsons ?? {});
  const quests: Record<string, QuestContent> = {};
  for (const name of names.sort((a, b) => Number(a === MAIN_FILE) - Number(b === MAIN_FILE))) {
    const file = loader.get<QuestsFile>(processVirtualJson(json(BUNDLE, name)) ?? '');
    override(quests, structuredClone(file?.quests ?? {}));
  }
  return quests;
}

/** Completes the quests of a page, once in a run. */
export function InitConfig(page: string): void {
  const table = QuestsConfig[page];
  if (!table || prepared.has(page)) return;
  prepared.add(page);
  contents ??= readQuestsData();
  if (page === MAIN_PAGE) Object.assign(table, makeStageQuests(mirvane.families, page, table));
  for (const [id, entry] of Object.entries(table)) {
    entry.quest.id = id;
    appendJsonDataToQuest(entry, contents[id]);
  }
}

export function appendJsonDataToQuest(entry: QuestEntry, content: QuestContent | undefined): void {
  if (!content) return;
  const { quest } = entry;
  const { dialogue, goal, prize } = content;
  entry.dialogue = dialogue;
  if (!goal) console.error(`No goal specified for quest '${quest.id}'`);
  else {
    quest.goal = goal;
    if (prize) quest.prize = prize;
    else console.error(`No prize specified for quest '${quest.id}'`);
  }
}
