/** What a prize is made of before the player is known; `Prizes.Generate` turns it into units. */
export type PrizeSpec = readonly PrizeItem[];

export interface PrizeItem {
  units: readonly PrizeEntry[];
  /** How many draws; a pair is drawn, both ends included. One when absent. */
  amount?: number | readonly [number, number];
  /** Chance of each entry by position; entries without one share the rest. */
  probabilities?: readonly number[];
}

export type PrizeEntry = UnitEntry | ResourceAmount;

export interface UnitEntry {
  code?: string;
  /** Instead of a code: any available family of the type. */
  type?: string;
  /** Instead of a code: the player's current family of the type. */
  currentType?: string;
  stage?: number;
  /** Without a stage: any stage below this one. */
  maxStage?: number;
  /** The unit arrives locked. */
  lock?: true;
}

/** An amount of something that is counted rather than placed on the board. */
export interface ResourceAmount {
  resource: string;
  amount: number;
}
