/*
 * Lays out a clan's page: its players in a table, and below it a footer with the clan's size, the
 * level it requires and the buttons that suit the one who looks. The footer is made first, because
 * the table takes the height that the scaled footer leaves. Which buttons there are depends on
 * mirvane.userClan and on whose clan is shown. Their presses go to mirvane.clans or open another
 * window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button, type ButtonSettings } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../../framework/ui/Layout.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Clan } from '../Clan.ts';
import type { ClanPlayer } from '../ClanPlayer.ts';
import { ClansConfig } from '../ClansConfig.ts';
import { ClansInfoRow } from '../rows/ClansInfoRow.ts';
import { AddClanWindow } from './AddClanWindow.ts';
import { ClanConfirmActionWindow } from './ClanConfirmActionWindow.ts';
import { ClanTab } from './ClanTab.ts';

/** The owner first, then whoever has got furthest. */
const byRank = (a: ClanPlayer, b: ClanPlayer) =>
  Number(b.isOwner()) - Number(a.isOwner()) || b.level - a.level;

/** Who is in a clan, what it asks of others, and the way in or out. */
export class ClansInfoTab extends ClanTab {
  constructor(
    size: Size,
    private readonly clan: Clan,
  ) {
    super(size);
  }

  override build(): void {
    super.build();
    const footer = this.createFooter();
    // fitToBox may have scaled the footer while its height stays unscaled, so both uses multiply
    // by scaleY. A footer 100 high at a scale of 0.8 takes up 80: its centre goes to 40, and the
    // table starts at 80 plus the margin.
    this.addChild(footer).setPosition(this.width / 2, (footer.height * footer.scaleY) / 2);
    const plate = this.createTableBg(0, footer.height * footer.scaleY + this.getLook().margin);
    // The players are copied because sort works in place and would reorder the clan's own list. In
    // byRank an owner at level 3 against a member at level 40 gives 0 - 1 = -1, so the owner comes
    // first. Between two members that part is 0 and the levels decide: 12 - 40 = -28 puts level 40
    // ahead of 12.
    this.fillTable(plate, [...this.clan.players].sort(byRank), (player, record, clickableArea) => {
      // The row shows the level plus one, so a stored 9 reads as 10. The player mark is undefined
      // for others and not false, which leaves it out as if it had not been given.
      const { id, name: text, avatar, level } = player;
      return ClansInfoRow.create(
        {
          ...{ ...record, text, avatar: { id, avatar }, level: level + 1 },
          ...{ id, player: player.isUser() || undefined, leader: player.isOwner() },
        },
        { clickableArea },
      );
    });
  }

  // ---- below the table

  private createFooter(): Node {
    const { buttonsMargin: margin } = this.getLook();
    const facts = [this.createClanSize(), this.createRequiredLevel()];
    const buttons = this.createButtons();
    const row = (items: Items) => Layout.create(items, { direction: HORIZONTAL, margin, y: 0 });
    // Two rows are needed only when the screen is upright and there are buttons. Without buttons
    // the second row would be empty, so the facts stay in a single one.
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL && buttons.length > 0;
    const footer = isNarrow
      ? Layout.create([row(facts), row(buttons)], { direction: VERTICAL, margin, x: 0 })
      : row([...facts, ...buttons]);
    // Scales the whole footer to the tab's width, which is why build has to reckon with scaleY.
    fitToBox(footer, { width: this.width });
    return footer;
  }

  private createBox(...items: Node[]): Node {
    // The height comes from the styles and the width from the content: content 120 wide with a
    // padding of 10 makes a box of 140. The boxes in the footer are thus equally high whatever
    // they hold.
    const { height, padding, margin } = this.getLook().info;
    const content = Layout.create(items, { direction: HORIZONTAL, margin, y: 0 });
    const box = createScale9Sprite(frame('clan_table', 'clan_amount_bg_png'), Scale9Rect.TwoPixelXY);
    box.setContentSize(content.width + 2 * padding, height);
    box.addChild(content).setPosition(box.width / 2, box.height / 2);
    return box;
  }

  private createClanSize(): Node {
    const icon = new Sprite(frame('clan_table', 'players_icon'));
    fitToBox(icon, { height: this.getLook().info.iconHeight });
    // The number comes from membersCount and not from the length of the players' list that fills
    // the table.
    const text = `${this.clan.membersCount}/${ClansConfig.MAX_SIZE}`;
    return this.createBox(icon, generateTTFText(text, styles.FONTS.CLANS_ROW_DATA_TEXT));
  }

  private createRequiredLevel(): Node {
    const { text: size, iconHeight } = this.getLook().info;
    const text = generateOnlyText('AddClanWindow.requiredLevel', styles.FONTS.CLAN_LIGHT_TEXT);
    fitLines(text, size);
    const badge = new Spine(json('clan', 'level_crown'));
    badge.setAnimation(0, 'idle', true);
    const level = generateTTFText(this.clan.requiredLevel, styles.FONTS.MENUBAR_LEVEL_TEXT);
    // Held to half the icon height so that the number fits inside the badge: an iconHeight of 60
    // leaves it 30.
    fitToBox(level, { height: iconHeight / 2 });
    badge.addChild(level, 1).setPosition(badge.width / 2, badge.height / 2);
    return this.createBox(text, badge);
  }

  private createButtons(): Button[] {
    const { clan } = this;
    // The userClan object must exist even for a player without a clan; a missing id is what marks
    // him as such. He gets the join button. Someone who has a clan gets buttons only on his own:
    // one to leave, and a second to edit if he owns it. For another clan the list is empty, and
    // createFooter then keeps to one row.
    if (mirvane.userClan!.id === undefined) return [this.createJoinButton()];
    if (!clan.isUserClan()) return [];
    const isOwner = clan.getOwner() === mirvane.user.id;
    return [this.createLeaveButton(), ...(isOwner ? [this.createEditButton()] : [])];
  }

  private createButton(settings: Omit<ButtonSettings, 'width' | 'height'>): Button {
    // The common size comes from the styles, and the type of settings leaves out width and height
    // so that callers don't set their own.
    return Button.create({ ...this.getLook().button, ...settings });
  }

  /**
   * Whether the clan suits the player is asked once, when the button is made; a later change does
   * not enable it by itself.
   */
  private createJoinButton(): Button {
    const { clan } = this;
    return this.createButton({
      type: styles.UI.Button.Images.button_red,
      text: textKey('Join'),
      disabled: !clan.isAppropriate(),
      onClicked: () => mirvane.clans!.join(clan.id!),
    });
  }

  private createLeaveButton(): Button {
    // Only handed to the window that asks for confirmation, so pressing the button does not yet
    // leave the clan.
    const action = () => mirvane.clans!.leave();
    return this.createButton({
      type: styles.UI.Button.Images.button_red,
      text: 'ClansInfoTab.leave',
      onClicked: () =>
        new ClanConfirmActionWindow({
          title: 'ClansConfirmActionWindow.leaveClan',
          warning: 'ClansConfirmActionWindow.leaveClan.warning',
          action,
        }).open(),
    });
  }

  private createEditButton(): Button {
    return this.createButton({
      type: styles.UI.Button.Images.button_blue,
      text: textKey('Edit'),
      // Given a clan, the window edits it; ClansJoinTab opens the same window without one to found
      // a new clan.
      onClicked: () => new AddClanWindow(this.clan).open(),
    });
  }
}
