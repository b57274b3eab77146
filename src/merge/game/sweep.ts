import type { Point } from '../../engine/geometry.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { CANTOPEN, type FogBlock, NOTREADY } from '../fogs/FogBlock.ts';
import type { Merge } from './Merge.ts';

/** The way of the sweep over the board, and the milliseconds that it takes. */
export interface SweepWay {
  first: Point;
  last: Point;
  duration: number;
}

/** A unit of the player, or the sight of one that he has not got to. */
type Item = Point & { sweep(): void };

const PER_ROW = 100;
const DURATION = { least: 1500, most: 6000 };
/** Food is worth nothing elsewhere. */
const LEFT_BEHIND = ['drfruit', 'seafruit'];
const CONTROLS = ['MenuBarGoldItem', 'MenuBarCoinsItem'];

/** At the end of a journey all that stands on the board goes before the player's eyes. What is of value becomes his. */
export function sweepBoard(game: Merge, done: () => void): void {
  const { meta } = mirvane;
  for (const block of game.fogs.blocks.values()) block.onUpdateState(NOTREADY, true);
  const items = listItems(game);
  const [first, last] = [items[0], items.at(-1)];
  if (!first || !last) {
    done();
    return;
  }
  const rows = last.y - first.y;
  const duration = Math.min(Math.max(DURATION.least, PER_ROW * rows), DURATION.most);
  const left = new Set(items);
  const sweep = (item: Item) => {
    if (left.delete(item)) item.sweep();
  };
  const begin = () => {
    meta.showControlsWhileFocused(CONTROLS);
    for (const item of items) {
      const part = rows ? (item.y - first.y) / rows : 0;
      game.setTimeout(() => sweep(item), duration * easeInOut(part));
    }
  };
  const finish = () => {
    // The way over the board may have been cut short.
    for (const item of left) sweep(item);
    meta.hideControlsWhileFocused(CONTROLS);
    done();
  };
  game.followSweep({ first, last, duration }, begin, finish);
}

const easeInOut = (part: number) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);

/** Row by row. Buildings that the board can't be without stay. */
function listItems(game: Merge): Item[] {
  const { map } = game;
  const items: Item[] = [];
  for (let y = 0; y < map.height; y++)
    for (let x = 0; x < map.width; x++) {
      const unit = map.getUnit(x, y);
      const fog = map.getFog(x, y);
      if (unit && !unit.isMultiCellBody() && !unit.getData().important)
        items.push({ x, y, sweep: () => sweepUnit(game, unit) });
      else if (!unit && fog && showsUnit(fog)) items.push({ x, y, sweep: () => fog.onDestructFog() });
    }
  return items;
}

/** The clouds have lifted, and something is seen in the mist. */
function showsUnit(tile: FogTile): boolean {
  const hidden = tile.getFakeUnit();
  const isLifted = ((tile.fogBlock as FogBlock | undefined)?.state ?? 0) >= CANTOPEN;
  return isLifted && hidden !== undefined && !(hidden.head ?? hidden).important;
}

function sweepUnit(game: Merge, unit: Unit): void {
  if (!unit.isOnBoard()) return;
  const collectible = LEFT_BEHIND.includes(unit.getType() ?? '')
    ? undefined
    : unit.findComponent('Collectible');
  if (collectible) {
    collectible.collect();
    return;
  }
  game.workers.clearAssignment(unit);
  unit.onDestruction();
  unit.remove(true);
}
