/*
 * Lists sections that show reward, level-up and merge windows with fixed sample contents. Windows
 * are passed to windowSection as functions, which lets them be made after the section has prepared
 * its state. The level-up sections use this: atLevel wraps them and changes the user's level
 * before their build runs.
 */
import { occasions } from '../framework/rewards/occasions.ts';
import { RewardWindow } from '../framework/rewards/RewardWindow.ts';
import { GameLevel } from '../merge/game/GameLevel.ts';
import { ConfirmMergeWindow } from '../merge/ui/ConfirmMergeWindow.ts';
import { LevelUpWindow } from '../merge/ui/LevelUpWindow.ts';
import { mirvane } from '../mirvane.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const units = [
  { code: 'treasure', stage: 2 },
  { code: 'wood', stage: 0, amount: 3 },
];

/** A player who is about to reach this level. */
function atLevel(level: number, { name, build }: GallerySection): GallerySection {
  // The name stays as it was, so the wrapped section is found under it. build is taken off its
  // section and called alone, so it must not rely on this.
  return {
    name,
    build(stage) {
      const { user } = mirvane;
      const before = user.level;
      // The stored level is two below the number given: 2 sets 0, and 12 sets 10.
      user.level = level - 2;
      // The user is shared with other sections, so the old level has to come back when the stage
      // is cleaned.
      stage.addCleaner(() => {
        user.level = before;
      });
      return build(stage);
    },
  };
}

export const rewardSections: GallerySection[] = [
  atLevel(
    2,
    windowSection('level-up', () => new LevelUpWindow(new GameLevel())),
  ),
  atLevel(
    12,
    windowSection('level-up-later', () => new LevelUpWindow(new GameLevel())),
  ),
  windowSection(
    'confirm-merge',
    () => new ConfirmMergeWindow({ code: 'crystal', stage: 3 }, { code: 'wood', stage: 4 }, 2, () => {}),
  ),
  windowSection('rewards', () => new RewardWindow({ gold: 50, coins: 300, energy: 40 }, occasions.purchase)),
  windowSection(
    'rewards-many',
    () =>
      new RewardWindow(
        { gold: 50, coins: 300, exp: 20, wands: 30, worker: '3 day', units },
        occasions.dailyTask,
      ),
  ),
  windowSection('rewards-double', () => {
    // The adverts are made ready before the window is created.
    useSampleAdverts('ready');
    return RewardWindow.createMiniGameWindow({ gold: 50 });
  }),
];
