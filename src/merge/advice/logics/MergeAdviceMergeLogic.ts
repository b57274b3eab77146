/*
 * Finds a drag that merges equal units, or one that leads towards a merge. A search first covers
 * the given region and, if it yields nothing, a second instance without the region repeats it.
 * Each search sorts units into clusters of equal neighbours and units lying alone, then takes a
 * cluster that is already big enough, and only failing that has Gathering bring scattered ones
 * together. With the highlight option it lights up a whole kind instead of showing a drag. A magic
 * crystal among the targets stands in for one unit.
 */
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
import { findNearest, Gathering } from './Gathering.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/**
 * Cells of units with the same code and stage; a unit lying alone becomes a cluster of one cell.
 */
export interface Cluster extends UnitReference {
  cells: readonly Point[];
}

export const MAGIC_CRYSTAL = { code: 'crystal', stage: 3 };
const TIMEOUT = 2500;
const MIN_UNITS = 3;
/** Counts more than any size of a group. */
const ON_SCREEN = 1000;
const POOLED_CLUSTERS = 10;

/**
 * Units that merge: the farthest one is dragged onto the one in the middle. Those that lie apart are first brought
 * together.
 */
export class MergeAdviceMergeLogic extends MergeAdviceBaseLogic {
  private readonly minUnits: number;
  private readonly highlight: boolean;
  private readonly near: Point | undefined;
  private readonly useCrystal: boolean;
  /** Where they are to stay. */
  private readonly places: readonly Point[] | undefined;
  /** For units that were carried off from there. */
  private readonly everywhere: MergeAdviceMergeLogic | undefined;

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    this.minUnits = options.minUnits ?? MIN_UNITS;
    this.highlight = options.highlight ?? false;
    this.near = options.near;
    this.useCrystal = this.targets?.some((target) => Equals(MAGIC_CRYSTAL, target)) ?? false;
    // The inner instance gets no region, so it returns here and builds no further one.
    if (!options.region) return;
    this.places = game.map.regions[options.region]?.positions;
    this.everywhere = new MergeAdviceMergeLogic(game, { ...options, region: undefined });
  }

  override getShowHintTimeout(): number {
    return TIMEOUT;
  }

  override findMove(): AdviceMove | undefined {
    return this.findMoveHere() ?? this.everywhere?.findMove();
  }

  private findMoveHere(): AdviceMove | undefined {
    const units = this.keepNearest(this.listAvailableUnits());
    const crystal = this.useCrystal ? this.findNearestCrystal(units) : undefined;
    // Where the crystal is a target, there is no move without it.
    if (this.useCrystal && !crystal) return undefined;
    // The crystal counts as one of the units: with a minimum of 3, two others are enough.
    const needed = this.minUnits - (crystal ? 1 : 0);
    const alone: Unit[] = [];
    const groups = this.listGroups(units, alone);
    // Call it only after listGroups has filled the list of lone units. It is a function so that
    // they are asked whether they merge only when no ready group gives a move.
    const listAll = () => [...groups, ...listSingles(alone)];
    if (this.highlight) return this.lightKind(listAll(), needed);
    return this.mergeGroup(groups, needed, crystal) ?? this.bringTogether(listAll(), needed, crystal);
  }

  /** Whoever is led to some of them is not shown others. */
  private keepNearest(units: readonly Unit[]): readonly Unit[] {
    const { highlight, near } = this;
    if (!near || highlight) return units;
    // Filtering comes before the cut, so units that cannot merge do not use up the few places.
    return units
      .filter((unit) => unit.isMergeable(unit))
      .sort((a, b) => getDistanceChebyshev(near, cellOf(a)) - getDistanceChebyshev(near, cellOf(b)))
      .slice(0, this.minUnits);
  }

  private lightKind(clusters: readonly Cluster[], needed: number): AdviceMove | undefined {
    const [full] = this.listFull(clusters, needed);
    // Without a full cluster, the cells of the most numerous kind count together, though they lie
    // apart.
    const cells = full?.cells ?? this.pool(this.chooseBiggestClustersFamily(clusters));
    if (cells.length < needed) return undefined;
    const middle = getCenterPoint(cells)!;
    const kind = this.game.map.getUnit(middle.x, middle.y);
    const highlight = clusters.filter((cluster) => Equals(cluster, kind)).flatMap((cluster) => cluster.cells);
    return { highlight, cells: [this.near ? findNearest(this.near, highlight) : middle] };
  }

  /** One that can merge as it lies there. */
  private mergeGroup(groups: readonly Cluster[], needed: number, crystal?: Point): AdviceMove | undefined {
    const { map } = this.game;
    for (const { cells } of this.listFull(groups, needed)) {
      const [farthest, nearest] = this.chooseTargets(cells)!;
      // The farthest cell is tried first, then the others in order. If only the nearest one can be
      // moved, the direction turns round and it is dropped onto the farthest.
      const dragged = [farthest, ...cells].find(({ x, y }) => map.getUnit(x, y)!.isMovable());
      const drop = dragged === nearest ? farthest : nearest;
      if (crystal) return showDrag([crystal, farthest, nearest], cells, crystal);
      if (dragged) return showDrag([dragged, drop], cells);
    }
    // Getting here means that no full group has a movable unit, so the caller goes on to bring
    // units together.
    return undefined;
  }

  /** Of the kinds that lie apart, that of which there is most. */
  private bringTogether(
    clusters: readonly Cluster[],
    needed: number,
    crystal?: Point,
  ): AdviceMove | undefined {
    const { map } = this.game;
    const family = this.chooseBiggestClustersFamily(clusters);
    const units = family.flatMap(({ cells }) => cells.map(({ x, y }) => map.getUnit(x, y)!));
    if (units.length < needed) return undefined;
    // One less than the minimum, because the last unit or the crystal is dropped onto the rest:
    // for 3, two must lie side by side.
    const scattered = { units, size: this.minUnits - 1, crystal, places: this.places };
    const drag = new Gathering(map, scattered).findDrag();
    if (drag) return showDrag(drag, this.pool(family), crystal);
    // Tries again without this kind. Each round removes at least one cluster, and as the biggest
    // kind comes first, the search can stop at the first one that has too few units.
    return this.bringTogether(
      clusters.filter((cluster) => !family.includes(cluster)),
      needed,
      crystal,
    );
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
      // Those that cover several cells are never neighbours.
      if (visited.has(unit) || unit.isMagicCrystal() || unit.isMultiCell()) continue;
      const { code, stage } = unit;
      const { x, y } = cellOf(unit);
      // Only equality with the neighbours is checked here; whether a lone unit can merge at all is
      // asked later, in listSingles.
      if (ISO_NEIGHBORS.every((step) => !unit.equals(map.getUnit(x + step.x, y + step.y)))) alone.push(unit);
      else if (unit.isMergeable(unit)) {
        const cells = map.bfs(x, y, (cellX, cellY) => map.compareMergeable(unit, cellX, cellY));
        // Marks the whole group, so that its other members do not start the same group again.
        for (const cell of cells) visited.add(map.getUnit(cell.x, cell.y)!);
        groups.push({ code, stage, cells });
      }
    }
    return groups;
  }

  /** The groups that can merge at once. */
  private listFull(clusters: readonly Cluster[], needed: number): Cluster[] {
    return this.sortByWeight(clusters.filter(({ cells }) => cells.length >= needed));
  }

  private pool(family: readonly Cluster[]): Point[] {
    return this.sortByWeight(family)
      .slice(0, POOLED_CLUSTERS)
      .flatMap(({ cells }) => cells);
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
    // The last term is at most 1, so distance decides only between groups of equal size. Off
    // screen, 4 cells at distance 1 weigh 4.5, and 3 cells at distance 0 weigh 4; 3 cells on
    // screen weigh over 1003 and beat both.
    return seen + cells.length + 1 / (distance + 1);
  }

  /** The clusters of the kind with most cells; of equal ones, that of the first. */
  chooseBiggestClustersFamily<T extends Cluster>(clusters: readonly T[]): T[] {
    const counts = new Map<string, number>();
    for (const cluster of clusters)
      counts.set(GetKey(cluster), (counts.get(GetKey(cluster)) ?? 0) + cluster.cells.length);
    // The 0 keeps an empty list from giving -Infinity; the result is then an empty family.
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
    // Compared by identity, not by coordinates. When cells lie equally far from the middle, one
    // cell can be both, and a random other one takes the part of the farthest.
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

/** The cell of the drop comes first, or the one beside it. */
function showDrag(cells: readonly Point[], group: readonly Point[], crystal?: Point): AdviceMove {
  const [from] = cells as [Point];
  const others = group.filter(({ x, y }) => x !== from.x || y !== from.y);
  // If the drop is a cell of the group, it is its own nearest. The group must hold a cell besides
  // the dragged one, since findNearest cannot reduce an empty list.
  const first = findNearest(cells.at(-1)!, others);
  const rest = group.filter((cell) => cell !== first);
  return { mergeCluster: [...(crystal ? [crystal] : []), first, ...rest], cells };
}
