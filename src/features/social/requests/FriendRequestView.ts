/*
 * Draws one request as a card and passes the player's taps to its model. A tap does not take the
 * card away by itself: the model calls onRemoveListener once the request has really gone, and the
 * card then lets the gift fly, shrinks and reports to its owner through onRemoved. Where the
 * friend could not be told, the card therefore stays as it is.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { call, removeSelf, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { COLLECT_ANIMATION } from '../../../framework/rewards/animationKinds.ts';
import type { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { mirvane } from '../../../mirvane.ts';
import type { FriendRequest } from './FriendRequest.ts';

const REMOVAL = 0.3;
const closeType = {
  button_png: frame('buttons_main', 'close_small'),
  button_on_png: frame('buttons_main', 'close_small_on'),
};

/** A friend's request on a card, with what the player can answer. */
export class FriendRequestView extends Node {
  /**
   * Set in build and kept because the gift flies from here in leave.
   */
  private image!: Sprite;

  constructor(
    readonly model: FriendRequest,
    private readonly onRemoved: (view: FriendRequestView) => void,
  ) {
    super();
  }

  override build(): void {
    const { model } = this;
    const { width, height, avatar, icon, close } = styles.FriendRequestView;
    this.setContentSize(width, height);
    // The owner places cards by their middle, and in leave the card shrinks towards it.
    this.setAnchorPoint(0.5, 0.5);
    const card = createScale9Sprite(frame('request_center', 'friend_message_bg_png'), Scale9Rect.TwoPixelXY);
    card.setContentSize(width, height);
    this.addChild(card).setPosition(width / 2, height / 2);
    this.image = new Sprite(model.kind.picture);
    this.addChild(this.image).setPositionRound(icon);
    this.addChild(this.createAvatar()).setPositionRound(avatar);
    this.addChild(this.createText());
    this.addChild(this.createAnswer());
    const cross = Button.create({ type: closeType, onClicked: () => model.cancel() });
    this.addChild(cross).setPositionRound(close);
    // A tap on the card answers just as the button does. Should both reach the model, finish
    // counts once, because removeById finds the request a single time.
    onClick(this, () => model.process(), { ignoreScale: true });
  }

  private createAvatar(): Node {
    // The sender need not be in the list of friends; then the avatar is made without id and
    // picture.
    const { id, avatar } = mirvane.friends?.getById(this.model.record.from) ?? {};
    return Avatar.create({ id, avatar });
  }

  private createText(): Node {
    const { text } = styles.FriendRequestView;
    const label = generateOnlyText(this.model.kind.text, styles.FONTS.FRIEND_REQUEST_TEXT);
    label.setHorizontalAlignment('center');
    label.setWrapWidth(text.width);
    label.fitTo(text.width, text.height);
    label.setPositionRound(text);
    return label;
  }

  private createAnswer(): Button {
    const { processButton } = styles.FriendRequestView;
    const { small_button_blue: blue, small_button_green: green } = styles.UI.Button.Images;
    const { model } = this;
    // A gift decides the wording: TYPE_SENT_LIVE brings a life and shows Accept in green,
    // TYPE_ASK_LIVE brings none and shows Send in blue. The type and text spread here win over
    // those of processButton.
    const button = Button.create({
      ...processButton,
      ...(model.kind.gift ? { type: green, text: textKey('Accept') } : { type: blue, text: textKey('Send') }),
      onClicked: () => model.process(),
    });
    button.setPositionRound(processButton);
    return button;
  }

  /**
   * The model outlives its card, so each card that enters takes the listener over from the one
   * before. If the card no longer runs, nothing can fly, but the gift must still be told that its
   * animation is over.
   */
  override onEnter(): void {
    super.onEnter();
    this.model.onRemoveListener = (gift) => {
      if (this.isRunning) this.leave(gift);
      else gift?.onAnimationFinished();
    };
  }

  /**
   * Without a gift, as after cancel, the card just shrinks.
   */
  private leave(gift: RewardsList | undefined): void {
    gift?.collectRewardsAnimation(this.image, { flyingAnimation: COLLECT_ANIMATION });
    // onRemoved comes when the card has shrunk to nothing, so the others move into a place that
    // already looks empty. The card takes itself out of its parent; the owner merely forgets it.
    this.runAction(
      sequence(
        scaleTo(REMOVAL, 0),
        call(() => this.onRemoved(this)),
        removeSelf(),
      ),
    );
  }
}
