/*
 * Shows a button flanked by two avatars, with a line of text beyond it, and removes itself once
 * the button reports success. `createIfWanted` decides whether it appears at all, and `build` lays
 * it out and starts its entrance. `isInvitation` picks the wording by the test with which
 * `FbButton` picks its action, so both must change together.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { backOut, delay, fadeIn, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { mirvane } from '../../mirvane.ts';
import { FbButton } from './FbButton.ts';

/** Seconds. */
const GROWING = 0.5;

/** Below a window's content: asks the player to sign in or, once he has, to invite his friends. */
export class FBLoginOrInvite extends Node {
  /** There may be nothing to ask him for. */
  static createIfWanted(): FBLoginOrInvite | undefined {
    const { flags, social } = mirvane;
    // `noviral` holds back only the invitation; a player who would be asked to sign in still gets
    // the offer.
    if (!social.isInitialized() || flags.nologin || (isInvitation() && flags.noviral)) return undefined;
    return FBLoginOrInvite.create();
  }

  override build(): void {
    const { avatars, text } = styles.FBLoginOrInvite;
    const onSuccess = this.createListener(() => {
      const { FBLOGINORINVITE_INVITE, FBLOGINORINVITE_LOGIN } = EVENTS;
      logEvent(mirvane.social.isLoggedIn() ? FBLOGINORINVITE_INVITE : FBLOGINORINVITE_LOGIN);
      this.removeFromParent();
    });
    const button = FbButton.create({ showIcon: false, onSuccess });
    for (const place of [avatars.right, avatars.left]) {
      const avatar = Avatar.create(undefined, true);
      avatar.setScale(avatars.scale);
      avatar.rotation = place.rotation;
      button.addChild(avatar).setPositionRound(place);
    }
    const label = generateOnlyText(
      isInvitation() ? 'FBLoginOrInvite.invite' : 'FBLoginOrInvite.login',
      styles.FONTS.FBLOGINORINVITE_TEXT,
    );
    label.fitTo(text.width);
    const { width, height } = button;
    // The label is centred `offsetY` beyond the button, so half of it sticks out further. With a
    // button 80 high, an offset of 20 and a label of 30, the height is 115.
    this.setContentSize(width, height + text.offsetY + label.height / 2);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(button).setPosition(width / 2, height / 2);
    this.addChild(label).setPosition(width / 2 + text.offsetX, height + text.offsetY);
    // It takes its room before it is seen.
    this.baseScale = 1;
    this.setScale(0);
    this.runAction(scaleTo(GROWING, 1).easing(backOut));
    label.opacity = 0;
    // The label waits until the growing is over, so the whole entrance takes one second.
    label.runAction(sequence(delay(GROWING), fadeIn(GROWING)));
  }
}

const isInvitation = () => mirvane.social.isLoggedIn() || mirvane.platform.canInviteFriends();
