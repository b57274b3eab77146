import type { Unit } from '../Unit.ts';

export function setPoints(unit: Unit, points: number | undefined): void {
  unit.points = points;
  unit.save();
  if (points) unit.onShowPoints();
  else unit.onHidePoints();
}

/** The battle pass takes the points that the unit carries. */
export function claimPoints(unit: Unit): void {
  const { points } = unit;
  unit.points = undefined;
  unit.save();
  const pass = unit.game.findLocalPass();
  if (pass && points) pass.claimPoints(points, unit);
  else unit.onHidePoints();
}
