import { ParseKey } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { feedPage, findFamily } from './expeditionGuides.ts';
import type { Guide } from './GuideWindow.ts';
import { gloryPage, lastStage, mergePage } from './guidePages.ts';

/** Whoever hands out such units on this board. */
function findGuest(type: string): UnitReference | undefined {
  const { recipes = {} } = mirvane.travelBook.getCurrentPage().board.guests ?? {};
  const found = Object.entries(recipes).find(([, [recipe]]) =>
    recipe?.order.some((wish) => wish.type === type),
  );
  return found && (ParseKey(found[0]) as UnitReference);
}

/** Three of a kind make the best one, which a guest takes for something else. */
const tradeGuide = (name: string, taken: string, given: string) =>
  ({
    name,
    stagesContent(window) {
      const code = findFamily([taken]) ?? '';
      const best = lastStage(code);
      const next = findFamily([given]) ?? '';
      return [
        mergePage(window, code, best - 1, best),
        feedPage(window, findGuest(given), [{ code, stage: best }]),
        gloryPage(window, { code: next, stage: lastStage(next) }),
      ];
    },
  }) satisfies Guide;

/** The guides behind the question marks of the tower's guests. */
export const guestGuides = {
  rpprince_guide_window: tradeGuide('rpprince_guide_window', 'rpresource', 'rporder'),
  rpthrone_guide_window: tradeGuide('rpthrone_guide_window', 'rporder', 'rphero'),
};
