import type { LocalPushType } from '../../framework/core/localPushTypes.ts';
import type { MissionType } from '../../framework/core/missionTypes.ts';
import type { PrizeSpec, ResourceAmount, UnitEntry } from '../prizes/PrizeSpec.ts';
import type { GuideOptions, ShopTab } from './names.ts';

export interface UnitReference {
  code: string;
  stage: number;
}

export interface StageReward {
  exp?: number;
  coins?: number;
}

/** Cells that a unit covers, relative to its head. */
export type Shape = readonly { readonly x: number; readonly y: number }[];

export interface MiningTask {
  /** Interval text; monsters are fought without one. */
  time?: string;
  exp: number;
  energy?: number;
  /** The unit never advances past its first task. */
  endless?: true;
  wands?: number;
  bonusWands?: number;
  missionPoints?: number;
  bonusMissionPoints?: number;
}

export interface FruitData {
  duration: string;
  exp?: number;
  prize: PrizeSpec;
  localPush?: LocalPushType;
  /** The crop can be ripened at once for this much energy. */
  energy?: number;
}

export interface BreakableData {
  /** Harvests before the unit breaks; 3 when absent. */
  limit?: number;
  /** What is left; nothing when absent. */
  nextUnit?: UnitReference;
  /** Takes the place of the crop at the last harvest. */
  prize?: PrizeSpec;
}

export interface UpgradableData {
  /** Steps needed at level 0. */
  stages: number;
  stagesByLevel?: number;
  level: number;
  /** Delivered units of this stage count one step each. */
  collectedStage?: number;
  /** Full steps lead to the next stage instead of the next level. */
  moveToNextStage?: true;
  /** Taken from the harvested stock for each step. */
  resources?: Readonly<Record<string, number>>;
}

export interface CupData {
  amount: number;
  probabilities: readonly number[];
  units: readonly UnitEntry[];
  /** Codes kept for the last charges, and how many charges that is. */
  fixed?: readonly string[];
  fixedAmount?: number;
  mission?: MissionType;
}

export interface TankData {
  prize: ResourceAmount;
  growTime: string;
  refillPrice: number;
  maxGrow: number;
}

export interface InfoData {
  guide?: 'GuideWindow';
  guideOptions?: GuideOptions;
  /** Text key. */
  description?: string;
  /** Month from 0 whose season the unit belongs to. */
  season?: number;
}

export interface ProducerData extends UnitReference {
  guide: 'GuideWindow';
  guideOptions: GuideOptions;
}

/**
 * All that the game knows about units of one family and stage. Flags choose the unit's components.
 * Units share these records: nothing writes to them once the table stands.
 */
export interface StageRecord {
  price?: number;
  createPrize?: StageReward;
  /** What collecting the unit yields. */
  value?: number;
  /** Energy that a chest adds while chest time runs. */
  energyPrize?: number;
  bpPoints?: number;
  /** Retired: keeps its index so that saved stages keep their meaning, but is never made again. */
  deleted?: true;
  /** A stage on the way to the next one that no list shows. */
  temporary?: true;
  /** What is left of a plant after its last crop: only good for being cleared away. */
  withered?: true;

  unmergeable?: boolean;
  /** What merging yields instead of the next stage. */
  mergeUnit?: UnitReference;
  movable?: false;
  multicell?: Shape;
  important?: true;
  pointOfInterest?: boolean;
  hasShowUp?: true;
  preferredEarthType?: string;
  draggable?: true;
  source?: true;
  unsuitableForGift?: true;

  buildable?: string;
  creatable?: { energy: number };
  upgradable?: UpgradableData;
  lockable?: true;
  resourceChest?: true;

  mineable?: readonly MiningTask[];
  manualPrizes?: true;
  monster?: string;
  missionType?: MissionType;
  /** Without levels it starts again for ever. */
  generator?: { levels?: number };
  fruit?: FruitData;
  breakable?: BreakableData;
  cup?: CupData;
  tank?: TankData;
  chest?: true;
  growing?: true;
  field?: true;
  factory?: true;
  toyfactory?: true;
  improver?: true;
  portal?: true;
  rudolf?: true;
  match3factory?: true;
  minigame?: string;
  telly?: true;
  barrel?: true;
  /** The crop may read the time of its last harvest from an older saved field. */
  magicplant?: true;

  collectible?: true;
  resourceCollectible?: true;
  pulsing?: true;
  shine?: true;
  bubble?: true;
  battlepasspoints?: true;
  pointsReward?: { min: number; max: number };
  dish?: string;

  heroitem?: true;
  makesorder?: true;
  feedable?: Record<string, never>;
  /** What a fed hero gives. */
  prize?: ResourceAmount;
  landmarkDonor?: true;
  instantWorker?: true;
  producer?: ProducerData;

  info?: InfoData | true;
  unitsshop?: true;
  tab?: ShopTab;
  vip_tab?: ShopTab;
  undecided_tab?: ShopTab;
  specialoffer?: true;
  mission?: MissionType;
  customer?: true;
  climbable?: true;
  campaign?: true;
}
