import type { EventEmitter } from '../engine/EventEmitter.ts';
import type { Point } from '../engine/geometry.ts';
import type { MissionType } from '../framework/core/missionTypes.ts';
import type { RewardFlight, RewardSource } from '../framework/rewards/flights.ts';
import type { Component } from '../merge/components/Component.ts';
import type { Quests } from '../merge/quests/Quests.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import type { Map2d } from './Map2d.ts';
import type { SlotOptions } from './search/findEmptySlot.ts';
import type { Unit } from './Unit.ts';
import type { PrizeUnit, UnitRecord } from './UnitRecord.ts';

/** What the board and its units ask of the game that runs on it. */
export interface BoardGame {
  map: Map2d;
  /** From then on changes of units are saved. */
  initialized: boolean;
  level?: { episode: BoardEpisode; hash?: string };
  /** The cell of the stored unit that is just being made. */
  currentLoadingUnitPosition?: Point;
  unitSaver: UnitStore;
  /** Takes what finds no place; some boards have none. */
  pocket?: { addUnits(units: readonly UnitReference[], source?: Point): void };
  fogs: BoardFogs;
  workers: {
    findAssigned(unit: Unit): AssignedWorker | undefined;
    /** The unit leaves the board: whoever works on it is free. */
    clearAssignment(unit: Unit): void;
    /** A unit that worked itself is gone. */
    removeInstant(worker: Component): void;
    save(): void;
  };
  customers: { onUnitRemoved(unit: Unit): void };
  centerHint: {
    create(options: MergeHint | TextHint): void;
    finishCenterHint(): void;
  };
  advice?: { hintActive?: boolean };
  tutorial: { isActive(): unknown; processFresh(): void; checkTargets(unit: Unit): boolean };
  userStatus: { reportUserAction(): void };
  /** Later steps of the game wait while its timers run. */
  counter: {
    setTimeout(callback: () => void, milliseconds: number): void;
    isActive(): boolean;
    trigger(): void;
  };
  /** Whether the player finds this board again at the next start. */
  isKept(): boolean;
  /** The opening is over, and the player plays. */
  showUpFinished?: boolean;

  /** Turns the dragged unit and those on the cells into units of the next stage. */
  merge(cells: readonly Point[], dragged: Unit, target: Unit): void;
  mergeBonus(target: Unit, count: number): MergeBonus;
  /**
   * Asks before a precious unit is spent on a merge, and answers exactly once: no, and at once, when something else
   * holds the player's attention.
   */
  confirmMerge(unit: Unit, target: Unit, bonus: MergeBonus, answer: (confirmed: boolean) => void): void;
  /** Puts new units near the source; answers those that found no place. */
  spawn(units: readonly PrizeUnit[], source: Unit, options?: SpawnOptions): readonly PrizeUnit[];
  /** The unit can be used from now on. */
  onUnitAvailable(unit: Unit): void;

  /** Given at once, then seen flying from the unit. */
  addReward(
    type: string,
    value: unknown,
    source?: RewardSource,
    options?: RewardFlight & { event?: string },
  ): void;
  /** Given at once together, then seen flying from the unit after the delay. */
  addRewards(rewards: Readonly<Record<string, unknown>>, source: Unit, delay: number): void;

  /** What finishing the worker's job now costs; nothing for the last moments. */
  calcSpeedUpPrice(milliseconds: number): number;
  showSpeedUp(worker: AssignedWorker): void;

  /** The collection of the month; only the main board has it. */
  season?: {
    isRunning(): boolean;
    /** Its month, from 0. */
    getCurrentSeason(): number;
    getCurrentItemCode(): string;
    /** New pieces that the player has not seen in the collection yet. */
    hasFresh(): boolean;
    processFresh(): void;
    openWindow(): void;
  };
  quests?: Pick<Quests, 'isRepeatedQuestsAvailable' | 'runRepeatedQuests' | 'getSelectedQuest' | 'count'>;
  /** They grow with what the player has been shown of their missions. */
  missionTrees?: { canGrow(): boolean; grow(): void };
  specialEnergyOffer?: {
    showPlacement: boolean;
    displayWindow(): void;
    wantsToShow(): void;
    getIconLeftTime(): number;
    isReady(): boolean;
  };
  /** The wheel that gives energy now and then. */
  energyLottery?: EventEmitter<{ changeReady: []; changeHint: [isActive: boolean] }> & {
    /** The most that it gives. */
    readonly maxValue: number;
    isReady(): boolean;
    /** The player is led there now. */
    isHintActive(): boolean;
    /** The player has come far enough. */
    isAvailable(): boolean;
    getLevel(): number;
    getTimeLeft(): number;
    openWindow(): void;
  };

  /** The battle pass of this board, while one runs. */
  findLocalPass(): LocalPass | undefined;
  /** The kind of cup to which clan mates add stars, while one runs and the player sees it. */
  findClanCup(): string | undefined;
  /** A building stands; what was planned for its end is planned anew. */
  updateBuilt(): void;
}

export interface BoardEpisode {
  /** Names the board's records; empty on the main board. */
  slot: string;
  /** Whether the board is the player's own, and which families may live there. */
  isStorage?: boolean;
  families?: ReadonlySet<string>;
}

export interface UnitStore {
  update(x: number, y: number, record: UnitRecord): void;
  remove(x: number, y: number): void;
}

/** A unit that the level has put under fog; on the further cells of a large one only its head is named. */
export type HiddenUnit = (UnitRecord & Point & { head?: undefined }) | (Point & { head: UnitRecord & Point });

export interface BoardFogs {
  /** Whether nothing hides that part of the board. */
  isOpened(id: string): boolean;
  /** By x, then by y. */
  fakeUnits: Readonly<Record<number, Readonly<Record<number, HiddenUnit>>>>;
}

export interface AssignedWorker {
  getTimeLeft(): number;
  speedupInProgress?: boolean;
  /** What is not done by now is left for later. */
  completeAssignment(): void;
}

/** A part of a hint: a text, or the still picture of a unit. */
export type HintItem =
  { text: string; parameters?: Readonly<Record<string, string | number>> } | { unit: UnitReference };

/** A text in the middle of the screen, with values for its placeholders. */
export interface TextHint {
  text: string;
  /** In place of the text: texts and units side by side. */
  items?: readonly HintItem[];
  [parameter: string]: string | number | readonly HintItem[] | undefined;
}

export interface MergeHint {
  amount: number;
  unit: Unit;
  /** The units are equal but cannot merge. */
  wrongMerged?: boolean;
}

export interface MergeBonus {
  /** Units of the next stage, and units that keep their stage. */
  bonus: number;
  keepLast: number;
  /** The next count that gives more. */
  next: number;
}

/** How a new unit is seen coming out of its source. */
export interface SpawnViewOptions {
  /** The source is a node of the interface. */
  fromNode?: boolean;
  startScale?: number | Point;
  /** The point of the unit that lies on the start point. */
  startAnchors?: { anchorX: number; anchorY: number };
}

export interface SpawnOptions extends SlotOptions, SpawnViewOptions {
  targetCell?: Point;
  delay?: number;
}

/** How far somebody is: the level at which he works, and his points in it. */
export interface LevelProgress {
  readonly level: number;
  readonly progress: number;
}

export interface LocalPass {
  /** The type of its mission. */
  type: MissionType;
  readonly levels: readonly { goal: number }[];
  readonly progress: LevelProgress;
  /** As the player has seen it. */
  readonly shownProgress: LevelProgress;
  countAvailableRewards(): number;
  /** The tree on the board follows it. */
  onUpdate: () => void;
  onChangeProgress: () => void;
  /** The points of a unit reach the pass, which shows them leaving the unit. */
  claimPoints(amount: number, source: Unit): void;
  /** What a finished building carries; nothing once the tasks are done, or when buildings do not count. */
  getBuildingPoints(unit: Unit): number | undefined;
}
