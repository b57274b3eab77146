/*
 * Turns the recipes of a board's guests into guides of three pages: merging the wished unit,
 * handing it over, and the prize. findTrade picks the guest and settles which families he is shown
 * asking for, and tradePages lays out the pages from that. The tower's guides differ only in the
 * two kinds of units they pass in; the Rudolf guide calls tradePages with a prize of its own.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { createScale9Sprite } from '../../../framework/ui/kit/sprites.ts';
import { ParseKey } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { RecipeTemplate, Wish } from '../../customers/RecipeTemplate.ts';
import type { Guide, GuideWindow } from './GuideWindow.ts';
import { addStanding, findFamily, gloryPage, lastStage, listFamilies, mergePage } from './guidePages.ts';

/**
 * Wishes are already resolved to families of the board. The exchange page shows them all, the
 * merge page only the first, so there must be at least one.
 */
interface Trade {
  guest: UnitReference;
  wishes: readonly UnitReference[];
}

/**
 * A wish with a type is matched by that type alone; its code counts only when it has no type.
 */
const isAmong = (wishes: readonly Wish[], kind: string) =>
  wishes.some(({ code, type }) => kind === (type ?? code));

/** Whoever takes such units on this board and hands out the others, and his first wish, with the unit's own family. */
function findTrade(taken: string, given: string, unit?: UnitReference): Trade {
  const { recipes = {} } = mirvane.travelBook.getCurrentPage().board.guests ?? {};
  // Only a guest's first recipe is looked at, and a guest with no recipes is passed over.
  const trades = ([, [first]]: [string, readonly RecipeTemplate[]]) =>
    first && isAmong(first.ingredients, taken) && isAmong(first.order, given);
  // Some guest on the board must trade this pair: without a match the destructuring throws.
  const [key, [recipe]] = Object.entries(recipes).find(trades)!;
  const codes = listFamilies([taken]);
  // A missing unit, or one of another kind, gives -1 and is raised to 0, the first family.
  const own = Math.max(0, codes.indexOf(unit?.code ?? ''));
  // The recipe supplies the stages, while the families start with the unit's own and go round.
  // With three families, own = 2 and two wishes, the indices are 2 and 0. An empty list of codes
  // would leave the wishes without a code.
  const wishes = recipe!.ingredients.map(({ stage = 0 }, index) => ({
    code: codes[(own + index) % codes.length]!,
    stage,
  }));
  return { guest: ParseKey(key) as UnitReference, wishes };
}

const WISH = 112;

/** A guest with what he asks for above him, and the button that the player presses when he has it. */
const exchangePage = (window: GuideWindow, { guest, wishes }: Trade): Node =>
  window.initStage((page) => {
    const bubble = createScale9Sprite(frame('merge', 'background'));
    // Sized before the pointer and icons are placed, as both use its width. Two wishes make it 264
    // wide, with icons at 76 and 188.
    bubble.setContentSize(WISH * wishes.length + 40, WISH + 30);
    page.addChild(bubble, 1).setPosition(0, 182);
    bubble.addChild(new Sprite(frame('merge', 'pointer'))).setPosition(bubble.width / 2, -6);
    for (const [index, wish] of wishes.entries())
      window.addUnitIcon(bubble, wish, {
        x: bubble.width / 2 + WISH * (index - (wishes.length - 1) / 2),
        y: bubble.height / 2,
        width: WISH - 10,
        height: WISH - 10,
      });
    addStanding(window, page, guest, { x: 0, y: 5, width: 210, height: 180 });
    // Only a picture of the real button: its onClicked does nothing.
    const button = Button.create({
      text: 'Customer.Exchange',
      width: 310,
      height: 112,
      filter: () => false,
      onClicked() {},
    });
    page.addChild(button).setPosition(0, -162);
    window.addSprite(page, frame('finger', 'tutorial_hand_png'), {
      x: 170,
      y: -234,
      scale: 0.8,
      zOrder: 1,
    });
  });

/** Merged up to what a guest asks for, they bring the player something else. */
export function tradePages(
  window: GuideWindow,
  unit: UnitReference | undefined,
  [taken, given]: readonly [string, string],
  prize: UnitReference,
): Node[] {
  const trade = findTrade(taken, given, unit);
  const { code, stage } = trade.wishes[0]!;
  // A first wish for stage 3 is shown as a merge from 2 to 3. A wish for stage 0 would start from
  // -1, and the places below stay empty.
  return [mergePage(window, code, stage - 1, stage), exchangePage(window, trade), gloryPage(window, prize)];
}

const towerGuide = (name: string, taken: string, given: string) =>
  ({
    name,
    stagesContent(window, unit) {
      // Looked up when the pages are built, since it depends on the current board, which must have
      // a family of the given kind.
      const code = findFamily([given])!;
      return tradePages(window, unit, [taken, given], { code, stage: lastStage(code) });
    },
  }) satisfies Guide;

/** The guides behind the question marks of what the tower's guests ask for. */
export const guestGuides = {
  rpprince_guide_window: towerGuide('rpprince_guide_window', 'rpresource', 'rporder'),
  rpthrone_guide_window: towerGuide('rpthrone_guide_window', 'rporder', 'rphero'),
};
