import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { makeHideable } from '../../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../../mirvane.ts';
import type { MenuBarItem } from './MenuBarItem.ts';

/** What stands in the menu bar for an item. */
export class MenuBarControl<Item extends MenuBarItem = MenuBarItem> extends Node {
  constructor(readonly item: Item) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  /** The bar is wider than its room, by so much for each of its counters. */
  updateToSmallSize(_excess: number): void {}

  /** Once the bar has its place: from now on it leaves and comes back with the other controls, and rewards fly here. */
  register(): void {
    const { item } = this;
    const { meta, aims } = mirvane;
    const control = item.getControlName();
    meta.registerControl(control, makeHideable<Node>(this, VERTICAL));
    this.addCleaner(() => meta.removeControl(control));
    aims.registerTarget(item.config.targets, this, { controls: control });
  }
}
