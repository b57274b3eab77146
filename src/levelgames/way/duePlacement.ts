import { FREE_FOCUS_MAIN } from '../../levels/placements/moments.ts';
import type { Placement } from '../../levels/placements/Placement.ts';
import { mirvane } from '../../mirvane.ts';
import { levelPlot } from './levelPlot.ts';

/** The scene was built anew while the player was shown what follows a level. */
export const duePlacement: Record<'levelPlotDue', Placement> = {
  levelPlotDue: {
    ...{ type: FREE_FOCUS_MAIN, priority: 100 },
    filter: () => levelPlot.hasDue(),
    action: () => mirvane.meta.displayIfFree({ focus: 'levelPlotDue', action: levelPlot.showDue }),
  },
};
