import { director } from '../../../engine/Director.ts';
import { rectContains } from '../../../engine/geometry.ts';
import { hasMouse } from '../../../engine/input/devices.ts';
import { listenMouse, listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Listener } from '../../../engine/input/Listener.ts';
import { type ClickOptions, onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { accumulate } from '../../../engine/util/callbacks.ts';
import { mirvane } from '../../../mirvane.ts';
import { WINDOWS_ZORDER } from '../windows/zOrders.ts';
import type { HideHandler } from './HideHandler.ts';
import type { Tooltip, TooltipOptions } from './Tooltip.ts';

/** Before everything that stands in the scene. */
const PRIORITY = -1;
/** What they explain may stand in a window. */
const ZORDER = WINDOWS_ZORDER + 1;
/** Milliseconds by which a tap keeps the panel around its target open. */
const PANEL_STAYS = 4000;

/** A bubble that is opened beside a target. */
export type PlacedTooltip = TooltipOptions & Required<Pick<TooltipOptions, 'position'>>;

export interface TargetOptions
  extends PlacedTooltip,
    Pick<ClickOptions, 'swallowTouches' | 'ignoreOnTouchMoved' | 'ignoreOnTouchMovedThreshold'> {
  /** Only taps inside it open the tooltip. */
  clickableArea?: Node;
  /** Of the panel that the target lies in. */
  hideHandler?: HideHandler;
}

type Target = Node & { tooltipListener?: Listener };

/** Opens tooltips on taps, one at a time; any touch closes the open one. */
export class TooltipManager {
  /** Until the bubbles have come nothing opens. */
  static createTooltip: ((target: Node, options: TooltipOptions) => Tooltip) | undefined;

  /** Until it has gone from the screen. */
  active: Tooltip | undefined;

  /** Of several calls at once the last one counts: a tap on a target is a tap anywhere, too. */
  readonly onClick = accumulate(0, (target?: Node, options?: PlacedTooltip) => {
    const { active } = this;
    this.hide();
    if (target && options && target !== active?.target) this.show(target, options);
  });

  start(): this {
    listenTouch(PRIORITY, {
      onBegan: () => {
        this.onClick();
        return false;
      },
    });
    if (hasMouse()) listenMouse(PRIORITY, { onScroll: () => this.onClick() });
    return this;
  }

  create(target: Target, options: TargetOptions): void {
    this.remove(target);
    const { clickableArea, hideHandler, swallowTouches, ignoreOnTouchMoved, ignoreOnTouchMovedThreshold } =
      options;
    target.tooltipListener = onClick(
      target,
      (point) => {
        if (!target.isDisplayed()) return;
        const { forces } = mirvane;
        if (forces.isRunningForce()) forces.closeRunningForce();
        if (clickableArea) {
          const place = clickableArea.convertToNodeSpace(target.convertToWorldSpace(point));
          if (!rectContains({ x: 0, y: 0, ...clickableArea.getContentSize() }, place)) return;
        }
        this.onClick(target, options);
        hideHandler?.postponeHiding(PANEL_STAYS);
      },
      { swallowTouches, ignoreOnTouchMoved, ignoreOnTouchMovedThreshold },
    );
  }

  remove(target: Target): void {
    target.tooltipListener?.remove();
    target.tooltipListener = undefined;
  }

  show(target: Node, options: PlacedTooltip): void {
    const { position } = options;
    const scene = director.runningScene;
    const tooltip = scene && TooltipManager.createTooltip?.(target, options);
    if (!tooltip) return;
    scene.addChild(tooltip, ZORDER);
    const place = tooltip.hasRewards ? position.rewards : position;
    tooltip.setPositionRound(place, target.getGlobalBoundingBox());
    this.active = tooltip;
    tooltip.addCleaner(() => {
      if (this.active === tooltip) this.active = undefined;
    });
    tooltip.open();
  }

  hide(): void {
    this.active?.hide();
  }
}
