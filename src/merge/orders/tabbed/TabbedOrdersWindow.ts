/*
 * Builds the window's content: a tab bar over two pages, one with the orders and one with the
 * stock. The pages are handed to Tabs as generators, so each is created and attached only when its
 * generator is called. Both get the full size of the content and share its centre.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { Tabs } from '../../../framework/ui/Tabs.ts';
import type { WindowOptions } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { BaseOrdersWindow } from '../BaseOrdersWindow.ts';
import { IngredientsTab } from './IngredientsTab.ts';
import { OrdersTab } from './OrdersTab.ts';

/** Orders and stock on two pages, as other merge games of the family have them. */
export class TabbedOrdersWindow extends BaseOrdersWindow {
  protected createOptions(): WindowOptions {
    return { content: this.createContent() };
  }

  private createContent(): Node {
    const { width, height, tabs: place, tab } = mirvane.wideMode.read(styles.TabbedOrdersWindow);
    const { game } = this;
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    // Attaches the page and also returns it, because the generators have to hand their page to
    // Tabs.
    const add = (page: Node) => {
      content.addChild(page).setPosition(width / 2, height / 2);
      return page;
    };
    const size = { width, height };
    const tabs = Tabs.create(
      {
        orders: {
          icon: frame('windows', 'tab_icon_orders'),
          generator: () => add(OrdersTab.create(this, game, size, this.maker)),
        },
        ingredients: {
          icon: frame('windows', 'tab_icon_ingredients'),
          generator: () => add(IngredientsTab.create(game.harvested, size)),
        },
      },
      { direction: HORIZONTAL, ...tab },
    );
    // The bar lies at order 1, above the pages, which are added at the default order even when
    // they come later.
    content.addChild(tabs, 1).setPositionRound(place);
    tabs.activateTab('orders');
    return content;
  }
}
