/*
 * Adapts the general table row to clans and their members, with plates, fonts and pictures of
 * their own. The record says what is shown, and the options say which columns and clicks the row
 * has. A record with an emblem is treated as a clan, one without as a member, which decides both
 * the picture and whether the name is cut. Subclasses replace createData() and can reuse
 * createBox() for their own content.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { cutPlayerName } from '../../../framework/ui/kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import {
  __generateNotLocalizedText,
  generateOnlyText,
  generateTTFText,
} from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { listClick } from '../../../framework/ui/scroll/listClick.ts';
import { mirvane } from '../../../mirvane.ts';
import { NAME_LENGTH, put, Row, type RowOptions, type RowRecord } from '../../hud/tables/Row.ts';
import { ClansConfig } from '../ClansConfig.ts';
import { getEmblemFrame } from '../emblems.ts';

export interface ClansRecord extends RowRecord {
  /**
   * Adds a flag and a title behind the name.
   */
  leader?: boolean;
  /** A clan has it in place of a picture. */
  emblem?: number;
}

export interface ClansRowOptions extends RowOptions {
  badges?: boolean;
  /** What the places bring to each member, the first one first; without it there is no such column. */
  prizes?: readonly { coins: number }[];
  onClick?(): void;
}

const PRIZES = [1, 2, 3];
const prizeFrame = composed(PRIZES, (place) => frame('clan_table', `clan_prize_${place}`));

/** A clan, or a member of one. */
export class ClansRow extends Row {
  protected override readonly hasBadges: boolean;
  protected override readonly hasPrizes: boolean;

  constructor(
    protected override readonly record: ClansRecord,
    protected override readonly options: ClansRowOptions = {},
  ) {
    super(record, options);
    // Both flags are set after super() has returned, so the constructor of Row can't rely on them.
    // An empty list of prizes still makes the column; just a missing one does without.
    this.hasBadges = !!options.badges;
    this.hasPrizes = !!options.prizes;
  }

  override build(): void {
    super.build();
    const { onClick: open } = this.options;
    if (open) onClick(this, open, { ...listClick, ignoreScale: true });
  }

  protected override getLook(): typeof styles.ClansRow {
    return mirvane.wideMode.read(styles.ClansRow);
  }

  protected override createPicture(): Node {
    // Compared with undefined rather than tested for truth: an emblem of 0 still means a clan, and
    // getEmblemFrame() shows it as the first.
    const { emblem } = this.record;
    return emblem === undefined ? super.createPicture() : new Sprite(getEmblemFrame(emblem));
  }

  protected override get font() {
    return styles.FONTS.CLANS_ROW_PLACE_TEXT;
  }

  protected override getPlate(): string {
    return this.record.player
      ? frame('clan_table', 'table_row_you_png')
      : frame('clan_table', 'table_row_png');
  }

  protected override createName(width: number, height: number): Node {
    const { id, text, leader, emblem } = this.record;
    const { CLANS_ROW_NAME_TEXT, CLANS_ROW_LEADER_TEXT } = styles.FONTS;
    const { leader: mark } = this.getLook();
    // An empty name counts as none, and the whole id takes its place, unlike in nameMember(),
    // which uses the last three characters.
    const whole = text || `Player_${id}`;
    // Of clans there are several with the same first words.
    const shown = emblem === undefined ? cutPlayerName(whole, NAME_LENGTH) : whole;
    const name = __generateNotLocalizedText(shown, CLANS_ROW_NAME_TEXT);
    // Height comes first because it applies to both cases. The width is applied here for a name
    // that stands alone; a leader's name shares the width with flag and title, so there the
    // finished line is fitted as a whole.
    name.fitTo(undefined, height);
    if (!leader) {
      name.fitTo(width, height);
      return name;
    }
    const title = generateOnlyText('ClansRow.teamLeader', CLANS_ROW_LEADER_TEXT);
    title.fitTo(mark.width);
    const flag = new Sprite(frame('clan_table', 'red_flag'));
    const line = Layout.create([name, flag, title], { direction: HORIZONTAL, margin: mark.margin, y: 0 });
    fitToBox(line, { width, height });
    return line;
  }

  protected getAmountPlate(): string {
    return this.record.player
      ? frame('clan_table', 'clan_amount_bg_you_png')
      : frame('clan_table', 'clan_amount_bg_png');
  }

  /** Something on a plate of the clans' own. */
  protected createBox(content: Node, width: number, height: number): Node {
    // The plate depends on whether the row is the player's own, so boxes made by subclasses follow
    // that as well.
    const box = createScale9Sprite(this.getAmountPlate(), Scale9Rect.TwoPixelXY);
    box.setContentSize(width, height);
    put(box, content).zOrder = 1;
    return box;
  }

  protected override createData(): Node {
    const { data } = this.getLook();
    const cup = new Sprite(frame('clan_table', 'clancup'));
    fitToBox(cup, { width: data.icon.width });
    // The number gets the width that the cup leaves: with 100 for the whole text and 30 for the
    // icon, 70 remain.
    const amount = this.createAmount(data.text.width - data.icon.width, data.text.height);
    const content = Layout.create([cup, amount], { direction: HORIZONTAL, margin: data.margin, y: 0 });
    return this.createBox(content, data.width, data.height);
  }

  protected override createPrizeIcon(place: number): Node | undefined {
    // Places count from 1 and the list from 0. With three prizes, place 3 reads index 2, while
    // place 4 finds nothing and gets no icon.
    const reward = this.options.prizes?.[place - 1];
    if (!reward) return undefined;
    // There are three pictures, so places beyond the third share the last one: place 5 becomes
    // min(5, 3) = 3.
    const icon = new Sprite(prizeFrame(Math.min(place, PRIZES.length)));
    const { prize } = this.getLook();
    // The icon shows what a clan of full size would get together. If a member's share were 100
    // coins and MAX_SIZE were 20, it would read 2000.
    const text = generateTTFText(reward.coins * ClansConfig.MAX_SIZE, styles.FONTS.CLANS_ROW_PRIZE_TEXT);
    text.fitTo(icon.width - 2 * prize.inset, prize.height);
    put(icon, text);
    return icon;
  }

  protected override getRewards(place: number): RewardMap | undefined {
    // Here it is the share of a single member, not multiplied as on the icon.
    return this.options.prizes?.[place - 1];
  }

  protected override getPrizeTooltipText(): string {
    return 'ClansRow.prizeTooltip';
  }
}
