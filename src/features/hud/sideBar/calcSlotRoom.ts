import { styles } from '../../../boot/base/styles.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { mirvane } from '../../../mirvane.ts';

/** How large things at the sides are in the current window, and how far from its edges. */
export function calcSlotRoom() {
  const { mode } = mirvane.wideMode;
  const { mobileScale, wideModePadding } = styles.SideBarSlot;
  return { scale: mode === WideMode.VERTICAL ? mobileScale : 1, padding: wideModePadding[mode]! };
}
