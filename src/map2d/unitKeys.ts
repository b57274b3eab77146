/*
 * Turns unit references and positions into text keys and back, and compares, finds and lists
 * references. A missing field means different things here: Equals never matches on it, while
 * findUnit takes it as a wildcard. Stages count from 0 throughout.
 */
import type { Point } from '../engine/geometry.ts';
import { mirvane } from '../mirvane.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';

/** The same code at the same stage. */
export function Equals(
  a: Partial<UnitReference> | undefined,
  b: Partial<UnitReference> | undefined,
): boolean {
  return (
    a?.code !== undefined &&
    a.stage !== undefined &&
    b !== undefined &&
    a.code === b.code &&
    a.stage === b.stage
  );
}

export function GetKey({ code, stage }: Readonly<UnitReference>): string {
  return `${code}_${stage}`;
}

/** Nothing for a text that is no unit's key. */
export function ParseKey(text: string): { code: string; stage: number | string } | undefined {
  // A code that itself holds an underscore does not survive the way back: "a_b_3" leaves a rest
  // and gives nothing.
  const [code, stage, ...rest] = text.split('_');
  if (code === undefined || stage === undefined || rest.length > 0) return undefined;
  // Only plain digits become a number; "-1" stays text.
  return { code, stage: /^\d+$/.test(stage) ? Number(stage) : stage };
}

export function GetPositionKey({ x, y }: Point): string {
  return `${x}_${y}`;
}

export function findUnit<T extends UnitReference>(
  units: readonly T[],
  { code, stage }: Partial<UnitReference>,
): T | undefined {
  return units.find(
    (unit) => (code === undefined || unit.code === code) && (stage === undefined || unit.stage === stage),
  );
}

/**
 * The count itself is left out: 3 gives stages 0, 1 and 2.
 */
export function getPreviousStagesTargets(code: string, count: number): UnitReference[] {
  return Array.from({ length: count }, (_, stage) => ({ code, stage }));
}

export function getAllStagesTargets(code: string): UnitReference[] {
  return getPreviousStagesTargets(code, mirvane.families.get(code)?.units.length ?? 0);
}
