/*
 * Shows a clan member as a table row whose data column ends in a badge with his level. It reuses
 * the cup amount that ClansRow builds and puts the badge after it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { put } from '../../hud/tables/Row.ts';
import { type ClansRecord, ClansRow, type ClansRowOptions } from './ClansRow.ts';

export interface MemberRecord extends ClansRecord {
  level: number;
}

/** A member, with his level. */
export class ClansInfoRow extends ClansRow {
  protected override readonly hasPlaces = false;

  /**
   * The record is declared again with the narrower type, so that createData() can read the level
   * without a cast.
   */
  constructor(
    protected override readonly record: MemberRecord,
    options?: ClansRowOptions,
  ) {
    super(record, options);
  }

  protected override createData(): Node {
    const { margin, width } = this.getLook().level;
    const badge = new Sprite(frame('clan_table', 'level_background'));
    const level = generateTTFText(this.record.level, styles.FONTS.MENUBAR_LEVEL_TEXT);
    level.fitTo(width);
    put(badge, level);
    // An amount of zero is treated like a missing one: the box with the cup is left out and the
    // badge is the sole content.
    const data = this.record.amount ? super.createData() : undefined;
    return Layout.create([data, badge], { direction: HORIZONTAL, margin, y: 0 });
  }
}
