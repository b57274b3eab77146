import type { MergeBonus } from '../../map2d/BoardGame.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

const SMALLEST = 3;
const nextChunk = (chunk: number) => 2 * chunk - 1;

/** 3, 5, 9, 17, … units give 1, 2, 4, 8, … of the next stage; the largest number that fits counts first. */
export function mergeBonus({ code, stage }: UnitReference, count: number): MergeBonus {
  const units = mirvane.families.get(code)?.units ?? [];
  // A hero is put together only once.
  if (count >= SMALLEST && units[stage]?.heroitem && stage === units.length - 2)
    return { bonus: 1, keepLast: count - SMALLEST, next: nextChunk(SMALLEST) };
  let left = count;
  let bonus = 0;
  let next: number | undefined;
  while (left >= SMALLEST) {
    let chunk = SMALLEST;
    let worth = 1;
    for (; nextChunk(chunk) <= left; chunk = nextChunk(chunk)) worth *= 2;
    next ??= nextChunk(chunk);
    left -= chunk;
    bonus += worth;
  }
  return { bonus, keepLast: left, next: next ?? nextChunk(SMALLEST) };
}
