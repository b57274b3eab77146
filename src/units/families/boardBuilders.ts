import { localPushTypes } from '../../framework/core/localPushTypes.ts';
import { compoundMissionType, type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { Random } from '../../framework/core/Random.ts';
import type { PrizeSpec, UnitEntry } from '../prizes/PrizeSpec.ts';
import { prize } from '../prizes/prize.ts';
import type { FamilyDefinition, FamilyOptions } from './Family.ts';
import {
  ChestFamily,
  magicPlantStages,
  optional,
  type Prices,
  passThrough,
  stages,
  unit,
  withered,
} from './mainBuilders.ts';
import { ImproverGuideOptions, RudolfGuideOptions } from './names.ts';
import type { MiningTask, ProducerData, Shape, StageRecord, TankData } from './StageRecord.ts';
import { ShapeSquare } from './shapes.ts';

const fibonacciExp = [0, 1, 2, 3, 5, 8, 13, 21, 34, 55, 89, 144, 233, 377];
const pieceExp = [1, 2, 3, 5, 8, 13, 21, 34, 55];

/** What every family of the event boards is told. */
export interface BoardFamilyOptions extends FamilyOptions {
  type: string;
}

interface GrowingOptions extends BoardFamilyOptions {
  total: number;
}

type TankKey = 'pack' | 'ruby';

export interface ExpeditionHeroOptions extends GrowingOptions {
  /** Settings of the hero's tank, when not those that go with the number of stages. */
  tank?: TankKey;
  price?: Prices;
  landmarkDonor?: true;
}

const tanks = new Map<TankKey | number | undefined, readonly [growTime: string, amount: number, max: number]>(
  [
    [2, ['10 minutes', 2, 5]],
    [4, ['20 minutes', 2, 5]],
    [6, ['7 minutes', 1, 10]],
    [7, ['13 minutes', 2, 5]],
    [8, ['5 minutes', 1, 10]],
    [11, ['3 minutes', 2, 5]],
    [12, ['2 minutes', 2, 10]],
    ['pack', ['8 minutes', 2, 5]],
    ['ruby', ['4 minutes', 1, 10]],
  ],
);

function heroTank(key: TankKey | undefined, total: number): TankData {
  const [growTime, amount, maxGrow] = tanks.get(key) ?? tanks.get(total) ?? ['10 minutes', 2, 5];
  return { prize: { resource: 'wands', amount }, growTime, refillPrice: 100, maxGrow };
}

/** The hero at the end gathers wands. */
export function ExpeditionHeroFamily(options: ExpeditionHeroOptions): FamilyDefinition {
  const { total, type, tank, price, landmarkDonor } = options;
  return {
    type,
    units: stages(total, (stage) => ({
      heroitem: true,
      ...optional('landmarkDonor', landmarkDonor),
      ...optional('price', price?.[stage]),
      createPrize: { exp: fibonacciExp[stage] },
      ...(stage === total - 1 && { unmergeable: true, tank: heroTank(tank, total) }),
    })),
    ...passThrough(options),
  };
}

export interface FeedableHeroOptions extends GrowingOptions {
  /** Weight among the heroes that a chest may open. */
  probability?: number;
  landmarkDonor?: true;
}

/** The hero at the end gives wands for food. */
export function FeedableHeroFamily(options: FeedableHeroOptions): FamilyDefinition {
  const { total, type, probability, landmarkDonor } = options;
  return {
    type,
    ...(probability !== undefined && { probability }),
    parallelDrop: true,
    units: stages(total, (stage) => ({
      heroitem: true,
      ...optional('landmarkDonor', landmarkDonor),
      createPrize: { exp: fibonacciExp[stage] },
      ...(stage === total - 1 && {
        unmergeable: true,
        feedable: {},
        prize: { resource: 'wands', amount: 5 },
      }),
    })),
    ...passThrough(options),
  };
}

export interface ExpeditionResourceOptions extends GrowingOptions {
  /** Code of the family that the last stage yields. */
  prize: string;
  startBpPoints: number;
}

const pieceBuildTimes = [
  '0 seconds',
  '40 seconds',
  '2 minute',
  '15 minute',
  '1 hour',
  '2 hour',
  '4 hour',
  '8 hour',
  '12 hour',
];

/** Pieces that earn pass points; the last one bears a crop. */
export function ExpeditionResourceFamily(options: ExpeditionResourceOptions): FamilyDefinition {
  const { total, type, startBpPoints } = options;
  return {
    type,
    units: stages(total, (stage) => ({
      buildable: pieceBuildTimes[stage] ?? '12 hour',
      createPrize: { exp: pieceExp[stage] },
      bpPoints: Math.floor((startBpPoints * (stage + 1) * (stage + 2) * (stage + 3)) / 6),
      ...(stage === total - 1 && {
        unmergeable: true,
        fruit: {
          exp: 10,
          duration: `${Random.random(6, 12, total)}hour`,
          prize: [
            prize(options.prize, 0, { amount: cropAmount(total) }),
            prize('worker', 0, { amount: [0, 1] }),
          ],
        },
      }),
    })),
    ...passThrough(options),
  };
}

function cropAmount(total: number): readonly [number, number] {
  if (total > 10) return [4, 6];
  if (total > 8) return [3, 5];
  return total > 6 ? [2, 4] : [1, 2];
}

export interface ExpeditionSourceOptions extends BoardFamilyOptions {
  resource: string;
  /** How many tasks each stage has. */
  mined: readonly number[];
  /** Cost of the first task, the second and so on. */
  energy?: readonly number[];
  /** One cost for all tasks of a stage. */
  energyByStage?: readonly number[];
  /** Shortens the list of task times after its second entry. */
  skipTime?: number;
  price?: Prices;
}

const taskTimes = [
  '0 seconds',
  '0 seconds',
  '0 seconds',
  '45 seconds',
  '1 minute',
  '2 minutes',
  '4 minutes',
  '6 minutes',
];
const shortTaskTimes = ['0 seconds', '0 seconds', '35 seconds', '45 seconds', '1 minute', '5 minutes'];

export function ExpeditionSourceFamily(options: ExpeditionSourceOptions): FamilyDefinition {
  const { type, resource, mined, energy, energyByStage, skipTime = 0, price } = options;
  const allTimes = type === 'seasource' || type === 'hlsource' ? shortTaskTimes : taskTimes;
  const times = allTimes.filter((_, index) => index < 2 || index >= 2 + skipTime);
  return {
    type,
    resource,
    units: mined.map((tasks, stage) => ({
      mineable: Array.from({ length: tasks }, (_, task) => ({
        time: times[task],
        exp: 5 * (task + 1),
        energy: energyByStage?.[stage] ?? energy?.[task] ?? 0,
      })),
      unmergeable: true,
      source: true,
      ...optional('price', price?.[stage]),
    })),
    ...passThrough(options),
  };
}

export interface ExpeditionChestOptions extends BoardFamilyOptions {
  /** The chest's own code, which names its prize list. */
  resource: string;
  price?: Prices;
  /** Stages. */
  total?: number;
}

export function ExpeditionChestFamily({ total = 3, ...options }: ExpeditionChestOptions): FamilyDefinition {
  return { ...ChestFamily(options.resource, options, total), type: options.type };
}

export interface ExpeditionGiftOptions extends GrowingOptions {
  /** The unit that makes the later stages, which then no longer merge. */
  producer?: string;
  price: Prices;
}

export function ExpeditionGiftFamily(options: ExpeditionGiftOptions): FamilyDefinition {
  const { total, type, price } = options;
  const producer: ProducerData | undefined = options.producer
    ? { ...unit(options.producer, 0), guide: 'GuideWindow', guideOptions: ImproverGuideOptions }
    : undefined;
  return {
    type,
    units: stages(total, (stage) => ({
      draggable: true,
      ...optional('price', price[stage]),
      createPrize: { exp: fibonacciExp[stage] },
      info: { guide: 'GuideWindow', guideOptions: RudolfGuideOptions },
      ...optional('producer', producer),
      ...optional('unmergeable', producer && stage > 1),
    })),
    ...passThrough(options),
  };
}

export interface ExpeditionGrowingOptions extends BoardFamilyOptions {
  energy?: readonly [number, number, number];
}

export function ExpeditionGrowingFamily(options: ExpeditionGrowingOptions): FamilyDefinition {
  const [energy1, energy2, energy3] = options.energy ?? [0, 0, 0];
  const tasks: MiningTask[] = [
    { time: '1 minute', exp: 5, energy: energy1 },
    { time: '2 minute', exp: 10, energy: energy2 },
    { time: '3 minute', exp: 25, energy: energy3 },
  ];
  const grown = (exp: number, price: number, mineable: readonly MiningTask[]): StageRecord => ({
    mineable,
    growing: true,
    createPrize: { exp },
    price,
  });
  return {
    type: options.type,
    units: [
      { info: true, createPrize: { exp: 0 }, price: 0 },
      grown(1, 1, tasks.slice(0, 1)),
      grown(2, 3, tasks.slice(1, 2)),
      grown(3, 9, tasks),
    ],
    ...passThrough(options),
  };
}

export interface ExpeditionHouseOptions extends BoardFamilyOptions {
  stages: readonly { timeout: string; prize: PrizeSpec }[];
  price?: Prices;
}

export function ExpeditionHouseFamily(options: ExpeditionHouseOptions): FamilyDefinition {
  return {
    type: options.type,
    units: options.stages.map((house, stage) => ({
      ...optional('price', options.price?.[stage]),
      multicell: ShapeSquare,
      pointOfInterest: true,
      fruit: { duration: house.timeout, exp: 10, prize: house.prize },
    })),
    ...passThrough(options),
  };
}

export interface ExpeditionGeneratorOptions extends BoardFamilyOptions {
  resource: string;
  /** Given besides the resource. */
  prize?: UnitEntry;
  prizeAmount?: readonly [number, number];
  /** Ripens the crop at once. */
  energy?: number;
}

export function ExpeditionGeneratorFamily(options: ExpeditionGeneratorOptions): FamilyDefinition {
  const { type, resource, prizeAmount = [0, 4], energy } = options;
  return {
    type,
    units: [
      {
        multicell: ShapeSquare,
        important: true,
        pointOfInterest: true,
        unmergeable: true,
        fruit: {
          duration: '5 minutes',
          exp: 10,
          ...(energy !== undefined && { energy }),
          prize: [
            prize(resource, 0),
            ...(options.prize ? [{ units: [options.prize], amount: prizeAmount }] : []),
          ],
        },
      },
    ],
    ...passThrough(options),
  };
}

export interface ExpeditionMagicPlantOptions extends GrowingOptions {
  timeout: string;
  prize: PrizeSpec;
}

/** A magic plant that never withers. */
export function ExpeditionMagicPlantFamily(options: ExpeditionMagicPlantOptions): FamilyDefinition {
  return { type: options.type, units: magicPlantStages(options), ...passThrough(options) };
}

/** A building that can be worked for ever. */
export function ExpeditionMineableFamily(
  options: BoardFamilyOptions & { resource: string },
): FamilyDefinition {
  return {
    type: options.type,
    resource: options.resource,
    units: [
      {
        multicell: ShapeSquare,
        important: true,
        pointOfInterest: true,
        unmergeable: true,
        mineable: [{ time: '0 seconds', exp: 10, energy: 20, endless: true }],
      },
    ],
    ...passThrough(options),
  };
}

export function ExpeditionMatch3CellFamily(options: BoardFamilyOptions): FamilyDefinition {
  return {
    type: options.type,
    units: [{ preferredEarthType: 'match3', unmergeable: true }],
    ...passThrough(options),
  };
}

export interface FeedFruitOptions extends BoardFamilyOptions {
  code: string;
  duration: string;
  prize: PrizeSpec;
}

/** A fruit that heroes are fed with. */
export function FeedFruitFamily(options: FeedFruitOptions): FamilyDefinition {
  const { type, code, duration } = options;
  return {
    type,
    units: [
      {},
      { createPrize: { exp: 1, coins: 1 } },
      { createPrize: { exp: 2, coins: 2 } },
      {
        fruit: { duration, prize: options.prize, localPush: localPushTypes.FRUIT_RIPE },
        breakable: { nextUnit: unit(code, 5) },
        unmergeable: true,
        createPrize: { exp: 3, coins: 3 },
      },
      { collectible: true, value: 1, unmergeable: true, draggable: true },
      withered,
    ],
    ...passThrough(options),
  };
}

export interface MissionWindowOpenerOptions extends GrowingOptions {
  mission: MissionType;
  multicell: Shape;
}

export function MissionWindowOpener(options: MissionWindowOpenerOptions): FamilyDefinition {
  const { total, type, mission, multicell } = options;
  return {
    type,
    units: stages(total, () => ({
      movable: false,
      unmergeable: true,
      pointOfInterest: true,
      important: true,
      multicell,
      mission,
    })),
    ...passThrough(options),
  };
}

export interface SnailOptions extends GrowingOptions {
  /** The expedition on which they race. */
  missionType: MissionType;
}

export function SnailFeastFamily(options: SnailOptions): FamilyDefinition {
  return {
    type: options.type,
    feast: compoundMissionType(missionTypes.TYPE_SNAIL_FEAST, options.missionType),
    units: stages(options.total, (stage) => ({
      draggable: true,
      createPrize: { exp: fibonacciExp[stage] },
      info: { guide: 'GuideWindow', guideOptions: { name: 'SnailFeastGuideWindow' } },
    })),
    ...passThrough(options),
  };
}

export interface SnailHouseOptions extends FamilyOptions {
  /** How many snails live in it. */
  amount: number;
  /** Snails come from the stages below this one, the lowest most often. */
  maxStage: number;
  prize: { code: string };
  /** The expedition whose snail race opens the house. */
  missionType: MissionType;
}

export function SnailHouseFamily(options: SnailHouseOptions): FamilyDefinition {
  const { amount, maxStage, missionType } = options;
  const { code } = options.prize;
  const stagesBelow = Array.from({ length: maxStage }, (_, stage) => stage);
  return {
    type: 'snailhouse',
    units: [
      {
        cup: {
          amount,
          units: stagesBelow.map((stage) => unit(code, stage)),
          probabilities: stagesBelow.map((stage) => (2 * (maxStage - stage)) / (maxStage * (maxStage + 1))),
          mission: compoundMissionType(missionTypes.TYPE_SNAIL_FEAST, missionType),
        },
      },
    ],
    ...passThrough(options),
  };
}

export function RapunzelResourceFamily(options: GrowingOptions): FamilyDefinition {
  return {
    type: options.type,
    units: stages(options.total, (stage) => ({
      createPrize: { exp: pieceExp[stage] },
      info: { guide: 'GuideWindow', guideOptions: { name: 'rpprince_guide_window' } },
    })),
    ...passThrough(options),
  };
}

/** What must be paid for before the unit works; nothing for the first stages. */
function creatable(energy: number | undefined): Pick<StageRecord, 'creatable'> {
  return energy ? { creatable: { energy } } : {};
}

export function RapunzelOrderFamily(options: GrowingOptions): FamilyDefinition {
  return {
    type: options.type,
    units: stages(options.total, (stage) => ({
      bpPoints: [0, 0, 15, 75][stage],
      info: { guide: 'GuideWindow', guideOptions: { name: 'rpthrone_guide_window' } },
      ...creatable([0, 0, 1, 2][stage]),
    })),
    ...passThrough(options),
  };
}

export function RapunzelHeroFamily(options: GrowingOptions & { landmarkDonor?: true }): FamilyDefinition {
  return {
    type: options.type,
    units: stages(options.total, (stage) => ({
      ...optional('landmarkDonor', options.landmarkDonor),
      heroitem: true,
      bpPoints: [0, 0, 5, 15, 75, 250, 1250, 1300][stage],
      ...creatable([0, 0, 1, 2, 5, 7, 10, 20][stage]),
    })),
    ...passThrough(options),
  };
}
