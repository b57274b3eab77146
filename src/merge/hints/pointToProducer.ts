import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { findLast } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import type { Merge } from '../game/Merge.ts';

const COOLDOWN = parseInterval('30 seconds');
const PAUSE = 1000;
let last = Number.NEGATIVE_INFINITY;

/** After a word about what makes a unit the player is led there, now and then. */
export function pointToProducer(unit: Unit): void {
  const game = gameOf(unit);
  if (game.map.dragging) {
    whenDropped(game, () => pointToProducer(unit));
    return;
  }
  const now = host.now();
  if (Math.abs(now - last) < COOLDOWN || !unit.isOnBoard()) return;
  const units = game.map.listAvailableUnits();
  const improver = findLast(units, (each) => each.findComponent('Improver'));
  const source = improver ?? units.find((each) => each.getData().toyfactory);
  if (!source) return;
  last = now;
  const { x, y } = source as Point;
  const action = (done: () => void) => {
    game.scrollToUnit(source);
    const draggable = unit.findComponent('Draggable');
    // The forge takes in what is dragged there.
    if (improver && draggable) draggable.onPointToTarget(improver);
    else game.map.onAddTarget(x, y);
    game.counter.setTimeout(done, PAUSE);
  };
  mirvane.meta.displayIfFree({ focus: 'PointToProducer', action });
}

/** Nothing takes a unit out of the player's hand. */
function whenDropped({ counter, map }: Merge, callback: () => void): void {
  const subscription = map.on('changeDragging', (held) => {
    if (held) return;
    subscription.clear();
    // By then the unit has found its place.
    counter.setTimeout(callback, 0);
  });
}
