/*
 * Holds one icon view at a fixed row and side, and lets the flow manager slide it in and out.
 * `findPlace` works out both positions and makes the toggle; `insert` then registers that toggle
 * under the icon's control name, so it has to come second. `release` undoes `insert` and leaves
 * the slot ready for another view.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Point } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import type { ControlListener } from '../../../framework/core/Metha.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import {
  type ChangeShown,
  type HideSettings,
  makeHideable,
} from '../../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../../mirvane.ts';
import { calcSlotRoom } from './calcSlotRoom.ts';
import type { SideBarIconView } from './SideBarIconView.ts';

/** Seconds: lower icons come a little later. */
const SHOWING = { wait: 0.3, perRow: 0.1, duration: 1 };

/** The place of an icon. It slides in and out with the control of the icon that stands there. */
export class SideBarSlotView extends Node implements HideSettings {
  iconView: SideBarIconView | undefined;
  override originalPosition: Point = { x: 0, y: 0 };
  hidePosition: Point = { x: 0, y: 0 };
  onShow: ChangeShown = () => {};
  private control = '';
  private toggle: ControlListener = () => {};

  constructor(
    private readonly row: number,
    private readonly isRight: boolean,
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  findPlace(bar: Node, onShow: () => void): void {
    const { width, height, margin } = styles.SideBarSlot;
    const { scale, padding } = calcSlotRoom();
    const half = (width * scale) / 2;
    // With width 100, horizontal padding 10 and scale 0.5, a left slot hides at -25 and moves by
    // 55 to 30, so its edge stands 5 inside the bar.
    const shift = (width + padding.horizontal) * scale;
    // The margin between rows is not scaled, only the slot's height.
    const y = bar.height - padding.top - this.row * (margin + height * scale);
    this.setContentSize(width, height);
    this.setScale(scale);
    this.hidePosition = { x: this.isRight ? bar.width + half : -half, y };
    this.originalPosition = { x: this.hidePosition.x + (this.isRight ? -shift : shift), y };
    this.onShow = () => {
      onShow();
      this.iconView?.showAttentionAnimation();
    };
    const hideable = makeHideable<Node>(this, HORIZONTAL);
    const { wait, perRow, duration } = SHOWING;
    // Row 2 waits 0.3 + 2 * 0.1 = 0.5 seconds; a silent showing does not wait.
    hideable.showAnimation = (silent) =>
      hideable.hideHandler.showAnimation(silent, silent ? 0 : wait + perRow * this.row, { duration });
    this.toggle = hideable.toggle;
    // Reads the name when it runs, so it removes the control of the latest icon.
    this.addCleaner(() => mirvane.meta.removeControl(this.control));
  }

  insert(view: SideBarIconView): void {
    this.iconView = view;
    view.slot = this;
    this.addChild(view).setPosition(this.width / 2, this.height / 2);
    // Without a control of its own, an icon on the right in row 2 gets `sideBarSlot_2_1`.
    this.control = view.model.options.control ?? `sideBarSlot_${this.row}_${this.isRight ? 1 : 0}`;
    mirvane.meta.registerControl(this.control, this.toggle);
  }

  /** Shows the icon although the running flow hides all others. */
  showAtOnce(): void {
    mirvane.meta.showControlsWhileFocused(this.control, true);
  }

  release(forGood: boolean): void {
    // An icon's control name may go with it to another slot, so the old slot must be released
    // before the new one registers it.
    mirvane.meta.removeControl(this.control);
    this.iconView?.removeFromParent(forGood);
    this.iconView = undefined;
  }
}
