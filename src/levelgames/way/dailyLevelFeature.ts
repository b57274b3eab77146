import { mirvane } from '../../mirvane.ts';
import type { DailyLevel } from './DailyLevel.ts';
import { levelPlot } from './levelPlot.ts';

/** The level of the day has its icon at the side of the main scene, and counts when it is won. */
export function offerDailyLevel(dailyLevel: DailyLevel): void {
  levelPlot.dailyLevel = dailyLevel.load();
  mirvane.levelFeatures = {
    ...mirvane.levelFeatures,
    dailyLevel: {
      isActive: () => dailyLevel.isActive(),
      hasNews: () => true,
      open: () =>
        mirvane.meta.displayIfFree({ focus: 'DailyLevel', action: (done) => dailyLevel.start(done) }),
    },
  };
}
