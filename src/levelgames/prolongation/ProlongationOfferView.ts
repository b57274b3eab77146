/*
 * Shows one offer as a button, with the number of moves on a label above it where moves are sold.
 * A click goes through the view to the offer's own `onClick`, which does the paying. The view
 * keeps no state of the purchase; the window that owns it calls `showUp` to time its entrance.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { backOut, delay, hide, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { generateImageText } from '../../framework/ui/kit/texts.ts';
import { Lottery } from '../../framework/ui/views/Lottery.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { ProlongationOffer } from './Prolongation.ts';

/** One way to go on. */
export class ProlongationOfferView extends Node {
  /** The finger points here. */
  readonly forceTarget = true;

  constructor(readonly offer: ProlongationOffer) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.baseScale = 1;
  }

  override build(): void {
    const { offer } = this;
    const { button: size, label } = styles.ProlongationOfferView;
    const button = Button.create({ ...size, text: offer.text, onClicked: () => this.onClick() });
    // Offers against bombs or flags have no `moves`, and so get neither the label nor the room for
    // it.
    const hasLabel = offer.moves !== undefined && mirvane.config.type !== 'tile3';
    // The extra room is added on top while the button stays centred in the lowest `size.height`:
    // with a height of 90 and a room of 210 the view is 300 high and the button sits at 45.
    this.setContentSize(size.width, size.height + (hasLabel ? label.room : 0));
    this.addChild(button).setPosition(size.width / 2, size.height / 2);
    if (offer.lottery) Lottery.addIcon(button);
    if (hasLabel) this.addLabel(button, offer);
  }

  private addLabel(button: Button, { bonus, moves }: ProlongationOffer): void {
    const { label, bonusLabel } = styles.ProlongationOfferView;
    const picture = button.addChild(new Sprite(frame('prolongation_window', 'label_moves_png')));
    picture.setPositionRound(label.place);
    picture
      .addChild(generateImageText(`+${moves}`, FONTS.PROLONGATION_MOVES_TEXT))
      .setPositionRound(label.amount);
    if (!bonus) return;
    const gift = button.addChild(new Spine(json('prolongation_window', 'bonus_json')), -1);
    gift.setPositionRound(bonusLabel);
    gift.scheduleOnce(() => gift.setAnimationAndIdleAfter('showUp', 'idle'), 1);
  }

  /**
   * The hint pointing here is closed first, before the offer acts and the window begins to close.
   */
  private onClick(): void {
    mirvane.forces.closeRunningForce();
    this.offer.onClick();
  }

  /** After so many seconds it jumps in, and is pointed out when it is new. */
  showUp(seconds: number): void {
    // Scale 0 is also how ProlongationWindow recognises an offer whose entrance has begun, so it
    // has to be set at once and not within the action.
    this.setScale(0);
    this.runAction(sequence(hide(), delay(seconds), show(), scaleTo(0.5, 1).easing(backOut)));
    // The half second is the length of the growth: an offer due at 0.4 is pointed out at 0.9, when
    // it has its full size.
    this.scheduleOnce(() => this.showForce(), seconds + 0.5);
  }

  private showForce(): void {
    const { force } = this.offer;
    if (force) mirvane.forces.create(this, force);
  }
}
