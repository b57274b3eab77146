/*
 * Opens windows and guides about landmarks and expeditions, over a board or page prepared for them
 * where they need one. Such a section first calls openMeadow or goAbroad and then returns the
 * build of an inner section on the same stage, so both share its cleaners. Where the player's
 * collection has to look a certain way, methods of unitsLibrary are replaced until the stage is
 * left.
 */
import type { Node } from '../engine/Node.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import { LandmarkDonor } from '../merge/components/LandmarkDonor.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { LandMarkDonorWindow } from '../merge/landmarks/LandMarkDonorWindow.ts';
import { LandMarkWindow } from '../merge/landmarks/LandMarkWindow.ts';
import { UnitsLibraryWindow } from '../merge/library/UnitsLibraryWindow.ts';
import type { GuideName } from '../merge/ui/guides/openGuide.ts';
import { createGuide } from '../merge/ui/guides/unitGuides.ts';
import { mirvane } from '../mirvane.ts';
import type { PageId } from '../units/families/Family.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import type { GallerySection } from './GallerySection.ts';
import { goAbroad, openBoard } from './island.ts';
import { loadBundles } from './loadBundles.ts';
import { boardWindowSection, windowSection } from './windows.ts';

const landmark = (stage: number) => ({ code: 'landmark', stage });

/** Until the section is left, the player has these. */
function own(stage: Node, ...units: UnitReference[]): void {
  const { unitsLibrary } = mirvane;
  // The method is taken before it is replaced, for the cleaner puts this very one back.
  const { isOpened } = unitsLibrary;
  // Code and stage both have to match: with stages 0, 1, 2, 4 and 6 owned, stage 3 counts as
  // unopened though 4 is open.
  unitsLibrary.isOpened = (unit) =>
    units.some(({ code, stage: each }) => unit.code === code && unit.stage === each);
  stage.addCleaner(() => {
    unitsLibrary.isOpened = isOpened;
  });
}

/** A meadow with two places: a landmark stands on one, the other is free. */
async function openMeadow(stage: Node): Promise<Merge> {
  own(stage, ...[0, 1, 2, 4, 6].map(landmark));
  // The regions and the field below share these two positions, so a unit can't slip off its place
  // when one is moved.
  const [built, free] = [
    { x: 14, y: 14 },
    { x: 11, y: 12 },
  ];
  // Rows 6 to 23 have 18 cells of land between two margins of 6, so 30 in all; both places lie
  // inside.
  const row = (y: number) =>
    y > 5 && y < 24 ? `${'0'.repeat(6)}${'1'.repeat(18)}${'0'.repeat(6)}` : '0'.repeat(30);
  return openBoard(stage, {
    map: Array.from({ length: 30 }, (_, y) => row(y)),
    visibleBox: { width: 1, height: 1 },
    regions: { landmarks: { positions: [built, free] } },
    field: [
      { ...landmark(6), ...built },
      { code: 'landmarkspot', stage: 0, ...free },
    ],
  });
}

/** One landmark is swapped for another while the player looks on. */
const swap: GallerySection = {
  name: 'landmark-window',
  async build(stage) {
    const { landmarks } = await openMeadow(stage);
    // The meadow has just one landmark standing, at stage 6, and the window needs it, hence the
    // assertion below.
    const [standing] = landmarks.listDeployed();
    return windowSection('landmark-window', () => new LandMarkWindow(landmarks, standing!)).build(stage);
  },
};

/** The collection builds what stands nowhere yet. */
const collection: GallerySection = {
  name: 'landmark-collection',
  async build(stage) {
    await openMeadow(stage);
    return windowSection('landmark-collection', () => new UnitsLibraryWindow(landmark(1))).build(stage);
  },
};

/** Two stages are new since the player looked. */
const donors = (name: string, board: PageId, hero: string): GallerySection => ({
  name,
  async build(stage) {
    await goAbroad(stage, board);
    await loadBundles(['game']);
    const page = mirvane.travelBook.getCurrentPage();
    // The page was made anew by goAbroad and goes away with the stage, so this change needs no
    // undoing, unlike that of unitsLibrary.
    page.getTimeLeft = () => 9 * ONE_DAY;
    const { unitsLibrary } = mirvane;
    const { getLastOpenStage } = unitsLibrary;
    // Answers 5 whatever unit is asked for.
    unitsLibrary.getLastOpenStage = () => 5;
    stage.addCleaner(() => {
      unitsLibrary.getLastOpenStage = getLastOpenStage;
    });
    // Set before the window is created, with the hero's code as the key.
    LandmarkDonor.pendingStages.set(hero, 2);
    return windowSection(name, () => new LandMarkDonorWindow()).build(stage);
  },
});

const guide = (name: GuideName, unit?: UnitReference) =>
  boardWindowSection(`guide-${name}`, () => createGuide(name, unit));
/**
 * The name leaves out dragonia. Other pages are put at the end, which keeps the two
 * RudolfGuideWindow sections apart.
 */
const guideAbroad = (name: GuideName, unit?: UnitReference, page: PageId = 'dragonia'): GallerySection => ({
  name: page === 'dragonia' ? `guide-${name}` : `guide-${name}-${page}`,
  async build(stage) {
    await goAbroad(stage, page);
    return guide(name, unit).build(stage);
  },
});

export const landmarkSections = [
  swap,
  collection,
  donors('landmark-donor', 'dragonia', 'dryeti'),
  donors('landmark-donors', 'xmas', 'xmelf'),
  guideAbroad('LandmarkGuideWindow'),
  guideAbroad('RudolfGuideWindow', { code: 'drrudolf', stage: 0 }),
  guideAbroad('RudolfGuideWindow', { code: 'xmgiftdoll', stage: 1 }, 'xmas'),
  guideAbroad('rpprince_guide_window', { code: 'rpdress', stage: 1 }, 'rapunzel'),
  guideAbroad('rpthrone_guide_window', { code: 'rpcomb', stage: 1 }, 'rapunzel2'),
  guideAbroad('InstantWorkerGuideWindow', { code: 'worker', stage: 4 }, 'rapunzel'),
  guideAbroad('ImproverGuideWindow', { code: 'drgiftgenerator', stage: 0 }),
  guideAbroad('PortalGuideWindow', { code: 'drportal', stage: 0 }),
  guideAbroad('ExpeditionWandsGuideWindow'),
  guideAbroad('ExpeditionWandsGuideWindow', undefined, 'undersea2'),
  guideAbroad('ExpeditionPassRulesWindow'),
  guideAbroad('FeastMissionRulesWindow.ExpeditionFeast'),
  guide('PassRulesWindow'),
  guide('SalePassRulesWindow'),
  guide('KrakenFeastGuideWindow'),
];
