import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Units as a unit has stored them with its record, without those that this version does not know. */
export function readUnits(stored: unknown): UnitReference[] {
  return Array.isArray(stored) ? stored.filter(isKnownUnit) : [];
}

function isKnownUnit(value: unknown): value is UnitReference {
  const { code = '', stage = -1 } = (value ?? {}) as Partial<UnitReference>;
  return mirvane.families.get(code)?.units[stage] !== undefined;
}
