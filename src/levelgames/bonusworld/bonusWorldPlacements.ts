/*
 * Moves the player on through the bonus world map by three placements. Their filters look the
 * world up afresh and fail while another scene runs, and the actions rely on that check when they
 * use the world without testing it. A chest that waits for a step plays that step itself.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { FREE_FOCUS } from '../../levels/placements/moments.ts';
import type { Placement } from '../../levels/placements/Placement.ts';
import { mirvane } from '../../mirvane.ts';
import type { BonusWorld } from './BonusWorld.ts';
import { BonusWorldScene } from './BonusWorldScene.ts';

/** Milliseconds that a step on the map takes. */
const STEP = 2000;

function findWorld(): BonusWorld | undefined {
  const scene = getRunningScene();
  // Both the scene's class and the environment must agree, else there is no world and the filters
  // answer false.
  return scene instanceof BonusWorldScene && mirvane.environment.isBonusWorldScene()
    ? scene.bonusWorld
    : undefined;
}

/** What follows a level on the map: a step, a chest, and in the end the way home. */
export const bonusWorldPlacements: Record<
  'bonusWorldReward' | 'bonusWorldProgress' | 'bonusWorldFinished',
  Placement
> = {
  bonusWorldReward: {
    ...{ type: FREE_FOCUS, priority: 2 },
    filter: () => findWorld()?.getAvailableReward() !== undefined,
    action() {
      const world = findWorld()!;
      mirvane.meta.displayIfFree({
        focus: 'bonusWorldReward',
        actions: [
          (next) => {
            // With no step pending the chest comes at once; otherwise the step starts and the
            // chest follows after 2000 ms.
            if (!world.levelPassed) return next();
            world.animateChangeProgress();
            mirvane.timeouts.setTimeout(next, STEP);
          },
          (next) => world.giveReward(next),
        ],
      });
    },
  },
  bonusWorldProgress: {
    ...{ type: FREE_FOCUS, priority: 1 },
    filter: () => findWorld()?.levelPassed === true,
    action: () => findWorld()!.animateChangeProgress(),
  },
  bonusWorldFinished: {
    type: FREE_FOCUS,
    filter: () => findWorld()?.isFinished() === true,
    action() {
      const world = findWorld()!;
      mirvane.meta.displayIfFree({ focus: 'bonusWorldFinished', action: (done) => world.finish(done) });
    },
  },
};
