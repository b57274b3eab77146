import type { Point } from '../src/engine/geometry.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import { gameOf } from '../src/merge/components/gameOf.ts';

/** What the first button of the panel over the unit does, or the first thing in it, without the panel. */
export function pressFirstButton(unit: Unit): void {
  if (!gameOf(unit).tutorial.isInfoAvailable(unit as Point)) return;
  const { actions: [action] = [], buttons } = unit.getInfo() ?? {};
  if (action)
    unit.components.find((component) => component.canAcceptAction?.(action))?.acceptAction?.(action);
  const { build, energy, unlock, valuable, create } = buttons ?? {};
  const button = build ?? energy ?? unlock ?? valuable ?? create;
  if (typeof button === 'function') button();
  else button?.action();
}
