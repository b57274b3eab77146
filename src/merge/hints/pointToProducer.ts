import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { findLast } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

const COOLDOWN = parseInterval('30 seconds');
const PAUSE = 1000;
let last = Number.NEGATIVE_INFINITY;

/** After a word about what makes a unit the player is led there, now and then. */
export function pointToProducer(game: Merge): void {
  const now = host.now();
  if (Math.abs(now - last) < COOLDOWN) return;
  const units = game.map.listAvailableUnits((unit) => !unit.isLifted());
  const source =
    findLast(units, (unit) => unit.findComponent('Improver')) ??
    units.find((unit) => unit.getData().toyfactory);
  if (!source) return;
  last = now;
  const { x, y } = source as Point;
  const action = (done: () => void) => {
    game.scrollToUnit(source);
    game.map.onAddTarget(x, y);
    game.counter.setTimeout(done, PAUSE);
  };
  mirvane.meta.displayIfFree({ focus: 'PointToProducer', action });
}
