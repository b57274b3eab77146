import { host } from '../../engine/host.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';

/** When something of the unit began, as stored. What the clock has corrected is stored anew. */
export function pastTime(unit: Unit, stored: unknown): PastMoment {
  const time = Number(stored) || 0;
  if (time > host.now()) unit.wantsSave = true;
  return new PastMoment(time);
}
