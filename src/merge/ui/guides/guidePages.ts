import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { PALE } from '../componentViews/BuildableView.ts';
import type { GuidePlace, GuideWindow } from './GuideWindow.ts';

const GROUND = frame('merge', 'stand_ground');

/** The families of these kinds that live on the board. */
export const listFamilies = (types: readonly string[]) =>
  mirvane.unitsLibrary.listCodesByType(types, mirvane.travelBook.getCurrentPage().id);
export const findFamily = (types: readonly string[] | undefined) => types && listFamilies(types)[0];

export const lastStage = (code: string) => mirvane.families.get(code)!.units.length - 1;

/** A unit that stands on a patch of ground; stages that do not exist leave their place empty. */
export function addStanding(
  window: GuideWindow,
  page: Node,
  unit: UnitReference,
  { x, y, ...box }: GuidePlace,
): void {
  if (unit.stage < 0) return;
  window.addSprite(page, GROUND, { x, y: y - 34 });
  window.addUnitIcon(page, unit, { width: 130, height: 130, ...box, x, y });
}

/** A house that is still to be built. */
export function addSite(window: GuideWindow, page: Node, place: GuidePlace & { height: number }): void {
  const { x, y, height } = place;
  window.addSprite(page, frame('buildable', 'buildable_site'), { x, y: y - 0.25 * height });
  window.addUnitIcon(page, { code: 'wood', stage: 7 }, place).opacity = PALE;
}

/** One arrow for each merge on the way, of those that follow one another only the heads. */
function addArrows(window: GuideWindow, page: Node, merges: number): void {
  const [scale, apart, y] = merges > 1 ? [0.85, 19, -52] : [1, 0, -40];
  for (let index = merges - 1; index >= 0; index--)
    window.addSprite(page, frame('guides', 'white_arrow_up'), {
      x: 0,
      y: y + apart * (index - (merges - 1) / 2),
      scale,
    });
}

/** Three of a kind below, and what comes of them above, in a light. */
export function mergePage(window: GuideWindow, code: string, from: number, to: number): Node {
  return window.initStage((page) => {
    window.addSprite(page, frame('guides', 'light'), { x: 0, y: 110 });
    if (to >= 0)
      window.addUnitIcon(page, { code, stage: to }, { x: 0, y: 110, width: 210, height: 210, scale: 1.4 });
    const steps = mirvane.families.get(code)!.units.slice(from + 1, to + 1);
    addArrows(window, page, steps.filter(({ deleted }) => !deleted).length);
    for (const [x, y] of [
      [-125, -130],
      [125, -130],
      [0, -190],
    ] as const)
      addStanding(window, page, { code, stage: from }, { x, y });
  });
}

/** The unit alone, in its full glory. */
export function gloryPage(window: GuideWindow, unit: UnitReference, decorate?: (page: Node) => void): Node {
  return window.initStage((page) => {
    window.addSprite(page, frame('guides', 'light'), { x: 0, y: 20, scale: 1.35 });
    window.addUnitIcon(page, unit, { x: 0, y: 20, width: 330, height: 330, scale: 1.6 });
    decorate?.(page);
  });
}
