/*
 * Describes the guide to the mine in three pages: each inner list names the pictures of one page,
 * added in that order at the same point.
 */
import { frame } from '../boot/resources/links.ts';
import type { Guide } from '../merge/ui/guides/GuideWindow.ts';

/** How a mine is cleared. */
export const MineGuideOptions: Guide = {
  name: 'MineGuideWindow',
  title: 'Units.dragonmine.stage1.name',
  stagesContent: (window) =>
    [['guide_stage_1'], ['guide_stage_2'], ['yellow_light', 'guide_prize']].map((pictures) =>
      window.initStage((page) => {
        for (const id of pictures) window.addSprite(page, frame('mineguidewindow', id), { x: 0, y: 0 });
      }),
    ),
};
