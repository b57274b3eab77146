/*
 * Asks whether a unit should be sold, or removed where it brings no coins, and does so when the
 * button is pressed. The price is worked out twice, once for the text and the button and again at
 * the press, so what is paid follows the unit's state at that moment. The unit leaves the board
 * only through sell, and closing the window otherwise changes nothing.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { handOver, leaveBehind } from '../../../map2d/unit/goods.ts';
import { CalcSellPrice } from '../../../map2d/unit/sellPrice.ts';
import { UnitOnCell } from '../../../map2d/view/UnitOnCell.ts';
import { mirvane } from '../../../mirvane.ts';

/** The unit goes, for coins where it is worth any. */
export class SellUnitWindow extends Window {
  constructor(private readonly unit: Unit) {
    super();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'SellUnitWindow',
      title: mirvane.unitsLibrary.getUnitName(this.unit),
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { margin, text, button } = styles.SellUnitWindow;
    // A price of 0 or less turns the sale into a plain removal, with another message and no coins
    // on the button.
    const price = CalcSellPrice(this.unit);
    const key = price > 0 ? 'SellUnitWindow.text.sell' : 'SellUnitWindow.text.remove';
    const go = Button.create({
      ...button,
      type: styles.UI.Button.Images.button_blue,
      text: price > 0 ? `@@${price}` : textKey('Remove'),
      onClicked: () => this.sell(),
    });
    const parts = [this.createIcon(), createMessage(key, text.width), go];
    return Layout.create(parts, { direction: VERTICAL, margin, x: 0 });
  }

  private createIcon(): Node {
    const { width, height, scale } = styles.SellUnitWindow.unit;
    // The box gives the layout a fixed size, whatever the scale of the picture in it.
    const box = new Node();
    box.setContentSize(width, height);
    const picture = UnitOnCell.create(this.unit);
    picture.setScale(scale);
    box.addChild(picture).setPosition(width / 2, height / 2);
    return box;
  }

  private sell(): void {
    const { unit } = this;
    // The unit may have left the board while the window was open. Then nothing is paid or removed,
    // and the window just closes.
    if (unit.isOnBoard()) {
      const price = CalcSellPrice(unit);
      if (price > 0) {
        unit.game.addReward('coins', price, unit, { withoutDelta: true });
        logEvent(EVENTS.UNITS_SOLD, { value: price });
      }
      // The goods are taken from the unit while it is still on the board and left behind once it
      // is gone, so handOver must come before the removal and leaveBehind after it.
      const goods = handOver(unit);
      unit.onDestruction();
      unit.remove(true);
      leaveBehind(unit, goods);
    }
    this.close();
  }
}
