import {
  getCenter,
  getCenterPoint,
  getDistance,
  getDistanceChebyshev,
  type Point,
} from '../../../engine/geometry.ts';
import { Random } from '../../../framework/core/Random.ts';
import { ISO_NEIGHBORS } from '../../../map2d/iso.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { Equals, GetKey } from '../../../map2d/unitKeys.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

export interface Cluster extends UnitReference {
  cells: readonly Point[];
}

const MAGIC_CRYSTAL = { code: 'crystal', stage: 3 };
const TIMEOUT = 2500;
const MIN_UNITS = 3;
/** Counts more than any size of a group. */
const ON_SCREEN = 1000;
const POOLED_CLUSTERS = 10;

/** Units that merge: the farthest one is dragged onto the one in the middle. */
export class MergeAdviceMergeLogic extends MergeAdviceBaseLogic {
  private readonly minUnits: number;
  private readonly highlight: boolean;
  private readonly useCrystal: boolean;

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    this.minUnits = options.minUnits ?? MIN_UNITS;
    this.highlight = options.highlight ?? false;
    this.useCrystal = this.targets?.some((target) => Equals(MAGIC_CRYSTAL, target)) ?? false;
  }

  override getShowHintTimeout(): number {
    return TIMEOUT;
  }

  override findMove(): AdviceMove | undefined {
    const units = this.listAvailableUnits();
    const crystal = this.useCrystal ? this.findNearestCrystal(units) : undefined;
    if (this.useCrystal && !crystal) return undefined;
    const needed = this.minUnits - (crystal ? 1 : 0);
    const alone: Unit[] = [];
    const groups = this.listGroups(units, alone);
    const isEnough = needed > 1 && !this.highlight && groups.some(({ cells }) => cells.length >= needed);
    const clusters = isEnough ? groups : [...groups, ...listSingles(alone)];
    const cells = this.chooseCells(clusters, needed);
    const pair = cells.length < needed ? undefined : this.chooseTargets(cells);
    if (!pair) return undefined;
    const drop = pair[1];
    if (this.highlight) {
      const kind = this.game.map.getUnit(drop.x, drop.y);
      const equal = clusters.filter((cluster) => Equals(cluster, kind));
      return { highlight: equal.flatMap((cluster) => cluster.cells), cells: [drop] };
    }
    const group = [drop, ...cells.filter((cell) => cell !== drop)];
    return crystal
      ? { mergeCluster: [crystal, ...group], cells: [crystal, ...pair] }
      : { mergeCluster: group, cells: pair };
  }

  private findNearestCrystal(units: readonly Unit[]): Point | undefined {
    const center = this.game.map.getScreenCenterCell() ?? { x: 0, y: 0 };
    const [nearest] = units
      .filter((unit) => unit.isMagicCrystal())
      .map(cellOf)
      .sort((a, b) => getDistanceChebyshev(center, a) - getDistanceChebyshev(center, b));
    return nearest;
  }

  /** Units that merge as they lie there. Asking each of them is dear, so those that lie alone wait until needed. */
  private listGroups(units: readonly Unit[], alone: Unit[]): Cluster[] {
    const { map } = this.game;
    const visited = new Set<Unit>();
    const groups: Cluster[] = [];
    for (const unit of units) {
      if (visited.has(unit) || unit.isMagicCrystal()) continue;
      const { code, stage } = unit;
      const { x, y } = cellOf(unit);
      if (ISO_NEIGHBORS.every((step) => !unit.equals(map.getUnit(x + step.x, y + step.y)))) alone.push(unit);
      else if (unit.isMergeable(unit)) {
        const cells = map.bfs(x, y, (cellX, cellY) => map.compareMergeable(unit, cellX, cellY));
        for (const cell of cells) visited.add(map.getUnit(cell.x, cell.y)!);
        groups.push({ code, stage, cells });
      }
    }
    return groups;
  }

  /** A group that can merge at once, else several smaller ones of the kind of which there is most. */
  private chooseCells(clusters: readonly Cluster[], needed: number): Point[] {
    const full = this.sortByWeight(clusters.filter(({ cells }) => cells.length >= needed));
    if (full[0]) return [...full[0].cells];
    const family = this.sortByWeight(this.chooseBiggestClustersFamily(clusters));
    return family.slice(0, POOLED_CLUSTERS).flatMap(({ cells }) => cells);
  }

  /** What the player sees comes first. */
  private sortByWeight(clusters: readonly Cluster[]): Cluster[] {
    return clusters
      .map((cluster) => ({ cluster, weight: this.weigh(cluster.cells) }))
      .sort((a, b) => b.weight - a.weight)
      .map(({ cluster }) => cluster);
  }

  private weigh(cells: readonly Point[]): number {
    const { map } = this.game;
    const center = getCenterPoint(cells)!;
    const seen = map.isScreenCell(center.x, center.y) ? ON_SCREEN : 0;
    const distance = getDistanceChebyshev(map.getScreenCenterCell() ?? { x: 0, y: 0 }, center);
    return seen + cells.length + 1 / (distance + 1);
  }

  /** The clusters of the kind with most cells; of equal ones, that of the first. */
  chooseBiggestClustersFamily<T extends Cluster>(clusters: readonly T[]): T[] {
    const counts = new Map<string, number>();
    for (const cluster of clusters)
      counts.set(GetKey(cluster), (counts.get(GetKey(cluster)) ?? 0) + cluster.cells.length);
    const most = Math.max(0, ...counts.values());
    const biggest = [...counts.keys()].find((key) => counts.get(key) === most);
    return clusters.filter((cluster) => GetKey(cluster) === biggest);
  }

  /** The farthest from the middle, and the nearest. */
  chooseTargets(cells: readonly Point[]): [farthest: Point, nearest: Point] | undefined {
    const middle = getCenter(cells);
    const nearest = getCenterPoint(cells);
    if (!middle || !nearest) return undefined;
    const farthest = cells.reduce((best, cell) =>
      getDistance(middle, cell) > getDistance(middle, best) ? cell : best,
    );
    if (farthest !== nearest) return [farthest, nearest];
    const other = Random.mathChoose(cells.filter((cell) => cell !== nearest));
    return other && [other, nearest];
  }
}

function listSingles(units: readonly Unit[]): Cluster[] {
  return units
    .filter((unit) => unit.isMergeable(unit))
    .map((unit) => ({ code: unit.code, stage: unit.stage, cells: [cellOf(unit)] }));
}
