import { Row } from './Row.ts';

/** In a league there is nothing to win but the place. */
export class LeadersRow extends Row {
  protected override readonly hasPrizes = false;
}
