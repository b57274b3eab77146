import { mirvane } from '../../../mirvane.ts';
import { ToolbarItem } from './ToolbarItem.ts';
import { listToolbarItems } from './toolbarItems.ts';

export type ToolbarType =
  | 'orders'
  | 'unitslibrary'
  | 'unitshop'
  | 'travelbook'
  | 'clans'
  | 'customers'
  // In games with levels.
  | 'requests'
  | 'bonus'
  | 'leaders'
  | 'tasks'
  | 'advert';

/** Milliseconds until the bar stands still. */
const FORCE_DELAY = 500;

/** The buttons along the bottom. */
export class Toolbar {
  readonly items = listToolbarItems().map((entry) => new ToolbarItem(entry));
  /** Those that the player sees. */
  visible: readonly ToolbarItem[] = [];
  onUpdateItems: () => void = () => {};
  /** Brings the hidden bar back, so that one of its buttons can be pointed out. */
  onForceItem: () => void = () => {};
  /** A button has been lifted out: the others stay where they are. */
  private frozen = false;

  start(): this {
    mirvane.user.on('incLevel', () => this.updateItems());
    mirvane.adsLimits.on('update', () => this.updateItems());
    return this;
  }

  /** Something has changed behind the button. */
  resetByType(type: ToolbarType): void {
    this.items.find(({ config }) => config.type === type)?.resetState();
    this.updateItems();
  }

  pointAt(type: ToolbarType, seconds: number): void {
    this.items.find(({ config }) => config.type === type)?.pointAt(seconds);
  }

  resetItemsState(): void {
    for (const item of this.items) item.resetState();
  }

  /** Tells only of buttons that come or go: the others may be under the mouse. */
  updateItems(): void {
    if (this.frozen) return;
    const visible = this.items.filter((item) => item.isVisible());
    const isSame =
      visible.length === this.visible.length && visible.every((item, index) => item === this.visible[index]);
    if (isSame) return;
    this.visible = visible;
    this.onUpdateItems();
  }

  freezeUpdates(): void {
    this.frozen = true;
  }

  unfreezeUpdates(): void {
    this.frozen = false;
    this.updateItems();
  }

  // ---- a new button is pointed out

  anyItemWithForce(): ToolbarItem | undefined {
    return this.items.find((item) => {
      const force = item.config.force?.();
      return force && item.isVisible() && !mirvane.forces.isShown(force.id);
    });
  }

  showAnyForce(): void {
    const { meta, timeouts } = mirvane;
    if (!this.anyItemWithForce()) return;
    meta.displayIfFree({
      focus: 'toolbarItemForce',
      control: 'toolbar',
      actions: [
        (next) => {
          this.updateItems();
          timeouts.setTimeout(next, FORCE_DELAY);
        },
        (next) => {
          const item = this.anyItemWithForce();
          this.onForceItem();
          if (item) item.onShowForce(item.config.force!(), next);
          else next();
        },
      ],
    });
  }
}
