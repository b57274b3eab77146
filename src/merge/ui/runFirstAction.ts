import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';

import { gameOf } from '../components/gameOf.ts';

/** Does the first thing that the panel over the unit would offer, for as long as units have no panel. During a lesson only that of the unit which it is about. */
export function runFirstAction(unit: Unit): void {
  unit.squeeze();
  if (!gameOf(unit).tutorial.isInfoAvailable(unit as Point)) return;
  const { build, energy, unlock, valuable } = unit.getInfo()?.buttons ?? {};
  const button = build ?? energy ?? unlock ?? valuable;
  if (typeof button === 'function') button();
  else button?.action();
}
