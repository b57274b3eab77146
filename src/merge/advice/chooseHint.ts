import { isPlayableAdvert } from '../../boot/shortcuts.ts';
import type { Point } from '../../engine/geometry.ts';
import { getAllStagesTargets } from '../../map2d/unitKeys.ts';
import { HARVEST, MERGE, OPENFOG, SPAWN, SPEED_UP, START_BUILDING, START_MINING } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from './AdviceMove.ts';
import { isUsable } from './isUsable.ts';
import { listJourneyHints } from './journeyHints.ts';
import { makeLogic } from './makeLogic.ts';

/** The moves that the playable advert shows. */
const PLAYABLE = [SPAWN, HARVEST, START_MINING, SPEED_UP, START_BUILDING];

/** What else there is to do, the best first. */
const WORK = [START_MINING, SPAWN, START_BUILDING, HARVEST];

/** For a player who does nothing: what helps most comes first. Answers the cell to which the board moves. */
export function chooseHint(game: Merge): Point | undefined {
  const { advice, fogs, page } = game;
  const ready = fogs.findFogReadyToOpen();
  if (ready) {
    advice.setLogic(OPENFOG, { targets: ready.id });
    return ready.head;
  }
  const wands = canPayNextFog(game) && tryLogic(game, HARVEST, { targets: getAllStagesTargets('wands') });
  if (wands) return wands.cells?.[0];
  for (const [type, options] of page.isMain() ? [] : listJourneyHints(game)) {
    const move = tryLogic(game, type, options);
    if (canFollow(game, move)) return move!.cells![0];
  }
  if (!fogs.isOpened('fog3') && canFollow(game, tryLogic(game, START_MINING))) return findOutOfSight(game);
  const merge = tryLogic(game, MERGE);
  if (isPlayableAdvert())
    advice.logics = [...advice.logics, ...PLAYABLE.flatMap((type) => makeLogic(game, type) ?? [])];
  // Better a source without energy for it than nothing at all.
  else if (
    !merge &&
    !WORK.some((type) => canFollow(game, tryLogic(game, type))) &&
    !tryLogic(game, START_MINING)
  )
    advice.setLogic(SPAWN);
  return findOutOfSight(game);
}

/** A move that the player does not see is none. */
function findOutOfSight({ advice, map }: Merge): Point | undefined {
  const [cell] = advice.findMove()?.cells ?? [];
  return cell && !map.isScreenCell(cell.x, cell.y) ? cell : undefined;
}

function tryLogic({ advice }: Merge, type: string, options?: AdviceOptions): AdviceMove | undefined {
  advice.setLogic(type, options);
  return advice.findMove();
}

/** The player has all that it takes, as he always has when he drags something. */
function canFollow({ map }: Merge, { cells: [cell, drop] = [] }: AdviceMove = {}): boolean {
  const unit = cell && map.getUnit(cell.x, cell.y);
  return drop !== undefined || (unit !== undefined && isUsable(unit));
}

/** With the wands that lie around the next block could be opened. */
function canPayNextFog({ fogs, map, wands }: Merge): boolean {
  const block = fogs.findBlockWithProgress();
  if (!block) return false;
  const lying = map.listAvailableUnits({ code: 'wands' });
  return block.getOpenPrice() <= lying.reduce((sum, unit) => sum + (unit.getData().value ?? 0), wands);
}
