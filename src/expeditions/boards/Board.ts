import type { Tiers } from '../../merge/components/Ruins.ts';
import type { FogTable } from '../../merge/fogs/FogTable.ts';
import type { PrizeSpec } from '../../units/prizes/PrizeSpec.ts';

/**
 * What is played on a page of the travel book. Every field is there: what a board lacks is `undefined` or an empty
 * list, and what it shares with another one is taken from that one's record.
 */
export interface Board {
  /** The record is unfinished, so there must be no map for it yet. */
  isDraft?: true;
  /** The blocks of fog, by the regions of the map that they cover. */
  fog: FogTable;
  /** What each stage of a telly gives after its advert. */
  telly: readonly PrizeSpec[];
  /** What lies under ruins, for coins and for gold. */
  ruins: Tiers;
}
