import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Size } from '../../engine/geometry.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Button } from '../../framework/ui/Button.ts';
import { UseGoldButton } from '../../framework/ui/buttons/UseGoldButton.ts';
import { gameOf } from '../components/gameOf.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';
import { isAskedBeforeSpeedUp } from '../ui/isAskedBeforeSpeedUp.ts';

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
      if (maker.isCooking()) game.orders.processOrder(maker);
    },
    ...(isAskedBeforeSpeedUp(price) && {
      confirmWindowOptions: () => ({
        timeLeft: maker.getTimeLeft(),
        totalDuration: parseInterval(maker.recipe!.time),
      }),
    }),
  });
}
