/*
 * Builds the column that stands beside the ladder of rewards: one ticket in each half, over a
 * stretched background. build() makes both once, and from then on only the upper one is replaced,
 * whenever the logic runs its onShowWindowListeners. What hangs below a ticket depends on the
 * logic alone: a price button while the premium ticket is still to be had, a check mark otherwise.
 * Both ways of buying lead on to other windows, so this node itself never changes the state of the
 * pass.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { makeTicket } from '../../../framework/rewards/makeTicket.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { offerTicket } from './offerTicket.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';
import { showTicket } from './showTicket.ts';

/** Beside the two rows of rewards: the ticket that each needs. Everybody has the one for the lower row. */
export class PassTickets extends Node {
  /**
   * The upper ticket now on show, kept so that the next one can take its place.
   */
  private premiumTicket: Node | undefined;

  constructor(
    private readonly logic: PassMissionLogic,
    private readonly room: { width: number; height: number },
  ) {
    super();
  }

  override build(): void {
    const { width, height } = this.room;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const background = createScale9Sprite(frame('passheader', 'details_background'), Scale9Rect.TwoPixelXY);
    background.setContentSize(width, height);
    this.addChild(background, -1).setPosition(width / 2, height / 2);
    this.addChild(this.makeTicket(false)).setPosition(width / 2, height / 4);
    this.addPremiumTicket();
    // The premium ticket may be bought while this column stands, and its button must then give way
    // to the check mark.
    this.logic.onShowWindowListeners.set(
      'passTickets',
      this.createListener(() => this.addPremiumTicket()),
    );
  }

  private addPremiumTicket(): void {
    const { width, height } = this.room;
    // Without this, each show would lay one more ticket over the last. The first call, from
    // build(), has none to remove.
    this.premiumTicket?.removeFromParent();
    this.premiumTicket = this.addChild(this.makeTicket(true));
    // Heights count upwards: in a room 400 high this ticket is centred at 300 and the free one at
    // 100.
    this.premiumTicket.setPosition(width / 2, (3 * height) / 4);
  }

  private makeTicket(isPremium: boolean): Node {
    const { margin, hint: box, picture: pictureBox } = styles.PassTicket;
    const { logic } = this;
    const { PASS_TICKET_TEXT, PASS_TICKET_SMALL_TEXT } = styles.FONTS;
    const hint = generateOnlyText(
      isPremium ? 'PassWindow.ticket.hint' : 'PassWindow.ticket.freeHint',
      isPremium ? PASS_TICKET_TEXT : PASS_TICKET_SMALL_TEXT,
    );
    fitLines(hint, box);
    // The imported function, not this method, and its flag is the opposite one: true asks for the
    // free ticket.
    const picture = makeTicket(!isPremium);
    fitToBox(picture, pictureBox);
    // The free ticket is never for sale, and the premium one only until it is owned.
    const isForSale = isPremium && !logic.hasPremium();
    if (isForSale) onClick(picture, () => offerTicket(logic));
    const below = isForSale ? this.makeButton() : new Sprite(frame('checkbox', 'check_mark_png'));
    return Layout.create([hint, picture, below], { direction: VERTICAL, margin, x: 0 });
  }

  private makeButton(): Node {
    const { logic } = this;
    return UseGoldButton.create({
      ...styles.PassTicket.button,
      type: styles.UI.Button.Images.small_button_green,
      price: logic.mission.record.ticketPrice!,
      eventName: EVENTS.SPENT.BATTLE_PASS,
      disabled: !logic.canBuyPremium(),
      // Passed as a function, so the logic can be asked again later, while disabled is settled
      // when the button is made.
      filter: () => logic.sellsPremium(),
      onClicked: () => showTicket(logic),
    });
  }
}
