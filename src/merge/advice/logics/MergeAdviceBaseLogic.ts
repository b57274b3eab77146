import type { Point } from '../../../engine/geometry.ts';
import { toArray } from '../../../engine/util/collections.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../../map2d/unitPatterns.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { isUsable } from '../isUsable.ts';

/** Knows one kind of move, and finds the best of its kind on the board as it is. */
export class MergeAdviceBaseLogic {
  protected readonly targets: readonly UnitPattern[] | undefined;
  private readonly cells: readonly Point[] | undefined;
  private readonly region: string | undefined;

  constructor(
    protected readonly game: Merge,
    { targets, cells, region }: AdviceOptions = {},
  ) {
    const patterns = toArray<UnitPattern | string>(targets)?.filter((target) => typeof target !== 'string');
    this.targets = patterns?.length ? patterns : undefined;
    this.cells = toArray<Point>(cells);
    this.region = region;
  }

  findMove(): AdviceMove | undefined {
    return undefined;
  }

  /** Milliseconds until the next look; the usual time when it does not say. */
  getShowHintTimeout?(move: AdviceMove | undefined): number;

  /** Grouped in the order of the targets, of which each names one stage of a family. */
  listAvailableUnits(): Unit[] {
    const { map } = this.game;
    const { cells, region, targets } = this;
    const units = cells
      ? cells.flatMap(({ x, y }) => map.getUnit(x, y) ?? [])
      : region
        ? map.listAvailableUnitsInRegion(region)
        : map.listAvailableUnits();
    if (!targets) return units;
    const keys = targets.map((target) => GetKey(target as UnitReference));
    return keys.flatMap((key) => units.filter((unit) => unit.getKey() === key));
  }

  /** The first one at which the player gets on at once; if something is missing everywhere, the first of all. */
  protected findBest(units: readonly Unit[]): Unit | undefined {
    return units.find(isUsable) ?? units[0];
  }

  isApplicable(unit: Unit): boolean {
    return IsApplicable(this.targets, unit);
  }
}

export function cellOf({ x, y }: Unit): Point {
  return { x: x!, y: y! };
}
