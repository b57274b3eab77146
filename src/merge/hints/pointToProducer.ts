import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { findLast } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';

const COOLDOWN = parseInterval('30 seconds');
const PAUSE = 1000;
let last = Number.NEGATIVE_INFINITY;

/** After a word about what makes a unit the player is led there, now and then. */
export function pointToProducer(unit: Unit): void {
  const game = gameOf(unit);
  const now = host.now();
  if (Math.abs(now - last) < COOLDOWN) return;
  const units = game.map.listAvailableUnits((each) => !each.isLifted());
  const improver = findLast(units, (each) => each.findComponent('Improver'));
  const source = improver ?? units.find((each) => each.getData().toyfactory);
  if (!source) return;
  last = now;
  const { x, y } = source as Point;
  const action = (done: () => void) => {
    game.scrollToUnit(source);
    const draggable = unit.isOnBoard() ? unit.findComponent('Draggable') : undefined;
    // The forge takes in what is dragged there.
    if (improver && draggable) draggable.onPointToTarget(improver);
    else game.map.onAddTarget(x, y);
    game.counter.setTimeout(done, PAUSE);
  };
  mirvane.meta.displayIfFree({ focus: 'PointToProducer', action });
}
