/*
 * Builds the guide windows that explain kinds of units in pages of pictures. Each guide is a plain
 * object whose stagesContent gets the window and returns its pages, drawn with the window's own
 * methods or with helpers such as mergePage and gloryPage. A stage is an index into the units of a
 * family, so several guides work out what to show by counting down from the given unit or from the
 * last stage. The table at the end joins these guides with those of other modules, and createGuide
 * picks one by name.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import * as names from '../../../units/families/names.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { currentMerge } from '../../game/Merge.ts';
import { expeditionGuides, tapPage } from './expeditionGuides.ts';
import { type Guide, GuideWindow } from './GuideWindow.ts';
import { guestGuides } from './guestGuides.ts';
import { addSite, addStanding, gloryPage, lastStage, mergePage } from './guidePages.ts';
import { missionGuides } from './missionGuides.ts';
import type { GuideName } from './openGuide.ts';

/** The nearest stages below one, without those that are no longer made. */
function listStagesBelow({ code, stage }: UnitReference): number[] {
  // The index is taken before the filter, so the results stay true indexes into the family: for
  // stage 4 with stage 2 deleted they are [3, 1, 0]. The code must belong to a known family, or
  // the destructuring throws.
  const { units } = mirvane.families.get(code)!;
  return units
    .map((_, index) => index)
    .filter((index) => index < stage && !units[index]!.deleted)
    .reverse();
}

/** Of three pieces one, of pieces a building site, and of the site a castle. */
const CastleGuide: Guide = {
  name: 'CastleGuideWindow',
  // Needs a unit, since the pages are worked out from its family and stage.
  stagesContent(window, unit) {
    const { code } = unit!;
    // The nearest stage comes first, so a castle of stage 5 with nothing deleted below it gives
    // site 4, part 3 and piece 2. A family with fewer stages leaves -1 in the places that remain.
    const [site = -1, part = -1, piece = -1] = listStagesBelow(unit!);
    return [
      mergePage(window, code, piece, part),
      window.initStage((page) => {
        window.addUnitIcon(page, { code, stage: site }, { x: 0, y: 80, width: 330, height: 300, scale: 1.3 });
        window.addSprite(page, frame('guides', 'progress'), { x: 0, y: -75 });
        window.addUnitIcon(page, unit!, { x: 0, y: -70, width: 76, height: 76 });
        // One pass for each side, mirrored by the sign of x: at -95 the arrow stands at -80.75
        // with a rotation of about 15.8, at 95 at 80.75 with about -15.8.
        for (const x of [-95, 95]) {
          addStanding(window, page, { code, stage: part }, { x, y: -185 });
          window.addSprite(page, frame('guides', 'white_arrow_up'), {
            x: x * 0.85,
            y: -100,
            rotation: -x / 6,
            scale: 0.7,
          });
        }
      }),
      gloryPage(window, unit!, (page) =>
        window.addSprite(page, frame('guides', 'crystals'), { x: 0, y: -190 }),
      ),
    ];
  },
};

/** A mine of generators gives sources, and from them come materials. */
const GeneratorGuide: Guide = {
  name: 'GeneratorGuideWindow',
  stagesContent(window, unit) {
    // The sources share the rest of the code with their generator, so 'generator1' would become
    // 'source1'. A code without the word stays as it is.
    const code = unit!.code.replace('generator', 'source');
    return [
      gloryPage(window, unit!),
      window.initStage((page) => {
        // Three sources of stage 2 in a triangle. The constant assertion keeps each entry a pair,
        // so x and y are known to be numbers.
        for (const [x, y] of [
          [0, 120],
          [-100, -40],
          [100, -40],
        ] as const)
          addStanding(window, page, { code, stage: 2 }, { x, y, width: 170, height: 170 });
      }),
      gloryPage(window, { code, stage: 3 }),
    ];
  },
};

/**
 * Crystals are merged up to the last stage, which then takes the place of a third equal piece: two
 * coins of stage 2 and one such crystal give coins of stage 3.
 */
const CrystalGuide: Guide = {
  ...names.CrystalGuideOptions,
  // The pages count from the end of the family, whatever the stage of the unit itself. With 5 as
  // the last stage, the first page merges 3 into 4 and the second shows 5. The family needs at
  // least three stages for this.
  stagesContent(window, unit) {
    const { code } = unit!;
    const last = lastStage(code);
    return [
      mergePage(window, code, last - 2, last - 1),
      gloryPage(window, { code, stage: last }),
      window.initStage((page) => {
        // The order matters: the positions in the loop below are looked up by the index in this
        // list.
        const group = [
          { code: 'coins', stage: 2 },
          { code: 'coins', stage: 2 },
          { code, stage: last },
        ];
        window.addSprite(page, frame('guides', 'light'), { x: 0, y: 110 });
        window.addUnitIcon(page, { code: 'coins', stage: 3 }, { x: 0, y: 110, width: 180, height: 180 });
        window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: -40 });
        // The two coins stand at the sides, at x -125 and 125, and the crystal in the middle at y
        // -190.
        for (const [index, member] of group.entries())
          addStanding(window, page, member, { x: [-125, 125, 0][index]!, y: [-130, -130, -190][index]! });
      }),
    ];
  },
};

/** Whether units of this board have to be built. */
function hasSites(): boolean {
  // Looks at the families of the current page of the travel book and is true as soon as one unit
  // in them is buildable. Each code listed there must have a family.
  const { families, travelBook } = mirvane;
  const codes = [...families.listExpeditionCodes(travelBook.getCurrentPage().id)];
  return codes.some((code) => families.get(code)!.units.some(({ buildable }) => buildable));
}

/**
 * The worker, with the tapping hand over him, stands on one side of the arrow and the site he is
 * for on the other.
 */
const sitePage = (window: GuideWindow, worker: UnitReference): Node =>
  window.initStage((page) => {
    addSite(window, page, { x: 0, y: 110, width: 230, height: 230 });
    window.addSprite(page, frame('guides', 'guide_attention'), { x: 80, y: 40 });
    window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: -55 });
    window.addUnitIcon(page, worker, { x: -20, y: -165, width: 170, height: 170 });
    window.addSprite(page, frame('finger', 'tutorial_hand_png'), { x: 60, y: -200 });
  });

const InstantWorkerGuide: Guide = {
  ...names.InstantWorkerGuideOptions,
  stagesContent(window, unit) {
    const { code, stage } = unit!;
    // The tools are the stage just before the worker. For a worker of stage 3 the first page
    // merges stage 1 into 2, and 2 are the tools, so the unit must be of stage 2 or more.
    const tools = { code, stage: stage - 1 };
    return [
      mergePage(window, code, stage - 2, stage - 1),
      gloryPage(window, unit!),
      // Without a site his tools are worth more than he is.
      hasSites() ? sitePage(window, unit!) : tapPage(window, tools, frame('menubar', 'merge_coin_png')),
    ];
  },
};

/** The shop has chests, the chests have the things of the month, and these bring rewards. */
const SeasonGuide: Guide = {
  name: 'SeasonGuideWindow',
  stagesContent(window) {
    // Without a running merge the empty object leaves season undefined, and the guide falls back
    // to the things of 'season0'.
    const { season } = currentMerge() ?? {};
    const code = season?.getCurrentItemCode() ?? 'season0';
    return [
      window.initStage((page) => {
        // The index serves as the stage, so the chests of stages 0, 1 and 2 stand from left to
        // right. The middle one is at y 80, the outer ones at 130.
        for (const [stage, x] of [-125, 0, 125].entries())
          addStanding(window, page, { code: 'seasonchest', stage }, { x, y: 130 - (x === 0 ? 50 : 0) });
        window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: -15 });
        window.addUnitIcon(
          page,
          { code: 'discountshop', stage: 0 },
          { x: 0, y: -145, width: 230, height: 210 },
        );
      }),
      mergePage(window, code, 0, 4),
      window.initStage((page) => {
        window.addSprite(page, frame('guides', 'light'), { x: 0, y: 20, scale: 1.35 });
        window.addSprite(page, frame('guides', 'prizes_heap'), { x: 0, y: 10 });
      }),
    ];
  },
};

/** Wands are merged, a tap puts them to the others, and these drive the fog away. */
const WandsGuide: Guide = {
  name: 'WandsGuideWindow',
  unit: { code: 'wands', stage: 0 },
  // Reads no unit from its caller: the stages are fixed.
  stagesContent: (window) => [
    mergePage(window, 'wands', 0, 1),
    window.initStage((page) => {
      window.addSprite(page, frame('guides', 'light'), { x: 0, y: 120, scale: 0.8 });
      window.addSprite(page, frame('menubar', 'merge_wand_png'), { x: 0, y: 120, scale: 1.6 });
      window.addSprite(page, frame('guides', 'white_arrow_up'), { x: 0, y: 0 });
      addStanding(window, page, { code: 'wands', stage: 1 }, { x: -10, y: -140, width: 170, height: 170 });
      window.addSprite(page, frame('finger', 'tutorial_hand_png'), { x: 70, y: -175 });
    }),
    window.initStage((page) =>
      window.addSprite(page, frame('guides', 'fog_clearing'), { x: 0, y: 10, scale: 1.1 }),
    ),
  ],
};

/**
 * The type demands an entry for each guide name, so a new name without a guide does not compile.
 * The entries written out come after the spreads and win over an equal key in them.
 */
const guides: Record<GuideName, Guide> = {
  ...expeditionGuides,
  ...guestGuides,
  ...missionGuides,
  CastleGuideWindow: CastleGuide,
  CrystalGuideWindow: CrystalGuide,
  GeneratorGuideWindow: GeneratorGuide,
  InstantWorkerGuideWindow: InstantWorkerGuide,
  SeasonGuideWindow: SeasonGuide,
  WandsGuideWindow: WandsGuide,
};

/**
 * The unit may be left out for guides that do not read it, such as those of the season and the
 * wands. The castle, generator, crystal and instant worker guides fail without one.
 */
export function createGuide(name: GuideName, unit?: UnitReference): GuideWindow {
  return new GuideWindow(guides[name], unit);
}
