import { mirvane } from '../mirvane.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';

/** Names some units: all that have the type, the code and the stage it gives. */
export interface UnitPattern {
  type?: string;
  code?: string;
  stage?: number;
}

/** A list names the units that any of its patterns names. */
export type UnitPatterns = UnitPattern | readonly UnitPattern[];

type Described = Partial<UnitReference> & { type?: string; getType?(): string | undefined };

function typeOf(unit: Described): string | undefined {
  if (unit.getType) return unit.getType();
  return unit.type ?? mirvane.families.get(unit.code ?? '')?.type;
}

/** No pattern applies to every unit. */
export function IsApplicable(pattern: UnitPatterns | undefined, unit: Described): boolean {
  if (!pattern) return true;
  if (isList(pattern)) return pattern.some((one) => IsApplicable(one, unit));
  const { type, code, stage } = pattern;
  return (
    (type === undefined || type === typeOf(unit)) &&
    (code === undefined || code === unit.code) &&
    (stage === undefined || stage === unit.stage)
  );
}

function isList(pattern: UnitPatterns): pattern is readonly UnitPattern[] {
  return Array.isArray(pattern);
}
