import { FogTile } from '../../map2d/FogTile.ts';
import { isGroundTile, LAYER_GROUND } from '../../map2d/layers.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { CANTOPEN, FogBlock } from './FogBlock.ts';

/** How the fill has come to a cell: only past a source, or freely. */
const BLOCKED = 1;
const OPEN = 2;

/** Ground whose block is open, but which still lies behind a source that nobody has mined out. */
export class FogBlockedGround extends FogBlock {
  override state = CANTOPEN as typeof CANTOPEN;

  constructor(game: Merge) {
    super(game, 'blockedGroundFog', { id: 0, price: 0 });
  }

  override calcState(): void {}

  override click(): void {
    this.game.centerHint.create({ text: 'FogBlockedGround.clickMessage' });
  }

  /** The cells of a block that has just opened. Those that lie free never look like blocked ground. */
  takeOver(tiles: readonly FogTile[]): void {
    for (const tile of tiles) tile.fogBlock = this;
    const statuses = this.fill();
    const free: FogTile[] = [];
    for (const tile of tiles) {
      if (statuses[this.indexOf(tile)] !== BLOCKED) {
        free.push(tile);
        continue;
      }
      tile.onOpen();
      this.tiles.push(new FogTile(tile.x, tile.y, this.game, this));
    }
    this.release(free);
    this.settle(statuses);
  }

  /** Sources have gone, or others have come to light. */
  updateBlockedGrounds(): void {
    this.settle(this.fill());
  }

  /** Covers what is fenced in, and lets go of the rest. */
  private settle(statuses: Uint8Array): void {
    const { map } = this.game;
    for (let y = 0; y < map.height; y++)
      for (let x = 0; x < map.width; x++)
        if (statuses[y * map.width + x] === BLOCKED && !map.getFog(x, y)) this.add(x, y);
    const free = this.tiles.filter((tile) => statuses[this.indexOf(tile)] !== BLOCKED);
    if (free.length === 0) return;
    this.tiles = this.tiles.filter((tile) => !free.includes(tile));
    this.release(free);
  }

  private indexOf({ x, y }: FogTile): number {
    return y * this.game.map.width + x;
  }

  /** What the level has hidden there comes onto the board, some of it with an entrance of its own. */
  private release(tiles: readonly FogTile[]): void {
    const { meta, unitsLibrary, families } = mirvane;
    const entrances: ((next: () => void) => void)[] = [];
    unitsLibrary.openTogether(() => {
      for (const tile of tiles) {
        const hidden = tile.getFakeUnit();
        const stage = hidden && !hidden.head ? families.getStage(hidden.code, hidden.stage) : undefined;
        if (!stage?.hasShowUp || meta.isFocused()) {
          tile.open();
          continue;
        }
        entrances.unshift((next) => {
          tile.open();
          const unit = this.game.map.getUnit(tile.x, tile.y);
          if (unit) unit.showUp(next);
          else next();
        });
      }
    });
    // What has come to light besides may have begun to speak: nobody else would open these.
    if (entrances.length > 0) meta.displayWhenFreeFocus({ focus: 'ShowUpUnits', actions: entrances });
  }

  /**
   * Spreads from the heads of open blocks and from every unit in the open. Closed fog and ornaments stop it; past a
   * source it only says that there is ground.
   */
  private fill(): Uint8Array {
    const { map, page } = this.game;
    const { width, height } = map;
    const ground = map.layers[LAYER_GROUND];
    const statuses = new Uint8Array(width * height);
    const queue: number[] = [];
    const push = (x: number, y: number, status: number) => {
      if (x < 0 || y < 0 || x >= width || y >= height) return;
      const index = y * width + x;
      if (status > statuses[index]!) queue.push(index, status);
    };
    const run = () => {
      for (let at = 0; at < queue.length; at += 2) {
        const index = queue[at]!;
        const status = queue[at + 1]!;
        if (status <= statuses[index]!) continue;
        const x = index % width;
        const y = (index - x) / width;
        if (!isGroundTile(ground[y]![x])) continue;
        const fog = map.getFog(x, y);
        if (fog && fog.fogBlock !== this) continue;
        const unit = map.getUnit(x, y);
        const hidden = fog?.getFakeUnit();
        const stands = hidden ?? unit;
        if ((stands?.head ?? stands)?.code === 'decorator') continue;
        statuses[index] = status;
        const isGate = hidden ? !hidden.head && !!hidden.grounded : !!unit && !unit.head && unit.isGrounded();
        const next = isGate ? BLOCKED : status;
        push(x - 1, y, next);
        push(x, y + 1, next);
        push(x, y - 1, next);
        push(x + 1, y, next);
      }
      queue.length = 0;
    };
    for (const [key, { money }] of Object.entries(page.board.fog)) {
      const head = map.regions[key]?.head;
      if (!head || (statuses[head.y * width + head.x] && !money)) continue;
      push(head.x, head.y, OPEN);
      run();
    }
    for (let y = 0; y < height; y++)
      for (let x = 0; x < width; x++)
        if (map.getUnit(x, y) && !map.getFog(x, y)) {
          push(x, y, OPEN);
          run();
        }
    return statuses;
  }
}
