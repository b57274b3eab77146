/*
 * Hands three widget classes the functions that make their scroll bars, tooltips and lists of
 * rewards.
 */
import { RewardsListComponent } from './framework/rewards/RewardsListComponent.ts';
import { ScrollBarHandler } from './framework/ui/scroll/ScrollBarHandler.ts';
import { ScrollView } from './framework/ui/scroll/ScrollView.ts';
import { Tooltip } from './framework/ui/views/Tooltip.ts';
import { TooltipManager } from './framework/ui/views/TooltipManager.ts';

/** What widgets of the start show only in windows. */
export function installLateWidgets(): void {
  ScrollView.createBars = (scroll) => new ScrollBarHandler(scroll);
  TooltipManager.createTooltip = (target, options) => Tooltip.create(target, options);
  // The component gets a shallow copy, so keys it adds or replaces do not show in the caller's
  // object.
  Tooltip.createRewards = (rewards, look) => RewardsListComponent.create({ ...rewards }, look);
}
