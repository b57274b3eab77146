import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../families/StageRecord.ts';
import { ListPrizeProb } from './chests/chestPrizes.ts';
import type { MinedUnit } from './mines/Mine.ts';
import { Mines } from './mines/Mines.ts';
import type { PrizeSpec, UnitEntry } from './PrizeSpec.ts';
import { Prizes } from './Prizes.ts';

/** Units that come out of another one. */
export interface Yield {
  unit: UnitReference;
  /** How many a tap brings on average. */
  amount: number;
}

/** Some mines draw while they say what they hold. These seeds bring up all of it. */
const SEEDS = Array.from({ length: 12 }, (_, index) => `${index}`);
/** Harvests before a plant withers, where none are named. */
const CROPS = 3;

/** What a unit brings the player who opens, harvests or works it, from the given step of the work on. */
export function listYield(unit: MinedUnit, from = 0): Yield[] {
  const {
    breakable,
    chest,
    fruit,
    generator,
    mineable = [],
  } = mirvane.families.getStage(unit.code, unit.stage)!;
  if (chest) return listContents(unit);
  const steps = mineable.length;
  const withered = breakable?.nextUnit && {
    unit: breakable.nextUnit,
    amount: 1 / (breakable.limit ?? CROPS),
  };
  const better = generator?.levels && {
    unit: { code: unit.code, stage: unit.stage + 1 },
    amount: 1 / (generator.levels * steps),
  };
  return [
    ...(fruit ? resolve(average(fruit.prize)) : []),
    ...(steps > from ? listMined(unit, from, steps) : []),
    ...(withered ? [withered] : []),
    ...(better ? [better] : []),
  ];
}

function listContents(chest: UnitReference): Yield[] {
  const { maxAmount, minAmount, types } = ListPrizeProb(chest);
  const amount = (minAmount + maxAmount) / 2;
  return types.map(({ code, stage, prob }) => ({ unit: { code, stage }, amount: (amount * prob) / 100 }));
}

/** Each mine gives the same for ever, and takes long to be asked for all of it. */
const mined = new Map<string, readonly Share[]>();

function listMined(unit: MinedUnit, from: number, to: number): Yield[] {
  const mine = Mines.get(mirvane.families.get(unit.code)!.type ?? '');
  if (!mine) return [];
  const key = [unit.code, unit.stage, unit.isGrounded(), from].join();
  const known = mined.get(key);
  if (known) return resolve(known);
  const dig = () =>
    Array.from({ length: to - from }, (_, index) => average(mine(from + index, unit) ?? [])).flat();
  const seeds = drawsChance(dig) ? SEEDS : SEEDS.slice(0, 1);
  const taps = seeds.length * (to - from);
  const shares = new Map<string, Share>();
  for (const { entry, amount } of seeds.flatMap((seed) => Random.drawnFrom(seed, dig))) {
    const name = JSON.stringify(entry);
    shares.set(name, { entry, amount: (shares.get(name)?.amount ?? 0) + amount / taps });
  }
  mined.set(key, [...shares.values()]);
  return resolve([...shares.values()]);
}

function drawsChance(dig: () => unknown): boolean {
  const digAndDraw = () => {
    dig();
    return Random.nextDouble();
  };
  return Random.drawnFrom(SEEDS[0]!, digAndDraw) !== Random.seededDouble(SEEDS[0]!);
}

interface Share {
  entry: UnitEntry;
  amount: number;
}

/** How many of each there are in a prize, on average. */
function average(spec: PrizeSpec): Share[] {
  return spec.flatMap(({ amount = 1, probabilities = [], units }) => {
    const draws = typeof amount === 'number' ? amount : (amount[0] + amount[1]) / 2;
    const named = probabilities.reduce((sum, chance) => sum + chance, 0);
    const rest = (1 - named) / (units.length - probabilities.length);
    return units.flatMap((entry, index) =>
      'resource' in entry ? [] : [{ entry, amount: draws * (probabilities[index] ?? rest) }],
    );
  });
}

/** Which units they are for this player. */
function resolve(shares: readonly Share[]): Yield[] {
  const found = new Map<string, Yield>();
  for (const { entry, amount } of shares) {
    const codes = listCodes(entry);
    for (const code of codes) {
      const unit = Prizes.decreasePrizeStageIfNeeded({ code, stage: entry.stage ?? 0 });
      const key = `${code}_${unit.stage}`;
      found.set(key, { unit, amount: (found.get(key)?.amount ?? 0) + amount / codes.length });
    }
  }
  return [...found.values()];
}

function listCodes({ code, currentType, type }: UnitEntry): readonly string[] {
  const { unitsLibrary } = mirvane;
  if (type) return unitsLibrary.listAvailableByType(type);
  return [currentType ? unitsLibrary.getCurrentOfType(currentType) : code].filter(
    (each) => each !== undefined,
  );
}
