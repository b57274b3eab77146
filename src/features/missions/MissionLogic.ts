import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { Level } from '../../levels/Level.ts';
import type { LocalPass } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitStory } from '../../merge/stories/UnitStoriesData.ts';
import type { Mission } from './Mission.ts';

/**
 * What a mission changes in the game while it runs. Everything is optional. A mission that was stored is made at
 * start-up, when no game runs.
 */
export interface MissionLogic {
  /** The mission has ended, or is gone, perhaps with its whole game: nothing counts for it. May be called again. */
  unsubscribe?(): void;
  /**
   * The mission has ended, or is removed: it tidies its board and pays what it owes. Where another game takes the place
   * of this one it does neither, since that one has a mission of its own. May be called again.
   */
  stop?(isRemoved: boolean): void;
  onAdded?(): void;
  /** The player has come to the board on which it is played. */
  onVisit?(): void;
  onChangeResults?(): void;
  onUpdateMission?(delta: number): void;
  /** What happened in the game counts for the mission. */
  processEvent?(event: MissionEvent): void;
  /** Writes into the mission's details before they are stored. */
  save?(details: Record<string, unknown>): void;

  /** Whether the mission may go without a word. */
  canRemoveSilently?(): boolean;
  /** Whether its end may be shown here and now; by default in its own world. */
  canShowCompleted?(): boolean;
  /** Shown after the window of its end. */
  blowUp?(done: () => void): void;
  hasLastChance?(): boolean;
  /** In place of the prize that the place in the competition brings. */
  getPrize?(): RewardMap | undefined;
  /** Asked for one prize after another, in place of the only one. */
  receiveReward?(): RewardMap | undefined;
  /** Whether nothing keeps the mission any more once its end was shown. */
  canRemove?(): boolean;
  beforeRemove?(): void;

  /** Told before the mission is announced, and only once. */
  unitStory?: { story: UnitStory; unit: Unit };
  /** The player has bought the pack that belongs to the mission. */
  offerBought?(): void;
  /** Its icon has a mark; without it, when the player's place has changed. */
  needsAttention?(): boolean;
  /** Said as its icon is pointed out, where the force has no text of its own. */
  forceText?: string;
  /** What the board asks of a pass. */
  localPass?: LocalPass;
  /** A pass has rewards that the player has not been shown. */
  needDisplayWindow?(): boolean;
  displayWindow?(): void;

  /** After a level the player goes home in place of on. */
  skipNext?(): boolean;
  /** It takes over after some levels, for which its view is opened. */
  hasIntent?(): boolean;
  willUseIntent?(level: Level): boolean;

  /** The small game is over, and its prize won. */
  isFinished?(): boolean;
  /** What the player has would be enough to finish it. */
  isMinigameReadyToFinish?(): boolean;
}

export interface MissionEvent {
  amount: number;
  /** Where the points come from. */
  sourceUnit?: Unit;
  /** The level that was won. */
  level?: Level;
}

export type MissionLogicClass = new (mission: Mission, isNew: boolean) => MissionLogic;
