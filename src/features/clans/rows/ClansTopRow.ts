/*
 * Shows a clan of the ranking as a table row, with its member count and its rating side by side in
 * one box. Both numbers come from the clan itself rather than from the record's amount.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { Clan } from '../Clan.ts';
import { type ClansRecord, ClansRow, type ClansRowOptions } from './ClansRow.ts';

const SCALE = 0.9;

/** One of the best clans. */
export class ClansTopRow extends ClansRow {
  constructor(
    record: ClansRecord,
    private readonly clan: Clan,
    options: ClansRowOptions = {},
  ) {
    // Badges are on by default, but since the options are spread afterwards, a caller can turn
    // them off.
    super(record, { badges: true, ...options });
  }

  protected override createData(): Node {
    const { membersCount, rating } = this.clan;
    const { margin, padding, people, crown } = this.getLook().top;
    // Makes one pair of picture and number; the width limits the number alone, not the picture.
    const count = (icon: string, amount: number, width: number) => {
      const picture = new Sprite(icon);
      picture.setScale(SCALE);
      const text = generateTTFText(amount, styles.FONTS.CLANS_ROW_DATA_TEXT);
      text.fitTo(width);
      return Layout.create([picture, text], { direction: HORIZONTAL, margin, y: 0 });
    };
    const content = Layout.create(
      [
        count(frame('clan_table', 'alliances_people'), membersCount, people.width),
        count(frame('clan_table', 'alliances_crown_gold'), rating, crown.width),
      ],
      { direction: HORIZONTAL, margin, y: 0 },
    );
    // Unlike the box in ClansRow, this one grows with its content: at a width of 120 and a
    // padding.x of 8 it is 120 + 2 * 8 = 136 wide.
    return this.createBox(content, content.width + 2 * padding.x, content.height + 2 * padding.y);
  }
}
