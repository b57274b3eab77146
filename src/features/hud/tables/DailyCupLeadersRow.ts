/*
 * Shows a leader with three medals and their counts where other rows show an amount. It switches
 * off badges and prizes and replaces only the content of the data plate; Row still builds the line
 * around it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Node } from '../../../engine/Node.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createBadge, hold, put, Row, type RowOptions, type RowRecord } from './Row.ts';

/** How often somebody was among the first. */
export interface MedalsRecord extends RowRecord {
  firstPlace: number;
  secondPlace: number;
  thirdPlace: number;
}

const SCALE = 0.7;

export class DailyCupLeadersRow extends Row {
  protected override readonly hasBadges = false;
  protected override readonly hasPrizes = false;

  /**
   * Redeclares the record with its narrower type, so createDataContent can read the medal counts
   * without a cast.
   */
  constructor(
    protected override readonly record: MedalsRecord,
    options?: RowOptions,
  ) {
    super(record, options);
  }

  protected override createDataContent(): Node {
    const { firstPlace, secondPlace, thirdPlace } = this.record;
    const { margin, width, badgeMargin } = styles.Row.medals;
    const medals = [firstPlace, secondPlace, thirdPlace].map((count, index) => {
      // The index starts at 0 and places at 1, so the count of first places stands beside badge 1.
      const badge = createBadge(index + 1);
      badge.setScale(SCALE);
      const text = generateTTFText(count, styles.FONTS.SMALL_WHITE_TEXT);
      const medal = Layout.create([badge, text], { direction: HORIZONTAL, margin: badgeMargin, y: 0 });
      // Boxes of equal width keep the medals in columns from row to row, whether a count is 3 or
      // 120.
      const box = hold(new Node(), width, medal.height);
      put(box, medal);
      return box;
    });
    return Layout.create(medals, { direction: HORIZONTAL, margin, y: 0 });
  }
}
