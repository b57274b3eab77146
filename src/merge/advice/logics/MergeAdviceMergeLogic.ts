import {
  getCenter,
  getCenterPoint,
  getDistance,
  getDistanceChebyshev,
  type Point,
} from '../../../engine/geometry.ts';
import { Random } from '../../../framework/core/Random.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { Equals, GetKey } from '../../../map2d/unitKeys.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

export interface Cluster extends UnitReference {
  cells: readonly Point[];
}

interface RankedCluster extends Cluster {
  /** Large enough to merge as it lies there. */
  full: boolean;
  weight: number;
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
    const clusters = this.listClusters(units, needed);
    if (clusters.length === 0) return undefined;

    const chosen = clusters[0]!.full
      ? [clusters[0]!]
      : this.chooseBiggestClustersFamily(clusters).slice(0, POOLED_CLUSTERS);
    const cells = chosen.flatMap((cluster) => cluster.cells);
    const pair = cells.length < needed ? undefined : this.chooseTargets(cells);
    if (!pair) return undefined;
    const drop = pair[1];
    if (this.highlight) {
      const equal = clusters.filter((cluster) => Equals(cluster, chosen[0]));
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

  /** What can merge at once comes first, and then what the player sees. */
  private listClusters(units: readonly Unit[], needed: number): RankedCluster[] {
    const { map } = this.game;
    const visited = new Set<number>();
    const clusters: RankedCluster[] = [];
    for (const unit of units) {
      const { code, stage } = unit;
      const { x, y } = cellOf(unit);
      // Most of what stands on a board never merges, or has been met in another group.
      if (visited.has(map.getPositionKey(x, y)) || unit.isMagicCrystal() || !unit.isMergeable(unit)) continue;
      const cells = map.bfs(x, y, (cellX, cellY) => map.compareMergeable(unit, cellX, cellY));
      if (cells.length === 0) continue;
      for (const cell of cells) visited.add(map.getPositionKey(cell.x, cell.y));
      clusters.push({ code, stage, cells, full: cells.length >= needed, weight: this.weigh(cells) });
    }
    return clusters.sort((a, b) => Number(b.full) - Number(a.full) || b.weight - a.weight);
  }

  private weigh(cells: readonly Point[]): number {
    const { map } = this.game;
    const center = getCenterPoint(cells)!;
    const seen = map.isScreenCell(center.x, center.y) ? ON_SCREEN : 0;
    const distance = getDistanceChebyshev(map.getScreenCenterCell() ?? { x: 0, y: 0 }, center);
    return seen + cells.length + 1 / (distance + 1);
  }

  /** Of small groups, those of the kind of which there is most. */
  chooseBiggestClustersFamily<T extends Cluster>(clusters: readonly T[]): T[] {
    const counts = new Map<string, number>();
    for (const cluster of clusters)
      counts.set(GetKey(cluster), (counts.get(GetKey(cluster)) ?? 0) + cluster.cells.length);
    const [biggest] = [...counts].reduce((best, each) => (each[1] > best[1] ? each : best));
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
