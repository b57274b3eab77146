/*
 * Builds the pages of the guides for the journeys' boards. A stagesContent looks up families on
 * the travel book page that is current when it is called, so one guide can show other units on
 * another board, and returns its pages in order. A lookup that finds nothing leads to a page
 * without the unit, an emptier row or the heap of prizes. heapPage and tapPage also serve the
 * mission guides.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { standingAt } from '../../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../../mirvane.ts';
import * as names from '../../../units/families/names.ts';
import type { StageRecord, UnitReference } from '../../../units/families/StageRecord.ts';
import { Improver } from '../../components/Improver.ts';
import { Portal } from '../../components/Portal.ts';
import { Rudolf } from '../../components/Rudolf.ts';
import { UnitBubble } from '../../pocket/PocketBubbleView.ts';
import { ComponentTimer } from '../timers/ComponentTimer.ts';
import type { Guide, GuideWindow } from './GuideWindow.ts';
import { tradePages } from './guestGuides.ts';
import { addStanding, findFamily, gloryPage, lastStage, mergePage } from './guidePages.ts';

const MACHINE = { width: 270, height: 290, scale: 1.2 };

/**
 * Asked anew on each call, because the current page changes when the player moves to another
 * board.
 */
const getPage = () => mirvane.travelBook.getCurrentPage();
/**
 * Undefined both when the board has no such collection and when none of its families live here, so
 * callers have to check.
 */
const findHero = () => findFamily(getPage().board.collection[0]);
const findResource = () => findFamily(getPage().board.collection[1]);
const listGifts = () => getPage().board.gifts?.codes ?? [];

/** The unit itself, or on this board the one that can do the same. */
function findMachine(unit: UnitReference | undefined, skill: keyof StageRecord): UnitReference | undefined {
  // Only the record of stage 0 decides, and a code without such a record counts as unable.
  const can = ({ code }: UnitReference) => !!mirvane.families.getStage(code, 0)?.[skill];
  // The asked unit keeps its family but is shown at stage 0, whatever stage it had.
  if (unit && can(unit)) return { code: unit.code, stage: 0 };
  // Takes the first able family in the order of the list; undefined when there is none, and then
  // the pages leave the machine out.
  return [...mirvane.families.listExpeditionCodes(getPage().id)]
    .map((code) => ({ code, stage: 0 }))
    .find(can);
}

/** What a hero wants before he gives anything; most of them want nothing. */
function findFood({ code, stage }: UnitReference): UnitReference | undefined {
  // Feedable is read at the given stage, so a hero has to be passed at the stage that eats.
  const fruit = mirvane.families.getStage(code, stage)?.feedable && findFamily(getPage().board.collection[2]);
  // The first collectible stage is the food: with stages 0 and 1 not collectible and 2
  // collectible, ripe is 2. If no stage is collectible, findIndex gives -1 and the hero counts as
  // wanting nothing.
  const ripe = fruit ? mirvane.families.get(fruit)!.units.findIndex(({ collectible }) => collectible) : -1;
  return fruit && ripe >= 0 ? { code: fruit, stage: ripe } : undefined;
}

/** A machine, and what the player puts into it. */
function feedPage(
  window: GuideWindow,
  machine: UnitReference | undefined,
  food: readonly UnitReference[],
): Node {
  return window.initStage((page) => {
    if (machine) window.addUnitIcon(page, machine, { x: 0, y: 90, ...MACHINE });
    window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: -75 });
    // Centres the row on x = 0: one unit stands at 0, two at -65 and 65, three at -130, 0 and 130.
    // An empty list leaves only the machine and the arrow.
    for (const [index, unit] of food.entries())
      addStanding(window, page, unit, { x: 130 * (index - (food.length - 1) / 2), y: -180 });
  });
}

/** A machine at work, with its clock above it. */
function waitPage(window: GuideWindow, machine: UnitReference | undefined, duration: number): Node {
  return window.initStage((page) => {
    window.addSprite(page, frame('guides', 'light'), { x: 0, y: 40, scale: 1.2 });
    if (machine) window.addUnitIcon(page, machine, { x: 0, y: 40, ...MACHINE });
    const timer = ComponentTimer.create(standingAt(duration));
    timer.setScale(1.9);
    page.addChild(timer).setPosition(0, -170);
  });
}

/**
 * Needs nothing from the board, which is why the other guides can fall back on it.
 */
export const heapPage = (window: GuideWindow): Node =>
  window.initStage((page) => {
    window.addSprite(page, frame('guides', 'light'), { x: 0, y: 20, scale: 1.35 });
    window.addSprite(page, frame('guides', 'prizes_heap'), { x: 0, y: 10 });
  });

/** A unit that the player taps for what it has above it. */
export function tapPage(window: GuideWindow, unit: UnitReference | undefined, sign: string): Node {
  return window.initStage((page) => {
    window.addSprite(page, frame('guides', 'light'), { x: 0, y: 130, scale: 0.8 });
    window.addSprite(page, sign, { x: 0, y: 130, scale: 1.5 });
    // Width and height here replace the 130 by 130 that addStanding would use.
    if (unit) addStanding(window, page, unit, { x: 0, y: -80, width: 230, height: 230 });
    window.addSprite(page, frame('finger', 'tutorial_hand_png'), { x: 80, y: -130 });
  });
}

/** What belongs to the journeys. Each shows the families of the board that is played. */
export const expeditionGuides = {
  RudolfGuideWindow: {
    ...names.RudolfGuideOptions,
    stagesContent: (window, unit) => {
      // This has to be settled before the trade is tried, since tradePages needs a guest with a
      // matching recipe. On the board xmas, asked about xmgiftdoll_1, the guide shows the guest
      // xmrudolf_0 and the prize coins_2.
      const machine = findMachine(unit, 'rudolf');
      // In the snow he is a guest with wishes.
      if (!machine) return tradePages(window, unit, ['xmgift', 'coins'], { code: 'coins', stage: 2 });
      // Three at most, so that the row in feedPage spans -130 to 130; five would reach from -260
      // to 260. A board without gifts gives an empty row.
      const gifts = listGifts().slice(0, 3);
      return [
        feedPage(
          window,
          machine,
          gifts.map((code) => ({ code, stage: 1 })),
        ),
        waitPage(window, machine, Rudolf.EXCHANGE_DURATION),
        heapPage(window),
      ];
    },
  },
  ImproverGuideWindow: {
    ...names.ImproverGuideOptions,
    stagesContent: (window, unit) => {
      const machine = findMachine(unit, 'improver');
      // Only the first gift is shown: put in at stage 2, it comes out at stage 3. Without gifts
      // nothing lies below the machine and the last page is the heap.
      const [code = ''] = listGifts();
      return [
        feedPage(window, machine, code ? [{ code, stage: 2 }] : []),
        waitPage(window, machine, Improver.GENERATE_DURATION),
        code ? gloryPage(window, { code, stage: 3 }) : heapPage(window),
      ];
    },
  },
  PortalGuideWindow: {
    name: 'PortalGuideWindow',
    stagesContent: (window, unit) => {
      const machine = findMachine(unit, 'portal');
      // The order matters, as the positions below are picked by index.
      const travellers = [
        { code: 'crystal', stage: 1 },
        { code: 'worker', stage: 4 },
        { code: 'crystal', stage: 3 },
      ];
      return [
        feedPage(window, machine, [{ code: 'crystal', stage: 3 }]),
        window.initStage((page) => {
          window.addSprite(page, frame('guides', 'light'), { x: 0, y: 10, scale: 1.5 });
          for (const [index, traveller] of travellers.entries()) {
            const bubble = page.addChild(UnitBubble.create(traveller));
            bubble.setScale(2);
            // One list holds x, the other y: the travellers land at (-95, 130), (100, 50) and (0,
            // -130). A fourth traveller needs a fourth number in both lists.
            bubble.setPosition([-95, 100, 0][index]!, [130, 50, -130][index]!);
          }
        }),
        waitPage(window, machine, Portal.REFRESH_DURATION),
      ];
    },
  },
  ExpeditionWandsGuideWindow: {
    name: 'ExpeditionWandsGuideWindow',
    stagesContent: (window) => {
      const code = findHero();
      // Shown fully grown, which also makes findFood read the last stage.
      const hero = code ? { code, stage: lastStage(code) } : undefined;
      // A family of one stage has nothing to merge, so its hero is shown alone. With four stages
      // lastStage is 3, and the page shows the merge from 0 to 1.
      const first = !hero
        ? heapPage(window)
        : hero.stage > 0
          ? mergePage(window, hero.code, 0, 1)
          : gloryPage(window, hero);
      const wands = tapPage(window, hero, frame('menubar', 'merge_wand_png'));
      const food = hero && findFood(hero);
      // Food takes a page between the merge and the wands, and the fog page gives way to it, so
      // there are three pages either way.
      if (food) return [first, feedPage(window, hero, [food]), wands];
      return [
        first,
        wands,
        window.initStage((page) =>
          window.addSprite(page, frame('guides', 'fog_clearing'), { x: 0, y: 10, scale: 1.1 }),
        ),
      ];
    },
  },
  ExpeditionPassRulesWindow: {
    name: 'ExpeditionPassRulesWindow',
    stagesContent: (window) => {
      // Without a resource family the first page becomes the heap, and the second keeps its light,
      // star and hand but has no unit. Otherwise the tapped unit is the stage 1 that the first
      // page has just merged.
      const code = findResource();
      return [
        code ? mergePage(window, code, 0, 1) : heapPage(window),
        tapPage(window, code ? { code, stage: 1 } : undefined, frame('guides', 'star')),
        heapPage(window),
      ];
    },
  },
  /** A hero is finished abroad, and something great rises at home. */
  LandmarkGuideWindow: {
    name: 'LandmarkGuideWindow',
    stagesContent: (window) => {
      // Landmarks map a hero's code to a landmark stage, and only the first entry is shown. The
      // pair given here steps in when the board lists none: dryeti with landmark stage 6.
      const [[code, stage] = ['dryeti', 6]] = Object.entries(getPage().board.donors?.landmarks ?? {});
      // The code must be a known family, because lastStage reads its units unchecked. If the
      // family had one stage, last - 1 would be -1 and addStanding would leave the places below
      // empty.
      const last = lastStage(code);
      const landmark = { code: 'landmark', stage };
      return [
        mergePage(window, code, last - 1, last),
        gloryPage(window, landmark),
        window.initStage((page) => {
          // Reads from the bottom up: the spot at -165 with the hand on it, the arrow at -60, the
          // landmark at 100.
          window.addUnitIcon(page, landmark, { x: 0, y: 100, width: 270, height: 250, scale: 1.3 });
          window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: -60 });
          window.addUnitIcon(
            page,
            { code: 'landmarkspot', stage: 0 },
            { x: 0, y: -165, width: 230, height: 150 },
          );
          window.addSprite(page, frame('finger', 'tutorial_hand_png'), { x: 80, y: -190 });
        }),
      ];
    },
  },
} satisfies Record<string, Guide>;
