import { host } from '../../engine/host.ts';
import type { Unit } from '../../map2d/Unit.ts';

/** Reads when something of the unit began. A time to come, because the clock was set back, counts as now. */
export function pastTime(unit: Unit, stored: unknown): number {
  const time = Number(stored) || 0;
  const now = host.now();
  if (time <= now) return time;
  unit.wantsSave = true;
  return now;
}
