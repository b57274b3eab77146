import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { PrizeEntry, PrizeSpec } from '../../units/prizes/PrizeSpec.ts';

/** Each is as likely as the others. */
export const oneOf = (...units: readonly PrizeEntry[]): PrizeSpec => [{ units }];

/** One of these families, from its beginning. */
export const firstOf = (...codes: readonly string[]): PrizeSpec =>
  oneOf(...codes.map((code) => ({ code, stage: 0 })));

export const reward = (code: string, stage: number, amount = 1): UnitReference & { amount: number } => ({
  code,
  stage,
  amount,
});
