/*
 * Shows a board full of units in different states, and then windows and guides about such units.
 * The field is made anew at each build, because its times are counted back from the present
 * moment. The ruins section is built in two ways, once as it is and once after a journey to
 * another island. Purchases and refusals in the windows are stubs, so nothing is paid.
 */
import { host } from '../engine/host.ts';
import { ONE_HOUR, ONE_MINUTE } from '../engine/util/intervals.ts';
import { createGuide } from '../merge/ui/guides/unitGuides.ts';
import { RuinsWindow } from '../merge/ui/RuinsWindow.ts';
import { SpecialOfferWindow } from '../merge/ui/SpecialOfferWindow.ts';
import { WorkerView } from '../merge/workers/WorkerView.ts';
import { mirvane } from '../mirvane.ts';
import { countFrom } from './clock.ts';
import type { GallerySection } from './GallerySection.ts';
import { goAbroad, openBoard } from './island.ts';
import { boardWindowSection } from './windows.ts';

/** A board on which everything shows something. */
const units = () => {
  // Read once, so that all units in the list share the same present. The treasure has a lockTime
  // one minute before it, and one of the banks an lh one hour before it.
  const now = host.now();
  return [
    { code: 'wood', stage: 3, x: 2, y: 2, unbuilt: true },
    { code: 'stone', stage: 4, x: 4, y: 2, unbuilt: true },
    { code: 'wood', stage: 7, x: 6, y: 2, unbuilt: true },
    { code: 'wood', stage: 8, x: 8, y: 2, progress: 4 },
    { code: 'wood', stage: 9, x: 11, y: 2, level: 3, sinceLastHarvest: now },
    { code: 'wheat', stage: 3, x: 2, y: 5, sinceLastHarvest: now },
    { code: 'wheat', stage: 3, x: 4, y: 5 },
    { code: 'wheat', stage: 4, x: 6, y: 5 },
    { code: 'woodsource', stage: 2, x: 8, y: 5, mined: 1, grounded: 1 },
    { code: 'woodsource', stage: 1, x: 10, y: 5, grounded: 1 },
    { code: 'coins', stage: 3, x: 12, y: 5 },
    { code: 'woodchest', stage: 2, x: 2, y: 8 },
    { code: 'woodchest', stage: 1, x: 4, y: 8, lockTime: 0 },
    { code: 'treasure', stage: 1, x: 6, y: 8, lockTime: now - ONE_MINUTE },
    { code: 'dailytaskchest', stage: 2, x: 8, y: 8 },
    { code: 'worker', stage: 4, x: 10, y: 8, limit: ONE_HOUR / 2 },
    { code: 'crystal', stage: 3, x: 12, y: 8 },
    { code: 'woodgenerator', stage: 1, x: 3, y: 11 },
    { code: 'magicplant', stage: 8, x: 8, y: 11, sinceLastHarvest: now },
    { code: 'king', stage: 2, x: 11, y: 11 },
    { code: 'bank', stage: 0, x: 13, y: 6 },
    { code: 'bank', stage: 0, x: 6, y: 12, lh: now - ONE_HOUR },
    { code: 'ruins', stage: 0, x: 13, y: 12 },
    { code: 'energycup', stage: 1, amount: 2, x: 13, y: 9 },
  ];
};

/**
 * Sixteen cells, with a 0 at either end. Together with the full rows of 0 above and below this
 * leaves x 1 to 14 and y 1 to 13 inside the border, and all units in the list lie within that.
 */
const ROW = `0${'1'.repeat(14)}0`;

const signs: GallerySection = {
  name: 'unit-signs',
  async build(stage) {
    // Fifteen rows in all: 13 of ROW between two of zeros. The terrains are derived from them, so
    // both keep the same size.
    const rows = ['0'.repeat(16), ...Array.from({ length: 13 }, () => ROW), '0'.repeat(16)];
    const game = await openBoard(stage, {
      map: rows,
      terrains: rows.map((row) => '.'.repeat(row.length)),
      visibleBox: { width: 1, height: 1 },
      field: units(),
    });
    // Each regular worker gets a view on the stage before one of them is given work.
    for (const worker of game.workers.regular) stage.addChild(WorkerView.create(worker));
    // The unit at 6, 2 is the unbuilt wood of stage 7, which must stay at that place in the list.
    // If no worker is free, nothing is assigned.
    game.workers.findFree()?.assign(game.map.getUnit(6, 2)!);
  },
};

const ruinsSection = boardWindowSection(
  'ruins',
  () =>
    new RuinsWindow({
      getTimeLeft: countFrom(ONE_HOUR / 2),
      // Looks up the current page at the time of the call, not when the section is made. The same
      // section can therefore show the ruins of whichever island the player is on.
      getRelevantTier: (tier) => mirvane.travelBook.getCurrentPage().board.ruins[tier],
      buy: () => true,
    }),
);

export const unitSignSections: GallerySection[] = [
  signs,
  ruinsSection,
  {
    name: 'ruins-xmas',
    async build(stage) {
      // Has to be finished before the ruins are built, since they take their tiers from the page
      // that is current by then.
      await goAbroad(stage, 'xmas');
      await ruinsSection.build(stage);
    },
  },
  boardWindowSection(
    'special-offer',
    () =>
      new SpecialOfferWindow({
        prize: { code: 'stone', stage: 7 },
        price: 500,
        getTimeLeft: countFrom(4 * ONE_MINUTE),
        // Answers that the purchase went well, while reject below does nothing.
        buy: () => true,
        reject() {},
      }),
  ),
  boardWindowSection('guide-castle', () => createGuide('CastleGuideWindow', { code: 'wood', stage: 9 })),
  boardWindowSection('guide-generator', () =>
    createGuide('GeneratorGuideWindow', { code: 'woodgenerator', stage: 1 }),
  ),
  boardWindowSection('guide-crystal', () => createGuide('CrystalGuideWindow', { code: 'crystal', stage: 2 })),
  boardWindowSection('guide-instant-worker', () =>
    createGuide('InstantWorkerGuideWindow', { code: 'worker', stage: 4 }),
  ),
];
