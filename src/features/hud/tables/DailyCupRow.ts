/*
 * Gives a row the rewards of its cup by place, and with them prize pictures and tooltips. Row asks
 * for the icon first and then for rewards and text, so a place without rewards shows neither.
 */
import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { Row, type RowOptions, type RowRecord } from './Row.ts';

/** What rows ask of a cup. */
export interface CupDoor {
  /** By places, the first one first. */
  listRewards(): readonly RewardMap[];
}

const NAMED = [1, 2, 3];
const LAST_PICTURE = 5;
const placeText = composed(NAMED, (place) => `Cup${place}PlaceTooltip`);

export class DailyCupRow extends Row {
  constructor(
    record: RowRecord,
    options: RowOptions,
    private readonly cup: CupDoor,
  ) {
    // The icon comes after the spread, so it wins over a dataIcon in the options.
    super(record, { ...options, dataIcon: frame('tablerow_icons', 'dailycup') });
  }

  /**
   * A rewarded place beyond 5 borrows the picture of 5: place 8 asks for 5. Without rewards there
   * is no icon.
   */
  protected override createPrizeIcon(place: number): Node | undefined {
    return this.getRewards(place) && super.createPrizeIcon(Math.min(place, LAST_PICTURE));
  }

  protected override getRewards(place: number): RewardMap | undefined {
    // Places count from 1 and the list from 0: place 1 reads entry 0, and a place past the end
    // gives undefined.
    return this.cup.listRewards()[place - 1];
  }

  protected override getPrizeTooltipText(place: number): string {
    return NAMED.includes(place) ? placeText(place) : textKey('CupRewardTooltip');
  }
}
