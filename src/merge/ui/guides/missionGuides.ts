/*
 * Builds the pages for passes and feasts. The pass guides name their units outright, while the
 * expedition feast takes its family and sign from the current board and skin. Feasts share a
 * podium page and a winner page, the latter showing the first unit of the first place in the
 * rewards config. The snail feast's entry has a name only and builds no pages here.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import { heapPage, tapPage } from './expeditionGuides.ts';
import type { Guide, GuideWindow } from './GuideWindow.ts';
import { addSite, gloryPage, mergePage } from './guidePages.ts';

/** The places on the podium, from the first to the third. */
const STEPS = [
  [0, 70],
  [-100, 20],
  [100, -5],
] as const;

/** Whoever has most stands highest. */
const podiumPage = (window: GuideWindow, sign: string): Node =>
  window.initStage((page) => {
    window.addSprite(page, frame('guides', 'podium'), { x: 0, y: -60 });
    // Signs shrink with the place: scales 1.5, 1.3 and 1.1 at heights 90, 40 and 15, each 20 above
    // its step.
    for (const [index, [x, y]] of STEPS.entries())
      window.addSprite(page, sign, { x, y: y + 20, scale: 1.5 - index * 0.2 });
  });

/** What the best gets. */
const winnerPage = (
  window: GuideWindow,
  { places }: Pick<typeof RewardsConfig.KrakenFeast, 'places'>,
): Node => gloryPage(window, places[0]!.units[0]!);

/** What counts for passes and feasts, and what one gets for it. */
export const missionGuides = {
  PassRulesWindow: {
    name: 'PassRulesWindow',
    stagesContent: (window) => [
      window.initStage((page) => {
        window.addSprite(page, frame('guides', 'light'), { x: 0, y: 60 });
        // The worker goes below the site, at -150. With a height of 260 addSite puts the ground
        // sprite at 80 - 65 = 15.
        addSite(window, page, { x: 0, y: 80, width: 270, height: 260 });
        window.addUnitIcon(page, { code: 'worker', stage: 4 }, { x: 0, y: -150, width: 180, height: 170 });
      }),
      tapPage(window, { code: 'wood', stage: 6 }, frame('guides', 'star')),
      heapPage(window),
    ],
  },
  SalePassRulesWindow: {
    name: 'SalePassRulesWindow',
    stagesContent: (window) => [
      window.initStage((page) => {
        for (const [index, code] of ['fruitshop', 'resourceshop', 'discountshop'].entries()) {
          // Both lists are read by the shop's index: fruitshop at (-90, 110), resourceshop at (90,
          // 80), discountshop at (0, -110). Another shop needs a number in each.
          const place = { x: [-90, 90, 0][index]!, y: [110, 80, -110][index]! };
          window.addUnitIcon(page, { code, stage: 0 }, { ...place, width: 190, height: 190 });
        }
      }),
      tapPage(window, { code: 'herochest', stage: 2 }, frame('guides', 'crystal')),
      heapPage(window),
    ],
  },
  KrakenFeastGuideWindow: {
    name: 'KrakenFeastGuideWindow',
    stagesContent: (window) => [
      window.initStage((page) => {
        // At rest it lies under water.
        const kraken = makeUnitImage({ code: 'kraken', stage: 1 }, { defaultAnimation: 'idle' });
        // The kraken is made directly, to choose its animation, and not through addUnitIcon, so it
        // has to be fitted to its box here.
        fitToBox(kraken, { width: 330, height: 330 });
        page.addChild(kraken).setPosition(0, 50);
        window.addSprite(page, frame('finger', 'tutorial_hand_png'), { x: 70, y: -100 });
      }),
      podiumPage(window, frame('reward_icons', 'tentacle_png')),
      winnerPage(window, RewardsConfig.KrakenFeast),
    ],
  },
  'FeastMissionRulesWindow.ExpeditionFeast': {
    name: 'FeastMissionRulesWindow.ExpeditionFeast',
    stagesContent: (window) => {
      const { board, id } = mirvane.travelBook.getCurrentPage();
      // The skin slot is asked for with the type as a string; if it has no picture, the podium
      // shows stars instead.
      const type = String(missionTypes.TYPE_EXPEDITION_FEAST);
      // The first family of the board's second collection; a board without that collection yields
      // no code.
      const [code = ''] = mirvane.unitsLibrary.listCodesByType(board.collection[1] ?? [], id);
      // mergePage reads the family's units unchecked, so it may be called only for a family that
      // exists. One that lacks stage 3, or no family at all, gets the heap instead.
      const isMerged = mirvane.families.getStage(code, 3) !== undefined;
      return [
        isMerged ? mergePage(window, code, 2, 3) : heapPage(window),
        podiumPage(window, mirvane.skins.getSlot('missionTableRowIcon', { type }) ?? frame('guides', 'star')),
        winnerPage(window, RewardsConfig.ExpeditionFeast),
      ];
    },
  },
  SnailFeastGuideWindow: { name: 'SnailFeastGuideWindow' },
} satisfies Record<string, Guide>;
