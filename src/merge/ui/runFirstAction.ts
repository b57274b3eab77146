import type { Unit } from '../../map2d/Unit.ts';

/** Does the first thing that the panel over the unit would offer, for as long as units have no panel. */
export function runFirstAction(unit: Unit): void {
  unit.squeeze();
  const { build, energy, unlock, valuable } = unit.getInfo()?.buttons ?? {};
  const button = build ?? energy ?? unlock ?? valuable;
  if (typeof button === 'function') button();
  else button?.action();
}
