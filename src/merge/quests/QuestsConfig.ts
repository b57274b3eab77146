import { override } from '../../boot/base/overriding.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { processVirtualJson } from '../../boot/resources/resolve.ts';
import { loader } from '../../engine/Loader.ts';
import type { Board } from '../../expeditions/boards/Board.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { GetKey, ParseKey } from '../../map2d/unitKeys.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { SPAWN } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { QuestEntry, QuestGoal, QuestTable } from './QuestEntry.ts';
import { type QuestInfo, readQuests } from './questsRecord.ts';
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

let contents: Readonly<Record<string, QuestContent>> | undefined;
const prepared = new WeakSet<QuestTable>();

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
export function InitConfig(page: ExpeditionPage): void {
  const table = page.board.quests;
  if (!table || prepared.has(table)) return;
  prepared.add(table);
  contents ??= readQuestsData();
  if (page.isMain()) Object.assign(table, makeStageQuests(mirvane.families, page.id, table));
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

/** What a board that nobody plays any more still owes for its quests, also for guests who were about to climb. */
export function listUnpaid(slot: string, climbers: readonly UnitReference[]): RewardMap[] {
  contents ??= readQuestsData();
  const { quests } = readQuests(DataLoader.load(DataLoaderTypes.QUESTS + slot));
  const helped = climbers.map(GetKey);
  const reached = quests.filter(({ id, goal = 1, progress = 0 }) => progress >= goal || helped.includes(id));
  return reached.map(({ id }) => contents![id]?.prize ?? {});
}

/** They are shown as what they become. */
const MACHINES = ['xmbridge', 'rptrolley', 'rpcrane', 'rppress'];

/** What a guest becomes, or the part that he waits for until then. */
function findIcon({ guests }: Board, { code = '', stage = 0 }: UnitPattern = {}): UnitReference {
  const [recipe] = guests?.recipes[GetKey({ code, stage: stage - 1 })] ?? [];
  const wish = recipe?.ingredients.find(({ type }) => type === 'campaignorder');
  const [part] = mirvane.unitsLibrary.listCodesByType('campaignorder');
  if (wish?.stage === undefined || part === undefined || MACHINES.includes(code)) return { code, stage };
  return { code: part, stage: wish.stage };
}

/** "Help him on to his next stage", if an author has written such a quest. */
export function createCampaignQuest(board: Board, { code, stage }: UnitReference): QuestEntry | undefined {
  contents ??= readQuestsData();
  const id = GetKey({ code, stage });
  const content = contents[id];
  if (!content) return undefined;
  const entry: QuestEntry = {
    trigger: { unit: { code, stage } },
    campaign: true,
    dynamic: { getIcon: (target) => findIcon(board, target) },
    quest: { id, type: SPAWN, unit: { code, stage: stage + 1 } },
  };
  appendJsonDataToQuest(entry, content);
  return entry;
}

export function addCampaignQuest(board: Board, unit: UnitReference): void {
  const entry = board.quests && createCampaignQuest(board, unit);
  if (entry) board.quests![GetKey(unit)] = entry;
}

/**
 * What a stored quest is about, as long as it can go on. One that is reached only waits for its prize: it no longer
 * matters what has become of the reason for it, even when its guest has grown.
 */
export function findStoredQuest(
  game: Merge,
  { id, goal = 1, progress = 0, unit }: QuestInfo,
): QuestEntry | undefined {
  const { board } = game.page;
  const { quests: table = {} } = board;
  const guest = ParseKey(id) as UnitReference | undefined;
  const hasGrown = progress >= goal && guest && mirvane.families.getStage(guest.code, guest.stage)?.campaign;
  const entry = Object.hasOwn(table, id) ? table[id] : hasGrown && createCampaignQuest(board, guest);
  if (!entry || (entry.dynamic?.getUnit && !unit)) return undefined;
  const isReached = progress >= goal || entry.dynamic?.finished?.(game);
  return isReached || entry.dynamic?.filter?.({}) !== false ? entry : undefined;
}

export function removeCampaignQuest({ quests }: Board, unit: UnitReference): void {
  delete quests?.[GetKey(unit)];
}
