import { mirvane } from '../../../mirvane.ts';
import { ToolbarItem } from './ToolbarItem.ts';
import { listToolbarItems } from './toolbarItems.ts';

export type ToolbarType = 'orders' | 'unitslibrary' | 'unitshop' | 'travelbook' | 'customers';

/** The buttons along the bottom. */
export class Toolbar {
  readonly items = listToolbarItems().map((entry) => new ToolbarItem(entry));
  /** Those that the player sees. */
  visible: readonly ToolbarItem[] = [];
  onUpdateItems: () => void = () => {};

  start(): this {
    mirvane.user.on('incLevel', () => this.updateItems());
    return this;
  }

  /** Something has changed behind the button. */
  resetByType(type: ToolbarType): void {
    this.items.find(({ config }) => config.type === type)?.resetState();
    this.updateItems();
  }

  resetItemsState(): void {
    for (const item of this.items) item.resetState();
  }

  /** Tells only of buttons that come or go: the others may be under the mouse. */
  updateItems(): void {
    const visible = this.items.filter((item) => item.isVisible());
    const isSame =
      visible.length === this.visible.length && visible.every((item, index) => item === this.visible[index]);
    if (isSame) return;
    this.visible = visible;
    this.onUpdateItems();
  }
}
