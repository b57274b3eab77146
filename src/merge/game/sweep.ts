import type { Point } from '../../engine/geometry.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { handOver } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import { Lives } from '../energy/Lives.ts';
import { CANTOPEN, type FogBlock, NOTREADY } from '../fogs/FogBlock.ts';
import type { PocketBubble } from '../pocket/PocketBubble.ts';
import { extendStoredBonus } from '../workers/workersRecord.ts';
import { bringEnergyHome, calcWorth } from './bringHome.ts';
import { followSweep } from './followSweep.ts';
import type { Merge } from './Merge.ts';

/** A unit of the player, on the board or over it, or the sight of one that he has not got to. */
type Item = Point & { sweep(): void };

const PER_ROW = 100;
const DURATION = { least: 1500, most: 6000 };
/** Food is worth nothing elsewhere. */
const LEFT_BEHIND = ['drfruit', 'seafruit'];
const CONTROLS = ['MenuBarGoldItem', 'MenuBarCoinsItem'];

/** At the end of a journey all that stands on the board goes before the player's eyes. What is of value becomes his. */
export function sweepBoard(game: Merge, done: () => void, follow = followSweep): void {
  const { meta } = mirvane;
  leaveForGood(game);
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
  follow(game, { first, last, duration }, begin, finish);
}

/** What serves the whole board. From now on energy goes where the player can use it. */
function leaveForGood({ level, workers }: Merge): void {
  const { slot } = level.episode;
  bringEnergyHome(slot);
  const { onChangeAmountListeners } = mirvane.lives;
  Lives.Switch(SLOT_MAIN, false);
  for (const [name, listener] of onChangeAmountListeners) {
    mirvane.lives.onChangeAmountListeners.set(name, listener);
    listener();
  }
  const left = workers.bonusWorkerLeftTime();
  if (left === 0) return;
  workers.addBonusWorkerPeriod(-left, true);
  extendStoredBonus(left);
}

const easeInOut = (part: number) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);

/** Row by row. */
function listItems(game: Merge): Item[] {
  const { map, pocket } = game;
  const items: Item[] = [];
  for (let y = 0; y < map.height; y++)
    for (let x = 0; x < map.width; x++) {
      const unit = map.getUnit(x, y);
      const fog = map.getFog(x, y);
      if (unit && !unit.isMultiCellBody() && (!unit.getData().important || unit.prizes))
        items.push({ x, y, sweep: () => sweepUnit(game, unit) });
      else if (!unit && fog && showsUnit(fog)) items.push({ x, y, sweep: () => fog.onDestructFog() });
    }
  const bubbles = pocket?.bubbles.map((bubble) => ({
    ...findCellBelow(game, bubble),
    sweep: () => sweepBubble(game, bubble),
  }));
  return [...items, ...(bubbles ?? [])].sort((a, b) => a.y - b.y || a.x - b.x);
}

function findCellBelow({ map }: Merge, { x = 0, y = 0 }: PocketBubble): Point {
  return map.getView()?.getCellByCoordinates({ x, y }) ?? map.getMapCenterCell();
}

/** The clouds have lifted, and something is seen in the mist. */
function showsUnit(tile: FogTile): boolean {
  const hidden = tile.getFakeUnit();
  const isLifted = ((tile.fogBlock as FogBlock | undefined)?.state ?? 0) >= CANTOPEN;
  return isLifted && hidden !== undefined && !(hidden.head ?? hidden).important;
}

function sweepUnit(game: Merge, unit: Unit): void {
  if (!unit.isOnBoard()) return;
  // What was given for gifts or paid for with energy is the player's, though he would have had to wait for it.
  const exchange = unit.findComponent('Rudolf');
  if (exchange?.getTimeLeft()) exchange.complete(true);
  const worker = unit.findComponent('Mineable') && game.workers.findAssigned(unit);
  worker?.completeAssignment(worker.getTimeLeft());
  for (const [type, amount] of Object.entries(calcWorth(handOver(unit)))) game.addReward(type, amount, unit);
  if (unit.getData().important) {
    // The board can't be without it.
    unit.setPrizes();
    unit.onPrizeHarvested();
    return;
  }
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

function sweepBubble(game: Merge, bubble: PocketBubble): void {
  const view = bubble.onGetView();
  bubble.remove();
  for (const [type, amount] of Object.entries(calcWorth([bubble.getUnit()])))
    game.addReward(type, amount, view);
}
