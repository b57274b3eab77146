import { url } from '../../boot/resources/links.ts';
import { call, removeSelf, sequence } from '../../engine/actions/index.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitBubble } from './PocketBubbleView.ts';

const FLIGHT = { sound: url('main', 'coins_drop_effect'), collectEffect: true, adjustToTarget: true };

/** The unit waits on the island already; the player sees it leave, from where it is now and as large as it is. */
export function flyHome(bubble: UnitBubble): void {
  bubble.runAction(
    sequence(
      animateCollect(bubble, 'mainWorld', FLIGHT),
      call(() => mirvane.toolbar.resetByType('travelbook')),
      removeSelf(),
    ),
  );
}
