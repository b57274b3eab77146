import type { PagePass } from '../../expeditions/travelBook/pages.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import type { MissionType } from '../../framework/core/missionTypes.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import type { GuideName } from '../../merge/ui/guides/openGuide.ts';
import type { Mission } from './Mission.ts';
import type { MissionLogicClass } from './MissionLogic.ts';
import type { PassLevel } from './passes/passLevels.ts';

/** Opens a window for a mission. */
export type MissionOpener = (mission: Mission) => unknown;

export interface ManualStartOptions {
  /** The player has touched the tree that begins it. */
  fromMissionTree?: boolean;
}

/** Decides about a mission that is not planned. */
export type ManualStarter = (record: MissionRecord, options: ManualStartOptions) => boolean;

/** How the simulated rivals play. */
export interface CompetitionSettings {
  /** Rivals: a number, or the least and the most. */
  amount: number | readonly [number, number];
  /** Points that one scores at a time: between two, or one of several. */
  step: readonly number[];
  forceCoef?: number;
  /** They do not mind how far the player has come. */
  noPlayerEpisodeCoef?: boolean;
  /** Slow those down that are ahead of the player, or by more than `bigDistanceLength` scores. */
  botAheadPlayerCoef?: number;
  botAheadPlayerBigDifferenceCoef?: number;
  bigDistanceLength?: number;
  /** While the player is away. */
  offlineCoef?: number;
}

/** What a kind of mission is, as its feature writes it down. */
export interface MissionTypeRow {
  type: MissionType;
  /** Texts, reports and flows are named after it. */
  name: string;
  /** What the player calls it; with a teaser it is told before he may have it. */
  title?: string;
  /** What those are that the framework treats apart. */
  kind?: 'pass' | 'expedition';

  // When it runs.
  available?: Availability;
  duration?: string;
  /** Ends with an event of the calendar, in place of a duration. */
  feature?: string;
  /** Comes once with each such event. */
  oncePerEvent?: true;
  /** Comes once for each player. */
  oneShot?: true;
  /** Missions that share a bit exclude each other. */
  semaphore?: number;
  /** Is announced some time before the player may have it. */
  teaser?: true;
  manualStart?: ManualStarter;
  /** Has no end but the one that its logic finds. */
  manualFinish?: true;
  /** "all" for a mission that belongs to every world. */
  episode?: string;
  /** Those that can run inside it. */
  childMissions?: readonly MissionType[];

  // What it does.
  logic?: MissionLogicClass;
  competition?: CompetitionSettings;
  /** By places, the first one first. */
  prize?: readonly RewardMap[];
  /** The prize goes to the main board, which always has room. */
  mainWorldReward?: true;
  /** A small game that is paid for with the mission's own currency. */
  minigame?: { price: number };
  startCurrency?: number;

  // What is seen of it.
  /** Opened by its icon. */
  view?: MissionOpener;
  /** In place of a window: a scene. */
  scene?(mission: Mission): FixedWidthScene;
  startWindow?: MissionOpener;
  /** The lesson of the board that follows it. */
  tutorial?: string;
  finishWindow?: MissionOpener;
  nudgeWindow?: MissionOpener;
  lastChanceView?: MissionOpener;
  bundle?: string;
  /** The skeleton of its icon, or a link to one that comes with the mission; with false it has none. */
  sideBarJson?: string | false;
  /** The force that points at the icon once. */
  iconForce?: number;
  collectIcon?: string;
  /** Names what a pass collects. */
  collectItemName?: string;
  rewardShareId?: string;
  rewardTitle?: string;
  rewardText?: string;

  // Of an expedition.
  /** Its page in the travel book. */
  id?: string;
  slot?: string;
  level?: number;
  /** Its board plays with energy. */
  lives?: true;
  /** What its pass has of its own. */
  pass?: PagePass;

  // Of a pass.
  /** In place of those that its kind has. */
  levels?: readonly PassLevel[];
  /** In gold. */
  ticketPrice?: number;
  guide?: GuideName | undefined;
  /** Stands beside its window. */
  person?: string;
  /** The collection marks what brings points. */
  isShownInCollection?: true;
}

export interface MissionRecord extends MissionTypeRow {
  /** The mission inside which it runs. */
  parentType?: number;
}
