/*
 * Offers to fill an empty tank at once for gold. The window knows the tank only through the
 * TankDoor interface: it asks for the unit, the price and the time left, and calls refill() when
 * the button is used. The tank also fills by itself, so the time left is checked both after
 * loading and in the button's filter.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Node } from '../../engine/Node.ts';
import { UseGoldButton } from '../../framework/ui/buttons/UseGoldButton.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { REFILL } from '../game/events.ts';

/** What the window asks of an empty tank. */
export interface TankDoor {
  unit: UnitReference;
  /** Milliseconds until it is full by itself. */
  getTimeLeft(): number;
  getRefillPrice(): number;
  refill(): void;
}

/** Sells a full tank. */
export class RefillTankWindow extends Window {
  constructor(private readonly tank: TankDoor) {
    super();
  }

  protected override onWindowLoaded(): void {
    // With a price of 0 there is nothing to pay, so the gold counter is not brought up.
    if (this.tank.getRefillPrice() > 0) mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
    super.onWindowLoaded({
      name: 'RefillTankWindow',
      title: 'RefillTankWindow.title',
      content: this.createContent(),
      buttons: [this.createButton()],
      closeButtonDelay: true,
      notCloseByTouchInShadow: true,
    });
    // The tank may have filled by itself before the window was ready; then there is nothing left
    // to sell.
    if (this.tank.getTimeLeft() === 0) this.close();
  }

  private createContent(): Node {
    const { scale, margin, text } = styles.RefillTankWindow;
    const tank = UnitOnCell.create(this.tank.unit);
    tank.setScale(scale);
    // A board without a text about tanks gives an empty message.
    const { tanks: description = '' } = mirvane.travelBook.getCurrentPage().board;
    return Layout.create([tank, createMessage(description, text.width)], {
      ...{ direction: VERTICAL, margin, x: 0 },
    });
  }

  private createButton(): Node {
    const { tank } = this;
    return UseGoldButton.create({
      ...styles.RefillTankWindow.button,
      price: tank.getRefillPrice(),
      eventName: EVENTS.SPENT.REFILL_TANK,
      adviceTarget: REFILL,
      // The price above is read once, but the time is asked through a function, so a tank that has
      // filled meanwhile no longer passes.
      filter: () => tank.getTimeLeft() > 0,
      onClicked: () => {
        tank.refill();
        this.close();
      },
    });
  }
}
