/*
 * Offers the player of a finished pass one last level for gold. The window shows the rewards of
 * the level at which the progress stopped, between two texts, with a button to pay. The logic of
 * the pass decides whether the chance still exists. Paying completes that level and leads to the
 * window of the pass, if it has one.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { makeTicket } from '../../../framework/rewards/makeTicket.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';
import { PassMissionLogic } from './PassMissionLogic.ts';
import { makeRewardPicture } from './PassRewardIcon.ts';

const PRICE = 100;
const BADGE_TURN = -15;
const RIBBON_TURN = -45;

/** The pass is over: for some gold the player still completes the level at which he was. */
export class PassLastChanceWindow extends Window {
  private readonly logic: PassMissionLogic;

  /**
   * Throws for a mission of another kind. The check also narrows the type, so the rest of the
   * class can use the logic without casts.
   */
  constructor(private readonly mission: Mission) {
    super();
    if (!(mission.logic instanceof PassMissionLogic)) throw new Error(`No pass: ${mission.name}`);
    this.logic = mission.logic;
  }

  override listBundles(): readonly string[] {
    return ['passlastchance_window'];
  }

  protected override onWindowLoaded(): void {
    const { margin, textWidth, button } = styles.PassLastChanceWindow;
    const content = [
      createMessage('PassLastChanceWindow.upperText', textWidth),
      this.createRewards(),
      createMessage('PassLastChanceWindow.lowerText', textWidth),
    ];
    super.onWindowLoaded({
      name: 'battlepasslastchancewindow',
      title: 'PassLastChanceWindow.title',
      content: Layout.create(content, { direction: VERTICAL, margin, x: 0 }),
      buttons: [
        UseGoldButton.create({
          ...button,
          type: styles.UI.Button.Images.button_blue,
          price: PRICE,
          eventName: EVENTS.SPENT.LAST_CHANCE,
          // Asked through the logic at each check, so the offer can lapse while the window is
          // open.
          filter: () => this.logic.hasLastChance(),
          onClicked: () => this.completeLevel(),
        }),
      ],
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
    // The window costs gold, so the player's gold is kept in view meanwhile.
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
    // A word a line is as large as the seal allows. It lies on the ribbon, or it would cover the text on phones.
    const text = Messages.get('PassLastChanceWindow.badgeText').replaceAll(' ', '\n');
    const badge = TileBadge.create({ text, rotation: BADGE_TURN });
    this.window!.addChild(badge, 2).setPositionRound(styles.PassLastChanceWindow.badge);
  }

  /** That of the ticket only for whoever has bought it. */
  private createRewards(): Node {
    const { width, height, margin } = styles.PassLastChanceWindow.box;
    const { logic } = this;
    // The progress counts from 0, so it is also the index of the unfinished level: at progress 4
    // these are the rewards of the fifth level. It must be below the number of levels; on a pass
    // completed to its end there is no such entry, and taking it apart would throw.
    const { reward, premiumReward } = logic.levels[logic.progress.level]!;
    // The free reward comes first. With the ticket there are two boxes, without it one.
    const boxes = (logic.hasPremium() ? [reward, premiumReward] : [reward]).map((each) => {
      const box = createScale9Sprite(
        frame('passlastchance_window', 'icon_background'),
        Scale9Rect.TwoPixelXY,
      );
      box.setContentSize(width, height);
      box.addChild(makeRewardPicture(each)).setPosition(width / 2, height / 2);
      // Compares the objects themselves, not their contents, so a premium reward equal to the free
      // one is still told apart as long as it is a separate object.
      if (each === premiumReward) this.markAsPremium(box);
      return box;
    });
    return Layout.create(boxes, { direction: HORIZONTAL, margin, y: 0 });
  }

  /**
   * Works on a finished box: ribbon and ticket are added at order 1, above the reward picture,
   * which has the default order.
   */
  private markAsPremium(box: Node): void {
    const { ribbon: place, ticket: ticketPlace } = styles.PassLastChanceWindow;
    const ribbon = new Sprite(frame('passlastchance_window', 'icon_ribbon'));
    const text = generateOnlyText('PassRewardIcon.ribbonText', styles.FONTS.PASS_RIBBON);
    // Fitted to the width before it is turned, so the limit applies along the line of the text,
    // not across the slanted one.
    text.fitTo(place.text.width);
    text.rotation = RIBBON_TURN;
    ribbon.addChild(text).setPositionRound(place.text);
    box.addChild(ribbon, 1).setPositionRound(place);
    const ticket = makeTicket();
    fitToBox(ticket, ticketPlace);
    box.addChild(ticket, 1).setPositionRound(ticketPlace);
  }

  /** Its rewards wait in the window of the pass. */
  private completeLevel(): void {
    // The level is completed before the pass window opens, so that window finds the new rewards.
    // This window closes in between. `mission` and its record are held apart from the window, so
    // the callback can still use them when it runs later. A record without a `view` ends with the
    // closing.
    const { logic, mission } = this;
    logic.completeCurrentTask();
    this.close();
    const { name, view } = mission.record;
    if (view) mirvane.meta.openAnytime(name, () => view(mission));
  }
}
