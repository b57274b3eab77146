import { localPushTypes } from '../../framework/core/localPushTypes.ts';
import type { MissionType } from '../../framework/core/missionTypes.ts';
import { ChestCreatePrize, ChestEnergyPrize, ChestListPrize } from '../prizes/chests/ChestListPrize.ts';
import type { PrizeEntry, PrizeItem, PrizeSpec, UnitEntry } from '../prizes/PrizeSpec.ts';
import type { FamilyDefinition, FamilyOptions } from './Family.ts';
import type { ShopTab } from './names.ts';
import type {
  BreakableData,
  InfoData,
  MiningTask,
  Shape,
  StageRecord,
  StageReward,
  UnitReference,
} from './StageRecord.ts';
import { ShapeSquare } from './shapes.ts';

/** One price a stage; a hole or the end of the list leaves the stage without one. */
export type Prices = readonly (number | undefined)[];

export const withered: StageRecord = {
  withered: true,
  mineable: [{ time: '15 seconds', exp: 5, energy: 5 }],
};

/** Options that every family carries on as they are. */
export function passThrough({ expeditions, images, extraBundles }: FamilyOptions): FamilyOptions {
  return {
    ...(expeditions && { expeditions }),
    ...(images && { images }),
    ...(extraBundles && { extraBundles }),
  };
}

/** One record for each stage from 0. */
export function stages(total: number, make: (stage: number) => StageRecord): StageRecord[] {
  return Array.from({ length: total }, (_, stage) => make(stage));
}

/** A field that is absent when it has no value. */
export function optional<Key extends keyof StageRecord>(
  key: Key,
  value: StageRecord[Key] | undefined | false,
): Pick<StageRecord, Key> {
  return (value === undefined || value === false ? {} : { [key]: value }) as Pick<StageRecord, Key>;
}

/** A reward without its empty parts; nothing when both are empty. */
function reward(exp = 0, coins = 0): Pick<StageRecord, 'createPrize'> {
  if (!exp && !coins) return {};
  const createPrize: StageReward = { ...(exp && { exp }), ...(coins && { coins }) };
  return { createPrize };
}

const resourceExp = [0, 1, 2, 3, 5, 10, 15, 25, 150, 300, 500, 1000, 3000, 5000, 8000];
const resourceCoins = [0, 0, 1, 2, 3, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50];
const resourceBuildTimes = [
  '0 seconds',
  '0 seconds',
  '40 seconds',
  '1 minute',
  '5 minute',
  '15 minute',
  '2 hour',
  '4 hour',
  '8 hour',
  '12 hour',
  '14 hour',
  '16 hour',
  '18 hour',
  '20 hour',
  '22 hour',
];

export interface ResourceOptions extends FamilyOptions {
  deletedStage?: number;
  basicPrice?: number;
}

/**
 * Pieces that merge upwards, then the site of a castle and the castle itself. The last piece is not merged
 * but delivered to the castle.
 */
export function ResourceFamily(total: number, code: string, options: ResourceOptions = {}): FamilyDefinition {
  const { deletedStage, basicPrice = 13 } = options;
  const lastPiece = total - 2;
  const collectedStage = deletedStage === lastPiece ? lastPiece - 1 : lastPiece;
  const buildTimes = resourceTimes(code, deletedStage);

  const pieces = stages(total - 1, (stage) => ({
    buildable: buildTimes[Math.min(stage, buildTimes.length - 1)],
    ...reward(resourceExp[stage], resourceCoins[stage]),
    price: basicPrice * 3 ** stage,
    ...((stage === lastPiece || stage === collectedStage) && {
      unmergeable: true,
      resourceCollectible: true,
      pulsing: true,
    }),
    ...optional('deleted', stage === deletedStage),
  }));

  const site: StageRecord = {
    price: basicPrice * 3 ** 8,
    unmergeable: true,
    temporary: true,
    multicell: ShapeSquare,
    important: true,
    movable: false,
    pointOfInterest: true,
    unsuitableForGift: true,
    upgradable: { stages: 5, level: 0, collectedStage, moveToNextStage: true },
  };

  const castle: StageRecord = {
    price: basicPrice * 3 ** 9,
    unmergeable: true,
    multicell: ShapeSquare,
    important: true,
    unsuitableForGift: true,
    buildable: '24 hour',
    createPrize: { exp: 10 * (resourceExp[lastPiece] ?? 0), coins: 75 },
    upgradable: { stages: 5, stagesByLevel: 2, level: 1, collectedStage },
    fruit: { duration: '24 hour', exp: 50, localPush: localPushTypes.CASTLE_PRIZE, prize: castleCrop(code) },
  };

  return { type: 'resource', units: [...pieces, site, castle], ...passThrough(options) };
}

function resourceTimes(code: string, deletedStage: number | undefined): string[] {
  const times = [...resourceBuildTimes];
  if (code === 'wood') times.splice(2, 0, '15 seconds');
  // The stage after a deleted one takes over its time, so that the live stages keep theirs.
  if (deletedStage !== undefined) times.splice(deletedStage, 0, times[deletedStage]!);
  return times;
}

function castleCrop(code: string): PrizeSpec {
  return [
    {
      amount: [5, 8],
      units: [
        unit('sacks', 0),
        unit('sacks', 1),
        unit('worker', 0),
        unit('worker', 1),
        unit(code, 0),
        unit('wands', 0),
        unit('coins', 0),
        unit('coins', 1),
        { type: 'seasonitem', stage: 0 },
      ],
    },
  ];
}

export function unit(code: string, stage: number): UnitReference {
  return { code, stage };
}

export interface FruitOptions extends FamilyOptions {
  code: string;
  /** Ripening time of a bush. */
  duration: string;
}

export function FruitFamily(options: FruitOptions): FamilyDefinition {
  const { code, duration } = options;
  return {
    type: 'fruit',
    units: [
      { price: 1 },
      { price: 4, createPrize: { exp: 1, coins: 1 } },
      { price: 12, createPrize: { exp: 2, coins: 2 } },
      {
        price: 36,
        unmergeable: true,
        createPrize: { exp: 3, coins: 3 },
        fruit: {
          duration,
          prize: [{ amount: [4, 6], units: [unit(code, 4)] }],
          localPush: localPushTypes.FRUIT_RIPE,
        },
        breakable: { nextUnit: unit(code, 5) },
      },
      { price: 3, pulsing: true, collectible: true, value: 1, unmergeable: true },
      { price: 5, ...withered },
    ],
    ...passThrough(options),
  };
}

export interface CustomOptions extends FamilyOptions {
  price: Prices;
  shine?: true;
  draggable?: true;
  /** The last stage builds at once what it is dropped on. */
  instantWorker?: true;
  info?: InfoData;
}

export function CustomFamily(total: number, type: string, options: CustomOptions): FamilyDefinition {
  const { price, shine, draggable, instantWorker, info } = options;
  return {
    type,
    units: stages(total, (stage) => {
      const worksAtOnce = instantWorker && stage === total - 1;
      return {
        ...reward([0, 5, 10, 15, 25][stage]),
        ...optional('price', price[stage]),
        ...optional('shine', shine && stage > 0),
        ...optional('draggable', draggable || worksAtOnce),
        ...optional('instantWorker', worksAtOnce),
        ...optional('info', info),
      };
    }),
    ...passThrough(options),
  };
}

export interface ChestOptions extends FamilyOptions {
  price?: Prices;
  resourceChest?: true;
}

/** With a stage for each entry of the chest's prize list. */
export function ChestFamily(
  listCode: string,
  options: ChestOptions = {},
  amount = ChestListPrize.get(listCode)!.length,
): FamilyDefinition {
  const { resourceChest } = options;
  const price = resourceChest ? [3, 35, 52] : options.price;
  return {
    type: 'chest',
    resource: listCode,
    units: stages(amount, (stage) => ({
      ...optional('price', price?.[stage]),
      chest: true,
      lockable: true,
      ...optional('resourceChest', resourceChest),
      ...optional('createPrize', ChestCreatePrize.get(listCode)?.[stage]),
      ...optional('energyPrize', ChestEnergyPrize.get(listCode)?.[stage]),
    })),
    ...passThrough(options),
  };
}

export interface ValuableOptions extends FamilyOptions {
  /** What a unit of each stage yields, which is also its price. */
  amounts: readonly number[];
  exp: readonly number[];
  collectible?: true;
  pulsing?: true;
  unmergeable?: true;
  shineFrom?: number;
}

export function ValuableFamily(options: ValuableOptions): FamilyDefinition {
  const { amounts, exp, collectible, pulsing, unmergeable, shineFrom } = options;
  return {
    type: 'valuables',
    units: amounts.map((value, stage) => ({
      value,
      price: value,
      ...reward(exp[stage]),
      ...optional('collectible', collectible && value > 0),
      ...optional('pulsing', pulsing),
      ...optional('unmergeable', unmergeable),
      ...optional('shine', !!shineFrom && stage >= shineFrom),
    })),
    ...passThrough(options),
  };
}

/** Digs for sources and pieces again and again, level by level. */
export function GeneratorFamily(resource: string): FamilyDefinition {
  const generator = (price: number, levels: number | undefined, tasks: MiningTask[]): StageRecord => ({
    price,
    unmergeable: true,
    multicell: ShapeSquare,
    important: true,
    generator: levels ? { levels } : {},
    mineable: tasks,
  });
  return {
    type: 'generator',
    resource,
    units: [
      { ...generator(1000, 3, generatorTasks(7, [15, 5], [50, 30])), pointOfInterest: true },
      generator(3000, 5, generatorTasks(6, [30, 10], [100, 40])),
      generator(5000, undefined, generatorTasks(5, [50, 15], [150, 50])),
    ],
  };
}

function generatorTasks(
  total: number,
  [exp, energy]: readonly [number, number],
  [lastExp, lastEnergy]: readonly [number, number],
): MiningTask[] {
  return [
    ...Array.from({ length: total - 1 }, () => ({ time: '0 seconds', exp, energy })),
    { time: '3 hours', exp: lastExp, energy: lastEnergy },
  ];
}

export function MonsterFamily(monster: string, { mission }: { mission: MissionType }): FamilyDefinition {
  const attacks: MiningTask[] = [3, 5, 10, 15, 20, 25].map((exp, index) => {
    const points = 5 * (index + 1);
    return {
      exp,
      missionPoints: points,
      bonusMissionPoints: 3 * points,
      wands: points,
      bonusWands: 5 * points,
    };
  });
  const lair = (total: number): StageRecord => ({
    unmergeable: true,
    movable: false,
    monster,
    missionType: mission,
    manualPrizes: true,
    mineable: attacks.slice(0, total),
  });
  return { type: 'monster', units: [lair(2), lair(4), { ...lair(6), multicell: ShapeSquare }] };
}

/** Every second stage is mined for the resource, the others merge on. */
export function SourceFamily(resource: string, extraEnergy: number): FamilyDefinition {
  const mined = (exp: number, coins: number, tasks: readonly (readonly [string, number, number])[]) => ({
    unmergeable: true,
    createPrize: { exp, coins },
    mineable: tasks.map(([time, taskExp, energy]) => ({ time, exp: taskExp, energy: energy + extraEnergy })),
  });
  const byStage: Record<number, StageRecord> = {
    1: mined(1, 1, [
      ['0 second', 5, 3],
      ['30 seconds', 20, 5],
    ]),
    3: mined(5, 2, [
      ['0 second', 5, 3],
      ['0 second', 20, 5],
      ['0 second', 25, 10],
      ['45 seconds', 30, 15],
    ]),
    5: mined(10, 5, [
      ['0 second', 5, 5],
      ['0 second', 20, 10],
      ['0 second', 25, 15],
      ['0 second', 30, 20],
      ['0 second', 35, 25],
      ['1 minute', 40, 30],
    ]),
  };
  return {
    type: 'source',
    resource,
    units: stages(6, (stage) => ({ source: true, price: 7 * 3 ** stage, ...byStage[stage] })),
  };
}

const heroRewards: readonly (readonly [number, number])[] = [
  [0, 0],
  [1, 1],
  [2, 1],
  [3, 1],
  [5, 2],
  [10, 3],
  [25, 5],
  [40, 5],
  [50, 5],
  [70, 7],
  [100, 7],
  [120, 8],
  [150, 10],
];

/** A hero's belongings merge upwards until the hero arrives, who then takes orders. */
export function HeroFamily(
  total: number,
  { deletedStage }: { deletedStage?: number } = {},
): FamilyDefinition {
  return {
    type: 'hero',
    units: stages(total, (stage) => ({
      heroitem: true,
      ...optional('price', [9, 25][stage]),
      ...(stage === total - 1
        ? { makesorder: true, unmergeable: true, unsuitableForGift: true }
        : reward(...(heroRewards[stage] ?? []))),
      ...optional('deleted', stage === deletedStage),
    })),
  };
}

const plantExp = [0, 1, 2, 3, 5, 10, 15, 25, 150];
const plantCoins = [0, 0, 1, 2, 3, 5, 10, 15, 20];

export interface MagicPlantOptions extends FamilyOptions {
  total: number;
  type: string;
  timeout: string;
  prize: PrizeSpec;
}

/** The stages up to the grown plant, which bears the crop. */
export function magicPlantStages({ total, timeout, prize }: MagicPlantOptions): StageRecord[] {
  return stages(total, (stage) => ({
    price: 3 ** stage,
    ...reward(plantExp[stage], plantCoins[stage]),
    ...optional('shine', stage >= 5),
    ...(stage === total - 1 && {
      unmergeable: true,
      fruit: { duration: timeout, exp: 10, prize, localPush: localPushTypes.MAGIC_PLANT_READY },
    }),
  }));
}

export function MagicPlantFamily(options: MagicPlantOptions & { code: string }): FamilyDefinition {
  const growth = magicPlantStages(options);
  growth.at(-1)!.breakable = { limit: 10, nextUnit: unit(options.code, options.total) };
  return { type: options.type, units: [...growth, withered], ...passThrough(options) };
}

function valuablePlant(
  type: string,
  total: number,
  options: FamilyOptions,
  prize: (stage: number) => PrizeEntry,
  basicPrice?: number,
): FamilyDefinition {
  return {
    type,
    units: stages(total, (stage) => ({
      shine: true,
      fruit: {
        duration: '6 hours',
        exp: 10,
        localPush: localPushTypes.MAGIC_PLANT_READY,
        prize: [{ units: [prize(stage)] }],
      },
      ...reward([0, 50, 200][stage], [0, 10, 30][stage]),
      ...optional('price', basicPrice && basicPrice * 3 ** stage),
    })),
    ...passThrough(options),
  };
}

export function CoinsPlantFamily(total: number, options: FamilyOptions = {}): FamilyDefinition {
  return valuablePlant('coinsplant', total, options, (stage) => unit('coins', stage + 1), 100);
}

export function RubiesPlantFamily(total: number, options: FamilyOptions = {}): FamilyDefinition {
  return valuablePlant('rubiesplant', total, options, (stage) => unit('rubies', stage));
}

export function EnergyPlantFamily(total: number, options: FamilyOptions = {}): FamilyDefinition {
  const energy = (stage: number) => ({ resource: 'energy', amount: [3, 10, 35][stage]! });
  return valuablePlant('energyplant', total, options, energy, 100);
}

export interface ValuableTreeOptions extends FamilyOptions {
  type: string;
  code: string;
  price: Prices;
  stages: readonly {
    timeout?: string;
    prize?: PrizeSpec;
    unmergeable?: true;
    breakable?: true;
    limit?: number;
  }[];
}

export function ValuableTreeFamily(options: ValuableTreeOptions): FamilyDefinition {
  const { type, code, price, stages: entries } = options;
  const broken = unit(code, entries.length);
  const grown = entries.map(({ timeout, prize, unmergeable, breakable, limit }, stage): StageRecord => {
    const wear: BreakableData = { limit, nextUnit: broken };
    return {
      ...optional('price', price[stage]),
      ...optional('fruit', prize && { duration: timeout!, prize }),
      ...optional('unmergeable', unmergeable),
      ...optional('breakable', breakable && wear),
    };
  });
  return { type, units: [...grown, withered], ...passThrough(options) };
}

function valuableCup(type: string, code: string, total: number, price: Prices): FamilyDefinition {
  return {
    type,
    units: stages(total, (stage) => ({
      ...optional('price', price[stage]),
      cup: {
        amount: [3, 7, 15][stage]!,
        probabilities: [
          [0.6, 0.3, 0.1],
          [0.55, 0.35, 0.1],
          [0.55, 0.35, 0.15],
        ][stage]!,
        units: [unit(code, 0), unit(code, 1), unit(code, 2)],
      },
    })),
  };
}

export function CoinsCupFamily(total: number, { price }: { price: Prices }): FamilyDefinition {
  return valuableCup('coinscup', 'coins', total, price);
}

export function EnergyCupFamily(total: number, { price }: { price: Prices }): FamilyDefinition {
  return valuableCup('energycup', 'energy', total, price);
}

/** What the caravan's box holds, with the stage for each stage of the box. */
const boxContents: readonly (readonly [Pick<UnitEntry, 'code' | 'currentType'>, readonly number[]])[] = [
  [{ code: 'sacks' }, [0, 1, 2]],
  [{ code: 'wands' }, [0, 1, 2]],
  [{ code: 'crystal' }, [1, 2, 3]],
  [{ currentType: 'source' }, [0, 2, 4]],
  [{ currentType: 'hero' }, [2, 3, 4]],
  [{ code: 'coinscup' }, [0, 1, 2]],
  [{ currentType: 'seasonitem' }, [2, 3, 4]],
  [{ currentType: 'fruit' }, [1, 2, 3]],
  [{ code: 'energycup' }, [0, 1, 2]],
  [{ currentType: 'resource' }, [2, 3, 4]],
  [{ code: 'worker' }, [2, 3, 4]],
  [{ code: 'magicplant' }, [2, 3, 4]],
];

export function BoxFamily(total: number, { price }: { price: Prices }): FamilyDefinition {
  return {
    type: 'caravanbox',
    units: stages(total, (stage) => ({
      ...optional('price', price[stage]),
      shine: true,
      cup: {
        amount: [8, 10, 12][stage]!,
        probabilities: boxContents.map(() => 1 / boxContents.length),
        fixed: ['energycup', 'coinscup'],
        fixedAmount: 1,
        units: boxContents.map(([content, byStage]) => ({ ...content, stage: byStage[stage]! })),
      },
    })),
  };
}

export function TellyFamily(options: FamilyOptions = {}): FamilyDefinition {
  return {
    type: 'telly',
    units: stages(3, (stage) => ({
      telly: true,
      shine: true,
      ...reward([0, 59, 200][stage], [0, 10, 30][stage]),
    })),
    ...passThrough(options),
  };
}

export function BarrelFamily(): FamilyDefinition {
  return { type: 'barrel', units: stages(5, () => ({ barrel: true, unmergeable: true, movable: false })) };
}

export interface PointsOptions extends FamilyOptions {
  reward: { min: number; max: number };
}

export function BattlePassPointsFamily(options: PointsOptions): FamilyDefinition {
  return {
    type: 'battlepasspoints',
    units: [{ price: 35, battlepasspoints: true, pulsing: true, pointsReward: options.reward }],
    ...passThrough(options),
  };
}

export interface SpecialUnitOptions extends FamilyOptions {
  type?: string;
  total?: number;
  oneViewForStages?: true;
}

/** All stages are the one given. */
export function SpecialUnitFamily(stage: StageRecord, options: SpecialUnitOptions = {}): FamilyDefinition {
  const { type, total = 1, oneViewForStages } = options;
  return {
    ...(type && { type }),
    units: stages(total, () => stage),
    ...(oneViewForStages && { oneViewForStages }),
    ...passThrough(options),
  };
}

export function SpecialOfferUnitFamily(options: FamilyOptions = {}): FamilyDefinition {
  return { units: stages(2, () => ({ unmergeable: true, specialoffer: true })), ...passThrough(options) };
}

export function LandMarkUnitFamily(
  options: FamilyOptions & { total: number; type: string },
): FamilyDefinition {
  const landmark: StageRecord = { unmergeable: true, multicell: ShapeSquare, movable: false };
  return { type: options.type, units: stages(options.total, () => landmark), ...passThrough(options) };
}

export function DecoratorFamily(
  decorators: readonly StageRecord[],
  options: FamilyOptions = {},
): FamilyDefinition {
  return {
    units: decorators.map((decorator) => ({
      pointOfInterest: true,
      ...decorator,
      unmergeable: true,
      movable: false,
    })),
    ...passThrough(options),
  };
}

export interface UnitsShopOptions extends FamilyOptions {
  tab: ShopTab;
  multicell?: Shape;
}

export function UnitsShopFamily(options: UnitsShopOptions): FamilyDefinition {
  const { tab, multicell } = options;
  return {
    type: 'unitsshop',
    units: [
      { unmergeable: true, important: true, unitsshop: true, tab, ...optional('multicell', multicell) },
    ],
    ...passThrough(options),
  };
}

export interface CinemaOptions {
  tab: ShopTab;
  vip_tab: ShopTab;
  undecided_tab: ShopTab;
}

/** Its parts merge until the cinema stands, which is a shop. */
export function CinemaFamily(total: number, tabs: CinemaOptions): FamilyDefinition {
  const cinema: StageRecord = { unitsshop: true, multicell: ShapeSquare, ...tabs };
  return { type: 'cinema', units: [...stages(total - 1, () => ({})), cinema] };
}

const seasonExp = [0, 1, 2, 3, 5, 10, 15, 25, 150, 300, 500];
const seasonBuildTimes = [
  '0 seconds',
  '0 seconds',
  '45 seconds',
  '1 minute',
  '2 minute',
  '5 minute',
  '15 minutes',
  '40 minutes',
  '90 minutes',
  '3 hour',
  '6 hours',
];

export function SeasonItemFamily({ month, total }: { month: number; total: number }): FamilyDefinition {
  const own = `season${month}`;
  const lastHarvest: PrizeItem[] = [
    { units: [unit(own, 0)], amount: [2, 3] },
    { units: [unit(own, 1)], amount: [0, 2] },
  ];
  return {
    type: 'seasonitem',
    units: stages(total, (stage) => ({
      createPrize: { exp: seasonExp[stage] },
      info: { season: month },
      buildable: seasonBuildTimes[stage],
      ...(stage === total - 1 && {
        fruit: { duration: '6 hour', prize: [{ units: [{ resource: 'energy', amount: 20 }] }] },
        breakable: { limit: 4, prize: lastHarvest },
      }),
    })),
  };
}

export function RuinsFamily(options: FamilyOptions & { price: number }): FamilyDefinition {
  const { price } = options;
  return {
    type: 'ruins',
    units: [{ price, unmergeable: true, pointOfInterest: true, movable: false }],
    ...passThrough(options),
  };
}

export function ShipFamily(): FamilyDefinition {
  return { type: 'ship', units: [{ unmergeable: true, movable: false, multicell: ShapeSquare }] };
}

export function BankFamily(): FamilyDefinition {
  return { units: [{ unmergeable: true, important: true }] };
}
