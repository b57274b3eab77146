import type { Prizes } from '../../map2d/UnitRecord.ts';
import type { Prize, UnitPrize } from '../../units/prizes/Prizes.ts';

/** What a unit shows of the drawn prizes: a counted one stands alone. */
export function shownPrizes(drawn: readonly Prize[]): Prizes {
  return drawn.find((prize) => 'resource' in prize) ?? (drawn as readonly UnitPrize[]);
}
