import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';
import { reveal } from '../game/spawning.ts';

/** What sprouts on a board by itself. */
export interface Growings {
  /** Nothing does before this block is open. */
  fog?: string;
  /** With so many of them the ground has enough. */
  most: number;
  /** Each is as likely as the others. */
  units: readonly UnitReference[];
}

/** From one plant to the next; the last pause stays. */
const PAUSES = ['5 minutes', '10 minutes', '15 minutes', '30 minutes', '1 hour'].map((pause) =>
  parseInterval(pause),
);
/** Until somebody looks again whether the fog has gone. */
const CLOSED_PAUSE = parseInterval('30 seconds');

/** Lets wild plants sprout on free cells, also while the player is away. */
export class GrowingsPlanner {
  /** From when the pause counts, and which one it is. */
  private readonly spawnTime = new PastMoment();
  private spawnOrder = 0;
  private timeout: LongTimeout | undefined;

  constructor(private readonly game: Merge) {}

  private get data(): Growings | undefined {
    return this.game.page.board.growings;
  }

  private get key(): string {
    return DataLoaderTypes.GROWINGS_PLANNER + this.game.page.slot;
  }

  start(isNewGame: boolean): void {
    const { data } = this;
    if (!data || isBoardEdited()) return;
    // No pause has begun while the ground is closed, whatever an older record says.
    if (isNewGame || !this.isOpen(data)) DataLoader.remove(this.key);
    this.begin(data);
  }

  private begin(data: Growings): void {
    if (this.isOpen(data)) {
      this.load();
      this.planNext(data);
    } else this.timeout = new LongTimeout(() => this.begin(data), CLOSED_PAUSE);
  }

  destructor(): void {
    this.timeout?.remove();
    this.timeout = undefined;
  }

  private load(): void {
    const stored = DataLoader.loadFields(this.key);
    this.spawnTime.time = stored?.number('time') ?? host.now();
    this.spawnOrder = Math.max(0, Math.floor(stored?.number('order') ?? 0));
    this.save();
  }

  private save(): void {
    DataLoader.save(this.key, { time: this.spawnTime.time, order: this.spawnOrder });
  }

  private isOpen({ fog }: Growings): boolean {
    return fog === undefined || this.game.fogs.isOpened(fog);
  }

  private countPlants({ units }: Growings): number {
    return units.reduce((sum, unit) => sum + this.game.map.listAvailableUnits(unit).length, 0);
  }

  private planNext(data: Growings): void {
    this.timeout?.remove();
    const pause = PAUSES[this.spawnOrder] ?? PAUSES.at(-1)!;
    this.timeout = this.spawnTime.wait(pause, () => this.sprout(data, pause));
  }

  /** Once there are enough, the next one waits until somebody has chopped one away. */
  private sprout(data: Growings, pause: number): void {
    this.timeout = undefined;
    if (this.countPlants(data) >= data.most) return;
    const cell = this.chooseCell();
    if (cell) {
      const { game } = this;
      const plant = game.put({ ...Random.mathChoose(data.units)! }, cell);
      reveal(game, plant);
      plant.onAdd();
    }
    // Those that were due while the player was away follow at once.
    this.spawnTime.time = cell ? this.spawnTime.time + pause : host.now();
    this.spawnOrder++;
    this.save();
    this.planNext(data);
  }

  private chooseCell(): Point | undefined {
    const { map } = this.game;
    return Random.mathChoose(map.listAvailableGrounds().filter(({ x, y }) => map.isEmpty(x, y)));
  }

  /** One of them is gone for good: the ground recovers quickly. */
  onRemoveGrowing(): void {
    const { data } = this;
    if (this.timeout || !data) return;
    this.spawnTime.time = host.now();
    this.spawnOrder = 0;
    this.save();
    this.planNext(data);
  }
}
