import { Node } from '../../../engine/Node.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../../mirvane.ts';
import { SideBarIconView } from './SideBarIconView.ts';
import { SideBarSlotView } from './SideBarSlotView.ts';

const LEFT = 0;
const RIGHT = 1;

/** Where icons stand, the most important one first: rows from the top, at either edge. */
const SLOTS = [
  { row: 0, column: LEFT },
  { row: 1, column: LEFT },
  { row: 2, column: LEFT },
  { row: 0, column: RIGHT },
  { row: 1, column: RIGHT },
  { row: 2, column: RIGHT },
  { row: 3, column: LEFT },
  { row: 3, column: RIGHT },
  { row: 4, column: LEFT },
  { row: 4, column: RIGHT },
];

/** The icons at both sides. While a flow runs they lie over its windows, so it may keep some of them in sight. */
export class SideBarView extends Node {
  static readonly ZORDER = 1;

  private slots: readonly SideBarSlotView[] = [];

  override build(): void {
    const { sideBar } = mirvane;
    this.setAnchorPoint(0.5, 0.5);
    this.renderGroup = true;
    this.slots = SLOTS.map(({ row, column }) => this.addChild(new SideBarSlotView(row, column === RIGHT)));
    sideBar.refreshAllIcons();
    sideBar.onChangeIcons = this.createListener(() => this.fillSlots());
  }

  /** Takes its place in a scene. */
  show(scene: Node): this {
    this.setContentSize(scene.getContentSize());
    for (const slot of this.slots) slot.findPlace(this, () => this.updateZOrder());
    scene.addChild(this, SideBarView.ZORDER).setPosition(scene.width / 2, scene.height / 2);
    this.fillSlots();
    return this;
  }

  /** Icons that only change their slot keep their views. */
  private fillSlots(): void {
    const shown = mirvane.sideBar.icons.slice(0, SLOTS.length);
    const changed = this.slots.filter((slot, index) => slot.iconView?.model !== shown[index]);
    const moved = new Map(
      changed.flatMap((slot) => {
        const view = slot.iconView;
        if (!view) return [];
        const stays = shown.includes(view.model);
        slot.release(!stays);
        return stays ? [[view.model, view] as const] : [];
      }),
    );
    for (const slot of changed) {
      const icon = shown[this.slots.indexOf(slot)];
      if (icon) slot.insert(moved.get(icon) ?? SideBarIconView.create(icon));
    }
  }

  private updateZOrder(): void {
    this.zOrder = mirvane.meta.isFocused() ? WINDOWS_ZORDER + 1 : SideBarView.ZORDER;
  }
}
