import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import type { PicturedUnit } from '../../map2d/view/unitPictures.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';

/** What the player shall do, and what he gets for it. */
export interface QuestGoal {
  /** The key of its entry. */
  id?: string;
  /** The event of the game that counts. */
  type: string;
  /** The units that count; all when not given. */
  unit?: UnitPattern;
  /** Events that it takes; a pair is drawn from, both ends included. */
  goal?: number | readonly [number, number];
  prize?: RewardMap;
  /** It begins without a word. */
  silent?: true;
  /** What of the interface is there while it is announced. */
  controls?: readonly string[];
  /** Only merges of so many units count. */
  minUnits?: number;
  /** Only units from this tab of the units shop count. */
  tab?: number;
  /** The kind of monster to look for. */
  monster?: string;
}

/** A unit, or the link of a frame. */
export type QuestPicture = PicturedUnit | string;

/** What some quests decide while the game runs. Each is given the quest's unit. */
export interface QuestHooks {
  /** Whether there may be such a quest now; asked once more, with `create`, before a trigger begins it. */
  filter?(options: { create?: boolean }): boolean;
  /** The goal is reached, whatever was counted. */
  finished?(game: Merge): boolean;
  getTitle?(unit: UnitPattern | undefined): string;
  getIcon?(unit: UnitPattern | undefined): QuestPicture;
  /** Chooses what the quest is about as it begins. Without an answer it does not. */
  getUnit?(): UnitPattern | undefined;
  /** The families in which the player finds what he needs. */
  getFindTargets?(unit: UnitPattern): readonly string[];
}

export interface QuestEntry {
  /** The unit that is met for the first time, or the block of fog that opens. Without one it never begins by itself. */
  trigger?: { unit: UnitReference } | { fog: string };
  /** Lessons by their names: at its beginning, and after its prize. */
  tutorial?: string;
  finishTutorial?: string;
  dialogue?: DialogueData;
  /** Who is seen during the dialogue when no unit has triggered it. */
  dialogueTargets?: UnitPattern;
  /** Comes with a unit of an expedition. */
  campaign?: true;
  dynamic?: QuestHooks;
  quest: QuestGoal;
}

/** Quests by their ids. */
export type QuestTable = Record<string, QuestEntry>;
