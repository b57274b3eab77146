/*
 * Builds the button that fits an order's state: claim, speed up, cook or buy what is missing.
 * Clicks end in Orders.processOrder, which looks at the state again and picks the step, so the
 * button's look and the action are decided separately.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Size } from '../../engine/geometry.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Button } from '../../framework/ui/Button.ts';
import { UseGoldButton } from '../../framework/ui/buttons/UseGoldButton.ts';
import { gameOf } from '../components/gameOf.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';
import { isSpeedUpConfirmed } from '../game/speedUpPrice.ts';

/**
 * Copies the two measures alone, so that the place stored in the same style object doesn't slip
 * into the button's options.
 */
const size = ({ width, height }: Size) => ({ width, height });

/** The order is ready. */
export function makeClaimButton(maker: MakesOrder, box: Size): Button {
  return Button.create({
    ...size(box),
    text: textKey('Claim'),
    onClicked: () => gameOf(maker.unit).orders.processOrder(maker),
  });
}

/** Ends the cooking for gold. */
export function makeSpeedUpButton(maker: MakesOrder, box: Size): Button {
  const game = gameOf(maker.unit);
  // The price is worked out when the button is made, while the confirm window reads the time left
  // when it is asked for.
  const price = game.calcSpeedUpPrice(maker.getTimeLeft());
  return UseGoldButton.create({
    ...size(box),
    type: styles.UI.Button.Images.button_blue,
    price,
    canCoins: true,
    speedUp: true,
    eventName: EVENTS.SPENT.ORDER,
    filter: () => maker.isCooking(),
    onClicked: () => {
      // The cooking may have ended since the button was drawn. Without this test processOrder
      // would claim the order instead.
      if (maker.isCooking()) game.orders.processOrder(maker);
    },
    ...(isSpeedUpConfirmed(price) && {
      // Added just for prices that need confirming; spreading false adds nothing.
      confirmWindowOptions: () => ({
        timeLeft: maker.getTimeLeft(),
        totalDuration: parseInterval(maker.recipe!.time),
      }),
    }),
  });
}

/** Whatever moves the order on now. */
export function makeOrderButton(maker: MakesOrder | undefined, box: Size): Button {
  if (maker?.isReady()) return makeClaimButton(maker, box);
  if (maker?.isCooking()) return makeSpeedUpButton(maker, box);
  // Neither ready nor cooking from here on. Without a recipe the button is disabled; with one, its
  // text depends on whether the ingredients suffice.
  const isAsked = maker?.recipe !== undefined;
  return Button.create({
    ...size(box),
    text: isAsked && !maker.canCook() ? 'OrdersWindow.button.buyingredients' : 'OrdersWindow.button.make',
    disabled: !isAsked,
    onClicked: () => maker && gameOf(maker.unit).orders.processOrder(maker),
  });
}
