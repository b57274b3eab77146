import type { PrizeItem } from './PrizeSpec.ts';

/** One unit of a prize, given as often as `amount` says or only with a chance. */
export function prize(
  code: string,
  stage: number,
  { amount, chance }: { amount?: PrizeItem['amount']; chance?: number } = {},
): PrizeItem {
  return {
    units: [{ code, stage }],
    ...(amount !== undefined && { amount }),
    ...(chance !== undefined && { probabilities: [chance] }),
  };
}
