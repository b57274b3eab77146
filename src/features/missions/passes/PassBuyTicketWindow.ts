/*
 * Shows what the ticket of a pass brings and sells it for gold. The content is a column: the
 * ticket, a grid with one plate for each level, a text and the button. A badge is laid on the
 * window itself. Everything is read from the logic of the pass, which also decides whether the
 * ticket is still for sale. After the click the window gives way to the display of the ticket.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { makeTicket } from '../../../framework/rewards/makeTicket.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';
import { showTicket } from './showTicket.ts';

const BADGE_TURN = -15;
/** From so many levels on, their rewards need three rows of a wide window. */
const LONG_PASS = 12;

/** All that the ticket brings, and what it costs. */
export class PassBuyTicketWindow extends Window {
  constructor(private readonly logic: PassMissionLogic) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['passbuyticket_window'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'PassBuyTicketWindow',
      title: 'PassBuyTicketWindow.title',
      content: this.createContent(),
    });
    // Added after the call of super because it hangs on `this.window`, not on the content; as a
    // part of the column it would take up room there.
    const badge = TileBadge.create({ type: 'value', value: '200%', rotation: BADGE_TURN });
    this.window!.addChild(badge, 1).setPositionRound(styles.PassBuyTicketWindow.badge);
  }

  private createContent(): Node {
    const { margin, text: box } = styles.PassBuyTicketWindow;
    const text = generateOnlyText('PassBuyTicketWindow.lowerText', styles.FONTS.WINDOW_TEXT);
    // The text is fitted to its box before the layout is made, so the column is arranged with its
    // final size.
    fitLines(text, box);
    return Layout.create([makeTicket(), this.createRewards(), text, this.createButton()], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createRewards(): Node {
    const { cell, picture: box, cellMargin: margin } = styles.PassBuyTicketWindow;
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    const { levels } = this.logic;
    // Both conditions must hold. A pass of 12 levels gets 4 columns and one of 16 gets 6, which
    // makes three rows. Shorter passes and upright screens keep 5 columns and grow downwards: 16
    // levels then take four rows.
    const isLong = levels.length >= LONG_PASS && mirvane.wideMode.mode !== WideMode.VERTICAL;
    const cells = levels.map(({ premiumReward }) => {
      const plate = createScale9Sprite(
        frame('passbuyticket_window', 'icon_background'),
        Scale9Rect.TwoPixelXY,
      );
      plate.setContentSize(cell.width, cell.height);
      // Pictures just the first reward of a level, so a premium reward must not be empty:
      // `getIcon` would be called on undefined.
      const picture = new RewardsList(premiumReward).listRewards()[0]!.getIcon();
      fitToBox(picture, box);
      // The cast reaches for a unit that the reward may lack. Without a unit, or without a name
      // for it, the plate gets no tooltip.
      const { unit } = premiumReward as { unit?: UnitReference };
      const text = unit && mirvane.unitsLibrary.getUnitName(unit);
      if (text) mirvane.tooltipManager.create(plate, { text, position: LOCATION.below, size: SIZE.medium });
      plate.addChild(picture).setPosition(cell.width / 2, cell.height / 2);
      return plate;
    });
    return GridLayout.create(cells, { columns: isLong ? Math.ceil(levels.length / 3) : 5, margin });
  }

  private createButton(): Node {
    const { logic } = this;
    // The record must have a ticket price, though its type leaves it optional; a pass without one
    // must not open this window.
    return UseGoldButton.create({
      ...styles.PassBuyTicketWindow.button,
      price: logic.mission.record.ticketPrice!,
      eventName: EVENTS.SPENT.BATTLE_PASS,
      // Asks the logic at the time of the check, so a ticket that has stopped being for sale since
      // the window was built is noticed.
      filter: () => logic.sellsPremium(),
      onClicked: () => {
        // The window is closed before the ticket is shown. The handler holds `logic` itself.
        this.close();
        showTicket(logic);
      },
    });
  }
}
