import type { Unit } from '../../map2d/Unit.ts';
import type { PrizeUnit, UnitRecord } from '../../map2d/UnitRecord.ts';
import { readUnits } from './knownUnits.ts';

// What chance has drawn for a unit stays the same until the player has taken it, though he moves the unit, or meets new
// families, before he comes back.

export function keepDrawn({ prizes = [] }: Unit, record: UnitRecord, unseen?: readonly PrizeUnit[]): void {
  const drawn = unseen ?? prizes;
  if (Array.isArray(drawn) && drawn.length > 0) record.prizes = drawn;
}

/** Records of earlier versions have none. */
export function readDrawn({ prizes }: UnitRecord): PrizeUnit[] | undefined {
  const drawn: PrizeUnit[] = readUnits(prizes);
  return drawn.length > 0 ? drawn : undefined;
}
