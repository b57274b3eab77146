import { FREE_FOCUS_MAIN } from '../../levels/placements/moments.ts';
import type { Placement } from '../../levels/placements/Placement.ts';
import { mirvane } from '../../mirvane.ts';
import { WardRobeMissionLogic } from './WardRobeMissionLogic.ts';
import { WardrobeReceiveWindow } from './WardrobeReceiveWindow.ts';
import { WardrobeWindow } from './WardrobeWindow.ts';

/** Shows the hero in his new costume, and what comes with it. */
export const wardrobePlacement: Record<'wardrobeItemReceived', Placement> = {
  wardrobeItemReceived: {
    ...{ type: FREE_FOCUS_MAIN, priority: 8 },
    filter: () => WardRobeMissionLogic.find()?.stageToShow !== undefined,
    action() {
      const { meta } = mirvane;
      const logic = WardRobeMissionLogic.find()!;
      meta.displayIfFree({
        focus: 'WardrobeWindow',
        actions: [
          (next) => meta.openWindow(next, () => new WardrobeReceiveWindow().open()),
          (next) => logic.runReceiveDialogue(next),
          // Until then a scene that is built anew begins with it again.
          (next) => {
            logic.stageToShow = undefined;
            logic.givePrize(next);
          },
          (next) => meta.openWindow(next, () => new WardrobeWindow(logic.mission).open()),
        ],
      });
    },
  },
};
