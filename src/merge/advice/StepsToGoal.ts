import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Board } from '../../expeditions/boards/Board.ts';
import { Unit } from '../../map2d/Unit.ts';
import { getMergeUnit } from '../../map2d/unit/merging.ts';
import { GetKey, getAllStagesTargets } from '../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { listYield, type Yield } from '../../units/prizes/listYield.ts';
import { type MakerType, Recipes } from '../../units/prizes/Recipes.ts';
import type { Wish } from '../customers/RecipeTemplate.ts';
import {
  BUILD,
  BUY_FREE_UNIT,
  COMPLETE_MINING,
  HARVEST,
  MINE,
  OPENCHEST,
  PRIZE_HARVESTED,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { countMergeable } from './mergeable.ts';

/** These tell of a unit that the player uses, the others of one that comes. */
const USES = [BUY_FREE_UNIT, COMPLETE_MINING, HARVEST, MINE, OPENCHEST, PRIZE_HARVESTED];
/** So many equal units merge into one. */
export const MIN_UNITS = 3;
/** More than any way has. */
export const NEVER = 1000;

/** What becomes of a unit by something that the player does with it. */
interface Outcome {
  unit: UnitReference;
  steps: number;
  /** It was a site before. */
  isBuilt?: boolean;
}

/** How many steps every kind of unit is away from what the player wants: an event of the game, and whom it is about. */
export class StepsToGoal {
  private readonly steps = new Map<string, number>();

  constructor(
    private readonly game: Merge,
    private readonly type: string,
    private readonly target: UnitPattern,
  ) {
    const { kinds, origins } = explore(game);
    const nearer: UnitReference[] = [];
    const improve = (kind: UnitReference, steps: number) => {
      if (steps >= this.from(kind)) return;
      this.steps.set(GetKey(kind), steps);
      nearer.push(kind);
    };
    for (const { kind, outcomes } of kinds) {
      if (this.isUse(kind)) improve(kind, 1);
      for (const outcome of outcomes) if (this.isReached(outcome)) improve(kind, outcome.steps);
    }
    for (const kind of nearer)
      for (const origin of origins.get(GetKey(kind)) ?? [])
        improve(origin.kind, origin.steps + this.from(kind));
  }

  /** All kinds that lead there. */
  listKinds(): UnitReference[] {
    return explore(this.game).kinds.flatMap(({ kind }) => (this.from(kind) < NEVER ? [kind] : []));
  }

  /** After three of them have merged, which are there. */
  byMerge(unit: UnitReference): number {
    return this.follow(listMerged(unit));
  }

  /** After a tap on the unit, as it is now. */
  byUse(unit: UnitReference): number {
    const present = unit instanceof Unit ? unit : undefined;
    if (present?.isBuilt() === false) return this.follow([{ unit, steps: 1, isBuilt: true }]);
    const lock = present?.isLockedUnit() ? 1 : 0;
    if (this.isUse(unit)) return lock + 1;
    const mined = present?.findComponent('Mineable')?.mined;
    return lock + Math.min(this.follow(listUsed(unit, mined)), this.byService(unit));
  }

  /** Once the player has the unit. */
  byGetting(unit: UnitReference): number {
    return this.follow([{ unit, steps: 1 }]);
  }

  /** By what those give who stay where they are. */
  byService(unit: UnitReference): number {
    return this.follow(listServices(this.game, unit));
  }

  /** Once it lies open. */
  byFinding(unit: UnitReference): number {
    const missing = countMissing(explore(this.game).amounts, unit);
    return Math.min(this.byGetting(unit), this.follow(listMerged(unit, missing)), this.byUse(unit));
  }

  private from(unit: UnitReference): number {
    return this.steps.get(GetKey(unit)) ?? NEVER;
  }

  private follow(outcomes: readonly Outcome[]): number {
    return Math.min(
      NEVER,
      ...outcomes.map((outcome) => outcome.steps + (this.isReached(outcome) ? 0 : this.from(outcome.unit))),
    );
  }

  private isUse(unit: UnitReference): boolean {
    return USES.includes(this.type) && IsApplicable(this.target, unit);
  }

  private isReached({ isBuilt, unit }: Outcome): boolean {
    if (USES.includes(this.type) || !IsApplicable(this.target, unit)) return false;
    return this.type !== BUILD || isBuilt === true || isLast(unit);
  }
}

/** What can stand on a board. */
interface Kinds {
  time: number;
  /** How many there are of those that merge. */
  amounts: ReadonlyMap<string, number>;
  kinds: readonly { kind: UnitReference; outcomes: readonly Outcome[] }[];
  /** From what each of them comes, by its key. */
  origins: ReadonlyMap<string, readonly { kind: UnitReference; steps: number }[]>;
}

/** One search of the player asks several questions. */
const MOMENT = 1000;
const known = new WeakMap<Merge, Kinds>();

function explore(game: Merge): Kinds {
  const time = host.now();
  const last = known.get(game);
  if (last && Math.abs(time - last.time) < MOMENT) return last;
  const units = [...mirvane.families.listExpeditionCodes(game.page.id)].flatMap(getAllStagesTargets);
  const amounts = countMergeable(game);
  const kinds = units.map((kind) => ({
    kind,
    outcomes: [...listMerged(kind, countMissing(amounts, kind)), ...listUsed(kind)],
  }));
  const origins = new Map<string, { kind: UnitReference; steps: number }[]>();
  for (const { kind, outcomes } of kinds)
    for (const { steps, unit } of outcomes) {
      const key = GetKey(unit);
      origins.set(key, [...(origins.get(key) ?? []), { kind, steps }]);
    }
  const found = { time, amounts, kinds, origins };
  known.set(game, found);
  return found;
}

const dataOf = ({ code, stage }: UnitReference) => mirvane.families.getStage(code, stage) ?? {};
const isLast = ({ code, stage }: UnitReference) => stage === mirvane.families.get(code)!.units.length - 1;

/** Whoever makes the unit has to build it, too, if that takes time. */
function make(unit: UnitReference, steps: number): Outcome {
  const { buildable, creatable } = dataOf(unit);
  const isBuilt = creatable !== undefined || parseInterval(buildable ?? 0) > 0;
  return { unit, steps: isBuilt ? steps + 1 : steps, isBuilt };
}

/** What comes once in three times is a step farther, as three make one. */
const countSteps = (amount: number) => 1 + Math.max(0, -Math.log(amount) / Math.log(MIN_UNITS));

const get = ({ unit, amount }: Yield): Outcome => ({ unit, steps: countSteps(amount) });

/** How many a merge still takes when the player has got one more. */
const countMissing = (amounts: ReadonlyMap<string, number>, unit: UnitReference) =>
  Math.max(0, MIN_UNITS - 1 - (amounts.get(GetKey(unit)) ?? 0));

/** Those that are missing have to be got just as the one from which the player comes. */
function listMerged(unit: UnitReference, missing = 0): Outcome[] {
  const merged = dataOf(unit).unmergeable ? undefined : getMergeUnit(unit);
  return merged ? [make(merged, countSteps(1 / (1 + missing)))] : [];
}

/** A tap opens, harvests or works it, or brings it to the building that is made of it. */
function listUsed(unit: UnitReference, mined?: number): Outcome[] {
  const { code, stage } = unit;
  const isGrounded = () => (unit instanceof Unit ? unit.isGrounded() : 'grounded' in unit);
  const sites = dataOf(unit).resourceCollectible ? getAllStagesTargets(code) : [];
  return [
    ...listYield({ code, stage, isGrounded }, mined).map(get),
    ...sites.filter((site) => dataOf(site).upgradable?.collectedStage === stage).flatMap(listGrown),
  ];
}

/** What a site becomes when it has got all of its pieces. */
function listGrown({ code, stage }: UnitReference): Outcome[] {
  const { moveToNextStage, stages = 1 } = dataOf({ code, stage }).upgradable ?? {};
  return moveToNextStage ? [make({ code, stage: stage + 1 }, countSteps(1 / stages))] : [];
}

/** Those who stay where they are, and give something again and again. */
function listServices({ page: { board } }: Merge, unit: UnitReference): Outcome[] {
  const { makesorder, toyfactory } = dataOf(unit);
  const orders = makesorder ? Recipes[mirvane.families.get(unit.code)!.type as MakerType] : [];
  const paid = orders.flatMap(({ prize }) => prize);
  const gifts = toyfactory ? (board.gifts?.codes ?? []) : [];
  return [
    ...listGrown(unit),
    ...paid.map((prize) => get({ unit: prize, amount: 1 / orders.length })),
    ...gifts.map((code) => get({ unit: { code, stage: 0 }, amount: 1 / gifts.length })),
    ...listOfGuest(board, unit),
  ];
}

/** A guest gives for his wishes, and with some of them he goes on to his next stage. */
function listOfGuest(board: Board, { code, stage }: UnitReference): Outcome[] {
  const { climbable, customer } = dataOf({ code, stage });
  const recipes = (customer && board.guests?.recipes[GetKey({ code, stage })]) || [];
  const given = recipes.flatMap(({ order }) => order).flatMap(listWished);
  const next = { code, stage: stage + 1 };
  return [
    ...given.map((unit) => get({ unit, amount: 1 / recipes.length })),
    ...(climbable && !isLast({ code, stage })
      ? [
          { unit: next, steps: 1 },
          ...listOfGuest(board, next).map((each) => ({ ...each, steps: each.steps + 1 })),
        ]
      : []),
  ];
}

function listWished({ code, stage, stages, type = '' }: Wish): UnitReference[] {
  const { unitsLibrary } = mirvane;
  const known = unitsLibrary.listOpenedOfType(type);
  const codes = code ? [code] : known.length > 0 ? known : unitsLibrary.listCodesByType(type).slice(0, 1);
  return codes.map((each) => ({
    code: each,
    stage: stage ?? stages?.[0] ?? mirvane.families.get(each)!.units.length - 1,
  }));
}
