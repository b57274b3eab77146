/*
 * Fills the description slot of a premium tile with one of two things: the rewards, or a countdown
 * while the subscription still has time left to wait. When the countdown ends, the model updates
 * its state.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../../mirvane.ts';
import { PremiumTile } from './PremiumTile.ts';

/** What a subscription gives every day, or when it gives again. */
export class SubscriptionTile extends PremiumTile {
  protected readonly look = styles.SubscriptionTile;

  protected override createDescription(): Node {
    const left = mirvane.subscription.getLeftTime();
    // A time of 0 counts as no wait, and the rewards are shown.
    return left ? this.createPause(left) : this.createRewards(styles.FONTS.TILE_REWARDS);
  }

  private createPause(left: number): Node {
    const { description } = this.look;
    const font = styles.FONTS.TILE_REWARDS;
    const onFinish = this.createListener(() => this.tileModel.updateModelState());
    const text = generateOnlyText('TileShop.subscription.next', font);
    // Fitted by width alone, to 270 on a plate 300 wide, which leaves a rim on both sides.
    text.fitTo(0.9 * description.width);
    const clock = CountDownView.create(new CountDown(left, { onFinish }), { font });
    // Made through createPlate, so it is listed with the plates, but with one image for both
    // states.
    const plate = this.createPlate(description, this.frames.rewards);
    plate
      .addChild(Layout.create([text, clock], { direction: VERTICAL, x: 0 }))
      .setPosition(description.width / 2, description.height / 2);
    return plate;
  }
}
