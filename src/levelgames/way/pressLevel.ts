/*
 * Leads a press on a level to the lives shop, to play at once or to the start window. The lack of
 * a life is tested first, so the other two are not reached without one. Each outcome asks
 * meta.displayIfFree under its own focus.
 */
import type { Level } from '../../levels/Level.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import { lacksLife } from '../game/levelLives.ts';
import { LevelStartWindow } from '../start/LevelStartWindow.ts';
import { WindowBoostersBefore } from '../start/WindowBoostersBefore.ts';

/** The player has chosen a level: what it takes to play it comes first. */
export function pressLevel(level: Level): void {
  const { meta } = mirvane;
  if (lacksLife(level)) {
    meta.displayIfFree({
      focus: 'LevelPressedNoLives',
      control: ['MenuBarGoldItem', 'MenuBarLivesItem'],
      action: (done) => meta.openWindow(done, () => placementWindows.LivesShopWindow?.open()),
    });
    return;
  }
  // An ordinary current level with no boosters to offer needs no start window; a hard or replayed
  // one gets it where it is available.
  const isPlain = !WindowBoostersBefore.isAvailable() && level.isCurrentLevel() && !level.isHard();
  if (isPlain || !LevelStartWindow.isAvailable(level)) {
    meta.displayIfFree({ focus: 'LevelPressedPlay', action: (done) => level.play(done) });
    return;
  }
  meta.displayIfFree({
    focus: 'LevelStartWindow',
    control: 'MenuBarGoldItem',
    action: (done) => meta.openWindow(done, () => new LevelStartWindow({ level }).open()),
  });
}
