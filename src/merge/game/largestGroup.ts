import type { Point } from '../../engine/geometry.ts';
import type { TextHint } from '../../map2d/BoardGame.ts';
import { Highlight } from '../../map2d/Highlight.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetPositionKey } from '../../map2d/unitKeys.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import { cellOf } from '../advice/logics/MergeAdviceBaseLogic.ts';
import type { GroupRequest } from '../fogs/FogBlock.ts';
import type { Merge } from './Merge.ts';

/** Milliseconds; the board has come to rest by then. */
const INFO_DELAY = 1000;
/** Of these families the collection shows what they become in the end. */
const SHOWN_COMPLETE = ['', 'xm', 'dr', 'sea']
  .flatMap((board) => [`${board}hero`, `${board}resource`])
  .concat('fmhero');

/** Leads the player to units that he is asked for, or to their place in the collection. */
export function showLargestGroup(
  game: Merge,
  { itemCode: code, itemStage: stage, ...hint }: GroupRequest,
): void {
  const { meta, unitsLibrary } = mirvane;
  const tell = () => void game.centerHint.create(hint as TextHint);
  const units = game.map.listAvailableUnits(
    (unit) => unit.code === code && (stage === undefined || unit.stage === stage),
  );
  const [nearest] = findLargestGroup(game.map, units);
  for (const unit of units) unit.highlight({ duration: 2 * Highlight.ONE_PULSE });
  if (nearest) {
    game.advice.trigger('lookAt', cellOf(nearest));
    game.setTimeout(() => boardViews.info.display(nearest), INFO_DELAY);
  }
  if (nearest || !unitsLibrary.listTabCodes(game.page).includes(code)) {
    tell();
    return;
  }
  const { type = '', units: stages } = mirvane.families.get(code)!;
  const wanted = { code, stage: SHOWN_COMPLETE.includes(type) ? stages.length - 1 : (stage ?? 0) };
  const finish = (done: () => void) => () => {
    tell();
    done();
  };
  meta.displayIfFree({
    focus: 'largestGroupUnitsLibrary',
    action: (done) => meta.openWindow(finish(done), () => game.windows.openUnitsLibrary(wanted)),
  });
}

/** The largest of the groups of equal units to which the given ones belong. */
export function findLargestGroup(map: Map2d, units: readonly Unit[]): Unit[] {
  const visited = new Set<string>();
  let best: readonly Point[] = [];
  for (const unit of units) {
    if (unit.isLifted() || visited.has(GetPositionKey(unit as Unit & Point))) continue;
    const group = map.bfs(unit.x!, unit.y!, (x, y) => map.compareEqual(unit, x, y));
    for (const cell of group) visited.add(GetPositionKey(cell));
    if (group.length > best.length) best = group;
  }
  return best.flatMap(({ x, y }) => map.getUnit(x, y) ?? []);
}
